import type { Dayjs } from 'dayjs';
import type { DateInput } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';

export interface DateLimits {
  minimumDate?: DateInput;
  maximumDate?: DateInput;
}

/** The days that a picker offers, both included. */
export interface DateRange {
  first: Dayjs;
  last: Dayjs;
}

/** Without limits: from the oldest traveller's birth to the expiry of the newest document. */
const YEARS_BACK = 100;
const YEARS_AHEAD = 20;

const dayOr = (date: DateInput, otherwise: Dayjs): Dayjs => {
  const day = wallClock(date);
  return (day.isValid() ? day : otherwise).startOf('day');
};

export function rangeOf(now: number, { minimumDate, maximumDate }: DateLimits): DateRange {
  const today = wallClock(now);
  return {
    first: dayOr(minimumDate, today.subtract(YEARS_BACK, 'year')),
    last: dayOr(maximumDate, today.add(YEARS_AHEAD, 'year')),
  };
}

/** The day of the range that is nearest to the date. */
export function within({ first, last }: DateRange, date: Dayjs): Dayjs {
  if (date.isBefore(first)) return first;
  return date.isAfter(last) ? last : date.startOf('day');
}

/** Whether any of the date's day, month or year lies in the range. */
export const touches = ({ first, last }: DateRange, date: Dayjs, unit: 'day' | 'month' | 'year'): boolean =>
  !date.isBefore(first, unit) && !date.isAfter(last, unit);
