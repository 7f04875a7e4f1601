import type { ApiErrorPayload } from './conventions';
import { toApiErrorPayload } from './conventions';
import type { Reply } from './http';

/**
 * What went wrong, as a screen needs to tell it apart:
 * refused (the service said no), unreadable (an answer that makes no sense), unreachable (no answer).
 */
type FailureKind = 'refused' | 'unreadable' | 'unreachable';

/** What a service rejects with: the uniform error value, the answer's own fields and the kind of failure. */
export class ServiceFailure extends Error implements ApiErrorPayload {
  readonly channel: string;
  readonly httpCode: number;
  readonly reason: string;
  readonly kind: FailureKind;
  readonly status: number | undefined;
  readonly body: unknown;

  constructor(kind: FailureKind, reply: Reply, message?: string) {
    const payload = toApiErrorPayload(reply.body);
    super(message ?? payload.reason);
    this.name = 'ServiceFailure';
    this.channel = payload.channel;
    this.httpCode = payload.httpCode;
    this.reason = payload.reason;
    this.kind = kind;
    this.status = reply.status;
    this.body = reply.body;
  }
}

export const toFailure = (reply: Reply, thrown?: unknown): ServiceFailure => {
  if (reply.status === undefined) return new ServiceFailure('unreachable', reply);
  if (!reply.ok) return new ServiceFailure('refused', reply);
  return new ServiceFailure('unreadable', reply, thrown instanceof Error ? thrown.message : undefined);
};

/** The statuses of a service that has put the request off instead of deciding on it. */
const TRY_LATER: readonly unknown[] = [408, 429];

/**
 * Whether the service has looked at the request and said no. After any other failure nobody knows: the thing may
 * exist, and the write may have happened.
 */
export const isRefusal = (error: unknown): error is ServiceFailure =>
  error instanceof ServiceFailure &&
  error.kind === 'refused' &&
  Number(error.status) < 500 &&
  !TRY_LATER.includes(error.status);
