import { dateFormatAnUTCModel } from '@/core/dates/requestDates';
import { wallClock } from '@/core/dates/wallClock';
import { isMachingName } from '@/core/text/matchingNames';
import { fill, recordsOf } from '@/core/validation/recordModel';
import { isRecord } from '@/core/validation/recordSchema';
import {
  BLANK_ADDRESS,
  BLANK_CONTACT,
  BLANK_EMERGENCY_CONTACT,
  BLANK_MEMBER,
  BLANK_PASSPORT,
  BLANK_RESIDENCE,
  BLANK_REWARDS_PROGRAM,
  BLANK_TRAVEL_DETAILS,
  BLANK_US_ADDRESS,
  BLANK_VISA,
  sound,
  soundList,
} from './blanks';
import { isMachingStrictName } from './names';
import { PersonalPreferences, ProfileDataMember } from './parts';
import type {
  AddressRecord,
  ContactRecord,
  EmergencyContactRecord,
  MemberRecord,
  PassportRecord,
  ProfileRecord,
  ResidenceRecord,
  RewardsProgramRecord,
  TravelDetailsRecord,
  TravelerRecord,
  UsAddressRecord,
  VisaRecord,
} from './records';
import { findById, idOf, MEMBER_ID } from './records';
import type { ProfileUser } from './Travelers';
import { listOrBlank, Travelers } from './Travelers';
import type { PassengerTypes } from './travelerType';
import { getTravelerType } from './travelerType';

const isAlike = (given?: string | null, held?: string): boolean =>
  Boolean(given && held) && isMachingName(given, held);

/** The member's profile with the saved companions, as it was when the model was built. */
export class ProfileData {
  readonly accountNumber: string;
  readonly member: Required<MemberRecord>;
  readonly travelers: Travelers[];
  readonly contact: ContactRecord;
  readonly emergencyContact: EmergencyContactRecord;
  readonly visa: VisaRecord[];
  readonly residenceDocumentDetails: ResidenceRecord[];
  readonly passport: PassportRecord[];
  readonly personalPreferences: PersonalPreferences;
  readonly usDestinationAddress: UsAddressRecord;
  readonly travelDetails: TravelDetailsRecord;
  readonly rewardsProgram: RewardsProgramRecord[];
  readonly globalDestinationAddress: AddressRecord[];
  /** A member whose record names no birth date at all is taken for an adult. */
  private readonly isMemberUndated: boolean;

  constructor(record?: ProfileRecord | null) {
    this.accountNumber = fill({}, { accountNumber: '' }, record).accountNumber;
    this.member = fill({}, { ...BLANK_MEMBER, emailVerify: true }, record?.member);
    this.travelers = recordsOf<TravelerRecord>(record?.travelers).map((traveler) => new Travelers(traveler));
    this.contact = sound(BLANK_CONTACT, record?.contact);
    this.emergencyContact = sound(BLANK_EMERGENCY_CONTACT, record?.emergencyContact);
    this.visa = listOrBlank<VisaRecord>(BLANK_VISA, record?.visa, { expirationDate: '', visaNumber: '' });
    this.residenceDocumentDetails = soundList(BLANK_RESIDENCE, record?.residenceDocumentDetails);
    this.passport = listOrBlank<PassportRecord>(BLANK_PASSPORT, record?.passport);
    this.personalPreferences = new PersonalPreferences(record?.personalPreferences);
    this.usDestinationAddress = sound(BLANK_US_ADDRESS, record?.usDestinationAddress);
    this.travelDetails = sound(BLANK_TRAVEL_DETAILS, record?.travelDetails);
    this.rewardsProgram = soundList(BLANK_REWARDS_PROGRAM, record?.rewardsProgram);
    this.globalDestinationAddress = listOrBlank<AddressRecord>(
      BLANK_ADDRESS,
      record?.globalDestinationAddress,
    );
    this.isMemberUndated = isRecord(record?.member) && record.member.birthdate === undefined;
  }

  /** The member, then the companions. */
  getAllUsers(): ProfileUser[] {
    const member: ProfileUser = {
      ...this.member,
      contact: this.contact,
      countryOfResidence: this.contact.countryOfResidence,
      ctn: this.travelDetails.canadianTravelNumber,
      emergencyContact: this.emergencyContact,
      frequentFlyerNumber: this.accountNumber,
      globalDestinationAddress: this.globalDestinationAddress,
      id: MEMBER_ID,
      isMember: true,
      ktn: this.travelDetails.globalEntryNumber,
      passport: this.passport,
      personalPreferences: this.personalPreferences,
      redressNumber: this.travelDetails.redressNumber,
      residenceDocumentDetails: this.residenceDocumentDetails,
      usDestinationAddress: this.usDestinationAddress,
      visa: this.visa,
    };
    return [member, ...this.travelers];
  }

  /** Those who could be put on a ticket. */
  getAllPax(): ProfileUser[] {
    return this.getAllUsers().filter(({ name, birthdate }) => name && birthdate);
  }

  getTravelerById(id?: string | null): ProfileUser | null {
    return (id && this.getAllUsers().find((user) => user.id === id)) || null;
  }

  /** The user with exactly these names, whatever their case, and this day of birth ("YYYY-MM-DD"). */
  getUserByStrictData(firstName?: string | null, lastName?: string | null, birthdate?: string | null) {
    return this.getAllUsers().find(
      (user) =>
        isMachingStrictName(user.name, firstName) &&
        isMachingStrictName(user.lastName, lastName) &&
        dateFormatAnUTCModel(user.birthdate) === birthdate,
    );
  }

  /**
   * What the profile holds of a passenger of a reservation, to fill a form with; every field is missing for a
   * stranger.
   */
  getPassengerDocsByReservation(
    firstName?: string | null,
    lastName?: string | null,
    birthdate?: string | null,
  ) {
    const user = this.getUserByStrictData(firstName, lastName, birthdate);
    return {
      contact: user?.contact,
      countryOfResidence: user?.countryOfResidence,
      email: user?.email,
      emergencyContact: user?.emergencyContact,
      frequentFlyerNumber: user?.frequentFlyerNumber,
      gender: user?.gender,
      passport: user?.passport,
      residence: user?.residenceDocumentDetails,
      usDestinationAddress: user?.usDestinationAddress,
      visa: user?.visa[0] ?? null,
    };
  }

  /** The first user born on that day whose names contain the passenger's, or are contained in them. */
  getPaxByBasicData(passenger: {
    firstName?: string | null;
    lastName?: string | null;
    birthdate?: string | null;
  }): ProfileUser | undefined {
    return this.getAllUsers().find(
      (user) =>
        isAlike(passenger.firstName, user.name) &&
        isAlike(passenger.lastName, user.lastName) &&
        Boolean(passenger.birthdate) &&
        passenger.birthdate === dateFormatAnUTCModel(user.birthdate),
    );
  }

  /** Somebody in the profile carries this first name. */
  // Kept, though nothing uses it yet.
  isSomeNameMatches(firstName?: string | null): boolean {
    return this.getAllUsers().some(({ name }) => isAlike(firstName, name));
  }

  /** Somebody in the profile carries this last name. */
  // Kept, though nothing uses it yet.
  isSomeLastNameMatches(lastName?: string | null): boolean {
    return this.getAllUsers().some((user) => isAlike(lastName, user.lastName));
  }

  /** The ids of the users of an age type who are born before the departure. A date left out is today. */
  getTravelersIdsByType(now: number, type: PassengerTypes, departure?: string, back?: string): string[] {
    const reference = departure || now;
    return this.getAllUsers()
      .filter(({ birthdate, isMember }) => {
        const born = wallClock(isMember && this.isMemberUndated ? now : birthdate);
        return (
          born.isBefore(wallClock(reference)) && getTravelerType(birthdate, reference, back ?? now) === type
        );
      })
      .flatMap(({ id }) => id ?? []);
  }

  getTraveler(position: number): Travelers | undefined {
    return this.travelers[position];
  }

  /** A visa of the member, or of the companion at a position; an empty record when there is none. */
  // Kept, though nothing uses it yet.
  getVisaInfo(id?: string, isTraveler = false, position = 0): VisaRecord {
    return findById((isTraveler && this.getTraveler(position)?.visa) || this.visa, id) ?? {};
  }

  getPassportInfo(id?: string, isTraveler = false, position = 0): PassportRecord {
    return findById(isTraveler ? this.getTraveler(position)?.passport : this.passport, id) ?? {};
  }

  getFullName(): string {
    return new ProfileDataMember(this.member).fullName;
  }

  /** The member's last name. */
  getLastName(): string {
    return this.member.lastName;
  }

  /** The member has confirmed the e-mail address. */
  // Kept, though nothing uses it yet.
  getEmailVerify(): boolean {
    return this.member.emailVerify;
  }

  getMemberInfo(): { birthdate: string; name: string } {
    return { birthdate: this.member.birthdate, name: this.member.name };
  }

  // The service's ids; empty where it holds no such record.

  getIdReward(): string {
    return idOf(this.rewardsProgram[0]);
  }

  getIdTravelDetails(): string {
    return idOf(this.travelDetails);
  }

  getIdContactEmergency(): string {
    return idOf(this.emergencyContact);
  }

  getIdPersonalPreferences(): string {
    return this.personalPreferences.id;
  }

  getIdResidenceDocument(): string {
    return idOf(this.residenceDocumentDetails[0]);
  }

  getIdContactEmergencyTraveler(position: number): string {
    return idOf(this.getTraveler(position)?.emergencyContact);
  }

  getIdPassport(id?: string): string {
    return idOf(this.getPassportInfo(id));
  }

  getIdPassportTraveler(id: string | undefined, position: number): string {
    return idOf(this.getPassportInfo(id, true, position));
  }

  getIdVisaTraveler(position: number, id?: string): string {
    return idOf(findById(this.getTraveler(position)?.visa, id));
  }
}
