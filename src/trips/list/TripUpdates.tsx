import { useDeleteMyTripsMethod } from '@/reservation/data/removing/removeSavedTrips';
import { useAllFlightStatus } from '@/reservation/data/status/useAllFlightStatus';
import { useFreshTrips } from '@/reservation/data/useFreshTrips';

/** Follows the traveller's flights, and sends removals that had to wait, for as long as the app runs. */
export default function TripUpdates() {
  useAllFlightStatus();
  useFreshTrips();
  useDeleteMyTripsMethod();
  return null;
}
