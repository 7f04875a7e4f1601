/*
 * Turns the entries of `extrasRoutes` into the screens of one stack, so a new part is added there
 * and not here. A screen's code is fetched through `LazyScreen`, and all the screens share one
 * `AnimatedProvider`.
 */
import { createStack } from '@/core/navigation/createStack';
import type { AncillariesParams } from '@/core/navigation/params';
import { linesOf } from '@/core/navigation/registry';
import { ANCILLARIES_STACK_ID } from '@/core/navigation/routes';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { AnimatedProvider } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { extrasRoutes } from './extrasRoutes';

/**
 * Made once, outside the component: a navigator created during render would be a new type each
 * time, and React would remount its screens.
 */
const Stack = createStack<AncillariesParams>();

/** Everything that can be added to a booked trip, or changed in it; each part is a stack of its own. */
export default function AncillariesStack() {
  // The provider stands outside the navigator, so moving between screens does not remount it. A
  // route's own options are spread last and win over the shared ones.
  return (
    <AnimatedProvider>
      <Stack.Navigator
        id={ANCILLARIES_STACK_ID}
        screenOptions={{ animation: 'slide_from_right', gestureEnabled: false, headerShown: false }}
      >
        {linesOf(extrasRoutes).map(([name, { title, load, options }]) => (
          <Stack.Screen key={name} name={name} options={{ title, ...options }}>
            {(props) => <LazyScreen load={load} props={props} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </AnimatedProvider>
  );
}
