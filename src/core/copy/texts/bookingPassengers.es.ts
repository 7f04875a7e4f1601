import type { bookingPassengersEn } from './bookingPassengers.en';

export const bookingPassengersEs: Record<keyof typeof bookingPassengersEn, string> = {
  BKN_REVIEW_ITINERARY_PASSENGER_TRAVELING_LIST: 'Pasajero {{number}}',
  BKN_PASSENGER_INFO_TYPE_ADULT: 'Adulto',
  BKN_PASSENGER_INFO_TYPE_CHILD: 'Menor',
  BKN_PASSENGER_INFO_TYPE_INFANT: 'Infante',
};
