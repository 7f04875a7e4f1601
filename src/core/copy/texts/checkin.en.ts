export const checkinEn = {
  CKI_CONFIRMATION_NOT_ELIGIBLE_DIGITAL_CKI: 'Please check in at the airport counter. We’ll help you there.',
  CKI_CONFIRMATION_VISIT_COUNTER_FORBP: 'Pick up your boarding pass at the airport counter.',
} as const;
