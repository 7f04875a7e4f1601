import { CheckinScreens } from '@/core/navigation/routes';
import { FareFamily } from '@/core/reservation/fareFamilies';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { hasCarryOnPaid, passHolders } from '../models/checkinProgress';

/** The screen with which the check-in of a leg begins. */
export function firstScreenOf(trip: FlightDetail, legCode: string, isNobodyEligible = false) {
  if (trip.isStandbyEmployee()) return CheckinScreens.RESERVATION_ON_HOLD;
  // The one fare that is sold without a carry-on.
  const isLight = trip.getAllFareFamilyOfLeg(legCode).includes(FareFamily.MAIN_LIGHT);
  if (isLight && !hasCarryOnPaid(trip, legCode)) return CheckinScreens.CONFIRMATION_CARRY_ON;
  return isNobodyEligible && trip.getNumPaxesAlreadyCKIByLeg(legCode) === 0
    ? CheckinScreens.CHECKIN_INELEGIBLE
    : CheckinScreens.PASSENGERS_TO_CKI;
}

/** The passes of a leg, or the list to choose them from where there are more than may be opened at once. */
export const passScreenOf = (trip: FlightDetail, legCode: string, mostPasses: number) =>
  passHolders(Date.now(), trip, legCode).length > mostPasses
    ? CheckinScreens.BOARDING_PASS_HUB
    : CheckinScreens.BOARDING_PASS;
