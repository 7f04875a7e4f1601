import { dropCheckins, readCheckin } from '@/checkin/store/heldCheckins';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import { readReservation } from '@/reservation/data/reservationCache';
import { tripFrom } from '@/reservation/data/tripFrom';
import { updateMyTripsQueryData } from '@/reservation/data/updateMyTripsQueryData';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { paxOffLoad } from './paxOffLoad';

/** The flights still to leave on which somebody is checked in. They cannot be changed before that is undone. */
export const checkedInFlights = (now: number, trip: FlightDetail): SegmentUIModel[] =>
  trip.legCollection
    .flatMap(({ segments }) => segments)
    .filter(
      (segment) =>
        segment.isBeforeDepartureDate(now) &&
        trip.somePaxHasCKINBySegment(segment.segmentCode) &&
        !trip.hasUsedCouponForSegment(trip, segment),
    );

/**
 * Whether a flight that still goes can be checked in for again once this check-in is undone: for some of them check-in
 * may have closed. Where none of them goes, nobody needs to.
 */
export function wayBackToCheckin(now: number, trip: FlightDetail): 'open' | 'closed' | 'needless' {
  const legs = checkedInFlights(now, trip)
    .map(({ segmentCode }) => trip.getLegBySegmentCode(segmentCode))
    .filter((leg) => !leg?.getCancelledSegment() && leg !== trip.getLegDenied());
  if (legs.length === 0) return 'needless';
  return legs.every((leg) => trip.isCKIAvailableByLeg(now, leg?.legCode)) ? 'open' : 'closed';
}

/** The coupons go by what the airline has just done, whether the trip can be fetched or not. */
function openCoupons(reservationCode: string, segmentCodes: readonly string[]): void {
  updateMyTripsQueryData('getFlightDetail', null, (trips) => {
    for (const passenger of trips[reservationCode]?.passengers ?? []) {
      for (const coupon of passenger?.ticketInfo?.coupons ?? []) {
        if (segmentCodes.includes(coupon.segmentCode)) coupon.couponStatus = 'OK';
      }
    }
  })();
}

function answeredOf(trip: FlightDetail, { segmentCode }: SegmentUIModel): object[] {
  const currentLegCode = trip.getLegCodeBySegment(segmentCode);
  const legs =
    readCheckin({
      cacheKeyByLegCode: trip.getCacheKeyByLegCode(currentLegCode),
      currentLegCode,
      currentPnrCode: trip.reservationCode,
    })?.bookedLegCollection ?? [];
  return legs.flatMap(({ segments = [] }) => segments).filter((each) => each.segmentCode === segmentCode);
}

/**
 * Undoes the check-in of a trip, flight by flight, and takes the void passes off the device. True when none is left;
 * after a failure the next call takes up only what is.
 */
export async function removeCheckin(trip: FlightDetail, involuntaryExchange: boolean): Promise<boolean> {
  const { lastName, reservationCode, transactionId } = trip;
  const held = () => tripFrom(readReservation({ lastName, pnr: reservationCode }));
  const segments = checkedInFlights(Date.now(), trip).filter(({ segmentCode }) =>
    held().somePaxHasCKINBySegment(segmentCode),
  );
  const codes = segments.map(({ segmentCode }) => segmentCode);
  const removed: string[] = [];
  for (const segment of segments) {
    const answered = answeredOf(trip, segment);
    const call = { answered, involuntaryExchange, lastName, reservationCode, segment, transactionId };
    const answer = await paxOffLoad(call).catch(() => undefined);
    if (answer?.status === 'success') removed.push(segment.segmentCode);
  }
  openCoupons(reservationCode, removed);

  // A removal whose answer got lost shows in the reservation.
  const current = (await reloadTrip(trip).catch(() => undefined)) ?? held();
  const isLeft = (code: string): boolean => current.somePaxHasCKINBySegment(code);
  dropCheckins(
    reservationCode,
    codes.filter((code) => !isLeft(code)),
  );
  return !codes.some(isLeft);
}
