import { useQueries } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useMinute } from '@/core/dates/useMinute';
import type { FlightDetail } from '../model/FlightDetail';
import { useAllFlightsViewModel } from './AllFlightsProvider';
import { awaitedSince } from './paidTrips';
import { reservationQuery } from './reservationCache';
import { isLongOver, isSettled, wasOver } from './tripFrom';

const HALF_AN_HOUR = 30 * 60_000;

/** What was paid may show seconds later, or minutes: it is looked for less and less often, and not for long. */
const LOOKS_MS = [2, 4, 8, 16, 32, 64, 128].map((seconds) => seconds * 1000);

interface Looks {
  dataUpdatedAt: number;
  errorUpdatedAt: number;
}

/** Counted from the last look: a list that is drawn anew meanwhile must not put off the next one. */
function nextLook(trip: FlightDetail, { dataUpdatedAt, errorUpdatedAt }: Looks): number | undefined {
  const since = awaitedSince(trip);
  const last = Math.max(since, dataUpdatedAt, errorUpdatedAt);
  // A clock that was ahead may have dated it.
  return since > Date.now() ? undefined : LOOKS_MS.find((pause) => last - since < 2 * pause);
}

const queryOf = ({ lastName, reservationCode }: FlightDetail) => ({
  ...reservationQuery({ lastName, pnr: reservationCode }),
  refetchOnReconnect: true,
});

/** One of its next flights is cancelled, or was diverted. Only the reservation tells how the traveller goes on. */
const isOff = (now: number, { legCollection }: FlightDetail): boolean =>
  legCollection.some(
    (leg) => leg.getCancelledSegment()?.getIsInOperatingWindow(now) || leg.getDivertedFlight(now),
  );

/** Asks for the trips of the list that may still change, also while nobody opens them. */
export function useFreshTrips(): void {
  const now = useMinute();
  const unsettled = useAllFlightsViewModel().allFlights.filter(
    (trip) => !isSettled(trip) && !isLongOver(now, trip),
  );
  const isOverByClock = (trip: FlightDetail): boolean => trip.isPastReservation(now) && !wasOver(trip);
  // What becomes of a flight that is more than three days away, only its reservation tells.
  useQueries({
    queries: unsettled
      .filter((trip) => !isOverByClock(trip))
      .map((trip) => ({
        ...queryOf(trip),
        refetchInterval: ({ state }: { state: Looks }) =>
          nextLook(trip, state) ?? (isOff(now, trip) ? LIFETIMES.fiveMinutes : HALF_AN_HOUR),
      })),
    combine: () => null,
  });
  // A trip that is over by the clock alone is asked for at once: who was rebooked at the counter has a new flight in
  // it.
  useQueries({
    queries: unsettled
      .filter(isOverByClock)
      // An answer takes the trip out of this list, so only a call that failed is repeated.
      .map((trip) => ({ ...queryOf(trip), staleTime: 0, refetchInterval: LIFETIMES.fiveMinutes })),
    combine: () => null,
  });
}
