/*
 * Builds the events of GET and POST calls for services that share one layout. Both functions pick
 * an event name, wait for the replay link through `recordReplayedEvent` and only then assemble the
 * attributes. Custom attributes are spread last, so one with the same key replaces a standard
 * field.
 */
import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';
import {
  bodyText,
  customAttributesToNewRelic,
  flagText,
  fragmentStringToNewRelic,
  getIropsTypeObject,
  statusText,
  textOr,
} from './attributes';

/**
 * Chosen with `||`, so an empty event type falls back to this one as well.
 */
const NO_EVENT_TYPE = 'mobileRequestEventsNotEventType';

interface GeneralGetEvent {
  customAttibutes?: Attributes;
  eventType?: string;
  httpCode?: number;
  /**
   * Must be a real boolean at run time: `flagText` throws on anything else and the event is not
   * recorded.
   */
  isError: boolean;
  lastName?: string;
  reservationCode?: string;
  response?: unknown;
  responseTime?: string;
  service: string;
  url?: string | null;
  /**
   * True adds `iropsType` "commercial", false "operational"; when it is undefined the attribute is
   * left out.
   */
  isCommercial?: boolean;
}

/**
 * An empty answer is replaced by a small JSON text: status 204 with a null body gives `httpCode`
 * "204" and the reason "RESPONSE.EMPTY". Here the response stays one attribute and is not cut into
 * pieces.
 */
function getRequestAttributes(event: GeneralGetEvent, fullstoryUrl: string): Attributes {
  const statusCode = statusText(event.httpCode);
  return {
    fullstoryUrl,
    isError: flagText(event.isError),
    lastName: textOr(event.lastName, '-'),
    method: 'GET',
    reservationCode: textOr(event.reservationCode, '-'),
    response:
      bodyText(event.response) ??
      JSON.stringify({ channel: 'app', httpCode: statusCode, reason: 'RESPONSE.EMPTY' }),
    responseTime: event.responseTime,
    service: event.service,
    statusCode,
    url: event.url ?? '-',
    ...getIropsTypeObject(event.isCommercial),
    ...event.customAttibutes,
  };
}

/** Records a GET call of the CMS, check-in, disruption and personalisation services. */
export const getRequestEvent = (event: GeneralGetEvent): Promise<void> =>
  recordReplayedEvent(event.eventType || NO_EVENT_TYPE, event.service, (replayLink) =>
    getRequestAttributes(event, replayLink),
  );

interface GeneralPostEvent {
  bodyRQ?: unknown;
  customAttibutes?: Record<string, unknown>;
  eventType?: string;
  response?: unknown;
  httpCode?: number;
  service: string;
  url?: string | null;
  reservationContext?: { reservationCode?: string; lastName?: string };
  responseTime?: string;
  isError: boolean;
  isCommercial?: boolean;
  reason?: string;
}

function postRequestAttributes(event: GeneralPostEvent, fullstoryUrl: string): Attributes {
  // The context wins as a whole, not field by field: one that holds only a reservation code leaves
  // the last name at "N/A", even if the body has one. The cast checks nothing, so `textOr` turns
  // values that are no text into "N/A".
  const context = (event.reservationContext ?? event.bodyRQ ?? {}) as Record<string, unknown>;
  const response = bodyText(event.response) ?? 'N/A';
  return {
    fullstoryUrl,
    isError: flagText(event.isError),
    lastName: textOr(context.lastName, 'N/A'),
    method: 'POST',
    reason: event.reason ?? 'N/A',
    reservationCode: textOr(context.reservationCode, 'N/A'),
    response,
    responseTime: event.responseTime,
    service: event.service,
    statusCode: statusText(event.httpCode),
    url: event.url ?? 'N/A',
    ...getIropsTypeObject(event.isCommercial),
    ...fragmentStringToNewRelic('bodyRQ', bodyText(event.bodyRQ) ?? 'N/A'),
    ...fragmentStringToNewRelic('response', response),
    ...customAttributesToNewRelic(event.customAttibutes),
  };
}

/** Records a POST call of the CMS, check-in, disruption and personalisation services, and the screening of a card. */
export const postRequestEvent = (event: GeneralPostEvent): Promise<void> =>
  recordReplayedEvent(event.eventType || NO_EVENT_TYPE, event.service, (replayLink) =>
    postRequestAttributes(event, replayLink),
  );
