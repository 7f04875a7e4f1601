import { closeScreen } from './leaveScreen';
import {
  navigateReravoZozToManageBaggage,
  navigateReravoZozToManageExtras,
  navigateReravoZozToSpecialRequest,
} from './navigateReravoZoz';
import type { Navigation } from './navigation';

// The flows that start from the details of a leg. Their way back is to lead to the trip, so the modal goes first.

export function navigateFlightDetailsToManageBaggage(
  navigation: Navigation,
  isNavigatingFromModal = false,
): void {
  if (isNavigatingFromModal) closeScreen(navigation);
  navigateReravoZozToManageBaggage(navigation);
}

export function navigateFlightDetailsExtrasToManageExtras(navigation: Navigation): void {
  closeScreen(navigation);
  navigateReravoZozToManageExtras(navigation);
}

export function navigateFlightDetailsBaggageToSpecialRequest(
  navigation: Navigation,
  isNavigatingFromModal = false,
): void {
  if (isNavigatingFromModal) closeScreen(navigation);
  navigateReravoZozToSpecialRequest(navigation);
}
