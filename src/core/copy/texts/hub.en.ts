/**
 * English notice that a link leads out of the app, with {{linkText}} naming where it goes.
 */
export const hubEn = {
  CKI_CONFIRMATION_TRAVEL_DOCS_NO_NIEGAN: 'You’ll continue at {{linkText}}, outside the app.',
} as const;
