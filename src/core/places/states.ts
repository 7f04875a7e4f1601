import type { CountryItem, PlaceItem } from './countries';
import { convertIso2ToIso3, convertIso3ToIso2, getCountryList } from './countries';
import { STATE_DATA } from './stateData';

/** The states of an alpha-3 country by their local names; an empty list where there are none. */
export const getStateListByCountryUseIso3 = (countryCode: string): PlaceItem[] =>
  (STATE_DATA[convertIso3ToIso2(countryCode) ?? '']?.split('|') ?? []).map((state) => {
    const blank = state.indexOf(' ');
    return { label: state.slice(blank + 1), value: state.slice(0, blank) };
  });

/** States that the reservation system calls by another name. */
const RESERVATION_NAMES: Readonly<Record<string, string>> = {
  'Ciudad de Mexico': 'CDMX',
  'Coahuila de Zaragoza': 'Coahuila',
};

/** The states of an alpha-3 country as the reservation system writes them: without accents. */
export const getStates = (countryCode: string): PlaceItem[] =>
  getStateListByCountryUseIso3(countryCode).map(({ label, value }) => {
    const plain = label.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
    return { label: RESERVATION_NAMES[plain] ?? plain, value };
  });

/** Alpha-3 codes of the countries whose states the reservation system knows. */
export const getCountriesSabre = (): string[] =>
  Object.keys(STATE_DATA).flatMap((iso2) => convertIso2ToIso3(iso2) ?? []);

/** The countries to choose from where an address must name its state. */
export const getCountryListFilterBySabre = (languageCode: string): CountryItem[] =>
  getCountryList(languageCode).filter(({ isoCode }) => isoCode in STATE_DATA);
