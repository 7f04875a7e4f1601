/*
 * Runs the whole app over the storage of the tests, tampers with the entries before a start or
 * while the app is closed, and looks at what the next start makes of them. A trip that is added
 * goes into the query cache and from there to the device. `codes` tells what the cache holds and
 * `keysWith` what the device holds, and a test often needs both, since a trip may be gone from one
 * and linger in the other.
 */
import { buildReservation } from '@backend/fixtures/trips';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { AppContent } from '@/app/App';
import { queryClient } from '@/core/cache/queryClient';
import { readState } from '@/core/store/access';
import { storage } from '@/platform/storage';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import { readReservations } from '@/reservation/data/reservationCache';
import { markOf } from '@/reservation/store/tripMark';
import { renderApp, restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { addTrip } from '@/testing/trips';

const codes = () =>
  readReservations()
    .map(({ reservationCode }) => reservationCode)
    .sort();
/**
 * A key contains its query key as JSON, so a reservation code is enough to find the entry of a
 * trip.
 */
const keysWith = async (part: string) => (await storage.getAllKeys()).filter((key) => key.includes(part));
/**
 * Overwrites entries that exist. A part that matches no key damages nothing and raises no error.
 */
const damage = async (part: string, text: string) =>
  AsyncStorage.multiSet((await keysWith(part)).map((key) => [key, text]));

test('a damaged entry costs only itself, and a restored trip is stale', async () => {
  await renderApp();
  for (const code of ['CKIN02', 'RTOK01']) await addTrip(code);
  let asked = 0;
  await restart({
    whileClosed: async () => {
      asked = backend.calls('reservation').length;
      // The closing quote picks the query's entry and passes over `store/languageBundles`, which
      // is damaged separately below.
      await damage('languageBundles"', '{"version":1,"data":{"queryKey":["languageBundles"],"data":null}}');
      const airports = {
        queryKey: ['airports', 'en'],
        data: { CUN: { code: 'CUN', city: 7 } },
        updatedAt: Date.now(),
      };
      // It has no version, so it is read as a bare record, and its time is fresh. That leaves the
      // city, a number, as the reason to refuse it.
      await storage.setItem('cms/["airports","en"]', JSON.stringify(airports));
      await storage.setItem('query/of a later release', '{"version":2,"data":{}}');
      await damage('RTOK01', '{"version":1,"da');
      await storage.setItem('store/languageBundles', '{"languageCode":7}');
      await storage.setItem(
        'store/profileSlice',
        '{"onboarding":true,"displaySettingsIndex":9,"otpCode":"1"}',
      );
      // An older form, by account and then by code. The null costs account 1 alone; the 5 of
      // account 2 moves to a single mark made of both.
      await storage.setItem('store/removedTrips', '{"1":null,"2":{"PAST01":5}}');
    },
  });
  expect(codes()).toEqual(['CKIN02']);
  expect(queryClient.getQueryData(['airports', 'en'])).not.toMatchObject({ CUN: { city: 7 } });
  expect(await keysWith('later release')).toHaveLength(1);
  // One request more, not two: CKIN02 is restored with the time 0 and therefore asked for again,
  // while RTOK01, whose text broke off, is gone.
  await waitFor(() => expect(backend.calls('reservation')).toHaveLength(asked + 1));
  expect(readState()).toMatchObject({
    languageBundles: { languageCode: 'en' },
    profileSlice: { onboarding: true, displaySettingsIndex: 2, otpCode: '' },
  });
  expect(readState().removedTrips).toEqual({
    [markOf({ accountNumber: '2', reservationCode: 'PAST01' })]: 5,
  });
});

test('an app whose screen Android has ended opens anew with its trips, and goes on keeping them', async () => {
  await renderApp();
  await addTrip('CKIN02');
  // Only the screen goes. The modules live on with their query cache, unlike after a restart.
  screen.unmount();
  render(<AppContent />);
  expect(await screen.findByText('Mexico City to Cancún')).toBeTruthy();
  await addTrip('RTOK01');
  expect(await keysWith('RTOK01')).not.toEqual([]);
});

test('a cache that was written as a whole is read, each trip once and under its own names', async () => {
  const entry = (lastName: string) => ({
    queryKey: ['flightDetail', { lastName, pnr: 'RTOK01' }],
    state: { data: buildReservation('RTOK01', Date.now()), dataUpdatedAt: Date.now() },
  });
  // Two useless queries must not spoil the rest. The other two are one trip under two spellings:
  // they share a reservation code, so one is kept, under the key that its own data gives.
  const queries = [{ queryKey: ['languageBundles'], state: null }, null, entry('garcia'), entry('García')];
  await storage.setItem('queries', JSON.stringify({ clientState: { queries } }));
  await renderApp();
  // The first start takes the whole cache apart; the second can find the trip only in an entry of
  // its own.
  await restart();
  expect(codes()).toEqual(['RTOK01']);
  await act(() => removeTripFromDevice('RTOK01'));
  await restart();
  // A copy left under the other spelling would come back with this restart.
  expect([codes(), await keysWith('RTOK01')]).toEqual([[], []]);
});

test('a charge without an answer that an earlier release kept on its trip still counts', async () => {
  const chargeSentAt = Date.now() - 60_000;
  const sentAt = () => readReservations().map((trip) => trip.chargeSentAt);
  const data = { ...buildReservation('HOLD03', Date.now()), chargeSentAt };
  const queryKey = ['flightDetail', { lastName: data.lastName, pnr: 'HOLD03' }];
  // The key has to equal the one worked out from the trip, with the names inside in alphabetical
  // order; otherwise the entry would be removed as damaged.
  await storage.setItem(
    `query/${JSON.stringify(queryKey)}`,
    JSON.stringify({ version: 1, data: { queryKey, data, updatedAt: 0 } }),
  );
  await renderApp();
  expect(sentAt()).toEqual([chargeSentAt]);
  // The trip was fetched and written anew.
  await restart();
  expect(sentAt()).toEqual([chargeSentAt]);
});

test('on a full device the CMS makes room; then the traveller is told, and a removal lets the trip in', async () => {
  await renderApp();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const { setItem } = storage;
  // The writer looks up `setItem` at each call, so the spy also reaches a writer that was made
  // before it.
  const full = jest.spyOn(storage, 'setItem').mockImplementation(async (key, text) => {
    const taken = [...(await keysWith('cms/')), ...(await keysWith('flightDetail'))];
    // A trip is refused while any CMS entry or another trip lies there; writing the same trip
    // again is allowed.
    if (key.includes('flightDetail') && taken.some((other) => other !== key)) throw new Error('Full');
    return setItem(key, text);
  });
  await addTrip('CKIN02');
  await settle();
  // The first try failed, the CMS entries were dropped and the second try went through, so there
  // is nothing to tell.
  expect([(await keysWith('flightDetail')).length, screen.queryByTestId('dialog')]).toEqual([1, null]);

  await addTrip('RTOK01');
  expect(
    await screen.findByText('We couldn’t save your trips on this device', {}, { timeout: 5000 }),
  ).toBeTruthy();
  // Nothing spare was left for RTOK01, so it waits. Removing CKIN02 makes the writer try it again.
  await act(() => removeTripFromDevice('CKIN02'));
  // The limit is lifted only after closing, so RTOK01 must have got in while it still held.
  await restart({ whileClosed: () => full.mockRestore() });
  expect(codes()).toEqual(['RTOK01']);
});
