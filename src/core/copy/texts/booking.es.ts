/*
 * Spanish texts for the frame around a booking: step titles, the question asked on leaving, and
 * the session time limit. The time-limit texts follow one course: a warning while the session can
 * still be continued, then a notice once it has ended, with a separate text for when extending it
 * fails. The English table is imported as a type only and supplies keys, not fallback wording.
 */
import type { bookingEn } from './booking.en';

/**
 * The closing text tells the traveler that chosen flights and extras are not saved, and the expiry
 * text that fares and seats may have changed, so both must stay true of what the booking flow
 * does.
 */
export const bookingEs: Record<keyof typeof bookingEn, string> = {
  GENERAL_COUNTER_ADD: 'Agregar uno: {{name}}',
  GENERAL_COUNTER_REMOVE: 'Quitar uno: {{name}}',
  GENERAL_FLOW_TOTAL: 'Total',
  BKN_FLIGHTRESULTS_PAGE_TITLE: 'Elige tu vuelo',
  BKN_REVIEW_ITINERARY_TITLE: 'Revisa tu viaje',
  BKN_CUSTOMIZE_YOUR_TRIP_TITLE: 'Personaliza tu viaje',
  BKN_TRIP_SUMMARY_TITLE: 'Resumen del viaje',
  BKN_REVIEW_ITINERARY_EDIT_SEARCH: 'Editar búsqueda',
  BKN_REVIEW_ITINERARY_CLOSE_SEARCH: 'Cerrar búsqueda',
  BKN_REVIEW_ITINERARY_CLOSE_SEARCH_TITLE: '¿Salir de esta reservación?',
  BKN_REVIEW_ITINERARY_CLOSE_SEARCH_DESC: 'No guardaremos los vuelos ni los extras que elegiste.',
  BKN_TIMEOUT_REFRESH_SESSION_TITLE: '¿Sigues ahí?',
  BKN_TIMEOUT_REFRESH_SESSION_ALERT_DESCRIPTION:
    'Tu sesión termina en unos minutos. Continúa para conservar lo que elegiste.',
  BKN_TIMEOUT_REFRESH_SESSION_RESUME: 'Seguir reservando',
  BKN_TIMEOUT_EXIT_SESSION: 'Salir de la reservación',
  BKN_TIMEOUT_EXPIRED_TITLE: 'Tu sesión terminó',
  BKN_TIMEOUT_EXPIRED_DESCRIPTION:
    'Las tarifas y los asientos pueden haber cambiado. Busca de nuevo para ver los actuales.',
  BKN_TIMEOUT_EXPIRED_OK: 'Entendido',
  BKN_TIMEOUT_REFRESH_ERROR: 'No pudimos mantener abierta tu sesión. Por favor, busca de nuevo.',
};
