/*
 * Merges both issuers' cards and sorts them by their place in the priority list; cards of equal
 * rank keep the order of the answer.
 */
import { conbrandCardsByPriority } from '@/member/card/cobrands';
import type { CobrandCard, CobrandCardsAnswer } from './fetchCobrandCards';

const rankOf = ({ cardId }: CobrandCard): number => conbrandCardsByPriority.indexOf(cardId);

/** The member's co-brand cards, the most valuable first. */
export class CobrandCards {
  readonly cards: CobrandCard[];

  constructor({ amex, santander }: CobrandCardsAnswer) {
    this.cards = [...amex.elements, ...santander.elements].sort((one, other) => rankOf(one) - rankOf(other));
  }
}
