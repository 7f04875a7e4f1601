/*
 * Lays out the cabin upgrade as one navigation stack: the offer, then review and payment, then the
 * confirmation. The navigator gives its screens a slide from the right and a back gesture, which
 * the confirmation turns off for itself along with the header. Changes of the navigation state go
 * to a listener that reports views to telemetry together with the current flight.
 */
import { createStack } from '@/core/navigation/createStack';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { UPGRADE_STACK_ID, UpgradeScreens } from '@/core/navigation/routes';
import { ReviewAndPayHeader } from '@/payments/checkout/PaymentHeader';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import { PaymentConfirmationViewWithBoundary } from './payment/PaymentConfirmationView';
import { UpgradeReviewAndPay } from './payment/UpgradeReviewAndPay';
import type { UpgradeParams } from './routes';
import { HeaderUpgradeComponent } from './screen/HeaderUpgradeComponent';
import { UpgradeScreen } from './screen/UpgradeScreen';

const Stack = createStack<UpgradeParams>();

/** From the offer of a better cabin to its confirmation. */
export default function UpgradeStack() {
  const { currentFlight } = useFlightDetail();
  // Closes over `currentFlight`, so a view is reported with the trip of the render that made the
  // callback; the boundary type is handed in by `onShownScreen`.
  const recordView = onShownScreen((boundaryType) =>
    succesRateViewCustomEvent({ boundaryType, currentFlight }),
  );
  return (
    <Stack.Navigator
      id={UPGRADE_STACK_ID}
      screenOptions={{ animation: 'slide_from_right', gestureEnabled: true }}
      screenListeners={{ state: recordView }}
    >
      <Stack.Screen
        name={UpgradeScreens.UPGRADE_SCREEN}
        component={UpgradeScreen}
        options={{ title: 'TH_UPGRADE_SCREEN_UPGRADE_TITLE', header: () => <HeaderUpgradeComponent /> }}
      />
      <Stack.Screen
        name={UpgradeScreens.UPGRADE_REVIEW_AND_PAY}
        component={UpgradeReviewAndPay}
        options={{ title: 'TH_CART_REVIEW_AND_PAY', header: () => <ReviewAndPayHeader /> }}
      />
      <Stack.Screen
        name={UpgradeScreens.UPGRADE_PAYMENT_CONFIRMATION}
        component={PaymentConfirmationViewWithBoundary}
        options={{ gestureEnabled: false, headerShown: false, title: 'TH_CONFIRMATION_TITLE' }}
      />
    </Stack.Navigator>
  );
}
