import { createStack } from '@/core/navigation/createStack';
import { ReravoZozScreens, TRAVEL_HUB_STACK_ID } from '@/core/navigation/routes';
import { PassengerDetails } from '../passenger-detail/screen/PassengerDetails';
import type { TripParams } from '../routes';
import { MyTripsView } from './MyTripsView';

const Stack = createStack<TripParams>();

/** A trip's own screen and what opens from it. */
export default function ReravoZozStack() {
  return (
    <Stack.Navigator
      id={TRAVEL_HUB_STACK_ID}
      initialRouteName={ReravoZozScreens.TRAVEL_HUB}
      screenOptions={{ animation: 'slide_from_right', headerShown: false }}
    >
      <Stack.Screen name={ReravoZozScreens.TRAVEL_HUB} component={MyTripsView} />
      <Stack.Screen name={ReravoZozScreens.PASSENGER_DETAILS} component={PassengerDetails} />
    </Stack.Navigator>
  );
}
