import { callingCodeAtStart } from '@/core/places/countries';

/** How many digits a number has, where none begins like the calling code. */
const LENGTHS: Partial<Record<string, number>> = { 1: 10, 52: 10 };

/** Somebody is typing a calling code: without its "+" the rest of it would be taken for the number. */
const isBegunCode = (typed: string): boolean => /^\+\d{0,2}$/.test(typed);

/**
 * The calling code and the digits of a phone number. One that begins with "+" brings its own code, which takes the place
 * of the chosen one: beside that it would be somebody else's number.
 */
export function phonePartsOf(text?: string | null, chosenCode = ''): { callingCode: string; number: string } {
  const typed = (text ?? '').trim();
  const digits = typed.replace(/\D/g, '');
  const ownCode = typed.startsWith('+') ? callingCodeAtStart(digits) : '';
  if (!ownCode && isBegunCode(typed)) return { callingCode: chosenCode, number: typed };
  const isCodeRepeated =
    digits.startsWith(chosenCode) && digits.length - chosenCode.length === LENGTHS[chosenCode];
  const callingCode = ownCode || chosenCode;
  const number = ownCode || isCodeRepeated ? digits.slice(callingCode.length) : digits;
  return { callingCode, number };
}
