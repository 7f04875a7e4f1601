import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import type { Navigation } from '@/core/navigation/navigation';
import {
  AncillariesScreens,
  ManageSeatsScreens,
  PaymentScreens,
  ROOT_STACK_ID,
  RootStackScreens,
} from '@/core/navigation/routes';
import type { PaymentParams } from '@/payments/routes';

/** To the cards, which lie in the stack that pays for extras. */
export const navigateUpgradeToPaymentMethod = (
  navigation: Navigation,
  params: PaymentParams['PaymentMethod'],
): void =>
  navigation
    .getParent(ROOT_STACK_ID)
    ?.navigate(RootStackScreens.PAYMENT_STACK_APP, { screen: PaymentScreens.PAYMENT_METHOD, params });

/** Leaves the upgrade for the seats of the new cabin: the map of one flight, or the list of several. The trip lies below. */
export function navigateUpgradeToSeats(navigation: Navigation, segmentCodes: readonly string[]): void {
  const root = navigation.getParent(ROOT_STACK_ID);
  const [segmentCode] = segmentCodes;
  const params =
    segmentCodes.length === 1
      ? ({ screen: ManageSeatsScreens.SEAT_MAP, params: { segmentCode, isPrevUpgrade: true } } as const)
      : ({
          screen: ManageSeatsScreens.MANAGE_SEATS_SCREEN,
          params: { forceBackAncillariesToTH: true },
        } as const);
  navigatePaymentConfirmationToReravoZoz(navigation);
  root?.navigate(RootStackScreens.ANCILLARIES_STACK, {
    screen: AncillariesScreens.MANAGE_SEATS_STACK,
    params,
  });
}
