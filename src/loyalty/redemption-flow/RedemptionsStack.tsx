/*
 * Sets up the navigation for using a free bag or seat, at present a single screen. Each screen is
 * wrapped in a crash guard that adds the current flight's details to its error data, and changes
 * of the navigation state are reported as views with that same flight. The swipe back is switched
 * off for the whole stack.
 */
import { createStack } from '@/core/navigation/createStack';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { REDEMPTIONS_STACK_ID } from '@/core/navigation/routes';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CrashGuard } from '@/reservation/flight-details/CrashGuard';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import type { RedemptionParams } from '../routes';
import { TripsFound } from './TripsFound';

const Stack = createStack<RedemptionParams>();

const TITLE = 'TH_TRIPS_FOUND_SEATS_TITLE';

/** From a free bag or seat to the trip on which it is used. */
export default function RedemptionsStack() {
  const { currentFlight } = useFlightDetail();
  // Read outside the crash guard, so currentFlight has to be an object even before a screen is
  // drawn.
  const { lastName, reservationCode } = currentFlight;
  // The guard gets its error data as a function, which takes the route's name and the flight's
  // details when it is called.
  return (
    <Stack.Navigator
      id={REDEMPTIONS_STACK_ID}
      screenOptions={{ animation: 'slide_from_right', gestureEnabled: false, title: TITLE }}
      screenLayout={({ children, route }) => (
        <CrashGuard errorData={() => ({ boundaryType: route.name, lastName, reservationCode })}>
          {children}
        </CrashGuard>
      )}
      screenListeners={{
        state: onShownScreen((boundaryType) => succesRateViewCustomEvent({ boundaryType, currentFlight })),
      }}
    >
      <Stack.Screen
        name="TRIPS_FOUND"
        component={TripsFound}
        options={{
          // Replaces the stack's own header, so the title has to be handed over here again.
          header: () => (
            <CustomHeader
              setHeaderColorWithTheme
              customHeaderTitle={{ component: <HeaderTitle title={TITLE} /> }}
            />
          ),
        }}
      />
    </Stack.Navigator>
  );
}
