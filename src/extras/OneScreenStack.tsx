/*
 * Gives the screen passed as `children` a navigator of its own, with the app's header above it.
 * The current flight feeds both reports: the view event when the navigator's state changes, and
 * the data handed to the crash boundary.
 */
import type { PropsWithChildren } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { createStack } from '@/core/navigation/createStack';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CrashGuard } from '@/reservation/flight-details/CrashGuard';
import { getBoundaryNameFromScreen } from '@/telemetry/screens/boundaries';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import type { ManageExtrasParams, SpecialRequestParams } from './routes';

type Params = ManageExtrasParams & SpecialRequestParams;

/**
 * Created once outside the component: a stack made during rendering would be a new component type
 * each time, and its screen would lose its state.
 */
const Stack = createStack<Params>();

/** A stack of the trip's extras that holds a single screen, under its header and in its crash boundary. */
export function OneScreenStack({
  children,
  id,
  name,
  title,
}: PropsWithChildren<{ id: string; name: keyof Params; title: CopyId }>) {
  const { currentFlight } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  // A function, so the boundary's name is looked up only when the guard asks for it.
  const errorData = () => ({ boundaryType: getBoundaryNameFromScreen(name), lastName, reservationCode });
  // The navigator's own header is off because `CustomHeader` draws one inside the screen. The
  // screen is a render function so that it can use `children` and `title` from here; an inline
  // component would be mounted anew with each render.
  return (
    <Stack.Navigator
      id={id}
      screenOptions={{ animation: 'slide_from_right', gestureEnabled: false, headerShown: false, title }}
      screenListeners={{
        state: onShownScreen((boundaryType) => succesRateViewCustomEvent({ boundaryType, currentFlight })),
      }}
    >
      <Stack.Screen name={name}>
        {() => (
          <Screen>
            <CrashGuard errorData={errorData}>
              <CustomHeader
                setHeaderColorWithTheme
                customHeaderTitle={{ component: <HeaderTitle title={title} /> }}
              />
              {children}
            </CrashGuard>
          </Screen>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
