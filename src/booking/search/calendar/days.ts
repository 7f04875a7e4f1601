import { wallClock } from '@/core/dates/wallClock';

// Days are texts, "2027-05-10": they compare as they are and mean the same in every time zone.

const DAY_PATTERN = 'YYYY-MM-DD';
const DAYS_AHEAD = 329;

/** Today by the phone's calendar. */
export const todayAt = (now: number): string => wallClock(now).format(DAY_PATTERN);

export interface MonthItem {
  /** "2027-05" */
  key: string;
  days: number;
  /** Empty cells before the first day; weeks begin on Sunday in both of the airline's languages. */
  blanks: number;
}

/** The first and the last day on which a flight is sold, and the months that the calendar shows. */
export function bookableFrom(today: string) {
  const first = wallClock(today);
  const last = first.add(DAYS_AHEAD, 'day');
  const length = first.date() > 6 && last.date() < last.daysInMonth() ? 12 : 11;
  const months = Array.from({ length }, (_none, index): MonthItem => {
    const month = first.date(1).add(index, 'month');
    return { key: month.format('YYYY-MM'), days: month.daysInMonth(), blanks: month.day() };
  });
  return { minDate: today, maxDate: last.format(DAY_PATTERN), months };
}

/** Empty where no day is chosen. */
export interface SelectedDates {
  startDate: string;
  endDate: string;
}

export const NO_DATES: SelectedDates = { startDate: '', endDate: '' };

/** The selection after a tap on a day. The two ends of a range may be tapped in either order. */
export function withDay(
  { endDate, startDate }: SelectedDates,
  day: string,
  hasDateRange: boolean,
): SelectedDates {
  if (!hasDateRange || !startDate || endDate) return { startDate: day, endDate: '' };
  return day < startDate ? { startDate: day, endDate: startDate } : { startDate, endDate: day };
}
