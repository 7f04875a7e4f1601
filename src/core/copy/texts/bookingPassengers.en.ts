/**
 * English texts for entering who travels: passenger forms, date-of-birth alerts, the choice
 * between saved and new people, and save errors. The alerts state the age bands: infants under 2
 * for the whole trip, children 2 to 11, adults from 12. If those limits change, the wording must
 * change too. `SINGULAR_` alerts name the type that was booked, so an 11-year-old booked as an
 * adult fits `SINGULAR_ADULT`. `DESC_CHILD` instead means that no adult is left, and `DESC_INFANT`
 * that infants outnumber adults, as with two infants and one adult. The `as const` keeps the keys
 * and texts read-only for the type checker.
 */
export const bookingPassengersEn = {
  BKN_REVIEW_ITINERARY_PASSENGER_TRAVELING_LIST: 'Passenger {{number}}',
  BKN_PASSENGER_INFO_TYPE_ADULT: 'Adult',
  BKN_PASSENGER_INFO_TYPE_CHILD: 'Child',
  BKN_PASSENGER_INFO_TYPE_INFANT: 'Infant',
  BKN_PASSENGER_INFO_PLACEHOLDER_NAME: 'First name',
  BKN_PASSENGER_INFO_PLACEHOLDER_LAST_NAME: 'Last name',
  BKN_PASSENGER_INFO_PLACEHOLDER_LOYALTY_PROGRAM: 'Loyalty program',
  BKN_PASSENGER_INFO_PLACEHOLDER_LOYALTY_NUMBER: 'Member number',
  BKN_PASSENGER_INFO_HINT: 'Names must match the ID shown at the airport.',
  BKN_PASSENGER_INFO_CONTACT_HINT: 'For your tickets and any change to your flights.',
  BKN_PASSENGER_INFO_LOYALTY_SUBTITLE: 'Frequent flyer',
  BKN_PASSENGER_INFO_TRAVELER_SUBTITLE: 'Travel documents',
  BKN_PASSENGER_INFO_OPTIONAL: 'Optional',
  BKN_PASSENGER_INFO_WHEELCHAIR: 'Needs a wheelchair',
  BKN_PASSENGER_INFO_SAVE_IN_PROFILE: 'Save in my profile',
  BKN_PASSENGER_INFO_PROMOS: 'Send me offers by email',
  BKN_PASSENGER_INFO_WHATSAPP: 'Trip updates on WhatsApp',
  BKN_PASSENGER_INFO_EDIT_HEADING: 'Check the details',
  BKN_PASSENGER_INFO_SHOW_MISSING: 'Show what’s missing',
  BKN_PASSENGER_INFO_SAVE_PASSENGER_INFO: 'Save details',
  BKN_PASSENGER_INFO_DOB_ALERT_TITLE: 'Check the date of birth',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_CHILD:
    'With these dates of birth there’s no adult on the trip. Do you want to correct them?',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_INFANT:
    'With these dates of birth there are more infants than adults, and each adult can hold only one. Do you want to correct them?',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_PLURAL:
    'Some dates of birth don’t match the ages you searched for. Correct them, or search again to see the right fares.',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_ADULT:
    '{{passengerName}} is booked as an adult but will be under 12. Correct the date, or search again to see the right fare.',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_CHILD:
    '{{passengerName}} is booked as a child but won’t be between 2 and 11. Correct the date, or search again to see the right fare.',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_INFANT:
    '{{passengerName}} is booked as an infant but won’t be under 2 for the whole trip. Correct the date, or search again to see the right fare.',
  BKN_PASSENGER_INFO_DOB_ALERT_CHANGE_DOB: 'Correct the date',
  BKN_PASSENGER_INFO_DOB_ALERT_START_NEW_SEARCH: 'Search again',
  BKN_PASSENGER_INFO_DOB_ALERT_OPT_NO_NEW_SEARCH: 'No, start over',
  BKN_PASSENGER_INFO_DOB_ALERT_OPT_YES_CHANGE_DOB: 'Yes, correct them',
  BKN_PASSENGER_EXTRAS_TAKEN_OVER: '{{name}} now has the seats and extras that were for {{before}}.',
  BKN_WHO_IS_TRAVELING_TITLE: 'Passengers',
  BKN_WHO_IS_TRAVELING_HEADING: 'Who’s traveling?',
  BKN_WHO_IS_TRAVELING_HEADING_OF: 'Who’s passenger {{number}}?',
  BKN_WHO_IS_TRAVELING_TAB_SAVED: 'From my profile',
  BKN_WHO_IS_TRAVELING_TAB_NEW: 'Someone new',
  BKN_WHO_IS_TRAVELING_NEXT: 'Next passenger',
  BKN_WHO_IS_TRAVELING_NOBODY: 'Nobody to choose here',
  BKN_WHO_IS_TRAVELING_NOBODY_HINT: 'Your profile has no one else of this age. Add them as someone new.',
  BKN_WHO_IS_TRAVELING_LOAD_ERROR: 'We couldn’t load your profile',
  BKN_WHO_IS_TRAVELING_LOGIN_TITLE: 'Are you a member?',
  BKN_WHO_IS_TRAVELING_LOGIN_DESC: 'Use your saved details.',
  BKN_WHO_IS_TRAVELING_LOGIN: 'Log in',
  BKN_WHO_IS_TRAVELING_SAVE_ERROR:
    'We couldn’t save the passengers. What you entered is still here: try again.',
  BKN_WHO_IS_TRAVELING_PROFILE_ERROR: 'We couldn’t update your profile. This doesn’t affect your trip.',
  BKN_WHO_IS_TRAVELING_FFN_ASSOCIATION_ERROR_SING:
    'Saved, but we couldn’t link the member number. Check it and try again.',
  BKN_WHO_IS_TRAVELING_FFN_ASSOCIATION_ERROR_PLUR:
    'Saved, but we couldn’t link every member number. Check them and try again.',
} as const;
