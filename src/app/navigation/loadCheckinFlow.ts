import type { checkinFlow } from './checkinFlow';

/** The `load` of one of the flow's routes or modals. */
export const fromCheckinFlow =
  <Name extends keyof typeof checkinFlow>(name: Name) =>
  async () => ({ default: (await import('./checkinFlow')).checkinFlow[name] });
