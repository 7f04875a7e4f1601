import { createStack } from '@/core/navigation/createStack';
import type { AncillariesScreen } from '@/core/navigation/routes';
import { ANCILLARIES_STACK_ID, AncillariesScreens } from '@/core/navigation/routes';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { AnimatedProvider } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { extrasRoutes } from './extrasRoutes';

/** It holds every name, also those to come; the list is checked against the parameters. */
const Stack = createStack<Record<AncillariesScreen, object | undefined>>();

/** Everything that can be added to a booked trip, or changed in it; each part is a stack of its own. */
export default function AncillariesStack() {
  return (
    <AnimatedProvider>
      <Stack.Navigator
        id={ANCILLARIES_STACK_ID}
        screenOptions={{ animation: 'slide_from_right', gestureEnabled: false, headerShown: false }}
      >
        {Object.values(AncillariesScreens).map((name) => {
          const route = extrasRoutes.find((line) => line.name === name);
          return (
            <Stack.Screen
              key={name}
              name={name}
              options={{ title: route?.title ?? 'TH_RERAVOZOZ_MANAGETRIP', ...route?.options }}
            >
              {(props) => (route ? <LazyScreen load={route.load} props={props} /> : <NotBuiltYet />)}
            </Stack.Screen>
          );
        })}
      </Stack.Navigator>
    </AnimatedProvider>
  );
}
