/** Adds amounts of money or points, rounded to cents so that what cancels out gives 0. A missing one counts as 0. */
export const addAmounts = (amounts: readonly (number | undefined)[]): number =>
  Math.round(amounts.reduce<number>((sum, amount) => sum + (amount ?? 0), 0) * 100) / 100;
