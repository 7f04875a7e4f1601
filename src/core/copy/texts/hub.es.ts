/*
 * Spanish wording for the member's hub: greeting, points, payments and the digital membership card
 * with its wallet buttons.
 */
import type { hubEn } from './hub.en';

/**
 * 'punto' and 'puntos' carry no number, so the figure has to be shown beside them: 1 goes with
 * 'punto', 250 with 'puntos'. 'Hola,' has no placeholder for a name either. 'Mis' and 'pagos' make
 * sense only together and in that order, so reword them as a pair.
 */
export const hubEs: Record<keyof typeof hubEn, string> = {
  CKI_CONFIRMATION_TRAVEL_DOCS_NO_NIEGAN: 'Continuarás en {{linkText}}, fuera de la app.',
  ZQR_REVAMP_HI_MEMBER: 'Hola,',
  ZQR_HUB_POINTS: 'punto',
  ZQR_HUB_POINTS_plural: 'puntos',
  ZQR_HUB_POINTS_NOT_LOADED: 'No pudimos cargar tus puntos.',
  ZQR_HUB_SECTION_TRAVEL: 'Viaje',
  // Two lines of one name.
  ZQR_REVAMP_HUB_TITLE_WALLET: 'Mis',
  ZQR_REVAMP_HUB_TITLE_WALLET_2: 'pagos',
  ZQR_COBRAND_ERROR_INFO_NOT_AVAILABLE: 'Esta información no está disponible por ahora',
  ZQR_DIGITAL_CARD_TITLE: 'Tarjeta digital',
  ZQR_DIGITAL_CARD_PROGRAMME: 'Zenqora Rewards',
  ZQR_DIGITAL_CARD_CODE: 'Código de tu número de socio',
  ZQR_DIGITAL_CARD_MEMBER_SINCE: 'Socio desde',
  ZQR_DIGITAL_CARD_VALID_THROUGH: 'Vigente hasta',
  ZQR_DIGITAL_CARD_APPLE_WALLET: 'Agregar a Apple Wallet',
  ZQR_DIGITAL_CARD_GOOGLE_WALLET: 'Agregar a Google Wallet',
  ZQR_DIGITAL_CARD_WALLET_FAILED: 'No pudimos agregar la tarjeta a Wallet. Inténtalo de nuevo.',
};
