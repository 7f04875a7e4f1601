/** The free extras that a member can use on a trip. */
export const RedemptionBenefit = { BAG: 'BAG', SEAT: 'SEAT' } as const;

export type RedemptionBenefit = keyof typeof RedemptionBenefit;

/** The free extra that the content names, in small or capital letters; nothing for any other text. */
export function redemptionBenefitOf(type?: string | null): RedemptionBenefit | undefined {
  const name = type?.toUpperCase() ?? '';
  return Object.hasOwn(RedemptionBenefit, name) ? (name as RedemptionBenefit) : undefined;
}
