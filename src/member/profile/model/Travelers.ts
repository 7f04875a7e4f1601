/*
 * Turns a companion's stored record into the shape that ProfileData also builds for the member, so
 * that name matching, passenger lists and forms can treat both alike. The constructor fills the
 * plain fields from BLANK_TRAVELER and renames them, such as firstName to name and dateOfBirth to
 * birthdate. Nested records go through sound and soundList instead, which leave missing fields
 * missing. ProfileData creates one instance for each companion and uses listOrBlank for some of
 * the member's own lists as well.
 */
import { fill } from '@/core/validation/recordModel';
import { isRecord } from '@/core/validation/recordSchema';
import {
  BLANK_ADDRESS,
  BLANK_EMERGENCY_CONTACT,
  BLANK_PASSPORT,
  BLANK_RESIDENCE,
  BLANK_TRAVELER,
  BLANK_US_ADDRESS,
  BLANK_VISA,
  sound,
  soundList,
} from './blanks';
import type { PersonalPreferences } from './parts';
import type {
  AddressRecord,
  ContactRecord,
  EmergencyContactRecord,
  PassportRecord,
  ResidenceRecord,
  TravelerRecord,
  UsAddressRecord,
  VisaRecord,
} from './records';
import { accountOf, idOf } from './records';

/** The member or a companion, as check-in and booking read them. */
export interface ProfileUser {
  /** "0" for the member; missing for a companion who is not stored. */
  id?: string;
  name: string;
  lastName: string;
  middleName: string;
  birthdate: string;
  email: string;
  gender: string;
  contact: ContactRecord;
  countryOfResidence?: string;
  /**
   * For the member this is the canadianTravelNumber of the travel details, and ktn is their
   * globalEntryNumber.
   */
  ctn?: string;
  ktn?: string;
  redressNumber?: string;
  emergencyContact: EmergencyContactRecord;
  /**
   * The member's is the account number of the profile; a companion falls back to their own account
   * number.
   */
  frequentFlyerNumber: string;
  globalDestinationAddress: AddressRecord[];
  usDestinationAddress: UsAddressRecord;
  residenceDocumentDetails: ResidenceRecord[];
  passport: PassportRecord[];
  /**
   * This can be an empty list, so the first entry has to be read as possibly undefined.
   */
  visa: VisaRecord[];
  // Only the member has these.
  isMember?: boolean;
  personalPreferences?: PersonalPreferences;
  // Only a companion has these.
  accountNumber?: string;
  nickname?: string;
  recoverInCheckIn?: boolean;
  rewardsProgram?: string;
  wheelchair?: boolean;
}

/** The entries of a list; where there is no list, one blank entry, which no id finds. */
export const listOrBlank = <Fields extends object>(
  blank: Fields,
  list?: Fields[],
  first = blank,
): Fields[] => (Array.isArray(list) ? soundList(blank, list) : [{ ...first }]);

/** A companion. */
export class Travelers implements ProfileUser {
  readonly id?: string;
  readonly name: string;
  readonly lastName: string;
  readonly middleName: string;
  readonly birthdate: string;
  readonly email: string;
  readonly gender: string;
  readonly contact: { countryCode: string; phoneNumber: string };
  readonly countryOfResidence: string;
  readonly ctn: string;
  readonly ktn: string;
  readonly redressNumber: string;
  readonly emergencyContact: EmergencyContactRecord;
  readonly frequentFlyerNumber: string;
  readonly globalDestinationAddress: AddressRecord[];
  readonly usDestinationAddress: UsAddressRecord;
  readonly residenceDocumentDetails: ResidenceRecord[];
  readonly passport: PassportRecord[];
  readonly visa: VisaRecord[];
  readonly accountNumber: string;
  readonly nickname: string;
  readonly recoverInCheckIn: boolean;
  readonly rewardsProgram: string;
  readonly wheelchair: boolean;

  constructor(record?: TravelerRecord | null) {
    // Fields that the record lacks take the values of BLANK_TRAVELER here, so the strings below
    // are empty rather than undefined. Code that has to tell a missing field from a blank one must
    // look at `record` itself, as is done for countryCode.
    const fields = fill({}, BLANK_TRAVELER, record);
    // An empty id becomes undefined, because getTravelersIdsByType in ProfileData drops only null
    // and undefined ids; an empty string would end up in its result.
    this.id = idOf(record) || undefined;
    this.name = fields.firstName;
    this.lastName = fields.lastName;
    this.middleName = fields.middleName;
    this.birthdate = fields.dateOfBirth;
    this.email = fields.emails;
    this.gender = fields.gender;
    // Only an explicit null in the record gives "52". A record without the field gets the blank ""
    // instead, so the test must stay a strict comparison with null.
    this.contact = {
      countryCode: record?.countryCode === null ? '52' : fields.countryCode,
      phoneNumber: fields.telephones,
    };
    this.countryOfResidence = fields.countryOfResidence;
    // `||` rather than `??` matters, since an absent ctn has already become "" and would otherwise
    // hide canadianTravelNumber.
    this.ctn = fields.ctn || fields.canadianTravelNumber;
    this.ktn = fields.ktn;
    this.redressNumber = fields.redressNumber;
    // Without a record of its own, the companion gets a fully blank contact plus a phoneNumber to
    // start from. A record that exists keeps its gaps and gets no such phoneNumber added.
    this.emergencyContact = isRecord(record?.emergencyContact)
      ? sound(BLANK_EMERGENCY_CONTACT, record.emergencyContact)
      : { ...BLANK_EMERGENCY_CONTACT, phoneNumber: { country: 'MX', number: '', type: 'mobile' } };
    this.accountNumber = accountOf(fields.accountNumber);
    this.frequentFlyerNumber = accountOf(fields.frequentFlyerNumber) || this.accountNumber;
    this.globalDestinationAddress = listOrBlank<AddressRecord>(
      BLANK_ADDRESS,
      record?.globalDestinationAddress,
    );
    this.usDestinationAddress = sound(BLANK_US_ADDRESS, record?.usDestinationAddress);
    this.residenceDocumentDetails = soundList(BLANK_RESIDENCE, record?.residenceDocumentDetails);
    // Unlike the address list above, no blank entry is put in when the companion has no passports;
    // the same goes for visas and residence cards.
    this.passport = soundList(BLANK_PASSPORT, record?.passports);
    this.visa = soundList(BLANK_VISA, record?.visas);
    this.nickname = fields.nickname;
    this.recoverInCheckIn = fields.recoverInCheckIn;
    this.rewardsProgram = fields.rewardsProgram;
    this.wheelchair = fields.wheelchair;
  }
}
