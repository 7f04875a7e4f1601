/*
 * Gives the Spanish payment messages under the same keys as the English table. The import is
 * type-only and disappears when compiled, so this table does not load the English texts at run
 * time.
 */
import type { payEn } from './pay.en';

/**
 * Record over the English keys makes the compiler reject a missing or misspelled entry, so a key
 * added to or removed from payEn has to change here in the same step. The values are typed as
 * plain string because payEn is declared as const: its own type would accept nothing but the exact
 * English sentences. Keep the difference between the messages that allow a retry and
 * PAY_UNKNOWN_TEXT, which tells the traveller not to pay again.
 */
export const payEs: Record<keyof typeof payEn, string> = {
  TH_RP_ERROR_DESC: 'No pudimos completar tu pago. Inténtalo de nuevo en un momento.',
  TH_PAYMENT_METHOD_SELECT_PM: 'Elige cómo pagar',
  PAY_OFFLINE_TITLE: 'No tienes conexión',
  PAY_OFFLINE_TEXT: 'No se hizo ningún cargo. Conéctate a internet e inténtalo de nuevo.',
  PAY_NOT_PAID_TITLE: 'No se pudo hacer el pago',
  PAY_NOT_PAID_TEXT: 'Revisamos tu viaje y no aparece ningún pago. Puedes intentarlo de nuevo.',
  PAY_NOT_STARTED_TEXT: 'No pudimos iniciar tu pago y no se hizo ningún cargo. Inténtalo de nuevo.',
  PAY_UNKNOWN_TITLE: 'Es posible que tu pago se haya hecho',
  PAY_UNKNOWN_TEXT: 'No recibimos respuesta. No vuelvas a pagar: revisa tu viaje en unos minutos.',
  PAY_SEE_TRIP: 'Ver mi viaje',
};
