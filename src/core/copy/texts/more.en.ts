export const moreEn = {
  // Links from outside, and screens that are not there
  CKI_DEEP_LINK_ALERT_TITLE: 'This link does not work',
  CKI_DEEP_LINK_ALERT: 'Check the reservation code and the last name, or add the trip yourself in My trips.',
  GLOBAL_SCREEN_NOT_AVAILABLE: 'This part of the app is not available yet.',
  GLOBAL_GO_TO_MY_TRIPS: 'Go to My trips',
  GLOBAL_SCREEN_NOT_LOADED: 'This screen could not be opened. Check your connection and try again.',

  // Menu
  ZQR_MENU_MORE_PREFERENCESANDMORE: 'More',
  ZQR_MENU_MORE_NOTIFICATIONS: 'Notifications',
  ZQR_MENU_MORE_DISPLAY: 'Language and display',
  ZQR_MENU_MORE_FLIGHTSTATUS: 'Flight status',
  ZQR_MENU_MORE_SUPPORTANDLEGAL: 'Support and legal',
  ZQR_MENU_MORE_CONTACTZENQORA: 'Contact us',
  ZQR_MENU_MORE_TO_COME: 'Coming soon',
  ZQR_MENU_MORE_VERSION: 'Version {{version}}',

  // Contact
  ZQR_CONTACT_NO_NUMBERS: 'We could not load our phone numbers. Check your connection and try again.',

  // Display settings
  ZQR_DISPLAY_LANGUAGE: 'Language',
  ZQR_DISPLAY_THEME: 'Appearance',
  ZQR_DISPLAY_THEME_DEFAULT: 'Same as my device',
  ZQR_DISPLAY_THEME_DARK: 'Dark',
  ZQR_DISPLAY_THEME_LIGHT: 'Light',

  // Sharing of usage data
  GENERAL_PRIVACY_SHEET_TITLE: 'Your privacy',
  GENERAL_PRIVACY_SHEET_DESC:
    'We record errors and how the app is used to make it better. We never record passwords or card numbers. You decide.',
  GENERAL_PRIVACY_SHEET_TOGGLE: 'Share usage data',

  // Update of the app
  GENERAL_UPDATE_TITLE: 'There is a new version',
  GENERAL_UPDATE_DESC: 'Version {{version}} brings improvements for your trips.',
  GENERAL_UPDATE_REQUIRED_TITLE: 'Update the app to continue',
  GENERAL_UPDATE_REQUIRED_DESC:
    'This version no longer works with our services. Your trips stay saved on this device.',
  GENERAL_UPDATE_NOW: 'Update',
  GENERAL_UPDATE_LATER: 'Not now',

  // First start
  GENERAL_ONBOARDING_WELCOME_TITLE: 'Your trip in one hand',
  GENERAL_ONBOARDING_WELCOME_DESC: 'Book, check in and fly, all from your phone.',
  GENERAL_ONBOARDING_BOARDING_TITLE: 'Your boarding pass, always with you',
  GENERAL_ONBOARDING_BOARDING_DESC: 'It opens without a connection too.',
  GENERAL_ONBOARDING_STATUS_TITLE: 'Know before the board does',
  GENERAL_ONBOARDING_STATUS_DESC: 'Gate, delay or change: we tell you as soon as we know.',
  GENERAL_ONBOARDING_REWARDS_TITLE: 'Every flight gives something back',
  GENERAL_ONBOARDING_REWARDS_DESC: 'Collect points and spend them on seats, baggage and flights.',
  GENERAL_ONBOARDING_START: 'Get started',
  GENERAL_ONBOARDING_COUNTRY_TITLE: 'Where are you?',
  GENERAL_ONBOARDING_REGION: 'Country of residence',
  GENERAL_ONBOARDING_PRIVACY: 'I have read the <linkTag>privacy notice</linkTag>',
  GENERAL_ONBOARDING_TERMS: 'I accept the <linkTag>terms and conditions</linkTag>',

  // Booking on the website
  BKN_LINKOUT_TITLE: 'Book your next flight',
  BKN_LINKOUT_DESC: 'Booking is on our website for the moment. It opens outside the app.',
  BKN_LINKOUT_BUTTON: 'Book on the website',
} as const;
