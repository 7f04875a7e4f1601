/** Texts of what stands around a screen's content: headers, sheets, menus, dialogs and error views. */
export const framesEn = {
  GLOBAL_HEADER_BACK: 'Back',
  GLOBAL_MENU_MORE_OPTIONS: 'More options',
  GLOBAL_AFTER_CRASH_TRIPS_REMOVED:
    'Starting over removes the trips saved on this device. Your reservations aren’t affected, and you can add them again with their codes.',
} as const;
