/*
 * Checks a search form for contradictions and returns at most one copy id per field. An empty
 * result does not mean the form is complete, since blank fields are mostly passed over.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import type { SearchForm } from '../../model/searchForm';
import { routeOf } from '../../model/searchForm';

type Problems = Partial<Record<'airports' | 'dates' | 'passengers', CopyId>>;

/** What is filled in and still cannot be searched, by the field that says so. */
export function problemsOf(today: string, search: SearchForm): Problems {
  const { arrival, departure, departureDate, returnDate } = routeOf(search);
  const problems: Problems = {};
  if (departure && departure === arrival) problems.airports = 'BKN_SEARCHFLIGHTS_ERROR_SAME_AIRPORT';
  // Dates compare as text, so an empty return sorts before a filled departure and gets the message
  // for a missing return.
  if (search.tripType === BookingTripType.RT && returnDate < departureDate)
    problems.dates = returnDate
      ? 'BKN_SEARCHFLIGHTS_ERROR_RETURN_BEFORE'
      : 'BKN_SEARCHFLIGHTS_ERROR_NO_RETURN';
  // Runs after the return check on purpose: a past departure replaces its message.
  if (departureDate && departureDate < today) problems.dates = 'BKN_SEARCHFLIGHTS_ERROR_PAST_DATE';
  if (search.passengers.adults < 1) problems.passengers = 'BKN_SEARCHFLIGHTS_ERROR_NO_ADULT';
  return problems;
}
