import type { Attributes } from '@/platform/vendors';
import { vendors } from '@/platform/vendors';
import { redactAttributes } from './requests/redact';

/** Records one custom event with the monitoring service. Never throws. */
export function recordCustomEvent(eventType: string, eventName: string, attributes: Attributes): void {
  try {
    vendors.monitoring.recordCustomEvent(eventType, eventName, redactAttributes(attributes) as Attributes);
  } catch (error) {
    console.warn(`Monitoring lost "${eventName}"`, error);
  }
}
