/** Event types of monitoring's custom events. */
export const CustomEvents = {
  ANCILLARIES_FAILED: 'ancillariesFailedRequest',
  APP_VIEWS: 'appViews',
  BENEFITS_FAILED: 'benefitsFailedRequest',
  BEST_MATCH_MODAL: 'bestMatchModal',
  COMPONENT_IROPS_VIEW: 'componentIropsView',
  CONFIRM_FLIGHT_BUTTON: 'confirmFlightButton',
  EMPTY_NOTIFICATION_CENTER: 'emptyNotificationCenter',
  EVENT_TIME_BUTTON: 'eventTimeButton',
  IROPS_CONTACT_BUTTON: 'iropsContactButton',
  IROPS_DISCLAIMER_MODAL_CHECK_IN: 'iropsDisclaimerModalCheckin',
  NON_ELIGIBLE_REASON: 'iropsNonElegibleReason',
  FILTER_SORT_EVENTS: 'filterSortEvents',
  PAYMENT_FAILED: 'paymentFailedRequest',
  PRESS_BUTTON: 'pressButton',
  REFUND_BUTTON: 'refundButton',
  REVIEW_MY_OPTIONS_BUTTON: 'reviewMyOptionsButton',
  SEATMAP_FAILED: 'seatmapFailedRequest',
  SEAT_SELECTION_FAILED: 'seatSelectionFailedRequest',
  SEAT_SELECTION_SUCCESS: 'seatSelectionSuccessRequest',
  SUCCESS_SCREEN: 'successScreen',
  UPDATE_PRODUCT: 'updateProductsFailedRequest',
  UPDATE_PRODUCT_ROLLBACK: 'updateProductsRollbackFailedRequest',
  USER_PREFERENCES_LANGUAGES: 'addUserPreferencesLanguageEvent',
  USER_PREFERENCES_THEME: 'addUserPreferencesThemeEvent',
  FLEXIBILITY_POLICY: 'flexibilityPolicy',
  NOTIFICATION_CENTER: 'notificationCenter',
} as const;

/** Event names recorded with those types. */
export const CustomEventsTypes = {
  BEST_MATCH_MODAL_IROPS: 'bestMatchModalIrops',
  CONFIRM_FLIGHT: 'confirmFlight',
  EMPTY_NOTIFICATION_CENTER_IROPS: 'emptyNotificationCenter',
  EVENT_TIME: 'eventTime',
  FILTER_SORT: 'filterSort',
  IROPS_CONTACT: 'iropsContact',
  IROPS_VIEW: 'iropsView',
  NON_ELIGIBLE_REASON: 'nonEligibleReason',
  PRESS_BUTTON_IROPS: 'pressButtonIrops',
  REFUND: 'refund',
  REVIEW_MY_OPTIONS: 'reviewMyOptions',
  SEAT_SELECTION: 'seatSelection',
  USER_PREFERENCES_LANGUAGES: 'userPreferencesLanguage',
  USER_PREFERENCES_THEME: 'userPreferencesTheme',
  FLEXIBILITY_POLICY_IROPS: 'flexibilityPolicyIrops',
  NOTIFICATION_CENTER_IROPS: 'notificationCenter',
} as const;

/** Where the disruption disclaimer and summaries are shown. */
export const Screens = {
  FLIGHT_SUMMARY: 'FlightSummary',
  HOME: 'Home',
  MY_TRIPS: 'MyTrips',
  TRAVEL_HUB: 'ReravoZoz',
  CONFIRMATION: 'ConfirmationIrops',
  FLEXIBILITY_POLICY: 'FlexibilityPolicy',
} as const;
