import { isCheckedInOn } from '@/checkin/models/checkinProgress';
import { dropCheckins, readCheckin } from '@/checkin/store/heldCheckins';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import { readReservation } from '@/reservation/data/reservationCache';
import { tripFrom } from '@/reservation/data/tripFrom';
import { updateMyTripsQueryData } from '@/reservation/data/updateMyTripsQueryData';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { paxOffLoad } from './paxOffLoad';

const everybodyOf = (trip: FlightDetail): string[] =>
  trip.passengers.map(({ passengerNameNumber }) => passengerNameNumber);

const holdersOn = (trip: FlightDetail, segmentCode: string, nameNumbers: readonly string[]): string[] =>
  nameNumbers.filter((each) => isCheckedInOn(trip, each, segmentCode));

/**
 * The flights still to leave on which somebody is checked in, of the party or of the named. Their tickets can't be changed
 * or refunded before that is undone.
 */
export const checkedInFlights = (
  now: number,
  trip: FlightDetail,
  nameNumbers: readonly string[] = everybodyOf(trip),
): SegmentUIModel[] =>
  trip.legCollection
    .flatMap(({ segments }) => segments)
    .filter(
      (segment) =>
        segment.isBeforeDepartureDate(now) &&
        holdersOn(trip, segment.segmentCode, nameNumbers).length > 0 &&
        !trip.hasUsedCouponForSegment(trip, segment),
    );

/**
 * Whether a flight that still goes can be checked in for again once this check-in is undone: for some of them check-in
 * may have closed. Where none of them goes, nobody needs to.
 */
export function wayBackToCheckin(
  now: number,
  trip: FlightDetail,
  nameNumbers?: readonly string[],
): 'open' | 'closed' | 'needless' {
  const legs = checkedInFlights(now, trip, nameNumbers)
    .map(({ segmentCode }) => trip.getLegBySegmentCode(segmentCode))
    .filter((leg) => !leg?.getCancelledSegment() && leg !== trip.getLegDenied());
  if (legs.length === 0) return 'needless';
  return legs.every((leg) => trip.isCKIAvailableByLeg(now, leg?.legCode)) ? 'open' : 'closed';
}

/** The coupons go by what the airline has just done, whether the trip can be fetched or not. */
function openCoupons(
  reservationCode: string,
  segmentCodes: readonly string[],
  nameNumbers: readonly string[],
): void {
  updateMyTripsQueryData('getFlightDetail', null, (trips) => {
    for (const passenger of trips[reservationCode]?.passengers ?? []) {
      if (!nameNumbers.includes(passenger?.passengerNameNumber ?? '')) continue;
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
 * Undoes the check-in of a trip, or of the named on it, flight by flight, and takes the void passes off the device. True
 * when none is left; after a failure the next call takes up only what is.
 */
export async function removeCheckin(
  trip: FlightDetail,
  involuntaryExchange: boolean,
  nameNumbers: readonly string[] = everybodyOf(trip),
): Promise<boolean> {
  const { lastName, reservationCode, transactionId } = trip;
  const held = () => tripFrom(readReservation({ lastName, pnr: reservationCode }));
  const segments = checkedInFlights(Date.now(), trip, nameNumbers).filter(
    ({ segmentCode }) => holdersOn(held(), segmentCode, nameNumbers).length > 0,
  );
  const codes = segments.map(({ segmentCode }) => segmentCode);
  // Without names it is undone for all, also for who has checked in since the trip was fetched.
  const isOfAll = everybodyOf(trip).every((each) => nameNumbers.includes(each));
  const removed: string[] = [];
  for (const segment of segments) {
    const { segmentCode } = segment;
    const answer = await paxOffLoad({
      answered: answeredOf(trip, segment),
      involuntaryExchange,
      lastName,
      nameNumbers: isOfAll ? undefined : holdersOn(held(), segmentCode, nameNumbers),
      reservationCode,
      segment,
      transactionId,
    }).catch(() => undefined);
    if (answer?.status === 'success') removed.push(segmentCode);
  }
  openCoupons(reservationCode, removed, nameNumbers);

  // A removal whose answer got lost shows in the reservation, and so does one that has taken others along.
  const current = (await reloadTrip(trip).catch(() => undefined)) ?? held();
  const isLeft = (each: string, code: string): boolean => isCheckedInOn(current, each, code);
  for (const each of everybodyOf(trip)) {
    const own = codes.filter((code) => nameNumbers.includes(each) || isCheckedInOn(trip, each, code));
    dropCheckins(
      reservationCode,
      own.filter((code) => !isLeft(each, code)),
      each,
    );
  }
  return !nameNumbers.some((each) => codes.some((code) => isLeft(each, code)));
}
