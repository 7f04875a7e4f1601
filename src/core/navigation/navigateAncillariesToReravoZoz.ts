import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { StackActions } from '@react-navigation/native';
import { ANCILLARIES_STACK_ID, ReravoZozScreens, RootStackScreens } from './routes';

/** Leaves the trip-extras stack for the trip's own screen; outside that stack it does nothing. */
export function navigateAncillariesToReravoZoz(navigation: NavigationProp<ParamListBase>): void {
  // Back to the trip that lies below, also below one of its travellers; without one it takes the place of the extras.
  const trip = { screen: ReravoZozScreens.TRAVEL_HUB, pop: true };
  navigation
    .getParent(ANCILLARIES_STACK_ID)
    ?.dispatch(StackActions.popTo(RootStackScreens.TRAVEL_HUB_STACK, trip));
}
