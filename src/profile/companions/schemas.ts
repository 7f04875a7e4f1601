/*
 * Converts companions between the stored record and the form, and holds the rules for both the
 * form and the review. The transformer fills the form from a record; on the way back, the search
 * for a new companion turns the date and gender into their stored shape to compare them. The
 * personal rules are shared, whereas contact and account are required in the review and optional
 * in the form.
 */
import { dayjs } from '@/core/dates/language';
import { convertIso2ToIso3 } from '@/core/places/countries';
import { itemsGender } from '@/core/reservation/itemsGender';
import { validateOnlyFFNNotRequired } from '@/core/validation/accountRules';
import { dateOfBirthBeforeNowValidations } from '@/core/validation/dateRules';
import type { FormRules } from '@/core/validation/fieldRule';
import { optional, required } from '@/core/validation/fieldRule';
import { matches, regExps } from '@/core/validation/regExps';
import {
  countryOfResidenceValidations,
  emailWithExcludeEmptyStringValidations,
  genderCompanionValidations,
  lastNameValidations,
  phoneCodeValidations,
  phoneNumberValidations,
} from '@/core/validation/travelerRules';
import type { ProfileDataDocuments } from '@/member/profile/model/ProfileDataDocuments';
import type { TravelerRecord } from '@/member/profile/model/records';
import { STORED_DAY, TYPED_DAY } from '@/pickers/dates/patterns';
import { HOME_CALLING_CODE } from '../frame/countries';

export type CompanionValues = Record<
  | 'accountNumber'
  | 'countryOfResidence'
  | 'dateOfBirth'
  | 'email'
  | 'firstName'
  | 'gender'
  | 'lastName'
  | 'phone'
  | 'phoneCode',
  string
> & { type: 'TRAVELER' };

/**
 * The text is cut to the length of the pattern, so a time after the day does not spoil the match.
 * Parsing is strict and in UTC: '1990-02-28' becomes '28/02/1990' without shifting a day, while
 * '1990-02-31' gives an empty text.
 */
function rewritten(day: string, from: string, to: string): string {
  const date = dayjs.utc(day.slice(0, from.length), from, true);
  return date.isValid() ? date.format(to) : '';
}

/** What the form starts with; whatever is stored and does not fit its field is left empty. */
export function transformer(companion?: ProfileDataDocuments): CompanionValues {
  // With no companion everything falls back to empty, apart from the calling code and the type.
  const { accountNumber = '', contact, member } = companion ?? {};
  const country = contact?.countryOfResidence ?? '';
  const phone = contact?.phoneNumber ?? '';
  // The account rule returns something only on an error, so a result means that the number is
  // dropped. A country of three letters is kept, 'MX' is converted to 'MEX', and 'M' ends up
  // empty. An empty calling code is replaced like a missing one.
  return {
    accountNumber: validateOnlyFFNNotRequired(accountNumber, {}) ? '' : accountNumber,
    countryOfResidence: country.length === 3 ? country : (convertIso2ToIso3(country) ?? ''),
    dateOfBirth: rewritten(member?.birthdate ?? '', STORED_DAY, TYPED_DAY),
    email: member?.email ?? '',
    firstName: member?.name ?? '',
    gender: itemsGender.find(({ label }) => label === member?.gender)?.value ?? '',
    lastName: member?.lastName ?? '',
    phone: matches(regExps.PHONE_NUMBER_INTERNATIONAL, phone) ? phone : '',
    phoneCode: contact?.countryCode || HOME_CALLING_CODE,
    type: 'TRAVELER',
  };
}

/**
 * Used by the form and the review alike, so a companion saved here has a complete personal card.
 */
export const travelCompanionPersonalDetail: FormRules<CompanionValues> = {
  countryOfResidence: required('ZQR_ACCOUNT_CONTACT_COUNTRY_RESIDENCE', countryOfResidenceValidations),
  dateOfBirth: required('ZQR_PROFILE_DATE_OF_BIRTH_REQUIRED', dateOfBirthBeforeNowValidations),
  firstName: required('GENERAL_FORM_FIRST_NAME', lastNameValidations),
  gender: genderCompanionValidations,
  lastName: required('ZQR_PROFILE_LAST_NAME_REQUIRED', lastNameValidations),
};

/**
 * For the review only; the form has its own, looser rules for these three fields.
 */
export const travelCompanionContactDetail: FormRules<CompanionValues> = {
  email: required('CKI_CHECK_ERROR_REQUIRED', emailWithExcludeEmptyStringValidations),
  phone: phoneNumberValidations,
  phoneCode: phoneCodeValidations,
};

/**
 * The wrapped rule lets an empty number pass, so required is what makes the review report it.
 */
export const travelCompanionAccountNumber = required('CKI_CHECK_ERROR_REQUIRED', validateOnlyFFNNotRequired);

/**
 * An empty phone or code passes, but one that is filled in still has to be valid.
 */
export const travelCompanionsSchema: FormRules<CompanionValues> = {
  ...travelCompanionPersonalDetail,
  accountNumber: validateOnlyFFNNotRequired,
  email: emailWithExcludeEmptyStringValidations,
  phone: optional(phoneNumberValidations),
  phoneCode: optional(phoneCodeValidations),
};

/** The id of the companion just added: the first that equals what was sent, since the service does not say. */
export function findNewCompanionId(
  values: CompanionValues,
  travelers: TravelerRecord[] = [],
): string | undefined {
  // The form holds the day as typed and the answer as stored, so it is converted before comparing.
  const dateOfBirth = rewritten(values.dateOfBirth, TYPED_DAY, STORED_DAY);
  // A value that is not in the list is compared as 'X'.
  const gender = itemsGender.find(({ value }) => value === values.gender)?.label ?? 'X';
  // All five have to match exactly, accents and capitals included.
  const found = travelers.find(
    (traveler) =>
      traveler.countryOfResidence === values.countryOfResidence &&
      traveler.firstName === values.firstName &&
      traveler.lastName === values.lastName &&
      traveler.gender === gender &&
      traveler.dateOfBirth === dateOfBirth,
  );
  // An empty id becomes undefined too, so the caller has a single case to check for.
  return found?._meta?.id || undefined;
}
