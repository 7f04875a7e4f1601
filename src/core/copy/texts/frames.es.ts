/*
 * Gives the Spanish texts of what surrounds a screen's content, with the English table imported
 * only as a type.
 */
import type { framesEn } from './frames.en';

/**
 * Each English key needs an entry here to compile. The text about starting over must keep both
 * halves: saved trips leave the device, while the reservations stay valid.
 */
export const framesEs: Record<keyof typeof framesEn, string> = {
  GLOBAL_HEADER_BACK: 'Regresar',
  GLOBAL_MENU_MORE_OPTIONS: 'Más opciones',
  GLOBAL_AFTER_CRASH_TRIPS_REMOVED:
    'Al empezar de nuevo se quitan los viajes guardados en este dispositivo. Tus reservas siguen vigentes y puedes volver a agregarlas con su código.',
};
