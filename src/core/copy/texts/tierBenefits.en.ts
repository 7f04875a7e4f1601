export const tierBenefitsEn = {} as const;
