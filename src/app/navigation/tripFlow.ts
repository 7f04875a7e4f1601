import SeatMapInfo from '@/reservation/flight-details/seat-map-info/SeatMapInfoModalWithErrorBoundary';
import FlightDetail from '@/trips/flight-details/trip/FlightDetailModal';
import Support from '@/trips/passenger-detail/support/SupportModalComponent';
import Stack from '@/trips/travel-hub/ReravoZozStack';

/** A trip's screens and modals, which are one download. Only `loadTripFlow` imports this file. */
export const tripFlow = {
  Stack,
  FlightDetail,
  SeatMapInfo,
  Support,
};
