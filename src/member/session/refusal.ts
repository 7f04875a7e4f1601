import { ServiceFailure } from '@/core/requests/failure';
import { isRecord } from '@/core/validation/recordSchema';

/** What a member's service said when it refused. The last three come with a login that needs a one-time code. */
export interface Refusal {
  reason?: string;
  channel?: string;
  httpCode?: string | number;
  request_id?: string;
  accountNumber?: string;
  email?: string;
}

const textOf = (value: unknown): string | undefined => (typeof value === 'string' && value) || undefined;

function bodyOf(error: unknown): unknown {
  if (error instanceof ServiceFailure) return error.kind === 'refused' ? error.body : undefined;
  return isRecord(error) && isRecord(error.data) && (error.data.reason || !error.reason) ? error.data : error;
}

/** The body of a failure, whether that is a `ServiceFailure`, a wrapper with `data` or the body itself. */
export function refusalOf(error: unknown): Refusal {
  const body = bodyOf(error);
  if (!isRecord(body)) return {};
  return {
    reason: textOf(body.reason),
    channel: textOf(body.channel),
    httpCode: typeof body.httpCode === 'number' ? body.httpCode : textOf(body.httpCode),
    request_id: textOf(body.request_id),
    accountNumber: textOf(body.accountNumber),
    email: textOf(body.email),
  };
}
