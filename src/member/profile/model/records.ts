// The profile as its service holds it. Any field may be missing; the models give the defaults.

/** The user id of the member; a companion's is the id of their record. */
export const MEMBER_ID = '0';

/** Whatever the service stores on its own has an id. A record without one is not stored yet. */
export interface Identified {
  _meta?: { id?: string };
}

export interface MemberRecord {
  /** "YYYY-MM-DD" */
  birthdate?: string;
  ccNotification?: boolean;
  email?: string;
  emailVerify?: boolean;
  gender?: string;
  lastName?: string;
  middleName?: string;
  name?: string;
}

export interface ContactRecord {
  /** The calling code. */
  countryCode?: string;
  countryOfResidence?: string;
  nickname?: string;
  phoneNumber?: string;
}

export interface EmergencyContactRecord extends Identified {
  countryCode?: string;
  emailContact?: string | null;
  firstName?: string;
  lastName?: string;
  recoverInCheckIn?: boolean;
  relation?: string;
  telephone?: string;
  phoneNumber?: { country: string; number: string; type: string };
}

export interface AddressRecord extends Identified {
  addressName?: string;
  city?: string;
  countryCode?: string;
  nearAirport?: string;
  postalCode?: string;
  primary?: boolean;
  stateCode?: string;
  street?: string;
}

export interface UsAddressRecord extends Identified {
  city?: string;
  countryCode?: string;
  line1?: string;
  postalCode?: string;
  stateCode?: string;
}

export interface PassportRecord extends Identified {
  dateOfBirth?: string;
  /** "YYYY-MM-DD", like every date of a document. */
  expirationDate?: string;
  issuingCountry?: string;
  name?: string;
  nationality?: string;
  number?: string;
  primary?: boolean;
  recoverInCheckIn?: boolean;
  scannedPassport?: boolean;
}

export interface VisaRecord extends Identified {
  destinationCountry?: string;
  /** The issuing country. */
  emisionCountry?: string;
  expirationDate?: string;
  primary?: boolean;
  recoverInCheckIn?: boolean;
  residenceCountry?: string;
  scannedVisa?: boolean;
  typeVisa?: string;
  visaNumber?: string;
}

export interface ResidenceRecord extends Identified {
  countryOfIssue?: string;
  /** "9999-01-01" on a permanent card. */
  expirationDate?: string;
  permanentResident?: boolean;
  primary?: boolean;
  residenceDocumentNumber?: string;
  scannedResidence?: boolean;
}

export interface PreferencesRecord extends Identified {
  earlyCheckin?: boolean;
  homeAirport?: string;
  recoverInCheckIn?: boolean;
  seatPreference?: string;
  wheelchair?: boolean;
}

export interface TravelDetailsRecord extends Identified {
  canadianTravelNumber?: string;
  /** The known-traveller number. */
  globalEntryNumber?: string;
  redressNumber?: string;
}

export interface RewardsProgramRecord extends Identified {
  ffn?: string;
  rewardsProgram?: string;
}

/** A companion. It holds what the member's record does, but flat and under other names. */
export interface TravelerRecord extends Identified {
  accountNumber?: string;
  /** The service takes this name, and answers with it or with `ctn`. */
  canadianTravelNumber?: string;
  countryCode?: string | null;
  countryOfResidence?: string;
  ctn?: string;
  dateOfBirth?: string;
  /** One address. */
  emails?: string;
  emergencyContact?: EmergencyContactRecord;
  firstName?: string;
  frequentFlyerNumber?: string;
  gender?: string;
  globalDestinationAddress?: AddressRecord[];
  ktn?: string;
  lastName?: string;
  middleName?: string;
  nickname?: string;
  passports?: PassportRecord[];
  recoverInCheckIn?: boolean;
  redressNumber?: string;
  relationship?: string;
  residenceDocumentDetails?: ResidenceRecord[];
  /** The code of the programme. */
  rewardsProgram?: string;
  /** One number. */
  telephones?: string;
  usDestinationAddress?: UsAddressRecord;
  visas?: VisaRecord[];
  wheelchair?: boolean;
}

/** One person in the member's shape. */
export interface UserRecord extends Identified {
  accountNumber?: string;
  contact?: ContactRecord;
  emergencyContact?: EmergencyContactRecord;
  globalDestinationAddress?: AddressRecord[];
  member?: MemberRecord;
  passport?: PassportRecord[];
  personalPreferences?: PreferencesRecord;
  residenceDocumentDetails?: ResidenceRecord[];
  travelDetails?: TravelDetailsRecord;
  visa?: VisaRecord[];
}

export interface ProfileRecord extends UserRecord {
  /** Likes and habits, which the app does not edit. */
  preferences?: Record<string, unknown>;
  rewardsProgram?: RewardsProgramRecord[];
  travelers?: TravelerRecord[];
  usDestinationAddress?: UsAddressRecord;
}

export interface ProfileAnswer {
  data: ProfileRecord;
}

/** The service's id of a record; empty for one that is not stored. */
export const idOf = (record?: Identified | null): string => String(record?._meta?.id ?? '');

/** The stored record of that id. */
export const findById = <Entry extends Identified>(list: readonly Entry[] | undefined, id?: string | null) =>
  id ? list?.find((entry) => idOf(entry) === id) : undefined;

/** The account number of a companion; the service holds the text "null" for one without. */
export const accountOf = (number?: string | null): string =>
  /^null$/i.test(number ?? '') ? '' : (number ?? '');
