import type { CartPassengerInfo } from '../model/cartAnswer';
import type { PassengerCounts } from '../model/searchForm';
import type { PartialPassenger } from './buildPassenger';
import { defaultPaxData, hasDefaultPaxData } from './defaultPassenger';
import {
  enteredBirthDate,
  enteredEmail,
  enteredName,
  enteredNumber,
  hasGender,
  isContactPassenger,
  isFilled,
  isValidBOD,
  isValidEmail,
  PASSENGER_TYPES,
  TYPE_CODES,
} from './passengerDraft';

type Data = Pick<PartialPassenger, 'passengerDetails' | 'passengerInfo'>;

/** Names, gender, country and birth date, none of them a placeholder. */
export const containAllBasicInfo = (
  details: Data['passengerDetails'],
  info: Data['passengerInfo'],
): boolean =>
  [enteredName(details.firstName), enteredName(details.lastName), info.countryResidence].every(isFilled) &&
  hasGender(info.gender) &&
  isFilled(enteredBirthDate(info));

const canBeReached = (info: Partial<CartPassengerInfo>): boolean =>
  Boolean(info.phones?.length) &&
  (info.phones ?? []).every((phone) => isFilled(phone.countryCode) && isFilled(enteredNumber(phone))) &&
  isValidEmail(enteredEmail(info));

/** Enough for a ticket. Passenger 1 also gives the booking its e-mail and phone. */
export const checkIsPaxCompleteInfo = ({
  passengerDetails,
  passengerIndex,
  passengerInfo,
}: PartialPassenger): boolean =>
  containAllBasicInfo(passengerDetails, passengerInfo) &&
  (!isContactPassenger(passengerIndex) ||
    (canBeReached(passengerInfo) && isValidBOD(passengerInfo.dateOfBirth)));

/** The same for a traveller of the profile at that place, whose birth date no form has checked. */
export const checkIfPaxCompleteProfileInfo = (data: Data, passengerIndex: number): boolean =>
  checkIsPaxCompleteInfo({ ...data, passengerIndex }) && isValidBOD(data.passengerInfo.dateOfBirth);

/**
 * The gate before a booking is paid or held, over the passengers of a cart that has just been fetched: the index of
 * the first one who is missing, incomplete or still holds a placeholder; nothing when all can get their tickets.
 */
export function firstIncompletePassenger(
  passengers: readonly PartialPassenger[],
  counts: PassengerCounts,
): number | undefined {
  const types = PASSENGER_TYPES.flatMap((age) => Array<string>(counts[age]).fill(TYPE_CODES[age]));
  const position = types.findIndex((type, at) => {
    const passenger = passengers.find(({ passengerIndex }) => passengerIndex === at + 1);
    return !(
      passenger?.passengerInfo.type === type &&
      checkIsPaxCompleteInfo(passenger) &&
      !hasDefaultPaxData(passenger)
    );
  });
  if (position >= 0) return position + 1;
  return passengers.length === types.length && types.length > 0 ? undefined : 1;
}

/** For monitoring: which fields a named passenger lacks, with what they hold instead. `position` counts from 0. */
export function getIncompleteProfilePaxData(
  { passengerDetails: { firstName, lastName }, passengerInfo: info }: Data,
  position: number,
  departureDate?: string,
): Record<string, string> | undefined {
  if ([firstName, lastName].some((name) => name?.includes(defaultPaxData.zqDefault))) return undefined;
  const phone = info.phones?.[0];
  const fields: [name: string, held: string | undefined, isThere: boolean][] = [
    ['firstName', firstName, isFilled(firstName)],
    ['lastName', lastName, isFilled(lastName)],
    ['gender', info.gender, hasGender(info.gender)],
    ['countryResidence', info.countryResidence, isFilled(info.countryResidence)],
    ['dateOfBirth', info.dateOfBirth, isFilled(enteredBirthDate(info, departureDate))],
    ['countryCode', phone?.countryCode, isFilled(phone?.countryCode)],
    ['number', phone?.number, isFilled(enteredNumber(phone))],
    ['email', info.emails?.[0], isFilled(enteredEmail(info))],
  ];
  const missing = fields
    .filter(([, , isThere]) => !isThere)
    .map(([name, held]) => [name, held ?? 'undefined']);
  return missing.length > 0
    ? { ...Object.fromEntries(missing), passengerIndex: String(position + 1) }
    : undefined;
}

/** Whether the cart has these passengers already, by first name, e-mail and phone. */
// Kept, though nothing uses it yet.
export const isSameInfoProducts = (records: readonly Data[], reference: readonly Data[]): boolean =>
  records.length > 0 &&
  records.every(({ passengerDetails: { firstName }, passengerInfo: { emails, phones } }, position) => {
    const other = reference[position];
    const [phone, otherPhone] = [phones?.[0], other?.passengerInfo.phones?.[0]];
    return (
      Boolean(firstName) &&
      firstName === other?.passengerDetails.firstName &&
      emails?.[0] === other?.passengerInfo.emails?.[0] &&
      (['countryCode', 'number', 'type'] as const).every((field) => phone?.[field] === otherPhone?.[field])
    );
  });
