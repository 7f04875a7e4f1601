import type { DateInput } from './wallClock';
import { wallClock } from './wallClock';

const DAY_PATTERN = 'YYYY-MM-DD';

/** Requests never carry the date library's words for an unreadable date. */
const requestText = (date: DateInput, pattern: string): string => {
  const read = wallClock(date);
  return read.isValid() ? read.format(pattern) : '';
};

/** The day, as query parameters carry it. */
export const formatDateToQueryString = (date: DateInput): string => requestText(date, DAY_PATTERN);

/** The departure as the reservation system writes it: the airport's own time, without an offset. */
export const formatToRequestUTC = (dateTime: DateInput): string =>
  requestText(dateTime, 'YYYY-MM-DDTHH:mm:ss');

/** A date typed as day/month/year, in the form of request bodies. */
export const formatToBodyRequest = (date: DateInput): string => requestText(date, DAY_PATTERN);

/** The date exists, and has the form of request bodies already. */
export const isValidDateFromApi = (date?: string | null): boolean =>
  Boolean(date) && requestText(date, DAY_PATTERN) === date;

/**
 * A birth date in the one form in which two of them are compared. It is a calendar day: a `Date` made from one
 * holds it in UTC, whatever the phone's zone.
 */
export const dateFormatAnUTCModel = (date: DateInput): string =>
  date instanceof Date && !Number.isNaN(date.getTime())
    ? date.toISOString().slice(0, DAY_PATTERN.length)
    : requestText(date, DAY_PATTERN);

const TWELVE_HOURS = /^\s*(\d{1,2}):(\d{2})(?::\d{2})?\s*([ap])\.?\s?m\.?\s*$/i;

/** "9:05 PM" as "21:05"; any other text stays as it is. */
export function convertTo24(time?: string | null): string {
  const [, hour, minute, half] = TWELVE_HOURS.exec(time ?? '') ?? [];
  if (!hour || !half) return (time ?? '').trim();
  const afternoon = half.toLowerCase() === 'p' ? 12 : 0;
  return `${String((Number(hour) % 12) + afternoon).padStart(2, '0')}:${minute}`;
}
