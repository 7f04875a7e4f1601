import { createStack } from '@/core/navigation/createStack';
import { navigateAncillariesToReravoZoz } from '@/core/navigation/navigateAncillariesToReravoZoz';
import type { Navigation } from '@/core/navigation/navigation';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import {
  ANCILLARIES_STACK_ID,
  PAYMENT_STACK_ID,
  PaymentScreens,
  RootStackScreens,
} from '@/core/navigation/routes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { PaymentMethodsStack } from '@/payments/cards/PaymentMethodsStack';
import type { PaymentParams } from '@/payments/routes';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';

const Stack = createStack<PaymentParams>();

const title = <TextBase copyID="TH_CART_REVIEW_AND_PAY" textType="body2" align="center" role="heading" />;

/** Paying for what was added to a trip. */
export default function PaymentStack() {
  const { currentFlight } = useFlightDetail();
  const recordView = onShownScreen((boundaryType) =>
    succesRateViewCustomEvent({ boundaryType, currentFlight }),
  );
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
        component={NotBuiltYet}
        options={{
          headerShown: true,
          header: () => <CustomHeader customHeaderTitle={{ component: title }} />,
        }}
      />
      <Stack.Screen name={PaymentScreens.PAYMENT_METHOD} component={PaymentMethodsStack} />
      <Stack.Screen
        name={PaymentScreens.PAYMENT_CONFIRMATION}
        component={ConfirmationScreen}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}

/** What has been paid cannot be gone back on: every way back leaves the whole payment. */
function ConfirmationScreen({ navigation }: { navigation: Navigation }) {
  useNoWayBack(() => {
    if (navigation.getParent(ANCILLARIES_STACK_ID)) navigateAncillariesToReravoZoz(navigation);
    else navigation.popTo(RootStackScreens.BOTTOM_TABS);
  });
  return <NotBuiltYet />;
}
