import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { isUsedUp } from '@/reservation/model/remainingTime';

/** Where another company handles the airline's flights, and gives out the seats once check-in has opened. */
const GROUND_HANDLED = ['AMS', 'CDG', 'JFK', 'LAX', 'SEA', 'DTW', 'ATL', 'SAT', 'SLC', 'HAV'];

export const checkSegmentIsGroundhandled = (flight: FlightDetail, segmentCode: string): boolean =>
  GROUND_HANDLED.includes(flight.getSegmentBySegmentCode(segmentCode)?.departureAirport ?? '');

export const getBlockedByGroundhandled = (now: number, flight: FlightDetail, segmentCode: string): boolean =>
  checkSegmentIsGroundhandled(flight, segmentCode) &&
  isUsedUp(now, flight.getLegBySegmentCode(segmentCode)?.remainingTimeToCheckin ?? 0, flight.lastUpdated);
