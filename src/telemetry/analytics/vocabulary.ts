import {
  FARE_FAMILY_CLASS_BASIC,
  FARE_FAMILY_CLASS_CLASSIC,
  FARE_FAMILY_CLASS_SUMMIT,
  FARE_FAMILY_CLASS_ZQ_PLUS_FLEX,
} from '@/core/reservation/bookingClasses';

/**
 * The words that analytics events are made of. Reports are built on these texts: a changed one splits the history
 * of an event in two.
 */

export const Funnels = {
  ZQR: 'ZQR',
  BKI: 'BKI',
  CKI: 'CKI',
  MYB: 'MYB',
  TRAVEL_HUB: 'TH',
  FST: 'FST',
} as const;

export const SubFunnels = {
  ADD_TRIP: 'Add Trip',
  BASIC_INFORMATION: 'Basic Information',
  BENEFITS_TIERS: 'Benefits Tiers',
  BOARDING_PASS: 'Boarding Pass',
  BOOKER: 'Booker',
  BOOKING: 'Booking',
  CHEKIN_ELEGIBILITY: 'Check-in Eligibility',
  CHEKIN_UPDATE_DOCUMENTS: 'Check-in Update Documents',
  COBRAND_BENEFITS: 'Cobrand Benefits',
  CONFIRMATION: 'Confirmation',
  CONTACT: 'Contact',
  CONTACT_HOME: 'Contact Home',
  CONTACT_MORE_MENU: 'Contact More Menu',
  CUSTOMIZE_YOUR_TRIP: 'Customize Your Trip',
  DESTINATION_ADDRESS: 'Destination Address',
  DOC_RESIDENCE: 'Residence Document',
  EDIT_PAX: 'Edit Passenger',
  EMERGENCY_CONTACT: 'Emergency Contact',
  ENROLLMENT: 'Enrollment',
  EXPLORE_APP: 'Explore App',
  FLIGHT_OPTIONS: 'Flight Options',
  FLIGHT_STATUS: 'Flight Status',
  LOGIN: 'Login',
  MANAGE_BAGGAGE: 'Manage Baggage',
  MANAGE_EXTRAS: 'Manage Extras',
  MY_TRIPS: 'My Trips',
  NEW_COMPANION_DOC_RESIDENCE: 'New Companion Residence Document',
  NEW_COMPANION_SECURE_FLIGHT_INFO: 'New Companion Secure Flight Info',
  ONBOARDING: 'Onboarding',
  OTP_CODE: 'OTP Code',
  PASSENGER_INFORMATION: 'Passenger Information',
  PASSPORT: 'Passport',
  PASSWORD_CONFIRMATION: 'Password Confirmation',
  PAYMENT_METHODS: 'Payment Methods',
  PERSONAL_PREFERENCES: 'Personal Preferences',
  PROFILE: 'Profile',
  RECOVER_NIP: 'Recover NIP',
  RECOVER_PASSWORD: 'Recover Password',
  REDEMPTIONS: 'Redemptions',
  RESET: 'Reset',
  RESET_PASSWORD: 'Reset Password',
  REVIEW_PAY: 'Review & Pay',
  SEARCH_FLIGHTS: 'Search Flights',
  SEATMAP: 'Seatmap',
  SECURE_FLIGHT_INFO: 'Secure Flight Info',
  SELECT_FARE: 'Select Fare',
  SPECIAL_REQUEST: 'Special Request',
  STAND_BY: 'Stand By',
  TRAVEL_HUB: 'Travel Hub',
  TRIP_DETAILS: 'Trip Details',
  TRIP_MANAGER: 'Trip Manager',
  TRIP_SUMMARY: 'Trip Summary',
  VISA: 'Visa',
  WHO_IS_TRAVELING: 'Who Is Traveling',
} as const;

export type SubFunnel = (typeof SubFunnels)[keyof typeof SubFunnels];

/** The trip features have a table of their own (`tripEvents.ts`); events in both have one text. */
export const Events = {
  ABANDONED: 'abandoned',
  ADDPAX_DOC_RES: 'addpax_doc_res',
  ADDPAX_EC: 'addpax_ec',
  ADDPAX_INFO: 'addpax_info',
  ADDPAX_PASS: 'addpax_pass',
  ADDPAX_RESIDENCE: 'addpax_residence',
  ADDPAX_SECURE_INFO: 'addpax_secure_info',
  ADDPAX_VISA: 'addpax_visa',
  ADD_TO_CART: 'add_to_cart',
  BEGIN_CHECKOUT: 'begin_checkout',
  BOARDING_PASS_SHARE: 'boarding_pass_share',
  BOARDING_PASS_WALLET: 'boarding_pass_wallet',
  CHECKIN_DOCUMENTS: 'checkin_documents',
  CHECKIN_PASSPORT_SCAN: 'checkin_passport_scan',
  CHECKIN_PASSPORT_SCANNING_NR: 'checkin_passport_scanning_nr',
  CHECKIN_RESIDENCE_SCANNING_ERROR_NR: 'checkin_residence_scanning_error_nr',
  CONTACT_CALL: 'contact_call',
  CONTACT_FBMSG: 'contact_fbmsg',
  CONTACT_WTS: 'contact_wts',
  CREATE_ACCOUNT: 'create_account',
  EDITPAX_EC: 'editpax_ec',
  EDITPAX_INFO: 'editpax_info',
  EDITPAX_PASS: 'editpax_pass',
  EDITPAX_VISA: 'editpax_visa',
  ERROR: 'error',
  IS_NATIONALITY_PASSPORT_FAILED: 'is_nationality_passport_failed',
  JOURNEY_SUCCESS: 'journey_success',
  LOGIN: 'login',
  OUTBOUND_CLICK: 'outbound_click',
  PNR_LOOKUP: 'pnr_lookup',
  PURCHASE: 'purchase',
  PWD_CONFIRMATION: 'pwd_confirmation',
  PWD_OTP: 'pwd_otp',
  SELECT_PROMOTION: 'select_promotion',
  SHARE_GENERAL: 'share_general',
  SIGN_OUT: 'sign_out',
  SIGN_UP: 'sign_up',
  TRACK_FLIGHT: 'track_flight',
  VIEW_CART: 'view_cart',
  VIEW_ITEM: 'view_item',
  VIEW_PROMOTION: 'view_promotion',
} as const;

export const DefaultValues = {
  /** Stands for a value that is not available. */
  NA: 'NA',
  ZERO: '0',
  ONE: '1',
  CREDIT_CARD: 'Credit Card',
  ZQR_POINTS: 'ZQR Points',
  /** The airline's own carrier code. */
  ZQ: 'ZQ',
} as const;

export const Risk = { MEDIUM: 'medium' } as const;

/** How a member was identified. */
export const Methods = { EMAIL: 'email', ZQR: 'ZQR', BIOMETRICS: 'biometrics' } as const;

export const BiometricType = { NO_COINCIDENCE: 'no_coincidence' } as const;
export const BioSuccessType = { SUCCESS: 'Success' } as const;
export const RedeemType = { ZQR: 'ZQR' } as const;
export const JOURNEY_SUCCESS_TYPES = { SUCCESS: 'Success', UNSUCCESS: 'Unsuccess' } as const;

/** Form of payment. */
export const FopTypeItem = { CASH: 'cash', POINTS: 'points', BOTH: 'both' } as const;

/** Card brands as the payment service writes them. */
export const BankId = { AX: 'AX', BA: 'BA', CA: 'CA', IK: 'IK', MC: 'MC', TP: 'TP', VI: 'VI' } as const;

export const CabinCode = { J: 'J', W: 'W', Y: 'Y' } as const;

/** Cabins of the branded fares, by the keys of their configuration. */
export const FareFamily = { ZQ_PLUS: 'ZQ_PLUS', BUSINESS: 'BUSINESS', ECONOMY: 'ECONOMY' } as const;

/** Booking classes by cabin. Both generations of branded fares are sold in the same ones at present. */
export const BOOKING_CLASS_J = FARE_FAMILY_CLASS_SUMMIT;
export const BOOKING_CLASS_J_NEW_BF = FARE_FAMILY_CLASS_SUMMIT;
export const BOOKING_CLASS_Y = [
  ...FARE_FAMILY_CLASS_ZQ_PLUS_FLEX,
  ...FARE_FAMILY_CLASS_CLASSIC,
  ...FARE_FAMILY_CLASS_BASIC,
];
export const BOOKING_CLASS_Y_NEW_BF = BOOKING_CLASS_Y;

export const Installments = { ONE: '1' } as const;

/** Directions of a booked product; the outbound one is told by the word in it. */
export const Ancillaries = { INBOUND: 'inbound', OUTBOUND: 'outbound' } as const;

/** Directions by which the booking form counts the flight lists that were seen. */
export const FLIGHT_TYPE_FO = { INBOUND: 'INBOUND', OUTBOUND: 'OUTBOUND' } as const;

export const ItemType = { Ancillaries: 'Ancillaries' } as const;
export const ItemCategory = { Flight: 'Flight', Ancillary: 'Ancillary' } as const;
export const ItemListName = { Flights: 'Flights' } as const;

export const ItemCategory2 = {
  CARRY_ON: 'Carry-on',
  HAND_LUGGAGE: 'Hand luggage',
  LUGGAGE: 'Luggage',
  SEAT: 'Seat',
} as const;

export const ItemCategory3 = {
  ADD_ON: 'Add-on',
  CARRY_ON: 'Carry-on',
  FIRST: 'First',
  SECOND: 'Second',
  THIRD: 'Third',
  FOURTH: 'Fourth',
  FIFTH: 'Fifth',
  SIXTH: 'Sixth',
  SEVENTH: 'Seventh',
} as const;
