import { navigateAncillariesToReravoZoz } from './navigateAncillariesToReravoZoz';
import type { Navigation } from './navigation';
import { ANCILLARIES_STACK_ID, ReravoZozScreens, RootStackScreens } from './routes';

/** Leaves a payment, with all that led to it, for the screen of its trip. */
export function navigatePaymentConfirmationToReravoZoz(navigation: Navigation): void {
  if (navigation.getParent(ANCILLARIES_STACK_ID)) navigateAncillariesToReravoZoz(navigation);
  else
    navigation.popTo(RootStackScreens.TRAVEL_HUB_STACK, { screen: ReravoZozScreens.TRAVEL_HUB, pop: true });
}
