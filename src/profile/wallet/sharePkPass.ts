import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { getUserAgent } from '@/core/requests/conventions';
import { toFailure } from '@/core/requests/failure';
import { service } from '@/core/requests/service';
import { aFile } from '@/core/validation/expected';
import { addPassToWallet } from '@/platform/walletPass';
import type { WalletRequest } from './addProfileWalletEvent';
import { addProfileWalletEvent } from './addProfileWalletEvent';

/** What the services that make wallet passes of the member's card are sent. */
export const getHeaders = (token = ''): Record<string, string> => ({
  'Content-Type': 'application/json',
  'User-Agent': getUserAgent(),
  flow: 'profile',
  pos: 'app',
  token,
});

interface PassRequest {
  headers: Record<string, string>;
  /** The JSON text of the request. */
  body: string;
}

/** The outcome of the wallet's sheet with the time at which the pass was asked for, or what went wrong. */
type PassResult = { data: unknown; meta: { timestamp: number } } | { error: unknown };

const fetchPass = service<PassRequest, Uint8Array<ArrayBuffer>>({
  name: 'appleWalletPass',
  family: BASEURL.PROFILE,
  method: 'POST',
  path: `${MiddleURL.UC}${Services.DIGITALCARD}/apple`,
  headers: ({ headers }) => headers,
  textBody: ({ body }) => body,
  isFileAnswer: true,
  expects: aFile,
  answer: (pass, { status }) => {
    if (status !== 200 && status !== 201) throw new Error('This success carries no pass');
    return pass;
  },
  failure: (reply, thrown) => (!reply.ok && reply.body) || toFailure(reply, thrown),
  // The wallet has an event of its own.
  event: null,
});

/** Puts the member's card into the Apple Wallet. Never rejects. */
export async function sharePkPass(request: PassRequest): Promise<PassResult> {
  const timestamp = Date.now();
  const record = (isError: boolean, response: unknown): void => {
    addProfileWalletEvent(true, parse(request.body), isError, false, response, request.headers);
  };
  try {
    const data = await addPassToWallet(await fetchPass(request));
    record(false, data);
    return { data, meta: { timestamp } };
  } catch (error) {
    record(true, error instanceof Error ? error.message : error);
    return { error };
  }
}

function parse(body: string): WalletRequest {
  try {
    return JSON.parse(body) as WalletRequest;
  } catch {
    return {};
  }
}
