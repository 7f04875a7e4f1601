import { useIsFocused } from '@react-navigation/native';
import type { Query } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { FLIGHT_DETAIL, FLIGHT_STATUS_KEY } from './reservationCache';

const TRIP_NEWS = 'tripNews';

queryClient.setQueryDefaults([TRIP_NEWS], { meta: { of: 'trip' }, gcTime: LIFETIMES.untilTheAppCloses });

const followNews = followQueries(TRIP_NEWS);

/** When there was news about the trip last. */
const lastNewsOf = (pnr: string): number => queryClient.getQueryData<number>([TRIP_NEWS, pnr]) ?? 0;

/** What the app has heard of the trip before its last news. */
const outdated = (pnr: string): Query[] =>
  [[FLIGHT_DETAIL, { pnr }] as const, [FLIGHT_STATUS_KEY, pnr] as const]
    .flatMap((queryKey) => queryClient.getQueryCache().findAll({ queryKey }))
    .filter(({ state }) => state.dataUpdatedAt < lastNewsOf(pnr));

/** The airline has news about a trip: what is held of it is old from now on, and asked for at once. */
export function tellTripNews(pnr: string): void {
  queryClient.setQueryData([TRIP_NEWS, pnr], Date.now());
  for (const { queryKey } of outdated(pnr)) queryClient.invalidateQueries({ queryKey, exact: true });
}

/**
 * Has a screen refresh its trip in its own way, which the traveller sees, while what it shows is older than the news.
 * A screen behind another one waits until it is in front.
 */
export function useTripNews(pnr: string, refresh: () => unknown): void {
  const toldAt = useSyncExternalStore(followNews, () => lastNewsOf(pnr));
  const isFocused = useIsFocused();
  const hear = useEffectEvent(() => {
    if (outdated(pnr).length > 0) refresh();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each news is heard by itself
  useEffect(() => {
    if (isFocused) hear();
  }, [isFocused, pnr, toldAt]);
}
