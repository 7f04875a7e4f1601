export const trackerEn = {
  // The date picker
  GENERAL_DATE_CHOOSE_MONTH: 'Month: {{shown}}',
  GENERAL_DATE_CHOOSE_YEAR: 'Year: {{shown}}',
  GENERAL_DATE_NEXT_MONTH: 'Next month',
  GENERAL_DATE_PREVIOUS_MONTH: 'Previous month',

  // A refresh that the traveller asked for
  CKI_BOARDINGPASS_REFRESH: 'We couldn’t update this information',
  CKI_BOARDINGPASS_REFRESH_PAGE: 'Try again',
  CKI_BOARDINGPASS_REFRESHED: 'Up to date',
  CKI_BOARDINGPASS_REFRESHING: 'Updating…',
} as const;
