import { ServiceFailure } from '@/core/requests/failure';
import { recordCustomEvent } from '@/telemetry/monitoring';
import { toSafeText } from '@/telemetry/requests/redact';
import { formatMaskedCreditCard } from '../model/cardTypes';
import type { SavedCardBody } from './savedCardBody';

export type WalletMethod = 'POST' | 'PUT' | 'DELETE';

interface WalletRequest {
  accountNumber: string;
  method: WalletMethod;
}

const MASKS: Record<string, string> = { ccNumber: 'xxxxxxxxxxxxxxxx', cardCode: 'xxx' };

/** Without personal data, as every recorded body; the number and the code show only that they were there. */
const maskedText = (body: SavedCardBody): string | undefined =>
  toSafeText(JSON.parse(JSON.stringify(body, (key, value: unknown) => MASKS[key] ?? value)));

/** Records a change of the saved cards that failed. */
export function zqWalletFailedRequest({
  accountNumber,
  bodyRQ,
  errorPaymentMethods: error,
  method,
}: WalletRequest & { errorPaymentMethods: unknown; bodyRQ?: SavedCardBody }): void {
  const { reason, status } =
    error instanceof ServiceFailure ? error : { reason: undefined, status: undefined };
  recordCustomEvent('zqWalletFailedRequest', status ? `${String(status).charAt(0)}XX` : 'serverError', {
    accountNumber,
    bodyRQ: bodyRQ && maskedText(bodyRQ),
    errorReason: reason,
    httpError: JSON.stringify(status ?? null),
    method,
  });
}

/**
 * Records a change of the saved cards that succeeded. `number` is the one that was sent, or a saved card's masked
 * one.
 */
export function profilePaymentMethodEvent({
  number = '',
  ...request
}: WalletRequest & { cardType?: string; number?: string }): void {
  const digits = number.split('X').find(Boolean);
  recordCustomEvent('zqWalletSuccessRequest', 'zqWalletRequest', {
    ...request,
    cardMask: digits ? formatMaskedCreditCard(digits) : '',
  });
}
