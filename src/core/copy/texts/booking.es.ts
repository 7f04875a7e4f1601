import type { bookingEn } from './booking.en';

export const bookingEs: Record<keyof typeof bookingEn, string> = {
  GENERAL_COUNTER_ADD: 'Agregar uno: {{name}}',
  GENERAL_COUNTER_REMOVE: 'Quitar uno: {{name}}',
  GENERAL_FLOW_TOTAL: 'Total',
};
