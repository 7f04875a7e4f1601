import { createContext, useContext } from 'react';
import { navigateConfirmationToBooker } from '@/booking/funnel/navigateConfirmationToBooker';
import { useHandleFunnelScreenTracking } from '@/booking/funnel/useHandleFunnelScreenTracking';
import type { BookingTabParams } from '@/booking/routes';
import { createStack } from '@/core/navigation/createStack';
import type { ScreenProps } from '@/core/navigation/navigation';
import { BOOKING_TAB_STACK_ID, BookingScreens } from '@/core/navigation/routes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { Booker } from './Booker';

const Stack = createStack<BookingTabParams>();

/** How the error screen tells the funnel that the traveller starts over. */
const ForgetCrash = createContext((): void => undefined);

function Crash({ resetError }: ErrorFallbackProps) {
  const forgetCrash = useContext(ForgetCrash);
  const startOver = (): void => {
    forgetCrash();
    resetError();
  };
  return <FullScreenError hasDescription hasUpdateButton resetError={startOver} />;
}

/** The two ends of a booking, search and confirmation; what lies between them opens above the tabs. */
export function BookingNavigation() {
  // The React Compiler knows a ref that a hook hands out only by the end of its name.
  const {
    funnelScreenTrackingTrigger,
    hasActiveError: hasActiveErrorRef,
    setScreen,
  } = useHandleFunnelScreenTracking();

  const reportCrash = (error: Error, crashTrace: string): void => {
    hasActiveErrorRef.current = true;
    funnelScreenTrackingTrigger({ crashTrace, error, isCrash: true });
  };

  const forgetCrash = (): void => {
    hasActiveErrorRef.current = false;
  };

  return (
    <ForgetCrash value={forgetCrash}>
      <ErrorBoundary FallbackComponent={Crash} onError={reportCrash}>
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
      </ErrorBoundary>
    </ForgetCrash>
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
