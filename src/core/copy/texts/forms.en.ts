export const formsEn = {
  // Buttons within a field; a screen reader says them
  GENERAL_FORM_CLEAR_FIELD: 'Clear {{field}}',
  GENERAL_FORM_HIDE_FIELD: 'Hide {{field}}',
  GENERAL_FORM_SHOW_FIELD: 'Show {{field}}',
} as const;
