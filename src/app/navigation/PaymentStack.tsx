import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { PAYMENT_STACK_ID, PaymentScreens } from '@/core/navigation/routes';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import { useFlightDetail } from '@/trips/data/useFlightDetail';

const Stack = createNativeStackNavigator();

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
      screenOptions={{ animation: 'slide_from_right', gestureEnabled: true, headerShown: false }}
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
      <Stack.Screen name={PaymentScreens.PAYMENT_METHOD} component={NotBuiltYet} />
      {/* What has been paid cannot be gone back on. */}
      <Stack.Screen
        name={PaymentScreens.PAYMENT_CONFIRMATION}
        component={NotBuiltYet}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
