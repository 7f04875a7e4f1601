import { useQueries } from '@tanstack/react-query';
import { useMinute } from '@/core/dates/useMinute';
import type { FlightDetail } from '../model/FlightDetail';
import { useAllFlightsViewModel } from './AllFlightsProvider';
import { isSettled } from './flightOf';
import { FIVE_MINUTES, reservationQuery } from './reservationCache';

const HALF_AN_HOUR = 30 * 60_000;

const queryOf = ({ lastName, reservationCode }: FlightDetail) => ({
  ...reservationQuery({ lastName, pnr: reservationCode }),
  refetchOnReconnect: true,
});

/** One of its next flights is cancelled. Only the reservation tells whether it leaves after all. */
const isOff = (now: number, { legCollection }: FlightDetail): boolean =>
  legCollection.some((leg) => leg.getCancelledSegment()?.getIsInOperatingWindow(now));

/** Asks for the trips of the list that may still change, also while nobody opens them. */
export function useFreshTrips(): void {
  const now = useMinute();
  const unsettled = useAllFlightsViewModel().allFlights.filter((flight) => !isSettled(flight));
  // What becomes of a flight that is more than three days away, only its reservation tells.
  useQueries({
    queries: unsettled
      .filter((flight) => !flight.isPastReservation(now))
      .map((flight) => ({
        ...queryOf(flight),
        refetchInterval: isOff(now, flight) ? FIVE_MINUTES : HALF_AN_HOUR,
      })),
    combine: () => null,
  });
  // At once when one is over by the clock alone: who was rebooked at the counter has a new flight in it.
  useQueries({
    queries: unsettled
      .filter((flight) => flight.isPastReservation(now))
      // An answer takes the trip out of this list, so only a call that failed is repeated.
      .map((flight) => ({ ...queryOf(flight), staleTime: 0, refetchInterval: FIVE_MINUTES })),
    combine: () => null,
  });
}
