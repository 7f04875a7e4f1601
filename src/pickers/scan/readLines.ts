import { parse } from 'mrz';
import { isCountryIsoCode3 } from '@/core/places/countries';
import type { CapturedDocument } from '@/platform/scan';

const LINE_LENGTHS: Record<number, number> = { 72: 36, 88: 44, 90: 30 };

/** Germany writes "D"; some other codes name no country that a form has, and are left to the traveller. */
const countryOf = (code?: string | null): string =>
  code === 'D' ? 'DEU' : code && isCountryIsoCode3(code) ? code : '';

function fieldsOf(text: string) {
  const signs = text.toUpperCase().replace(/\s/g, '');
  const length = LINE_LENGTHS[signs.length];
  if (!length) return undefined;
  try {
    return parse(signs.match(new RegExp(`.{${length}}`, 'g')) ?? []);
  } catch {
    return undefined;
  }
}

/**
 * What the machine-readable lines of a document say, with or without breaks between them. As with the camera, a value
 * whose check digit is wrong stays empty; undefined when nothing can be read.
 */
export function readLines(text: string): CapturedDocument | undefined {
  const read = fieldsOf(text);
  if (!read) return undefined;
  const isWrong = (name: string): boolean =>
    read.details.some(({ field, valid }) => field === `${name}CheckDigit` && !valid);
  const { expirationDate, issuingState, nationality } = read.fields;
  const capture = {
    documentNumber: isWrong('documentNumber') ? '' : (read.fields.documentNumber ?? ''),
    expirationDate: isWrong('expirationDate')
      ? ''
      : (expirationDate ?? '').replace(/^(..)(..)(..)$/, '20$1-$2-$3'),
    issueCountry: countryOf(issuingState),
    nationality: countryOf(nationality),
  };
  return capture.documentNumber || capture.expirationDate ? capture : undefined;
}
