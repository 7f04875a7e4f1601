/*
 * Works out which user of a member's profile a passenger of the trip is, and picks from such a
 * user's papers the ones that can be used. Passengers and profile users are both brought to one
 * small shape, compared by name, day of birth and gender, and accepted only if no namesake leaves
 * a doubt. The match then carries the user's lists of passports, visas and residence cards. The
 * selection functions take such lists as arguments and return one usable document or null, so they
 * can run without a fresh match. Nothing is kept between calls.
 */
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
import { formatName, isValidPassengerToFFN } from '@/member/profile/model/names';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import type { PassportRecord, ResidenceRecord, VisaRecord } from '@/member/profile/model/records';
import type { ProfileUser } from '@/member/profile/model/Travelers';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { genderLetter } from '../../models/genderLetter';
import { fieldTextOf, iso3Of } from './onFile';
import type { DocumentFacts } from './useLegDocuments';

/**
 * The common shape in which a passenger and a profile user are compared. An empty birthDate means
 * the day is not known, and couldBe then leaves it out of the comparison.
 */
interface Person {
  firstName: string;
  lastName: string;
  birthDate: string;
  gender?: string;
}

/**
 * The date is reformatted because birth dates are compared as plain text, so both sides need the
 * same notation.
 */
const personOf = ({ birthdate, gender, lastName, name }: ProfileUser): Person => ({
  firstName: name,
  lastName,
  birthDate: dateFormatAnUTCModel(birthdate),
  gender,
});

/** Both names fit, and nothing that is known of the two tells them apart. */
function couldBe(one: Person, other: Person): boolean {
  // Only an F against an M rules a pair out. A gender that is absent, or that gives neither
  // letter, leaves the match open.
  const genders = [one.gender, other.gender].map(genderLetter);
  return (
    [one, other].every(({ firstName, lastName }) => firstName && lastName) &&
    isMatchingNameAtStart(one.firstName, other.firstName) &&
    isMachingName(one.lastName, other.lastName) &&
    (!one.birthDate || !other.birthDate || one.birthDate === other.birthDate) &&
    !(genders.includes('F') && genders.includes('M'))
  );
}

/** Documents go out without asking: among namesakes it takes the day of birth and the whole first name, as twins have like ones. */
function userOf(passenger: Person, users: ProfileUser[], trip: FlightDetail): ProfileUser | undefined {
  // The passenger being looked for is in this list too, which is why a namesake on the trip means
  // more than one fit and not more than zero.
  const party = trip.passengers2.map(({ passengerNameNumber }) => passengerOf(trip, passengerNameNumber));
  // The loose test comes first: a missing day of birth is accepted here, and the stricter test
  // below is needed only when there is a choice to make.
  const candidates = users.filter((user) => couldBe(passenger, personOf(user)));
  return candidates.find((user) => {
    const person = personOf(user);
    // Doubt can come from either side: two profile users who fit this passenger, or two passengers
    // who fit this one user.
    const hasNamesake = candidates.length > 1 || party.filter((each) => couldBe(each, person)).length > 1;
    // The check for an empty date matters, since two unknown days would otherwise count as equal.
    // Example: "LUIS" born 1987-11-02 is certain for "Luis" of that day, but not for "Luis Angel"
    // of the same day.
    const isCertain =
      passenger.birthDate !== '' &&
      passenger.birthDate === person.birthDate &&
      formatName(passenger.firstName) === formatName(person.firstName);
    return !hasNamesake || isCertain;
  });
}

/**
 * Names come from the basic details of the reservation, day of birth and gender from the
 * passenger's documents in it.
 */
function passengerOf(trip: FlightDetail, nameNumber: string): Person {
  const { firstName, lastName } = trip.getPassengerBasicInfoByNameNumber(nameNumber);
  const { birthDate, gender } = trip.getPaxDocsByNameNumber(nameNumber);
  return { firstName, lastName, birthDate, gender };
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
  // Without a user the documents and contacts below are undefined, gender is "U", and isMatch,
  // isMatchFFN and isMember are false, so callers can read the result without a check for null.
  const user = userOf(paxData, profileDataUiModel.getAllUsers(), currentFlight);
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

/**
 * Derived from the returned object, so a field added or renamed there changes this type as well.
 */
export type ProfileMatch = ReturnType<typeof getPassengerDocsByReservation>;

/** What the member's profile holds of the passenger with that name number. */
export function profileMatchOf(
  {
    currentFlight,
    getDynamicDocsByNameNumber,
  }: Pick<DocumentFacts, 'currentFlight' | 'getDynamicDocsByNameNumber'>,
  profileDataUiModel: ProfileData,
  nameNumber: string,
): ProfileMatch {
  const { birthDate, gender } = getDynamicDocsByNameNumber(nameNumber);
  // The order of the spread counts: day of birth and gender from the dynamic documents replace
  // those of the reservation, while the names stay.
  const paxData = { ...passengerOf(currentFlight, nameNumber), birthDate, gender };
  return getPassengerDocsByReservation({ paxData, profileDataUiModel, currentFlight });
}

const REQUIRED = { isRequired: true };

/**
 * A rule answers undefined when the value is good and a message otherwise. It gets an empty form
 * here, so a rule that reads a neighbouring field finds nothing there.
 */
export const keeps = (rule: FieldRule, value: unknown): boolean => rule(value, {}) === undefined;

/**
 * Measured to the end of the day, so a document that expires today still counts as valid today.
 */
const isUnexpired = (expirationDate?: string): boolean =>
  wallClock(expirationDate).endOf('day').isAfter(wallClock(Date.now()));

type Choice = Pick<DocumentFacts, 'documentsUIModel'> & { passengerNameNumber: string };

/** The default passport if it is good for the trip, else the first that is. */
export function dynamicPassportSelection({
  currentFlight,
  documentsUIModel,
  passengerNameNumber,
  passports = [],
}: Choice & { currentFlight: FlightDetail; passports?: PassportRecord[] }): PassportRecord | null {
  const months = documentsUIModel.getPassportValidStayMonthsByPax(passengerNameNumber);
  // Both tests are the rules of the passport form, so a passport chosen here meets the number and
  // expiry rules that a typed one has to meet.
  const good = passports.filter(
    ({ expirationDate, number }) =>
      keeps(passportNumberValidation(REQUIRED), number) &&
      keeps(passportExpirationDateValidation(currentFlight, months), expirationDate),
  );
  // Being primary gives preference among good passports but does not save a bad one: with an
  // expired primary and a good second, the second is returned.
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
}: Choice & Pick<DocumentFacts, 'getDynamicDocsByNameNumber'> & { visas?: VisaRecord[] }) {
  // The flag is true for a visa and false for a residence card, as in the selection below.
  const destination = documentsUIModel.getCountryDestinationBypax(passengerNameNumber, true);
  const visa = visas.find(({ emisionCountry }) => iso3Of(emisionCountry) === destination);
  if (!visa || !visaValidate(visa)) return null;
  return {
    applicableCountryCode: destination,
    birthPlace: fieldTextOf(getDynamicDocsByNameNumber(passengerNameNumber).passport, 'nationality'),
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
  // Country, number and expiry stand in one test, so an expired card does not hide a later good
  // one of the same country.
  const isGood = ({ countryOfIssue, expirationDate, residenceDocumentNumber }: ResidenceRecord): boolean =>
    iso3Of(countryOfIssue) === destination &&
    keeps(residenceNumberValidation(REQUIRED), residenceDocumentNumber) &&
    isUnexpired(expirationDate);
  return residences.find(isGood) ?? null;
}
