import { useQueries } from '@tanstack/react-query';
import { useMinute } from '@/core/dates/useMinute';
import { useAllFlightsViewModel } from './AllFlightsProvider';
import { isSettled } from './flightOf';
import { FIVE_MINUTES, reservationQuery } from './reservationCache';

/**
 * Asks for the trips that are over by the clock alone. Nobody opens a past trip, but who was rebooked at the counter
 * has a new flight in it.
 */
export function useEndedTrips(): void {
  const now = useMinute();
  const { allFlights } = useAllFlightsViewModel();
  useQueries({
    queries: allFlights
      .filter((flight) => flight.isPastReservation(now) && !isSettled(flight))
      .map(({ lastName, reservationCode }) => ({
        ...reservationQuery({ lastName, pnr: reservationCode }),
        staleTime: 0,
        // An answer takes the trip out of this list, so only a call that failed is repeated.
        refetchInterval: FIVE_MINUTES,
        refetchOnReconnect: true,
      })),
    combine: () => null,
  });
}
