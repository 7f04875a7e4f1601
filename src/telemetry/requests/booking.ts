/*
 * Turns a finished booking call into one monitoring event. The attributes are built in a callback
 * that `recordReplayedEvent` runs once it has the replay link, so the event object must not be
 * changed after it is handed over. The result then passes through `redactAttributes`, which drops
 * whatever is undefined, such as a missing url.
 */
import { getXTransactionId } from '@/core/requests/conventions';
import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';
import { bodyText, customAttributesToNewRelic, fragmentStringToNewRelic, statusText } from './attributes';

interface BookingRequestEvent {
  customAttributes?: Record<string, unknown>;
  bodyRQ?: unknown;
  eventType: string;
  response?: unknown;
  httpCode?: number;
  service: string;
  url?: string;
  responseTime: number;
  isError: boolean;
  method: string;
}

function bookingRequestAttributes(event: BookingRequestEvent, fullstoryUrl: string): Attributes {
  // Each text goes out whole and in pieces: a safe text of 5000 characters fills `bodyRQ`,
  // `bodyRQ1` with 4096 and `bodyRQ2` with 904.
  const bodyRQ = bodyText(event.bodyRQ) ?? 'N/A';
  const response = bodyText(event.response) ?? 'N/A';
  return {
    bodyRQ,
    fullstoryUrl,
    isError: String(event.isError),
    method: event.method,
    response,
    responseTime: String(event.responseTime),
    service: event.service,
    statusCode: statusText(event.httpCode, 'UNKNOWN'),
    // Read as late as this: an id renewed since the call ended is the one that counts.
    transactionId: getXTransactionId(),
    url: event.url,
    ...fragmentStringToNewRelic('bodyRQ', bodyRQ),
    ...fragmentStringToNewRelic('response', response),
    ...customAttributesToNewRelic(event.customAttributes),
  };
}

/** Records a call of a booking service, of any method. */
export const requestEvent = (event: BookingRequestEvent): Promise<void> =>
  recordReplayedEvent(event.eventType, event.service, (replayLink) =>
    bookingRequestAttributes(event, replayLink),
  );
