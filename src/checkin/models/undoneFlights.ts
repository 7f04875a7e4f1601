import { LIFETIMES } from '@/core/cache/lifetimes';
import { PassengerType } from '@/core/reservation/passengerType';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { currentMinutes } from '@/reservation/model/remainingTime';
import type { CheckinStep } from './CheckinStep';

/**
 * So close to departure the traveller may be at the airport, where a pass that does not hold does less harm than
 * none.
 */
const LAST_HOURS = 3 * 60;

/**
 * The flights of a held check-in that the airline has undone elsewhere, as at a counter or on another phone. In every
 * doubt it stands: nobody may lose a pass that holds.
 */
export function undoneFlights(
  now: number,
  trip: FlightDetail,
  result: CheckinStep,
  nameNumber: string,
): string[] {
  // Right after a check-in the reservation may not know of it yet.
  const isSettled =
    Date.parse(trip.lastUpdated ?? '') - Date.parse(result.lastUpdated) > LIFETIMES.fiveMinutes;
  // As the airline counts it, whatever the phone's clock says. On a connection the first flight decides.
  const leg = trip.getLegByCode(result.selectedLeg.legCode);
  const isFarOff =
    (currentMinutes(now, leg?.remainingTimeToDeparture, trip.lastUpdated) ??
      leg?.getFirstSegment()?.minutesToDeparture(now) ??
      0) > LAST_HOURS;
  // An infant checks in with its adult.
  const holder = trip.getPaxByNameNumber(trip.getPaxByInf(nameNumber)?.nameNumber ?? nameNumber);
  if (!isSettled || !isFarOff || !holder || holder.passengerInfo.type === PassengerType.INFANT) return [];
  return result.getSegmentsWithCKIByNameNumber(nameNumber).filter((code) => {
    const coupons = holder.ticketInfo.coupons.filter(({ segmentCode }) => segmentCode === code);
    // Only what is plainly open again: a gate that has the passenger uses other marks, as does an exchanged ticket. Who
    // waits for a seat has an open one all the time.
    return (
      coupons.length > 0 &&
      coupons.every(({ couponStatus }) => couponStatus === 'OK') &&
      !trip.isStandBy &&
      !result.isPaxOverBookingBySegment(holder.passengerNameNumber, code)
    );
  });
}
