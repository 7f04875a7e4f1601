/*
 * Draws its children at once and, after mounting, starts the feature flags with a provisional
 * visitor, who is replaced when a device id arrives. Neither step holds up the screen.
 */
import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import { osName, osVersion } from '@/platform/device';
import { vendors } from '@/platform/vendors';
import { abTastyGetSdkKey } from '@/telemetry/experiments/keys';
import { startTelemetry } from '@/telemetry/start';

const keys = abTastyGetSdkKey();

const visitor = (id: string) => ({
  id,
  hasConsented: true,
  context: { id, osVersion, platform: osName },
});

/** Starts the feature flags; the visitor is known by the marketing cloud's device id as soon as that is there. */
export function AbTastyInit({ children }: PropsWithChildren) {
  useEffect(() => {
    startTelemetry('feature flags', () =>
      vendors.experiments.start({
        apiKey: keys.apiKey,
        envId: keys.id,
        decisionMode: 'BUCKETING',
        pollingInterval: 10,
        visitorData: visitor(''),
        onLog: () => undefined,
      }),
    );
    startTelemetry('device id', async () => {
      const deviceId = await vendors.marketingCloud.getDeviceId();
      // The whole visitor is built anew, so consent and context stay as they were at the start and
      // just the id differs, in both places.
      if (deviceId) await vendors.experiments.updateVisitor(visitor(deviceId));
    });
  }, []);

  return children;
}
