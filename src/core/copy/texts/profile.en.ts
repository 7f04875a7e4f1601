/**
 * Holds the English message for a failure on the service side, which invites another try, and sets
 * the key that the Spanish table must have.
 */
export const profileEn = {
  ZQR_GENERAL_ERROR_SERVICE: 'Something went wrong on our side. Please try again.',
} as const;
