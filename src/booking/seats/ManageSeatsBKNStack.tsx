/*
 * Registers the three seat screens of the booking as one stack: the list of flights, the seat map
 * and the price detail. The stack draws no header of its own, so each screen has to bring one.
 * SeatsParams types the params that the routes take.
 */
import { createStack } from '@/core/navigation/createStack';
import type { SeatsParams } from '../extras/routes';
import { BKN_MANAGE_SEATS_STACK_ID, ManageSeatsBKNScreens } from '../extras/routes';
import { BookingSeatmap } from './BookingSeatmap';
import { ManageSeatsComponent } from './ManageSeatsComponent';
import { SeatDetailComponent } from './SeatDetailComponent';

const Stack = createStack<SeatsParams>();

export function ManageSeatsBKNStack() {
  return (
    <Stack.Navigator
      id={BKN_MANAGE_SEATS_STACK_ID}
      screenOptions={{
        animation: 'slide_from_right',
        headerShown: false,
        title: 'BKN_SEATS_MODAL_MANAGE_SEATS_TITLE',
      }}
    >
      <Stack.Screen name={ManageSeatsBKNScreens.MANAGE_SEATS} component={ManageSeatsComponent} />
      <Stack.Screen name={ManageSeatsBKNScreens.SEATMAP} component={BookingSeatmap} />
      <Stack.Screen name={ManageSeatsBKNScreens.SEATS_DETAIL} component={SeatDetailComponent} />
    </Stack.Navigator>
  );
}
