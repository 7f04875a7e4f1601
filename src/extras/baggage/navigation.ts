import { navigateAncillariesToReravoZoz } from '@/core/navigation/navigateAncillariesToReravoZoz';
import type { Navigation } from '@/core/navigation/navigation';
import type { AncillariesParams } from '@/core/navigation/params';
import {
  ANCILLARIES_STACK_ID,
  AncillariesScreens,
  MANAGE_BAGGAGE_STACK_ID,
  PaymentScreens,
  RootStackScreens,
} from '@/core/navigation/routes';

const REVIEW = { screen: PaymentScreens.REVIEW_AND_PAY } as const;

/** To the payment of the cart, from the baggage's own stack; elsewhere it does nothing. */
export const navigateManageBaggageToReviewAndPay = (navigation: Navigation): void =>
  navigation
    .getParent<AncillariesParams>(MANAGE_BAGGAGE_STACK_ID)
    ?.navigate(AncillariesScreens.PAYMENT_STACK, REVIEW);

/** To the payment of the cart from any screen, for an entry outside the baggage’s stack. */
// Kept, though nothing uses it yet.
export const navigateManageBaggageCarToReviewAndPay = (navigation?: Navigation): void =>
  navigation?.navigate(RootStackScreens.ANCILLARIES_STACK, {
    screen: AncillariesScreens.PAYMENT_STACK,
    params: REVIEW,
  });

/** From a free bag back to its trip. */
// Kept, though nothing uses it yet.
export const navigateRedeemBaggageToReravoZoz = navigateAncillariesToReravoZoz;

/** One step back among the trip's extras, whatever is open inside them; as a rule to the trip. */
// Kept, though nothing uses it yet.
export function navigateToReravoZoz(navigation: Navigation): void {
  const extras = navigation.getParent(ANCILLARIES_STACK_ID);
  if (extras?.canGoBack()) extras.goBack();
}
