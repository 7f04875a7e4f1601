import type { trackerEn } from './tracker.en';

export const trackerEs: Record<keyof typeof trackerEn, string> = {
  GENERAL_DATE_CHOOSE_MONTH: 'Mes: {{shown}}',
  GENERAL_DATE_CHOOSE_YEAR: 'Año: {{shown}}',
  GENERAL_DATE_NEXT_MONTH: 'Mes siguiente',
  GENERAL_DATE_PREVIOUS_MONTH: 'Mes anterior',

  CKI_BOARDINGPASS_REFRESH: 'No pudimos actualizar la información',
  CKI_BOARDINGPASS_REFRESH_PAGE: 'Intentar de nuevo',
  CKI_BOARDINGPASS_REFRESHED: 'Información actualizada',
  CKI_BOARDINGPASS_REFRESHING: 'Actualizando…',
};
