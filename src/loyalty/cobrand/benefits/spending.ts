import { isSameBenefit } from '../data/benefitNames';
import type { CobrandBenefit } from '../data/CobrandCardsExpense';
import type { SpendAmounts } from '../data/fetchCobrandCards';
import { BenefitCodeAMEXLevel, BenefitCurrency } from '../data/vocabulary';

const { GOLD_6_MONTHS, GOLD_12_MONTHS, PLATINUM_6_MONTHS, PLATINUM_12_MONTHS } = BenefitCodeAMEXLevel;

/** The loyalty levels count what was spent in their own number of months. */
function windowOf({ benefitCode = '' }: CobrandBenefit): '' | '06' | '12' {
  const isOneOf = (...codes: string[]) => codes.some((code) => isSameBenefit(code, benefitCode));
  if (isOneOf(GOLD_6_MONTHS, PLATINUM_6_MONTHS)) return '06';
  return isOneOf(GOLD_12_MONTHS, PLATINUM_12_MONTHS) ? '12' : '';
}

/** How much of the goal was spent with the airline, at most 1. The service's own percentage wins. */
export function getPercentageGraphZq(
  { currencyGoal, goal = 0, percentageGraphZq }: CobrandBenefit,
  pesos: number,
  dollars: number,
): number {
  if (percentageGraphZq !== undefined) return Math.min(Math.max(percentageGraphZq, 0) / 100, 1);
  if (goal <= 0) return 0;
  return Math.min((currencyGoal === BenefitCurrency.MXN ? pesos : dollars) / goal, 1);
}

/** What was spent towards a benefit: with the card anywhere, and of that with the airline. */
export function spendingOn(benefit: CobrandBenefit, spend: SpendAmounts) {
  const window = windowOf(benefit);
  const currency = benefit.currencyGoal === BenefitCurrency.MXN ? BenefitCurrency.MXN : BenefitCurrency.USD;
  return {
    currency,
    everywhere: {
      amount: spend[`accumulatedExpense${window}${currency}`],
      percentage: benefit.percentageGraph ?? 0,
    },
    withAirline: {
      amount: spend[`accumulatedExpenseZq${window}${currency}`],
      percentage:
        100 *
        getPercentageGraphZq(
          benefit,
          spend[`accumulatedExpenseZq${window}MXN`],
          spend[`accumulatedExpenseZq${window}USD`],
        ),
    },
  };
}
