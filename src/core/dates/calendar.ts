import { momentAt } from './airportTime';
import type { DateInput } from './wallClock';
import { clockBeside, momentOf, wallClock } from './wallClock';

/** How far ahead the flight tracker can look, in days after today. */
export const MAXIMUM_SEARCH_DAYS = 3;

/** Seats of a flight can no longer be chosen this long before it leaves. */
export const SEATS_CLOSE_HOURS = 2;

const HOUR = 60 * 60_000;

/** Whole calendar days from today to the date; NaN for an unreadable one. */
const daysFromToday = (now: number, date: DateInput): number =>
  wallClock(date).startOf('day').diff(clockBeside(now, date).startOf('day'), 'day');

export const isToday = (now: number, date: DateInput): boolean => daysFromToday(now, date) === 0;
export const isTomorrow = (now: number, date: DateInput): boolean => daysFromToday(now, date) === 1;
export const isYesterday = (now: number, date: DateInput): boolean => daysFromToday(now, date) === -1;

/** The date lies on a day before today. */
export const isBeforeDateTimeByDays = (now: number, date: DateInput): boolean => daysFromToday(now, date) < 0;

/** The flight tracker can still look up this day. */
export const isBeforeMaxDays = (now: number, date: DateInput): boolean =>
  daysFromToday(now, date) <= MAXIMUM_SEARCH_DAYS;

/** The moment is still to come. A text without an offset is read in the given zone, else in the phone's. */
export const isBeforeDateTimeToNow = (now: number, dateTime: DateInput, timeZoneId?: string): boolean =>
  momentOf(dateTime, timeZoneId).isAfter(now);

interface DepartingSegment {
  departureDateTime?: string | null;
  departureAirportTimeZoneId?: string | null;
}

/** True once seats can NOT be chosen any more: callers hand it to the seat map as its error flag. */
export const isSegmentAvailableToChooseSeat = (now: number, segment: DepartingSegment): boolean =>
  !(momentAt(segment.departureDateTime, segment.departureAirportTimeZoneId) - SEATS_CLOSE_HOURS * HOUR > now);
