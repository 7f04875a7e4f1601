import { convertIso2ToIso3, countryTransformIsoCode2 } from '@/core/places/countries';
import { isMember } from '@/core/reservation/travelerForms';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import type { ProfileUser } from '@/member/profile/model/Travelers';
import type { CartPassengerDetails, CartPassengerInfo, SavedPassenger } from '../model/cartAnswer';
import type { GuestTraveler, PassengerAge } from '../model/searchForm';
import { defaultPaxData, PassengerGender } from './defaultPassenger';
import type { PassengerDraft } from './passengerDraft';
import {
  enteredName,
  getPassportObject,
  hasSameNames,
  isContactPassenger,
  isValidBOD,
  isValidEmail,
  numbersPart,
  passengerTypeDOB,
  passportPart,
  phoneObject,
  placeholderName,
  TYPE_CODES,
} from './passengerDraft';

/** A passenger of the cart, of which any field may be missing. */
export interface PartialPassenger extends Pick<SavedPassenger, 'documentInfo' | 'passengerIndex'> {
  passengerDetails: Partial<CartPassengerDetails>;
  passengerInfo: Partial<CartPassengerInfo>;
}

interface Place {
  departureDate: string;
  passengerIndex: number;
  type: PassengerAge;
}

interface NewTraveler extends Place, Partial<Omit<GuestTraveler, 'passengerIndex'>> {
  /** What is held of each place, by its position. */
  passengersProducts?: readonly (PartialPassenger | undefined)[];
  profileDataUiModel?: ProfileData;
}

/** The record of a traveller who is not from the profile: what was typed, over what the cart holds at that place. */
export function getNewBCPassenger(traveler: NewTraveler): PassengerDraft {
  const { departureDate, passengerIndex, phone } = traveler;
  const type = TYPE_CODES[traveler.type];
  const inCart = traveler.passengersProducts?.[passengerIndex - 1];
  // The place was held by somebody of the profile, whose data are not this traveller's.
  const isAnothers = Boolean(
    traveler.profileDataUiModel?.getPaxByBasicData({
      firstName: inCart?.passengerDetails.firstName,
      lastName: traveler.lastName || inCart?.passengerDetails.lastName,
      birthdate: inCart?.passengerInfo.dateOfBirth,
    }),
  );
  const held: Partial<CartPassengerInfo> = (!isAnothers && inCart?.passengerInfo) || {};
  const firstName = enteredName(traveler.firstName) || placeholderName(passengerIndex);
  const lastName = traveler.lastName || inCart?.passengerDetails.lastName || placeholderName(passengerIndex);
  const email = traveler.email || (isAnothers ? defaultPaxData.email : held.emails?.[0]);
  const isSamePerson = !isAnothers && hasSameNames({ firstName, lastName }, inCart?.passengerDetails ?? {});
  return {
    passengerIndex,
    passengerDetails: {
      firstName,
      lastName,
      middleName: traveler.middleName || (isSamePerson && inCart?.passengerDetails.middleName) || '',
    },
    passengerInfo: {
      countryResidence: held.countryResidence || defaultPaxData.countryResidence,
      dateOfBirth: held.dateOfBirth || passengerTypeDOB(type, departureDate),
      emails: email ? [email] : [],
      gender: held.gender || defaultPaxData.gender,
      ...phoneObject(
        {
          countryCode: phone?.phoneCode || held.phones?.[0]?.countryCode || defaultPaxData.countryCode,
          phoneNumber: phone?.phoneNumber || (isAnothers ? defaultPaxData.number : held.phones?.[0]?.number),
        },
        isContactPassenger(passengerIndex),
      ),
      // Whoever goes back a step and on again keeps what was entered further on.
      ...(isSamePerson && { ...numbersPart(held), isWheelChair: held.isWheelChair ?? false }),
      type,
    },
    ...(isSamePerson && passportPart(inCart?.documentInfo, departureDate)),
  };
}

const GENDERS: Record<string, string> = { F: PassengerGender.FEMALE, M: PassengerGender.MALE };

/** The gender for a ticket, of the letter or the word that the profile keeps. */
export const passengerGender = (gender = ''): string =>
  GENDERS[gender.charAt(0).toUpperCase()] ?? PassengerGender.UNKNOWN;

/** The first passport of the profile. One that names no birth date has its holder's. */
export const passportOfTraveler = ({ birthdate, passport: [first] }: ProfileUser) =>
  getPassportObject(first && { ...first, dateOfBirth: first.dateOfBirth || birthdate });

/** Whether a passenger bears the names of this traveller of the profile. */
export const isNamedAs = (details: Partial<CartPassengerDetails>, { lastName, name }: ProfileUser): boolean =>
  hasSameNames(details, { firstName: name, lastName });

/** The record of the member, or of a companion. */
export function getNewBCPassengerProfile({
  departureDate,
  language,
  passenger,
  passengerIndex,
  type: age,
}: Place & { language: string; passenger: ProfileUser }): PassengerDraft {
  const type = TYPE_CODES[age];
  const isContact = isContactPassenger(passengerIndex);
  const { birthdate, email } = passenger;
  const wheelchair = isMember(passenger.id)
    ? passenger.personalPreferences?.wheelchair
    : passenger.wheelchair;
  return {
    passengerIndex,
    passengerDetails: {
      firstName: passenger.name.trim() || defaultPaxData.zqDefault,
      lastName: passenger.lastName.trim() || defaultPaxData.zqDefault,
      middleName: passenger.middleName.trim(),
    },
    passengerInfo: {
      countryResidence:
        countryTransformIsoCode2(passenger.countryOfResidence, language) ?? defaultPaxData.countryResidence,
      dateOfBirth: isValidBOD(birthdate) ? birthdate : passengerTypeDOB(type, departureDate),
      emails: isContact && email ? [isValidEmail(email) ? email : defaultPaxData.email] : [],
      gender: passengerGender(passenger.gender),
      isWheelChair: String(wheelchair) === 'true',
      ...numbersPart({
        ffNumber: passenger.frequentFlyerNumber,
        // A number without a programme is one of ours.
        ffProgram: passenger.rewardsProgram || 'ZQ',
        knownTravelerNumber: passenger.ktn,
        redressNumber: passenger.redressNumber,
      }),
      ...phoneObject(passenger.contact, isContact),
      type,
    },
    ...passportPart(passportOfTraveler(passenger), departureDate),
  };
}

export const getMemberProfile = ({ member: { birthdate, lastName, middleName, name } }: ProfileData) => ({
  birthdate,
  lastName,
  middleName,
  name,
});

/** A country by its three letters, as forms hold it. There "MX" is the placeholder, and "MEX" an answer. */
export const toFormCountry = (code = ''): string =>
  code.length === 3 ? code : (convertIso2ToIso3(code) ?? defaultPaxData.countryResidence);
