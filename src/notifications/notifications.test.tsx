/*
 * Runs the whole app against a fake phone and backend to check reminders, taps on notifications,
 * the inbox and the sending of consents. Most tests start at a fixed moment through startAtTwo,
 * act through the store, the screen or the phone, and then look at what is scheduled, shown or
 * sent. The expected reminders depend on that fixed clock. Restarts show what outlives the app,
 * such as consents, unread counts and records that failed to go out.
 */
import { changeTrip } from '@backend/control';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { store } from '@/app/store/store';
import { dropStoredTrips } from '@/core/cache/dropStoredTrips';
import { queryClient } from '@/core/cache/queryClient';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import { renderApp, restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { openLink, setAppState, setConnected } from '@/testing/device';
import { holdAnswers } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { logIn, logOut } from '@/testing/member';
import { deliver, pendingNotifications, phone, tap } from '@/testing/notifications';
import { press } from '@/testing/press';
import { addTrip } from '@/testing/trips';
import { changeNotificationTripUpdatePush } from './store/appFunctionsSlice';
import { addScheduleNotification } from './store/scheduleNotificationSlice';

// Jest hoists this call above the imports, so the app's modules load with isIOS false and take the
// Android paths. The rest of the device module stays real.
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), isIOS: false }));

/** The hours before departure of what is pending; "now" for the one that says that check-in is open. */
const pending = () => pendingNotifications().map((id) => /-(48|24|12|4)$/.exec(id)?.[1] ?? 'now');
/**
 * Waits until the list matches, since scheduling follows a change with some delay. The order
 * counts too.
 */
const expectPending = (hours: string[]) => waitFor(() => expect(pending()).toEqual(hours));
/**
 * The switches found by this name come in the order of the sections: trip updates, rewards,
 * offers.
 */
const PUSH = { name: 'Push notifications' };
const flipTripUpdates = () => act(() => void store.dispatch(changeNotificationTripUpdatePush()));

const MORE = { link: 'zenqoraapp://more' };

/** 14:00 in Mexico City: CKIN02 leaves in 20 hours. */
async function startAtTwo(launch = MORE): Promise<void> {
  // The clock is set before the app renders, so the app never sees the real date. With
  // advanceTimers it still runs on in step with real time.
  jest.useFakeTimers({ now: new Date('2027-03-03T20:00:00Z'), advanceTimers: true });
  await renderApp(launch);
  // A push delivered before the app listens for deliveries would be lost, so the start counts as
  // done only once there is a listener.
  await waitFor(() => expect(phone.ofDelivery.size).toBe(1));
}

/**
 * A full trip push for CKIN02, dated an hour before the start. The given fields come last and so
 * replace the defaults.
 */
const push = (id: string, fields: object = {}) => ({
  id,
  title: `Title ${id}`,
  body: `Body ${id}`,
  createdDate: '2027-03-03T19:00:00Z',
  type: 'irops',
  typeNotification: 'trips',
  action: 'open',
  flight: { lastName: 'GARCIA', reservationCode: 'CKIN02' },
  ...fields,
});

test('reminders follow the consent, the flight and the trip', async () => {
  await startAtTwo();
  flipTripUpdates();
  await addTrip('CKIN02');
  // Departure is 20 hours away, so the moments 48 and 24 hours before it have passed. Those 12 and
  // 4 hours before are still 8 and 16 hours ahead, and check-in is open already.
  await expectPending(['now', '12', '4']);
  // Given an id, deliver hands over that scheduled reminder; given an object, it delivers a push.
  // The first id here is the one for open check-in.
  const shown = await deliver(pendingNotifications()[0] ?? '');
  expect(shown.request.content.body).toBe('Check-in is open for your flight to Cancún.');
  jest.advanceTimersByTime(5000);

  flipTripUpdates();
  await expectPending([]);
  flipTripUpdates();
  // The reminder for open check-in has been delivered by now, so giving the consent back restores
  // only the two that lie ahead.
  await expectPending(['12', '4']);

  // Hours from now to the reminder scheduled last, the one 4 hours before departure. Rounding
  // absorbs the seconds that the clock has run since the start.
  const hoursToLast = () => {
    const [{ date = 0 } = {}] = [...phone.scheduled.values()]
      .slice(-1)
      .map(({ trigger }) => trigger as { date?: number });
    return Math.round((date - Date.now()) / 3_600_000);
  };
  expect(hoursToLast()).toBe(16);
  // A delay of 300 minutes moves departure from 20 to 25 hours away. The moment 24 hours before it
  // is now an hour ahead and gets a reminder again, and the last one moves from 16 to 21 hours.
  changeTrip({ code: 'CKIN02', delay: 300 }, backend.world);
  // With refetchType 'all', queries that no mounted screen is using are fetched again as well, not
  // just marked as stale.
  await act(() => queryClient.invalidateQueries({ refetchType: 'all' }));
  await addTrip('CKIN02');
  await expectPending(['24', '12', '4']);
  expect(hoursToLast()).toBe(21);

  changeTrip({ code: 'CKIN02', isCancelled: true }, backend.world);
  await addTrip('CKIN02');
  await expectPending([]);
});

test('a trip that a link adds while the app starts has its reminder at once', async () => {
  await startAtTwo();
  flipTripUpdates();
  // The consent given before the restart must still hold, and the trip arrives only through the
  // link, so both have to be known before anything is scheduled.
  await restart({ link: 'zenqoraapp://reravozoz/CKIN02/GARCIA' });
  await expectPending(['now', '12', '4']);
});

test('who turns notifications on at Home gets the reminders of the trip', async () => {
  // Set before the app starts, so that it comes up without permission. The consent is not flipped
  // in this test: the press at Home has to bring what the reminders need.
  phone.permission = 'undetermined';
  await startAtTwo({ link: 'zenqoraapp://' });
  await addTrip('CKIN02');
  expect(pending()).toEqual([]);
  jest.advanceTimersByTime(5000);
  await press(/^Turn on notifications/);
  await expectPending(['12', '4']);
});

const silence = (isOff: boolean) =>
  act(() => void store.dispatch(addScheduleNotification({ pnrCode: 'RTOK01', isOff })));

test('each leg has its own reminders, which go with the trip, and stay away from a silenced one', async () => {
  await startAtTwo();
  await addTrip('RTOK01');
  await settle();
  expect(pending()).toEqual([]);
  jest.advanceTimersByTime(5000);
  flipTripUpdates();
  // RTOK01 has two legs, each more than 48 hours away, so each has all four reminders, listed leg
  // by leg.
  await expectPending(['48', '24', '12', '4', '48', '24', '12', '4']);
  await act(() => removeTripFromDevice('RTOK01'));
  await expectPending([]);

  await addTrip('RTOK01');
  await waitFor(() => expect(pending()).toHaveLength(8));
  silence(true);
  await expectPending([]);
  silence(false);
  await waitFor(() => expect(pending()).toHaveLength(8));
  // The trip is silenced before the restart, and afterwards the three reminders pending all belong
  // to CKIN02. Their ids begin with the six characters of the reservation code, which is what the
  // slice compares.
  silence(true);
  await expectPending([]);
  await restart(MORE);
  await addTrip('CKIN02');
  await waitFor(() =>
    expect(pendingNotifications().map((id) => id.slice(0, 6))).toEqual(Array(3).fill('CKIN02')),
  );

  // The way out of a crash drops the trips without telling anybody.
  act(dropStoredTrips);
  await expectPending([]);
});

test('a reminder that comes leads nowhere; its tap opens the trip, also when it starts the app', async () => {
  await startAtTwo();
  flipTripUpdates();
  await addTrip('CKIN02');
  await expectPending(['now', '12', '4']);
  const shown = await deliver(pendingNotifications()[0] ?? '');
  // The inbox button still being on screen shows that the delivery alone did not leave the menu.
  expect(await screen.findByRole('button', { name: 'Inbox, 1 unread' })).toBeTruthy();

  await restart({ whileClosed: () => tap(shown) });
  expect(await screen.findByRole('button', { name: 'More options' })).toBeTruthy();
  // toMatchObject also compares the length of an array, so the reminder must be stored exactly
  // once, and as opened.
  expect(store.getState().notificationsSlice.notifications).toMatchObject([
    { type: 'checkin', isOpened: true },
  ]);
});

test('a reminder that was read stays read while the phone still shows it', async () => {
  await startAtTwo();
  flipTripUpdates();
  await addTrip('CKIN02');
  await expectPending(['now', '12', '4']);
  const shown = await deliver(pendingNotifications()[0] ?? '');
  await press('Inbox, 1 unread');
  fireEvent.press(await screen.findByText(/^Check-in is open for/));

  // Android dates what is on show by the moment it was drawn.
  shown.date += 40;
  // Coming to the foreground makes the app meet the notification still on show, now dated 40 ms
  // later. If it were taken for a new one, the count of unread trips would go up to 1.
  await act(async () => setAppState('active'));
  expect(screen.getByText('Trips (0)')).toBeTruthy();
});

test.each([
  ['an iPhone', { content: { data: null }, trigger: { type: 'push', payload: push('a') } }],
  ['Android', { content: { data: push('a', { flight: '{"reservationCode":"CKIN02"}' }) } }],
])('a push as %s hands it over opens its trip', async (_phone, request) => {
  await startAtTwo();
  await addTrip('CKIN02');
  // One shape has no content data and carries the fields in the trigger's payload; the other has
  // them in the data, with the flight as JSON text. The cast is needed because neither is a
  // complete notification to the type checker.
  await tap({ date: Date.now(), request: { identifier: 'push', ...request } } as never);
  expect(await screen.findByRole('button', { name: 'More options' })).toBeTruthy();
});

test.each<[string, object | undefined, string]>([
  ['a reminder', undefined, 'More options'],
  ['a disruption', push('a'), 'More options'],
  ['a boarding call', push('a', { type: 'boarding' }), 'Add a trip'],
  ['a link', push('a', { type: 'boarding', _od: 'zenqoraapp://reravozoz/CKIN02/GARCIA' }), 'More options'],
])('%s leads to the same place from the inbox and from the tray', async (_what, data, shown) => {
  await startAtTwo();
  flipTripUpdates();
  await addTrip('CKIN02');
  await expectPending(['now', '12', '4']);
  // Without data the row stands for a reminder, so the pending one for open check-in is delivered.
  // The last two rows differ only in the link, which takes precedence over where a boarding call
  // would lead.
  const notification = await deliver(data ? { ...data } : (pendingNotifications()[0] ?? ''));
  await press('Inbox, 1 unread');
  await press(/^Open: /);
  expect(await screen.findByRole('button', { name: shown })).toBeTruthy();

  // The button must be gone before the tap from the tray, or the last check could pass on the
  // screen that the inbox had opened.
  await openLink('zenqoraapp://more');
  await screen.findByRole('button', { name: /^Inbox/ });
  expect(screen.queryByRole('button', { name: shown })).toBeNull();
  await tap(notification);
  expect(await screen.findByRole('button', { name: shown })).toBeTruthy();
});

test('a tap is followed once, also when the app wakes before it hears of it', async () => {
  // Spying on a method that is already spied on returns the same mock, so mockClear drops the
  // calls counted in earlier tests.
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  await startAtTwo();
  const notification = await deliver({ _od: 'https://zenqora.example/offers' });
  const response = { notification, actionIdentifier: 'default' };
  // The same response reaches the app twice, as the last tap it can read on waking and through its
  // listeners, yet the link may be opened only once.
  phone.lastTap = response;
  await act(async () => {
    setAppState('active');
    for (const listener of phone.ofTap) listener(response);
  });
  expect(open).toHaveBeenCalledTimes(1);
});

test.each([
  ['https://zenqora.example/offers', true],
  ['http://zenqora.example/offers', false],
  ['javascript:alert(1)', false],
  ['zenqoraapp://nowhere', false],
])('a tap on a push with the link %s opens it: %s', async (_od, isOpened) => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  await startAtTwo();
  // The flight and the title have the wrong types on purpose: a tap must cope with them and still
  // judge the link alone.
  await tap(await deliver({ _od, flight: 7, title: {} }));
  expect(open.mock.calls).toEqual(isOpened ? [[_od]] : []);
  expect(screen.getByRole('button', { name: 'Inbox, 0 unread' })).toBeTruthy();
});

test('the bell counts what the tabs list as unread, also after a restart; an arrow opens its trip', async () => {
  await startAtTwo();
  await addTrip('CKIN02');
  // The doubled backslashes put the escape sequences into the body as plain characters, and the
  // inbox has to show them decoded.
  await deliver(push('a', { body: 'Gate 52 \\u2013 caf\\u00e9 at your gate' }));
  await deliver(push('b', { createdDate: '2027-03-03T19:01:00Z', action: '' }));
  await deliver(push('c', { typeNotification: 'offers' }));
  await deliver(push('d', { typeNotification: 'gossip' }));
  // Four pushes came but three count, since no tab lists the type 'gossip'. The offer is counted
  // here without being in the list of trips, where b stands before a because it was created a
  // minute later.
  await press('Inbox, 3 unread');
  expect((await screen.findAllByText(/^Title/)).map(({ props }) => props.children.flat()[0])).toEqual([
    'Title b',
    'Title a',
  ]);
  expect(screen.getByText('Gate 52 – café at your gate')).toBeTruthy();
  // The empty action leaves b without an arrow. Pressing its text only marks it as read, so one
  // trip stays unread, and after the restart the bell shows 2 with the offer.
  expect(screen.queryByRole('button', { name: 'Open: Title b' })).toBeNull();
  fireEvent.press(screen.getByText('Title b'));
  expect(screen.getByText('Trips (1)')).toBeTruthy();

  await restart(MORE);
  await press('Inbox, 2 unread');
  await press('Open: Title a');
  expect(await screen.findByRole('button', { name: 'More options' })).toBeTruthy();
});

test('a switch shows what is stored, however often it is pressed, and a refusal leads to the settings', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  phone.permission = 'denied';
  await startAtTwo({ link: 'zenqoraapp://more/notifications' });
  const [trips, rewards] = await screen.findAllByRole('switch', PUSH);
  // All three presses share one act, so no render comes between them. The second asks for true
  // again and must not flip the switch back; the third asks for what is already stored.
  act(() => {
    trips?.props.onChange({ nativeEvent: { value: true } });
    trips?.props.onChange({ nativeEvent: { value: true } });
    rewards?.props.onChange({ nativeEvent: { value: false } });
  });
  await press('Configuración');
  expect(openSettings).toHaveBeenCalledTimes(1);

  await restart({ link: 'zenqoraapp://more/notifications' });
  expect((await screen.findAllByRole('switch', PUSH)).map(({ props }) => props.value)).toEqual([
    true,
    false,
    false,
  ]);
});

test('leaving the preferences sends one record for each consent, with a switch made just before', async () => {
  await startAtTwo({ link: 'zenqoraapp://more/notifications' });
  const [trips] = await screen.findAllByRole('switch', PUSH);
  act(() => trips?.props.onChange({ nativeEvent: { value: true } }));
  await press('Back');
  await screen.findByRole('button', { name: 'Contact us' });
  // Comparing the whole array fixes the number as well as the order: one record for trip updates,
  // then one for offers.
  await waitFor(() =>
    expect(backend.calls('contactability').map(({ body }) => body)).toMatchObject([
      { pasoIdentificador: 'Notification Center Ops', consentimientoPush: true },
      { pasoIdentificador: 'Notification Center Comm', consentimientoPush: false },
    ]),
  );
});

test('choices that the airline has not heard of go out once more, at the next start', async () => {
  await startAtTwo({ link: 'zenqoraapp://profile' });
  await logIn();
  await openLink('zenqoraapp://more/notifications');
  const [trips] = await screen.findAllByRole('switch', PUSH);
  act(() => trips?.props.onChange({ nativeEvent: { value: true } }));
  // Narrows the calls to the consent records, since the same endpoint may be called with other
  // bodies, and keeps only the status each one got.
  const sent = () =>
    backend
      .calls('contactability')
      .filter(({ body }) => 'consentimientoPush' in (body as object))
      .map(({ status }) => status);

  // Two failures, one for each of the two records sent on leaving. Losing and regaining the
  // connection afterwards must not send them again.
  backend.next('contactability', { status: 503, times: 2 });
  await press('Back');
  await waitFor(() => expect(sent()).toEqual([503, 503]));
  await setConnected(false);
  await setConnected(true);
  await settle();
  expect(sent()).toHaveLength(2);

  // The next start tries both once more and fails, which makes four calls. The start after that
  // must add none.
  backend.next('contactability', { status: 503, times: 9 });
  await restart(MORE);
  await waitFor(() => expect(sent()).toEqual([503, 503, 503, 503]));
  await settle();
  await restart(MORE);
  await settle();
  expect(sent()).toHaveLength(4);
});

/** The consents to pushes that the airline has heard of: of trips, and of offers. */
const heard = () =>
  backend
    .calls('contactability')
    .filter(({ body, status }) => status === 200 && 'consentimientoPush' in (body as object))
    .map(({ body }) => (body as { consentimientoPush: boolean }).consentimientoPush);

/** Opens the preferences, sets the first switch, or another one, and leaves. */
async function choose(value: boolean, place = 0): Promise<void> {
  // Leaving with Back is what sends the records, so each call of this helper leads to a pair of
  // them. Place 2 is the switch for offers.
  await openLink('zenqoraapp://more/notifications');
  const switches = await screen.findAllByRole('switch', PUSH);
  act(() => switches[place]?.props.onChange({ nativeEvent: { value } }));
  await press('Back');
}

test('the choice that was made last reaches the airline last, whatever becomes of the earlier messages', async () => {
  await startAtTwo();
  const release = holdAnswers('contactability');
  await choose(true);
  await waitFor(() => expect(heard()).toEqual([true, false]));
  await choose(false);
  // The failures are set after the second choice was made and still meet its records, because
  // those wait for the held answers to the first pair. Four calls are made, but only the first two
  // are heard.
  backend.next('contactability', { status: 503, times: 2 });
  await release();
  await waitFor(() => expect(backend.calls('contactability')).toHaveLength(4));
  await settle();
  expect(heard()).toEqual([true, false]);
  await restart(MORE);
  // The start sends the stored state again, now with trip updates off, so the last pair heard is
  // false and false.
  await waitFor(() => expect(heard()).toEqual([true, false, false, false]));
});

test('a guest’s choice that did not get through goes out at the next start', async () => {
  await startAtTwo({ link: 'zenqoraapp://more/notifications' });
  const [trips] = await screen.findAllByRole('switch', PUSH);
  act(() => trips?.props.onChange({ nativeEvent: { value: true } }));
  // Nobody logs in here, so the unsent choice has to survive and go out without a member.
  backend.next('contactability', { status: 503, times: 2 });
  await restart(MORE);
  await waitFor(() => expect(heard()).toEqual([true, false]));
});

test('the next member has agreed to no offers, and speaks for nobody else', async () => {
  await startAtTwo({ link: 'zenqoraapp://profile' });
  await logIn();
  // Every record of this member fails, so both choices are still unsent at logout. The backend
  // then accepts everything, and an empty list of heard consents proves that the restart did not
  // send them on.
  backend.next('contactability', { status: 503, times: 99 });
  await choose(true, 2);
  await choose(true);
  await settle();
  await logOut();
  backend.next('contactability', { status: 200, body: {}, times: 99 });
  await restart(MORE);
  await settle();
  expect(heard()).toEqual([]);
  // Logging out resets the consent to offers but leaves the one to trip updates as it was.
  expect(store.getState().appFunctionsSlice).toMatchObject({
    notificationSalesAndOffersPush: { value: false },
    notificationTripUpdatePush: { value: true },
  });
});

test('an email is only switched on with an address, and the record names both', async () => {
  await startAtTwo({ link: 'zenqoraapp://more/notifications' });
  const [trips] = await screen.findAllByRole('switch', { name: 'Email' });
  // Switching on does not complete the change by itself: without a known address the app asks for
  // one, twice, and goes on after Save.
  act(() => trips?.props.onChange({ nativeEvent: { value: true } }));
  fireEvent.changeText(await screen.findByLabelText('New email'), 'sofia@example.com');
  fireEvent.changeText(screen.getByLabelText('New email again'), 'sofia@example.com');
  await press('Save');
  await waitFor(() => expect(screen.getAllByText('sofia@example.com')).toHaveLength(2));
  await press('Back');
  // Looks for one matching record among all that were sent. The SMS consent is present as false
  // rather than left out, because that switch exists but is off.
  await waitFor(() =>
    expect(backend.calls('contactability').map(({ body }) => body)).toContainEqual(
      expect.objectContaining({
        pasoIdentificador: 'Notification Center Ops',
        consentimientoCorreo: true,
        consentimientoSMS: false,
        passengers: [expect.objectContaining({ correo: 'sofia@example.com' })],
      }),
    ),
  );
});
