import type { ByLanguage } from '../copy/languages';
import { inLanguage, toLanguageCode } from '../copy/languages';
import { byAlphabet } from '../text/byAlphabet';
import { COUNTRY_DATA } from './countryData';

interface Country {
  iso2: string;
  iso3: string;
  callingCode: string;
  names: ByLanguage<string>;
}

const COUNTRIES: Country[] = COUNTRY_DATA.trim()
  .split('\n')
  .map((row) => {
    const [, iso2 = '', iso3 = '', callingCode = '', en = '', es = ''] =
      /^(\S+) (\S+) (\S+) (.+)\|(.+)$/.exec(row) ?? [];
    return { iso2, iso3, callingCode: callingCode === '-' ? '' : callingCode, names: { en, es } };
  });

const byIso2 = new Map(COUNTRIES.map((country) => [country.iso2, country]));
const byIso3 = new Map(COUNTRIES.map((country) => [country.iso3, country]));

/** Where a country is not known, the app speaks to travellers in Mexico. */
const DEFAULT_CALLING_CODE = '52';

/** A row of a picker. */
export interface PlaceItem {
  label: string;
  value: string;
}

export interface CountryItem extends PlaceItem {
  /** The flag, as a character. */
  icon: string;
  isoCode: string;
}

const PRIORITY = ['MX', 'US', 'CA'];

const rank = ({ isoCode }: Partial<CountryItem>): number => {
  const position = PRIORITY.indexOf(isoCode ?? '');
  return position === -1 ? PRIORITY.length : position;
};

/** Sorts the countries that most travellers look for to the top; the others keep their order. */
export const priorityOrder = (a: Partial<CountryItem>, b: Partial<CountryItem>): number => rank(a) - rank(b);

const flag = (iso2: string): string =>
  String.fromCodePoint(...[...iso2].map((letter) => 0x1f1e6 + letter.charCodeAt(0) - 65));

const nameOf = (country: Country, languageCode: string): string => inLanguage(languageCode, country.names);

function listOf(languageCode: string, pick: (country: Country) => string): CountryItem[] {
  const countries = COUNTRIES.filter(pick).map((country) => ({
    icon: flag(country.iso2),
    isoCode: country.iso2,
    label: nameOf(country, languageCode),
    value: pick(country),
  }));
  return byAlphabet(countries, ({ label }) => label, toLanguageCode(languageCode)).sort(priorityOrder);
}

/** Countries by calling code, without "+". Several share one: `isoCode` tells them apart. */
export const countryList = (languageCode: string): CountryItem[] =>
  listOf(languageCode, ({ callingCode }) => callingCode);

/** Countries by alpha-3 code. */
export const getCountryList = (languageCode: string): CountryItem[] =>
  listOf(languageCode, ({ iso3 }) => iso3);

/** Countries by alpha-2 code. */
// Kept, though nothing uses it yet.
export const getCountries = (languageCode: string): PlaceItem[] =>
  listOf(languageCode, ({ iso2 }) => iso2).map(({ label, value }) => ({ label, value }));

/** Whether a text is a known alpha-2 code; the next one asks for an alpha-3 code. */
// Kept, though nothing uses it yet.
export const isCountryIsoCode2 = (code: string): boolean => byIso2.has(code);
export const isCountryIsoCode3 = (code: string): boolean => byIso3.has(code);

export const convertIso2ToIso3 = (code?: string | null): string | undefined =>
  byIso2.get((code ?? '').toUpperCase())?.iso3;

export const convertIso3ToIso2 = (code?: string | null): string | undefined =>
  byIso3.get((code ?? '').toUpperCase())?.iso2;

const findByCode = (code: string): Country | undefined => byIso2.get(code) ?? byIso3.get(code);

/** The alpha-2 code of a country given by any of its codes, or by its name in the given language. */
export function countryTransformIsoCode2(
  country: string | null | undefined,
  languageCode: string,
): string | undefined {
  const asked = (country ?? '').trim().toUpperCase();
  const found =
    findByCode(asked) ??
    COUNTRIES.find((candidate) => nameOf(candidate, languageCode).toUpperCase() === asked);
  return found?.iso2;
}

/** The calling code for a phone field's value: a calling code itself, or a country code. */
export function getCountryCodeByIsoCode(value: string | number | null = DEFAULT_CALLING_CODE): string {
  const asked = String(value ?? '')
    .trim()
    .replace(/^\+/, '')
    .toUpperCase();
  const isKnown = COUNTRIES.some(({ callingCode }) => callingCode === asked);
  return (asked && isKnown ? asked : findByCode(asked)?.callingCode) || DEFAULT_CALLING_CODE;
}

/** The calling code that the digits of an international number begin with: none begins like another one. */
export const callingCodeAtStart = (digits: string): string =>
  COUNTRIES.find(({ callingCode }) => callingCode && digits.startsWith(callingCode))?.callingCode ?? '';

/** The calling code as a number, of a country given by any of its codes; Mexico's for anything else. */
// Kept, though nothing uses it yet.
export const getCallingCode = (country?: string | number | null): number =>
  Number(getCountryCodeByIsoCode(country));
