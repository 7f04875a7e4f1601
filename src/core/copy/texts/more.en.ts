/**
 * English wording for the More menu and what it opens, app updates, the first start and booking on
 * the website. Some texts depend on others: ZQR_COMPREHENSIVE_PRIVACY_DESC sends readers to
 * 'More', the label in ZQR_MENU_MORE_PREFERENCESANDMORE, so rename both together. In
 * ZQR_DISPLAY_LANGUAGE_MISSING, {{chosen}} is the language that failed and {{spoken}} the one that
 * stays: 'We couldn’t load Spanish, so the app stays in English.' The legal texts are single
 * strings whose paragraphs are split by \n\n, so they need a view that keeps line breaks. The keys
 * here are the ones moreEs must translate.
 */
export const moreEn = {
  // Menu
  ZQR_MENU_MORE_PREFERENCESANDMORE: 'More',
  ZQR_MENU_MORE_NOTIFICATIONS: 'Notifications',
  ZQR_MENU_MORE_DISPLAY: 'Language and display',
  ZQR_MENU_MORE_FLIGHTSTATUS: 'Flight status',
  ZQR_MENU_MORE_SUPPORTANDLEGAL: 'Support and legal',
  ZQR_MENU_MORE_CONTACTZENQORA: 'Contact us',
  ZQR_MENU_MORE_VERSION: 'Version {{version}}',

  // Contact
  ZQR_CONTACT_NO_NUMBERS: 'We couldn’t load our phone numbers. Check your connection and try again.',

  // Display settings
  ZQR_DISPLAY_LANGUAGE: 'Language',
  ZQR_DISPLAY_LANGUAGE_MISSING: 'We couldn’t load {{chosen}}, so the app stays in {{spoken}}.',
  ZQR_DISPLAY_THEME: 'Appearance',
  ZQR_DISPLAY_THEME_DEFAULT: 'Same as my device',
  ZQR_DISPLAY_THEME_DARK: 'Dark',
  ZQR_DISPLAY_THEME_LIGHT: 'Light',

  // Update of the app
  GENERAL_UPDATE_TITLE: 'A new version is available',
  GENERAL_UPDATE_DESC: 'Version {{version}} brings improvements for your trips.',
  GENERAL_UPDATE_REQUIRED_TITLE: 'Update the app to continue',
  GENERAL_UPDATE_REQUIRED_DESC:
    'This version is no longer supported. Your trips will stay saved on this device.',
  GENERAL_UPDATE_NOW: 'Update',
  GENERAL_UPDATE_LATER: 'Not now',

  // First start
  GENERAL_ONBOARDING_WELCOME_TITLE: 'Your whole trip in one place',
  GENERAL_ONBOARDING_WELCOME_DESC: 'Book, check in and fly, all from your phone.',
  GENERAL_ONBOARDING_BOARDING_TITLE: 'Your boarding pass, always with you',
  GENERAL_ONBOARDING_BOARDING_DESC: 'It’s there even when you’re offline.',
  GENERAL_ONBOARDING_STATUS_TITLE: 'Be the first to know',
  GENERAL_ONBOARDING_STATUS_DESC: 'Gates, delays and changes: we’ll tell you as soon as we know.',
  GENERAL_ONBOARDING_REWARDS_TITLE: 'Every flight rewards you',
  GENERAL_ONBOARDING_REWARDS_DESC: 'Earn points and use them for seats, baggage and flights.',
  GENERAL_ONBOARDING_START: 'Get started',
  GENERAL_ONBOARDING_COUNTRY_TITLE: 'Where do you live?',
  GENERAL_ONBOARDING_REGION: 'Country of residence',
  GENERAL_ONBOARDING_PRIVACY: 'I’ve read the privacy notice',
  GENERAL_ONBOARDING_TERMS: 'I accept the terms and conditions',

  // Booking on the website
  BKN_LINKOUT_TITLE: 'Book your next flight',
  BKN_LINKOUT_DESC: 'For now, you can book on our website. It opens outside the app.',
  BKN_LINKOUT_BUTTON: 'Book on the website',
  ZQR_CONTACT_HEADING: 'How can we help?',
  ZQR_CONTACT_CHAT: 'Chat with us',
  ZQR_CONTACT_CALL: 'Call us',
  ZQR_CONTACT_WHATSAPP: 'WhatsApp',
  ZQR_CONTACT_MESSENGER: 'Messenger',
  ZQR_MENU_MORE_ZENQORAPHONENUMBERS: 'All phone numbers',
  ZQR_MORE_MENU_TERMS_CONDITIONS_PT_2: 'Terms and conditions',
  ZQR_MENU_MORE_CONTRACTOFCARRIAGE: 'Contract of carriage',
  ZQR_COMPREHENSIVE_PRIVACY_TITLE: 'Privacy notice',
  GENERAL_LEGAL_TERMSANDCONDITIONS:
    'You may use this app to book and manage your own trips, and those of people who have asked you to. Keep your password and reservation codes to yourself: whoever has them can see and change a trip.\n\nFares and seats are yours once your purchase is confirmed. Each fare has its own rules for changes, refunds and baggage.\n\nTimes and gates can change at short notice. At the airport, the screens and our staff have the last word.\n\nThis is a summary. Contact us for the full terms.',
  GENERAL_LEGAL_CONTRACTOFCARRIAGE:
    'Your ticket is your contract with Zenqora. It is personal, and holds for the flights that it names, in their order.\n\nBring the documents that your destination requires, check in on time and be at the gate when boarding begins.\n\nIf we cancel or delay your flight, you have the rights that the law gives you, and we’ll tell you your options.\n\nThis is a summary. Contact us for the full contract.',
  ZQR_COMPREHENSIVE_PRIVACY_DESC:
    'We use your name, contact details and travel documents to run your trips and your Rewards account. We pass them to border authorities and partner airlines when your trip requires it.\n\nWe also measure how the app is used, with the help of service providers. You can turn off error reports and choose your notifications in More.\n\nYou may ask to see, correct or delete your data.\n\nThis is a summary. Contact us for the full notice.',
} as const;
