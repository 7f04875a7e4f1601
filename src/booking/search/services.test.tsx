/*
 * Runs the search, region, route-fare and product requests against the test backend and pins down
 * what they give back when an answer fails or holds nothing to use. The first four tests run
 * through underEachFault: each breaks its service with strike and then looks at the outcome. The
 * others queue an answer with backend.next, or change the departure date in the store and watch
 * the search hook and the cart together.
 */
import { act, waitFor } from '@testing-library/react-native';
import { getStore } from '@/core/store/access';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { renderAppHook } from '@/testing/render';
import { products, useProducts } from '../cart/useProducts';
import { setDatesFirstItinerary } from '../store/bookingFormSlice';
import { dayIn, fillInSearch, selectBooking } from '../testing';
import { region } from './region';
import { ODBrandedFare } from './routeFares';
import { useSearchFlight } from './searchSession';

const useSearch = () => useSearchFlight({ automaticFetch: true });

underEachFault(
  'a search that fails opens no session',
  { service: 'searchFlightOW', hasTimes: true },
  async ({ strike }) => {
    fillInSearch();
    // The hook fetches as soon as it is mounted, so the fault has to be in place before
    // renderAppHook.
    strike();
    const { result } = renderAppHook(useSearch);
    await waitFor(() => expect(result.current.isError).toBe(true));
    expect(result.current.data).toEqual({});
  },
);

underEachFault('no region is made up', { service: 'region' }, async ({ strike }) => {
  strike();
  await expect(region({ departure: 'MEX', arrival: 'CUN' })).rejects.toBeDefined();
});

underEachFault(
  'the fares of a route fall back to the built-in ones',
  { service: 'routeFares' },
  async ({ strike }) => {
    strike();
    const { cabins } = await ODBrandedFare({ legCollection: [] });
    expect(cabins.map(({ cabinName }) => cabinName)).toEqual(['ECONOMY', 'ZQ_PLUS', 'BUSINESS']);
  },
);

underEachFault('a failure is not an empty cart', { service: 'products' }, async ({ strike }) => {
  const { trackCookie, trackId } = (await selectBooking()).session;
  // selectBooking needs a working backend for its session, whose trackCookie and trackId go into
  // the request below; the fault may come only after it.
  strike();
  const request = { isNewBF: true, language: 'en', legRegion: '', store: 'MX', subFunnel: '' };
  await expect(products({ ...request, trackCookie, trackId })).rejects.toBeDefined();
});

test.each([
  [200, true],
  [500, false],
])('a useless answer %i that names the newer fares: newer is %s', async (status, isNewBF) => {
  // Both answers carry the same body, so the status alone decides: the flag is believed with 200
  // and ignored with 500.
  backend.next('routeFares', { status, body: JSON.stringify({ isNewBF: true }) });
  expect(await ODBrandedFare({ legCollection: [] })).toMatchObject({ isNewBF });
});

test('no content is a search without flights', async () => {
  fillInSearch();
  backend.next('searchFlightOW', { status: 204 });
  const { result } = renderAppHook(useSearch);
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(result.current.flightsModel.flights).toEqual([]);
});

test('coming back to a day finds neither its old session nor that cart', async () => {
  const { cookies } = await selectBooking();
  const { result } = renderAppHook(() => ({ search: useSearch(), cart: useProducts() }));
  expect(result.current.cart.products.getFirstLeg()).toBeDefined();
  // Goes to day 31 and then to day 30, waiting for a successful search each time; the checks
  // follow the second one.
  for (const day of [31, 30]) {
    act(() => void getStore().dispatch(setDatesFirstItinerary({ departureDate: dayIn(day) })));
    await waitFor(() => expect(result.current.search.isSuccess).toBe(true));
  }
  expect(result.current.search.data.cookies).not.toBe(cookies);
  expect(result.current.cart.products.legCollection).toEqual([]);
});
