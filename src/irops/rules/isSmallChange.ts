import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** The trip has moved so little that the traveller is only asked to confirm it. */
export const isSmallChange = (now: number, flight: FlightDetail): boolean =>
  flight.isMiddleAffectation(now) ||
  flight.isMinorAffectation(now) ||
  Boolean(flight.getAffectationOnlySC().legDelayed);
