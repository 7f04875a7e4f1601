import { useEffect, useEffectEvent } from 'react';
import type { CardRecord } from '../model/cardRecord';

// The method list and the card form hand their card to the review screen below them through here, whatever stack that
// stands in, so that no card travels as a route parameter.

type PaymentHandler = (card: CardRecord) => void;

const handlers: PaymentHandler[] = [];

/** Registers who takes the chosen cards, until the returned function withdraws it; the last one registered counts. */
export function setPaymentHandler(handler: PaymentHandler): () => void {
  handlers.push(handler);
  return () => {
    if (handlers.includes(handler)) handlers.splice(handlers.indexOf(handler), 1);
  };
}

/** Hands over a card (see `model/converters.ts`); nothing happens while no payment is open. */
export const handleAddPaymentMethod = (card: CardRecord): void => handlers.at(-1)?.(card);

/** Takes the chosen cards for as long as the screen is there. */
export function usePaymentHandler(handler: PaymentHandler): void {
  const handle = useEffectEvent(handler);
  useEffect(() => setPaymentHandler((card) => handle(card)), []);
}
