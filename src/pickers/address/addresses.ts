import type { PlaceItem } from '@/core/places/countries';
import { getStateListByCountryUseIso3, getStates } from '@/core/places/states';
import type { PlaceDetails, Prediction } from './places';
import { getSabreStateName, getStateFromGoogleName } from './stateNames';

/** A row of the address search. For a postal code, `street` is that code. */
export interface Suggestion {
  id: string;
  street: string | null;
  city: string | null;
  state: string | null;
}

/** An address as forms hold it: without accents, and with the code of its state. */
export interface AddressDetails {
  street: string | null;
  city: string | null;
  state: string | null;
  zipcode: string | null;
}

export function extractAddressData({ place_id, structured_formatting, terms = [] }: Prediction): Suggestion {
  const state = terms.at(-2)?.value;
  return {
    id: place_id,
    street: structured_formatting?.main_text || null,
    city: terms.at(-3)?.value || null,
    state: state ? getStateFromGoogleName(state) : null,
  };
}

/** Only plain letters, digits and blanks: all that the airline's systems take in an address. */
export const removeAccentsChars = (text: string | null): string | null =>
  text?.normalize('NFD').replace(/[^A-Za-z0-9\s]/g, '') ?? null;

/** The states from whose codes a found address has its own. */
export const stateOptionsOf = (country: string, isSabre = false): PlaceItem[] =>
  isSabre ? getStateListByCountryUseIso3(country) : getStates(country);

export function getStateCode(country: string, name: string | null, isSabre = false): string | null {
  if (!name) return null;
  const listed = getStateFromGoogleName(name);
  const wanted = isSabre ? getSabreStateName(listed) : listed;
  return (
    stateOptionsOf(country, isSabre).find(({ label }) => removeAccentsChars(label) === wanted)?.value ?? null
  );
}

const findComponent = ({ address_components }: PlaceDetails, type: string): string | null =>
  address_components.find(({ types }) => types.includes(type))?.long_name || null;

const CITY_TYPES = [
  'locality',
  'sublocality_level_1',
  'administrative_area_level_3',
  'administrative_area_level_2',
];

export function extractDetails(place: {
  details: PlaceDetails;
  country: string;
  useSabre?: boolean;
}): AddressDetails {
  const { details } = place;
  const city = CITY_TYPES.map((type) => findComponent(details, type)).find(Boolean);
  const state = removeAccentsChars(findComponent(details, 'administrative_area_level_1'));
  return {
    street: removeAccentsChars(details.name ?? null),
    city: removeAccentsChars(city ?? null),
    state: getStateCode(place.country, state, place.useSabre),
    zipcode: findComponent(details, 'postal_code'),
  };
}
