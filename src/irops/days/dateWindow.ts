import { todayAt } from '@/booking/search/calendar/days';
import { minutesBetween } from '@/core/dates/airportTime';
import { wallClock } from '@/core/dates/wallClock';
import { FLIGHT_STATUS, isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Disruption } from '../rules/disruption';

type How = Pick<Disruption, 'departureDifferenceInMinutes' | 'segmentCode' | 'typeDisclaimerEffect'>;

/** From this much on a moved flight may be exchanged for one of another day; in minutes. */
const MOVED_EARLIER = -15;
const MOVED_LATER = 30;

const shift = (day: string, days: number): string => wallClock(day).add(days, 'day').format('YYYY-MM-DD');

/** How far the departure has moved: by the schedule while that counts, else by the live status. */
function movedBy(now: number, trip: FlightDetail, disruption: How): number {
  const { departureDifferenceInMinutes = 0, segmentCode, typeDisclaimerEffect } = disruption;
  const leg = trip.getLegBySegmentCode(segmentCode);
  const first = leg?.getFirstSegment();
  const [protection] = trip.getSegmentsWithProtection(leg?.legCode) ?? [];
  if (!first || !protection || !isEarlyOrDelayed(typeDisclaimerEffect) || first.getIsInOperatingWindow(now))
    return departureDifferenceInMinutes;
  return minutesBetween(first.scheduledDepartureAt(), protection.scheduledDepartureAt()) || 0;
}

function reachOf(now: number, trip: FlightDetail, disruption: How): number {
  if (disruption.typeDisclaimerEffect === FLIGHT_STATUS.CANCELLED) return 7;
  const moved = movedBy(now, trip, disruption);
  const isMoved = moved <= MOVED_EARLIER || moved >= MOVED_LATER;
  if (!isEarlyOrDelayed(disruption.typeDisclaimerEffect) || !isMoved) return 0;
  return trip.getSegmentBySegmentCode(disruption.segmentCode)?.bookingClass === 'V' ? 5 : 7;
}

/** The days, "2027-05-10", on which a traveller may fly instead; none before today. */
export function daysAround(now: number, trip: FlightDetail, disruption: How): string[] {
  const departure = trip.getSegmentBySegmentCode(disruption.segmentCode)?.departureDateTime.slice(0, 10);
  if (!departure) return [];
  const reach = reachOf(now, trip, disruption);
  const today = todayAt(now);
  return Array.from({ length: 2 * reach + 1 }, (_, index) => shift(departure, index - reach)).filter(
    (day) => day >= today,
  );
}
