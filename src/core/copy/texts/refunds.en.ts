export const refundsEn = {
  IROPS_MODAL_CHECKIN_TITLE: 'Undo your check-in?',
  IROPS_MODAL_CHECKIN_BODY:
    'You’re checked in, so we have to undo that before anything can change. Your boarding passes will stop working.',
  IROPS_MODAL_CHECKIN_CONTINUE: 'Continue',
  IROPS_MODAL_CHECKIN_FAILED_TITLE: 'We couldn’t undo your check-in',
  IROPS_MODAL_CHECKIN_FAILED_BODY: 'Your flights haven’t changed. Please try again.',
  IROPS_TRANSITIONS_LESS_THIRTY_SECONDS: 'One moment…',
  IROPS_TRANSITIONS_MORE_THIRTY_SECONDS: 'This is taking longer than usual. Please stay on this screen.',

  // Why a trip can’t be changed in the app: with a way to reach us beside it, and alone
  IROPS_NON_ELIGIBLE_CONTACT: 'Contact us',
  IROPS_NON_ELIGIBLE_VORT_CTA: 'Contact us',
  IROPS_NON_ELIGIBLE_OTHER_AIRLINE_CTA: 'Contact us',
  IROPS_NON_ELIGIBLE_GENERIC: 'This trip can’t be changed in the app. Our team can help you.',
  IROPS_NON_ELIGIBLE_MINUTES:
    'Your flight leaves too soon to change it here. Contact us now and we’ll help you.',
  IROPS_NON_ELIGIBLE_MINUTES_MESSAGE: 'Your flight leaves too soon to change it here.',
  IROPS_NON_ELIGIBLE_MULTICITY:
    'Multi-city trips can’t be changed in the app. Contact us and we’ll do it for you.',
  IROPS_NON_ELIGIBLE_MULTICITY_MESSAGE: 'Multi-city trips can’t be changed in the app.',
  IROPS_NON_ELIGIBLE_UNMR:
    'A child is flying alone on this trip, so we change it together with you. Please contact us.',
  IROPS_NON_ELIGIBLE_UNMR_MESSAGE: 'A child is flying alone on this trip, so it can’t be changed in the app.',
  IROPS_NON_ELIGIBLE_PETS: 'A pet is flying with you. Contact us and we’ll find a flight for you both.',
  IROPS_NON_ELIGIBLE_PETS_MESSAGE: 'Trips with a pet can’t be changed in the app.',
  IROPS_NON_ELIGIBLE_EMPLOYEE: 'Employee tickets can’t be changed in the app. Contact us and we’ll help you.',
  IROPS_NON_ELIGIBLE_EMPLOYEE_MESSAGE: 'Employee tickets can’t be changed in the app.',
  IROPS_NON_ELIGIBLE_GROUP:
    'Your group is too large to change in the app. Contact us and we’ll keep you together.',
  IROPS_NON_ELIGIBLE_GROUP_MESSAGE: 'Your group is too large to change in the app.',
  IROPS_NON_ELIGIBLE_ONHOLD: 'This trip isn’t paid yet, so it can’t be changed. Contact us if you need help.',
  IROPS_NON_ELIGIBLE_ONHOLD_MESSAGE: 'This trip isn’t paid yet, so it can’t be changed.',
  IROPS_NON_ELIGIBLE_INTERLINE:
    'Another airline flies part of this trip. Contact us and we’ll arrange the change with them.',
  IROPS_NON_ELIGIBLE_INTERLINE_MESSAGE:
    'Another airline flies part of this trip, so it can’t be changed in the app.',
  IROPS_NON_ELIGIBLE_CHECKED_BAGGAGE:
    'We already have your bags. Please see one of our agents at the airport to change your flight.',
  IROPS_NON_ELIGIBLE_LIGHT_RATE: 'Your fare doesn’t include changes. Contact us to see what we can do.',
  IROPS_NON_ELIGIBLE_LIGHT_MESSAGE: 'Your fare doesn’t include changes.',

  // Leaving the app
  IROPS_REDIRECT_TITLE: 'Continue on our website?',
  IROPS_GENERAL_DISCLAIMER_BODY: 'You’ll leave the app and continue on our website.',
  IROPS_EMPLOYEE_CORE_HEADER: 'Continue in the employee portal?',
  IROPS_EMPLOYEE_CORE_MESSAGE: 'You’ll leave the app and continue in the employee portal.',
} as const;
