import type { ByLanguage } from '../copy/languages';
import { inLanguage, LANGUAGES } from '../copy/languages';
import { BookingTripType } from '../reservation/bookingTripType';
import { upperFirst } from '../text/text';
import { dayjs } from './language';
import { dateWithin, formatDateReravoZoz } from './tripLabels';
import type { DateInput, PatternTable } from './wallClock';
import { DAY_AND_MONTH, dateLabel, localLabel, momentOf } from './wallClock';

const FLIGHT_DATE: PatternTable = { en: 'dddd, MMMM D', es: 'dddd, D [de] MMMM' };
const REFRESH: PatternTable = { en: 'MMM D, HH:mm', es: 'D MMM, HH:mm' };

/** How a date field shows its date, by language code. */
export const FlightFormat: PatternTable = { en: 'MMM D, YYYY', es: 'D MMM YYYY' };

/** Two days of one month. */
const SAME_MONTH: ByLanguage<readonly [first: string, last: string]> = {
  en: [DAY_AND_MONTH.en, 'D, YYYY'],
  es: ['D', FlightFormat.es],
};

/** Small letters in a language that writes weekdays and months with them. */
const asWritten = (label: string, languageCode: string = dayjs.locale()): string =>
  inLanguage(languageCode, LANGUAGES).hasSmallDates ? label.toLowerCase() : label;

/** A chosen date in the search form. */
export const formatDate = (date: DateInput): string => localLabel(date, FlightFormat);

/** The date over fare results; pass it through `formatedDateByLanguage`. */
export const formatFlightDateBooking = (date: DateInput): string =>
  upperFirst(asWritten(localLabel(date, FLIGHT_DATE)));

/** One of the flight tracker's date pills. */
export const formatRegular = formatDateReravoZoz;

/** One day of the seven-day fare calendar; where it begins a line, pass it through `formatedDateByLanguage`. */
export const formatSevenDayCalendar = dateWithin;

/** When a list was last brought up to date: a moment, so it shows in the phone's time. */
export const formatRefreshDate = (date: DateInput): string =>
  date ? localLabel(momentOf(date).toDate(), REFRESH) : '';

interface ItineraryDates {
  departureDate?: string | null;
  returnDate?: string | null;
}

interface Itinerary extends ItineraryDates {
  departure: string;
  arrival: string;
}

/** Route and dates in the header of the booking flow. */
export function formatItineraryHeader(
  { departure, arrival, departureDate, returnDate }: Itinerary,
  languageCode: string,
  tripType: string,
): string {
  const days = [departureDate, ...(tripType === BookingTripType.OW ? [] : [returnDate])].map((date) =>
    localLabel(date, DAY_AND_MONTH),
  );
  // Out and back on one day is one date.
  const dates = [...new Set(days)].join(' - ');
  return `${departure} - ${arrival}, ${asWritten(dates, languageCode)}`;
}

/** The dates in the search form; a round trip whose return is not chosen yet ends in " -". */
export function bookingFormatDate(
  { departureDate, returnDate }: ItineraryDates,
  tripType: string,
  languageCode: string,
): string {
  const label = (): string => {
    if (tripType === BookingTripType.OW) return formatDate(departureDate);
    if (!returnDate) return `${formatDate(departureDate)} -`;
    const shares = (pattern: string) => dateLabel(departureDate, pattern) === dateLabel(returnDate, pattern);
    if (!shares('YYYY')) return `${formatDate(departureDate)} - ${formatDate(returnDate)}`;
    if (shares('MM-DD')) return formatDate(departureDate);
    if (!shares('MM')) return `${localLabel(departureDate, DAY_AND_MONTH)} - ${formatDate(returnDate)}`;
    const [first, last] = inLanguage(languageCode, SAME_MONTH);
    return `${dateLabel(departureDate, first)} - ${dateLabel(returnDate, last)}`;
  };
  return asWritten(label(), languageCode);
}
