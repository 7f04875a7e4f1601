import { leaveForTrip } from './leaveScreen';
import type { Navigation } from './navigation';

/** Leaves a payment, with all that led to it, for the screen of its trip. */
export const navigatePaymentConfirmationToReravoZoz = (navigation: Navigation): void =>
  leaveForTrip(navigation);
