import { DefaultValues } from './vocabulary';

/** Each value once, in the order of its first appearance. */
export const distinct = <Value>(values: readonly Value[]): Value[] => [...new Set(values)];

export const orNA = (text: string | null | undefined): string => text || DefaultValues.NA;

/** To the nearest whole number, halves away from zero. */
export const roundHalfAway = (value: number): number => Math.sign(value) * Math.round(Math.abs(value));

/** The airports of a route run together; the other direction gives the same text. */
export const sortStrings = (first: string, second: string): string => [first, second].sort().join('');

const BUCKETS = [120, 90, 50, 28, 21, 14, 7, 3, 0];

/** How long before its departure a flight is bought, in the steps that revenue reports know. */
export const advancePurchase = (days: number): number | string | undefined =>
  days >= 150 ? '150+' : BUCKETS.find((bucket) => days >= bucket);
