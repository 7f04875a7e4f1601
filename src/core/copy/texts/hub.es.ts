import type { hubEn } from './hub.en';

export const hubEs: Record<keyof typeof hubEn, string> = {
  CKI_CONFIRMATION_TRAVEL_DOCS_NO_NIEGAN: 'Continuarás en {{linkText}}, fuera de la app.',
};
