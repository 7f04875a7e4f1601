/*
 * Sends one of two custom events about the wallet, from within the callback given to
 * startTelemetry. Both share the account number, cobrands, platform and request body; only the
 * event for a finished request adds the outcome, response and headers.
 */
import type { Attributes } from '@/platform/vendors';
import { recordCustomEvent } from '@/telemetry/monitoring';
import { fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { toSafeText } from '@/telemetry/requests/redact';
import { startTelemetry } from '@/telemetry/start';

export interface WalletRequest {
  accountNumber?: string;
  cobrandCards?: unknown;
  /**
   * Open to further fields, since the whole body is recorded and not just the two named above.
   */
  [field: string]: unknown;
}

/**
 * Header names may come in any case, so "Token" and "TOKEN" match as well.
 */
const isToken = (name: string): boolean => name.toLowerCase() === 'token';

/** Records that the member's card was added to a wallet, or that its button was pressed. */
export const addProfileWalletEvent = (
  isIOS: boolean,
  body: WalletRequest,
  isError: boolean,
  isButton = false,
  response?: unknown,
  headers: Record<string, string> = {},
): Promise<void> =>
  startTelemetry('wallet', () => {
    // The dash stands in for undefined only; null passes through.
    const { accountNumber = '-', cobrandCards = '-' } = body;
    const attributes: Attributes = {
      accountNumber,
      cobrands: typeof cobrandCards === 'string' ? cobrandCards : toSafeText(cobrandCards),
      isIOS: String(isIOS),
      ...fragmentStringToNewRelic('bodyRQ', toSafeText(body)),
    };
    // A press has no outcome yet, so isError, response and headers are ignored here.
    if (isButton) {
      recordCustomEvent('addProfileWalletButtonEvent', 'addProfileWalletButton', attributes);
      return;
    }
    const shown = Object.fromEntries(Object.entries(headers).filter(([name]) => !isToken(name)));
    recordCustomEvent('addProfileWalletEvent', 'addProfileWallet', {
      ...attributes,
      isError: String(isError),
      ...fragmentStringToNewRelic('response', toSafeText(response)),
      ...fragmentStringToNewRelic('headers', toSafeText(shown)),
    });
  });
