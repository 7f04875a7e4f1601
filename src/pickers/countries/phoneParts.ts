import { callingCodeAtStart } from '@/core/places/countries';

/**
 * What people write before the ten digits of a number, by calling code: that code once more, and what Mexico dialled
 * until 2019. Nothing is taken away before all ten stand there.
 */
const PREFIXES: Partial<Record<string, RegExp>> = {
  1: /^1(?=[2-9]\d{9}$)/,
  52: /^(?:521?|(?:52)?0(?:1|44|45))(?=[2-9]\d{9}$)/,
};

/** "00" in place of "+", before such a number. */
const FROM_ABROAD = /^00(?=(?:1|521?)[2-9]\d{9}$)/;

/**
 * Somebody is typing a calling code: without its "+" the rest of it would be taken for the number. So would the 1 that
 * was dialled after Mexico's.
 */
const isBegunCode = (typed: string): boolean => /^\+(?:\d{0,2}|521)$/.test(typed);

/**
 * The calling code and the digits of a phone number. One that begins with "+" brings its own code, which takes the place
 * of the chosen one: beside that it would be somebody else's number.
 */
export function phonePartsOf(text?: string | null, chosenCode = ''): { callingCode: string; number: string } {
  const typed = (text ?? '').replace(/[^\d+]/g, '').replace(FROM_ABROAD, '+');
  const digits = typed.replace(/\D/g, '');
  const ownCode = typed.startsWith('+') ? callingCodeAtStart(digits) : '';
  if (['', '52'].includes(ownCode) && isBegunCode(typed)) return { callingCode: chosenCode, number: typed };
  const callingCode = ownCode || chosenCode;
  const number = digits.replace(ownCode === '52' ? /^521?/ : ownCode, '');
  return { callingCode, number: number.replace(PREFIXES[callingCode] ?? '', '') };
}
