/*
 * Spanish texts for disrupted trips, in the same order and groups as the English table. The
 * type-only import makes the compiler demand the same keys, so an entry added or removed in
 * English must be added or removed here as well. Tokens inside the strings are outside that check
 * and have to be kept the same by hand.
 */
import type { disruptionEn } from './disruption.en';

/**
 * `IROPS_RECOGNITION_DISCLAIMER_TWO` puts the date in parentheses where English writes "on", so
 * `{{date}}` needs no article or preposition before it. With `departureTime` 14:30 and `date`
 * viernes, it ends "ahora sale a las 14:30 (viernes)".
 */
export const disruptionEs: Record<keyof typeof disruptionEn, string> = {
  // The banner of a disrupted trip
  IROPS_REVIEW_OPTIONS: 'Ver mis opciones',
  IROPS_CONFIRM_CHANGE: 'Aceptar el nuevo horario',
  IROPS_AFFECTED_HEADER: 'Tu vuelo está afectado',
  IROPS_AFFECTED_CONTENT: 'Puedes elegir otro vuelo sin costo.',
  IROPS_POLICY_HEADER: 'Puedes cambiar tu viaje',
  IROPS_IROPS_POLICY: 'Por las condiciones en tu aeropuerto, puedes elegir otro vuelo sin costo.',
  IROPS_HOME_CANCELLATION_TITLE: 'Tu vuelo está cancelado',
  IROPS_CANCELLATION_DISCLAIMER_BODY: 'Lo sentimos. Elige otro vuelo sin costo o pide un reembolso.',
  IROPS_HOME_ACTION_REQUIRED: 'Necesitamos tu respuesta',
  IROPS_HOME_EARLY_TITLE: 'Tu vuelo sale antes',
  IROPS_HOME_DELAY_TITLE: 'Tu vuelo está demorado',
  IROPS_CANCELLATION_DISCLAIMER: 'Si el cambio no te funciona, elige otro vuelo sin costo.',
  IROPS_DENIED_BODY: 'Lo sentimos. Elige otro vuelo sin costo o pide un reembolso.',
  IROPS_RECOGNITION_DISCLAIMER_TWO:
    '{{flightDeparture}} – {{flightDestination}} ahora sale a las {{departureTime}} ({{date}}).',
  IROPS_BEST_MATCH_MODAL_ERROR_SERVICE: 'No pudimos confirmar tu nuevo horario. Inténtalo de nuevo.',
  IROPS_CONFIRMED_NOT_RELOADED: 'Tu nuevo horario está confirmado. Tu viaje lo mostrará en un momento.',

  // Whether a trip may be changed
  IROPS_NOT_CHANGEABLE_TITLE: 'No puedes cambiar este viaje en la app',
  IROPS_ELIGIBILITY_FAILED: 'No pudimos revisar si tu viaje se puede cambiar. Inténtalo de nuevo.',

  // The flight that the airline offers
  IROPS_CONFIRMATION_HEADER: 'Cambio de vuelo',
  IROPS_CONTACT_BUTTON: 'Contáctanos',

  // The chosen flight before it is booked

  // A slightly moved flight, asked about over Home
  IROPS_BEST_MATCH_MODAL_MESSAGE_APOLOGIZE:
    'Lo sentimos. Tu asiento, tus maletas y tus extras se quedan igual.',
  IROPS_BEST_MATCH_MODAL_HEADER: 'Así queda tu vuelo',
  IROPS_UNABLE_FLIGHTS: 'No podemos mostrar tu vuelo en este momento.',
  IROPS_BEST_MATCH_MODAL_BOTON_CONFIRM: 'Aceptar el nuevo horario',
  IROPS_BEST_MATCH_MODAL_BOTON_CLOSE: 'Decidir después',
};
