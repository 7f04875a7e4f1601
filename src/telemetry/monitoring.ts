import type { Attributes } from '@/platform/vendors';
import { vendors } from '@/platform/vendors';
import { redactAttributes } from './requests/redact';
import { startTelemetry } from './start';

/** Records one custom event with the monitoring service. Never throws. */
export function recordCustomEvent(eventType: string, eventName: string, attributes: Attributes): void {
  startTelemetry(eventName, () =>
    vendors.monitoring.recordCustomEvent(eventType, eventName, redactAttributes(attributes)),
  );
}
