/*
 * Checks the texts that describe a search. The route, traveller and link builders are plain
 * functions, called while the table is built; the passenger count runs through its hook and the
 * app's real store.
 */
import { store } from '@/app/store/store';
import { setPassengers } from '@/booking/store/bookingFormSlice';
import { renderAppHook } from '@/testing/render';
import { getFormatLink, getFormatRoute, getTravelers } from './itineraryTexts';
import { useGetPassengers } from './useGetPassengers';

/**
 * The slashes let the one-way row show their replacement by dashes; the round-trip row brings a
 * dashed date, as that form writes dates unchanged.
 */
const route = { departure: 'MEX', arrival: 'CUN', departureDate: '2025/03/05', returnDate: '2025-03-09' };

it.each([
  ['one way', getFormatRoute(route, 'OW'), 'MEX_CUN_2025-03-05'],
  ['one way whose day is null', getFormatRoute({ ...route, departureDate: null }, 'OW'), 'MEX_CUN_'],
  ['one way without its day', getFormatRoute({ ...route, departureDate: '' }, 'OW'), 'MEX_CUN_'],
  [
    'a round trip',
    getFormatRoute({ ...route, departureDate: '2025-03-05' }, 'RT'),
    'MEX_CUN_2025-03-05.CUN_MEX_2025-03-09',
  ],
  ['a round trip without its return', getFormatRoute({ ...route, returnDate: '' }, 'RT'), ''],
  ['the passengers', getTravelers({ adults: 2, childs: 1, infants: 0 }), 'A2_C1_I0_PH0_PC0'],
  [
    'a booking with points',
    getFormatLink('https://example.com/?itinerary=', 'MEX_CUN_2025-03-05', 'A1_C0_I0_PH0_PC0'),
    'https://example.com/?itinerary=MEX_CUN_2025-03-05&leg=1&travelers=A1_C0_I0_PH0_PC0&zqrpoints=true',
  ],
])('writes %s for requests and links', (_case, text, expected) => {
  expect(text).toBe(expected);
});

// An infant counts as a passenger: 1 + 0 + 1 gives 2.
it.each([
  [{ adults: 1, childs: 0, infants: 0 }, '1 passenger'],
  [{ adults: 1, childs: 0, infants: 1 }, '2 passengers'],
])('counts the passengers of the search', (passengers, label) => {
  // Dispatched before rendering, so the hook's first result already has these counts.
  store.dispatch(setPassengers(passengers));
  expect(renderAppHook(useGetPassengers).result.current).toBe(label);
});
