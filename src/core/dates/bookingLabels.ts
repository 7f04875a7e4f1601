import { BookingTripType } from '../reservation/bookingTripType';
import { upperFirst } from '../text/text';
import { formatDateReravoZoz } from './tripLabels';
import type { DateInput, PatternTable } from './wallClock';
import { DAY_AND_MONTH, dateLabel, isSpanish, localLabel, momentOf } from './wallClock';

const FLIGHT_DATE: PatternTable = { en: 'dddd, MMMM D', es: 'dddd, D [de] MMMM' };
const REFRESH: PatternTable = { en: 'MMM D, HH:mm', es: 'D MMM, HH:mm' };

/** How a date field shows its date, by language code. */
export const FlightFormat: PatternTable = { en: 'MMM D, YYYY', es: 'D MMM, YYYY' };

/** Spanish writes weekdays and months small. */
const inSpanishSmall = (label: string): string => (isSpanish() ? label.toLowerCase() : label);

/** A chosen date in the search form. */
export const formatDate = (date: DateInput): string => localLabel(date, FlightFormat);

/** The date over fare results; pass it through `formatedDateByLanguage`. */
export const formatFlightDateBooking = (date: DateInput): string =>
  upperFirst(inSpanishSmall(localLabel(date, FLIGHT_DATE)));

/** One of the flight tracker's date pills. */
export const formatRegular = formatDateReravoZoz;

/** One day of the seven-day fare calendar; pass it through `formatedDateByLanguage`. */
export const formatSevenDayCalendar = (date: DateInput): string => inSpanishSmall(formatRegular(date));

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
  const dates = [departureDate, ...(tripType === BookingTripType.OW ? [] : [returnDate])]
    .map((date) => localLabel(date, DAY_AND_MONTH))
    .join(' - ');
  return `${departure} - ${arrival}, ${languageCode === 'es' ? dates.toLowerCase() : dates}`;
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
    if (!shares('MM')) return `${localLabel(departureDate, DAY_AND_MONTH)} - ${formatDate(returnDate)}`;
    return languageCode === 'en'
      ? `${localLabel(departureDate, DAY_AND_MONTH)} - ${dateLabel(returnDate, 'D, YYYY')}`
      : `${dateLabel(departureDate, 'D')} - ${formatDate(returnDate)}`;
  };
  return languageCode === 'es' ? label().toLowerCase() : label();
}
