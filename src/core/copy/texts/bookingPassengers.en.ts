export const bookingPassengersEn = {
  BKN_REVIEW_ITINERARY_PASSENGER_TRAVELING_LIST: 'Passenger {{number}}',
  BKN_PASSENGER_INFO_TYPE_ADULT: 'Adult',
  BKN_PASSENGER_INFO_TYPE_CHILD: 'Child',
  BKN_PASSENGER_INFO_TYPE_INFANT: 'Infant',
} as const;
