import { translate } from '../copy/translate';
import { TripType } from '../reservation/tripType';
import { upperFirst } from '../text/text';
import { isToday, isTomorrow, isYesterday } from './calendar';
import type { DateInput, PatternTable } from './wallClock';
import { DAY_AND_MONTH, dateLabel, inDateLanguage, localLabel, wallClock } from './wallClock';

const WITH_WEEKDAY: PatternTable = { en: 'ddd, MMM D', es: 'ddd, D MMM' };

const withYear = (pattern: string): string => `${pattern}, YYYY`;
const shortLabel = (date: DateInput): string => localLabel(date, DAY_AND_MONTH);
const shortLabelWithYear = (date: DateInput): string =>
  dateLabel(date, withYear(inDateLanguage(DAY_AND_MONTH)));

/** The dates of a flight; "One Way" (with a blank) shows the start alone. */
// Kept, though nothing uses it yet.
export function getDateOfFlight(start: DateInput, end: DateInput, trip: string): string {
  if (trip === 'One Way' || !start || !end) return shortLabelWithYear(start);
  if (Math.abs(wallClock(start).diff(wallClock(end), 'month')) >= 1) {
    return `${shortLabelWithYear(start)} - ${shortLabelWithYear(end)}`;
  }
  return `${dateLabel(start, 'D')} - ${shortLabelWithYear(end)}`;
}

/** The date of a trip on its card. */
export function formatDateMyTrips(date: DateInput, tripType: string): string {
  if (tripType === TripType.ONE_WAY) return shortLabelWithYear(date);
  return dateLabel(date, withYear(DAY_AND_MONTH.en));
}

/** The dates between which a trip takes place; what both share is written once. */
export function formatArrivalDepartureDates(
  departure: DateInput,
  arrival: DateInput,
  tripType: string,
): string {
  if (tripType === TripType.ONE_WAY) return formatDateMyTrips(departure, tripType);
  if (tripType !== TripType.ROUND_TRIP && tripType !== TripType.MULTI_CITY) return '';
  const [from, to] = [wallClock(departure), wallClock(arrival)];
  if (!from.isValid() || !to.isValid()) return shortLabelWithYear(from.isValid() ? departure : arrival);
  if (from.year() !== to.year()) return `${shortLabelWithYear(departure)} - ${shortLabelWithYear(arrival)}`;
  if (from.month() !== to.month()) return `${shortLabel(departure)} - ${shortLabelWithYear(arrival)}`;
  if (from.date() === to.date()) return shortLabelWithYear(departure);
  // The day is the first number in it.
  return shortLabelWithYear(departure).replace(/\d+/, (day) => `${day}-${to.format('D')}`);
}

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

/** The date, with "today", "tomorrow" or "yesterday" before it where that holds. */
// Kept, though nothing uses it yet.
export function formatHumanizedDate(now: number, date: DateInput): string {
  const label = dateLabel(date, 'll');
  if (isToday(now, date)) return `${translate('CKI_FLIGHTSTATUS_TODAY')}, ${label}`;
  if (isTomorrow(now, date)) return `${translate('CKI_FLIGHTSTATUS_TOMORROW')}, ${label}`;
  if (isYesterday(now, date)) return `${translate('CKI_FLIGHTSTATUS_YESTERDAY')}, ${label}`;
  return label;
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

/** The date of a disrupted departure. */
// Kept, though nothing uses it yet.
export const dateFormatAn = (date: DateInput): string => dateLabel(date, 'D MMM, YYYY');

/** The date and time of a disrupted departure. */
export const dateTimeFormatAn = (dateTime: DateInput): string => dateLabel(dateTime, 'D MMM, YYYY h:mma');

/** One of the two dates in the header of a held reservation. */
export const getDateOnHoldHeader = (date: DateInput): string =>
  localLabel(date, { en: 'MMM D, YYYY', es: 'D MMM YYYY' });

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
