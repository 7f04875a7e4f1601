import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  ANCILLARIES_STACK_ID,
  BottomTabsScreens,
  MyTripsScreens,
  ReravoZozScreens,
  RootStackScreens,
} from './routes';

/** Leaves the trip-extras stack for the trip detail of the My Trips tab; outside that stack it does nothing. */
export function navigateAncillariesToReravoZoz(navigation: NavigationProp<ParamListBase>): void {
  const place = {
    screen: BottomTabsScreens.MY_TRIPS,
    params: { screen: MyTripsScreens.TRAVEL_HUB_STACK, params: { screen: ReravoZozScreens.TRAVEL_HUB } },
  };
  // Back to the tabs that lie below, not onto new ones.
  navigation.getParent(ANCILLARIES_STACK_ID)?.navigate(RootStackScreens.BOTTOM_TABS, place, { pop: true });
}
