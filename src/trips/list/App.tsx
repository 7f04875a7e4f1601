/*
 * Sets up a stack with the trip list as its one screen. Changes of the stack's state go to a
 * listener made by `onShownScreen`, which records a view together with the current trip.
 */
import { createStack } from '@/core/navigation/createStack';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { MY_TRIPS_STACK_ID, MyTripsScreens } from '@/core/navigation/routes';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import type { MyTripsParams } from '../routes';
import { MyTripsListView } from './MyTripsListView';
import { withScreenPerformance } from './monitoring/withScreenPerformance';

const Stack = createStack<MyTripsParams>();

/**
 * Wrapped once, outside the component: wrapping during a render would give a new component type
 * each time, and React would mount the list afresh.
 */
const TripList = withScreenPerformance(MyTripsListView, MyTripsScreens.MY_TRIPS_LIST);

/** The root of the My Trips tab. */
export default function App() {
  const { currentFlight } = useFlightDetail();
  const recordView = onShownScreen((boundaryType) =>
    succesRateViewCustomEvent({ boundaryType, currentFlight }),
  );
  return (
    <Stack.Navigator
      id={MY_TRIPS_STACK_ID}
      screenOptions={{ animation: 'slide_from_right', gestureEnabled: false, headerShown: false }}
      screenListeners={{ state: recordView }}
    >
      <Stack.Screen
        name={MyTripsScreens.MY_TRIPS_LIST}
        component={TripList}
        options={{ title: 'GLOBAL_BOTTOM_NAV_MYTRIPS' }}
      />
    </Stack.Navigator>
  );
}
