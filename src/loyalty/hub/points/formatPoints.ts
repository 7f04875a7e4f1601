const STEPS = [
  [1_000_000, 'm'],
  [1000, 'k'],
] as const;

/** Points in few characters: "12,3k", with a decimal comma in every language. Nothing for what is no number. */
export function formatPoints(value: number | string): string {
  const points = typeof value === 'string' ? Number.parseFloat(value.replaceAll(',', '')) : value;
  if (Number.isNaN(points)) return '';
  const [unit, letter] = STEPS.find(([least]) => points >= least) ?? [];
  if (!unit) return points.toLocaleString();
  return `${(points / unit).toFixed(points % unit === 0 ? 0 : 1).replace('.', ',')}${letter}`;
}
