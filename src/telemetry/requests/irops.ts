/*
 * Describes POST and PUT calls under one event family. The two share their basic fields but fill
 * gaps differently: a missing name or reservation code becomes "-" for a POST and an empty text
 * for a PUT.
 */
import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';
import { flagText, fragmentStringToNewRelic, statusText } from './attributes';
import { toSafeText } from './redact';

/**
 * A PUT may bring its own event type; a POST is recorded under this one regardless.
 */
const EVENT_TYPE = 'mobileRequestEventsIrops';

interface Common {
  httpCode?: number;
  isError: boolean;
  lastName?: string;
  reservationCode?: string;
  /**
   * When absent, a POST records the text "null" as `response1`, while a PUT loses the attribute.
   */
  response?: unknown;
  /**
   * A POST writes it as text, "0" when missing; a PUT passes it on unchanged.
   */
  responseTime?: number | string;
  service: string;
  url?: string | null;
}

interface PostEvent extends Common {
  /**
   * Sent in pieces only, `bodyRQ1` onwards; an undefined body adds no attribute.
   */
  bodyRQ?: unknown;
  customAttributes?: Attributes;
  reason?: string;
  transactionId?: string;
}

/** Records a call of the consent service. */
export const postRequestEvent = (event: PostEvent): Promise<void> =>
  recordReplayedEvent(EVENT_TYPE, event.service, (fullstoryUrl) => ({
    fullstoryUrl,
    isError: flagText(event.isError),
    lastName: event.lastName ?? '-',
    method: 'POST',
    reason: event.reason ?? '-',
    reservationCode: event.reservationCode ?? '-',
    responseTime: String(event.responseTime ?? 0),
    service: event.service,
    statusCode: statusText(event.httpCode),
    transactionId: event.transactionId ?? '-',
    url: event.url ?? '-',
    ...fragmentStringToNewRelic('bodyRQ', toSafeText(event.bodyRQ)),
    ...fragmentStringToNewRelic('response', toSafeText(event.response ?? null)),
    ...event.customAttributes,
  }));

/** Records the change of a reservation's remark. */
export const putRequestEvent = (
  event: Common & { customAttibutes?: Attributes; eventType?: string },
): Promise<void> =>
  recordReplayedEvent(event.eventType || EVENT_TYPE, event.service, (fullstoryUrl) => ({
    fullstoryUrl,
    isError: flagText(event.isError),
    lastName: event.lastName ?? '',
    method: 'PUT',
    reservationCode: event.reservationCode ?? '',
    response: toSafeText(event.response),
    responseTime: event.responseTime,
    service: event.service,
    statusCode: statusText(event.httpCode),
    url: event.url ?? undefined,
    ...event.customAttibutes,
  }));
