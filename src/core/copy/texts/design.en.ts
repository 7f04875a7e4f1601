/**
 * English texts for crashes, failed loading and links that do not open, plus the address of the
 * terms. The path follows `{{web}}` directly, so the base address must end with a slash.
 */
export const designEn = {
  GLOBAL_AFTER_CRASH_TITLE: 'Something went wrong on our side',
  GLOBAL_AFTER_CRASH_DESCRIPTION: 'Please try again. If it keeps happening, contact us.',
  GENERAL_UPDATE_APP_UPDATE: 'Start over',
  GENERAL_CRASH_NO_THANK_YOU: 'Go back',
  TH_ERROR_REFRESH: 'Try again',
  TH_ERROR_MESSAGE_REFRESH: 'We couldn’t load this page',
  TH_ERROR_UNABLE_TO_LOAD_INFO: 'We couldn’t load this information',
  GENERAL_PARTS_NOT_LOADED: 'We couldn’t load everything on this page.',
  GENERAL_MORE_MENU_CONTACT_ERROR_LINK: 'We couldn’t open this on your device',
  // A full address; `web` is the base address of the website.
  TH_CONDITIONS_TERMS_CONDITIONS_URL: '{{web}}en-us/legal/terms-and-conditions',
} as const;
