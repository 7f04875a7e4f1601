/*
 * Holds the Spanish texts of the points statement, its months and the co-brand cards, which
 * spanish.ts spreads into `spanish`. The English record is imported as a type only: the import is
 * gone after compiling, so the Spanish download in a browser does not pull in the English texts
 * through it.
 */
import type { activityEn } from './activity.en';

/**
 * The annotation refuses a missing id as well as one that English lacks, but it does not look
 * inside a text. With `{{fecha}}` in place of `{{date}}` this would still compile, so slots have
 * to be compared by hand.
 */
export const activityEs: Record<keyof typeof activityEn, string> = {
  // The statement
  ZQR_MY_ACTIVITY_BALANCE: 'Tu saldo',
  ZQR_MY_ACTIVITY_QUALIFYING: '{{points}} calificables',
  ZQR_MY_ACTIVITY_QUALIFYING_UNTIL: 'Los puntos y vuelos calificables cuentan hasta el {{date}}.',
  ZQR_MY_ACTIVITY_GIFT: 'Regalo',
  ZQR_MY_ACTIVITY_DATE: 'Fecha',
  ZQR_MY_ACTIVITY_TICKET: 'Boleto',
  ZQR_MY_ACTIVITY_MY_TRIPS: 'Ver mis viajes',
  ZQR_MY_ACTIVITY_BACK_TO_TOP: 'Ir arriba',
  ZQR_MY_ACTIVITY_EMPTY: 'Sin actividad en estos meses',
  ZQR_MY_ACTIVITY_EMPTY_DETAIL: 'Elige otros meses arriba.',
  ZQR_MY_ACTIVITY_NOT_LOADED: 'No pudimos cargar tu actividad',

  // Its months
  ZQR_MY_ACTIVITY_PERIOD: 'Elige los meses',
  ZQR_MY_ACTIVITY_FROM: 'Desde',
  ZQR_MY_ACTIVITY_TO: 'Hasta',
  ZQR_MY_ACTIVITY_YOUR_ACCOUNT_CREATED: 'Socio desde {{year}}',
  ZQR_MY_ACTIVITY_SHOW: 'Ver actividad',
  ZQR_MY_ACTIVITY_TOO_MANY_MONTHS: 'Puedes ver hasta 11 meses a la vez',
  ZQR_MY_ACTIVITY_TOO_LONG_AGO: 'Puedes consultar hasta 10 años atrás',
  ZQR_MY_ACTIVITY_STILL_TO_COME: 'Ese mes aún no llega',

  // The co-brand cards
  ZQR_COBRAND_PROMO_SLIDES: 'Lo que una tarjeta hace por ti',
  ZQR_COBRAND_NEXT_CARD: 'La siguiente tarjeta',
  ZQR_COBRAND_NEXT_CARD_SEE_ALL: 'Ver todos sus beneficios',
  ZQR_COBRAND_CURRENT_COBRAND_APPLY_NOW: 'Solicitarla ahora',
  ZQR_COBRAND_CURRENT_COBRAND_BUTTON_OK: 'Entendido',
};
