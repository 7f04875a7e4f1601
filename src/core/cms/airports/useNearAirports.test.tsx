/*
 * Runs `useAirports` and `useNearAirports` together against a simulated backend. The tests cover
 * how the nearby codes are matched with the airport table, what an empty answer means, and how
 * entries without a value are handled.
 */
import { waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { backend } from '@/testing/backend';
import { renderAppHook } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import { updateLocation } from '../location/appSettingsSlice';
import { useAirports } from './useAirports';
import { useNearAirports } from './useNearAirports';

/**
 * Both hooks are needed: `useNearAirports` only reads the airport table and stays disabled until
 * another caller has had it fetched.
 */
const start = () =>
  renderAppHook(() => ({
    airports: useAirports({ automaticFetch: true }),
    near: useNearAirports({ automaticFetch: true }),
  })).result;

/**
 * All three values must be non-empty, or the hook does not ask for nearby airports.
 */
const standAt = (countryCode: string, latitude: string, longitude: string) =>
  store.dispatch(
    updateLocation({ lastGeolocation: { countryCode, latitude, longitude }, lastPermissions: 'ACCEPTED' }),
  );

test('the nearest airport is the first one nearby that the airline knows and the caller wants', async () => {
  standAt('MX', '19.43', '-99.13');
  // XXX is not in the airport table, so it is skipped and NLU moves up to first place.
  backend.next('nearAirports', { body: ['XXX', 'NLU', 'MEX', 'GDL'] });
  const view = start();
  await waitFor(() => expect(view.current.near.isSuccess).toBe(true));

  expect(view.current.near.nearestAirports.map(({ code }) => code)).toEqual(['NLU', 'MEX', 'GDL']);
  // MEX wins although GDL is named first: the order of nearness decides, not that of the wanted
  // codes.
  expect(view.current.near.getNearestAirport(['GDL', 'MEX'])?.code).toBe('MEX');
  expect(view.current.near.getNearestAirport([])).toBeNull();
  expect(view.current.airports.city('CUN')).toBe('Cancún');
  const [call] = backend.calls('nearAirports');
  expect(call?.query).toEqual({ countryCode: 'MX', latitude: '19.43', longitude: '-99.13', radius: '1000' });
  expect(call?.headers).not.toHaveProperty('user-agent');
});

test('no airport nearby is a failure, though the service did not fail', async () => {
  standAt('NZ', '-43.53', '172.64');
  // The reply itself is fine, but an empty list breaks the minimum of one in `expects`, so the
  // query rejects.
  backend.next('nearAirports', { body: [] });
  const view = start();
  await waitFor(() => expect(view.current.near.isError).toBe(true));
  await waitFor(() =>
    expect(recordedAs('nearAirports')).toMatchObject([{ isError: 'false', radius: '1000' }]),
  );
  // Without data the hook searches an empty list, which gives null.
  expect(view.current.near.getNearestAirport(['MEX'])).toBeNull();
});

test('entries that an editor left empty are reported, and the rest is used', async () => {
  const mexico = { code: 'MEX', city: 'Mexico City', country: 'Mexico' };
  // GHOST passes the check as an empty entry, and the recorded response is cut down to it, without
  // Mexico City.
  backend.next('airports', { body: { MEX: mexico, GHOST: null } });
  const view = start();
  await waitFor(() => expect(view.current.airports.city('MEX')).toBe('Mexico City'));
  expect(view.current.airports.matchNearAirport('GHOST')).toBeUndefined();
  await waitFor(() =>
    expect(recordedAs('airportsCMS')).toMatchObject([{ isError: 'false', response: '[{"GHOST":null}]' }]),
  );
  // This test sets no position, so the query stays disabled even though the airport table has
  // arrived.
  expect(backend.calls('nearAirports')).toEqual([]);
});
