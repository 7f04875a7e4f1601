/*
 * Holds the ways into and out of the seat map, so that callers need not know how the stacks are
 * nested. Opening it goes down from the root through the ancillaries stack; leaving it for payment
 * or baggage starts from the seats' own stack, found by its id.
 */
import { isSegmentAvailableToChooseSeat } from '@/core/dates/calendar';
import { leaveForTrip } from '@/core/navigation/leaveScreen';
import type { Navigation } from '@/core/navigation/navigation';
import type { AncillariesParams } from '@/core/navigation/params';
import {
  AncillariesScreens,
  MANAGE_SEATS_STACK_ID,
  ManageBaggageScreens,
  ManageSeatsScreens,
  PaymentScreens,
  RootStackScreens,
} from '@/core/navigation/routes';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { SeatMapParams } from '../routes';

/**
 * The segment's code is not asked for separately: it is read from `segment`, so the two cannot
 * disagree.
 */
interface SeatMapToOpen
  extends Pick<SeatMapParams, 'arrivalAirport' | 'currentPassenger' | 'departureAirport' | 'isIrops'> {
  navigation: Navigation;
  segment: SegmentUIModel;
}

/** Opens the seat map in place of the calling screen; in a disruption, above it. */
export function navigateManageSeatsFlightListToSeatMap({
  navigation,
  segment,
  ...params
}: SeatMapToOpen): void {
  // Has to come before `navigate`: the calling screen is to be taken away, not the map that is
  // about to open.
  if (!params.isIrops) navigation.pop();
  // Each `screen` and `params` pair goes one navigator deeper, and the innermost `params` are what
  // the map itself receives.
  navigation.navigate(RootStackScreens.ANCILLARIES_STACK, {
    screen: AncillariesScreens.MANAGE_SEATS_STACK,
    params: {
      screen: ManageSeatsScreens.SEAT_MAP,
      params: {
        ...params,
        segmentCode: segment.segmentCode,
        isErrorDate: isSegmentAvailableToChooseSeat(Date.now(), segment),
      },
    },
  });
}

/**
 * Outside a navigator with that id there is no parent to ask, and the call ends without effect or
 * error. The same holds for the way to the baggage.
 */
export const navigateSeatMapToReviewAndPay = (segmentCode: string, navigation: Navigation): void =>
  navigation.getParent<AncillariesParams>(MANAGE_SEATS_STACK_ID)?.navigate(AncillariesScreens.PAYMENT_STACK, {
    screen: PaymentScreens.REVIEW_AND_PAY,
    params: { segmentCode },
  });

export const navigateSeatMapToRedeemBaggage = (passengerNameNumber: string, navigation: Navigation): void =>
  navigation
    .getParent<AncillariesParams>(MANAGE_SEATS_STACK_ID)
    ?.navigate(AncillariesScreens.MANAGE_BAGGAGE_STACK, {
      screen: ManageBaggageScreens.REDEEM_BAGGAGE,
      params: { passengerNameNumber },
    });

/** Leads back from the seats to the screen of their trip. */
export const navigateSeatMapToReravoZoz = (navigation: Navigation, isPrevUpgrade?: boolean): void =>
  leaveForTrip(navigation, { isPrevUpgrade });
