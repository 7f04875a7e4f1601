import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** The flight that a schedule change has put in the place of the disrupted one. */
export function assignedFlight(now: number, trip: FlightDetail, segmentCode: string): LegEntry | undefined {
  const leg = trip.getLegBySegmentCode(segmentCode);
  const segments = trip.getSegmentsWithProtection(leg?.legCode) ?? [];
  // Nobody can take flights that miss each other.
  if (!leg || segments.length === 0 || leg.hasMissedConnection()) return undefined;
  return flightDetailLegsSelector(now, { bookedLegCollection: [{ ...leg, segments }] }).legCollectionInfo[0];
}
