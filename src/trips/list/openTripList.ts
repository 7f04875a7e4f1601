import type { Navigation } from '@/core/navigation/navigation';
import { BottomTabsScreens, MyTripsScreens, RootStackScreens } from '@/core/navigation/routes';

/** Opens the list of trips, whatever the traveller came from; a trip added just now comes into view there. */
export function openTripList(navigation: Navigation, addedTrip?: string): void {
  // Back to the tabs that lie below, not onto new ones.
  navigation.navigate(
    RootStackScreens.BOTTOM_TABS,
    {
      screen: BottomTabsScreens.MY_TRIPS,
      params: { screen: MyTripsScreens.MY_TRIPS_LIST, params: addedTrip ? { addedTrip } : undefined },
    },
    { pop: true },
  );
}
