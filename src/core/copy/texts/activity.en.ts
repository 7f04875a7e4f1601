/**
 * Holds the English texts of the points statement, the choice of its months and the co-brand
 * cards. english.ts spreads the record into `english`, so its keys become part of `CopyId`, and
 * they also set what activity.es.ts has to supply. A name in double braces, such as `{{points}}`,
 * is a slot for a value. The limits of 11 months and 10 years are plain words here, so a new limit
 * means new texts in both languages.
 */
export const activityEn = {
  // The statement
  ZQR_MY_ACTIVITY_BALANCE: 'Your balance',
  ZQR_MY_ACTIVITY_QUALIFYING: '{{points}} qualifying',
  ZQR_MY_ACTIVITY_QUALIFYING_UNTIL: 'Qualifying points and flights count until {{date}}.',
  ZQR_MY_ACTIVITY_GIFT: 'Gift',
  ZQR_MY_ACTIVITY_DATE: 'Date',
  ZQR_MY_ACTIVITY_TICKET: 'Ticket',
  ZQR_MY_ACTIVITY_MY_TRIPS: 'See my trips',
  ZQR_MY_ACTIVITY_BACK_TO_TOP: 'Back to top',
  ZQR_MY_ACTIVITY_EMPTY: 'No activity in these months',
  ZQR_MY_ACTIVITY_EMPTY_DETAIL: 'Choose other months above.',
  ZQR_MY_ACTIVITY_NOT_LOADED: 'We couldn’t load your activity',

  // Its months
  ZQR_MY_ACTIVITY_PERIOD: 'Choose the months',
  ZQR_MY_ACTIVITY_FROM: 'From',
  ZQR_MY_ACTIVITY_TO: 'To',
  ZQR_MY_ACTIVITY_YOUR_ACCOUNT_CREATED: 'You joined in {{year}}',
  ZQR_MY_ACTIVITY_SHOW: 'Show activity',
  ZQR_MY_ACTIVITY_TOO_MANY_MONTHS: 'You can see up to 11 months at a time',
  ZQR_MY_ACTIVITY_TOO_LONG_AGO: 'You can go back up to 10 years',
  ZQR_MY_ACTIVITY_STILL_TO_COME: 'That month is still to come',

  // The co-brand cards
  ZQR_COBRAND_PROMO_SLIDES: 'What a card does for you',
  ZQR_COBRAND_NEXT_CARD: 'The next card up',
  ZQR_COBRAND_NEXT_CARD_SEE_ALL: 'See all its benefits',
  ZQR_COBRAND_CURRENT_COBRAND_APPLY_NOW: 'Apply now',
  ZQR_COBRAND_CURRENT_COBRAND_BUTTON_OK: 'Got it',
} as const;
