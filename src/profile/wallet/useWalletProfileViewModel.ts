/*
 * Sends the member's card to a wallet service and passes the result on to the phone. Both ways
 * start in `callFor`, which writes the card as JSON and looks up the token. The Apple way leaves
 * the request, the wallet's sheet and the event to `sharePkPass`; the Google way fetches a link,
 * records its own event and then opens the link. Each request has its own mutation, so their
 * states don't mix.
 */
import { useMutation } from '@tanstack/react-query';
import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aGoodStatus, aText } from '@/core/validation/expected';
import { readMemberSession } from '@/member/session/memberSession';
import { openAddress } from '@/platform/links';
import { usesGoogleWallet } from '@/platform/walletPass';
import { addProfileWalletEvent } from './addProfileWalletEvent';
import { getHeaders, sharePkPass } from './sharePkPass';

/** What a wallet shows of the member's card. */
export interface WalletCard {
  accountNumber: string;
  cobrandCards: readonly string[];
  name: string;
  tier: string;
  memberSince: string;
  qrCodeData: string;
}

interface WalletCall {
  /** The card as JSON text. */
  data: string;
  token?: string;
}

/**
 * Requests made from this send no event of their own; `addToGoogleWallet` records one by hand.
 */
const WALLET_POST = {
  family: BASEURL.PROFILE,
  method: 'POST',
  headers: ({ token }: WalletCall) => getHeaders(token),
  textBody: ({ data }: WalletCall) => data,
  event: null,
} as const;

/**
 * Refuses text that is not a web address before it can reach `openAddress`.
 */
const A_LINK = aText.matches(/^https?:\/\//);

const createClass = service<WalletCall, string, string>({
  ...WALLET_POST,
  name: 'createClass',
  path: `${MiddleURL.UC}${Services.DIGITALCARD}/googlewallet`,
  // The link comes by itself, with quotes around it or without.
  isTextAnswer: true,
  expects: aText,
  // Text that starts with a quotation mark is parsed as JSON, which removes the quotes and
  // resolves escapes; other text is used after trimming. A bare `OK` would pass `aText` but fail
  // as a link, and so fail the request.
  answer: (text) => {
    const link = text.trim();
    return A_LINK.validateSync(link.startsWith('"') ? JSON.parse(link) : link);
  },
});

const createPassAndToken = service({
  ...WALLET_POST,
  name: 'createPassAndToken',
  path: 'rb/wallet/google/createPassAndToken',
  expects: aGoodStatus,
});

/** Without a token the request is sent all the same, and the service has the last word. */
async function callFor(card: WalletCard): Promise<WalletCall> {
  // Without a session the whole chain is skipped, `catch` included. A token that can't be had ends
  // the same way, as undefined.
  const session = await readMemberSession()
    ?.getToken()
    .catch(() => undefined);
  // The service gets the cobrands as one text: `['A', 'B']` becomes `A,B`, and an empty list an
  // empty text.
  return {
    data: JSON.stringify({ ...card, cobrandCards: card.cobrandCards.join(',') }),
    token: session?.token,
  };
}

async function addToAppleWallet(card: WalletCard): Promise<unknown> {
  const { data, token } = await callFor(card);
  const result = await sharePkPass({ body: data, headers: getHeaders(token) });
  // `sharePkPass` returns its errors, so this one is thrown again; otherwise the mutation would
  // count as a success.
  if ('error' in result) throw result.error;
  return result.data;
}

async function addToGoogleWallet(card: WalletCard): Promise<string> {
  const call = await callFor(card);
  // The headers are built anew without an argument, which leaves the token in them empty.
  const record = (isError: boolean, response?: string) =>
    addProfileWalletEvent(false, JSON.parse(call.data), isError, false, response, getHeaders());
  const link = await createClass(call).catch((error: Error) => {
    record(true, error.message);
    throw error;
  });
  // Whoever has the link can save the card, so monitoring does not learn it.
  record(false);
  // The event has already been recorded as a success by now: it speaks for the link, while the
  // mutation also fails when the link doesn't open.
  if (!(await openAddress(link))) throw new Error('The wallet did not open');
  return link;
}

/** Puts the member's card into the phone's wallet; `done` is called however that ends. */
export function useWalletProfileViewModel() {
  // With no time in the cache, the card and the answer are dropped once nothing uses the mutation.
  const apple = useMutation({ mutationFn: addToAppleWallet, gcTime: 0 });
  const google = useMutation({ mutationFn: addToGoogleWallet, gcTime: 0 });
  const passToken = useMutation({ mutationFn: createPassAndToken, gcTime: 0 });

  return {
    appleWalletData: apple.data,
    appleWalletIsError: apple.isError,
    appleWalletIsLoading: apple.isPending,
    androidCreateClassData: google.data,
    androidCreateClassIsError: google.isError,
    androidCreateClassIsLoading: google.isPending,
    androidPassTokenData: passToken.data,
    androidPassTokenIsError: passToken.isError,
    androidPassTokenIsLoading: passToken.isPending,
    onAppleWalletPress: (card: WalletCard, done?: () => void) => apple.mutate(card, { onSettled: done }),
    onAndroidWalletPress: (card: WalletCard, done?: () => void) => google.mutate(card, { onSettled: done }),
    onCreatePassAndToken: passToken.mutate,
    // Only the mutations that belong to this phone's kind of wallet are reset.
    clearWalletState: (): void => {
      for (const { reset } of usesGoogleWallet ? [google, passToken] : [apple]) reset();
    },
  };
}
