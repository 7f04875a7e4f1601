import type { QueryObserverOptions } from '@tanstack/react-query';
import { notifyManager, QueryObserver } from '@tanstack/react-query';
import { useState, useSyncExternalStore } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import type { ReservationRecord } from '../model/record';

type TripQuery = QueryObserverOptions<ReservationRecord>;

const observers = new WeakMap<object, QueryObserver<ReservationRecord>>();

/** What one component follows of the query that all of them share. */
function readerOf(name: string, options: TripQuery) {
  const query = queryClient.getQueryCache().build(queryClient, queryClient.defaultQueryOptions(options));
  const observer = observers.get(query) ?? new QueryObserver(queryClient, options);
  observers.set(query, observer);

  let isNew = true;
  const subscribe = (listener: () => void): (() => void) => {
    const leave = observer.subscribe(notifyManager.batchCalls(listener));
    // The first one has an old answer fetched again by coming; while others are there, nobody would.
    const { isFetching, isStale } = observer.getCurrentResult();
    if (isNew && isStale && !isFetching) observer.refetch();
    isNew = false;
    return () => {
      leave();
      if (!observer.hasListeners()) observers.delete(query);
    };
  };
  return {
    name,
    observer,
    subscribe,
    /** Also while it is drawn for the first time, when it is about to ask. */
    isFetching: (): boolean => {
      const result = observer.getCurrentResult();
      return result.isFetching || (isNew && result.isStale);
    },
  };
}

/**
 * `useQuery` for a trip, which a hundred components of its screen ask for at once: they share one observer. Options
 * with the same name must be the same.
 */
export function useTripQuery(name: string, options: () => TripQuery) {
  const [reader, setReader] = useState(() => readerOf(name, options()));
  if (reader.name !== name) setReader(readerOf(name, options()));
  return {
    isFetching: useSyncExternalStore(reader.subscribe, reader.isFetching),
    observer: reader.observer,
  };
}
