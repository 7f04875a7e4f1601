/**
 * Holds the English texts for undoing a check-in, refusing a change, refunding tickets, confirming
 * new flights and showing a flexibility policy, and sets the keys for the Spanish table. Similar
 * texts differ in what they promise: CHECKIN_BODY offers checking in again, CHECKIN_LOST leaves
 * that out, and CHECKIN_CLOSED warns that the flight is lost. After a refund request, refused,
 * changed, unknown and partly done stay separate, because only some of them invite a new attempt.
 * A _plural key rewords the sentence, so one flight is 'from {{origin}} to {{destination}}' and
 * several are 'between' the two.
 */
export const refundsEn = {
  IROPS_MODAL_CHECKIN_TITLE: 'Undo your check-in?',
  IROPS_MODAL_CHECKIN_BODY:
    'We have to do that before we can change or refund your trip. Your boarding passes will stop working. If you keep your flight, check in again.',
  IROPS_MODAL_CHECKIN_LOST:
    'We have to do that before we can change or refund your trip. Your boarding passes will stop working.',
  IROPS_MODAL_CHECKIN_CLOSED:
    'Check-in for your flight has closed. If you undo yours, you can’t take that flight anymore, even if we find no other.',
  IROPS_MODAL_CHECKIN_CONTINUE: 'Undo my check-in',
  IROPS_MODAL_CHECKIN_SOME_TITLE: 'Undo the check-in of {{names}}?',
  IROPS_MODAL_CHECKIN_SOME_BODY:
    'We have to do that before the refund. Only their boarding passes will stop working.',
  IROPS_MODAL_CHECKIN_SOME_CLOSED:
    'We have to do that before the refund. Only their boarding passes will stop working. Check-in has closed, so there is no way back to that flight.',
  IROPS_MODAL_CHECKIN_SOME_CONTINUE: 'Undo this check-in',
  IROPS_MODAL_CHECKIN_FAILED_TITLE: 'We couldn’t undo your check-in',
  IROPS_MODAL_CHECKIN_FAILED_BODY:
    'Your flights haven’t changed. Try again, and check your boarding pass before you fly.',
  IROPS_TRANSITIONS_LESS_THIRTY_SECONDS: 'One moment…',
  IROPS_TRANSITIONS_MORE_THIRTY_SECONDS: 'This is taking longer than usual. Please stay on this screen.',

  // Why a trip can’t be changed in the app: with a way to reach us beside it, and alone
  IROPS_NON_ELIGIBLE_CONTACT: 'Contact us',
  IROPS_NON_ELIGIBLE_VORT_CTA: 'Contact us',
  IROPS_NON_ELIGIBLE_OTHER_AIRLINE_CTA: 'Contact us',
  IROPS_NON_ELIGIBLE_GENERIC: 'This trip can’t be changed in the app. Our team can help you.',
  IROPS_NON_ELIGIBLE_BEGUN: 'Your trip has begun, so it can’t be changed in the app.',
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

  // The way into a refund
  IROPS_BEST_MATCH_REFUND: 'Ask for a refund',
  IROPS_REFUNDS_NO_ANSWER: 'We couldn’t check whether your trip can be refunded. Try again.',
  IROPS_REFUNDS_LOG_IN_TITLE: 'Log in to get your refund',
  IROPS_REFUNDS_LOG_IN: 'We’ll bring you right back here. You can also ask for it on our website.',
  IROPS_REFUNDS_ON_WEB: 'Continue on the website',
  IROPS_REFUNDS_NOT_ELIGIBLE_TITLE: 'This trip can’t be refunded here',
  IROPS_REFUNDS_NOT_ELIGIBLE:
    'Your fare doesn’t include refunds, or your tickets have been used or refunded already. Contact us if you have questions.',

  // Whose tickets
  IROPS_REFUNDS_SELECT_TICKETS: 'Whose ticket do you want to refund?',
  IROPS_REFUNDS_APOLOGIZE: 'A refunded ticket can’t be used anymore.',
  IROPS_REFUNDS_TOAST_NON_REFUNDABLE: 'Some tickets on this trip can’t be refunded.',
  IROPS_REFUNDS_SELECT_ALL: 'Everyone',
  IROPS_REFUNDS_WITH_INFANT: 'With infant {{name}}',
  TH_PASSENGER_REFUNDED: 'Refunded',
  IROPS_REFUNDS_REFUNDED: 'Already refunded',
  IROPS_REFUNDS_NOT_REFUNDABLE: 'Can’t be refunded',
  IROPS_REFUNDS_FARE: 'Fare',
  IROPS_REFUNDS_TAXES: 'Taxes and fees',
  IROPS_REFUNDS_EXTRAS: 'Seats, bags and extras',
  IROPS_REFUNDS_PAID_WITH_POINTS: 'Points you get back',
  IROPS_REFUNDS_TOTAL: 'Refund',
  IROPS_REFUNDS_CONTINUE: 'Continue',
  IROPS_REFUNDS_CHILDREN: '{{names}} can’t fly without an adult, so you give up their ticket, too.',
  IROPS_REFUNDS_CHILDREN_plural: '{{names}} can’t fly without an adult, so you give up their tickets, too.',
  IROPS_REFUNDS_CHILDREN_STUCK:
    '{{names}} can’t fly without an adult, and we can’t refund their ticket here. Contact us and we’ll help.',
  IROPS_REFUNDS_CHILDREN_STUCK_plural:
    '{{names}} can’t fly without an adult, and we can’t refund their tickets here. Contact us and we’ll help.',
  IROPS_REFUNDS_GIVEN_UP: 'You give up this flight: {{flights}}',
  IROPS_REFUNDS_GIVEN_UP_plural: 'You give up these flights: {{flights}}',
  IROPS_REFUNDS_REBOOK_FLIGHT: 'See other flights instead',
  IROPS_REFUNDS_KEEP_TRIP: 'Keep my trip',

  // In which form
  IROPS_REFUNDS_REFUND_OPTION: 'How would you like your refund?',
  IROPS_REFUNDS_APOLOGIZE_OPTION_REFUND: 'You can’t change this afterwards.',
  IROPS_REFUNDS_RECOMMENDED: 'Worth the most',
  IROPS_REFUNDS_ZENQWALLET: 'Zenqwallet credit',
  IROPS_REFUNDS_DESCRIPTION_ZENQWALLET: 'Credit for your next flights, in your wallet right away.',
  IROPS_REFUNDS_REDEEMABLE_POINT: 'Zenqora Rewards points',
  IROPS_REFUNDS_DESCRIPTION_POINT: 'Points to redeem, in your account right away.',
  IROPS_REFUNDS_POINTS: 'points',
  IROPS_REFUNDS_ORIGINAL_PAYMENT: 'Original payment method',
  IROPS_REFUNDS_DESCRIPTION_ORIGINAL_PAYMENT: 'Your bank decides when it shows on your statement.',
  IROPS_REFUNDS_CONFIRM: 'Confirm refund',

  // What has come of it
  IROPS_CONFIRMATION_SUCCESS_HEADER: 'You’re all set, {{firstName}}',
  IROPS_REFUNDS_SENT_BACK:
    'We’ve sent your money back to your original payment method. Your bank decides when it shows on your statement.',
  IROPS_REFUNDS_PROCESSED_REFUND:
    'We’ve sent {{price}} back to your original payment method. Your bank decides when it shows on your statement.',
  IROPS_REFUNDS_PRICES_REFUND: 'We’ve added {{price}} to your Zenqwallet.',
  IROPS_REFUNDS_DESCRIPTION_POINTS: 'We’ve added {{points}} points to your account.',
  IROPS_BONUS_CARD: 'Card ending in {{number}}',
  IROPS_REWARDS_BALANCE: 'Your balance: {{balance}} points',
  IROPS_REFUNDS_BOOK_NOW: 'Book a flight',
  IROPS_REFUNDS_DONE: 'Done',
  IROPS_CTA_BUTTON_CHECK: 'See my trip',
  IROPS_CTA_BUTTON_VIEW: 'See my points',
  IROPS_REFUNDS_REFUSED_TITLE: 'Your refund didn’t go through',
  IROPS_REFUNDS_REFUSED:
    'The tickets you chose weren’t refunded this time. They’re still valid, unless they were refunded before. Try again, or contact us.',
  IROPS_REFUNDS_OTHER_WAY: 'Choose another way',
  IROPS_REFUNDS_CHANGED_TITLE: 'Your refund has changed',
  IROPS_REFUNDS_CHANGED: 'We haven’t sent this refund. See what you’d get now before you confirm.',
  IROPS_REFUNDS_SEE_CHANGE: 'See my refund',
  IROPS_REFUNDS_UNKNOWN_TITLE: 'We don’t know yet if your refund went through',
  IROPS_REFUNDS_UNKNOWN:
    'We sent your request and got no clear answer. You don’t need to ask again: check here what has happened.',
  IROPS_REFUNDS_NOT_SHOWN:
    'Your trip doesn’t show a refund yet. That can take a few minutes. If you try again, we’ll check first.',
  IROPS_REFUNDS_PARTLY_TITLE: 'Your trip shows only part of your refund',
  IROPS_REFUNDS_PARTLY: 'Refunded: {{done}}. Not refunded yet: {{open}}. Contact us and we’ll help.',
  IROPS_REFUNDS_PARTLY_CHILDREN:
    'Refunded: {{done}}. Not refunded yet: {{open}}. Children can’t fly without an adult. Contact us and we’ll help.',
  IROPS_REFUNDS_LOOK_AGAIN: 'Check again',
  IROPS_REFUNDS_NOTHING_TITLE: 'There’s no refund in progress',
  IROPS_REFUNDS_NOTHING: 'Your trip shows which tickets are still valid.',

  // New flights are booked
  IROPS_CONFIRMATION_MESSAGE: 'Your new flight from {{origin}} to {{destination}} is booked.',
  IROPS_CONFIRMATION_MESSAGE_plural: 'Your new flights between {{origin}} and {{destination}} are booked.',
  IROPS_CONFIRMATION_SUCCESS_MESSAGE_plural:
    'Your new flights between {{origin}} and {{destination}} are booked, and you can check in now.',
  IROPS_CONFIRMATION_SUCCESS_MESSAGE:
    'Your new flight from {{origin}} to {{destination}} is booked, and you can check in now.',
  IROPS_CONFIRMATION_NOT_LOADED_TITLE: 'Your new flight isn’t showing yet',
  IROPS_CONFIRMATION_NOT_LOADED:
    'It’s booked, but we couldn’t load its details. Open your trip to try again.',
  IROPS_CONFIRMATION_LATE:
    'We’re confirming it. Please don’t change your trip again: check it in a few minutes.',
  IROPS_CONFIRMATION_OVER_TITLE: 'This change is finished',
  IROPS_CONFIRMATION_OVER: 'Your trip shows the flights that you have now.',
  IROPS_EXTRAS_UPDATED: 'On your new flight',
  IROPS_BONUS_THANKS: 'Thank you for your patience, {{name}}',
  IROPS_CONFIRMATION_MEAL_VOUCHER: 'Hungry while you wait?',
  IROPS_CONFIRMATION_MEAL_VOUCHER_TWO: 'Ask our agents at the airport for a meal voucher.',

  // A storm or a strike lets travelers change
  IROPS_FLEXIBILITY_POLICY_HEADER: 'Flexibility policy',
  IROPS_POLICY_HEADING: 'You can change your next flight at no cost',
  IROPS_POLICY_DETAIL: 'This applies to flights to and from these airports.',
  IROPS_POLICY_EVERYWHERE: 'This applies to all our flights on these dates.',
  IROPS_POLICY_AIRPORTS: 'Airports',
  IROPS_POLICY_TRAVEL_DATES: 'For travel on',
  IROPS_POLICY_CHANGE_UNTIL: 'Change your flight by',
  IROPS_POLICY_NEW_TRAVEL: 'Fly again by',
  IROPS_POLICY_BOUGHT_UNTIL: 'Policy valid until',
  IROPS_POLICY_SPECIFIC_DATE: 'Also for travel on',
  IROPS_POLICY_FAILED: 'We couldn’t load the policy',
  IROPS_POLICY_NONE_TITLE: 'No policy applies right now',
  IROPS_POLICY_NONE: 'For changes and refunds, the rules of your fare apply.',
} as const;
