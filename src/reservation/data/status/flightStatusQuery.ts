import type { FlightDetail } from '../../model/FlightDetail';
import { FIVE_MINUTES, FLIGHT_STATUS } from '../reservationCache';
import { fetchFlightStatusByReservation } from './fetchFlightStatusByReservation';

/** How the live statuses of a trip are fetched, whoever asks for them. */
export const flightStatusQuery = (flight: FlightDetail) => ({
  queryKey: [FLIGHT_STATUS, flight.reservationCode],
  queryFn: () => fetchFlightStatusByReservation(flight),
  staleTime: FIVE_MINUTES,
  // Who takes the phone out at the gate wants to know now.
  refetchOnWindowFocus: true,
  refetchOnReconnect: true,
});
