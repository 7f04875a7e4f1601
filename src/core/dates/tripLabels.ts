import { upperFirst } from '../text/text';
import type { DateInput, PatternTable } from './wallClock';
import { DAY_AND_MONTH, dateLabel, localLabel } from './wallClock';

const WITH_WEEKDAY: PatternTable = { en: 'ddd, MMM D', es: 'ddd, D MMM' };

const shortLabel = (date: DateInput): string => localLabel(date, DAY_AND_MONTH);

interface TimeLeft {
  time: number | null;
  unit: 'm' | 'h' | 'd' | null;
}

/** Minutes as a whole number of the largest unit that fits. */
export function getTimeLeftMinutes(minutes: unknown): TimeLeft {
  if (typeof minutes !== 'number' || !(minutes > 0)) return { time: null, unit: null };
  if (minutes < 60) return { time: Math.round(minutes), unit: 'm' };
  if (minutes <= 1439) return { time: Math.round(minutes / 60), unit: 'h' };
  if (minutes >= 1440) return { time: Math.round(minutes / 1440), unit: 'd' };
  return { time: null, unit: null };
}

/** Day and month: "Mar 5", "5 Mar". */
export function formatMonthDay(date: DateInput): string {
  const [day = '', month, ...rest] = shortLabel(date).replaceAll('.', '').split(' ');
  return month ? [day, upperFirst(month), ...rest].join(' ') : day;
}

/** The date of a leg within a line or a sentence: "Thu, Mar 5", "jue, 5 mar". */
export const dateWithin = (date: DateInput): string => localLabel(date, WITH_WEEKDAY).replaceAll('.', '');

/** The same where it begins the line, as on cards: "Jue, 5 mar". */
export const formatDateReravoZoz = (date: DateInput): string => upperFirst(dateWithin(date));

/** The time of day beside it; 24 hours, as on the boards at the airport. */
export const timeFormatReravoZoz = (dateTime: DateInput): string => dateLabel(dateTime, 'HH:mm');

/** Parts of a departure date that a text puts together in its own order: day and month, weekday, year. */
export const getDateOfDate = (date: DateInput): string => shortLabel(date);
export const getDayOfDate = (date: DateInput): string => dateLabel(date, 'dddd');
export const getYearOfDate = (date: DateInput): string => dateLabel(date, 'YYYY');

/** "2 h 30 min"; empty when there is no duration to show. */
export function timeDuration(minutes?: number | null): string {
  const total = Math.round(minutes ?? 0);
  if (!(total > 0)) return '';
  const [hours, rest] = [Math.floor(total / 60), total % 60];
  return [hours > 0 && `${hours} h`, rest > 0 && `${rest} min`].filter(Boolean).join(' ');
}
