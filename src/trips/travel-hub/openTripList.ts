import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { BottomTabsScreens, MyTripsScreens, RootStackScreens } from '@/core/navigation/routes';

/** Leaves the trip for the list of trips, whatever the traveller came from. */
export function openTripList(navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>): void {
  const place = { screen: BottomTabsScreens.MY_TRIPS, params: { screen: MyTripsScreens.MY_TRIPS_LIST } };
  // Back to the tabs that lie below, not onto new ones.
  navigation.navigate(RootStackScreens.BOTTOM_TABS, place, { pop: true });
}
