/*
 * Ties each modal type to a title and to a function that loads its component, so that listing a
 * modal here does not import its code. The loaders written out here resolve to an object with the
 * component under `default`, the shape of a module with a default export; where a module exports
 * its components by name or inside an object, the loader reshapes it. The helpers at the top keep
 * one import path for several modals. The type-only imports let a misspelt name fail at compile
 * time without pulling the module in.
 */
import { fromAccountFlow } from '@/account/loadAccountFlow';
import type { pickers } from '@/booking/search/pickers';
import { speaksAtStart } from '@/core/copy/speaksAtStart';
import type { ModalContents } from '@/core/navigation/registry';
import type { scanFlow } from '@/pickers/scan/scanFlow';
import { fromBookingFlow } from '../navigation/loadBookingFlow';
import { fromBookingPassengers, fromBookingPay } from '../navigation/loadBookingSteps';
import { fromTripFlow } from '../navigation/loadTripFlow';

/**
 * Being a function, it starts the import only when called. AREA_CODE and COUNTRY both use it, and
 * a repeated `import()` yields the module that is already loaded.
 */
const loadLocationSelector = () => import('@/pickers/countries/LocationSelector');
const loadStatusModals = () => import('@/loyalty/status/modals');
/**
 * Works in two steps: the outer call runs while the table is built and only notes the name; the
 * inner function imports the module when the modal is needed. `fromScanFlow('Tips')` thus loads
 * nothing, and calling its result resolves to `{ default: scanFlow.Tips }`.
 */
const fromScanFlow =
  <Name extends keyof typeof scanFlow>(name: Name) =>
  async () => ({ default: (await import('@/pickers/scan/scanFlow')).scanFlow[name] });

/**
 * `Name` is generic so that the result has the type of the one picker that was asked for, not a
 * union of them all.
 */
const fromSearchPickers =
  <Name extends keyof typeof pickers>(name: Name) =>
  async () => ({ default: (await import('@/booking/search/pickers')).pickers[name] });

/** What the modal routes show, by type. A feature adds its line here. */
export const modalContents: ModalContents = {
  ADD_TRIP_MODAL: {
    title: 'TH_ADD_TRIP_TITLE',
    // The module has a default export, so its import can be passed on as it is.
    load: () => import('@/trips/add-trip/AddTripModalComponent'),
  },
  ADD_PAYMENT_METHOD: {
    title: 'ZQR_PAYMENTS_ADD_NEW_PAYMENT_CARD',
    load: () => import('@/payments/cards/form/AddPaymentMethodModal'),
  },
  BKN_FARE_RULES: {
    title: 'BKN_GENERAL_CART_FARE_RULES',
    load: fromBookingPay('FareRules'),
  },
  BKN_RECEIPT: { title: 'BKN_RECEIPT_TITLE', load: fromBookingPay('Receipt') },
  AREA_CODE: {
    title: 'CKI_CHECK_IN_MODAL_AREA_CODE',
    // `AreaCodeModal` is a named export of a module that holds `CountryModal` too, so it is moved
    // to `default` here.
    load: () => loadLocationSelector().then(({ AreaCodeModal }) => ({ default: AreaCodeModal })),
  },
  BKN_WHO_IS_TRAVELING: {
    title: 'BKN_WHO_IS_TRAVELING_TITLE',
    load: fromBookingPassengers('WhoIsTraveling'),
  },
  BKN_EDIT_PASSENGER: {
    title: 'BKN_WHO_IS_TRAVELING_TITLE',
    load: fromBookingPassengers('EditPassengerForm'),
  },
  COUNTRY: {
    title: 'ZQR_WALLET_COUNTRY',
    load: () => loadLocationSelector().then(({ CountryModal }) => ({ default: CountryModal })),
  },
  PLACES_AUTOCOMPLETE: {
    title: 'ZQR_AUTOCOMPLETE_TITLE',
    load: () => import('@/pickers/address/PlacesAutocompleteModal'),
  },
  MODAL_PROFILE: {
    title: 'ZQR_LOG_IN_PROGRAM',
    load: () => import('@/account/ProfileModal'),
  },
  ZQR_REWARDS_OTP: {
    title: 'ZQR_THREATMETRIX_CODE_TITLE',
    load: fromAccountFlow('StepUp'),
  },
  TMX_UNLIMITED_BLOCKED: {
    title: 'ZQR_THREATMETRIX_ACCOUNT_BLOCKED',
    load: fromAccountFlow('AccountBlocked'),
  },
  TMX_TEMPORARY_BLOCKED: {
    title: 'ZQR_THREATMETRIX_LIMIT_TITLE',
    load: fromAccountFlow('TryLimits'),
  },
  VERIFY_EMAIL: { title: 'ZQR_VERIFY_EMAIL', load: fromAccountFlow('VerifyEmail') },
  SEARCH_AIRPORT: {
    title: 'CKI_FLIGHTSTATUS_AIRPORT',
    load: () => import('@/pickers/airports/SearchAirport'),
  },
  BOOKING_AIRPORTS: {
    title: 'CKI_FLIGHTSTATUS_AIRPORT',
    load: fromSearchPickers('BookingAirports'),
  },
  BOOKING_CALENDAR: {
    title: 'BKN_SEARCHFLIGHTS_DATES_DATES',
    load: fromSearchPickers('CalendarModal'),
  },
  SELECT_PASSENGERS: {
    title: 'BKN_SEARCHFLIGHTS_PAX_TITLE',
    load: fromSearchPickers('SelectPassengers'),
  },
  OPERATING_CARRIER_OPTIONS: {
    title: 'CKI_FLIGHTSTATUS_AIRLINE',
    load: () => import('@/pickers/carriers/OperatingCarrierOptionsModal'),
  },
  FLIGHT_DETAIL_MODAL: {
    title: 'TH_RERAVOZOZ_FLIGHT_DETAILS',
    load: fromTripFlow('FlightDetail'),
  },
  PASSENGER_INFO: {
    title: 'CKI_CHECKINHUB_TITLE',
    // The component is a property of the exported `road` object. The parentheses make the import
    // finish before `road` is read from the module.
    load: async () => ({ default: (await import('@/checkin/screens/road')).road.PassengerInfoModal }),
  },
  SCAN_DOCUMENT: { title: 'CKI_SCANNER_SCAN_DOCUMENT', load: fromScanFlow('Scanner') },
  SCAN_TIPS: { title: 'CKI_SCAN_TIPS_TITLE_MODAL', load: fromScanFlow('Tips') },
  WHERE_IS_MY_TRAVEL_DOC_INFORMATION: {
    title: 'CKI_WHERE_IS_MY_VISA_ACTIONABLE',
    load: fromScanFlow('WhereIsMyInformation'),
  },
  BOARDING_PASS_PERSIST: {
    title: 'CKI_BOARDINGPASS_TITLE',
    load: speaksAtStart(() => import('../navigation/PersistedPass')),
  },
  SELECT_FARE: {
    title: 'BKN_FARESELECTION_FARE_TITLE',
    load: fromBookingFlow('SelectFare'),
  },
  SEAT_MAP_INFO: {
    title: 'TH_SEATMAP_INFO_TITLE',
    load: fromTripFlow('SeatMapInfo'),
  },
  MODAL_SEATMAP_DETAIL_PASSENGER: {
    title: 'TH_SEATMAP_SELECT_PASSENGER',
    // The modal is taken out of the `seatFlow` object, which also has to be loaded first.
    load: async () => ({ default: (await import('../navigation/seatFlow')).seatFlow.PassengerModal }),
  },
  SELECT_SEAT_MODAL: {
    title: 'TH_SELECT_SEAT_TITLE',
    // A named export: passing the bare import on would leave `default` without the component.
    load: async () => ({ default: (await import('@/seatmap/select-seat/SelectSeatModal')).SelectSeatModal }),
  },
  CONTACT_INFORMATION_FORM: {
    title: 'TH_CONTACT_TITLE',
    load: () => import('@/trips/passenger-detail/contact/ContactInformationForm'),
  },
  NOTIFICATIONS_CENTER_MODAL: {
    title: 'IROPS_CENTRAL_TITLE',
    load: () => import('@/notifications/centre/NotificationCenter'),
  },
  EDIT_EMAIL_NOTIFICATION: {
    title: 'IROPS_PREFERENCE_EMAIL_TITLE',
    load: () => import('@/notifications/preferences/NotificationEmail'),
  },
  MODAL_SUPPORT: {
    title: 'ZQR_MENU_MORE_SUPPORTANDLEGAL',
    load: fromTripFlow('Support'),
  },
  REWARDS_STATUS: {
    title: 'ZQR_STATUS_TITLE',
    // Shares its module with TIER_BENEFITS, so whichever of the two opens first loads the code for
    // both.
    load: () => loadStatusModals().then(({ RewardsStatusModal }) => ({ default: RewardsStatusModal })),
  },
  TIER_BENEFITS: {
    title: 'ZQR_REWARDS_MY_BENEFITS',
    load: () => loadStatusModals().then(({ TierBenefitsModal }) => ({ default: TierBenefitsModal })),
  },
  SELECTFARE_VOLUNTARY_MODAL: {
    title: 'IROPS_FARE_OPTIONS_TITLE',
    load: () => import('@/irops/voluntary-changes/SelectFareVoluntaryModal'),
  },
};
