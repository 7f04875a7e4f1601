/**
 * Provides the English wording for the home screen: offers, cards, the trip to the airport and the
 * first run. Days left follow the i18next naming for plurals, so a count of 1 reads '1 day left'
 * and 3 reads '3 days left', while the last day has a text of its own without a count. Some texts
 * state facts that the app's behaviour must match: the tour has four pages, the reminder comes
 * after an hour, as both the detail and its button say, and the route opens in Waze. If one of
 * these changes, its text has to change with it.
 */
export const homeOffersEn = {
  // Somewhere to go
  CKI_PERSO_PRICE_FROM: 'From {{price}}',
  HOME_OFFERS_TITLE: 'For you',
  HOME_OFFERS_NOT_LOADED: 'We couldn’t load your offers',
  HOME_OFFERS_ALL: 'All offers',
  HOME_OFFER_DAYS_LEFT: '{{count}} day left',
  HOME_OFFER_DAYS_LEFT_plural: '{{count}} days left',
  HOME_OFFER_LAST_DAY: 'Ends today',
  HOME_OFFER_FLY: 'Fly to {{destination}}',
  BKN_AIRPORTSELECTION_RECOMMENDED: 'Recommended for you',

  // Cards
  HOME_TRACKER_REWARDS_DETAIL: 'See what you can get',
  HOME_TRACKER_NOT_LOADED: 'We couldn’t load your points',
  HOME_TRACKER_BENEFITS: 'Your level benefits',
  HOME_COBRAND_TERMS: 'Terms and conditions',
  ZQR_HOME_BETA_TITLECHAT: 'Need a hand?',
  ZQR_HOME_BETA_SUBTITLECHAT: 'Chat with us or give us a call',
  HOME_KEY_FEATURES: 'Get to know the app',
  HOME_KEY_FEATURES_DETAIL: 'What it does for you, in four pages',
  HOME_KEY_FEATURES_NEXT: 'Next',
  HOME_KEY_FEATURES_DONE: 'Done',
  IROPS_ENABLE_NOTIFICATIONS: 'Turn on notifications',
  IROPS_GET_NOTIFICATIONS: 'Know at once when your gate or your flight changes',

  // The way to the airport
  HOME_TRAFFIC_TITLE: 'Leave with time to spare',
  HOME_TRAFFIC_DETAIL: 'The road to the airport takes {{estimate}} right now. We can remind you in an hour.',
  HOME_TRAFFIC_REMIND: 'Remind me in an hour',
  HOME_TRAFFIC_MAP: 'See the route in Waze',

  // The first run
  GENERAL_PROMPT_TITLE: 'Be the first to know',
  GENERAL_PROMPT_DESC: 'We’ll tell you when check-in opens, and when your gate or your flight changes.',
  GENERAL_PROMPT_LATER: 'Not now',
  CKI_PERSO_BAD_URL: 'We couldn’t open that link',
  BKG_ALPHA_MSG_TITLE: 'Continue on our website',
} as const;
