import type { CobrandCardId } from '@/member/card/cobrands';
import type { CobrandCards } from './CobrandCards';
import type { CobrandCard, ExpenseAnswer, SpendAmounts, TrackedBenefit } from './fetchCobrandCards';
import type { DescribedBenefit } from './fetchCobrandCardsBenefits';

/** A benefit as the tracker or the editors know it, or both. Where a field has two values, the editors' holds. */
export type CobrandBenefit = Partial<TrackedBenefit & DescribedBenefit>;

export interface TrackedCard extends CobrandCard, SpendAmounts {
  cardIcon: CobrandCardId;
  statementDate: string;
  benefits: CobrandBenefit[];
}

/** A tracker's answer with the contract that it was asked about. */
type TrackerOfContract = ExpenseAnswer & Pick<CobrandCard, 'contractNumber'>;

type Matching = (cardId: string, benefitCode: string) => DescribedBenefit | undefined;

/** The cards with what their trackers say; a card whose tracker has not answered is missing. */
export class CobrandCardsExpense {
  readonly cobrandCardsUpdated: TrackedCard[];

  constructor({ cards }: CobrandCards, trackers: TrackerOfContract[], getMatch: Matching) {
    this.cobrandCardsUpdated = cards.flatMap((card) => {
      // A member may hold two contracts of one card, so its code alone does not tell whose spend this is.
      const tracker = trackers.find(
        ({ cardCode, contractNumber }) => cardCode === card.cardId && contractNumber === card.contractNumber,
      );
      if (!tracker) return [];
      const { acquisitionDate: _, benefitsList, cardCode: __, isFresh: ___, ...spend } = tracker;
      const benefits = benefitsList.map((benefit) => ({
        ...benefit,
        ...getMatch(card.cardId, benefit.benefitCode),
      }));
      return { ...spend, ...card, cardIcon: card.cardId, benefits };
    });
  }
}
