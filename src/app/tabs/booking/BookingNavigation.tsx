import { FunnelBoundary } from '@/booking/funnel/FunnelBoundary';
import { navigateConfirmationToBooker } from '@/booking/funnel/navigateConfirmationToBooker';
import { TimerBooking } from '@/booking/funnel/timer/TimerBooking';
import { useHandleFunnelScreenTracking } from '@/booking/funnel/useHandleFunnelScreenTracking';
import { TimerType } from '@/booking/model/searchForm';
import type { BookingTabParams } from '@/booking/routes';
import { createStack } from '@/core/navigation/createStack';
import type { ScreenProps } from '@/core/navigation/navigation';
import { BOOKING_TAB_STACK_ID, BookingScreens } from '@/core/navigation/routes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { Booker } from './Booker';

const Stack = createStack<BookingTabParams>();

/** The two ends of a booking, search and confirmation; what lies between them opens above the tabs. */
export function BookingNavigation() {
  const tracking = useHandleFunnelScreenTracking();
  const { setScreen } = tracking;
  return (
    <FunnelBoundary tracking={tracking}>
      <Stack.Navigator
        id={BOOKING_TAB_STACK_ID}
        screenOptions={{ headerShown: false, title: 'GLOBAL_BOTTOM_NAV_BOOKING' }}
        screenListeners={{
          state: ({ data: { state } }) => {
            const name = state.routes[state.index]?.name;
            if (name) setScreen(name);
          },
        }}
      >
        <Stack.Screen name={BookingScreens.BOOKER} component={Booker} />
        <Stack.Screen
          name={BookingScreens.CONFIRMATION}
          component={ConfirmationScreen}
          options={{ gestureEnabled: false }}
        />
      </Stack.Navigator>
      <TimerBooking kind={TimerType.TIMEOUT} />
    </FunnelBoundary>
  );
}

/** Every way out of it leads to the search, none back to the payment. */
function ConfirmationScreen({ navigation }: ScreenProps<BookingTabParams, 'Confirmation'>) {
  const leave = useNoWayBack(() => navigateConfirmationToBooker(navigation));
  return (
    <>
      <CustomHeader setHeaderColorWithTheme showBackButton={false} showCross customGoBack={leave} />
      <NotBuiltYet />
    </>
  );
}
