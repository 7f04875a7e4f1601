/** Adds amounts of money or points, rounded to cents so that what cancels out gives 0. A missing one counts as 0. */
export const addAmounts = (amounts: readonly (number | undefined)[]): number =>
  Math.round(amounts.reduce<number>((sum, amount) => sum + (amount ?? 0), 0) * 100) / 100;

/** An amount in equal parts; the first takes the odd cents. */
export function sharesOf(total: number, count: number): number[] {
  const share = Math.floor((total * 100) / count) / 100;
  const odd = addAmounts([total, -share * count]);
  return Array.from({ length: count }, (_, index) => (index === 0 ? addAmounts([share, odd]) : share));
}
