import type { noticesEn } from './notices.en';

export const noticesEs: Record<keyof typeof noticesEn, string> = {
  GENERAL_LOADER_LOADING: 'Cargando',
};
