/**
 * English texts for a trip the airline has disrupted: the banner, the check whether it may be
 * changed, and the question about a slightly moved flight. The banner has separate titles for a
 * canceled, earlier or delayed flight. Two results of accepting a new time must stay apart:
 * `IROPS_BEST_MATCH_MODAL_ERROR_SERVICE` says it was not confirmed and invites another try, while
 * `IROPS_CONFIRMED_NOT_RELOADED` says it was confirmed and only the displayed trip lags behind.
 * Several texts promise another flight at no cost, so they fit only changes that really are free.
 */
export const disruptionEn = {
  // The banner of a disrupted trip
  IROPS_REVIEW_OPTIONS: 'See my options',
  IROPS_CONFIRM_CHANGE: 'Accept the new time',
  IROPS_AFFECTED_HEADER: 'Your flight is affected',
  IROPS_AFFECTED_CONTENT: 'You can choose another flight at no cost.',
  IROPS_POLICY_HEADER: 'You can change your trip',
  IROPS_IROPS_POLICY: 'Because of the conditions at your airport, you can choose another flight at no cost.',
  IROPS_HOME_CANCELLATION_TITLE: 'Your flight is canceled',
  IROPS_CANCELLATION_DISCLAIMER_BODY: 'We’re sorry. Choose another flight at no cost, or ask for a refund.',
  IROPS_HOME_ACTION_REQUIRED: 'We need your answer',
  IROPS_HOME_EARLY_TITLE: 'Your flight leaves earlier',
  IROPS_HOME_DELAY_TITLE: 'Your flight is delayed',
  IROPS_CANCELLATION_DISCLAIMER: 'If the change doesn’t work for you, choose another flight at no cost.',
  IROPS_DENIED_BODY: 'We’re sorry. Choose another flight at no cost, or ask for a refund.',
  IROPS_RECOGNITION_DISCLAIMER_TWO:
    '{{flightDeparture}} – {{flightDestination}} now leaves at {{departureTime}} on {{date}}.',
  IROPS_BEST_MATCH_MODAL_ERROR_SERVICE: 'We couldn’t confirm your new time. Try again.',
  IROPS_CONFIRMED_NOT_RELOADED: 'Your new time is confirmed. Your trip will show it shortly.',

  // Whether a trip may be changed
  IROPS_NOT_CHANGEABLE_TITLE: 'You can’t change this trip in the app',
  IROPS_ELIGIBILITY_FAILED: 'We couldn’t check whether your trip can be changed. Try again.',

  // The flight that the airline offers
  IROPS_CONFIRMATION_HEADER: 'Flight change',
  IROPS_CONTACT_BUTTON: 'Contact us',

  // The chosen flight before it is booked

  // A slightly moved flight, asked about over Home
  IROPS_BEST_MATCH_MODAL_MESSAGE_APOLOGIZE:
    'We’re sorry. Your seat, your bags and your extras stay as they are.',
  IROPS_BEST_MATCH_MODAL_HEADER: 'Your flight now',
  IROPS_UNABLE_FLIGHTS: 'We can’t show your flight right now.',
  IROPS_BEST_MATCH_MODAL_BOTON_CONFIRM: 'Accept the new time',
  IROPS_BEST_MATCH_MODAL_BOTON_CLOSE: 'Decide later',
} as const;
