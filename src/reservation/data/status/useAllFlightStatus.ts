import { useQueries } from '@tanstack/react-query';
import { useEffect } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useMinute } from '@/core/dates/useMinute';
import { isRefusal } from '@/core/requests/failure';
import { useAllFlightsViewModel } from '../AllFlightsProvider';
import { readReservation } from '../reservationCache';
import { isLongOver } from '../tripFrom';
import { flightStatusQuery, hasNewFlights, refetchFlightStatus } from './flightStatusQuery';

/** After a failure: on a weak network at the airport one lost answer would leave the old gate on show for long. */
const SOON = 20_000;

/**
 * Keeps the live status of every trip in the list up to date, for as long as the caller stands. The list shows an
 * answer as soon as it is in the cache (see `AllFlightsProvider`).
 */
export function useAllFlightStatus(): void {
  const now = useMinute();
  const trips = useAllFlightsViewModel().allFlights.filter((trip) => !isLongOver(now, trip));
  useQueries({
    queries: trips.map((trip) => ({
      ...flightStatusQuery(trip),
      refetchInterval: ({ state: { error } }: { state: { error: unknown } }) =>
        error && !isRefusal(error) ? SOON : LIFETIMES.fiveMinutes,
      // Also what was read back from the device at a start: the gate may have changed in the last minutes.
      refetchOnMount: 'always' as const,
      // The list hears of a removal a moment later; an answer would put the trip's code back on the device.
      enabled: () => readReservation({ lastName: trip.lastName, pnr: trip.reservationCode }) !== undefined,
    })),
    // The caller needs no answer, and so is not drawn anew for any.
    combine: () => null,
  });
  // A status belongs to its flight: for another one in its place nobody waits until the next round.
  useEffect(() => {
    for (const trip of trips) if (hasNewFlights(trip)) void refetchFlightStatus(trip);
  }, [trips]);
}
