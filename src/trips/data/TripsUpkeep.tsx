import { useDeleteMyTripsMethod } from './removing/removeSavedTrips';
import { useAllFlightStatus } from './status/useAllFlightStatus';

/** What goes on for the trips whatever screen is shown. Draws nothing, so that the screens are not drawn with it. */
export function TripsUpkeep() {
  useAllFlightStatus();
  useDeleteMyTripsMethod();
  return null;
}
