/*
 * Builds the four requests on a member's saved cards, one that reads them and three that change
 * them, around a single address and a shared set of headers. The read has the shape of its answer
 * checked, while a change needs only a success and has its answer cut down to the cards it names.
 * `change` in useCardWrites reads the list before and after it sends one of the changes, so it can
 * do with an answer that names no cards.
 */
import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { anAnswer, aRecord, aSuccess, aText, maybe, someOf } from '@/core/validation/expected';
import type { Schema } from '@/core/validation/recordSchema';
import { isRecord, schema } from '@/core/validation/recordSchema';
import type { AsMember } from '@/member/profile/asMember';
import type { RequestEvent } from '@/telemetry/requests/recordRequest';
import type { CreditCardRecord, PaymentMethodsAnswer } from '../model/savedCards';
import type { SavedCardBody } from './savedCardBody';
import { maskPaymentCard } from './savedCardBody';

const address = {
  name: 'PaymentData',
  family: BASEURL.PROFILE,
  path: `${MiddleURL.UC}${Services.PAYMENT_DATA}`,
};

const headersOf = (flow: string, token: string) => ({
  'Content-Type': 'application/json',
  flow,
  pos: 'app',
  token,
});

const event = {
  recorder: 'profile',
  // A request is recorded once it has a status and a body that could be read: a readable 402
  // counts, a request that got no status does not.
  when: ({ isUnreadable, status }) => status !== undefined && !isUnreadable,
} satisfies RequestEvent<AsMember>;

/** Absent or null, but nothing else than a text. */
const text = schema.string().nullable() as Schema<string | undefined>;

/**
 * A card passes with any of these fields null, though the cast on `text` leaves only undefined in
 * the type, so a reader has to allow for both.
 */
const card = aRecord({
  cardCode: text,
  cardHolderName: text,
  cardId: text,
  cardType: text,
  ccNumber: text,
  email: text,
  expiryDate: text,
  maskedCreditCard: text,
});

export const getPaymentMethods = service<AsMember, PaymentMethodsAnswer>({
  ...address,
  method: 'GET',
  query: ({ accountNumber }) => ({ accountNumber }),
  headers: ({ accountNumber, token }) => ({ ...headersOf('profile', token), accountNumber }),
  expects: anAnswer({
    accountNumber: maybe(aText),
    creditCard: someOf(card),
    giftCard: someOf(card),
  }),
  event: { ...event, bodyRQ: ({ accountNumber }, _body, { url }) => ({ accountNumber, url }) },
});

/** Every write answers with the member's cards after it, or does not name them. */
const collectionOf = (answer: unknown): CreditCardRecord[] => {
  // An answer that is no record gives false here, and ends as an empty list just like a missing
  // collection. Empty therefore does not prove that no card is left; `change` then keeps the cards
  // it holds if it cannot read the list again.
  const cards = isRecord(answer) && answer.PaymentMethodsCollection;
  return Array.isArray(cards) ? cards : [];
};

const write = (method: 'POST' | 'PUT') =>
  service<AsMember & { body: SavedCardBody }, unknown, CreditCardRecord[]>({
    ...address,
    method,
    headers: ({ accountNumber, token }) => ({
      // Only these calls write the name of the flow with a capital.
      ...headersOf('Profile', token),
      accountNumber: method === 'PUT' ? accountNumber : undefined,
    }),
    body: ({ body }) => body,
    expects: aSuccess,
    answer: collectionOf,
    event: { ...event, bodyRQ: ({ body }) => maskPaymentCard(body) },
  });

export const addPaymentMethod = write('POST');
export const updatePaymentMethod = write('PUT');

export const deletePaymentMethod = service<
  AsMember & { cardId: string; cardType?: string },
  unknown,
  CreditCardRecord[]
>({
  ...address,
  method: 'DELETE',
  // The header's name depends on the type: id "7" goes out as `uatpCardId` for "UATP" and as
  // `cardId` for any other type or none. A caller that leaves out the type of a UATP card would
  // send its id under the wrong name.
  headers: ({ accountNumber, cardId, cardType, token }) => ({
    ...headersOf('profile', token),
    accountNumber,
    [cardType === 'UATP' ? 'uatpCardId' : 'cardId']: cardId,
  }),
  expects: aSuccess,
  answer: collectionOf,
  event: { ...event, bodyRQ: ({ accountNumber, cardId }) => ({ accountNumber, cardId }) },
});
