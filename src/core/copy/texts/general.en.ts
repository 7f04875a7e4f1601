/**
 * Collects the English wording that is not tied to one feature: the bottom navigation, common
 * alerts and buttons, modal titles, dates, passengers and failed transfers after a rebooking. Some
 * words stand under several keys, such as 'Cancel' under three, so a new wording has to be made in
 * each. 'passengers' carries no number, so the caller puts it in front, as in '3 passengers',
 * while '1 passenger' is complete as it stands. The apostrophes are typographic ones, since a
 * straight one would end the single-quoted string.
 */
export const generalEn = {
  // The frame of the app
  GLOBAL_BOTTOM_NAV_HOME: 'Home',
  GLOBAL_BOTTOM_NAV_MYTRIPS: 'My trips',
  GLOBAL_BOTTOM_NAV_BOOKING: 'Book',
  GLOBAL_BOTTOM_NAV_PROFILE: 'Profile',
  GLOBAL_BOTTOM_NAV_MORE: 'More',
  GENERAL_ERRORWIFI_NOINTERNET: 'You’re offline',
  GENERAL_ERRORWIFI_NOINTERNETWI: 'Check your Wi-Fi or data.',

  // Alerts and buttons that many screens share
  GENERAL_ALERTS_ACCEPT: 'OK',
  GENERAL_ALERT_ERROROCCURRED: 'Something went wrong',
  GENERAL_ALERT_LEAVE_WITHOUT_SAVING: 'Leave without saving',
  GENERAL_BUTTONS_CONTINUE: 'Continue',
  GENERAL_CALL: 'Call',
  GENERAL_CANCEL: 'Cancel',
  GENERAL_CANCEL_BUTTON_CANCEL: 'Cancel',
  GENERAL_CLOSE: 'Close',
  GENERAL_CLOSE_PANEL: 'Close this panel',
  GENERAL_DONE_ALERT: 'Done',
  GENERAL_ERROR_BUTTON_CANCEL: 'Cancel',
  GENERAL_ERROR_BUTTON_TRY: 'Try again',
  GENERAL_ERROR_GENERAL_MESSAGE: 'Try again in a few minutes.',
  GENERAL_ERROR_TITLE: 'Something went wrong',
  GENERAL_LINK_OUT: 'This page opens outside the app.',

  // Titles of modal screens
  BKN_FARESELECTION_FARE_TITLE: 'Choose your fare',
  CKI_CHECK_IN_MODAL_AREA_CODE: 'Country code',
  TH_CART_REVIEW_AND_PAY: 'Review and pay',
  ZQR_REWARDS_GET_KNOW: 'See all the benefits of your level',
  ZQR_REWARDS_MY_BENEFITS: 'My benefits',
  ZQR_WALLET_COUNTRY: 'Country',

  // A seat map that cannot be shown
  TH_SEATMAP_ERROR_UNAVAILABLE: 'Seat map not available',
  TH_SEATMAP_NOT_AVAILABLE: 'Seats for this flight can’t be chosen in the app.',

  // Dates and points
  CKI_FLIGHTSTATUS_FLIGHT_DATE: 'Flight date',
  CKI_FLIGHTSTATUS_TODAY: 'Today',
  CKI_FLIGHTSTATUS_TOMORROW: 'Tomorrow',
  CKI_FLIGHTSTATUS_YESTERDAY: 'Yesterday',
  BKN_SEARCHFLIGHTS_DATES_ONEWAY: 'Departure date',
  BKN_SEARCHFLIGHTS_DATES_ROUNDTRIP: 'Departure and return dates',
  TH_PAY_POINTS_PTS: 'pts',

  // Passengers of a booking
  BKN_PASSENGER_INFO_INFO_REQUIRED: 'Information missing',
  BKN_SEARCHFLIGHTS_PAX_PASSENGERCOUNTER: '1 passenger',
  BKN_SEARCHFLIGHTS_PAX_PASSENGERS: 'passengers',
  BKN_TRIP_SUMMARY_INFO_PAX_COMPLETE: 'Complete',

  // What a rebooking could not carry over
  IROPS_REASSIGN_BAGS_UNSUCCESS_BODY:
    'The baggage you paid for hasn’t been added to your new flight. Contact us and we’ll help.',
  IROPS_REASSIGN_BAGS_UNSUCCESS_TITLE: 'We couldn’t transfer your baggage',
  IROPS_REASSIGN_EXTRAS_UNSUCCESS_BODY:
    'The extras you paid for haven’t been added to your new flight. Contact us and we’ll help.',
  IROPS_REASSIGN_EXTRAS_UNSUCCESS_TITLE: 'We couldn’t transfer your extras',
  IROPS_REASSIGN_SEATS_UNSUCCESS_BODY:
    'The seats you paid for haven’t been added to your new flight. Contact us before you pay for others.',
  IROPS_REASSIGN_SEATS_UNSUCCESS_TITLE: 'We couldn’t keep your seats',
} as const;
