/**
 * English labels for counters and the total; `{{name}}` stands for the thing counted.
 */
export const bookingEn = {
  GENERAL_COUNTER_ADD: 'Add one: {{name}}',
  GENERAL_COUNTER_REMOVE: 'Remove one: {{name}}',
  GENERAL_FLOW_TOTAL: 'Total',
} as const;
