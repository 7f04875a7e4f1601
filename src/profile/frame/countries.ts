import { LANGUAGE_CODES } from '@/core/copy/languages';
import { convertIso2ToIso3, countryTransformIsoCode2, getCountryList } from '@/core/places/countries';

/** The three letters that the forms hold, of a country that the profile has by two, by three or by name. */
export const countryCodeOf = (stored?: string): string =>
  convertIso2ToIso3(LANGUAGE_CODES.map((code) => countryTransformIsoCode2(stored, code)).find(Boolean)) ?? '';

/** The name of a country; one that nobody knows is shown as it is stored. */
export function countryNameOf(stored: string, languageCode: string): string {
  const code = countryCodeOf(stored);
  return getCountryList(languageCode).find(({ value }) => value === code)?.label ?? stored;
}

/** The calling code that an empty phone field starts with. */
export const HOME_CALLING_CODE = '52';
