/*
 * Sets up the stack navigator that starts on the trip's own screen and holds the passenger,
 * documents and upgrade list screens beside it. Its screens slide in from the right without a
 * built-in header, so each has to bring its own way back.
 */
import { withPassBar } from '@/checkin/boarding-pass/bar/PassBarSlot';
import { loadLists } from '@/checkin/lists/loadLists';
import { createStack } from '@/core/navigation/createStack';
import { ReravoZozScreens, TRAVEL_HUB_STACK_ID } from '@/core/navigation/routes';
import { guardScreen } from '@/design-system/components/errors/boundaries';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { TripDocuments } from '../passenger-detail/information/TripDocuments';
import { PassengerDetails } from '../passenger-detail/screen/PassengerDetails';
import type { TripParams } from '../routes';
import { MyTripsView } from './MyTripsView';

const Stack = createStack<TripParams>();

/**
 * Kept at module level so that the component stays the same between renders; made inside the
 * stack, it would be a new type each time and the open list would remount and lose its state.
 */
const Lists = () => <LazyScreen load={loadLists} />;

/** A trip's own screen and what opens from it. */
export default function ReravoZozStack() {
  // A screen's own layout replaces screenLayout, which is why the first screen calls guardScreen
  // itself inside withPassBar; without that call it would have no guard.
  return (
    <Stack.Navigator
      id={TRAVEL_HUB_STACK_ID}
      screenLayout={guardScreen}
      initialRouteName={ReravoZozScreens.TRAVEL_HUB}
      screenOptions={{ animation: 'slide_from_right', headerShown: false }}
    >
      <Stack.Screen
        name={ReravoZozScreens.TRAVEL_HUB}
        component={MyTripsView}
        layout={(screen) => withPassBar({ children: guardScreen(screen) })}
        options={{ title: 'TH_MY_TRIPS_UNNAMED' }}
      />
      <Stack.Screen
        name={ReravoZozScreens.PASSENGER_DETAILS}
        component={PassengerDetails}
        options={{ title: 'TH_PASSENGERINFO_PAX_INFO' }}
      />
      <Stack.Screen
        name={ReravoZozScreens.DOCUMENTS}
        component={TripDocuments}
        options={{ title: 'CKI_PASSENGERINFO_PASSENGERS_INFO_PAGE' }}
      />
      <Stack.Screen
        name={ReravoZozScreens.STAND_BY_UPGRADE_LIST}
        component={Lists}
        options={{ title: 'TH_TRAVEL_HUB_UPG_STDB_LIST' }}
      />
    </Stack.Navigator>
  );
}
