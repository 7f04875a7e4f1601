/*
 * Gives the navigators and their screens fixed string names, grouped by the navigator they belong
 * to, so that callers and registrations meet on the same text. A way into a nested screen takes
 * one name per level: `navigateToRedemptions` passes `RootStackScreens.ANCILLARIES_STACK`, then
 * `AncillariesScreens.REDEMPTIONS_STACK` as its `screen`. At run time the values count, not the
 * keys, and the two often differ. The objects are `as const`, which keeps each value a literal
 * type from which unions such as `RootStackScreen` are derived. The import is of a type only, so
 * it loads nothing at run time.
 */
import type { ProfileParams } from './params';

/** Ids of the navigators; each value equals its name. */
export const ROOT_STACK_ID = 'ROOT_STACK_ID';
export const BOTTOM_TABS_STACK_ID = 'BOTTOM_TABS_STACK_ID';
export const HOME_STACK_ID = 'HOME_STACK_ID';
export const BOOKING_STACK_ID = 'BOOKING_STACK_ID';
export const BOOKING_TAB_STACK_ID = 'BOOKING_TAB_STACK_ID';
export const MY_TRIPS_STACK_ID = 'MY_TRIPS_STACK_ID';
export const CHECKIN_STACK_ID = 'CHECKIN_STACK_ID';
export const TRAVEL_HUB_STACK_ID = 'TRAVEL_HUB_STACK_ID';
/**
 * An id is not a route name: `navigate` takes 'ANCILLARIES_STACK' from `RootStackScreens`, and
 * this string, with its "_ID", would match no route there.
 */
export const ANCILLARIES_STACK_ID = 'ANCILLARIES_STACK_ID';
export const MANAGE_SEATS_STACK_ID = 'MANAGE_SEATS_STACK_ID';
export const PAYMENT_STACK_ID = 'PAYMENT_STACK_ID';
export const PAYMENT_METHOD_STACK_ID = 'PAYMENT_METHOD_STACK_ID';
export const FRIENDS_AND_FAMILY_STACK_ID = 'FRIENDS_AND_FAMILY_STACK_ID';
export const REDEMPTIONS_STACK_ID = 'REDEMPTIONS_STACK_ID';

/**
 * `notePayment` compares these values with the names of the open root routes and takes the first
 * that its `OUTSIDE` list lacks as the payment's flow. With 'BottomTabNavigationView' below
 * 'BOOKING_STACK', it passes over the tabs and keeps the key of the booking. A new root route
 * therefore counts as a possible payment flow unless it is added to that list.
 */
export const RootStackScreens = {
  ANCILLARIES_STACK: 'ANCILLARIES_STACK',
  BOARDING_PASS_ROUTER: 'BoardingPassRouter',
  BOOKING_STACK: 'BOOKING_STACK',
  BOTTOM_TABS: 'BottomTabNavigationView',
  FRIENDS_AND_FAMILY_STACK: 'FRIENDS_AND_FAMILY_STACK',
  IROPS_VIEW: 'IropsView',
  CHECKIN_STACK: 'CHECKIN_STACK',
  FULL_MODAL: 'FullModal',
  MODAL: 'Modal',
  MODAL_FORM: 'ModalForm',
  MODAL_UPDATE: 'ModalUpdate',
  MODAL_NEW_FEATURES: 'ModalNewFeatures',
  NOTIFICATION_PROMPT_VIEW: 'NotificationPromptView',
  ONBOARDING_VIEW: 'OnboardingView',
  PAYMENT_STACK_APP: 'PAYMENT_STACK_APP',
  PAY_RESERVATION_ONHOLD_STACK: 'PayReservationOnHoldStack',
  REWARDS_ACTIVITY_BOTTOM_SHEET_VIEW: 'REWARDS_ACTIVITY_BOTTOM_SHEET_VIEW',
  TRAVEL_HUB_STACK: 'TRAVEL_HUB_STACK',
} as const;

/** Only the first five are tabs. */
export const BottomTabsScreens = {
  HOME: 'HomeTab',
  MY_TRIPS: 'MyTrips',
  BOOKING: 'Booking',
  PROFILE: 'Profile',
  MORE: 'More',
  FLIGHT_STATUS: 'FlightStatus',
  IROPS: 'Irops',
} as const;

/**
 * Some names stand in other navigators too: 'OnboardingView' and 'NotificationPromptView' in the
 * root stack, 'TierBenefits' and 'RedeemableRewards' in the Profile tab. `currentScreen` returns
 * the bare name, so it cannot tell which of the two is in front.
 */
export const HomeScreens = {
  HOME: 'Home',
  MY_TRIPS_STACK: 'MyTripsNavigator',
  ON_BOARDING: 'OnboardingView',
  KEY_FEATURES: 'KeyFeaturesView',
  NOTIFICATION_PROMPT: 'NotificationPromptView',
  TierBenefits: 'TierBenefits',
  RedeemableRewards: 'RedeemableRewards',
  WEB_VIEW: 'WebView',
} as const;

/**
 * The value also decides what `sendViewOf` reports: 'Booker' becomes `VIEW_BOOKER`, which
 * `ViewNames` has, while 'Confirmation' becomes `VIEW_CONFIRMATION`, which it lacks, so nothing is
 * sent. Renaming a value can end a report without any error.
 */
export const BookingScreens = { BOOKER: 'Booker', CONFIRMATION: 'Confirmation' } as const;

/**
 * The modals have values of their own, such as 'ModalBooking' beside the root's 'Modal', so a name
 * tells which navigator is meant. The review, payment plan and payment method screens do share
 * their values with `PaymentScreens` and `PaymentMethodsScreens`.
 */
export const BookingFlowScreens = {
  MODAL: 'ModalBooking',
  MODAL_LOGIN: 'ModalBookingLogin',
  MODAL_FORM: 'ModalFormBooking',
  MODAL_EDIT_PAX: 'ModalEditPassengerBKN',
  FLIGHT_OPTIONS: 'FlightOptions',
  CHANGE_CABIN: 'ChangeCabin',
  CUSTOMIZE_TRIP: 'CustomizeTrip',
  REVIEW_AND_PAY: 'ReviewAndPayView',
  REVIEW_ITINERARY: 'ReviewItinerary',
  TRIP_SUMMARY: 'TripSummary',
  SELECT_PAYMENT_METHOD: 'SelectPaymentMethod',
  PAYMENT_PLAN: 'PaymentPlan',
  BKN_MANAGE_BAGGAGE_STACK: 'ManageBaggageBKNStack',
  BKN_MANAGE_SEATS_STACK: 'ManageSeatsBKNStack',
  BKN_MANAGE_CARRY_ON_STACK: 'ManageCarryOnBKNStack',
} as const;

/** The steps of the booking header; reads both ways, by name and by number. */
export enum CurrentStep {
  /**
   * Counting starts at 1, so no step is falsy and a plain truth test can tell a step from none.
   */
  REVIEW_ITINERARY_STEP = 1,
  CUSTOMIZE_TRIP_STEP = 2,
  /**
   * Read by number, `CurrentStep[3]` gives 'TRIP_SUMMARY', without the "_STEP" that the other
   * names end in.
   */
  TRIP_SUMMARY = 3,
  REVIEW_AND_PAY_STEP = 4,
}

/**
 * 'TRAVEL_HUB_STACK' is also a root route. `openRoutes` lists the root stack alone, so a payment's
 * check for routes outside its flow never sees the one nested here.
 */
export const MyTripsScreens = {
  HOME_TESTING: 'HOME_TESTING',
  MY_TRIPS_LIST: 'MyTripsList',
  SEARCH_FLIGHT_TESTING: 'Search your Flight',
  TRAVEL_HUB_STACK: 'TRAVEL_HUB_STACK',
} as const;

/**
 * 'PASSENGER_DETAILS', 'Documents' and 'STAND_BY_UPGRADE_LIST' recur in `ReravoZozScreens`. A view
 * of either passenger screen is therefore reported under the same `VIEW_PASSENGER_DETAILS`.
 */
export const CheckinScreens = {
  BOARDING_PASS_HUB: 'BoardingPassHub',
  PASSENGER_DETAILS: 'PASSENGER_DETAILS',
  DOCUMENTS: 'Documents',
  PASSENGERS_TO_CKI: 'PassengersToCKI',
  BOARDING_PASS: 'BoardingPassReview',
  HAZMAT_POLICY: 'HazmatPolicy',
  CHECKING_REVIEW: 'CheckinReview',
  EXPANDED_BOARDING_PASS: 'ExpandedBoardingPassQR',
  RESERVATION_ON_HOLD: 'ReservationHold',
  STAND_BY_UPGRADE_LIST: 'STAND_BY_UPGRADE_LIST',
  CONFIRMATION_CARRY_ON: 'ConfirmationCarryOn',
  CHECKIN_INELEGIBLE: 'CheckinInelegible',
} as const;

/**
 * The key `TRAVEL_HUB` stands for 'TripDetail', and it is this value that leads `sendViewOf` to
 * `VIEW_TRIPDETAIL`.
 */
export const ReravoZozScreens = {
  TRAVEL_HUB: 'TripDetail',
  PASSENGER_DETAILS: 'PASSENGER_DETAILS',
  STAND_BY_UPGRADE_LIST: 'STAND_BY_UPGRADE_LIST',
  DOCUMENTS: 'Documents',
} as const;

/** The stacks of the trip-extras navigator; the first is what opens by itself. */
export const AncillariesScreens = {
  MANAGE_SEATS_STACK: 'MANAGE_SEATS_STACK',
  MANAGE_BAGGAGE_STACK: 'MANAGE_BAGGAGE_STACK',
  PAYMENT_STACK: 'PAYMENT_STACK',
  SPECIAL_REQUEST_STACK: 'SPECIAL_REQUEST_STACK',
  MANAGE_EXTRAS_STACK: 'MANAGE_EXTRAS_STACK',
  MODIFY_TRIP_STACK: 'MODIFY_TRIP_STACK',
  UPGRADE_STACK: 'UPGRADE_STACK',
  REDEMPTIONS_STACK: 'REDEMPTIONS_STACK',
} as const;

export const ManageSeatsScreens = {
  MANAGE_SEATS_SCREEN: 'MANAGE_SEATS_SCREEN',
  SEAT_MAP: 'SEAT_MAP',
} as const;

export const MANAGE_BAGGAGE_STACK_ID = 'MANAGE_BAGGAGE_STACK_ID';

export const ManageBaggageScreens = {
  MANAGE_BAGGAGE_SCREEN: 'MANAGE_BAGGAGE_SCREEN',
  ADD_EDIT_BAGGAGE: 'ADD_EDIT_BAGGAGE',
  REDEEM_BAGGAGE: 'REDEEM_BAGGAGE',
} as const;

export const MANAGE_EXTRAS_STACK_ID = 'MANAGE_EXTRAS_STACK_ID';

export const ManageExtrasScreens = { MANAGE_EXTRAS_SCREEN: 'MANAGE_EXTRAS_SCREEN' } as const;

export const SPECIAL_REQUEST_STACK_ID = 'SPECIAL_REQUEST_STACK_ID';

export const SpecialRequestScreens = { SPECIAL_REQUEST_SCREEN: 'SPECIAL_REQUEST_SCREEN' } as const;

export const UPGRADE_STACK_ID = 'UPGRADE_STACK_ID';

/**
 * These values differ from the 'ReviewAndPayView' and 'PaymentConfirmationDetails' of
 * `PaymentScreens`, so the name alone tells the payment of an upgrade from the others.
 */
export const UpgradeScreens = {
  UPGRADE_SCREEN: 'UPGRADE_SCREEN',
  UPGRADE_REVIEW_AND_PAY: 'UPGRADE_REVIEW_AND_PAY',
  UPGRADE_PAYMENT_CONFIRMATION: 'UPGRADE_PAYMENT_CONFIRMATION',
} as const;

export const FriendsAndFamilyScreens = {
  BENEFITS_SHARED: 'BENEFITS_SHARED',
  SELECT_PASSENGER: 'SELECT_PASSENGER',
} as const;

/**
 * 'PaymentMethod' is a screen of the Profile tab as well; code that goes by the bare name has to
 * know the navigator too.
 */
export const PaymentScreens = {
  REVIEW_AND_PAY: 'ReviewAndPayView',
  PAYMENT_METHOD: 'PaymentMethod',
  PAYMENT_CONFIRMATION: 'PaymentConfirmationDetails',
} as const;

export const PaymentMethodsScreens = {
  PAYMENT_PLAN: 'PaymentPlan',
  SELECT_PAYMENT_METHOD: 'SelectPaymentMethod',
} as const;

/** The Profile tab of a member. Each value equals its key: crashes are counted by it. */
export const ProfileScreens = {
  ProfileTabs: 'ProfileTabs',
  ProfileHub: 'ProfileHub',
  MyStatus: 'MyStatus',
  RewardsProgram: 'RewardsProgram',
  RewardsActivity: 'RewardsActivity',
  Redemption: 'Redemption',
  RedeemableRewards: 'RedeemableRewards',
  TierBenefits: 'TierBenefits',
  CobrandBenefits: 'CobrandBenefits',
  DigitalCard: 'DigitalCard',
  MyInformation: 'MyInformation',
  AboutMe: 'AboutMe',
  Contact: 'Contact',
  EmergencyContact: 'EmergencyContact',
  PassengerInformation: 'PassengerInformation',
  SecureFlightInformation: 'SecureFlightInformation',
  AddDocument: 'AddDocument',
  Passport: 'Passport',
  Visa: 'Visa',
  Residence: 'Residence',
  ManagePassports: 'ManagePassports',
  ManageVisas: 'ManageVisas',
  ManageResidences: 'ManageResidences',
  TravelCompanions: 'TravelCompanions',
  ManageTravelCompanions: 'ManageTravelCompanions',
  PaymentMethodsList: 'PaymentMethodsList',
  PaymentMethod: 'PaymentMethod',
  ManagePaymentMethods: 'ManagePaymentMethods',
  DestinationAddressNew: 'DestinationAddressNew',
  ManageDestinationAddress: 'ManageDestinationAddress',
  PersonalPreferences: 'PersonalPreferences',
  SettingsHub: 'SettingsHub',
  SelectRecoverOption: 'SelectRecoverOption',
  RecoverData: 'RecoverData',
  RecoverNIP: 'RecoverNIP',
} as const satisfies { [Name in Exclude<keyof ProfileParams, 'WaysRedeem' | 'WebView'>]: Name };

/** The Profile tab while nobody is logged in. */
export const AuthenticationNavigatorViews = {
  ZQ_REWARDS_HOME: 'ZQRewardsHome',
  LOGIN: 'Login',
  QUICK_SIGN_UP: 'QuickSignUp',
  ENROLLMENT_OTP_CODE: 'EnrollmentOTPCode',
  ENROLLMENT_OTP_CODE_NEW: 'EnrollmentOTPCodeNew',
  SIGN_UP_CONFIRMATION: 'SignUpConfirmation',
  RECOVER_WITH_ACCOUNT_NUMBER: 'RecoverWithAccountNumber',
} as const;

/** The stack in which a member changes the password or the PIN. */
export const RecoverDataNavigatorViews = {
  RecoverPassword: 'RecoverPassword',
  OTPCode: 'OTPCode',
  SuccessChange: 'SuccessChange',
} as const;

/** The name of a route of the root stack. */
// Kept, though nothing uses it yet.
export type RootStackScreen = (typeof RootStackScreens)[keyof typeof RootStackScreens];
