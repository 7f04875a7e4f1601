import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { findOnRoute } from '@/reservation/model/LegQueries';

/** The flight has moved so little that the traveller is only asked to confirm it, whatever else happens to the trip. */
export function isSmallChange(now: number, flight: FlightDetail, segmentCode?: string): boolean {
  if (!segmentCode) return false;
  const leg = flight.getLegBySegmentCode(segmentCode);
  // A few minutes can cost the connection.
  if (leg?.hasMissedConnection()) return false;
  if (leg && (flight.isMiddleAffectation(now, leg.legCode) || flight.isMinorAffectation(now, leg.legCode)))
    return true;
  const change = flight.getSegmentAffectationOnlySC();
  const segment = leg?.getSegmentByCode(segmentCode);
  return change?.segmentCode === segmentCode || Boolean(change && segment && findOnRoute([change], segment));
}
