/*
 * Checks passengers in for the selected leg and answers with their status and passes on each
 * segment. `docheckin` decides for each passenger what holds them back, writes new seats and
 * coupons through `changePassengers`, then reads the reservation again for its answer.
 * `getBoardingPass` skips the deciding and writing and builds its answer from the reservation as
 * found. Both end in `recordOf`, which calls `passengerOf` for each passenger and that in turn
 * `boardingPassOf`, so a reprint follows the same rules as a first pass.
 */
import type { CheckinPassengerRecord, CheckinRecord } from '@/checkin/models/checkinRecord';
import type { CheckinBody, ReprintBody } from '@/checkin/services/checkin';
import type {
  LegRecord,
  PassengerRecord,
  ReservationRecord,
  SegmentRecord,
} from '@/reservation/model/record';
import { benefitsOf } from '../booking/fareTerms';
import { seatCodeOf } from '../fixtures/seatRows';
import { reservationOf } from '../reservations/reservations';
import { answer, fieldsOf } from '../service';
import type { World } from '../world';
import { boardingPassOf, isOnStandby, seatOn } from './boardingPass';
import { aboutTrip, noSuchLeg, selectedLegOf } from './calls';
import { liveStatusOf } from './flights';
import { changePassengers, isCheckedIn, isInfant, isOkToBoard, isOpen, refusalOf, verdictOf } from './state';

const CARRY_ON = ['0CZ', '07X'];

/** The lowest fare takes no carry-on unless one was paid for. */
function unPaidCarryOn(passenger: PassengerRecord, { fareFamily, segmentCode }: SegmentRecord): string {
  if (isInfant(passenger)) return 'N/A';
  // The extra must be paid and must cover this very segment; one bought for the other flight of a
  // leg does not help here.
  const isPaid = passenger.ancillaries.some(
    (extra) =>
      CARRY_ON.includes(extra.code) && extra.status === 'PAID' && extra.segmentCode.includes(segmentCode),
  );
  return benefitsOf(fareFamily ?? '', true).carryOn.quantity === 0 && !isPaid ? 'YES' : 'NO';
}

async function passengerOf(
  record: ReservationRecord,
  leg: LegRecord,
  passenger: PassengerRecord,
  world: World,
): Promise<CheckinPassengerRecord> {
  // A verdict that says nothing about `hasPass` leaves the pass allowed.
  const { hasPass = true, reasonBoardingPass } = verdictOf(record, passenger, world);
  // Starts the work for the segments together. `Promise.all` below collects the results in the
  // order of the segments, whichever is ready first.
  const statuses = leg.segments.map(async (segment) => {
    const checkinStatus = isCheckedIn(passenger, segment.segmentCode);
    // Being checked in is not enough: a verdict without a pass, or one with a reason against it,
    // leaves `checkinStatus` true and `boardingPass` null.
    const getsPass = checkinStatus && hasPass && !reasonBoardingPass;
    return {
      segmentCode: segment.segmentCode,
      checkinStatus,
      onStandByList: checkinStatus && isOnStandby(record, passenger, segment.segmentCode),
      editsFreeText: [],
      segmentStatus: checkinStatus ? [liveStatusOf(segment, world)] : [],
      boardingPass: getsPass ? await boardingPassOf(record, passenger, segment, world) : null,
    };
  });
  return {
    passengerNameNumber: passenger.passengerNameNumber,
    type: passenger.passengerInfo.type,
    gender: passenger.passengerInfo.gender,
    selectedForCheckin: true,
    passengerIds: leg.segments.map(({ sequence }) => `PID${passenger.id}S${sequence}`),
    unPaidCarryOnV: leg.segments.map((segment) => ({
      segmentCode: segment.segmentCode,
      apply: unPaidCarryOn(passenger, segment),
    })),
    checkinStatusBySegment: await Promise.all(statuses),
  };
}

async function recordOf(
  record: ReservationRecord,
  leg: LegRecord,
  nameNumbers: readonly string[],
  world: World,
): Promise<CheckinRecord> {
  // Filters the reservation's own list, so the answer keeps its order, unknown name numbers drop
  // out and a number sent twice yields one passenger.
  const passengers = record.passengers.filter((each) => nameNumbers.includes(each.passengerNameNumber));
  return {
    reservationCode: record.reservationCode,
    lastName: record.lastName,
    tripType: record.tripType,
    isStandBy: record.isStandBy,
    editsFreeText: '',
    warnings: [],
    lastCKIPassengers: [],
    bookedLegCollection: [
      {
        legCode: leg.legCode,
        selectedLeg: true,
        codeShare: leg.codeShare === true,
        segments: leg.segments.map((segment) => ({
          segmentCode: segment.segmentCode,
          segmentRegion: segment.segmentRegion,
          bookingClass: segment.bookingClass,
          departureAirport: segment.departureAirport,
          departureDateTime: segment.departureDateTime,
          arrivalAirport: segment.arrivalAirport,
          arrivalDateTime: segment.arrivalDateTime,
          operatingCarrier: segment.operatingCarrier,
          operatingFlightCode: segment.operatingFlightCode,
        })),
      },
    ],
    passengers: await Promise.all(passengers.map((each) => passengerOf(record, leg, each, world))),
  };
}

/** Why the passenger stays behind, in the words of a warning. An adult and their infant fly together or not at all. */
function warningOf(record: ReservationRecord, leg: LegRecord, passenger: PassengerRecord, world: World) {
  // Holds the passenger, the infant they carry and the adult who carries them. If adult A names
  // infant B, both A and B get the party A and B, so a refusal of B holds A back too. The first
  // test is by identity, so `passenger` must be an object out of `record.passengers`.
  const party = record.passengers.filter(
    (each) =>
      each === passenger ||
      each.passengerNameNumber === passenger.passengerInfant ||
      each.passengerInfant === passenger.passengerNameNumber,
  );
  // The order sets which text is shown when several fit: sprinklr first, then a refusal, and last
  // the check for being OK to board.
  if (party.some((each) => verdictOf(record, each, world).sprinklr)) return 'Not checkin sprinklr';
  if (party.some((each) => refusalOf(record, leg, each, world) !== undefined))
    return 'Passenger not eligible';
  return party.every((each) => isOkToBoard(record, leg, each, world))
    ? undefined
    : 'Passenger not OK to board';
}

/** Turns the coupons, and seats who has no seat and waits for none. */
function checkedIn(record: ReservationRecord, passenger: PassengerRecord, segments: SegmentRecord[]) {
  const { id, seats, ticketInfo } = passenger;
  // The place counts only those who are not infants, from 0, so an infant listed between two
  // adults leaves no gap. An infant is not found and gets -1, which the next step reads as no seat
  // to give.
  const place = record.passengers.filter((each) => !isInfant(each)).findIndex((each) => each.id === id);
  // A standby reservation gets no seats here, since an empty seat is what marks its passengers as
  // waiting. A segment that already has a seat keeps it.
  const unseated =
    record.isStandBy || place < 0 ? [] : segments.filter((each) => !seatOn(passenger, each.segmentCode));
  const given = unseated.map((segment) => ({
    id: `${id}S${segment.sequence}`,
    status: 'PAID',
    code: '0B5',
    groupCode: 'SA',
    nameDescription: 'SEAT ASSIGNMENT',
    currency: { currencyCode: 'MXN', base: 0, totalTaxes: 0, total: 0 },
    emd: '',
    passengerId: id,
    segmentCode: segment.segmentCode,
    seatCode: seatCodeOf(segment, place),
  }));
  // Only a coupon with status OK on one of the given segments turns to CKIN. A second check-in
  // therefore leaves coupons already turned as they are, and with no segments nothing changes at
  // all.
  const coupons = ticketInfo.coupons.map((coupon) =>
    coupon.couponStatus === 'OK' && segments.some(({ segmentCode }) => segmentCode === coupon.segmentCode)
      ? { ...coupon, couponStatus: 'CKIN' }
      : coupon,
  );
  return { seats: [...seats, ...given], ticketInfo: { ...ticketInfo, coupons } };
}

const docheckin = aboutTrip('docheckin', 'rc/checkin/docheckin', async (record, call) => {
  const { world } = call;
  const leg = selectedLegOf(record, call);
  if (!leg) return noSuchLeg();
  const { bookedLegCollection = [], passengers = [] } = fieldsOf<CheckinBody>(call);
  const nameNumbers = passengers.map(({ passengerNameNumber }) => passengerNameNumber);
  const codes = bookedLegCollection.flatMap(({ segments = [] }) => segments.map((each) => each.segmentCode));
  // Flights outside the selected leg drop out here, and on standby so do those that are not open.
  const asked = leg.segments.filter(
    (segment) => codes.includes(segment.segmentCode) && (!record.isStandBy || isOpen(segment)),
  );

  // A set, so that a warning shared by several passengers appears once in the answer.
  const messages = new Set<string>();
  changePassengers(record.reservationCode, world, ({ passengerNameNumber }) => {
    // Works on the passenger out of `record` and not on the one handed in, because `warningOf`
    // finds the party by identity within `record`.
    const passenger = record.passengers.find((each) => each.passengerNameNumber === passengerNameNumber);
    if (!passenger || !nameNumbers.includes(passengerNameNumber)) return undefined;
    const warning = warningOf(record, leg, passenger, world);
    // `refusedFlight` counts from 1: 2 picks `segments[1]`. Without it the index is -1, which
    // gives undefined, and the filter below then removes nothing.
    const refused = leg.segments[(verdictOf(record, passenger, world).refusedFlight ?? 0) - 1];
    const segments = warning ? [] : asked.filter((segment) => segment !== refused);
    // Measured against the flights the body named. With two named and one refused, 1 is less than
    // 2 and the passenger gets 'Flight not available', while the other flight is still checked in.
    // A warning empties the list, so its own text is used.
    if (segments.length < codes.length) messages.add(warning ?? 'Flight not available');
    return checkedIn(record, passenger, segments);
  });

  // Read again after the change, since statuses and passes come from the new coupons and seats.
  // The last name stays that of the record the call was matched to.
  const after = { ...(reservationOf(record.reservationCode, world) ?? record), lastName: record.lastName };
  return answer({
    ...(await recordOf(after, leg, nameNumbers, world)),
    warnings: [...messages].map((errorMessage) => ({
      code: '409',
      errorMessage,
      service: 'docheckin',
      status: '',
    })),
  });
});

const getBoardingPass = aboutTrip('getBoardingPass', 'rc/checkin/getBoardingPass', async (record, call) => {
  const leg = selectedLegOf(record, call);
  if (!leg) return noSuchLeg();
  // A reprint names its passengers under each segment, so a number may come up several times.
  // `recordOf` tolerates that.
  const nameNumbers = (fieldsOf<ReprintBody>(call).bookedLegCollection ?? [])
    .flatMap(({ segments = [] }) => segments.flatMap(({ passengers = [] }) => passengers))
    .map(({ passengerNameNumber }) => passengerNameNumber);
  return answer(await recordOf(record, leg, nameNumbers, call.world));
});

export const submissionEndpoints = [docheckin, getBoardingPass];
