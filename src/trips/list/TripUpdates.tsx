import { useTripsAsAnswers } from '@/booking/store/unansweredBookings';
import { usePaidTripsAsAnswers } from '@/reservation/data/paidTrips';
import { useDeleteMyTripsMethod } from '@/reservation/data/removing/removeSavedTrips';
import { useAllFlightStatus } from '@/reservation/data/status/useAllFlightStatus';
import { useFreshTrips } from '@/reservation/data/useFreshTrips';

/** Follows the traveller's flights, and what had to wait for them or for a connection, for as long as the app runs. */
export default function TripUpdates() {
  useAllFlightStatus();
  useFreshTrips();
  useDeleteMyTripsMethod();
  useTripsAsAnswers();
  usePaidTripsAsAnswers();
  return null;
}
