// A card's brand has three vocabularies: the type of a number ("MASTERCARD"), the type of a saved card ("MASTER") and
// the code of a payment ("MC").

export const CardsCodeTypes = { MASTERCARD: 'MC', VISA: 'VI', AMEX: 'AX' } as const;

export const removeSpace = (text: string): string => text.replace(/\s/g, '');

/** By their first digits, so that a number shows its brand while it is typed. */
const BRANDS = [
  ['VISA', /^4/],
  ['MASTERCARD', /^(?:5[1-5]|222[1-9]|22[3-9]|2[3-6]|27[01]|2720)/],
  ['AMEX', /^3[47]/],
] as const;

type NumberType = (typeof BRANDS)[number][0] | 'UNKNOWN';

/** A number as somebody typed it, and neither a masked one nor a saved card's token. */
export const isTypedNumber = (number: string | null | undefined): boolean =>
  /^\d+$/.test(removeSpace(number ?? ''));

/** The brand of a number, with or without its blanks. Only brands that the airline takes are known. */
export function getCardType(number: string): NumberType {
  const digits = isTypedNumber(number) ? removeSpace(number) : '';
  return BRANDS.find(([, start]) => start.test(digits))?.[0] ?? 'UNKNOWN';
}

/** "MC", "VI", "AX", or "NA" for any other number. */
export function getCardCode(number: string): string {
  const type = getCardType(number);
  return type === 'UNKNOWN' ? 'NA' : CardsCodeTypes[type];
}

/** A number's type as a saved card spells it. */
export const changeCardType = (type = ''): string => (type === 'MASTERCARD' ? 'MASTER' : type);

/** The reservation system has codes of its own for two of the brands. */
const TYPES_BY_CODE = new Map([
  ['MC', 'MASTER'],
  ['IK', 'MASTER'],
  ['VI', 'VISA'],
  ['BA', 'VISA'],
  ['AX', 'AMEX'],
]);

/** The saved-card type of a code; empty for one that is not known. */
export const convertCardCodeToType = (code = ''): string => TYPES_BY_CODE.get(code) ?? '';

const BRAND_NAMES: Record<string, string> = { MASTER: 'Mastercard', VISA: 'Visa', AMEX: 'Amex' };

/** The brand as purchase analytics name it. */
export const getCardTypeByCardCode = (code = ''): string => BRAND_NAMES[convertCardCodeToType(code)] ?? 'NA';

/** "Mastercard •••• 2222", by a card's code or the type of a saved one; nothing for a brand that is not known. */
export function cardName(codeOrType = '', number = ''): string | undefined {
  const name = BRAND_NAMES[convertCardCodeToType(codeOrType) || codeOrType];
  return name && `${name} •••• ${number.slice(-4)}`;
}

/** For monitoring: "****1111". */
export const formatMaskedCreditCard = (number = ''): string => `****${number.replace(/\D/g, '').slice(-4)}`;
