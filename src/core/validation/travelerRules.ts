import type { FieldValues } from 'react-hook-form';
import type { CopyId } from '../copy/dictionary';
import type { FieldRule } from './fieldRule';
import { atLeast, atMost, inOrder, optional, pattern, required, text } from './fieldRule';
import { regExps } from './regExps';

const NOT_PLAIN = 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS';

const name = inOrder(
  atMost(30, 'CKI_VALIDATION_INPUT_30_CHARACTERS'),
  pattern(regExps.NAME_SIGN_UP, NOT_PLAIN),
);

/** On the ticket, first and middle name share the space of one. */
const LONGEST_NAMES = 26;

const namesTogether = text(
  (_typed, { firstName, middleName }) =>
    [firstName, middleName].filter(Boolean).join(' ').length <= LONGEST_NAMES,
  'GENERAL_FORM_NAMES_LENGTH',
);

export const namesValidations = required('GENERAL_FORM_FIRST_NAME', name);
export const firstNameCombinedValidations = required('GENERAL_FORM_FIRST_NAME', name, namesTogether);
export const middleNameCombinedValidations = optional(name, namesTogether);
/** The second surname. */
export const middleNameValidations = optional(name);
export const lastNameValidations = required('ZQR_ACCOUNT_PROVIDE_LAST_NAME', name);

export const fullNameValidations = required(
  'GENERAL_FORM_FIRST_NAME',
  atLeast(2, 'CKI_VALIDATION_INPUT_NAME'),
  atMost(30, 'CKI_VALIDATION_INPUT_30_CHARACTERS'),
  pattern(regExps.FULL_NAME, NOT_PLAIN),
);

export const genderCompanionValidations = required('CKI_PASSENGERINFO_PROVIDE_ANSWER');
export const genderValidationsBooking = required(
  'CKI_PASSENGERINFO_PROVIDE_ANSWER',
  pattern(regExps.GENDER_BOOKING, 'CKI_PASSENGERINFO_PROVIDE_ANSWER'),
);

export const countryOfResidenceValidations = required('CKI_CHECK_ERROR_PROVIDE_COUNTRY_RESIDENCE');
export const nationalityValidations = required('CKI_CHECK_ERROR_PROVIDE_NATIONALITY');

const email = (expression: RegExp): FieldRule =>
  required(
    'CKI_CHECK_ERROR_PROVIDE_EMAIL',
    atMost(63, 'CKI_VALIDATION_INPUT_NOT_EXCEED_63'),
    pattern(expression, 'CKI_VALIDATION_INPUT_EMAIL'),
  );

export const emailValidations = email(regExps.EMAIL);
/** The e-mail address of a companion, who may have none; a form that needs one wraps this in `required`. */
export const emailWithExcludeEmptyStringValidations = optional(emailValidations);

/** The e-mail address of a booking: tickets are sent to fewer kinds of address than the profile takes. */
export const emailBookingValidations = email(regExps.EMAIL_BOOKING);
export const emailBookingValidationsOptional = optional(emailBookingValidations);

/** The calling code beside a phone number. */
export const phoneCodeValidations = required('GENERAL_FORM_COUNTRY_CODE');

/** Of Mexico's numbers and those under +1 the form is known: what has another one is somebody else's, or nobody's. */
const hasItsForm = (typed: string, { phoneCode }: FieldValues): boolean =>
  (['1', '52'].includes(phoneCode) ? /^[2-9]\d{9}$/ : /^(?!00)/).test(typed);

/** A phone number without its calling code, which the form has as `phoneCode`. */
export const phoneNumberValidations = required(
  'CKI_CHECK_ERROR_PROVIDE_NUMBER',
  atLeast(7, 'CKI_VALIDATION_INPUT_7_DIGITS'),
  atMost(13, 'CKI_VALIDATION_INPUT_13_DIGITS'),
  pattern(regExps.PHONE_NUMBER_INTERNATIONAL, 'CKI_VALIDATION_INPUT_PHONE'),
  text(hasItsForm, 'CKI_PHONE_NUMBER_VALIDATION_INVALID_NUMBER'),
);

export const phoneNumberBookingValidationsOptional = optional(phoneNumberValidations);

/** A known traveller or redress number, where the traveller has one. */
export const validateOnlyNumbers = optional(
  atMost(13, 'CKI_VALIDATION_INPUT_13_DIGITS'),
  pattern(regExps.ONLYNUMBERS, 'CKI_VALIDATION_INPUT_PHONE'),
);

export const passportNumberValidations = required(
  'CKI_CHECK_ERROR_PROVIDE_PASSPORT_NUMBER',
  atLeast(3, 'CKI_VALIDATION_INPUT_PASSPORT'),
  atMost(15, 'CKI_VALIDATION_INPUT_15_CHARACTERS'),
  pattern(regExps.ALPHANUMERIC, NOT_PLAIN),
  // Zeros only are no number.
  pattern(regExps.PASSPORT, 'CKI_CHECK_ERROR_PROVIDE_PASSPORT_NUMBER'),
);
export const passportNumberOptional = optional(passportNumberValidations);

export const visaDocumentNumberValidation = required(
  'CKI_CHECK_ERROR_SPECIAL_VISA',
  atMost(20, 'CKI_VALIDATION_INPUT_20_DIGITS'),
  pattern(regExps.VISA_MIN, NOT_PLAIN),
);

export const residenceDocumentNumberValidation = required(
  'CKI_CHECK_ERROR_PROVIDE_RESIDENCE_NUMBER',
  atMost(20, 'CKI_VALIDATION_INPUT_20_DIGITS'),
  pattern(regExps.ALPHANUMERIC, NOT_PLAIN),
);

/** A field of the destination address, with the two messages of its form. */
const addressRule =
  (most: number, expression: RegExp) =>
  (requiredMessage: CopyId, invalidMessage: CopyId): FieldRule =>
    required(requiredMessage, atMost(most, invalidMessage), pattern(expression, invalidMessage));

export const addressStreetCustom = addressRule(50, regExps.ALPHANUMERIC_SPACE);
export const addressCityCustom = addressRule(50, regExps.LETTERS_ONLY_WITH_SPACE_BETWEEN);
export const addressZipCustom = addressRule(10, regExps.ZIP_CODE);
