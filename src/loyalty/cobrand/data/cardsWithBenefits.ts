import type { CobrandCardId } from '@/member/card/cobrands';
import type { CobrandBenefit, TrackedCard } from './CobrandCardsExpense';
import type { CobrandCard, SpendAmounts } from './fetchCobrandCards';
import { NOTHING_SPENT } from './fetchCobrandCards';
import type { BenefitTexts } from './useCobrandCardBenefitsUIModel';
import { BenefitOrder } from './vocabulary';

/** A card of the member with all that a screen tells of it. */
export interface CobrandCardRecord extends CobrandCard, SpendAmounts {
  cardIcon: CobrandCardId;
  /** Absent while the card shows no data of its tracker. */
  statementDate?: string;
  /** In the order to show them. */
  benefits: CobrandBenefit[];
  /** The benefits that come with the card for as long as the member holds it. */
  benefitsLifetime: CobrandBenefit[];
  /** The benefits that are earned by spending. */
  benefitsList: CobrandBenefit[];
}

type Texts = Pick<BenefitTexts, 'getBenefitsByCobrandCardId' | 'getCobrandCardBenefitsWithExclusion'>;

const rankOf = ({ status }: CobrandBenefit): number => BenefitOrder.indexOf(status);

/** Of a benefit in a state that the app does not know nothing true can be told. */
const isKnown = ({ status, type }: CobrandBenefit): boolean => status !== undefined && type !== undefined;

const isOver = ({ daysLeft, status }: CobrandBenefit): boolean => status === 'BLOCKED' && daysLeft === 0;

const basicOf = (benefits: CobrandBenefit[]) => benefits.filter(({ isBasicBenefit }) => isBasicBenefit);

/** Joins a card with what its tracker says, if that has answered. */
export function cardWithBenefits(
  card: CobrandCard,
  tracked: TrackedCard | undefined,
  texts: Texts,
): CobrandCardRecord {
  const { cardId } = card;
  if (!tracked?.benefits.length) {
    const benefits = texts.getBenefitsByCobrandCardId(cardId);
    return {
      ...NOTHING_SPENT,
      ...card,
      cardIcon: cardId,
      benefits,
      benefitsLifetime: basicOf(benefits),
      benefitsList: [],
    };
  }
  // Also benefits that are not shown count as named by the tracker, or the editors' texts would bring them back.
  const named = tracked.benefits.map(({ benefitCode = '' }) => benefitCode);
  const benefits = [
    ...tracked.benefits
      .filter((benefit) => isKnown(benefit) && !isOver(benefit))
      .sort((one, other) => rankOf(one) - rankOf(other)),
    ...texts.getCobrandCardBenefitsWithExclusion(cardId, named),
  ];
  return {
    ...tracked,
    benefits,
    benefitsLifetime: basicOf(benefits),
    benefitsList: benefits.filter(({ isSpendBenefit }) => isSpendBenefit),
  };
}
