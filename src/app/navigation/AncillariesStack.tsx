import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ANCILLARIES_STACK_ID } from '@/core/navigation/routes';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { AnimatedProvider } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { extrasRoutes } from './extrasRoutes';

const Stack = createNativeStackNavigator();

/** Everything that can be added to a booked trip, or changed in it; each part is a stack of its own. */
export default function AncillariesStack() {
  return (
    <AnimatedProvider>
      <Stack.Navigator
        id={ANCILLARIES_STACK_ID}
        screenOptions={{ animation: 'slide_from_right', gestureEnabled: false, headerShown: false }}
      >
        {extrasRoutes.map(({ name, load }) => (
          <Stack.Screen key={name} name={name}>
            {() => (load ? <LazyScreen load={load} /> : <NotBuiltYet />)}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </AnimatedProvider>
  );
}
