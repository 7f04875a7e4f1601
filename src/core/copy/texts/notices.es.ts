import type { noticesEn } from './notices.en';

export const noticesEs: Record<keyof typeof noticesEn, string> = {
  GENERAL_LOADER_LOADING: 'Cargando',
  GENERAL_STORAGE_TRIPS_TITLE: 'No pudimos guardar tus viajes en este dispositivo',
  GENERAL_STORAGE_TRIPS_DESC:
    'Su almacenamiento está lleno o no está disponible, así que los viajes nuevos y los cambios podrían perderse al cerrar la app. Tus reservas están a salvo: ten a la mano tus códigos de reserva y libera espacio.',
  GENERAL_STORAGE_SETTINGS_TITLE: 'No pudimos guardar tu configuración en este dispositivo',
  GENERAL_STORAGE_SETTINGS_DESC:
    'Su almacenamiento está lleno o no está disponible, así que tus últimos cambios podrían perderse al cerrar la app.',
};
