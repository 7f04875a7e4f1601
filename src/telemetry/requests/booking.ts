import type { Attributes } from '@/platform/vendors';
import { recordCustomEvent } from '../monitoring';
import { getFullStorySessionURL } from '../replay';
import { startTelemetry } from '../start';
import { bodyText, customAttributesToNewRelic, fragmentStringToNewRelic, statusText } from './attributes';

export interface BookingRequestEvent {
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

let readTransactionId = (): string => '';

/** The store hands over the reader of the booking transaction id: the recorders lie below it. */
export const provideBookingTransactionId = (reader: () => string): void => {
  readTransactionId = reader;
};

function bookingRequestAttributes(
  event: BookingRequestEvent,
  fullstoryUrl: string,
  transactionId: string,
): Attributes {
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
    transactionId,
    url: event.url,
    ...fragmentStringToNewRelic('bodyRQ', bodyRQ),
    ...fragmentStringToNewRelic('response', response),
    ...customAttributesToNewRelic(event.customAttributes),
  };
}

/** Records a call of a booking service, of any method. */
export const requestEvent = (event: BookingRequestEvent): Promise<void> =>
  startTelemetry(event.service, async () => {
    const fullstoryUrl = await getFullStorySessionURL();
    // Read after the look-up: an id renewed in between is the one that counts.
    const attributes = bookingRequestAttributes(event, fullstoryUrl, readTransactionId());
    recordCustomEvent(event.eventType, event.service, attributes);
  });
