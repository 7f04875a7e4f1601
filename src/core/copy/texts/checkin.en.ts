/**
 * One English text, sending the traveler to the counter for a boarding pass.
 */
export const checkinEn = {
  CKI_CONFIRMATION_VISIT_COUNTER_FORBP: 'Pick up your boarding pass at the airport counter.',
} as const;
