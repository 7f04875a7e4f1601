import { dateFormatAnUTCModel } from '@/core/dates/requestDates';
import { wallClock } from '@/core/dates/wallClock';
import { isMachingName, isMatchingNameAtStart } from '@/core/text/matchingNames';
import { passportExpirationDateValidation } from '@/core/validation/dateRules';
import type { FieldRule } from '@/core/validation/fieldRule';
import {
  passportNumberValidation,
  residenceNumberValidation,
  visaNumberValidation,
} from '@/core/validation/optionRules';
import { isValidPassengerToFFN } from '@/member/profile/model/names';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import type { PassportRecord, ResidenceRecord, VisaRecord } from '@/member/profile/model/records';
import type { ProfileUser } from '@/member/profile/model/Travelers';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { iso3Of, textOf } from './onFile';
import type { LegFacts } from './useLegDocuments';

interface Person {
  firstName: string;
  lastName: string;
  birthDate: string;
}

const isShared = (matches: typeof isMachingName, name: string, ...groups: string[][]): boolean =>
  groups.some((names) => names.filter((other) => other && matches(other, name)).length > 1);

/** Documents go out without asking: both names must fit, and among namesakes only the day of birth tells who is who. */
function isSamePerson(
  passenger: Person,
  user: ProfileUser,
  users: ProfileUser[],
  flight: FlightDetail,
): boolean {
  const { birthDate, firstName, lastName } = passenger;
  if (!(firstName && lastName && user.name && user.lastName)) return false;
  if (!isMatchingNameAtStart(firstName, user.name) || !isMachingName(lastName, user.lastName)) return false;
  const born = dateFormatAnUTCModel(user.birthdate);
  if (birthDate && born) return birthDate === born;
  const party = flight.getPassengers2();
  const firstNames = [users.map(({ name }) => name), party.map((each) => each.getFirstName())];
  const lastNames = [users.map((each) => each.lastName), party.map((each) => each.getLastName())];
  return !(
    isShared(isMatchingNameAtStart, firstName, ...firstNames) &&
    isShared(isMachingName, lastName, ...lastNames)
  );
}

/** What the member's profile holds of a passenger. */
export function getPassengerDocsByReservation({
  paxData,
  profileDataUiModel,
  currentFlight,
}: {
  paxData: Person;
  profileDataUiModel: ProfileData;
  currentFlight: FlightDetail;
}) {
  const users = profileDataUiModel.getAllUsers();
  const user = users.find((each) => isSamePerson(paxData, each, users, currentFlight));
  return {
    birthDate: dateFormatAnUTCModel(user?.birthdate),
    contact: user?.contact,
    countryOfResidence: user?.countryOfResidence,
    ctn: user?.ctn,
    email: user?.email,
    emergencyContact: user?.emergencyContact,
    frequentFlyerNumber: user?.frequentFlyerNumber,
    gender: user?.gender || 'U',
    globalDestinationAddress: user?.globalDestinationAddress,
    isMatch: user !== undefined,
    isMatchFFN:
      user !== undefined &&
      isValidPassengerToFFN(
        { ...paxData, dateOfBirth: paxData.birthDate },
        { dateOfBirth: user.birthdate, firstName: user.name, lastName: user.lastName },
      ),
    isMember: user?.isMember ?? false,
    ktn: user?.ktn,
    passport: user?.passport[0],
    passports: user?.passport,
    redressNumber: user?.redressNumber,
    residence: user?.residenceDocumentDetails[0],
    residences: user?.residenceDocumentDetails,
    /** The code of a companion's programme. */
    rewardsProgram: user?.rewardsProgram,
    usDestinationAddress: user?.usDestinationAddress,
    userId: user?.id,
    visa: user?.visa[0],
    visas: user?.visa,
  };
}

export type ProfileMatch = ReturnType<typeof getPassengerDocsByReservation>;

/** The same by name number. */
export function profileMatchOf(
  {
    currentFlight,
    getDynamicDocsByNameNumber,
  }: Pick<LegFacts, 'currentFlight' | 'getDynamicDocsByNameNumber'>,
  profileDataUiModel: ProfileData,
  nameNumber: string,
): ProfileMatch {
  const { firstName, lastName } = currentFlight.getPassengerBasicInfoByNameNumber(nameNumber);
  const paxData = { firstName, lastName, birthDate: getDynamicDocsByNameNumber(nameNumber).birthDate };
  return getPassengerDocsByReservation({ paxData, profileDataUiModel, currentFlight });
}

const REQUIRED = { isRequired: true };

export const keeps = (rule: FieldRule, value: unknown): boolean => rule(value, {}) === undefined;

const isUnexpired = (expirationDate?: string): boolean =>
  wallClock(expirationDate).endOf('day').isAfter(wallClock(Date.now()));

type Choice = Pick<LegFacts, 'documentsUIModel'> & { passengerNameNumber: string };

/** The default passport if it is good for the trip, else the first that is. */
export function dynamicPassportSelection({
  currentFlight,
  documentsUIModel,
  passengerNameNumber,
  passports = [],
}: Choice & { currentFlight: FlightDetail; passports?: PassportRecord[] }): PassportRecord | null {
  const months = documentsUIModel.getPassportValidStayMonthsByPax(passengerNameNumber);
  const good = passports.filter(
    ({ expirationDate, number }) =>
      keeps(passportNumberValidation(REQUIRED), number) &&
      keeps(passportExpirationDateValidation(currentFlight, months), expirationDate),
  );
  return good.find(({ primary }) => primary) ?? good[0] ?? null;
}

export const visaValidate = ({ expirationDate, visaNumber }: VisaRecord): boolean =>
  keeps(visaNumberValidation(REQUIRED), visaNumber) && isUnexpired(expirationDate);

/** The visa of the country that asks for one. */
export function dynamicVisaSelection({
  documentsUIModel,
  getDynamicDocsByNameNumber,
  passengerNameNumber,
  visas = [],
}: Choice & Pick<LegFacts, 'getDynamicDocsByNameNumber'> & { visas?: VisaRecord[] }) {
  const destination = documentsUIModel.getCountryDestinationBypax(passengerNameNumber, true);
  const visa = visas.find(({ emisionCountry }) => iso3Of(emisionCountry) === destination);
  if (!visa || !visaValidate(visa)) return null;
  return {
    applicableCountryCode: destination,
    birthPlace: textOf(getDynamicDocsByNameNumber(passengerNameNumber).passport, 'nationality'),
    expirationDate: visa.expirationDate ?? '',
    number: visa.visaNumber ?? '',
  };
}

/** The residence card of the country that asks for one. */
export function dynamicResidenceSelection({
  documentsUIModel,
  passengerNameNumber,
  residences = [],
}: Choice & { residences?: ResidenceRecord[] }): ResidenceRecord | null {
  const destination = documentsUIModel.getCountryDestinationBypax(passengerNameNumber, false);
  const isGood = ({ countryOfIssue, expirationDate, residenceDocumentNumber }: ResidenceRecord): boolean =>
    iso3Of(countryOfIssue) === destination &&
    keeps(residenceNumberValidation(REQUIRED), residenceDocumentNumber) &&
    isUnexpired(expirationDate);
  return residences.find(isGood) ?? null;
}
