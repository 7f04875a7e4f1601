import { useMutation } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { asIs } from '@/core/copy/translate';
import { isRefusal, ServiceFailure } from '@/core/requests/failure';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import type { AsMember } from '@/member/profile/asMember';
import { asMember, isLoggedInAs, useAccountNumber } from '@/member/profile/asMember';
import type { CreditCardRecord } from '../model/savedCards';
import type { CardValues, SavedCardBody } from './savedCardBody';
import { paymentMethodSchema, toApiModel } from './savedCardBody';
import { addPaymentMethod, deletePaymentMethod, updatePaymentMethod } from './services';
import { paymentMethodsQuery } from './usePaymentMethods';
import type { WalletMethod } from './walletEvents';
import { profilePaymentMethodEvent, zqWalletFailedRequest } from './walletEvents';

type Cards = CreditCardRecord[];

interface Change {
  method: WalletMethod;
  body?: SavedCardBody;
  /** The id of the card that goes. */
  removes?: string;
  /** What monitoring is told of the card. */
  card: { cardType?: string; number?: string };
  send: (member: AsMember) => Promise<Cards>;
  /** Whether the list shows the change, for a request that got no clear answer. */
  isMade?: (after: Cards, before: Cards) => boolean;
}

const TOKEN_EVENTS = { POST: 'PostPayment', PUT: 'PutPayment', DELETE: 'DeletePayment' };

const heldCards = (accountNumber: string): Cards =>
  queryClient.getQueryData(paymentMethodsQuery(accountNumber).queryKey)?.creditCard ?? [];

/** The cards as the service has them now; nothing when it cannot be asked. */
const readAgain = async (accountNumber: string): Promise<Cards | undefined> =>
  isLoggedInAs(accountNumber)
    ? queryClient.fetchQuery({ ...paymentMethodsQuery(accountNumber), staleTime: 0 }).then(
        ({ creditCard }) => creditCard ?? [],
        () => undefined,
      )
    : undefined;

/** Sends one change between two readings of the list, so that the list is the service's own however it ends. */
async function change(
  accountNumber: string,
  { body, card, isMade, method, removes, send }: Change,
): Promise<Cards> {
  const held = queryClient.getQueryData(paymentMethodsQuery(accountNumber).queryKey);
  const before = await readAgain(accountNumber);
  // An earlier try, whose answer got lost, may have added the card.
  if (method === 'POST' && held && before && isMade?.(before, held.creditCard ?? [])) return before;
  const watch = { refused: TOKEN_EVENTS[method], message: 'No valid token available' };
  const sent = await asMember(accountNumber, send, watch).then(
    (cards) => ({ cards }),
    (error: unknown) => ({ error }),
  );
  const after = await readAgain(accountNumber);

  if ('error' in sent) {
    zqWalletFailedRequest({ accountNumber, bodyRQ: body, errorPaymentMethods: sent.error, method });
    if (!isRefusal(sent.error) && after && before && isMade?.(after, before)) return after;
    throw sent.error;
  }
  profilePaymentMethodEvent({ accountNumber, method, ...card });
  // The change is made, and the list shows it even though it cannot be read just now.
  if (!after && isLoggedInAs(accountNumber)) {
    const { queryKey } = paymentMethodsQuery(accountNumber);
    const remaining = heldCards(accountNumber).filter(({ cardId }) => cardId !== removes);
    const creditCard = sent.cards.length > 0 ? sent.cards : remaining;
    queryClient.setQueryData(queryKey, (held) => ({ ...held, accountNumber, creditCard }));
    queryClient.invalidateQueries({ queryKey });
  }
  return sent.cards;
}

/** Whether a saved card is as a change asked for it. A new number comes back as a token, and is known by its end. */
function isAsSent(card: CreditCardRecord, { accountNumber, creditCard: sent }: SavedCardBody): boolean {
  const number = sent?.ccNumber ?? '';
  const ccNumber = card.maskedCreditCard?.endsWith(number.slice(-4)) ? number : card.ccNumber;
  const held = toApiModel(accountNumber, { ...card, ccNumber }, card.defaultPayment);
  return JSON.stringify(held.creditCard) === JSON.stringify(sent);
}

async function saveCard(accountNumber: string, values: CardValues): Promise<Cards> {
  const body = toApiModel(accountNumber, values, values.makeDefaultPayment);
  if (!paymentMethodSchema.isValidSync(body)) throw new Error('The card is incomplete');
  const { cardType } = body.creditCard ?? {};
  const number = body.creditCard?.ccNumber ?? '';
  if (values.cardId) {
    const held = heldCards(accountNumber).find(({ cardId }) => cardId === values.cardId);
    return change(accountNumber, {
      method: 'PUT',
      body,
      card: { cardType, number: held?.maskedCreditCard },
      send: (member) => updatePaymentMethod({ ...member, body }),
      isMade: (after) => after.some((card) => isAsSent(card, body)),
    });
  }
  const countIn = (cards: Cards): number =>
    cards.filter(({ maskedCreditCard }) => maskedCreditCard?.endsWith(number.slice(-4))).length;
  return change(accountNumber, {
    method: 'POST',
    body,
    card: { cardType, number },
    send: (member) => addPaymentMethod({ ...member, body }),
    isMade: (after, before) => countIn(after) > countIn(before),
  });
}

async function deleteCard(accountNumber: string, cardId: string): Promise<string> {
  const held = heldCards(accountNumber).find((card) => card.cardId === cardId);
  if (!held) throw new Error('No credit card exists');
  const { cardType, maskedCreditCard } = held;
  await change(accountNumber, {
    method: 'DELETE',
    removes: cardId,
    card: { cardType, number: maskedCreditCard },
    send: (member) => deletePaymentMethod({ ...member, cardId, cardType }),
    isMade: (after) => after.every((card) => card.cardId !== cardId),
  });
  return cardId;
}

interface Callbacks {
  onSuccess?: () => unknown;
}

/** One mutation per call. It tells of a failure and then rejects; what follows a success cannot undo it. */
function useCardWrite<Input, Result>(write: (accountNumber: string, input: Input) => Promise<Result>) {
  const accountNumber = useAccountNumber();
  const { showToastErrorTry } = useToastNotification();
  const { data, error, isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: (input: Input) => write(accountNumber, input),
    onError: (failure) => {
      if (failure instanceof ServiceFailure && failure.httpCode < 500)
        showToastErrorTry(asIs(failure.reason), { text1: 'ZQR_PAYMENTS_NOT_CHANGED' });
      else showToastErrorTry();
    },
  });
  const run = async (input: Input, callbacks?: Callbacks): Promise<true> => {
    await mutateAsync(input);
    await Promise.resolve()
      .then(callbacks?.onSuccess)
      .catch(() => undefined);
    return true;
  };
  return { run, state: { data, error, isError, isLoading: isPending, isSuccess } };
}

/** Adds a card to the profile, or changes the one whose id the values name. */
export function usePaymentMethodsUpdateViewModel() {
  const { run, state } = useCardWrite(saveCard);
  return { ...state, savePaymentMethod: run };
}

export function usePaymentMethodsDeleteViewModel() {
  const { run, state } = useCardWrite(deleteCard);
  return { ...state, deletePaymentMethod: run };
}
