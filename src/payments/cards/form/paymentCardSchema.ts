/*
 * Turns a card record into the texts of the form's fields, checks those texts, and turns a
 * submitted form back into a record. A saved card passes through `formRecordOfSavedCard` and
 * `cast` on its way in, and `formRecordOf` leads out again. A masked number or e-mail leaves its
 * field blank, so the same `start` has to reach `cast`, `resolver` and `formRecordOf`: while
 * `keepsNumber` or `keepsEmail` holds, the value comes from there. Rules and record share the
 * helpers for digits, expiry and name, so a text is handed on in the form in which it was checked.
 */
import { cardNumberValidation } from '@/core/validation/cardRules';
import type { FieldRule } from '@/core/validation/fieldRule';
import { atMost, formResolver, inOrder, pattern, required, text, when } from '@/core/validation/fieldRule';
import { verifyWithLuhnAlgorithm } from '@/core/validation/luhn';
import { regExps } from '@/core/validation/regExps';
import {
  emailValidations,
  phoneCodeValidations,
  phoneNumberValidations,
} from '@/core/validation/travelerRules';
import { plainSigns } from '@/design-system/components/forms/cleanUps';
import { getCardCode, getCardType } from '../../model/cardTypes';
import type { CardFormRecord } from '../../model/converters';
import type { CreditCard } from '../../model/savedCards';
import { hasRunOut } from '../../model/savedCards';

/** The flow that holds the card form. */
export const FormFlow = { ANCILLARIES: 'ANCILLARIES', BOOKING: 'BOOKING', PROFILE: 'PROFILE' } as const;
export type FormFlow = keyof typeof FormFlow;

/**
 * Its keys also make the `Address` type, and `cast` falls back on it without a start record, so a
 * new address field belongs both here and in `addressOf`.
 */
const BLANK_ADDRESS = {
  addressStreet: '',
  addressApartment: '',
  addressCity: '',
  addressCountry: '',
  addressStateIntl: '',
  addressZip: '',
};

type Address = typeof BLANK_ADDRESS;

/** What the fields hold, as it was typed. */
export interface CardFormValues extends Address {
  /**
   * Blanks and other signs may stand here, as the rules and `formRecordOf` read only the digits.
   */
  cardNumber: string;
  cardHolderName: string;
  expiryDate: string;
  cardSecurityCode: string;
  email: string;
  phone: string;
  phoneCode: string;
  makeDefaultPayment: boolean;
  saveInProfile: boolean;
  /** A saved card's number and e-mail stay as they are until the member opens them. */
  keepsNumber: boolean;
  keepsEmail: boolean;
}

export const digitsOf = (typed: string): string => typed.replace(/\D/g, '');

const isAmex = (number: string): boolean => getCardType(digitsOf(number)) === 'AMEX';

/** The digits in the groups in which they stand on the card. */
export function showCardNumber(typed: string): string {
  const digits = digitsOf(typed);
  // Amex digits are cut into 4, 6 and the rest, so 15 of them show as 4, 6 and 5; other numbers go
  // by fours with a shorter last group. The `?? []` covers an empty field, for which `match` gives
  // null.
  const groups = isAmex(digits)
    ? [digits.slice(0, 4), digits.slice(4, 10), digits.slice(10)]
    : (digits.match(/\d{1,4}/g) ?? []);
  // Four Amex digits yield two empty groups, which would otherwise leave blanks at the end.
  return groups.filter(Boolean).join(' ');
}

/** A month of one digit gets its zero as soon as it is plain that no second one follows. */
const expiryDigits = (typed: string): string =>
  digitsOf(typed.replace(/^([2-9]|1(?=\D))/, '0$1')).slice(0, 6);

/** "07/27"; a year may also be typed whole. */
export const showExpiry = (typed: string): string => expiryDigits(typed).replace(/^(\d\d)(?=\d)/, '$1/');

/** "MM-YYYY" of what was typed; empty when that is no month. */
export function expiryOf(typed: string): string {
  // The "20" is optional, and the match gives it back when no digits follow: "0727" and "072027"
  // both become "07-2027", while "0720" is read as the year 2020. "1327" matches nothing, which
  // leaves `month` undefined.
  const [, month, year] = /^(0[1-9]|1[0-2])(?:20)?(\d\d)$/.exec(expiryDigits(typed)) ?? [];
  return month ? `${month}-20${year}` : '';
}

/**
 * A letter of any script comes first; after it letters, combining marks, blanks, apostrophes, dots
 * and hyphens may follow, so a digit anywhere fails.
 */
const NAME_ON_CARD = /^\p{L}[\p{L}\p{M}\s'.-]*$/u;

const nameOnCard = (typed: string): string => plainSigns(typed.trim());
const EMPTY = 'CKI_CHECK_IN_EMPTY';

interface Demands {
  start?: CardFormRecord;
  asksForCode: boolean;
  forceBillingInformation: boolean;
  /** Asked only of a card that is to be saved. */
  isDuplicate: (number: string) => boolean;
}

function rulesOf({ asksForCode, forceBillingInformation, isDuplicate, start }: Demands) {
  // Billing fields are demanded when the caller forces them or the card is to be saved;
  // `addressApartment` has no rule and may stay empty.
  const billing = (...rules: FieldRule[]): FieldRule =>
    when((form) => forceBillingInformation || form.saveInProfile, ...rules);
  const filled = text((typed) => typed.trim() !== '', EMPTY);
  // With a kept number the field is blank and can't tell the brand, so the `cardCode` of the start
  // record decides; otherwise the typed digits do.
  const needsFour = (form: Partial<CardFormValues>): boolean =>
    form.keepsNumber ? start?.cardCode === 'AX' : isAmex(form.cardNumber ?? '');
  const code = (length: number) => new RegExp(`^\\d{${length}}$`);
  // The `&&` spares the duplicate lookup unless the card is to be saved.
  const number = inOrder(
    cardNumberValidation({ getCardType }),
    text((typed) => verifyWithLuhnAlgorithm(digitsOf(typed)), 'ZQR_WALLET_CARD_TYPE'),
    text((typed, form) => !(form.saveInProfile && isDuplicate(typed)), 'ZQR_WALLET_ALREADY_EXISTS'),
  );
  // A kept number or e-mail skips its rules, which would otherwise judge a blank field.
  // `Date.now()` stands inside the expiry rule, so a form left open for long is judged by the time
  // of the check, not of its opening.
  return {
    cardNumber: when(
      (form) => !form.keepsNumber,
      (typed, form) => number(digitsOf(String(typed)), form),
    ),
    cardHolderName: inOrder(
      filled,
      atMost(50, 'ZQR_WALLET_NAME_INVALID'),
      text((typed) => NAME_ON_CARD.test(nameOnCard(typed)), 'ZQR_WALLET_NAME_INVALID'),
    ),
    expiryDate: required(
      EMPTY,
      text((typed) => expiryOf(typed) !== '', 'ZQR_WALLET_EXPIRY_INVALID'),
      text((typed) => !hasRunOut(Date.now(), expiryOf(typed)), 'ZQR_WALLET_EXPIRY_PAST'),
    ),
    cardSecurityCode: when(
      () => asksForCode,
      required(EMPTY),
      when(needsFour, pattern(code(4), 'ZQR_WALLET_CODE_FOUR')),
      when((form) => !needsFour(form), pattern(code(3), 'ZQR_WALLET_CODE_THREE')),
    ),
    email: when(
      (form) => !form.keepsEmail,
      (typed, form) => emailValidations(String(typed).trim(), form),
    ),
    phoneCode: phoneCodeValidations,
    phone: phoneNumberValidations,
    addressCountry: billing(filled),
    addressStreet: billing(filled),
    addressZip: billing(filled, pattern(regExps.ZIP_CODE, 'CKI_DESTINATION_ADDRESS_PROVIDE_VALID_ZIP_CODE')),
    addressCity: billing(filled),
    addressStateIntl: billing(filled),
  };
}

/**
 * Picks out the address alone, so that spreading the result of a whole record brings none of its
 * other fields along.
 */
const addressOf = (source: Address): Address => ({
  addressStreet: source.addressStreet.trim(),
  addressApartment: source.addressApartment.trim(),
  addressCity: source.addressCity.trim(),
  addressCountry: source.addressCountry,
  addressStateIntl: source.addressStateIntl.trim(),
  addressZip: source.addressZip.trim(),
});

/** The card form: what it starts from, and what it demands. */
export const paymentCardSchema = {
  // `||` gives the country and the phone code their defaults for an empty text too, which
  // `formRecordOfSavedCard` supplies when a saved card has none. The country has to follow the
  // spread, which would otherwise overwrite it. "07-2031" becomes "07/31", which `expiryOf` can
  // read back.
  cast: (start?: CardFormRecord): CardFormValues => ({
    ...addressOf(start ?? BLANK_ADDRESS),
    addressCountry: start?.addressCountry || 'MEX',
    cardNumber: start?.cardNumberMasked ? '' : (start?.cardNumber ?? ''),
    cardHolderName: start?.cardHolderName ?? '',
    expiryDate: start?.expiryDate.replace('-20', '/') ?? '',
    cardSecurityCode: start?.cardSecurityCode ?? '',
    email: start?.emailMasked ? '' : (start?.email ?? ''),
    phone: start?.phoneNumber ?? '',
    phoneCode: start?.phoneCountryCode || '52',
    makeDefaultPayment: start?.isDefaultPayment ?? false,
    saveInProfile: start?.saveInProfile ?? false,
    keepsNumber: Boolean(start?.cardNumberMasked),
    keepsEmail: Boolean(start?.emailMasked),
  }),
  // The rules close over these demands, so a changed `isDuplicate` or `start` takes a new
  // resolver.
  resolver: (demands: Demands) => formResolver<CardFormValues>(rulesOf(demands)),
};

/** A saved card as the form starts from it. */
export const formRecordOfSavedCard = ({ billingAddress, phone, ...card }: CreditCard): CardFormRecord => ({
  addressApartment: billingAddress.addressTwo ?? '',
  addressCity: billingAddress.city ?? '',
  addressCountry: billingAddress.country ?? '',
  addressStateIntl: billingAddress.state ?? '',
  addressStreet: billingAddress.addressOne ?? '',
  addressZip: billingAddress.zipCode ?? '',
  cardCode: card.cardCode,
  cardHolderName: card.cardHolderName,
  cardId: card.cardId,
  cardNumber: card.ccNumber,
  cardNumberMasked: card.maskedCreditCard,
  cardSecurityCode: '',
  cardType: card.cardType,
  email: card.email,
  emailMasked: card.maskedEmail,
  expiryDate: card.expiryDate,
  isDefaultPayment: card.defaultPayment,
  phoneCountryCode: phone.country ?? '',
  phoneNumber: phone.number ?? '',
  saveInProfile: false,
});

/** The card that a submitted form stands for. */
export function formRecordOf(values: CardFormValues, start?: CardFormRecord): CardFormRecord {
  const typed = digitsOf(values.cardNumber);
  // Number, mask, code and type come together from the start record or together from what was
  // typed, so a number that was opened never carries the old mask or brand.
  const ofNumber = values.keepsNumber ? start : undefined;
  const ofEmail = values.keepsEmail ? start : undefined;
  return {
    ...addressOf(values),
    cardId: start?.cardId ?? '',
    cardNumber: ofNumber?.cardNumber ?? typed,
    cardNumberMasked: ofNumber?.cardNumberMasked ?? '',
    cardCode: ofNumber?.cardCode ?? getCardCode(typed),
    cardType: ofNumber?.cardType ?? getCardType(typed),
    cardHolderName: nameOnCard(values.cardHolderName),
    expiryDate: expiryOf(values.expiryDate),
    cardSecurityCode: values.cardSecurityCode,
    email: ofEmail?.email ?? values.email.trim(),
    emailMasked: ofEmail?.emailMasked ?? '',
    phoneCountryCode: values.phoneCode,
    phoneNumber: values.phone,
    isDefaultPayment: values.makeDefaultPayment,
    saveInProfile: values.saveInProfile,
  };
}
