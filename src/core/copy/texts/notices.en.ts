export const noticesEn = {
  GENERAL_LOADER_LOADING: 'Loading',
  GENERAL_STORAGE_TRIPS_TITLE: 'We couldn’t save your trips on this device',
  GENERAL_STORAGE_TRIPS_DESC:
    'Its storage is full or unavailable, so new trips and updates may be gone once you close the app. Your reservations are safe: keep your reservation codes handy, and free up some space.',
  GENERAL_STORAGE_SETTINGS_TITLE: 'We couldn’t save your settings on this device',
  GENERAL_STORAGE_SETTINGS_DESC:
    'Its storage is full or unavailable, so your latest choices may be gone once you close the app.',
} as const;
