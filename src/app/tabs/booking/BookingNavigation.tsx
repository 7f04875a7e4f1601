/*
 * Holds the Booking tab's stack of search and confirmation. One tracking object links its parts:
 * the stack's listener reports the screen on top to it, and the funnel boundary around the stack
 * receives the same object. The timeout timer is a sheet over the stack, not part of a screen, so
 * it stays mounted while the screens change.
 */
import { FunnelBoundary } from '@/booking/funnel/FunnelBoundary';
import { TimerBooking } from '@/booking/funnel/timer/TimerBooking';
import { useHandleFunnelScreenTracking } from '@/booking/funnel/useHandleFunnelScreenTracking';
import { TimerType } from '@/booking/model/searchForm';
import type { BookingTabParams } from '@/booking/routes';
import { createStack } from '@/core/navigation/createStack';
import type { ScreenProps } from '@/core/navigation/navigation';
import { BOOKING_TAB_STACK_ID, BookingScreens } from '@/core/navigation/routes';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { SheetGround } from '@/design-system/components/sheets/SheetGround';
import { fromBookingPay } from '../../navigation/loadBookingSteps';
import { Booker } from './Booker';

const Stack = createStack<BookingTabParams>();

/** The two ends of a booking, search and confirmation; what lies between them opens above the tabs. */
export function BookingNavigation() {
  // Called once and shared. A second call further down might not know the screen that the listener
  // sets.
  const tracking = useHandleFunnelScreenTracking();
  const { setScreen } = tracking;
  return (
    <FunnelBoundary tracking={tracking}>
      <SheetGround sheets={<TimerBooking kind={TimerType.TIMEOUT} />}>
        <Stack.Navigator
          id={BOOKING_TAB_STACK_ID}
          screenOptions={{ headerShown: false, title: 'GLOBAL_BOTTOM_NAV_BOOKING' }}
          screenListeners={{
            // Runs when the stack's state changes, going back included, and takes the name from
            // the route at the current index. Without a route there, the last reported name stays.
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
            options={{ gestureEnabled: false, title: 'TH_CONFIRMATION_TITLE' }}
          />
        </Stack.Navigator>
      </SheetGround>
    </FunnelBoundary>
  );
}

/**
 * Made once, outside the component, so `LazyScreen` gets the same loader at each render.
 */
const loadConfirmation = fromBookingPay('Confirmation');

/**
 * A component with a fixed identity: written inline in `component`, it would be a new type at each
 * render and the confirmation would be mounted afresh, losing its state.
 */
const ConfirmationScreen = (props: ScreenProps<BookingTabParams, 'Confirmation'>) => (
  <LazyScreen load={loadConfirmation} props={props} />
);
