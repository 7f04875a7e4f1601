/*
 * Spanish wording for offers, points, the help chat, the tour of the app, traffic and notification
 * prompts on Home. The type-only import vanishes at run time, so loading these texts doesn't load
 * the English ones.
 */
import type { homeOffersEn } from './homeOffers.en';

/**
 * Each key of homeOffersEn must have a string here, or it won't compile; placeholders aren't
 * checked. The verb changes with the number: 1 gives 'Queda 1 día', 3 gives 'Quedan 3 días', and
 * the last day has its own text. {{estimate}} has to bring its unit, as in 'toma 40 min en este
 * momento'. Some facts are fixed in the wording: the tour has 'cuatro páginas', and the reminder's
 * 'una hora' stands in both HOME_TRAFFIC_DETAIL and HOME_TRAFFIC_REMIND, so change those two
 * together.
 */
export const homeOffersEs: Record<keyof typeof homeOffersEn, string> = {
  CKI_PERSO_PRICE_FROM: 'Desde {{price}}',
  HOME_OFFERS_TITLE: 'Para ti',
  HOME_OFFERS_NOT_LOADED: 'No pudimos cargar tus ofertas',
  HOME_OFFERS_ALL: 'Todas las ofertas',
  HOME_OFFER_DAYS_LEFT: 'Queda {{count}} día',
  HOME_OFFER_DAYS_LEFT_plural: 'Quedan {{count}} días',
  HOME_OFFER_LAST_DAY: 'Termina hoy',
  HOME_OFFER_FLY: 'Volar a {{destination}}',
  BKN_AIRPORTSELECTION_RECOMMENDED: 'Recomendados para ti',

  HOME_TRACKER_REWARDS_DETAIL: 'Mira qué puedes canjear',
  HOME_TRACKER_NOT_LOADED: 'No pudimos cargar tus puntos',
  HOME_TRACKER_BENEFITS: 'Beneficios de tu nivel',
  HOME_COBRAND_TERMS: 'Términos y condiciones',
  ZQR_HOME_BETA_TITLECHAT: '¿Necesitas ayuda?',
  ZQR_HOME_BETA_SUBTITLECHAT: 'Escríbenos por chat o llámanos',
  HOME_KEY_FEATURES: 'Conoce la app',
  HOME_KEY_FEATURES_DETAIL: 'Lo que hace por ti, en cuatro páginas',
  HOME_KEY_FEATURES_NEXT: 'Siguiente',
  HOME_KEY_FEATURES_DONE: 'Listo',
  IROPS_ENABLE_NOTIFICATIONS: 'Activa las notificaciones',
  IROPS_GET_NOTIFICATIONS: 'Entérate al momento si cambia tu puerta o tu vuelo',

  HOME_TRAFFIC_TITLE: 'Sal con tiempo',
  HOME_TRAFFIC_DETAIL:
    'El camino al aeropuerto toma {{estimate}} en este momento. Podemos recordártelo en una hora.',
  HOME_TRAFFIC_REMIND: 'Recordármelo en una hora',
  HOME_TRAFFIC_MAP: 'Ver la ruta en Waze',

  GENERAL_PROMPT_TITLE: 'Entérate antes que nadie',
  GENERAL_PROMPT_DESC: 'Te avisamos cuando abra el check-in y cuando cambie tu puerta o tu vuelo.',
  GENERAL_PROMPT_LATER: 'Ahora no',
  CKI_PERSO_BAD_URL: 'No pudimos abrir ese enlace',
  BKG_ALPHA_MSG_TITLE: 'Continúa en nuestro sitio web',
};
