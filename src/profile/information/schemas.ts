/*
 * Pairs the values of each profile form with the rules that judge them. A form passes its starting
 * values and one of these resolvers to useProfileForm, and a failing rule answers with a copy id
 * that is reported under its field. Values are text throughout, and most types also carry a fixed
 * "type" that goes along to the update.
 */
import {
  atLeast,
  atMost,
  formResolver,
  inOrder,
  optional,
  pattern,
  required,
  text,
  when,
} from '@/core/validation/fieldRule';
import { verifyWithLuhnAlgorithm } from '@/core/validation/luhn';
import { regExps } from '@/core/validation/regExps';
import {
  emailValidations,
  fullNameValidations,
  phoneCodeValidations,
  phoneNumberValidations,
  validateOnlyNumbers,
} from '@/core/validation/travelerRules';

type Texts<Field extends string> = Record<Field, string>;

export type BasicDetails = Texts<
  | 'countryOfResidence'
  | 'email'
  | 'ktn'
  | 'redress'
  | 'phone'
  | 'phoneCode'
  | 'rewardsProgram'
  | 'rewardsNumber'
>;

/**
 * Country and program have no rule here. For the rewards number the first failing rule decides:
 * with ZQ, an empty number is "required" and not "incorrect". With DL the Luhn step is skipped, so
 * "12A" gets as far as the digits rule and fails there. With neither program nor number, the field
 * passes.
 */
export const basicDetailsDataValidationSchema = formResolver<BasicDetails>({
  email: emailValidations,
  ktn: validateOnlyNumbers,
  redress: validateOnlyNumbers,
  phone: phoneNumberValidations,
  phoneCode: phoneCodeValidations,
  rewardsNumber: inOrder(
    when(({ rewardsProgram }) => Boolean(rewardsProgram), required('CKI_CHECK_ERROR_REQUIRED')),
    when(
      ({ rewardsProgram }) => rewardsProgram === 'ZQ',
      text(verifyWithLuhnAlgorithm, 'ZQR_REWARDS_ACCOUNT_INCORRECT'),
    ),
    pattern(regExps.ONLYNUMBERS, 'ZQR_MY_INFORMATION_REWARDS_PROGRAM'),
  ),
});

export type AboutMeValues = Texts<'countryOfResidence' | 'gender'> & { type: 'UPDATE_ABOUT_ME' };

/**
 * The one set here that also has a rule for type. The plain rules are exported next to the
 * resolver built from them, so a change here reaches both.
 */
export const AboutMeFormSchema = {
  countryOfResidence: required('ZQR_ACCOUNT_CONTACT_COUNTRY_RESIDENCE'),
  gender: required('CKI_CHECK_ERROR_REQUIRED'),
  type: required('ZQR_ACCOUNT_TYPE_REQUIRED'),
};

export const aboutMeValidationSchema = formResolver<AboutMeValues>(AboutMeFormSchema);

export type ContactValues = Texts<'phone' | 'phoneCode'> & { type: 'CONTACT_PHONE' };

export const contactInformationValidationSchema = formResolver<ContactValues>({
  phone: phoneNumberValidations,
  phoneCode: phoneCodeValidations,
});

/**
 * Phone and code use the form's names; they are stored as telephone and countryCode.
 */
export type EmergencyValues = Texts<'firstName' | 'lastName' | 'relation' | 'phone' | 'phoneCode'> & {
  type: 'EMERGENCY_CONTACT';
};

/**
 * The relation just has to be filled in and isn't checked against a list, so a stored relation
 * unknown to the form can be saved again. The last name is required first and then meets the same
 * name rules as the first name.
 */
export const emergencyContactDataValidationSchema = formResolver<EmergencyValues>({
  firstName: fullNameValidations,
  lastName: required('ZQR_PROFILE_LAST_NAME_REQUIRED', fullNameValidations),
  relation: required('CKI_CHECK_ERROR_PROVIDE_RELATIONSHIP'),
  phone: phoneNumberValidations,
  phoneCode: required('CKI_STAY_RETURN_DEST_SELECT_OPTION'),
});

/**
 * Each number may be empty; the limits count once something is entered: 5 to 12 characters for
 * globalEntryNumber, 7 to 13 digits for redressNumber, 10 to 25 characters for
 * canadianTravelNumber. Both ends are allowed.
 */
export type SecureFlightValues = Texts<'globalEntryNumber' | 'redressNumber' | 'canadianTravelNumber'> & {
  type: 'TRAVEL_DETAILS';
};

/** The rules of the secure-flight numbers. Their lengths are the profile's own; check-in has others. */
export const getSecureFlightInformationValidation = () =>
  formResolver<SecureFlightValues>({
    globalEntryNumber: optional(
      pattern(regExps.ALPHANUMERIC, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'),
      atLeast(5, 'ZQR_SECURE_INFO_MINIMUM_5'),
      atMost(12, 'ZQR_ACCOUNT_KTN_MAX'),
    ),
    redressNumber: optional(
      pattern(regExps.NUMBER, 'ZQR_MY_INFORMATION_REWARDS_PROGRAM'),
      atLeast(7, 'ZQR_ACCOUNT_SECURITY_MIN_CHARACTERS'),
      atMost(13, 'ZQR_ACCOUNT_REDRESS_MAX'),
    ),
    canadianTravelNumber: optional(
      pattern(regExps.ALPHANUMERIC, 'ZQR_MY_INFORMATION_REWARDS_PROGRAM'),
      atLeast(10, 'ZQR_ACCOUNT_SECURITYCYG_MIN_CHARACTERS'),
      atMost(25, 'ZQR_ACCOUNT_CTN_MAX'),
    ),
  });

/** The choice is held as text: "true", "false", or empty before one is made. */
export type PreferenceValues = { type: 'PERSONAL_PREFERENCES'; wheelchair: string };

/**
 * Works because the answer is text: "false" is a filled-in value and passes, while "" is refused.
 */
export const personalPreferencesDataSchema = formResolver<PreferenceValues>({
  wheelchair: required('CKI_PASSENGERINFO_PROVIDE_ANSWER'),
});
