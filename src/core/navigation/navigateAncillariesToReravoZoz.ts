import { leaveForTrip } from './leaveScreen';
import type { Navigation } from './navigation';
import { ANCILLARIES_STACK_ID } from './routes';

/** Leaves the trip-extras stack for the trip's own screen; outside that stack it does nothing. */
export function navigateAncillariesToReravoZoz(navigation: Navigation): void {
  if (navigation.getParent(ANCILLARIES_STACK_ID)) leaveForTrip(navigation);
}
