/*
 * Makes the rules for contact, address and travel document fields, each asked for with options
 * that say whether the field must be filled in. `textRule` takes messages, length bounds and a
 * pattern and gives back such a maker, so most fields are plain tables of limits. Phone numbers
 * can add a lookup that waits on a promise once their digits have passed, while pickers are judged
 * on presence alone.
 */
import type { CopyId } from '../copy/dictionary';
import { isValidPhoneNumber } from '../places/phone';
import type { FieldRule } from './fieldRule';
import { atLeast, atMost, inOrder, optional, pattern, required } from './fieldRule';
import { regExps } from './regExps';

interface RuleOptions {
  isRequired?: boolean;
  /** Speaks for an empty field in place of the rule's own message. */
  requiredMessage?: CopyId | '';
}

type OptionRule<Options = unknown> = (options?: RuleOptions & Options) => FieldRule;

/**
 * Limits are inclusive: with 5 as the fewest and 63 as the most, texts of 5 and of 63 characters
 * both pass.
 */
type Bound = readonly [limit: number, message: CopyId];

const textRule =
  (
    ownMessage: CopyId,
    [fewest, tooShort]: Bound,
    [most, tooLong]: Bound,
    [expression, unfit]: readonly [RegExp, CopyId],
  ): OptionRule =>
  ({ isRequired = false, requiredMessage = '' } = {}) => {
    // The order decides which message shows, as only the first problem is reported: a zip code of
    // `1#` is told that it is too short, not that `#` is unfit. The upper bound also has to stay
    // ahead of the pattern, which then never runs on a longer text.
    const tests = [atLeast(fewest, tooShort), atMost(most, tooLong), pattern(expression, unfit)];
    return isRequired ? required(requiredMessage || ownMessage, ...tests) : optional(...tests);
  };

export const emailAddressValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_EMAIL',
  [5, 'CKI_VALIDATION_INPUT_5_CHRACTERS'],
  [63, 'CKI_VALIDATION_INPUT_NOT_EXCEED_63'],
  [regExps.EMAIL, 'CKI_VALIDATION_INPUT_EMAIL'],
);

/** Known traveller number. */
export const ktnValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_GLOBAL_ENTRY',
  [5, 'CKI_VALIDATION_INPUT_5_A_NUMEROS'],
  [12, 'CKI_VALIDATION_INPUT_12_DIGITS'],
  [regExps.ALPHANUMERIC, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

/** Canadian traveller number. */
export const ctnValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_CTN',
  [10, 'CKI_VALIDATION_INPUT_10_A_NUMERIC'],
  [22, 'CKI_VALIDATION_INPUT_22_DIGITS'],
  [regExps.ALPHANUMERIC, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

export const redressNumberValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_REDRESS',
  [7, 'CKI_VALIDATION_INPUT_7_DIGITS'],
  [13, 'CKI_VALIDATION_INPUT_13_DIGITS'],
  [regExps.NUMBER, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

/**
 * `José` is long enough but unfit, since the pattern takes only the letters a to z with single
 * spaces between words.
 */
export const fullNameValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_FULL_NAME',
  [2, 'CKI_VALIDATION_INPUT_NAME'],
  [30, 'CKI_VALIDATION_INPUT_30_CHARACTERS'],
  [regExps.FULL_NAME, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

export const passportNumberValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_PASSPORT_NUMBER',
  [3, 'CKI_VALIDATION_INPUT_PASSPORT'],
  [20, 'CKI_VALIDATION_INPUT_20_DIGITS'],
  [regExps.ALPHANUMERIC, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

export const visaNumberValidation = textRule(
  'CKI_CHECK_ERROR_SPECIAL_VISA',
  [6, 'CKI_VALIDATION_INPUT_NUMBER'],
  [20, 'CKI_VALIDATION_INPUT_20_DIGITS'],
  [regExps.ALPHANUMERIC, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

export const residenceNumberValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_RESIDENCE_NUMBER',
  [6, 'CKI_VALIDATION_INPUT_NUMBER'],
  [15, 'CKI_VALIDATION_INPUT_15_CHARACTERS'],
  [regExps.ALPHANUMERIC, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

export const streetValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_ADDRESS',
  [5, 'CKI_VALIDATION_INPUT_ADDRESS'],
  [50, 'CKI_VALIDATION_INPUT_MUST_NOT_EXCEED_50'],
  [regExps.ALPHANUMERIC_SPACE, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

export const cityValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_CITY',
  [2, 'CKI_VALIDATION_INPUT_CITY'],
  [50, 'CKI_VALIDATION_INPUT_MUST_NOT_EXCEED_50'],
  [regExps.LETTERS_ONLY_WITH_SPACE_BETWEEN, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

/**
 * Dashes and spaces count towards the length, so `12345-6789` just fits with its 10 characters.
 */
export const zipCodeValidation = textRule(
  'CKI_CHECK_ERROR_PROVIDE_ZIP',
  [4, 'CKI_VALIDATION_INPUT_4_CHARACTERS'],
  [10, 'CKI_VALIDATION_INPUT_10_CHARACTERS'],
  [regExps.ZIP_CODE, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
);

const phoneDigits = textRule(
  'CKI_CHECK_ERROR_PROVIDE_NUMBER',
  [7, 'CKI_VALIDATION_INPUT_7_DIGITS'],
  [13, 'CKI_VALIDATION_INPUT_13_DIGITS'],
  [regExps.NUMBER, 'CKI_VALIDATION_INPUT_PHONE'],
);

/** The number exists in the country whose calling code another field holds. */
const existsInCountry =
  (callingCodeField: string): FieldRule =>
  async (value, form) => {
    // The calling code may be held as `52` or `+52`, both read as 52; a missing one goes in as 0.
    const isValid = await isValidPhoneNumber(Number(form[callingCodeField] ?? 0), String(value ?? ''))
      // Without the library the number cannot be looked up; nobody is held up for that.
      .catch(() => true);
    // Even a good number is answered with a promise, so `isValidRecord` counts a filled-in field
    // with this lookup as broken; `formResolver` awaits it.
    return isValid ? undefined : 'CKI_PHONE_NUMBER_VALIDATION_INVALID_NUMBER';
  };

/** A phone number. With `contactCountryCodeKey`, the field that holds the calling code, it must exist there. */
export const phoneNumberValidation: OptionRule<{ contactCountryCodeKey?: string }> = ({
  contactCountryCodeKey = '',
  ...options
} = {}) =>
  contactCountryCodeKey
    ? inOrder(phoneDigits(options), optional(existsInCountry(contactCountryCodeKey)))
    : phoneDigits(options);

/** The value chosen in a picker. */
export const pickerValidation: OptionRule = ({ isRequired = false, requiredMessage = '' } = {}) =>
  isRequired ? required(requiredMessage || 'CKI_PASSENGERINFO_PROVIDE_ANSWER') : optional();

/**
 * Only `isRequired` is passed on; the message for an empty field is fixed here.
 */
export const phoneCountryCodeValidation: OptionRule = ({ isRequired } = {}) =>
  pickerValidation({ isRequired, requiredMessage: 'GENERAL_FORM_COUNTRY_CODE' });
