/**
 * Provides the English wording for paying for a trip on hold: its header, price details, terms,
 * deadline and outcome. The header has three forms: the plain one with two dates, _OW with only
 * the first date, and _MC, which also counts further destinations, so that 2 of them read 'and 2
 * more'. The linkTag pair marks the part of the terms text that becomes a link and must stay in
 * place around it. After a payment, the texts about a missing ticket or a trip still shown as
 * unpaid tell the traveller not to pay again, and that message has to survive any rewording.
 */
export const heldTripEn = {
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION:
    '{{cityName1}} – {{cityName2}} · {{dateFirstOrigin}} to {{dateFinalDestination}}',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION_OW:
    '{{cityName1}} – {{cityName2}} · {{dateFirstOrigin}}',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION_MC:
    '{{cityName1}} – {{cityName2}} and {{numberAdditionalDestinations}} more · {{dateFirstOrigin}} to {{dateFinalDestination}}',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_TITLE: 'Price details',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_FLIGHT_TITLE: 'Flights',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_SEATS_TITLE: 'Seats',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_BAGGAGE_TITLE: 'Baggage',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_EXTRAS_TITLE: 'Extras',
  TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_TAXES_TITLE: 'Taxes included',
  TH_HELD_NOTICE: 'You have {{time}} left to pay. Until then we’re holding your trip.',
  TH_HELD_ACCEPT: 'I accept the terms and conditions',
  TH_RP_TERMS_CONDITIONS_LINK: '<linkTag>Read the terms and conditions</linkTag>',
  TH_HELD_UNSOLD_DESC: 'You can no longer take one of its flights. Contact us and we’ll help you.',
  TH_HELD_EXPIRED_DESC: 'This reservation may no longer be valid. Contact us and we’ll help.',
  TH_HELD_NOTHING_TO_PAY: 'Nothing to pay',
  TH_HELD_NOTHING_TO_PAY_DESC: 'This trip is no longer waiting for a payment.',
  TH_HELD_PAID: 'Your trip is paid',
  TH_HELD_PAID_DESC: 'Thank you. Your tickets are issued.',
  TH_HELD_WITHOUT_TICKET:
    'There’s no ticket for {{names}} yet. If that doesn’t change in a few minutes, contact us. Please don’t pay again.',
  TH_HELD_NOT_RELOADED: 'Your trip may show as unpaid until it refreshes. You don’t need to pay again.',
  TH_HELD_YOUR_TRIP: 'Your trip',
} as const;
