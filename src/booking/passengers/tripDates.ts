import { BookingTripType } from '@/core/reservation/bookingTripType';
import type { SearchForm } from '../model/searchForm';
import { routeOf } from '../model/searchForm';

/** The days that a passenger's age counts on. A one-way search may still hold the return of an earlier one. */
export function datesOf(form: SearchForm): { departureDate: string; returnDate?: string } {
  const { departureDate, returnDate } = routeOf(form);
  return { departureDate, returnDate: form.tripType === BookingTripType.RT ? returnDate : undefined };
}
