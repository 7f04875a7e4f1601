/*
 * Describes calls of any method under one event type, named after the event, else the service,
 * else "-". Every field is optional: a missing error flag is recorded as "false" and does not stop
 * the event.
 */
import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';
import { fragmentStringToNewRelic, statusText } from './attributes';
import { toSafeText } from './redact';

interface ProfileRequestEvent {
  bodyRQ?: unknown;
  eventName?: string;
  httpCode?: number;
  isError?: boolean;
  isCMS?: boolean;
  method?: string;
  response?: unknown;
  service?: string;
  typeRequest?: string;
  url?: string;
}

/**
 * True for null, `{}` and `[]`; undefined and an empty text do not count as empty.
 */
const isEmpty = (response: unknown): boolean =>
  response === null || (typeof response === 'object' && Object.keys(response).length === 0);

function profileRequestAttributes(event: ProfileRequestEvent, fullstoryUrl: string): Attributes {
  // The account number and e-mail are lifted out of the body because its recorded pieces show only
  // a star for them. A body of another shape yields "-" for both.
  const body = (event.bodyRQ ?? {}) as { accountNumber?: string; data?: { email?: string } };
  return {
    accountNumber: body.accountNumber ?? '-',
    email: body.data?.email ?? '-',
    eventName: event.eventName ?? '-',
    fullstoryUrl,
    isCMS: String(event.isCMS ?? false),
    isError: String(event.isError ?? false),
    isResponseEmpty: String(isEmpty(event.response)),
    method: event.method ?? '-',
    service: event.service ?? '-',
    statusCode: statusText(event.httpCode),
    typeRequest: event.typeRequest ?? '-',
    url: event.url ?? '-',
    ...fragmentStringToNewRelic('bodyRQ', toSafeText(event.bodyRQ)),
    ...fragmentStringToNewRelic('response', toSafeText(event.response)),
  };
}

/** Records a call of the profile, loyalty and login services, of any method. */
export const postRequestEvent = (event: ProfileRequestEvent): Promise<void> =>
  recordReplayedEvent('mobileRequestEventsProfile', event.eventName || event.service || '-', (replayLink) =>
    profileRequestAttributes(event, replayLink),
  );
