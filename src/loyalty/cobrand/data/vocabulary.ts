/** What a benefit of a co-brand card is given for. */
export const BenefitType = {
  ANNIVERSARY: 'ANNIVERSARY',
  BASE: 'BASE',
  LIFETIME: 'LIFETIME',
  SPEND: 'SPEND',
  UNLIMITED: 'UNLIMITED',
} as const;

export type BenefitType = keyof typeof BenefitType;

export const BenefitStatus = {
  BLOCKED: 'BLOCKED',
  COMPLETED: 'COMPLETED',
  OBTAINED: 'OBTAINED',
  ACTIVE: 'ACTIVE',
  FREE: 'FREE',
  UNLIMITED: 'UNLIMITED',
  CANCELLED: 'CANCELLED',
} as const;

export type BenefitStatus = keyof typeof BenefitStatus;

/** The order in which benefits are shown. A cancelled one is not in it, and so comes before all others. */
export const BenefitOrder: readonly (BenefitStatus | undefined)[] = [
  'COMPLETED',
  'OBTAINED',
  'ACTIVE',
  'FREE',
  'UNLIMITED',
  'BLOCKED',
];

export const BenefitCurrency = { MXN: 'MXN', USD: 'USD' } as const;

/** The tracker's names for the loyalty levels that a card grants for some months. */
export const BenefitCodeAMEXLevel = {
  GOLD_6_MONTHS: 'Nivel ZQR GOLD 06 meses',
  GOLD_12_MONTHS: 'Nivel ZQR GOLD 12 meses',
  PLATINUM_6_MONTHS: 'Nivel ZQR PLATINUM 06 meses',
  PLATINUM_12_MONTHS: 'Nivel ZQR PLATINUM 12 meses',
} as const;
