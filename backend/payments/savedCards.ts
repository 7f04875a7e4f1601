/*
 * Keeps the members' saved cards and serves their listing, adding, updating and deleting. Each
 * handler goes through `forOwner` for the member, then works on the very array that the store
 * holds, so a change to it needs no further saving. A card's number is replaced by a random token,
 * by which `savedCardOfToken` finds the card again across all accounts.
 */
import { randomUUID } from 'node:crypto';
import { verifyWithLuhnAlgorithm } from '@/core/validation/luhn';
import type { SavedCardBody } from '@/payments/cards/savedCardBody';
import type { CreditCardRecord } from '@/payments/model/savedCards';
import { savedCardFixtures } from '../fixtures/cards';
import type { Member } from '../fixtures/members';
import { accountInQuery, forOwner } from '../members/profile';
import type { Call, Endpoint } from '../service';
import { answer, fieldsOf, header, refuse, succeeded } from '../service';
import type { World } from '../world';

/**
 * The counter is raised before use, so the first card added gets the id c3.
 */
const wallets = (world: World) => ({ lastId: 2, byAccount: savedCardFixtures(world.now()) });

/** A member's cards, to be changed in place. */
function cardsOf({ accountNumber }: Member, world: World): CreditCardRecord[] {
  const { byAccount } = world.of(wallets);
  // An account without cards gets its array stored here; a loose empty array would lose the cards
  // pushed to it.
  byAccount[accountNumber] ??= [];
  return byAccount[accountNumber];
}

/** The saved card for which a token stands. */
export const savedCardOfToken = (token: string, world: World): CreditCardRecord | undefined =>
  Object.values(world.of(wallets).byAccount)
    .flat()
    .find(({ ccNumber }) => ccNumber === token);

/** The number itself is not kept: a token takes its place. */
const tokenised = (number: string) => ({
  ccNumber: `tkn-${randomUUID()}`,
  maskedCreditCard: number.slice(-4).padStart(number.length, 'X'),
});

/**
 * Keeps the first character and everything from the last @ on: a local part `maria` becomes
 * `m****`. The look-ahead for a later @ is what spares the domain.
 */
const maskedEmail = (email: string): string => email.replace(/(?<=.)[^@](?=.*@)/g, '*');

const notFound = () => refuse(404, 'ERR.UC.PAYMENTDATA.CARD_NOT_FOUND');

/**
 * Adding and updating differ only in `held`: an update must find the card by its id among the
 * member's own, or it ends in 404.
 */
const save = (isNew: boolean) =>
  forOwner(
    (call) => fieldsOf<SavedCardBody>(call).accountNumber,
    (member, call) => {
      const cards = cardsOf(member, call.world);
      const sent = fieldsOf<SavedCardBody>(call).creditCard;
      const held = isNew ? undefined : cards.find(({ cardId }) => cardId === sent?.cardId);
      if (!isNew && !held) return notFound();
      const number = sent?.ccNumber ?? '';
      // An update may send back the token instead of a number. It then stays as it is and skips
      // the Luhn check; any other number is checked and gets a new token.
      const kept = held?.ccNumber === number ? held : undefined;
      if (!sent?.email || !(kept || verifyWithLuhnAlgorithm(number)))
        return refuse(400, 'ERR.UC.PAYMENTDATA.BAD_REQUEST');

      // The sent fields come first so that the token, the masks and the id override them. A
      // default flag that was not sent keeps its former value.
      const card: CreditCardRecord = {
        ...sent,
        ...(kept ? { ccNumber: number, maskedCreditCard: kept.maskedCreditCard } : tokenised(number)),
        cardId: held?.cardId ?? `c${++call.world.of(wallets).lastId}`,
        defaultPayment: sent.defaultPayment ?? held?.defaultPayment ?? false,
        email: sent.email,
        maskedEmail: maskedEmail(sent.email),
      };
      // Clearing comes before storing: an updated card is itself in the list, and gets its flag
      // back from the assignment below.
      if (card.defaultPayment) for (const other of cards) other.defaultPayment = false;
      // Assigning into the held object keeps its place in the list, and any field that the update
      // left out.
      if (held) Object.assign(held, card);
      else cards.push(card);
      return answer({ PaymentMethodsCollection: cards });
    },
  );

function remove(member: Member, call: Call): Response {
  const cards = cardsOf(member, call.world);
  const position = cards.findIndex(({ cardId }) => cardId === header(call, 'cardId'));
  if (position < 0) return notFound();
  // Removed in place, since a filtered copy would leave the stored array unchanged.
  cards.splice(position, 1);
  return succeeded.withEmptyBody();
}

const address = { family: 'PROFILE', path: 'uc/paymentdata' } as const;

export const savedCardEndpoints: Endpoint[] = [
  {
    ...address,
    service: 'fetchPaymentMethods',
    method: 'GET',
    handle: forOwner(accountInQuery, (member, { world }) =>
      answer({ accountNumber: member.accountNumber, creditCard: cardsOf(member, world) }),
    ),
  },
  { ...address, service: 'addPaymentMethod', method: 'POST', handle: save(true) },
  { ...address, service: 'updatePaymentMethod', method: 'PUT', handle: save(false) },
  {
    ...address,
    service: 'deletePaymentMethod',
    method: 'DELETE',
    handle: forOwner((call) => header(call, 'accountNumber'), remove),
  },
];
