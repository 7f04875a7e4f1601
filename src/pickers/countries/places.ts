import type { CountryItem, PlaceItem } from '@/core/places/countries';
import { countryList, getCountryList, priorityOrder } from '@/core/places/countries';
import { getCountryListFilterBySabre, getStateListByCountryUseIso3, getStates } from '@/core/places/states';
import { removeAccentsAndCapitalize } from '@/core/text/removeAccentsAndCapitalize';

/** A row of the pickers; a state has neither flag nor country code. */
export type Place = PlaceItem & Partial<CountryItem>;

/** Which list a picker shows: the first of the three `use…` that is set wins. */
export interface PlaceListMode {
  usePhone?: boolean;
  useCountry?: boolean;
  useStateByCountry?: boolean;
  /** Only what the reservation system knows, by the names that it knows. */
  filterBySabre?: boolean;
  /** Alpha-3 code of the country whose states are listed. */
  countryIsoCode?: string;
  filter?: (item: Place) => boolean;
}

function sourceOf(mode: PlaceListMode, languageCode: string): Place[] | undefined {
  if (mode.usePhone) return countryList(languageCode);
  if (mode.useCountry)
    return (mode.filterBySabre ? getCountryListFilterBySabre : getCountryList)(languageCode);
  if (!mode.useStateByCountry) return undefined;
  const statesOf = mode.filterBySabre ? getStates : getStateListByCountryUseIso3;
  return statesOf(mode.countryIsoCode || 'USA');
}

/** The whole list of a picker; `otherwise` is for a mode that names none. */
export function placesOf(
  mode: PlaceListMode,
  languageCode: string,
  otherwise: (languageCode: string) => Place[] = () => [],
): Place[] {
  const source = sourceOf(mode, languageCode) ?? otherwise(languageCode);
  return mode.filter ? source.filter(mode.filter) : source;
}

/** The places whose name holds the text, whatever its case and accents. Codes are not searched. */
export function searchPlaces(places: Place[], text: string): Place[] {
  const query = removeAccentsAndCapitalize(text).trim();
  if (!query) return places;
  return places.filter(({ label }) => removeAccentsAndCapitalize(label).includes(query)).sort(priorityOrder);
}
