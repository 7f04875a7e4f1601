/** The screens of the More tab. */
export const MoreScreens = {
  MENU: 'MoreAndPreferences',
  FLIGHT_TRACKER: 'FlightTracker',
  SUPPORT_AND_LEGAL: 'SupportAndLegal',
  DISPLAY_SETTINGS: 'DisplaySettings',
  CONTACT: 'Contact',
  NOTIFICATION_PREFERENCES: 'NotificationPreferences',
} as const;

/**
 * The route names, such as 'FlightTracker', not the keys; an entry added to the object joins this
 * union by itself.
 */
export type MoreScreen = (typeof MoreScreens)[keyof typeof MoreScreens];
