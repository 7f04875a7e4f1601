/*
 * Spanish texts for changing to another flight, covering the offer, seats, check-in and the result
 * of confirming. Each key of the English table is required here, including the `_plural` ones,
 * which the compiler treats as ordinary separate keys. The split between a failed and an unknown
 * booking carries the same meaning as in English: only the failure may say that nothing has
 * changed.
 */
import type { exchangeEn } from './exchange.en';

/**
 * Singular and plural are whole sentences because more than the noun changes: "el asiento 12A si
 * está libre" becomes "los asientos 12A, 12B si están libres". `IROPS_FLIGHTSUMMARY_SEAT_FREE` and
 * `IROPS_FLIGHTSUMMARY_SEAT_TAKEN` have one wording each, written for a single seat. The check-in
 * texts belong together: the warning says that a new flight cancels the check-in, and the reminder
 * that only the new boarding pass is to be used afterwards.
 */
export const exchangeEs: Record<keyof typeof exchangeEn, string> = {
  IROPS_ALERT_HEADER_SESSION_EXPIRED: 'Estos precios ya vencieron',
  IROPS_ALERT_MESSAGE_SESSION_EXPIRED:
    'Tu viaje no cambió y no se hizo ningún cargo. Empieza de nuevo cuando quieras.',

  IROPS_REASSIGN_SUCCESS: 'Elegiste tu asiento en el nuevo vuelo',
  IROPS_REASSIGN_RETRY: 'No pudimos guardar tu asiento',
  IROPS_REASSIGN_FAILED:
    'Seguimos sin poder guardar tu asiento. Podrás elegirlo cuando tu nuevo vuelo esté reservado.',
  IROPS_SELECTION_ERROR_CTA: 'Intentar de nuevo',
  IROPS_BEST_MATCH_TITLE: 'Otro vuelo para ti',
  IROPS_BEST_MATCH_INSTRUCTIONS_ONE: 'Es lo más cercano que tenemos, sin costo.',
  IROPS_BEST_MATCH_INSTRUCTIONS_TWO: 'Si pagaste asientos o maletas, se van contigo siempre que se pueda.',
  IROPS_NEW_FLIGHT_ASSIGNED_TITLE: 'Tu vuelo tiene nuevo horario',
  IROPS_NEW_FLIGHT_ASSIGNED_TEXT: 'Ya tienes tu reserva en él. Si no te funciona, consulta otros vuelos.',
  IROPS_NEW_FLIGHT_UNDERSTOOD: 'Aceptar el nuevo horario',
  IROPS_BEST_MATCH_ACCEPT: 'Tomar este vuelo',
  IROPS_BEST_MATCH_SEARCH: 'Ver otros vuelos',
  IROPS_MODAL_NO_FLIGHTS: 'No encontramos otro vuelo',
  IROPS_MODAL_CONTACT: 'Contáctanos y te ayudamos a llegar.',
  IROPS_OTHER_FLIGHT_TOO: 'También hay que cambiar tu otro vuelo. Contáctanos y cambiamos los dos.',
  IROPS_CKIN_CANCEL_WARNING: 'Un nuevo vuelo cancela tu check-in',
  IROPS_CKIN_CANCEL_REMINDER:
    'Haz check-in otra vez en la app o en el mostrador del aeropuerto y usa solo el nuevo pase de abordar.',
  IROPS_FLIGHTSUMMARY_FREE: 'No te cuesta nada. Nada cambia hasta que confirmes.',
  IROPS_FLIGHTSUMMARY_CONFIRM_BUTTON: 'Confirmar mi nuevo vuelo',
  IROPS_FLIGHTSUMMARY_SEAT: 'Asiento {{seats}}',
  IROPS_FLIGHTSUMMARY_SEAT_plural: 'Asientos {{seats}}',
  IROPS_FLIGHTSUMMARY_SEAT_KEPT: 'Conserva el asiento {{seats}} si está libre',
  IROPS_FLIGHTSUMMARY_SEAT_KEPT_plural: 'Conserva los asientos {{seats}} si están libres',
  IROPS_FLIGHTSUMMARY_SEAT_FREE: 'Conserva el asiento {{seats}}',
  IROPS_FLIGHTSUMMARY_SEAT_TAKEN: 'El asiento {{seats}} está ocupado. Elige otro',
  IROPS_FLIGHTSUMMARY_SEAT_CHOOSE: 'Elegir asiento',
  IROPS_FLIGHTSUMMARY_SEAT_NONE: 'Aún sin asiento',
  IROPS_FLIGHTSUMMARY_FAILED: 'No pudimos reservar tu nuevo vuelo. Nada ha cambiado. Inténtalo de nuevo.',
  IROPS_FLIGHTSUMMARY_ENDED: 'Pasó un rato sin actividad. Elige otra vez tu nuevo vuelo.',
  IROPS_FLIGHTSUMMARY_UNKNOWN: 'Tu nuevo vuelo puede estar reservado',
  IROPS_FLIGHTSUMMARY_UNKNOWN_DETAIL:
    'No recibimos una respuesta clara. Revisa tu viaje en unos minutos antes de elegir otra vez.',
};
