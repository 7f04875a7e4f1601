import type { Navigation } from '@/core/navigation/navigation';
import type { AncillariesParams } from '@/core/navigation/params';
import { AncillariesScreens, MANAGE_BAGGAGE_STACK_ID, PaymentScreens } from '@/core/navigation/routes';

/** Outside the baggage's own stack it does nothing. */
export const navigateManageBaggageToReviewAndPay = (navigation: Navigation): void =>
  navigation
    .getParent<AncillariesParams>(MANAGE_BAGGAGE_STACK_ID)
    ?.navigate(AncillariesScreens.PAYMENT_STACK, { screen: PaymentScreens.REVIEW_AND_PAY });
