import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { seatData } from '@/reservation/model/normalisers';
import { isHeld } from '@/reservation/model/reservationPassenger';
import type { BoardingPassRecord, CheckinStep, PassengerWithoutBoardingPass } from '../models/CheckinStep';
import { flightsToBoard, hasOwnCarryOnPaid, isCheckedInOn, withInfants } from '../models/checkinProgress';

/** Somebody who is checked in on a flight. They hold a pass only with a `qrCodeImage`. */
export type PassRecord = Omit<PassengerWithoutBoardingPass, 'isPaxWithoutBoardingPass'> &
  Partial<BoardingPassRecord> & {
    segmentCode: string;
    isPaxWithoutBoardingPass: boolean;
    /** Travels without a confirmed seat. */
    isStandby: boolean;
    /** The trip has been given another seat since the code was made. */
    isReseated: boolean;
    /** The trip has had another seat or a carry-on since the pass was made. */
    isOutdated: boolean;
  };

const passengerOf = (trip: FlightDetail, nameNumber: string) =>
  trip.passengers2.find((each) => each.passengerNameNumber === nameNumber);

/** The passenger's seat as the trip's screen shows it, where that is newer than what the pass was made with. */
function newerSeat(trip: FlightDetail, result: CheckinStep, nameNumber: string, segmentCode: string) {
  const [seat] = passengerOf(trip, nameNumber)?.getSeatsBySegmentCode(segmentCode) ?? [];
  const isNewer = (trip.lastUpdated ?? '') >= result.lastUpdated;
  return seat && isNewer && !isHeld(seat) ? seatData(seat).seatCode : '';
}

const CARRY_ON_PAID = {
  paidCarryOnVCopyId: 'CKI_BANDERA_UNPAIDCARRYONV_CARRY_ON_NO',
  unPaidCarryOnVWalletStatus: 'S',
} as const;

/** The pass says that there is no carry-on, and the trip shows one that was paid for. */
function hasNewCarryOn(trip: FlightDetail, record: BoardingPassRecord): boolean {
  const passenger = passengerOf(trip, record.passengerNameNumber);
  return (
    record.paidCarryOnVCopyId === 'CKI_BANDERA_UNPAIDCARRYONV_CARRY_ON_YES' &&
    passenger !== undefined &&
    hasOwnCarryOnPaid(passenger, [record.segmentCode])
  );
}

/** Everybody who is checked in on a flight, by the answer or by the coupons; an infant follows its adult. */
export function passesOf(
  trip: FlightDetail,
  result: CheckinStep,
  legCode: string,
  segmentCode: string,
): PassRecord[] {
  const records = result.getBoardingPassBySegment(trip, legCode, segmentCode);
  const everybody = trip.passengers.map(({ passengerNameNumber }) => passengerNameNumber);
  const onNoLap = everybody.filter((nameNumber) => !trip.getPaxByInf(nameNumber));
  return withInfants(trip, onNoLap).flatMap((nameNumber) => {
    const record = records.find((each) => each.passengerNameNumber === nameNumber && each.checkinStatus);
    if (!record && !isCheckedInOn(trip, nameNumber, segmentCode)) return [];
    const tickets = record
      ? [record]
      : result.completeDataPassengerInfoWithoutBP(trip, legCode, segmentCode, nameNumber);
    const printed = seatData({ seatCode: record?.seatCode }).seatCode;
    const seatCode = newerSeat(trip, result, nameNumber, segmentCode) || printed;
    const isReseated = seatCode !== printed;
    const isCarryOnNew = record !== undefined && hasNewCarryOn(trip, record);
    return tickets.map((ticket) => ({
      ...ticket,
      ...(isCarryOnNew && CARRY_ON_PAID),
      seatCode,
      segmentCode,
      isReseated,
      isOutdated: isReseated || isCarryOnNew,
      isPaxWithoutBoardingPass: !record?.qrCodeImage,
      isStandby: trip.isStandBy || result.isPaxOverBookingBySegment(nameNumber, segmentCode),
    }));
  });
}

/** The passes that open first: those for the next flight. */
export function passesToOpen(now: number, trip: FlightDetail, result: CheckinStep, legCode: string) {
  const { next } = flightsWithPasses(now, trip, result, legCode);
  return next ? passesOf(trip, result, legCode, next.segmentCode) : [];
}

/** The flights of a leg for which somebody has a pass of use, and which of them the traveller boards next. */
export function flightsWithPasses(now: number, trip: FlightDetail, result: CheckinStep, legCode: string) {
  const answered = result.getAllSegmentsWithSomeCKIData().map(({ segmentCode }) => segmentCode);
  const all = flightsToBoard(now, trip, legCode).filter(
    ({ segmentCode }) => answered.includes(segmentCode) || trip.somePaxHasCKINBySegment(segmentCode),
  );
  // By the live times: who waits for a late flight still needs its pass, not that of the connection.
  return { all, next: all.find((segment) => segment.isBeforeDepartureDate(now)) ?? all.at(-1) };
}
