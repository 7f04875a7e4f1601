import type { Copy } from '@/core/copy/translate';
import type { ShownCard } from './wallet/shownCard';

/** Whose data a screen shows: a companion's id, or nothing for the member. */
interface TravelerParams {
  travelerId?: string;
  /** What a row calls the screen while there is nothing stored yet. */
  pageTitle?: Copy;
}

/** The kinds of travel document, by the route of their form. */
export type DocumentRoute = 'Passport' | 'Residence' | 'Visa';

export interface DocumentParams extends TravelerParams {
  previousScreen?: 'AddDocument';
  /** The form is opened in order to scan at once. */
  openScanner?: boolean;
}

/** The screens of the member's stack that show and change what the profile holds. */
export interface ProfileDataParams {
  DigitalCard: undefined;
  MyInformation: undefined;
  PassengerInformation: TravelerParams | undefined;
  AboutMe: { title?: Copy; customGoBack?: () => void } | undefined;
  Contact: undefined;
  EmergencyContact: TravelerParams | undefined;
  SecureFlightInformation: TravelerParams | undefined;
  PersonalPreferences: undefined;
  ManageDestinationAddress: TravelerParams | undefined;
  DestinationAddressNew: (TravelerParams & { addressId?: string }) | undefined;
  AddDocument: TravelerParams & { documentType: DocumentRoute };
  ManagePassports: TravelerParams | undefined;
  Passport: (DocumentParams & { passportId?: string }) | undefined;
  ManageVisas: TravelerParams | undefined;
  Visa: (DocumentParams & { visaId?: string }) | undefined;
  ManageResidences: TravelerParams | undefined;
  Residence: (DocumentParams & { residenceId?: string }) | undefined;
  /** With `banner` it shows `msg` once, on arrival. */
  ManagePaymentMethods: { banner?: boolean; msg?: Copy } | undefined;
  PaymentMethodsList: { card: ShownCard };
  PaymentMethod: { cardId?: string } | undefined;
  ManageTravelCompanions: undefined;
  TravelCompanions: { travelerId?: string; showReview?: boolean } | undefined;
}

declare module '@/core/navigation/params' {
  interface ProfileParams extends ProfileDataParams {}
}
