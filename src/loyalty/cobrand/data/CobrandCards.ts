import { conbrandCardsByPriority, VALID_COBRANDS } from '@/member/card/cobrands';
import type { CobrandCard, CobrandCardsAnswer } from './fetchCobrandCards';

/** The member's co-brand cards, the most valuable first. */
export class CobrandCards {
  readonly cards: CobrandCard[];
  /** The issuers that have given the member a card. */
  readonly cobrands: (keyof CobrandCardsAnswer)[];

  constructor(answer: CobrandCardsAnswer) {
    const issuers = Object.values(VALID_COBRANDS);
    this.cobrands = issuers.filter((issuer) => answer[issuer].elements.length > 0);
    const rankOf = ({ cardId }: CobrandCard): number => conbrandCardsByPriority.indexOf(cardId);
    this.cards = issuers
      .flatMap((issuer) => answer[issuer].elements)
      .sort((one, other) => rankOf(one) - rankOf(other));
  }
}
