import type { CopyId } from '@/core/copy/dictionary';
import type { TextColor } from '@/design-system/components/text/textColor';
import type { CobrandBenefit } from '../data/CobrandCardsExpense';
import { BenefitStatus } from '../data/vocabulary';

/** Whether the member can use a benefit now. Of those that no tracker knows, only what comes with the card is theirs. */
export function stateOfBenefit({ isSpendBenefit, status, voucherCount }: CobrandBenefit) {
  if (status === BenefitStatus.CANCELLED) return 'cancelled';
  if (status === BenefitStatus.BLOCKED || (!status && isSpendBenefit)) return 'blocked';
  return voucherCount === 0 ? 'used' : 'usable';
}

export const STATE_WORDS = {
  usable: { copyID: 'ZQR_COBRAND_READY', fontColor: 'TextSuccess' },
  used: { copyID: 'ZQR_COBRAND_BENEFIT_USED', fontColor: 'TextSeconday' },
  blocked: { copyID: 'ZQR_COBRAND_NOT_YET', fontColor: 'TextSeconday' },
  cancelled: { copyID: 'ZQR_COBRAND_TRACKER_BENEFIT_CANCELLED', fontColor: 'TextCanceled' },
} as const satisfies Record<ReturnType<typeof stateOfBenefit>, { copyID: CopyId; fontColor: TextColor }>;
