/*
 * Answers address searches from a short fixed list, in the format of the Google Places API. A
 * search runs in two steps: `autocomplete` offers predictions with a `place_id`, and `details`
 * takes that id as `placeid` and returns the parts of the address. Both check the key first and
 * report their outcome in the `status` field of the body.
 */
import { removeAccentsAndCapitalize } from '@/core/text/removeAccentsAndCapitalize';
import type { PlaceDetails, Prediction } from '@/pickers/address/places';
import type { Call, Endpoint } from '../service';
import { answer } from '../service';
import { setting } from '../settings';

/**
 * The postal codes must differ, because the ids are built from them: with two addresses under one
 * code, `details` would find only the first.
 */
const ADDRESSES = [
  {
    street: 'Calle Roble 12',
    city: 'Guadalajara',
    shortState: 'Jal.',
    state: 'Jalisco',
    zip: '44100',
    country: 'MEX',
  },
  {
    street: 'Avenida Central 200',
    city: 'Ciudad de México',
    shortState: 'CDMX',
    state: 'Ciudad de México',
    zip: '06600',
    country: 'MEX',
  },
  {
    street: '15 Maple Street',
    city: 'Houston',
    shortState: 'Texas',
    state: 'Texas',
    zip: '77002',
    country: 'USA',
  },
];

/** Each address is a place, and so is its postal code. */
const PLACES = ADDRESSES.flatMap((address) => [
  { ...address, id: `address-${address.zip}`, type: 'address', name: address.street },
  { ...address, id: `postal-${address.zip}`, type: 'postal_code', name: address.zip },
]);

/** This provider refuses with a success status. */
const withKey =
  (handle: Endpoint['handle']) =>
  (call: Call): Response | Promise<Response> =>
    call.query.get('key') === setting('GOOGLE_PLACES_API_KEY')
      ? handle(call)
      : answer({ status: 'REQUEST_DENIED', error_message: 'The provided API key is invalid.' });

const autocomplete: Endpoint = {
  service: 'addressAutocomplete',
  family: 'PLACES',
  method: 'GET',
  path: 'maps/api/place/autocomplete/json',
  handle: withKey(({ query }) => {
    // The typed text and the places go through the same normalising, so accents and case do not
    // matter. Text that ends up empty matches every place of the requested type and country.
    const typed = removeAccentsAndCapitalize(query.get('input')).trim();
    // Type and country must match exactly, so a query without them finds nothing. With `address`,
    // `country:MEX` and "calle ro", the one hit is Calle Roble 12; with `postal_code` the name
    // searched is the code itself.
    const predictions = PLACES.filter(
      ({ city, country, name, type }) =>
        type === query.get('types') &&
        `country:${country}` === query.get('components') &&
        removeAccentsAndCapitalize(`${name}, ${city}`).includes(typed),
    ).map(
      ({ city, country, id, name, shortState }): Prediction => ({
        place_id: id,
        structured_formatting: { main_text: name },
        terms: [name, city, shortState, country].map((value) => ({ value })),
      }),
    );
    return answer({ predictions, status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS' });
  }),
};

const details: Endpoint = {
  service: 'addressDetails',
  family: 'PLACES',
  method: 'GET',
  path: 'maps/api/place/details/json',
  handle: withKey(({ query }) => {
    const place = PLACES.find(({ id }) => id === query.get('placeid'));
    // An unknown id is reported in the body, in the same way as a refused key.
    if (!place) return answer({ status: 'NOT_FOUND' });
    const result: PlaceDetails = {
      name: place.name,
      address_components: [
        { long_name: place.city, types: ['locality', 'political'] },
        { long_name: place.state, types: ['administrative_area_level_1', 'political'] },
        { long_name: place.zip, types: ['postal_code'] },
      ],
    };
    return answer({ result, status: 'OK' });
  }),
};

export const placeEndpoints = [autocomplete, details];
