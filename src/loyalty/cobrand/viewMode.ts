/** The two places of the co-brand cards: a section of the hub, under a title, or a screen of their own. */
export const CobrandBenefitsViewMode = { Hub: 'hub', Modal: 'modal' } as const;

export type CobrandBenefitsViewMode = (typeof CobrandBenefitsViewMode)[keyof typeof CobrandBenefitsViewMode];
