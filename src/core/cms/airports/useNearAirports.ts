/*
 * Finds the airports around the device's last known position by joining the codes of
 * `fetchNearAirports` with the records of `useAirports`. The request waits until the caller wants
 * it, the table is there and the position is complete. Codes that the table lacks drop out of
 * `nearestAirports` but remain in `nearAirportsData`.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useLastGeolocation } from '../location/useGetLocation';
import { fetchNearAirports } from './fetchNearAirports';
import type { AirportRecord } from './record';
import { filteredAirports, useAirports } from './useAirports';

const RADIUS = 1000;
const NO_CODES: string[] = [];

/** The airports around the device, nearest first. */
export function useNearAirports({ automaticFetch = false }: { automaticFetch?: boolean } = {}) {
  // Called without `automaticFetch`, so this only reads the table; some other caller must have it
  // fetched.
  const { data: airports, isSuccess: hasAirports } = useAirports();
  const position = useLastGeolocation();
  // A coordinate of "0" is a non-empty text and counts as present.
  const hasPosition = !!(position?.countryCode && position.latitude && position.longitude);

  // The position is part of the key, so a new one starts a query of its own. An answer never grows
  // stale by age, yet 'always' has it asked for again on each mount.
  const { data, isError, isLoading, isSuccess, refetch } = useQuery({
    queryKey: ['nearAirports', position],
    // `refetch` runs even while the query is disabled, so a missing position has to be rejected
    // here.
    queryFn: () =>
      position
        ? fetchNearAirports({ ...position, radius: RADIUS })
        : Promise.reject(new Error('No position')),
    enabled: automaticFetch && hasAirports && hasPosition,
    gcTime: LIFETIMES.untilTheAppCloses,
    staleTime: LIFETIMES.untilTheAppCloses,
    refetchOnMount: 'always',
  });
  const nearAirportsData = data ?? NO_CODES;
  const nearestAirports = filteredAirports(airports, nearAirportsData);

  return {
    /** The nearest airport among the given codes. */
    getNearestAirport: (codes: string[]): AirportRecord | null =>
      nearestAirports.find(({ code }) => codes.includes(code)) ?? null,
    isError,
    isLoading,
    isSuccess,
    nearAirportsData,
    nearestAirports,
    refetchNearAirports: refetch,
  };
}
