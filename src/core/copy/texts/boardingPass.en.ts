/**
 * English texts about a corporate trip, whose keys the Spanish table must cover.
 */
export const boardingPassEn = {
  CKI_CORPORATE_TRIP_TITLE: 'Corporate trip',
  CKI_CORPORATE_TRIP_B2B2C_BP: 'Show this pass to use your company’s benefits.',
  CKI_CORPORATE_TRIP_DESCRIPTION: 'This trip includes your company’s benefits.',
} as const;
