import type { formsEn } from './forms.en';

export const formsEs: Record<keyof typeof formsEn, string> = {
  // Buttons within a field; a screen reader says them
  GENERAL_FORM_CLEAR_FIELD: 'Borrar {{field}}',
  GENERAL_FORM_HIDE_FIELD: 'Ocultar {{field}}',
  GENERAL_FORM_SHOW_FIELD: 'Mostrar {{field}}',
};
