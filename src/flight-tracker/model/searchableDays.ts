import { MAXIMUM_SEARCH_DAYS } from '@/core/dates/calendar';
import type { DateInput } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';

/** The day so many days after a date, as a query carries it. */
export const dayAfter = (date: DateInput, days: number): string =>
  wallClock(date).add(days, 'day').format('YYYY-MM-DD');

// The days that the tracker can look up. An app may be resumed days after it was started.
export const today = (now: number): string => dayAfter(now, 0);
export const minimumDate = (now: number): string => dayAfter(now, -1);
export const maximumDate = (now: number): string => dayAfter(now, MAXIMUM_SEARCH_DAYS);
