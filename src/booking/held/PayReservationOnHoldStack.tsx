/*
 * Shows the steps of paying for a held trip as one stack: review first, then the choice of a card,
 * and the confirmation once it is paid. Screen changes in the stack go through one listener, which
 * reports the shown screen together with the current trip.
 */
import { createStack } from '@/core/navigation/createStack';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { PaymentMethodsStack } from '@/payments/cards/PaymentMethodsStack';
import { PaymentBoundary } from '@/payments/checkout/PaymentBoundary';
import { ReviewAndPayHeader } from '@/payments/checkout/PaymentHeader';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import { HeldReviewAndPay } from './HeldReviewAndPay';
import { PaymentSuccess } from './PaymentSuccess';
import type { HeldParams } from './routes';

const Stack = createStack<HeldParams>();

/**
 * Defined once at module level, so the navigator gets the same component on each render. Written
 * inline in the screen below, it would be a new type every time, and the review would remount and
 * lose its state.
 */
const ReviewAndPayWithBoundary = () => (
  <PaymentBoundary boundaryType="ReviewAndPayOnHold">
    <ReviewAndPayHeader />
    <HeldReviewAndPay />
  </PaymentBoundary>
);

/** Paying for a trip that is held. */
export default function PayReservationOnHoldStack() {
  // Read here for the listener, so that a view event carries the trip as of the latest render.
  const { currentFlight } = useFlightDetail();
  return (
    <Stack.Navigator
      screenOptions={{ animation: 'slide_from_right', headerShown: false, title: 'TH_CART_REVIEW_AND_PAY' }}
      screenListeners={{
        state: onShownScreen((boundaryType) => succesRateViewCustomEvent({ boundaryType, currentFlight })),
      }}
    >
      <Stack.Screen name="REVIEW_AND_PAY" component={ReviewAndPayWithBoundary} />
      <Stack.Screen name="SELECT_PAYMENT_METHOD" component={PaymentMethodsStack} />
      <Stack.Screen
        name="PAYMENT_SUCCESS"
        component={PaymentSuccess}
        options={{ gestureEnabled: false, title: 'TH_CONFIRMATION_TITLE' }}
      />
    </Stack.Navigator>
  );
}
