/*
 * Holds the payment flow: review and pay, the nested stack of payment methods, and the
 * confirmation. The first route serves two purposes, and its `showVoluntaryChanges` parameter
 * decides between paying for changed flights and paying for extras. Each view is reported together
 * with the flight that `useFlightDetail` currently gives.
 */
import { lazy, Suspense } from 'react';
import { createStack } from '@/core/navigation/createStack';
import type { ScreenProps } from '@/core/navigation/navigation';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { PAYMENT_STACK_ID, PaymentScreens } from '@/core/navigation/routes';
import { LoaderContainer } from '@/design-system/components/containers/LoaderContainer';
import GeneralLoader from '@/design-system/components/loaders/GeneralLoader';
import { ExtrasReviewAndPay } from '@/extras/pay/ExtrasReviewAndPay';
import { PaymentConfirmation } from '@/extras/pay/PaymentConfirmation';
import { PaymentMethodsStack } from '@/payments/cards/PaymentMethodsStack';
import { ReviewAndPayHeader } from '@/payments/checkout/PaymentHeader';
import type { PaymentParams } from '@/payments/routes';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { seatPricesNow } from '@/seatmap/services/seatPricesNow';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';

const Stack = createStack<PaymentParams>();

/**
 * `lazy` starts the import when the component is first rendered, so paying for extras does not
 * trigger it. It needs a default export, and must be called at module level to keep its loaded
 * state between renders.
 */
const ChangeReviewAndPay = lazy(() => import('@/irops/change/pay/ChangeReviewAndPay'));

/**
 * Parameters may be absent; then, as with a false flag, the extras payment is shown.
 */
const ReviewAndPay = ({ route }: ScreenProps<PaymentParams, 'ReviewAndPayView'>) =>
  route.params?.showVoluntaryChanges ? (
    <Suspense
      fallback={
        <LoaderContainer>
          <GeneralLoader />
        </LoaderContainer>
      }
    >
      <ChangeReviewAndPay />
    </Suspense>
  ) : (
    <ExtrasReviewAndPay priceSeats={seatPricesNow} />
  );

/** Paying for what was added to a trip, or for other flights. */
export default function PaymentStack() {
  const { currentFlight } = useFlightDetail();
  // Made during render because `currentFlight` comes from a hook. Each render passes a new
  // listener that holds that render's flight.
  const recordView = onShownScreen((boundaryType) =>
    succesRateViewCustomEvent({ boundaryType, currentFlight }),
  );
  // Options of a screen win over `screenOptions`: the review turns the header back on, and the
  // confirmation turns the back gesture off and replaces the shared title. `PAYMENT_METHOD` sets
  // none, so it keeps all the defaults.
  return (
    <Stack.Navigator
      id={PAYMENT_STACK_ID}
      screenOptions={{
        animation: 'slide_from_right',
        gestureEnabled: true,
        headerShown: false,
        title: 'TH_CART_REVIEW_AND_PAY',
      }}
      screenListeners={{ state: recordView }}
    >
      <Stack.Screen
        name={PaymentScreens.REVIEW_AND_PAY}
        component={ReviewAndPay}
        options={{
          headerShown: true,
          // Drawn without the props the navigator hands to a header, so `ReviewAndPayHeader` has
          // to find its data by itself.
          header: () => <ReviewAndPayHeader />,
        }}
      />
      <Stack.Screen name={PaymentScreens.PAYMENT_METHOD} component={PaymentMethodsStack} />
      <Stack.Screen
        name={PaymentScreens.PAYMENT_CONFIRMATION}
        component={PaymentConfirmation}
        options={{ gestureEnabled: false, title: 'TH_CONFIRMATION_TITLE' }}
      />
    </Stack.Navigator>
  );
}
