/**
 * English wording for notices that can appear across the app: loading, storage that fails, a
 * screen or link that doesn't open, and the choice about error reports. 'Its storage' refers to
 * the device named in the title, so title and description belong together. The trips notice adds
 * that reservations are safe, since only the copy on the device is at stake. The privacy text
 * promises that a choice applies from the next start, so it must change if the setting ever takes
 * effect at once.
 */
export const noticesEn = {
  GENERAL_LOADER_LOADING: 'Loading',
  GENERAL_STORAGE_TRIPS_TITLE: 'We couldn’t save your trips on this device',
  GENERAL_STORAGE_TRIPS_DESC:
    'Its storage is full or unavailable, so new trips and updates may be gone once you close the app. Your reservations are safe: keep your reservation codes handy, and free up some space.',
  GENERAL_STORAGE_SETTINGS_TITLE: 'We couldn’t save your settings on this device',
  GENERAL_STORAGE_SETTINGS_DESC:
    'Its storage is full or unavailable, so your latest choices may be gone once you close the app.',
  GLOBAL_SCREEN_NOT_LOADED: 'We couldn’t open this screen. Check your connection and try again.',
  GENERAL_PRIVACY_SHEET_TITLE: 'Your privacy',
  GENERAL_PRIVACY_SHEET_DESC:
    'We collect reports on errors and performance to improve the app. They never include passwords or card numbers. Your choice applies from the next time you open the app.',
  GENERAL_PRIVACY_SHEET_TOGGLE: 'Share these reports',
  CKI_DEEP_LINK_ALERT_TITLE: 'We couldn’t open this link',
  CKI_DEEP_LINK_ALERT: 'Check the reservation code and last name, or add the trip in My trips.',
} as const;
