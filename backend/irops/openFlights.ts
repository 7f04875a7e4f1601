import { momentAt } from '@/reservation/model/airportTime';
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
  const denied = deniedLegOf(record);
  const flown = record.passengers
    .flatMap(({ ticketInfo }) => ticketInfo.coupons)
    .filter(({ couponStatus }) => couponStatus === FLOWN_COUPON)
    .map(({ segmentCode }) => segmentCode);
  return record.bookedLegCollection.flatMap(({ legCode, segments }) =>
    segments
      .filter((segment) => {
        const { delay = 0, isCancelled } = world.of(flightChanges).get(segment.segmentCode) ?? {};
        const isToLeave = isCancelled || !hasLeft(segment, world.now() - delay * MINUTE);
        return !flown.includes(segment.segmentCode) && (legCode === denied || isToLeave);
      })
      .map(({ segmentCode }) => segmentCode),
  );
}
