export const disruptionEn = {
  // The banner of a disrupted trip
  IROPS_REVIEW_OPTIONS: 'See your options',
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
  IROPS_CANCELLATION_DISCLAIMER: 'If the new time doesn’t work for you, choose another flight at no cost.',
  IROPS_DENIED_TITLE: 'You couldn’t board',
  IROPS_DENIED_BODY: 'We’re sorry. Choose another flight at no cost, or ask for a refund.',
  IROPS_RECOGNITION_DISCLAIMER_TWO:
    '{{flightDeparture}}–{{flightDestination}} now leaves at {{departureTime}} on {{date}}.',
  IROPS_CONFIRM_FAILED: 'We couldn’t confirm your new time. Try again.',
  IROPS_CONFIRMED_NOT_RELOADED: 'Your new time is confirmed. Your trip will show it shortly.',

  // Whether a trip may be changed
  IROPS_NOT_CHANGEABLE_TITLE: 'You can’t change this trip in the app',
  IROPS_ELIGIBILITY_FAILED: 'We couldn’t check whether your trip can be changed. Try again.',
} as const;
