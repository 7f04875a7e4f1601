import type { Navigation } from './navigation';
import { ANCILLARIES_STACK_ID, ReravoZozScreens, RootStackScreens } from './routes';

/** Leaves the trip-extras stack for the trip's own screen; outside that stack it does nothing. */
export function navigateAncillariesToReravoZoz(navigation: Navigation): void {
  // Back to the trip that lies below, also below one of its travellers; without one it takes the place of the extras.
  navigation
    .getParent(ANCILLARIES_STACK_ID)
    ?.popTo(RootStackScreens.TRAVEL_HUB_STACK, { screen: ReravoZozScreens.TRAVEL_HUB, pop: true });
}
