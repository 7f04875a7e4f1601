import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { assignedSegments } from '../rules/assignedSegments';

/** The flight that a schedule change has put in the place of the disrupted one. */
export function assignedFlight(now: number, trip: FlightDetail, segmentCode: string): LegEntry | undefined {
  const leg = trip.getLegBySegmentCode(segmentCode);
  const segments = assignedSegments(trip, leg);
  if (!leg || segments.length === 0) return undefined;
  const { flightStatus } = trip;
  return flightDetailLegsSelector(now, { bookedLegCollection: [{ ...leg, segments }], flightStatus })
    .legCollectionInfo[0];
}
