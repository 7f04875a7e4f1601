import type { Attributes } from '@/platform/vendors';
import { vendors } from '@/platform/vendors';
import { getFullStorySessionURL } from './replay';
import { redactAttributes } from './requests/redact';
import { startTelemetry } from './start';

/** Records one custom event with the monitoring service. Never throws. */
export function recordCustomEvent(eventType: string, eventName: string, attributes: Attributes): void {
  startTelemetry(eventName, () =>
    vendors.monitoring.recordCustomEvent(eventType, eventName, redactAttributes(attributes)),
  );
}

/** Records an event that links to the session's recording; it is described once the link is there. Never rejects. */
export const recordReplayedEvent = (
  eventType: string,
  eventName: string,
  describe: (replayLink: string) => Attributes,
): Promise<void> =>
  startTelemetry(eventName, async () =>
    recordCustomEvent(eventType, eventName, describe(await getFullStorySessionURL())),
  );
