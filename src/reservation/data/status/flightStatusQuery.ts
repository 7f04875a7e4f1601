import { LIFETIMES } from '@/core/cache/lifetimes';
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
