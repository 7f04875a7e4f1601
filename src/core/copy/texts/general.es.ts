/*
 * Collects the Spanish wording shared across the app, from the navigation to the messages about a
 * rebooking. The texts are plain values without gaps, so they can be shown as they are, except
 * that 'pasajeros' and 'pts' need a number placed before them. The English table is imported for
 * its type only and isn't loaded through this import.
 */
import type { generalEn } from './general.en';

/**
 * A key of the English table without a Spanish text here is a compile error, while the words
 * themselves are free because the values are typed as string. Text repeated under several keys in
 * English is repeated here too: 'Cancelar' stands under three keys and 'Algo salió mal' under two,
 * so they should be changed together. In the rebooking messages, the one about seats asks the
 * traveller to get in touch before paying for others, which the ones about baggage and extras
 * don't, so the three can't share one body.
 */
export const generalEs: Record<keyof typeof generalEn, string> = {
  // The frame of the app
  GLOBAL_BOTTOM_NAV_HOME: 'Inicio',
  GLOBAL_BOTTOM_NAV_MYTRIPS: 'Mis viajes',
  GLOBAL_BOTTOM_NAV_BOOKING: 'Reservar',
  GLOBAL_BOTTOM_NAV_PROFILE: 'Perfil',
  GLOBAL_BOTTOM_NAV_MORE: 'Más',
  GENERAL_ERRORWIFI_NOINTERNET: 'No tienes conexión',
  GENERAL_ERRORWIFI_NOINTERNETWI: 'Revisa tu Wi-Fi o tus datos.',

  // Alerts and buttons that many screens share
  GENERAL_ALERTS_ACCEPT: 'Aceptar',
  GENERAL_ALERT_ERROROCCURRED: 'Algo salió mal',
  GENERAL_ALERT_LEAVE_WITHOUT_SAVING: 'Salir sin guardar',
  GENERAL_BUTTONS_CONTINUE: 'Continuar',
  GENERAL_CALL: 'Llamar',
  GENERAL_CANCEL: 'Cancelar',
  GENERAL_CANCEL_BUTTON_CANCEL: 'Cancelar',
  GENERAL_CLOSE: 'Cerrar',
  GENERAL_CLOSE_PANEL: 'Cerrar este panel',
  GENERAL_DONE_ALERT: 'Listo',
  GENERAL_ERROR_BUTTON_CANCEL: 'Cancelar',
  GENERAL_ERROR_BUTTON_TRY: 'Intentar de nuevo',
  GENERAL_ERROR_GENERAL_MESSAGE: 'Inténtalo de nuevo en unos minutos.',
  GENERAL_ERROR_TITLE: 'Algo salió mal',
  GENERAL_LINK_OUT: 'Esta página se abre fuera de la app.',

  // Titles of modal screens
  BKN_FARESELECTION_FARE_TITLE: 'Elige tu tarifa',
  CKI_CHECK_IN_MODAL_AREA_CODE: 'Código de país',
  TH_CART_REVIEW_AND_PAY: 'Revisar y pagar',
  ZQR_REWARDS_GET_KNOW: 'Conoce todos los beneficios de tu nivel',
  ZQR_REWARDS_MY_BENEFITS: 'Mis beneficios',
  ZQR_WALLET_COUNTRY: 'País',

  // A seat map that cannot be shown
  TH_SEATMAP_ERROR_UNAVAILABLE: 'Mapa de asientos no disponible',
  TH_SEATMAP_NOT_AVAILABLE: 'Los asientos de este vuelo no se pueden elegir en la app.',

  // Dates and points
  CKI_FLIGHTSTATUS_FLIGHT_DATE: 'Fecha del vuelo',
  CKI_FLIGHTSTATUS_TODAY: 'Hoy',
  CKI_FLIGHTSTATUS_TOMORROW: 'Mañana',
  CKI_FLIGHTSTATUS_YESTERDAY: 'Ayer',
  BKN_SEARCHFLIGHTS_DATES_ONEWAY: 'Fecha de ida',
  BKN_SEARCHFLIGHTS_DATES_ROUNDTRIP: 'Fechas de ida y regreso',
  TH_PAY_POINTS_PTS: 'pts',

  // Passengers of a booking
  BKN_PASSENGER_INFO_INFO_REQUIRED: 'Falta información',
  BKN_SEARCHFLIGHTS_PAX_PASSENGERCOUNTER: '1 pasajero',
  BKN_SEARCHFLIGHTS_PAX_PASSENGERS: 'pasajeros',
  BKN_TRIP_SUMMARY_INFO_PAX_COMPLETE: 'Completo',

  // What a rebooking could not carry over
  IROPS_REASSIGN_BAGS_UNSUCCESS_BODY:
    'El equipaje que pagaste no se agregó a tu nuevo vuelo. Contáctanos y te ayudamos.',
  IROPS_REASSIGN_BAGS_UNSUCCESS_TITLE: 'No pudimos transferir tu equipaje',
  IROPS_REASSIGN_EXTRAS_UNSUCCESS_BODY:
    'Los extras que pagaste no se agregaron a tu nuevo vuelo. Contáctanos y te ayudamos.',
  IROPS_REASSIGN_EXTRAS_UNSUCCESS_TITLE: 'No pudimos transferir tus extras',
  IROPS_REASSIGN_SEATS_UNSUCCESS_BODY:
    'Los asientos que pagaste no se agregaron a tu nuevo vuelo. Contáctanos antes de pagar otros.',
  IROPS_REASSIGN_SEATS_UNSUCCESS_TITLE: 'No pudimos conservar tus asientos',
};
