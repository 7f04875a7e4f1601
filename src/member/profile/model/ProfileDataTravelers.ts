/*
 * Reshapes each companion of a profile answer into the layout of the member's record, so that one
 * class, ProfileDataDocuments, serves everybody. The constructor runs the companions through
 * profileTrackerTransform, puts the member in front and builds the models once; the lookups then
 * search that fixed list by id. The member is told apart only by MEMBER_ID, which
 * ProfileDataDocuments assigns when a record yields no id.
 */
import { recordsOf } from '@/core/validation/recordModel';
import { ProfileDataDocuments } from './ProfileDataDocuments';
import type { ProfileAnswer, TravelerRecord, UserRecord } from './records';
import { MEMBER_ID } from './records';

/** A companion in the shape of the member's record. */
export const profileTrackerTransform = (traveler: TravelerRecord): UserRecord => ({
  _meta: traveler._meta,
  accountNumber: traveler.accountNumber,
  contact: {
    countryCode: traveler.countryCode ?? undefined,
    countryOfResidence: traveler.countryOfResidence,
    nickname: traveler.nickname,
    phoneNumber: traveler.telephones,
  },
  emergencyContact: traveler.emergencyContact,
  globalDestinationAddress: traveler.globalDestinationAddress,
  member: {
    birthdate: traveler.dateOfBirth,
    ccNotification: false,
    email: traveler.emails,
    emailVerify: false,
    gender: traveler.gender,
    lastName: traveler.lastName,
    middleName: traveler.middleName,
    name: traveler.firstName,
  },
  passport: traveler.passports,
  personalPreferences: {
    earlyCheckin: false,
    homeAirport: '',
    recoverInCheckIn: traveler.recoverInCheckIn,
    seatPreference: '',
    wheelchair: traveler.wheelchair,
  },
  residenceDocumentDetails: traveler.residenceDocumentDetails,
  travelDetails: {
    canadianTravelNumber: traveler.canadianTravelNumber ?? traveler.ctn,
    globalEntryNumber: traveler.ktn,
    redressNumber: traveler.redressNumber,
  },
  visa: traveler.visas,
});

/** Everybody in the profile in one shape, to be found by the `travelerId` of a route. */
export class ProfileDataTravelers {
  /** The member first. */
  readonly travelers: ProfileDataDocuments[];

  constructor({ data }: ProfileAnswer) {
    const companions = recordsOf<TravelerRecord>(data.travelers).map(profileTrackerTransform);
    // Clearing `_meta` keeps the answer's own id from becoming the member's, so the constructor of
    // ProfileDataDocuments falls back to MEMBER_ID, on which `member` and getTravelers rely. The
    // member must stay first, because travelerById returns the first match.
    this.travelers = [{ ...data, _meta: undefined }, ...companions].map(
      (user) => new ProfileDataDocuments(user),
    );
  }

  get member(): ProfileDataDocuments | null {
    return this.travelerById(MEMBER_ID);
  }

  travelerById(id: string): ProfileDataDocuments | null {
    return this.travelers.find((traveler) => traveler.id === id) ?? null;
  }

  /** The companions. */
  getTravelers(): ProfileDataDocuments[] {
    return this.travelers.filter(({ id }) => id !== MEMBER_ID);
  }

  /** The traveller can be reached by phone and by e-mail. */
  // Kept, though nothing uses it yet.
  hasContactInfo(id: string): boolean {
    // An unknown id gives false. The optional chaining stops at a null traveler, so
    // `traveler.member` is read only once a traveler with a phone number was found.
    const traveler = this.travelerById(id);
    return Boolean(traveler?.contact.phoneNumber && traveler.member.email);
  }
}
