/**
 * English texts for following flights: picking a date, an airport or an airline, searching,
 * keeping a watch list and viewing one flight on a map. The watched flights are counted as a label
 * and a number, so 'Flights you’re watching: 1' and the same with 3 both read well without a
 * plural form. Two texts own up to old data: NOT_UPDATED speaks for the list and
 * FLIGHT_NOT_UPDATED for a single flight. The share message ends in a colon, so something has to
 * follow it. Its placeholders mix {{origen}} with {{destination}}, and the caller must use exactly
 * those names.
 */
export const trackerEn = {
  // The date picker
  GENERAL_DATE_CHOOSE_MONTH: 'Month: {{shown}}',
  GENERAL_DATE_CHOOSE_YEAR: 'Year: {{shown}}',
  GENERAL_DATE_NEXT_MONTH: 'Next month',
  GENERAL_DATE_PREVIOUS_MONTH: 'Previous month',

  // A refresh that the traveller asked for

  // The pickers of airports and carriers
  CKI_FLIGHTSTATUS_AIRPORT: 'Airport',
  CKI_FLIGHTSTATUS_ARRIVAL: 'Arrival',
  CKI_FLIGHTSTATUS_DEPARTURE: 'Departure',
  CKI_FLIGHT_STATUS_ALL_ATOS: 'All airports',
  CKI_FLIGHT_STATUS_NEARBY_ATO: 'Near you',
  CKI_FLIGHT_STATUS_NO_ATOS: 'We couldn’t find that airport. Try its city or its code.',
  CKI_FLIGHT_STATUS_SEARCH_ATO: 'City, country or code',
  CKI_FLIGHTSTATUS_AIRLINE: 'Airline',
  CKI_FLIGHTSTATUS_ANY_AIRLINE: 'Any airline',
  GENERAL_CARRIERS_NONE: 'None',
  GENERAL_CARRIERS_PARTNERS: 'Partner airlines',

  // The search for a flight
  CKI_FLIGHTSTATUS_TRACK_FLIGHTS: 'Search',
  CKI_FLIGHTSTATUS_WATCHLIST: 'Watch list',
  CKI_FLIGHTSTATUS_QUESTION: 'Which flight are you looking for?',
  CKI_FLIGHTSTATUS_ROUTE: 'Route',
  CKI_FLIGHTSTATUS_FLIGHT_N: 'Flight number',
  CKI_FLIGHTSTATUS_FINDING_AIRPORT: 'Finding the nearest airport…',
  CKI_FLIGHTSTATUS_SWAP: 'Swap departure and arrival',
  CKI_FLIGHTSTATUS_SEARCH_FLIGHTS: 'Search flights',
  CKI_FLIGHTSTATUS_WE_ARE_SORRY: 'We’re sorry',
  CKI_FLIGHTSTATUS_FLIGHT_NO_TRACKED: 'We have no flight to show for this search',
  CKI_FLIGHTSTATUS_REFRESH: 'Update',
  CKI_FLIGHTSTATUS_DETAILS: 'Details',
  CKI_FLIGHTSTATUS_T: 'T',

  // The watch list
  CKI_FLIGHTSTATUS_CURRENTLY: 'Flights you’re watching: {{numberOfFlights}}',
  CKI_FLIGHTSTATUS_NOT_WATCHING: 'You aren’t watching any flights',
  CKI_FLIGHTSTATUS_STATUS_NEXT_TRIPS:
    'Add a flight to keep an eye on it. Those of your trips show up here by themselves.',
  CKI_FLIGHTSTATUS_NOT_UPDATED: 'We couldn’t update every flight. You’re seeing the last we heard.',
  CKI_FLIGHTSTATUS_ADD_WATCHLIST: 'Add to watch list',
  CKI_FLIGHTSTATUS_REMOVE_FROM_LIST: 'Remove from list',
  CKI_FLIGHTSTATUS_WATCHLIST_ADDED: 'This flight is on your watch list',
  CKI_FLIGHTSTATUS_WATCHLIST_REMOVED: 'This flight is no longer on your watch list',
  ZQR_ENTRYPOINTS_FLIGHTLOG: 'Log in to see your flights',

  // One flight on the map
  CKI_FLIGHTSTATUS_FLIGHT_DETAILS: 'Flight details',
  CKI_FLIGHTSTATUS_FROM_TO: '{{from}} to {{to}}',
  CKI_FLIGHTSTATUS_MAP: 'Map of the route from {{from}} to {{to}}',
  CKI_FLIGHTSTATUS_MAP_NOT_AVAILABLE: 'The map isn’t available for this flight',
  CKI_FLIGHTSTATUS_FLIGHT_NOT_UPDATED: 'We couldn’t update this flight. You’re seeing the last we heard.',
  CKI_FLIGHTSTATUS_BOARDING: 'Boarding',
  CKI_FLIGHTSTATUS_GATE: 'Gate',
  CKI_FLIGHTSTATUS_TERMINAL: 'Terminal',
  CKI_FLIGHTSTATUS_AIRCRAFT: 'Aircraft',
  CKI_FLIGHTSTATUS_TAIL_NO: 'Registration',
  CKI_FLIGHTSTATUS_OPERATED_BY: 'Operated by',
  CKI_FLIGHTSTATUS_TRACK_PREVIOUS: 'See its previous flight',
  CKI_FLIGHTSTATUS_NOTIFICATIONS: 'Notification settings',
  CKI_FLIGHTSTATUS_ON_WEBSITE: 'See on our website',
  CKI_FLIGHTSTATUS_SHARE: 'Share this flight',
  CKI_FLIGHTSTATUS_TEXT_COPIED: 'Flight copied. Paste it into a message to share it.',
  CKI_FLIGHTSTATUS_REASON_CANCELLED: 'This flight has been canceled and requires assistance.',
  CKI_FLIGHTSTATUS_REASON_DELAYED: 'This flight has been delayed and requires assistance.',
  CKI_SHARE_EXPERIENCE_MESSAGE_TRIP_DETAILS:
    'Follow flight {{flightnumber}} from {{origen}} to {{destination}} on {{date}}:',
} as const;
