import { momentAt } from '@/core/dates/airportTime';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { FLOWN_COUPON } from '@/reservation/model/vocabulary';
import { zoneOf } from '../airports/airports';
import { MINUTE } from '../fixtures/parts';
import { flightChanges } from '../flights/changes';
import type { World } from '../world';

/** By the timetable. */
export const hasLeft = ({ departureAirport, departureDateTime }: SegmentRecord, now: number): boolean =>
  momentAt(departureDateTime, zoneOf(departureAirport)) <= now;

/** The leg for which the travellers were refused at the gate. */
export const deniedLegOf = (record: ReservationRecord): string | undefined =>
  new FlightDetail(record).getLegDenied()?.legCode;

/**
 * The flights that the tickets are still good for: what has left is used, with the travellers or without them. Of a
 * connection the second may be all that is left.
 */
export function openFlightsOf(record: ReservationRecord, world: World): string[] {
  const trip = new FlightDetail(record);
  const denied = trip.getFlightDenied()?.bookedCodes ?? [];
  const flown = record.passengers
    .flatMap(({ ticketInfo }) => ticketInfo.coupons)
    .filter(({ couponStatus }) => couponStatus === FLOWN_COUPON)
    .map(({ segmentCode }) => segmentCode);
  return trip.legCollection.flatMap(({ segments }) => {
    const refusedFrom = segments.findIndex(({ segmentCode }) => denied.includes(segmentCode));
    return segments
      .filter((segment, place) => {
        const { delay = 0, isCancelled } = world.of(flightChanges).get(segment.segmentCode) ?? {};
        const isToLeave = isCancelled || segment.departsAt() + delay * MINUTE > world.now();
        const isRefused = refusedFrom >= 0 && place >= refusedFrom;
        return !flown.includes(segment.segmentCode) && (isRefused || isToLeave);
      })
      .map(({ segmentCode }) => segmentCode);
  });
}
