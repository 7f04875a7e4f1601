import type { CopyId } from '@/core/copy/dictionary';
import type { ProfileParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';
import type { memberScreens } from './memberScreens';

type Flow = typeof memberScreens;

const loadFlow = async (): Promise<Flow> => (await import('./memberScreens')).memberScreens;

const route = <Name extends keyof Flow & keyof ProfileParams>(name: Name, title: CopyId) => ({
  name,
  title,
  load: async () => ({ default: (await loadFlow())[name] }),
});

/** The hub, and the screens that show and change what the member's profile holds. */
export const profileDataRoutes: LazyRoute<ProfileParams>[] = [
  route('ProfileTabs', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('ProfileHub', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('DigitalCard', 'ZQR_DIGITAL_CARD_TITLE'),
  route('MyInformation', 'ZQR_MY_INFORMATION_TITLE'),
  route('PassengerInformation', 'CKI_PASSENGERINFO_PAX_INFO'),
  route('AboutMe', 'ZQR_ACCOUNT_REV_ABOUT_ME'),
  route('Contact', 'BKN_PASSENGER_INFO_CONTACT_INFO_SUBTITLE'),
  route('EmergencyContact', 'CKI_PASSENGERINFO_EMERGENCY_CONTACT'),
  route('SecureFlightInformation', 'ZQR_ACCOUNT_SECURE_INFO_TITLE'),
  route('PersonalPreferences', 'ZQR_PREFERENCES_TITLE'),
  route('ManageDestinationAddress', 'ZQR_TRAVEL_DOCUMENTS_TITLE_DEST_ADDRESSES'),
  route('DestinationAddressNew', 'ZQR_ADDRESS_TITLE'),
  route('AddDocument', 'ZQR_TRAVEL_INFORMATION_ESSENTIAL'),
  route('ManagePassports', 'ZQR_DOCUMENTS_PASSPORTS'),
  route('Passport', 'ZQR_ACCOUNT_TRAVEL_PASSPORT_TITLE'),
  route('ManageVisas', 'ZQR_DOCUMENTS_VISAS'),
  route('Visa', 'ZQR_ACCOUNT_TRAVEL_VISA_TITLE'),
  route('ManageResidences', 'ZQR_DOCUMENTS_RESIDENCES'),
  route('Residence', 'ZQR_TRAVEL_DOC_RESIDENCE'),
  route('ManagePaymentMethods', 'ZQR_HUB_SECTION_MY_WALLET'),
  route('PaymentMethodsList', 'ZQR_PAYMENTS_PAYMENT_METHOD_DETAILS'),
  {
    name: 'PaymentMethod',
    title: 'ZQR_WALLET_FORM_HEADING',
    load: async () => ({ default: (await import('@/profile/wallet/PaymentMethod')).PaymentMethod }),
  },
  route('ManageTravelCompanions', 'ZQR_ADD_SAVED_COMPANION_TRAVELCOMPANIONS'),
  route('TravelCompanions', 'ZQR_TRAVEL_COMPANION_TRAVEL'),
];
