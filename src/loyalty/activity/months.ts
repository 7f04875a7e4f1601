import { localTimeAt } from '@/core/dates/airportTime';

// A month is a text "2026-03"; to be compared it is a number of months. The statement keeps the clock of Mexico City,
// wherever the member is.

const MEXICO_CITY = 'America/Mexico_City';

/** How many years a statement reaches back, to the day. */
export const YEARS_KEPT = 10;

/** How far the two ends of a period may lie apart. */
const MOST_MONTHS = 10;

const todayOf = (now: number): string => localTimeAt(now, MEXICO_CITY).slice(0, 10);

export const countOf = (month: string): number =>
  Number(month.slice(0, 4)) * 12 + Number(month.slice(5, 7)) - 1;

export const monthOf = (count: number): string =>
  `${Math.floor(count / 12)}-${String((count % 12) + 1).padStart(2, '0')}`;

export const currentMonth = (now: number): string => todayOf(now).slice(0, 7);

const lastDayOf = (month: string): number =>
  new Date(Date.UTC(Number(month.slice(0, 4)), Number(month.slice(5, 7)), 0)).getUTCDate();

/** The day on which a period of whole months begins or ends, "DD/MM/YYYY"; no later than today. */
export function formatDate(now: number, month: string, isEnd: boolean): string {
  if (month === '') return '';
  const today = Number(todayOf(now).slice(8));
  const age = countOf(currentMonth(now)) - countOf(month);
  let day = isEnd ? lastDayOf(month) : 1;
  if (isEnd && age === 0) day = today;
  if (!isEnd && age === 12 * YEARS_KEPT) day = Math.min(today, lastDayOf(month));
  return [String(day).padStart(2, '0'), month.slice(5, 7), month.slice(0, 4)].join('/');
}

/** Why a month cannot be chosen. */
export const TypeOfToastError = {
  OUT_RANGE: 'OUT_RANGE',
  LAST_MONTH: 'LASTH_MONT',
  FUTURE_MONTH: 'FUTURE_MONTH',
} as const;

export type MonthProblem = (typeof TypeOfToastError)[keyof typeof TypeOfToastError];

/** Two months, the earlier first; either may be empty. */
export interface MonthRange {
  minorRange: string;
  majorRange: string;
}

export function monthProblemOf(
  now: number,
  month: string,
  { majorRange, minorRange }: MonthRange,
): MonthProblem | undefined {
  const age = countOf(currentMonth(now)) - countOf(month);
  if (age < 0) return TypeOfToastError.FUTURE_MONTH;
  if (age > 12 * YEARS_KEPT) return TypeOfToastError.LAST_MONTH;
  const isOpen = minorRange !== '' && majorRange === '';
  const distance = Math.abs(countOf(month) - countOf(minorRange));
  return isOpen && distance > MOST_MONTHS ? TypeOfToastError.OUT_RANGE : undefined;
}

/** The first tap is the start and the second the end; an earlier second one is the new start, a third begins anew. */
export function withMonth({ majorRange, minorRange }: MonthRange, month: string): MonthRange {
  const isEnd = minorRange !== '' && majorRange === '' && month >= minorRange;
  return isEnd ? { minorRange, majorRange: month } : { minorRange: month, majorRange: '' };
}
