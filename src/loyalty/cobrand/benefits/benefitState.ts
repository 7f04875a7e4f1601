import type { CobrandBenefit } from '../data/CobrandCardsExpense';
import { BenefitStatus } from '../data/vocabulary';

/** Whether the member can use a benefit now. One that no tracker knows comes with the card. */
export function stateOfBenefit({ status, voucherCount }: CobrandBenefit) {
  if (status === BenefitStatus.CANCELLED) return 'cancelled';
  if (status === BenefitStatus.BLOCKED) return 'blocked';
  return voucherCount === 0 ? 'used' : 'usable';
}
