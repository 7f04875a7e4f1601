/*
 * Turns calls of the trip services into monitoring events of one type, named after the service.
 * The GET and POST recorders each hand recordReplayedEvent a function that builds the attributes
 * from the event and the replay link. Answers and sent bodies go through toSafeText before they
 * are cut into pieces. The two differ in how they fill gaps and in whether a caller may replace
 * the reason.
 */
import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';
import { flagText, fragmentStringToNewRelic, statusText } from './attributes';
import { toSafeText } from './redact';

const EVENT_TYPE = 'reravoZozEvent';

/** Service name of the reservation look-up. */
export const GetPNR = 'GetPNR';

interface TripHubEvent {
  customAttributes?: Attributes;
  httpCode?: number;
  isError: boolean;
  lastName?: string;
  reason?: string;
  reservationCode?: string;
  response?: unknown;
  responseTime?: string;
  service: string;
  transactionId?: string;
  url?: string | null;
}

interface TripHubPostEvent extends TripHubEvent {
  /**
   * Null is a body too and is recorded as the text 'null'.
   */
  bodyRQ?: unknown;
}

function tripHubGetAttributes(event: TripHubEvent, fullstoryUrl: string): Record<string, string> {
  // Later entries win: custom attributes may replace those above them, but not the reason, which
  // comes last.
  const attributes: Attributes = {
    fullstoryUrl,
    isError: flagText(event.isError),
    lastName: event.lastName,
    method: 'GET',
    reservationCode: event.reservationCode,
    responseTime: event.responseTime ?? '0',
    service: event.service,
    statusCode: statusText(event.httpCode),
    transactionId: event.transactionId,
    url: event.url,
    ...fragmentStringToNewRelic('response', toSafeText(event.response)),
    ...event.customAttributes,
    reason: event.reason,
  };
  // Tests for truth, not for absence, so a custom `bags: 0` or `false` becomes '-', while 2
  // becomes '2'. The default time survives because '0' is a non-empty text.
  return Object.fromEntries(
    Object.entries(attributes).map(([key, value]) => [key, value ? String(value) : '-']),
  );
}

/** Records a GET call of the trip services. */
export const getRequestEvent = (event: TripHubEvent): Promise<void> =>
  recordReplayedEvent(EVENT_TYPE, event.service, (replayLink) => tripHubGetAttributes(event, replayLink));

/**
 * Unlike the GET, this fills in only null and undefined, so an empty last name stays empty and
 * `bags: 0` stays a number. Custom attributes come last and may replace the reason.
 */
const tripHubPostAttributes = (event: TripHubPostEvent, fullstoryUrl: string): Attributes => ({
  fullstoryUrl,
  isError: flagText(event.isError),
  lastName: event.lastName ?? '-',
  method: 'POST',
  reason: event.reason ?? '-',
  reservationCode: event.reservationCode ?? '-',
  responseTime: event.responseTime ?? '0',
  service: event.service,
  statusCode: statusText(event.httpCode),
  transactionId: event.transactionId ?? '-',
  url: event.url ?? '-',
  ...fragmentStringToNewRelic('bodyRQ', toSafeText(event.bodyRQ)),
  ...fragmentStringToNewRelic('response', toSafeText(event.response)),
  ...event.customAttributes,
});

/** Records a POST call of the trip services. */
export const postRequestEvent = (event: TripHubPostEvent): Promise<void> =>
  recordReplayedEvent(EVENT_TYPE, event.service, (replayLink) => tripHubPostAttributes(event, replayLink));

/** Attributes as a map, with "-" for each empty text. */
// Kept, though nothing uses it yet.
export const clearAttributes = <Value>(pairs: Iterable<readonly [string, Value]>): Map<string, Value | '-'> =>
  new Map(Array.from(pairs, ([key, value]) => [key, value === '' ? '-' : value]));
