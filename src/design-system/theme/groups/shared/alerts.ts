/** Icons of notices. */
export const ALERTS = {
  ALERT: '#E93F19',
  SUCCESS: '#25A661',
  WARNING: '#FCC732',
} as const;
