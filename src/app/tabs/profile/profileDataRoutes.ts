/*
 * Builds the route entries for the hub and the profile's data screens. Nearly all go through one
 * helper, which ties a title to a loader that imports the shared screens module and picks the
 * component of the same name. The module is evaluated once, so a second route finds it already
 * loaded.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { ProfileParams } from '@/core/navigation/params';
import type { memberScreens } from './memberScreens';

/**
 * Type only: a value import of `memberScreens` here would pull the screens in together with the
 * routes.
 */
type Flow = typeof memberScreens;

/**
 * The `import()` sits inside the function, so nothing is fetched until a route's `load` is called.
 */
const loadFlow = async (): Promise<Flow> => (await import('./memberScreens')).memberScreens;

/**
 * `Name` is limited to keys that the screens and `ProfileParams` share; a route without a screen,
 * or without declared parameters, is a compile error.
 */
const route = <Name extends keyof Flow & keyof ProfileParams>(name: Name, title: CopyId) => ({
  title,
  // Wraps the named component as `default`, the shape of a module with a default export.
  // `ProfileTabs` and `ProfileHub` both end at the same hub component.
  load: async () => ({ default: (await loadFlow())[name] }),
});

/** The hub, and the screens that show and change what the member's profile holds. */
export const profileDataRoutes = {
  ProfileTabs: route('ProfileTabs', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  ProfileHub: route('ProfileHub', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  DigitalCard: route('DigitalCard', 'ZQR_DIGITAL_CARD_TITLE'),
  MyInformation: route('MyInformation', 'ZQR_MY_INFORMATION_TITLE'),
  PassengerInformation: route('PassengerInformation', 'CKI_PASSENGERINFO_PAX_INFO'),
  AboutMe: route('AboutMe', 'ZQR_ACCOUNT_REV_ABOUT_ME'),
  Contact: route('Contact', 'BKN_PASSENGER_INFO_CONTACT_INFO_SUBTITLE'),
  EmergencyContact: route('EmergencyContact', 'CKI_PASSENGERINFO_EMERGENCY_CONTACT'),
  SecureFlightInformation: route('SecureFlightInformation', 'ZQR_ACCOUNT_SECURE_INFO_TITLE'),
  PersonalPreferences: route('PersonalPreferences', 'ZQR_PREFERENCES_TITLE'),
  ManageDestinationAddress: route('ManageDestinationAddress', 'ZQR_TRAVEL_DOCUMENTS_TITLE_DEST_ADDRESSES'),
  DestinationAddressNew: route('DestinationAddressNew', 'ZQR_ADDRESS_TITLE'),
  AddDocument: route('AddDocument', 'ZQR_TRAVEL_INFORMATION_ESSENTIAL'),
  ManagePassports: route('ManagePassports', 'ZQR_DOCUMENTS_PASSPORTS'),
  Passport: route('Passport', 'ZQR_ACCOUNT_TRAVEL_PASSPORT_TITLE'),
  ManageVisas: route('ManageVisas', 'ZQR_DOCUMENTS_VISAS'),
  Visa: route('Visa', 'ZQR_ACCOUNT_TRAVEL_VISA_TITLE'),
  ManageResidences: route('ManageResidences', 'ZQR_DOCUMENTS_RESIDENCES'),
  Residence: route('Residence', 'ZQR_TRAVEL_DOC_RESIDENCE'),
  ManagePaymentMethods: route('ManagePaymentMethods', 'ZQR_HUB_SECTION_MY_WALLET'),
  PaymentMethodsList: route('PaymentMethodsList', 'ZQR_PAYMENTS_PAYMENT_METHOD_DETAILS'),
  PaymentMethod: {
    title: 'ZQR_WALLET_FORM_HEADING' as const,
    // Goes past `loadFlow` and imports its own module, taking the named export as `default`. The
    // `as const` on the title keeps the literal type, which `route` gets from its `CopyId`
    // parameter.
    load: async () => ({ default: (await import('@/profile/wallet/PaymentMethod')).PaymentMethod }),
  },
  ManageTravelCompanions: route('ManageTravelCompanions', 'ZQR_ADD_SAVED_COMPANION_TRAVELCOMPANIONS'),
  TravelCompanions: route('TravelCompanions', 'ZQR_TRAVEL_COMPANION_TRAVEL'),
};
