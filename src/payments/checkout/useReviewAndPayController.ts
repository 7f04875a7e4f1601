import { useEffect, useEffectEvent, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useAppSelector } from '@/core/store/hooks';
import { useSessionToken } from '@/member/session/useSessionToken';
import { usePaymentMethodsNewViewModel } from '../cards/usePaymentMethods';
import type { CardRecord } from '../model/cardRecord';
import { fromSavedCard, isSavedCard } from '../model/converters';
import { getCardPayment } from '../model/paymentLines';
import type { Price } from '../model/prices';
import { usePaymentHandler } from './paymentHandler';
import type { PaymentState } from './paymentState';

/** Where a review screen keeps its card: a cart, or its own state. */
interface CardPlace {
  card?: CardRecord;
  /** Without a card it empties the place. */
  keepCard: (card?: CardRecord) => void;
}

/**
 * Fills the place: with the card that the traveller picks or types, and while it is empty with the member's first saved
 * one, where those are offered. No card stays behind when the screen goes or the member logs out. Where a login lapses
 * by itself, a card that was typed stays.
 */
export function useChosenCard({ card, keepCard }: CardPlace, offersSavedCards: boolean): void {
  const { isLoggedIn } = useSessionToken();
  const { paymentMethodsUiModel } = usePaymentMethodsNewViewModel();
  const first = offersSavedCards && isLoggedIn ? paymentMethodsUiModel?.getOrderedCards()[0] : undefined;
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
    if (!card && first) keep(fromSavedCard(first));
  }, [card, first]);
}

export interface ReviewAndPayProps extends CardPlace {
  price: Price;
  /** Where a purchase names its card, or asks for one, in words of its own. */
  label?: string;
  /** Of `useCheckout`. */
  state: PaymentState;
  /** The press. The code is the one typed for a saved card, else empty. */
  onPay: (securityCode: string) => void;
  /** Opens the list of cards. */
  onChooseCard: () => void;
}

export function useReviewAndPayController(props: ReviewAndPayProps) {
  const { card, onChooseCard, onPay, price, state } = props;
  const translate = useTranslate();
  const { showSavedPaymentMethods } = useStorefront();
  const [isCodeAsked, setIsCodeAsked] = useState(false);
  useChosenCard(props, showSavedPaymentMethods);

  return {
    /** Never that of a card which is not in its place: it would be shown and not charged. */
    label: props.label ?? getCardPayment(card && [card], undefined, [], false, false, translate),
    isCodeAsked,
    closeSecurityCodeModal: () => setIsCodeAsked(false),
    handlePayment: (): void => {
      if (state !== 'open') return;
      if (price.total <= 0) onPay('');
      else if (!card) onChooseCard();
      else if (isSavedCard(card)) setIsCodeAsked(true);
      else onPay('');
    },
    handlePay: (securityCode: string): void => {
      setIsCodeAsked(false);
      onPay(securityCode);
    },
  };
}
