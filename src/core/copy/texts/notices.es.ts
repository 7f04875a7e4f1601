/*
 * Spanish wording for the app-wide notices about loading, storage, privacy reports and links that
 * don't open, with the keys dictated by noticesEn.
 */
import type { noticesEn } from './notices.en';

/**
 * 'Su almacenamiento' picks up 'este dispositivo' from the title, so the description shouldn't be
 * shown without it. The privacy sheet makes promises about what reports contain and when the
 * choice applies: keep them equal to the English ones. CKI_DEEP_LINK_ALERT sends people to 'Mis
 * viajes', which has to match the name they see for that screen.
 */
export const noticesEs: Record<keyof typeof noticesEn, string> = {
  GENERAL_LOADER_LOADING: 'Cargando',
  GENERAL_STORAGE_TRIPS_TITLE: 'No pudimos guardar tus viajes en este dispositivo',
  GENERAL_STORAGE_TRIPS_DESC:
    'Su almacenamiento está lleno o no está disponible, así que los viajes nuevos y los cambios podrían perderse al cerrar la app. Tus reservas están a salvo: ten a la mano tus códigos de reserva y libera espacio.',
  GENERAL_STORAGE_SETTINGS_TITLE: 'No pudimos guardar tu configuración en este dispositivo',
  GENERAL_STORAGE_SETTINGS_DESC:
    'Su almacenamiento está lleno o no está disponible, así que tus últimos cambios podrían perderse al cerrar la app.',
  GLOBAL_SCREEN_NOT_LOADED: 'No pudimos abrir esta pantalla. Revisa tu conexión e inténtalo de nuevo.',
  GENERAL_PRIVACY_SHEET_TITLE: 'Tu privacidad',
  GENERAL_PRIVACY_SHEET_DESC:
    'Recopilamos reportes de errores y de rendimiento para mejorar la app. Nunca incluyen contraseñas ni números de tarjeta. Tu elección aplica desde la próxima vez que abras la app.',
  GENERAL_PRIVACY_SHEET_TOGGLE: 'Compartir estos reportes',
  CKI_DEEP_LINK_ALERT_TITLE: 'No pudimos abrir este enlace',
  CKI_DEEP_LINK_ALERT: 'Revisa el código de reserva y el apellido, o agrega tu viaje en Mis viajes.',
};
