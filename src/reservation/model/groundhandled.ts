import type { FlightDetail } from './FlightDetail';
import { isUsedUp } from './remainingTime';

/** Where another company handles the airline's flights, and gives out the seats once check-in has opened. */
const GROUND_HANDLED = ['AMS', 'CDG', 'JFK', 'LAX', 'SEA', 'DTW', 'ATL', 'SAT', 'SLC', 'HAV'];

export const checkSegmentIsGroundhandled = (trip: FlightDetail, segmentCode: string): boolean =>
  GROUND_HANDLED.includes(trip.getSegmentBySegmentCode(segmentCode)?.departureAirport ?? '');

export const getBlockedByGroundhandled = (now: number, trip: FlightDetail, segmentCode: string): boolean =>
  checkSegmentIsGroundhandled(trip, segmentCode) &&
  isUsedUp(now, trip.getLegBySegmentCode(segmentCode)?.remainingTimeToCheckin ?? 0, trip.lastUpdated);
