import { callingCodeAtStart } from '@/core/places/countries';

/** How many digits a number has, where none begins like the calling code. */
const LENGTHS: Partial<Record<string, number>> = { 1: 10, 52: 10 };

/**
 * The calling code and the digits of a phone number. One that is pasted or autofilled brings its own code, which takes the
 * place of the chosen one: beside that it would be somebody else's number.
 */
export function phonePartsOf(text?: string | null, chosenCode = ''): { callingCode: string; number: string } {
  const typed = (text ?? '').trim();
  const digits = typed.replace(/\D/g, '');
  const ownCode = typed.startsWith('+') ? callingCodeAtStart(digits) : '';
  const isCodeRepeated =
    digits.startsWith(chosenCode) && digits.length - chosenCode.length === LENGTHS[chosenCode];
  const callingCode = ownCode || chosenCode;
  const number = ownCode || isCodeRepeated ? digits.slice(callingCode.length) : digits;
  return { callingCode, number };
}
