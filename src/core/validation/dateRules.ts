import type { CopyId } from '../copy/dictionary';
import { isValidDateFromApi } from '../dates/requestDates';
import type { DateInput } from '../dates/wallClock';
import { wallClock } from '../dates/wallClock';
import { TripType } from '../reservation/tripType';
import type { FieldRule } from './fieldRule';
import { optional, required, text } from './fieldRule';
import { matches, regExps } from './regExps';

/** A typed day, month and year that exist in the calendar. */
const isTypedDate = (typed: string): boolean =>
  matches(regExps.DATE_REGEX, typed) && wallClock(typed).isValid();

const now = () => wallClock(new Date());

const birthDate = (isPossible: (typed: string) => boolean): FieldRule =>
  text((typed) => isTypedDate(typed) && isPossible(typed), 'GENERAL_FORM_DATE_OF_BIRTH');

/** Born yesterday at the latest, and at most a hundred years ago. */
const isBornInReach = (typed: string): boolean => {
  const born = wallClock(typed);
  return now().diff(born, 'day') >= 1 && now().diff(born, 'year') <= 100;
};

/** The birth date of a sign-up; the form itself says whether it may be missing. */
export const validateBirthDateEnrollment = optional(birthDate(isBornInReach));

/** The birth date by which a member finds a forgotten account number. */
export const dateOfBirthRecoverAccountValidations = required(
  'ZQR_ENROLLMENT_REQUIRED_DATE_OF_BIRTH',
  birthDate(isBornInReach),
);

/** The birth date of a passenger of a booking. Whoever is older than anybody alive has mistyped the year. */
export const dateOfBirthValidationsYear = required(
  'ZQR_ENROLLMENT_REQUIRED_DATE_OF_BIRTH',
  birthDate((typed) => {
    const age = now().year() - wallClock(typed).year();
    return age >= 0 && age <= 120;
  }),
);

/** The birth date of a travel companion. */
export const dateOfBirthBeforeNowValidations = required(
  'ZQR_ENROLLMENT_REQUIRED_DATE_OF_BIRTH',
  birthDate((typed) => !wallClock(typed).isAfter(now())),
);

/** Typed in full, or as the profile keeps it. Of "12/05/30" the date library would make the 5th of December. */
const isWholeDate = (typed: string): boolean => isTypedDate(typed) || isValidDateFromApi(typed);

const readableDate = text(isWholeDate, 'GENERAL_FORM_DATE');

/** A document that is still good today. */
const notExpired = required(
  'CKI_CHECK_IN_EMPTY',
  readableDate,
  text((typed) => !wallClock(typed).isBefore(now(), 'day'), 'GENERAL_FORM_DOCUMENT_EXPIRED'),
);

export const passportExpirationDateExpiredValidation = notExpired;
export const visaExpirationDateExpiredValidation = notExpired;
export const residenceExpirationDateValidation = notExpired;

interface PassportTrip {
  tripType: string;
  getInfoArrival(): { arrivalDateTimePreview?: string | null };
}

const EXPIRES_TOO_EARLY: Readonly<Record<string, CopyId>> = {
  [TripType.ONE_WAY]: 'CKI_PASSPORT_BEFORE_DEPARTURE',
  [TripType.ROUND_TRIP]: 'CKI_PASSPORT_BEFORE_RETURN',
};

/** A passport that lasts until the trip's final arrival, or the given number of months beyond it. */
export function passportExpirationDateValidation(
  trip: PassportTrip,
  months: number | null = null,
): FieldRule {
  const asksMonths = typeof months === 'number' && months >= 0;
  const lastsLongEnough = (typed: string): boolean => {
    const arrival = wallClock(trip.getInfoArrival().arrivalDateTimePreview);
    if (!arrival.isValid()) return true;
    const expiry = wallClock(typed).startOf('day');
    return asksMonths
      ? expiry.isAfter(arrival.endOf('day').add(months, 'month'))
      : !expiry.isBefore(arrival, 'day');
  };
  const message = asksMonths
    ? 'CKI_PASSPORT_VALID_PASSPORT'
    : (EXPIRES_TOO_EARLY[trip.tripType] ?? 'CKI_DOCUMENTS_PASSPORT_EXPIRED');
  return required('CKI_CHECK_IN_EMPTY', readableDate, text(lastsLongEnough, message));
}

/** A return on the day of travel or later. */
export const returnDateValidation = (travelDate: DateInput, message: CopyId | null = null): FieldRule =>
  required(
    message ?? 'CKI_CHECK_IN_EMPTY',
    text(
      (typed) => isWholeDate(typed) && !wallClock(typed).isBefore(wallClock(travelDate), 'day'),
      message ?? 'GENERAL_FORM_DATE_BEFORE_TRAVEL',
    ),
  );
