import type { tripFlow } from './tripFlow';

type TripFlow = typeof tripFlow;

export const loadTripFlow = async (): Promise<TripFlow> => (await import('./tripFlow')).tripFlow;

/** The `load` of one of the flow's routes or modals. */
export const fromTripFlow =
  <Name extends keyof TripFlow>(name: Name) =>
  async () => ({ default: (await loadTripFlow())[name] });
