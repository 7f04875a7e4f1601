/*
 * Holds the blank values for the records of a profile and the two helpers that apply them. A blank
 * does double duty: fill takes from it both the fallback for an absent field and the kind of value
 * expected. The models call fill directly when they want complete fields, and sound or soundList
 * when a gap in the record must remain visible.
 */
import { fill, orNull, recordsOf } from '@/core/validation/recordModel';
import { isRecord } from '@/core/validation/recordSchema';

// Each kind of record with nothing filled in. The values also tell of which kind each field is.

export const BLANK_MEMBER = {
  birthdate: '',
  ccNotification: false,
  email: '',
  emailVerify: false,
  gender: '',
  lastName: '',
  middleName: '',
  name: '',
};

export const BLANK_CONTACT = { countryCode: '', countryOfResidence: '', nickname: '', phoneNumber: '' };

export const BLANK_EMERGENCY_CONTACT = {
  countryCode: '',
  emailContact: '',
  firstName: '',
  lastName: '',
  recoverInCheckIn: false,
  relation: '',
  telephone: '',
};

export const BLANK_ADDRESS = {
  addressName: '',
  city: '',
  countryCode: '',
  nearAirport: '',
  postalCode: '',
  primary: false,
  stateCode: '',
  street: '',
};

export const BLANK_US_ADDRESS = { city: '', countryCode: '', line1: '', postalCode: '', stateCode: '' };

export const BLANK_PASSPORT = {
  dateOfBirth: '',
  expirationDate: '',
  issuingCountry: '',
  name: '',
  nationality: '',
  number: '',
  primary: false,
  recoverInCheckIn: false,
  scannedPassport: false,
};

export const BLANK_VISA = {
  destinationCountry: '',
  emisionCountry: '',
  expirationDate: '',
  primary: false,
  recoverInCheckIn: false,
  residenceCountry: '',
  scannedVisa: false,
  typeVisa: '',
  visaNumber: '',
};

/**
 * A card is primary unless its record says otherwise, the opposite of passports and visas. That
 * default shows only where fill is used directly, as in the Residence model; sound leaves the
 * field missing.
 */
export const BLANK_RESIDENCE = {
  countryOfIssue: '',
  expirationDate: '',
  permanentResident: false,
  primary: true,
  residenceDocumentNumber: '',
  scannedResidence: false,
};

export const BLANK_PREFERENCES = {
  earlyCheckin: false,
  homeAirport: '',
  recoverInCheckIn: false,
  seatPreference: '',
  /** Null until the member has answered. */
  wheelchair: orNull(false),
};

export const BLANK_TRAVEL_DETAILS = { canadianTravelNumber: '', globalEntryNumber: '', redressNumber: '' };

export const BLANK_REWARDS_PROGRAM = { ffn: '', rewardsProgram: '' };

/**
 * Field names here are those of the companion's record, not of the member's: firstName,
 * dateOfBirth, emails, telephones. One default is not empty: a companion without a rewardsProgram
 * gets "ZQ".
 */
export const BLANK_TRAVELER = {
  accountNumber: '',
  canadianTravelNumber: '',
  countryCode: '',
  countryOfResidence: '',
  ctn: '',
  dateOfBirth: '',
  emails: '',
  firstName: '',
  frequentFlyerNumber: '',
  gender: '',
  ktn: '',
  lastName: '',
  middleName: '',
  nickname: '',
  recoverInCheckIn: false,
  redressNumber: '',
  rewardsProgram: 'ZQ',
  telephones: '',
  wheelchair: false,
};

/** A copy with the fields that the record has, each of its right kind; what it lacks stays missing. */
export function sound<Fields extends object>(blank: object, record?: Fields | null): Fields {
  // Nothing to copy gives an empty object, not the blank, so reading a field of the result yields
  // undefined without throwing.
  if (!isRecord(record)) return {} as Fields;
  const filled = Object.entries(fill({}, blank, record));
  // Fallbacks that fill added are dropped again. With BLANK_REWARDS_PROGRAM, a record { ffn: "123"
  // } stays { ffn: "123" } and gains no empty rewardsProgram.
  return Object.fromEntries(filled.filter(([field]) => field in record)) as Fields;
}

export const soundList = <Fields extends object>(blank: object, list?: Fields[] | null): Fields[] =>
  recordsOf<Fields>(list).map((record) => sound(blank, record));
