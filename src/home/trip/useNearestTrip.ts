import { useMinute } from '@/core/dates/useMinute';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { ReservationsList } from '@/reservation/data/ReservationsList';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';

export interface NearestTrip {
  leg: LegUIModel;
  /** The trip that holds this very leg: two bookings on one flight share its code. */
  reservation: FlightDetail;
}

export function nearestTripOf(now: number, allFlights: readonly FlightDetail[]): NearestTrip | null {
  const leg = new ReservationsList(allFlights).getLegMoreProximy(now);
  const reservation = leg && allFlights.find(({ legCollection }) => legCollection.includes(leg));
  return reservation ? { leg, reservation } : null;
}

/**
 * The leg that the traveller is on or flies next, over all saved trips; null without one. All of Home speaks of it and
 * of no other: hand its names to whatever would else read the trip that was opened last.
 */
export const useNearestTrip = (): NearestTrip | null =>
  nearestTripOf(useMinute(), useAllFlightsViewModel().allFlights);
