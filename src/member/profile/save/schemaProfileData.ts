/*
 * Checks a whole body at once, the contact and then the companions, and throws one
 * `ValidationError` with the messages found. A body that passes is returned as it came.
 */
import { ValidationError } from '@/core/validation/recordSchema';
import { matches, regExps } from '@/core/validation/regExps';
import type { TravelerRecord } from '../model/records';
import type { ProfileBody } from './mappers';

/**
 * Empty text counts as missing, and so does each asked field of a record that is undefined.
 */
const missing = <Fields>(record: Fields | undefined, fields: (keyof Fields & string)[]): string[] =>
  fields
    .filter((field) => !record?.[field])
    .map((field) => `${field} es ${field === 'countryOfResidence' ? 'requerido' : 'obligatorio'}`);

/**
 * The date is tested for its shape alone: 99-99-2020 passes and 2015-03-01 does not. An absent
 * date or email is reported once, as missing, and skips the format test.
 */
const problemsOf = (traveler: TravelerRecord): string[] => [
  ...missing(traveler, [
    'countryOfResidence',
    'dateOfBirth',
    'emails',
    'firstName',
    'gender',
    'lastName',
    'relationship',
  ]),
  ...(traveler.dateOfBirth && !/^\d\d-\d\d-\d{4}$/.test(traveler.dateOfBirth)
    ? ['Formato debe ser DD-MM-YYYY']
    : []),
  ...(traveler.emails && !matches(regExps.EMAIL, traveler.emails) ? ['emails must be a valid email'] : []),
];

/** A body with the member's contact and companions; the messages are for the logs, not for the screen. */
// Kept, though nothing uses it yet.
export const schemaProfileData = {
  async validate(body: ProfileBody): Promise<ProfileBody> {
    const { contact, travelers = [] } = body.data;
    const problems = [
      ...missing(contact, ['countryCode', 'countryOfResidence', 'phoneNumber']),
      ...travelers.flatMap(problemsOf),
    ];
    // Thrown after both parts are checked, so one failure lists the problems of all companions.
    if (problems.length > 0) throw new ValidationError(problems);
    return body;
  },
};
