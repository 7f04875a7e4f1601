/*
 * These tests put the testing kit itself on trial, so that a failure here points at the kit rather
 * than at a feature. They go from what must not leak between tests, through ownership of cached
 * queries, remembered renders and dialogs, to restarts and injected faults. The later ones share a
 * pattern: add a trip through the back end, disturb the app or the connection, then compare what
 * the app still knows with what the back end has logged.
 */
import { FAULTS } from '@backend/faults';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { exchange, toQuery } from '@/core/requests/http';
import { readMemberSession } from '@/member/session/memberSession';
import { clearSessionCache } from '@/member/session/useQueryCacheCleanup';
import { setOTPCode } from '@/member/store/profileSlice';
import { showDialog } from '@/platform/dialog';
import { storage } from '@/platform/storage';
import { vendorLog } from '@/platform/vendorLog';
import { readReservations } from '@/reservation/data/reservationCache';
import { renderApp, restart } from './app';
import { backend } from './backend';
import { underEachFault, underFault } from './faults';
import { ANA, logIn } from './member';
import { queriesWithoutOwner } from './owners';
import { renderScreen } from './render';
import { addTrip } from './trips';

// The same body runs twice because only the second run can fail: it looks for the trip, the note
// and the login that the first run leaves at its end.
test.each([1, 2])('a test finds nothing of the one before it (%i)', async () => {
  expect([backend.calls(), vendorLog.all(), queryClient.getQueryCache().getAll()]).toEqual([[], [], []]);
  expect([readMemberSession(), await storage.getItem('note')]).toEqual([null, null]);
  expect(store.getState().profileSlice.isLogeedIn).toBe(false);
  await Promise.all([addTrip('CKIN02'), storage.setItem('note', 'left behind')]);
  await logIn();
});

test('a query with somebody’s data has to say whose it is', () => {
  queryClient.setQueryData(['cars'], [{ driver: 'Ana Garcia' }]);
  queryClient.setQueryData(['cars', ANA], []);
  queryClient.setQueryData(['cars', 'CKIN02'], []);
  // Neither key nor data name a member or a trip, so this query is missing from the list below.
  // The other three are caught by a last name in the data, an account number in the key and a trip
  // code in the key.
  queryClient.setQueryData(['cars', 'CUN'], [{ seats: 4 }]);
  expect(queriesWithoutOwner()).toEqual(['["cars"]', `["cars","${ANA}"]`, '["cars","CKIN02"]']);
  // Queries made before the defaults are set carry no `meta`, and would still be reported further
  // down.
  queryClient.clear();

  queryClient.setQueryDefaults(['cars'], { meta: { of: 'member' } });
  queryClient.setQueryData(['cars', ANA], []);
  expect(queriesWithoutOwner()).toEqual([]);
  clearSessionCache();
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});

const Countdown = ({ of }: { of: { minutesLeft: () => string[] } }) => <Text>{of.minutesLeft()}</Text>;

test('the compiler remembers in a test what it remembers in the app', () => {
  const model = { minutesLeft: jest.fn(() => ['12']) };
  // The model is the same object both times, so a remembered result is reused; a plain second
  // render would call `minutesLeft` again.
  renderScreen(<Countdown of={model} />).rerender(<Countdown of={model} />);
  expect(model.minutesLeft).toHaveBeenCalledTimes(1);
});

test('a dialog can be read and pressed', () => {
  const onPress = jest.fn();
  const ask = () => showDialog({ title: 'Sure?', buttons: [{ text: 'Yes', onPress }] });
  renderScreen(<Button title="Ask" onPress={ask} />);
  fireEvent.press(screen.getByText('Ask'));
  fireEvent.press(screen.getByText('Yes'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Sure?')).toBeNull();
});

test('after a restart the app has what the device kept, and nothing else', async () => {
  await renderApp();
  await addTrip('CKIN02');
  store.dispatch(setOTPCode('123456'));
  await restart();
  expect(readReservations()).toMatchObject([{ reservationCode: 'CKIN02' }]);
  // `restart` doesn't mark the welcome as seen again, so `onboarding` must come from the device,
  // while the code lived in memory alone.
  expect(store.getState().profileSlice).toMatchObject({ onboarding: true, otpCode: '' });

  // `whileClosed` runs after the kept entries are written back, so this clearing has the last
  // word.
  await restart({ whileClosed: () => AsyncStorage.clear() });
  expect(readReservations()).toEqual([]);
});

/**
 * Only the listed fields are compared, and a fault without an entry here passes with any object.
 */
const SEEN: Record<string, object> = {
  '500': { status: 500 },
  'time-out': { error: { name: 'AbortError' } },
  dropped: { error: { message: 'The connection was dropped' } },
  'broken JSON': { status: 200, isUnreadable: true },
  'empty 200': { status: 200, isUnreadable: false },
  'another record with 200': { status: 200, body: { error: expect.any(String) } },
  'no success with 200': { status: 200, body: { success: false } },
  'unsuccess with 200': { status: 200, body: { status: 'unsuccess' } },
  'a page with 200': { status: 200, isUnreadable: true, word: undefined },
  'an unknown no with 200': { status: 200, body: { code: 'DECLINED' } },
  'fields of the wrong kind': { status: 200, body: { reservationCode: { text: 7 } } },
};

underEachFault('a call meets the fault', { service: 'reservation' }, async ({ fault, strike, mend }) => {
  await addTrip('CKIN02');
  // The call that `addTrip` made serves as the pattern for `ask`, so `strike` has to wait until it
  // is through.
  const [{ path, query, headers } = { path: '' }] = backend.calls('reservation');
  const ask = () =>
    exchange({ method: 'GET', url: `http://localhost${path}${toQuery(query ?? {})}`, headers });

  strike();
  expect(await ask()).toMatchObject(SEEN[fault] ?? {});
  mend();
  expect(JSON.stringify((await ask()).body)).toContain('"reservationCode":"CKIN02"');
  // One call from `addTrip`, one under the fault and one after `mend`. A hidden retry would make
  // it four; the probes of `isCallOf` go to a back end of their own.
  expect(backend.calls('reservation')).toHaveLength(3);
});

test('a road that never meets its fault fails', async () => {
  // The service has to exist, or `underFault` would throw its other error before running anything.
  const road = underFault(FAULTS[0], 'storefront', async ({ strike }) => {
    strike();
    await addTrip('CKIN02');
  });
  await expect(road).rejects.toThrow('No call of "storefront" met the fault');
});
