/**
 * English texts about passengers in a booking. The ages are typed into the sentences: an
 * 11-year-old needs an adult along, and a 14-year-old can't be booked alone.
 */
export const searchEn = {
  CKI_TITLE_INFORMATION: 'Information',
  BKN_BOOKER_DOB_MINOR_WITH_CHILD_TEXT: 'Children under 12 must travel with someone who is 18 or older.',
  BKN_SEARCHFLIGHTS_CHD_ADT_RESTRICTION_ALERT:
    'Minors under 15 can’t be booked on their own in the app. Call us at {{phone_number}} and we’ll arrange their trip.',
  BKN_CUBA_FORM_TITLE: 'Travel to Cuba',
  BKN_CUBA_FORM_STATEMENT: 'This passenger travels for one of the authorized reasons.',
  BKN_CUBA_FORM_REASON: 'Reason for travel',
} as const;
