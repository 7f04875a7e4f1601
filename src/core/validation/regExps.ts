/**
 * The app's patterns. Some are slow on long texts that do not match, so run them on texts of limited length
 * only. Those with the flag "g" remember where they stopped: ask through `matches`, never through `test`.
 */
export const regExps = {
  ACCOUNT_NUMBER_LENGTH_ERROR: /^([0-9]{1,9})|([A-Za-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,3})$/i,
  AIRPORT_NAME: /^[a-zA-ZáéíóúÁÉÍÓÚüÜ\s,-]*$/i,
  ALPHANUMERIC: /^[a-z0-9]+$/i,
  ALPHANUMERIC_AND_DASHES: /^[a-z0-9\-\s]+$/i,
  ALPHANUMERIC_NOT_INIT_SPACE: /^[^\s].*/i,
  ALPHANUMERIC_SPACE: /^[a-z0-9\s]+$/i,
  ALPHA_AND_DASHES_ONLY: /^[-\sa-z]+$/i,
  CARD_CVV: /^[0-9]{3,4}$/,
  CARD_EXPIRATION_DATE: /^(20(2[4-9]|[3-9]\d))$/,
  CARD_EXPIRATION_DATE_MMYY: /^((0[1-9]|1[0-2])([0-9]{2})|20(2[4-9]|[3-9][0-9])-(0[1-9]|1[0-2]))$/,
  CARD_EXPIRATION_DATE_MMYYYY: /^(0[1-9]|1[0-2])-(\d{4})$/,
  CARD_NUMBER:
    /^(5[1-9][0-9]{14}|222[1-9][0-9]{12}|22[3-9][0-9]{13}|2[3-6][0-9]{14}|27[0-1][0-9]{13}|2720[0-9]{12})$|^4[0-9]{12}(?:[0-9]{3})?$|^3[47][0-9]{13}$|^506[1-4][0-9]{12}$|^[0-9]{15}$/,
  CARD_NUMBER_MIN: /^\d{15,}$/,
  DATE_OF_BIRTH: /^(0[1-9]|1[012])[-/.](0[1-9]|[12][0-9]|3[01])[-/.](19|20)\d\d$/,
  DATE_OF_BIRTH_YEAR:
    /^(19|20)(((([02468][048])|([13579][26]))-02-29)|(\d{2})-((02-((0[1-9])|1\d|2[0-8]))|((((0[13456789])|1[012]))-((0[1-9])|((1|2)\d)|30))|(((0[13578])|(1[02]))-31)))$/i,
  DATE_REGEX: /^(0[1-9]|[1-2]\d|3[01])(\/)(0[1-9]|1[012])\2(\d{4})$/,
  EMAIL: /^[-\w.%+]{1,64}@(?:[A-Z0-9-]{1,63}\.){1,125}[A-Z]{2,63}$/i,
  EMAIL_BOOKING: /^[a-zA-Z0-9](?:\.?[\w-])*@[a-zA-Z0-9-]+(?:\.[a-zA-Z0-9-]+)*\.[a-z]{2,}$/,
  FFN: /^(?!0$|00$|000$|0000$|00000$|000000$|0000000$|00000000$|000000000$|0000000000$|00000000000$)(0{0,9}[1-9]\d{1,9}|[1-9]\d{1,10}|0{0,10})$/,
  FULL_NAME: /^([a-zA-Z]+(?: [a-zA-Z]+)*(?: de [a-zA-Z]+)?(?: [a-zA-Z]+(?: [a-zA-Z]+)*)*)$/i,
  GENDER: /\b(Hombre|Mujer|Indistinto)\b/,
  GENDER_BOOKING: /\b(FEMALE|MALE)\b/,
  LETTERS_ONLY: /^[a-zA-Z]+$/i,
  LETTERS_ONLY_WITH_SPACE_BETWEEN: /^[a-zA-Z]+(?: [a-zA-Z]+)*$/,
  MONTH: /^(0?[1-9]|1[0-2])$/,
  NAME: /^[a-zA-Z]+(?: {1}[a-zA-Z]+)?$/i,
  NAME_ON_CARD: /^\w{2,}(?:\s\w{2,})*$/,
  NAME_SIGN_UP: /^[a-zA-Z]+(?: {1}[a-zA-Z]+)*$/i,
  NO_BLANK_SPACES: /^[^\s]+$/,
  NUMBER: /^\d+$/,
  ONLYNUMBERS: /^[0-9]*$/i,
  PASSPORT: /^(?!^0+$)[a-zA-Z0-9]{3,15}$/,
  PHONE_NUMBER:
    /^((\+[1-9]{1,4}[ -]*)|(\([0-9]{2,3}\)[ -]*)|([0-9]{2,4})[ -]*)*?[0-9]{3,4}?[ -]*[0-9]{3,4}?$/,
  PHONE_NUMBER_CTA: /^(\+?\d{0,4})?[ \-‑]?(\(?\d{1,3}\)?)[ \-‑]?(\(?\d{3}\)?)[ \-‑]?(\(?\d{4}\)?)?$/,
  PHONE_NUMBER_INTERNATIONAL: /^[0-9]+$/i,
  RELATION_SHIP: /^([a-zA-Z]+(?: [a-zA-Z]+)*(?: de [a-zA-Z]+)?(?: [a-zA-Z]+(?: [a-zA-Z]+)*)*)$/i,
  REMOVETAGSHTML: /(<([^>]+)>)/gi,
  RESERVATION_CODE: /^(?:(?!(?:ZQ|DL|KL|JL|LA)[0-9]{4}$)[a-zA-Z0-9]{6}|[0-9]{13})$/,
  UATP_NUMBER_MIN: /^\d{15}$/,
  URL: /(https:\/\/www\.|http:\/\/www\.|https:\/\/|http:\/\/)?[a-zA-Z]{2,}(\.[a-zA-Z]{2,})(\.[a-zA-Z]{2,})?\/[a-zA-Z0-9]{2,}|((https:\/\/www\.|http:\/\/www\.|https:\/\/|http:\/\/)?[a-zA-Z]{2,}(\.[a-zA-Z]{2,})(\.[a-zA-Z]{2,})?)|(https:\/\/www\.|http:\/\/www\.|https:\/\/|http:\/\/)?[a-zA-Z0-9]{2,}\.[a-zA-Z0-9]{2,}\.[a-zA-Z0-9]{2,}(\.[a-zA-Z0-9]{2,})?/g,
  VISA_ALPHANUMERIC: /^[a-zA-Z0-9]*$/,
  VISA_MIN: /^[a-zA-Z0-9]{2,}$/,
  ZIP_CODE: /^[a-zA-Z0-9\s-]+$/,
} as const satisfies Record<string, RegExp>;

/** Whether a text fits a pattern, however often the pattern was asked before. */
export const matches = (pattern: RegExp, text: string): boolean => text.search(pattern) !== -1;
