import type { DehydratedState, HydrateOptions } from '@tanstack/react-query';
import { hydrate } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { subscribeOtherWindows } from '@/platform/storage';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import { FLIGHT_DETAIL, renewTripList } from '@/reservation/data/reservationCache';
import type { ReservationRecord } from '@/reservation/model/record';

function readQueries(stored: string | null): DehydratedState['queries'] | undefined {
  try {
    return JSON.parse(stored ?? '').clientState.queries;
  } catch {
    return undefined;
  }
}

/**
 * Takes over the trips that another window of the browser has added or removed. Each window writes the cache as a
 * whole, so this one would undo the other's change the next time it does.
 */
export const followOtherWindows = (key: string, options: HydrateOptions): (() => void) =>
  subscribeOtherWindows(key, (written, before) => {
    const now = readQueries(written);
    if (!now) return;
    const cache = queryClient.getQueryCache();
    const added = now.filter(({ queryHash }) => !cache.get(queryHash));
    if (added.length > 0) {
      hydrate(queryClient, { queries: added }, options);
      renewTripList();
    }

    const left = new Set(now.map(({ queryHash }) => queryHash));
    for (const { queryHash, queryKey, state } of readQueries(before) ?? []) {
      if (queryKey[0] !== FLIGHT_DETAIL || left.has(queryHash) || !cache.get(queryHash)) continue;
      // The other window has told the member's account, if it was meant to hear of it.
      removeTripFromDevice((state.data as ReservationRecord).reservationCode);
    }
  });
