import { startEvent } from './send';

/** Reports that the traveller shared something. */
export const shareEvent = (name: string, funnel: string, subFunnel: string): Promise<void> =>
  startEvent(name, () => ({ funnel_name: funnel, sub_funnel_name: subFunnel }));
