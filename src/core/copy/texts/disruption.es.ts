import type { disruptionEn } from './disruption.en';

export const disruptionEs: Record<keyof typeof disruptionEn, string> = {
  // The banner of a disrupted trip
  IROPS_REVIEW_OPTIONS: 'Ver tus opciones',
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
  IROPS_CANCELLATION_DISCLAIMER: 'Si el nuevo horario no te funciona, elige otro vuelo sin costo.',
  IROPS_DENIED_TITLE: 'No pudiste abordar',
  IROPS_DENIED_BODY: 'Lo sentimos. Elige otro vuelo sin costo o pide un reembolso.',
  IROPS_RECOGNITION_DISCLAIMER_TWO:
    '{{flightDeparture}}–{{flightDestination}} ahora sale a las {{departureTime}} el {{date}}.',
  IROPS_CONFIRM_FAILED: 'No pudimos confirmar tu nuevo horario. Intenta de nuevo.',
  IROPS_CONFIRMED_NOT_RELOADED: 'Tu nuevo horario está confirmado. Tu viaje lo mostrará en un momento.',

  // Whether a trip may be changed
  IROPS_NOT_CHANGEABLE_TITLE: 'No puedes cambiar este viaje en la app',
  IROPS_ELIGIBILITY_FAILED: 'No pudimos revisar si tu viaje se puede cambiar. Intenta de nuevo.',
};
