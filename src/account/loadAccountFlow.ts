import type { accountFlow } from './accountFlow';

type AccountFlow = typeof accountFlow;

/** The `load` of one of the flow's routes or modals. */
export const fromAccountFlow =
  <Name extends keyof AccountFlow>(name: Name) =>
  async () => ({ default: (await import('./accountFlow')).accountFlow[name] });
