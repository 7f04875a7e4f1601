import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import type { FlightDetail } from '../../model/FlightDetail';
import { FLIGHT_STATUS_KEY } from '../reservationCache';
import { fetchFlightStatusByReservation } from './fetchFlightStatusByReservation';

/** How the live statuses of a trip are fetched, whoever asks for them. */
export const flightStatusQuery = (trip: FlightDetail) => ({
  queryKey: [FLIGHT_STATUS_KEY, trip.reservationCode],
  queryFn: () => fetchFlightStatusByReservation(trip),
  staleTime: LIFETIMES.fiveMinutes,
  // Who takes the phone out at the gate wants to know now.
  refetchOnWindowFocus: true,
  refetchOnReconnect: true,
});

/** Asks for the live status of every flight now, or waits with whoever asks already; whether all have come. */
export const refetchFlightStatus = (trip: FlightDetail): Promise<boolean> =>
  queryClient.fetchQuery({ ...flightStatusQuery(trip), staleTime: 0 }).then(
    () => true,
    () => false,
  );
