import type { AddressRecord, PassportRecord, ResidenceRecord, VisaRecord } from '../model/records';

// What a form hands to `updateProfileData`: its values and their kind. A value left out keeps what is stored.

export interface PassportForm extends PassportRecord {
  type: 'PASSPORT';
}

export interface VisaForm extends VisaRecord {
  type: 'VISA';
}

export interface ResidenceForm extends ResidenceRecord {
  type: 'RESIDENCE';
}

export interface AddressForm extends AddressRecord {
  type: 'DESTINATION_ADDRESS';
}

export interface PreferencesForm {
  type: 'PERSONAL_PREFERENCES';
  /** The text "true" or "false". */
  wheelchair?: string;
  earlyCheckin?: boolean;
  homeAirport?: string;
  recoverInCheckIn?: boolean;
  seatPreference?: string;
}

export interface AboutMeForm {
  type: 'UPDATE_ABOUT_ME';
  countryOfResidence?: string;
  countryCode?: string | null;
  phoneNumber?: string | null;
}

export interface ContactPhoneForm {
  type: 'CONTACT_PHONE';
  phone?: string;
  phoneCode?: string;
}

/** The secure-flight numbers of a form; an empty one is deleted. */
export interface TravelDetailsForm {
  type: 'TRAVEL_DETAILS';
  canadianTravelNumber?: string | null;
  globalEntryNumber?: string | null;
  redressNumber?: string | null;
  ktn?: string;
}

/** The phone under the service's names or under the phone field's. */
export interface EmergencyContactForm {
  type: 'EMERGENCY_CONTACT';
  firstName?: string;
  lastName?: string;
  relation?: string;
  countryCode?: string;
  telephone?: string;
  phoneCode?: string;
  phone?: string;
}

/** Whatever belongs to one person. */
export type PartForm =
  | PassportForm
  | VisaForm
  | ResidenceForm
  | AddressForm
  | PreferencesForm
  | AboutMeForm
  | ContactPhoneForm
  | TravelDetailsForm
  | EmergencyContactForm;

export interface TravelerValues {
  accountNumber?: string | null;
  countryOfResidence?: string | null;
  ctn?: string | null;
  /** "DD/MM/YYYY" or "YYYY-MM-DD" */
  dateOfBirth?: string | null;
  birthdate?: string | null;
  email?: string | null;
  firstName?: string | null;
  frequentFlyerNumber?: string | null;
  /** "Female", "Male", "Unspecified", or the service's letter. */
  gender?: string | null;
  ktn?: string | null;
  lastName?: string | null;
  middleName?: string | null;
  nickname?: string | null;
  phone?: string | null;
  phoneCode?: string | null;
  recoverInCheckIn?: boolean | null;
  redressNumber?: string | null;
  relationship?: string | null;
  wheelchair?: boolean | null;
}

/** A companion: from the profile's form, from check-in, or a passenger of a booking. */
export interface TravelerForm extends TravelerValues {
  type: 'TRAVELER' | 'TRAVELER_CHECKIN' | 'TRAVELER_PASSPORT';
  funnel?: string;
  subFunnel?: string;
  /** A booking passenger's. */
  passport?: PassportForm;
  /** For somebody who is saved together with their documents, and so has no id yet that those could name. */
  documents?: PartForm[];
}

export type ProfileFormRecord = PartForm | TravelerForm;
