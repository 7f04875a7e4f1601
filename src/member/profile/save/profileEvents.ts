/*
 * Reports how a profile save went: a record its schema refused, a failed request, or one that got
 * through. The request reports carry the body with its texts masked, while the validation report
 * turns the error into text attributes instead.
 */
import { recordCustomEvent, recordReplayedEvent } from '@/telemetry/monitoring';
import { errorText, fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { refusalOf } from '../../session/refusal';
import type { ProfileBody } from './mappers';

/** A record broke its schema, and nothing was sent. */
export const formValidationEvent = ({
  error,
  ...attributes
}: {
  accountNumber: string;
  error: unknown;
  errorDetail: string;
  failedCase: string;
  method: string;
}): Promise<void> =>
  recordReplayedEvent('formValidationEventsProfile', 'uc/profile', (link) => ({
    ...attributes,
    fullstoryUrl: link || '-',
    ...fragmentStringToNewRelic('error', errorText(error)),
  }));

interface ProfileRequest {
  accountNumber: string;
  bodyRQ?: ProfileBody;
  eventType: string;
  method: string;
}

/** Ids and flags stay. Every other text may be a name, a number or an address. */
const masked = (data: unknown): string =>
  JSON.stringify(data, (name, value) =>
    value && typeof value === 'string' && name !== 'id' ? 'XXXX' : value,
  );

/**
 * A body that is missing is reported as an empty text, so a failure before the body was built can
 * be told too.
 */
export function profileFailedEvent({
  accountNumber,
  bodyRQ,
  error,
  eventType,
  method,
}: ProfileRequest & { error: unknown }): void {
  // Anything can be thrown, so null or an error without a status gives undefined here.
  const status = (error as { status?: unknown } | null)?.status;
  // A numeric status is grouped by its first digit, so 503 is filed under 5XX and 404 under 4XX.
  recordCustomEvent(
    'zqProfileFailedRequest',
    typeof status === 'number' ? `${String(status)[0]}XX` : 'serverError',
    {
      accountNumber,
      bodyRQ: masked(bodyRQ?.data ?? ''),
      errorReason: refusalOf(error).reason ?? '',
      eventTypeError: eventType,
      httpError: JSON.stringify(status),
      method,
    },
  );
}

export const profileUpdateEvent = ({ accountNumber, bodyRQ, eventType, method }: ProfileRequest): void =>
  recordCustomEvent('zqProfileSuccessRequest', 'zqProfileRequest', {
    accountNumber,
    bodyRQ: masked(bodyRQ?.data ?? {}),
    eventTypeSuccess: eventType,
    method,
  });
