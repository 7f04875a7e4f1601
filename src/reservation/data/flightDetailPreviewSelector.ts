/*
 * Boils a reservation down to what lists and cards show: its ends, its dates as text, and whether
 * check-in is open at the given moment. A plain reservation is wrapped in a FlightDetail first,
 * and both the preview and the card read from that one model.
 */
import { formatArrivalDepartureDates } from '@/core/dates/tripDates';
import type { DateInput } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';
import { TripType } from '@/core/reservation/tripType';
import { FlightDetail } from '../model/FlightDetail';
import type { ReservationInput } from '../model/ReservationModel';

/** "Mar 05", in English whatever the app speaks. */
export function formatDate(date: DateInput): string {
  // A date that cannot be read gives an empty string, so no "Invalid date" reaches the screen.
  const day = wallClock(date);
  return day.isValid() ? day.locale('en').format('MMM DD') : '';
}

/**
 * A one-way trip shows one date, as in "Mar 05"; a round trip or one of several cities shows two,
 * as in "Mar 05 - Mar 12". Any other type shows none.
 */
function datesOf(tripType: string, departure: string, arrival: string): string {
  if (tripType === TripType.ONE_WAY) return formatDate(departure);
  if (tripType !== TripType.ROUND_TRIP && tripType !== TripType.MULTI_CITY) return '';
  return `${formatDate(departure)} - ${formatDate(arrival)}`;
}

/** What the card of a trip shows: the first journey, and the departure of the last one as the end of the trip. */
function cardOf(trip: FlightDetail) {
  const first = trip.getFirstLeg();
  if (!first) return undefined;
  const departureDateTime = first.getFirstSegment()?.departureDateTime ?? '';
  // With a single leg the last one is also the first, and both times are the same.
  const arrivalDateTime = trip.getLastLeg()?.getFirstSegment()?.departureDateTime ?? '';
  return {
    departureAirport: first.getFirstSegment()?.departureAirport ?? '',
    departureDateTime,
    arrivalAirport: first.getLastSegment()?.arrivalAirport ?? '',
    arrivalDateTime,
    corporateType: trip.getCorporateType(),
    dataTime: formatArrivalDepartureDates(departureDateTime, arrivalDateTime, trip.tripType),
    reservationCode: trip.reservationCode,
  };
}

/** A reservation in short. */
export function flightDetailPreviewSelector(
  now: number,
  reservation?: ReservationInput | FlightDetail | null,
) {
  // A model that is passed in is used as it is, which saves building it again.
  const trip = reservation instanceof FlightDetail ? reservation : new FlightDetail(reservation);
  const { lastName, passengerNumbers, reservationCode, tripType, typeReservation } = trip;
  const { departureAirportPreview, departureDateTimePreview } = trip.getInfoDeparture();
  const { arrivalAirportPreview, arrivalDateTimePreview } = trip.getInfoArrival();
  return {
    reservationCode,
    lastName,
    passengerNumbers,
    tripType,
    typeReservation,
    departureAirportPreview,
    departureDateTimePreview,
    arrivalAirportPreview,
    arrivalDateTimePreview,
    isCheckinAvailable: trip.legExistWithCheckinWindow(now),
    dataTime: datesOf(tripType, departureDateTimePreview, arrivalDateTimePreview),
    // A function, so the card is worked out only when somebody calls for it.
    myTripCardData: () => cardOf(trip),
  };
}
