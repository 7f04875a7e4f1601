import { appVersion, isIOS } from '@/platform/device';
import { createUuid } from '@/platform/uuid';

export const getUserAgent = (): string =>
  `${isIOS ? 'ZenqoraiOSTanager' : 'ZenqoraAndroidTanager'}/${appVersion}`;

let readTransactionId = (): string => '';

/** The store hands over the reader of its booking form once it exists; services must not import the store. */
export const provideTransactionId = (reader: () => string): void => {
  readTransactionId = reader;
};

/** The booking transaction id as it is now. */
export const getXTransactionId = (): string => readTransactionId();

/** What a traveller reads out to support: the first characters of the booking transaction id. */
export const getXTransactionIdPreview = (): string => getXTransactionId().slice(0, 8).toUpperCase();

/** The airports and flight-tracker services know the app by this id; it belongs to no booking. */
export const FIXED_TRANSACTION_ID = process.env.EXPO_PUBLIC_FIXED_TRANSACTION_ID ?? '';

/** An id for one request that belongs to no booking. */
export const createTransactionId = (): string => createUuid();

export interface ApiErrorPayload {
  channel: string;
  httpCode: number;
  reason: string;
}

/** The uniform error value; its code is the body's own, never the HTTP status. */
export function toApiErrorPayload(body?: unknown): ApiErrorPayload {
  const { channel, httpCode, reason } = (body ?? {}) as Record<string, unknown>;
  return {
    channel: typeof channel === 'string' ? channel : 'app',
    httpCode: Number(httpCode) || 500,
    reason: typeof reason === 'string' ? reason : 'UNKNOWN REASON',
  };
}

/** Wait before the query cache tries again, in ms. */
export const retryDelay = (failureCount: number): number => (failureCount === 0 ? 1000 : 2000);

/** The headers that nearly every service sends. */
export const commonHeaders = (): Record<string, string> => ({
  'Content-Type': 'application/json',
  'User-Agent': getUserAgent(),
  channel: 'app',
});
