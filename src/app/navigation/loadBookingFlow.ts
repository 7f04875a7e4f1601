import type { bookingFlow } from './bookingFlow';

/** The `load` of one of the flow's routes or modals. */
export const fromBookingFlow =
  <Name extends keyof typeof bookingFlow>(name: Name) =>
  async () => ({ default: (await import('./bookingFlow')).bookingFlow[name] });
