/*
 * Spanish wording for the corporate trip texts. The import is type-only, so no English text is
 * loaded at run time.
 */
import type { boardingPassEn } from './boardingPass.en';

/**
 * `Record` over the English keys makes a missing or misspelled key a compile error, while the
 * wording itself goes unchecked.
 */
export const boardingPassEs: Record<keyof typeof boardingPassEn, string> = {
  CKI_CORPORATE_TRIP_TITLE: 'Viaje corporativo',
  CKI_CORPORATE_TRIP_B2B2C_BP: 'Muestra este pase para usar los beneficios de tu empresa.',
  CKI_CORPORATE_TRIP_DESCRIPTION: 'Este viaje incluye los beneficios de tu empresa.',
};
