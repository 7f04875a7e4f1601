import { useDeleteMyTripsMethod } from '@/reservation/data/removing/removeSavedTrips';
import { useAllFlightStatus } from '@/reservation/data/status/useAllFlightStatus';
import { useEndedTrips } from '@/reservation/data/useEndedTrips';

/** Follows the traveller's flights, and sends removals that had to wait, for as long as the app runs. */
export default function TripUpdates() {
  useAllFlightStatus();
  useEndedTrips();
  useDeleteMyTripsMethod();
  return null;
}
