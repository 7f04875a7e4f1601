import { useEffect, useEffectEvent, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { readState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { askForLogin } from '@/member/session/tellLapse';
import { useSessionToken } from '@/member/session/useSessionToken';
import { MATTERS_MS } from '@/reservation/data/openCharges';
import { usePaymentMethodsNewViewModel } from '../cards/usePaymentMethods';
import type { CardRecord } from '../model/cardRecord';
import { fromSavedCard, isSavedCard, needsCode } from '../model/converters';
import { getCardPayment } from '../model/paymentLines';
import type { Price } from '../model/prices';
import { hasRunOut } from '../model/savedCards';
import { cardTyped, typedCardForgotten } from '../store/typedCardsSlice';
import { usePaymentHandler } from './paymentHandler';
import type { PaymentState } from './paymentState';
import { useAskOnce } from './useAskOnce';

/** Where a review screen keeps its card: a cart, or its own state. */
interface CardPlace {
  /** Of the purchase, as `useCheckout` has it. */
  id: string;
  card?: CardRecord;
  /** Without a card it empties the place. */
  keepCard: (card?: CardRecord) => void;
}

interface CardRules {
  offersSavedCards: boolean;
  /**
   * A typed card is there again when the screen comes back; else only who typed it, for the form. Whoever ends the
   * purchase says `typedCardForgotten`.
   */
  outlivesScreen?: boolean;
}

/**
 * Fills the place: with the card that the traveller picks or types, and while it is empty with the one that was typed
 * before, whose code is asked again, or else with the member's first saved one that is still good, where those are
 * offered. No card stays behind when the member logs out. Where a login lapses by itself, a card that was typed stays.
 */
export function useChosenCard(
  place: CardPlace,
  { offersSavedCards, outlivesScreen = false }: CardRules,
): void {
  const { card, id, keepCard } = place;
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useSessionToken();
  const { paymentMethodsUiModel } = usePaymentMethodsNewViewModel();
  const cards = offersSavedCards && isLoggedIn ? paymentMethodsUiModel?.getOrderedCards() : undefined;
  const typed = useAppSelector((state) => state.typedCards[id]);
  const now = useMinute();
  const first = cards?.find(({ expiryDate }) => !hasRunOut(now, expiryDate));
  const offered = typed?.cardNumber ? typed : first && fromSavedCard(first);
  usePaymentHandler(keepCard);

  const keep = useEffectEvent(keepCard);
  const visitor = useAppSelector((state) => state.profileSlice.visitor);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a logout takes the card too
  useEffect(() => () => keep(), [visitor]);
  const dropSavedCard = useEffectEvent(() => card && isSavedCard(card) && keepCard());
  useEffect(() => {
    if (!isLoggedIn) dropSavedCard();
  }, [isLoggedIn]);
  useEffect(() => {
    if (card) dispatch(isSavedCard(card) ? typedCardForgotten(id) : cardTyped({ card, id }));
  }, [card, dispatch, id]);
  useEffect(() => {
    if (outlivesScreen) return;
    return () => {
      const left = readState().typedCards[id];
      if (left) dispatch(cardTyped({ id, card: { ...left, cardNumber: '', expireDate: '' } }));
    };
  }, [dispatch, id, outlivesScreen]);
  useEffect(() => {
    if (!card && offered) keep(offered);
  }, [card, offered]);
}

export interface ReviewAndPayProps extends CardPlace {
  price: Price;
  /** Of `useTripOfPayment`. */
  chargeSentAt?: number;
  /** Where a purchase names its card, or asks for one, in words of its own. */
  label?: string;
  /** Both of `useCheckout`. */
  sentAt: number;
  state: PaymentState;
  /** The press. The code is empty where the card has its own. */
  onPay: (securityCode: string) => void;
  /** Opens the list of cards. */
  onChooseCard: () => void;
}

export function useReviewAndPayController(props: ReviewAndPayProps) {
  const { card, chargeSentAt = 0, onChooseCard, onPay, price, sentAt, state } = props;
  const translate = useTranslate();
  const { showSavedPaymentMethods } = useStorefront();
  const { isLoggedIn } = useSessionToken();
  const [isCodeAsked, setIsCodeAsked] = useState(false);
  /** Up to that charge the traveller knows, and pays again all the same. */
  const [agreedTo, setAgreedTo] = useState(0);
  const isInDoubt =
    useMinute() - chargeSentAt < MATTERS_MS && chargeSentAt > Math.max(agreedTo, sentAt) && state === 'open';
  useChosenCard(props, { offersSavedCards: showSavedPaymentMethods });

  /** Points are a member's: whoever is none any more, or not yet, is asked for the login and then presses again. */
  const needsLogin = (): boolean => {
    if (!price.totalPoints || isLoggedIn) return false;
    askForLogin('PAY_LOG_IN_TITLE', 'PAY_LOG_IN_TEXT');
    return true;
  };
  const pay = (): void => {
    if (price.total <= 0) onPay('');
    else if (!card) onChooseCard();
    else if (needsCode(card)) setIsCodeAsked(true);
    else onPay('');
  };
  const ask = useAskOnce();
  const askToPayAgain = (goOn: () => void): void =>
    ask({
      title: 'PAY_EARLIER_ASK',
      description: 'PAY_EARLIER_RISK',
      confirmText: translate('PAY_EARLIER_GO_ON'),
      confirmStyle: 'destructive',
      confirmAction: () => {
        setAgreedTo(chargeSentAt);
        goOn();
      },
    });

  return {
    /** An earlier payment for the trip may have gone through. */
    isInDoubt,
    /** Never that of a card which is not in its place: it would be shown and not charged. */
    label: props.label ?? getCardPayment(card && [card], undefined, [], false, false, translate),
    isCodeAsked,
    closeSecurityCodeModal: () => setIsCodeAsked(false),
    handlePayment: (): void => {
      if (state !== 'open' || needsLogin()) return;
      const takesSomething = price.total > 0 ? card !== undefined : Boolean(price.totalPoints);
      if (isInDoubt && takesSomething) askToPayAgain(pay);
      else pay();
    },
    handlePay: (securityCode: string): void => {
      setIsCodeAsked(false);
      if (needsLogin()) return;
      // Another window may have paid since the code was asked for.
      if (isInDoubt) askToPayAgain(() => onPay(securityCode));
      else onPay(securityCode);
    },
  };
}
