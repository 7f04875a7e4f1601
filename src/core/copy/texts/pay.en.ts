/**
 * Holds the English payment messages, and its keys decide which entries the Spanish table must
 * have. The wording depends on what is known about the charge. The offline and not-started texts
 * say that nothing was charged, and the not-paid text rests on a look at the trip, so all three
 * invite another try. The unknown text must not do that: without an answer the payment may have
 * gone through, and a second attempt could charge the traveller twice, so it sends them to the
 * trip instead.
 */
export const payEn = {
  TH_RP_ERROR_DESC: 'We couldn’t complete your payment. Please try again in a moment.',
  TH_PAYMENT_METHOD_SELECT_PM: 'Choose how to pay',
  PAY_OFFLINE_TITLE: 'You’re offline',
  PAY_OFFLINE_TEXT: 'Nothing was charged. Connect to the internet and try again.',
  PAY_NOT_PAID_TITLE: 'Your payment didn’t go through',
  PAY_NOT_PAID_TEXT: 'We checked your trip and it shows no payment. You can try again.',
  PAY_NOT_STARTED_TEXT: 'We couldn’t start your payment, and nothing was charged. Please try again.',
  PAY_UNKNOWN_TITLE: 'Your payment may have gone through',
  PAY_UNKNOWN_TEXT: 'We didn’t get an answer. Please don’t pay again: check your trip in a few minutes.',
  PAY_SEE_TRIP: 'See my trip',
} as const;
