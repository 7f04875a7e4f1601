import { getXTransactionId } from '@/core/requests/conventions';
import { recordCustomEvent } from '@/telemetry/monitoring';
import { customAttributesToNewRelic } from '@/telemetry/requests/attributes';

/** Tells monitoring of something that happened in the booking, under its transaction id. */
export const bookingCustomEvent = (name: string, attributes: Record<string, unknown> = {}): void =>
  recordCustomEvent('appBookingCustomEvent', name, {
    transactionId: getXTransactionId(),
    ...customAttributesToNewRelic(attributes),
  });
