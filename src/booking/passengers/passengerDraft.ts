import type { Copy, CopyOptions } from '@/core/copy/translate';
import { wallClock } from '@/core/dates/wallClock';
import { PassengerType } from '@/core/reservation/passengerType';
import { initialsOf } from '@/core/text/text';
import { matches, regExps } from '@/core/validation/regExps';
import { nameOnTicket } from '@/design-system/components/forms/cleanUps';
import { getTravelerType } from '@/member/profile/model/travelerType';
import { STORED_DAY } from '@/pickers/dates/patterns';
import type {
  CartDocument,
  CartPassengerDetails,
  CartPassengerInfo,
  CartPhone,
  SavedPassenger,
} from '../model/cartAnswer';
import type { PassengerAge } from '../model/searchForm';
import { defaultPaxData, PassengerGender } from './defaultPassenger';

/** A traveller of a booking. What nobody has entered yet holds a placeholder, so that the service takes the record. */
export interface PassengerDraft extends SavedPassenger {
  /** A new traveller whom the member wants to keep in the profile. */
  isSave?: boolean;
}

export type Translate = (copy: Copy, options?: CopyOptions) => string;

export const PASSENGER_TYPES: readonly PassengerAge[] = ['adults', 'childs', 'infants'];

export const TYPE_CODES = {
  adults: PassengerType.ADULT,
  childs: PassengerType.CHILD,
  infants: PassengerType.INFANT,
} as const;

export const ageOf = (type?: string): PassengerAge =>
  PASSENGER_TYPES.find((age) => TYPE_CODES[age] === type) ?? 'adults';

/** Whether it is passenger 1, whose e-mail and phone are those of the booking. */
export const isContactPassenger = (passengerIndex: number): boolean => passengerIndex === 1;

export const isFilled = (text?: string | null): text is string => Boolean(text?.trim());

export const isValidBOD = (day?: string): day is string =>
  /^\d{4}-\d\d-\d\d$/.test(day ?? '') && wallClock(day).format(STORED_DAY) === day;

export const isValidEmail = (email?: string): boolean => isFilled(email) && matches(regExps.EMAIL, email);

export const hasValidFFN = (number?: string, program?: string): boolean =>
  isFilled(number) && isFilled(program);

export const isCompletePhoneData = (phone?: Partial<CartPhone>): boolean =>
  isFilled(phone?.countryCode) && isFilled(phone?.number);

/** The genders that a ticket can carry. */
export const genderItems = [
  { label: 'ZQR_GENDER_FEMALE', value: PassengerGender.FEMALE },
  { label: 'ZQR_GENDER_MALE', value: PassengerGender.MALE },
] as const;

export const hasGender = (gender?: string): boolean => genderItems.some(({ value }) => value === gender);

const dayOrToday = (day?: string) => wallClock(isValidBOD(day) ? day : Date.now());

/** The type by the age at the departure. An infant who turns two before the return is a child. */
export function getPaxType(dates: { birthdate?: string; baseDate?: string; returnDate?: string }): string {
  if (!isValidBOD(dates.birthdate)) return PassengerType.ADULT;
  const departure = dayOrToday(dates.baseDate).format(STORED_DAY);
  return TYPE_CODES[getTravelerType(dates.birthdate, departure, dates.returnDate || departure)];
}

const PLACEHOLDER_AGES: Record<string, number> = { [PassengerType.CHILD]: 7, [PassengerType.INFANT]: 1 };

/** The birth date that stands in for a passenger of a type, and keeps that type for the whole trip. */
export function passengerTypeDOB(type: string, departureDate?: string): string {
  const years = PLACEHOLDER_AGES[type];
  return years
    ? dayOrToday(departureDate).subtract(years, 'year').format(STORED_DAY)
    : defaultPaxData.dateOfBirth;
}

/**
 * The birth date, unless it only stands in. A child may really leave on its birthday; the form takes no gender
 * without a birth date, so beside a gender that date is the child's own.
 */
export function enteredBirthDate(info: Partial<CartPassengerInfo>, departureDate?: string): string {
  const { dateOfBirth = '', gender, type = '' } = info;
  const standsIn =
    dateOfBirth === defaultPaxData.dateOfBirth ||
    (!hasGender(gender) && dateOfBirth === passengerTypeDOB(type, departureDate));
  return standsIn ? '' : dateOfBirth;
}

export const enteredEmail = ({ emails }: Partial<CartPassengerInfo>): string =>
  emails?.[0] === defaultPaxData.email ? '' : (emails?.[0] ?? '');

export const enteredNumber = (phone?: Partial<CartPhone>): string =>
  phone?.number === defaultPaxData.number ? '' : (phone?.number ?? '');

/**
 * A first or last name, unless it only stands in. A passenger without one is held as "Passenger 2" in the language of
 * that moment; no real name has a digit.
 */
export const enteredName = (name?: string | null): string =>
  !name || name.includes(defaultPaxData.zqDefault) || /\d/.test(name) ? '' : name.trim();

export type Names = Partial<Record<'firstName' | 'lastName', string | null>>;

const onTicket = (name?: string | null): string => nameOnTicket(enteredName(name));

/** Whether both would get the same ticket. Alike is not enough: twins have such names, and one birthday. */
export const hasSameNames = (one: Names, other: Names): boolean =>
  onTicket(one.firstName) !== '' &&
  onTicket(one.firstName) === onTicket(other.firstName) &&
  onTicket(one.lastName) === onTicket(other.lastName);

/** 1 is "A", 27 is "AA". */
export const generateLetters = (index: number): string =>
  index > 0
    ? generateLetters(Math.floor((index - 1) / 26)) + String.fromCharCode(65 + ((index - 1) % 26))
    : '';

/** Stands in for a name that nobody has entered yet: no two passengers of a booking may have the same. */
export const placeholderName = (passengerIndex: number): string =>
  `${defaultPaxData.zqDefault} ${generateLetters(passengerIndex)}`;

export const passengerLabel = (number: number, t: Translate): string =>
  t('BKN_REVIEW_ITINERARY_PASSENGER_TRAVELING_LIST', { number });

/** "ANA GARCIA RUIZ", whose middle name is a second surname; "Passenger 2" without a name. */
export function displayNamePassenger(
  details: Partial<CartPassengerDetails>,
  number: number,
  t: Translate,
): string {
  const [firstName, lastName] = [enteredName(details.firstName), enteredName(details.lastName)];
  if (!firstName) return passengerLabel(number, t);
  return lastName ? [firstName, lastName, details.middleName].filter(Boolean).join(' ') : firstName;
}

/** "AG"; empty for a passenger who has no name yet. */
export const initialsOfPassenger = ({ firstName, lastName }: Partial<CartPassengerDetails>): string =>
  enteredName(firstName) && initialsOf(firstName, enteredName(lastName));

export const toPhone = (countryCode: string, number: string): CartPhone => ({
  countryCode,
  number,
  type: defaultPaxData.phoneType,
});

/** A passenger's phone, if it is whole; the contact passenger always has one. */
export function phoneObject(
  phone: { countryCode?: string | null; phoneNumber?: string | null } | undefined,
  isContact: boolean,
): { phones: CartPhone[] } {
  const code = (phone?.countryCode ?? '').replace(/\D/g, '');
  const number = (phone?.phoneNumber ?? '').replace(/\s/g, '');
  if (isContact)
    return { phones: [toPhone(code || defaultPaxData.countryCode, number || defaultPaxData.number)] };
  return { phones: code && number ? [toPhone(code, number)] : [] };
}

type ProfilePassport = Partial<
  Record<'dateOfBirth' | 'expirationDate' | 'issuingCountry' | 'nationality' | 'number', string | null>
>;

/** A passport as the service wants it: the birth date stands for the date of issue, which nobody is asked for. */
export const getPassportObject = (passport?: ProfilePassport): CartDocument => ({
  dateOfBirth: passport?.dateOfBirth ?? '',
  documentNumber: passport?.number ?? '',
  documentType: 'P',
  expirationDate: passport?.expirationDate ?? '',
  issueDate: passport?.dateOfBirth ?? '',
  issuingCountry: passport?.issuingCountry ?? '',
  nationality: passport?.nationality ?? '',
});

/** Whether the passport is whole, and good beyond the day of departure. */
export function hasValidPassport(passport: Partial<CartDocument> | undefined, departureDate = ''): boolean {
  const { dateOfBirth, documentNumber, documentType, expirationDate, issuingCountry, nationality } =
    passport ?? {};
  return (
    [dateOfBirth, documentNumber, documentType, issuingCountry, nationality].every(isFilled) &&
    isValidBOD(expirationDate) &&
    expirationDate > departureDate
  );
}

/** A valid passport, or nothing, to be spread into a passenger's record. */
export const passportPart = (documentInfo: Partial<CartDocument> | undefined, departureDate?: string) =>
  hasValidPassport(documentInfo, departureDate) ? { documentInfo } : {};

/** The numbers that a passenger has; to be spread into `passengerInfo`. */
export const numbersPart = (info: Partial<CartPassengerInfo>): Partial<CartPassengerInfo> => ({
  ...(hasValidFFN(info.ffNumber, info.ffProgram) && { ffNumber: info.ffNumber, ffProgram: info.ffProgram }),
  ...(isFilled(info.knownTravelerNumber) && { knownTravelerNumber: info.knownTravelerNumber }),
  ...(isFilled(info.redressNumber) && { redressNumber: info.redressNumber }),
});
