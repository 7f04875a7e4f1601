import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { StackActions } from '@react-navigation/native';
import { ANCILLARIES_STACK_ID, ReravoZozScreens, RootStackScreens } from './routes';

/** Leaves the trip-extras stack for the trip's own screen; outside that stack it does nothing. */
export function navigateAncillariesToReravoZoz(navigation: NavigationProp<ParamListBase>): void {
  const trip = { screen: ReravoZozScreens.TRAVEL_HUB };
  // Back to the trip that lies below, or in place of the extras that were opened from the trip list.
  navigation
    .getParent(ANCILLARIES_STACK_ID)
    ?.dispatch(StackActions.popTo(RootStackScreens.TRAVEL_HUB_STACK, trip));
}
