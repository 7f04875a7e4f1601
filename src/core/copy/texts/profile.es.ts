/*
 * Gives the Spanish message for a failure on the service side, with its key checked against the
 * English table through a type-only import.
 */
import type { profileEn } from './profile.en';

/**
 * A key added to profileEn breaks compilation here until it has a Spanish text, so both tables
 * have to change together.
 */
export const profileEs: Record<keyof typeof profileEn, string> = {
  ZQR_GENERAL_ERROR_SERVICE: 'Algo falló de nuestro lado. Intenta de nuevo.',
};
