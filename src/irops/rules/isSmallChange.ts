import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { findOnRoute } from '@/reservation/model/LegQueries';

/** The flight has moved so little that the traveller is only asked to confirm it, whatever else happens to the trip. */
export function isSmallChange(now: number, trip: FlightDetail, segmentCode?: string): boolean {
  if (!segmentCode) return false;
  const leg = trip.getLegBySegmentCode(segmentCode);
  // A few minutes can cost the connection.
  if (leg?.hasMissedConnection()) return false;
  if (leg && (trip.isMiddleAffectation(now, leg.legCode) || trip.isMinorAffectation(now, leg.legCode)))
    return true;
  const change = trip.getSegmentAffectationOnlySC();
  const segment = leg?.getSegmentByCode(segmentCode);
  return change?.segmentCode === segmentCode || Boolean(change && segment && findOnRoute([change], segment));
}
