import type { tierBenefitsEn } from './tierBenefits.en';

export const tierBenefitsEs: Record<keyof typeof tierBenefitsEn, string> = {};
