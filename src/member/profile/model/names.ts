import { dateFormatAnUTCModel } from '@/core/dates/requestDates';

/** Without blanks and in capitals. */
export const formatName = (name?: string | null): string => (name ?? '').replace(/\s/g, '').toUpperCase();

const clearNameStrict = (name?: string | null): string => (name ?? '').toLocaleLowerCase();

/** Two names are the same but for their case. The looser tests stand in `core/text/matchingNames`. */
export const isMachingStrictName = (name?: string | null, otherName?: string | null): boolean =>
  clearNameStrict(name) === clearNameStrict(otherName);

interface Person {
  firstName?: string | null;
  lastName?: string | null;
  dateOfBirth?: string | null;
}

/** The passenger may carry the user's loyalty number: a ticket can have more names than the profile, never fewer. */
export const isValidPassengerToFFN = (passenger: Person, user: Person): boolean =>
  Boolean(passenger.dateOfBirth) &&
  formatName(passenger.firstName).startsWith(formatName(user.firstName)) &&
  formatName(passenger.lastName).startsWith(formatName(user.lastName)) &&
  passenger.dateOfBirth === dateFormatAnUTCModel(user.dateOfBirth);
