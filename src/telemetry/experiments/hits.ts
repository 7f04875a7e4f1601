import { vendors } from '@/platform/vendors';
import { sendFullStoryEvent } from '../replay';
import { startTelemetry } from '../start';
import { abTastyGetSdkKey } from './keys';

/** Tells the feature-flag service that the traveller did what an experiment measures. */
const sendActionHit = (action: string): Promise<void> =>
  startTelemetry(action, () =>
    vendors.experiments.sendHit({ type: 'EVENT', category: 'ACTION_TRACKING', action }),
  );

/** The traveller wants to hear of the traffic again. */
export const trackTrafficReminder = (): Promise<void> => sendActionHit('CTA-REMINDER-EVENT');

/** The traveller chose to scan a passport. */
export async function trackScanPassport(experimentId: string, variantId: string): Promise<void> {
  const action = 'cta-scanPassport';
  await Promise.all([
    sendActionHit(action),
    sendFullStoryEvent('flagShip_Event', {
      action,
      enviroment: abTastyGetSdkKey().env,
      flagShip_exp_Id: experimentId,
      flagShip_variant_Id: variantId,
    }),
  ]);
}
