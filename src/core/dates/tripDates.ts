import { translate } from '../copy/translate';
import { TripType } from '../reservation/tripType';
import { isToday, isTomorrow, isYesterday } from './calendar';
import type { DateInput } from './wallClock';
import { DAY_AND_MONTH, dateLabel, inDateLanguage, localLabel, wallClock } from './wallClock';

const withYear = (pattern: string): string => `${pattern}, YYYY`;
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
  if (from.month() !== to.month())
    return `${localLabel(departure, DAY_AND_MONTH)} - ${shortLabelWithYear(arrival)}`;
  if (from.date() === to.date()) return shortLabelWithYear(departure);
  // The day is the first number in it.
  return shortLabelWithYear(departure).replace(/\d+/, (day) => `${day}-${to.format('D')}`);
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

/** The date of a disrupted departure. */
// Kept, though nothing uses it yet.
export const dateFormatAn = (date: DateInput): string => dateLabel(date, 'D MMM, YYYY');

/** The date and time of a disrupted departure. */
export const dateTimeFormatAn = (dateTime: DateInput): string => dateLabel(dateTime, 'D MMM, YYYY h:mma');

/** One of the two dates in the header of a held reservation. */
export const getDateOnHoldHeader = (date: DateInput): string =>
  localLabel(date, { en: 'MMM D, YYYY', es: 'D MMM YYYY' });
