/*
 * Runs the field rules on sample input and compares the copy key each returns, where `undefined`
 * means that the value is fine. The big table calls a rule directly with a value and the other
 * values of the form, and small helpers above it supply dates around today, a trip with a fixed
 * arrival, and a card and a phone rule. The later tests put rules into a resolver, which is called
 * with typed and stored values or mounted in `useForm`, to see which fields get an error and
 * whether a submit goes through.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import {
  accountValidations,
  getTermsConditionsValidation,
  passwordConfirmValidations,
  passwordValidations,
  pinValidation,
  randomQuestionValidations,
  validateOnlyFFNNotRequired,
} from './accountRules';
import { cardNumberValidation } from './cardRules';
import {
  dateOfBirthBeforeNowValidations,
  passportExpirationDateValidation,
  residenceExpirationDateValidation,
  returnDateValidation,
  validateBirthDateEnrollment,
} from './dateRules';
import type { FieldRule } from './fieldRule';
import { formResolver, isValidRecord, required } from './fieldRule';
import {
  emailAddressValidation,
  fullNameValidation,
  ktnValidation,
  phoneNumberValidation,
  pickerValidation,
} from './optionRules';
import { matches, regExps } from './regExps';
import {
  firstNameCombinedValidations,
  lastNameValidations,
  passportNumberValidations,
  phoneNumberValidations,
} from './travelerRules';
import { lastNameValidationsAddTripForm, pnrCodeValidations } from './tripRules';

// Each row has the texts that fit, then those that don't. The near misses matter most: 'ABC123' is
// a reservation code, but 'ZQ1234', two letters and four digits like a flight, must not pass for
// one.
it.each<[keyof typeof regExps, string[], string[]]>([
  ['RESERVATION_CODE', ['ABC123', '0123456789012'], ['ZQ1234', 'DL0001', 'ABC1234']],
  ['FFN', ['', '0012345678'], ['0000', '1']],
  ['DATE_REGEX', ['01/02/2020'], ['1/2/2020', '01-02-2020']],
  ['PASSPORT', ['G1234567'], ['000']],
  ['EMAIL_BOOKING', ['ana.garcia@example.com'], ['ana@example.COM', 'ana..garcia@example.com']],
  ['CARD_EXPIRATION_DATE_MMYY', ['0126', '2026-01'], ['1326', '2023-01']],
  ['URL', ['https://www.example.com/deals', 'example.com'], ['no link']],
])('%s tells texts apart, however often it is asked', (name, fitting, unfit) => {
  // An expression with the flag `g` or `y` keeps its `lastIndex` after a hit, so a second test on
  // the same object could start further on and miss. The second round would show that.
  for (const _again of [1, 2]) {
    // `filter` keeps the order, so one comparison proves both that every fitting text passed and
    // that no unfit one did.
    expect([...fitting, ...unfit].filter((text) => matches(regExps[name], text))).toEqual(fitting);
  }
});

/**
 * The day that lies `from` days from now, as DD/MM/YYYY in local time: -1 is yesterday. Months
 * count from 0 and are raised by one, so 5 March 2025 becomes '05/03/2025'.
 */
const days = (from: number): string => {
  const date = new Date(Date.now() + from * 86_400_000);
  return (
    [date.getDate(), date.getMonth() + 1].map((part) => String(part).padStart(2, '0')).join('/') +
    `/${date.getFullYear()}`
  );
};

/**
 * The arrival is late in the evening on purpose of the table: a passport that ends on 10/03/2025
 * still passes, so days are compared and not hours. With six months asked for, 10/09/2025 fails
 * and 11/09/2025 passes: the passport must outlast the day six months after arrival.
 */
const trip = (tripType: string) => ({
  tripType,
  getInfoArrival: () => ({ arrivalDateTimePreview: '2025-03-10T23:30:00' }),
});

const getCardType = (cardNumber: string) => (cardNumber.startsWith('4') ? 'VISA' : 'UNKNOWN');
/**
 * Numbers ending in 1111 count as saved already. 4111111111111111 has 16 digits and a known brand,
 * so only this last check can refuse it; 5555555555554444 has the right length and falls on its
 * brand.
 */
const card = cardNumberValidation({ getCardType, isDuplicate: (number) => number.endsWith('1111') });
const NO_SUCH_NUMBER = 'CKI_PHONE_NUMBER_VALIDATION_INVALID_NUMBER';
/**
 * This rule is told which field holds the calling code, here `code`, while
 * `phoneNumberValidations` reads `phoneCode`.
 */
const phone = phoneNumberValidation({ contactCountryCodeKey: 'code' });

// A row holds its name, the rule, the value and the expected message. Rules stop at the first
// failure, so a value should fail just where its row says: 13055550100 has 11 digits, within the
// limits of 7 and 13, and is refused only because a number under 52 needs ten digits, the first
// from 2 to 9.
describe('the first failing test of a field speaks', () => {
  it.each<[string, FieldRule, unknown, string | undefined]>([
    ['an optional field', ktnValidation(), '', undefined],
    ['too short', ktnValidation(), '1234', 'CKI_VALIDATION_INPUT_5_A_NUMEROS'],
    ['symbols', ktnValidation(), 'ABC-123', 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
    ['required', emailAddressValidation({ isRequired: true }), '', 'CKI_CHECK_ERROR_PROVIDE_EMAIL'],
    [
      'required with a message',
      emailAddressValidation({ isRequired: true, requiredMessage: 'CKI_CHECK_ERROR_REQUIRED' }),
      undefined,
      'CKI_CHECK_ERROR_REQUIRED',
    ],
    ['a picker', pickerValidation({ isRequired: true }), null, 'CKI_PASSENGERINFO_PROVIDE_ANSWER'],
    ['a phone too short', phone, '123456', 'CKI_VALIDATION_INPUT_7_DIGITS'],
    ['a phone too long', phone, '12345678901234', 'CKI_VALIDATION_INPUT_13_DIGITS'],
    ['no such phone', phone, '1234567', NO_SUCH_NUMBER],
    ['a phone', phone, '5512345678', undefined],
    ['no phone', phone, '', undefined],
    ['a number that Mexico doesn’t have', phoneNumberValidations, '13055550100', NO_SUCH_NUMBER],
    ['a number of Mexico', phoneNumberValidations, '5512345678', undefined],
    ['a card with blanks', card, '4242 4242 4242 4242', undefined],
    ['14 digits', card, '42424242424242', 'ZQR_WALLET_15_OR_16_DIGITS'],
    ['another brand', card, '5555555555554444', 'ZQR_WALLET_CARD_TYPE'],
    ['a saved card', card, '4111111111111111', 'ZQR_WALLET_ALREADY_EXISTS'],
    [
      'a passport good on arrival',
      passportExpirationDateValidation(trip('One-Way')),
      '10/03/2025',
      undefined,
    ],
    [
      'a passport one day short',
      passportExpirationDateValidation(trip('One-Way')),
      '09/03/2025',
      'CKI_PASSPORT_BEFORE_DEPARTURE',
    ],
    [
      'a passport short of a multi-city trip',
      passportExpirationDateValidation(trip('Multi-City'), null),
      '09/03/2025',
      'CKI_DOCUMENTS_PASSPORT_EXPIRED',
    ],
    [
      'a passport short of six months',
      passportExpirationDateValidation(trip('One-Way'), 6),
      '10/09/2025',
      'CKI_PASSPORT_VALID_PASSPORT',
    ],
    [
      'a passport good for six months',
      passportExpirationDateValidation(trip('One-Way'), 6),
      '11/09/2025',
      undefined,
    ],
    ['a return on the day', returnDateValidation('2025-03-10T23:30:00'), '10/03/2025', undefined],
    [
      'a return before',
      returnDateValidation('2025-03-10T00:30:00'),
      '09/03/2025',
      'GENERAL_FORM_DATE_BEFORE_TRAVEL',
    ],
    [
      'a return in a year alone',
      returnDateValidation('2025-03-10'),
      '2031',
      'GENERAL_FORM_DATE_BEFORE_TRAVEL',
    ],
    ['half a year', passportExpirationDateValidation(trip('One-Way')), '12/05/30', 'GENERAL_FORM_DATE'],
    ['a stored day that never is', residenceExpirationDateValidation, '2999-02-31', 'GENERAL_FORM_DATE'],
    ['born yesterday', validateBirthDateEnrollment, days(-1), undefined],
    ['born today', validateBirthDateEnrollment, days(0), 'GENERAL_FORM_DATE_OF_BIRTH'],
    ['born too long ago', validateBirthDateEnrollment, '01/01/1900', 'GENERAL_FORM_DATE_OF_BIRTH'],
    ['a day that never was', validateBirthDateEnrollment, '31/02/1990', 'GENERAL_FORM_DATE_OF_BIRTH'],
    ['born tomorrow', dateOfBirthBeforeNowValidations, days(1), 'GENERAL_FORM_DATE_OF_BIRTH'],
    ['a residence for good', residenceExpirationDateValidation, '9999-01-01', undefined],
    ['an expired residence', residenceExpirationDateValidation, days(-1), 'GENERAL_FORM_DOCUMENT_EXPIRED'],
    ['a passport of zeros', passportNumberValidations, '0000', 'CKI_CHECK_ERROR_PROVIDE_PASSPORT_NUMBER'],
    [
      'a form’s own message',
      required('ZQR_ACCOUNT_PROVIDE_EMAIL', accountValidations),
      '',
      'ZQR_ACCOUNT_PROVIDE_EMAIL',
    ],
    ['a member number', accountValidations, '0012345678', undefined],
    ['neither number nor address', accountValidations, 'ana@', 'GENERAL_FORM_ACCOUNT'],
    ['a weak password', passwordValidations, 'password1', 'GENERAL_FORM_PASSWORD'],
    ['a password', passwordValidations, 'Password1', undefined],
    ['a PIN in a row', pinValidation, '4321', 'GENERAL_FORM_PIN'],
    ['a PIN with a pair', pinValidation, '1223', 'GENERAL_FORM_PIN'],
    ['a PIN', pinValidation, '2580', undefined],
    ['a surname on a reservation', lastNameValidationsAddTripForm, 'Muñoz-Pérez', undefined],
    ['a surname on a ticket', lastNameValidations, 'Muñoz', 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
    ['a flight for a reservation', pnrCodeValidations, 'ZQ1234', 'GENERAL_FORM_RESERVATION_CODE'],
  ])('%s', async (_case, rule, value, message) => {
    // Both names of the calling code are given, so that either phone rule finds its own. `await`
    // takes a plain result as well as a promise.
    expect(await rule(value, { code: '52', phoneCode: '52' })).toBe(message);
  });
});

it('sees the other fields of the form', async () => {
  expect(passwordConfirmValidations('a', { password: 'b' })).toBe('GENERAL_ERROR_PASSWORD_NOT_MACH');
  // An empty answer is accepted beside a member number, but not beside an e-mail address.
  expect(randomQuestionValidations('', { account: '0012345678' })).toBeUndefined();
  expect(randomQuestionValidations('', { account: 'ana@example.com' })).toBe('GENERAL_FORM_SECURITY_ANSWER');
  // Each name is within its own limit of 30, but 'Maria' with 5 characters, a space and the 25 of
  // the middle names make 31, over the 26 that both may have together.
  expect(
    firstNameCombinedValidations('Maria', { firstName: 'Maria', middleName: 'Guadalupe Concepcion Ines' }),
  ).toBe('GENERAL_FORM_NAMES_LENGTH');
});

// The text has 4000 characters. Getting the message about length shows that length is judged
// before the pattern; with the order reversed, an expression that backtracks could block the app
// on such input.
it('answers at once for a long text that a slow pattern would chew on', () => {
  const pasted = 'a '.repeat(2000);
  expect(fullNameValidation()(pasted, {})).toBe('CKI_VALIDATION_INPUT_30_CHARACTERS');
});

// An empty number is fine as the field is optional, but the word 'null' is a text like any other
// and has to pass the pattern.
it('judges a record without a form', () => {
  const rules = { accountNumber: validateOnlyFFNNotRequired };
  expect(['', '0012345678', 'null'].map((accountNumber) => isValidRecord(rules, { accountNumber }))).toEqual([
    true,
    true,
    false,
  ]);
});

// A stored value that would fail today must not block the form while it is unchanged. Capitals, a
// missing accent and a blank at the end don't count as a change; 'Peña' does, and is then refused
// for its ñ. A new calling code has the phone judged again, although the number itself stayed the
// same.
it.each<[string, Record<string, string>, string[]]>([
  ['as it was stored', {}, []],
  ['tidied by its field', { lastName: 'PENA-RUIZ ' }, []],
  ['typed over', { lastName: 'Peña' }, ['lastName']],
  ['emptied', { lastName: '' }, ['lastName']],
  ['with another calling code', { code: '34' }, ['phone']],
])('what is stored is good as it is: %s', async (_case, typed, wrong) => {
  const stored = { code: '52', lastName: 'Peña-Ruiz', phone: '5512345678' };
  const resolver = formResolver<typeof stored>({ lastName: lastNameValidations, phone });
  const options = { fields: {}, shouldUseNativeValidation: false };
  // The second argument is the context of the form, through which the resolver gets the stored
  // values to compare with.
  const { errors } = await resolver({ ...stored, ...typed }, stored, options);
  expect(Object.keys(errors)).toEqual(wrong);
});

it('hands a form its messages and keeps it from being sent', async () => {
  // `terms` has no rule here, yet must still be among the values that are sent.
  const resolver = formResolver<{ email: string; terms: boolean }>({
    email: emailAddressValidation({ isRequired: true }),
  });
  // `formState` is a proxy that tracks what is read: reading `errors` while rendering is what
  // makes the hook render again when they change.
  const { result } = renderHook(() => {
    const form = useForm({ resolver, defaultValues: { email: '', terms: false } });
    return { form, errors: form.formState.errors };
  });
  const send = jest.fn();
  await act(() => result.current.form.handleSubmit(send)());
  expect(result.current.errors.email?.message).toBe('CKI_CHECK_ERROR_PROVIDE_EMAIL');
  expect(send).not.toHaveBeenCalled();
  await act(async () => result.current.form.setValue('email', 'ana@example.com', { shouldValidate: true }));
  // `handleSubmit` also hands the event to its callback; the wrapper passes on the values alone,
  // so that the comparison of arguments below holds.
  await act(() => result.current.form.handleSubmit((values) => send(values))());
  expect(send).toHaveBeenCalledWith({ email: 'ana@example.com', terms: false });
});

it('asks for the terms and conditions', async () => {
  const judge = (termsConditions: boolean) =>
    getTermsConditionsValidation()({ termsConditions }, undefined, {
      fields: {},
      shouldUseNativeValidation: false,
    });
  // `toMatchObject` leaves room for what else an error carries, such as its type. For the accepted
  // terms the errors must be an empty object, which the form takes as valid.
  expect((await judge(false)).errors).toMatchObject({ termsConditions: { message: 'GENERAL_FORM_ACCEPT' } });
  expect((await judge(true)).errors).toEqual({});
});
