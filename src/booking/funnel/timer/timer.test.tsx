/*
 * Runs the real booking stack against a test backend and moves the session clock by hand. `open`
 * puts the stack on its second step, replaces `Date.now` and collects the interval callbacks, so
 * that `pass` can add minutes and then fire each tick once. The sessions last 30 minutes and the
 * prompt is due when 5 are left, which is where the minutes in the tests come from. `pass(0)` adds
 * no time and only lets the clock look at what has changed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BookingFlowStack } from '@/app/navigation/BookingFlowStack';
import { productsKey } from '@/booking/cart/useProducts';
import { selectBooking } from '@/booking/testing';
import { queryClient } from '@/core/cache/queryClient';
import { readState } from '@/core/store/access';
import { setLock } from '@/payments/checkout/paymentState';
import { noteCharge } from '@/reservation/data/noteCharge';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { LUIS, lapse, logIn, logOut } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { TimerBooking } from './TimerBooking';

const PROMPT = 'Are you still there?';

/**
 * Stands in for the tabs beneath the booking stack, so that the notice of the end can be found
 * after the stack has closed.
 */
const Tabs = () => <TimerBooking kind="timeout" />;

/**
 * Kept before a test replaces it: the shifted clock adds its offset to this function, and
 * `afterEach` puts it back so that no offset leaks into the next test.
 */
const realNow = Date.now;
afterEach(() => {
  Date.now = realNow;
});

/** The booking stack on its second step, over the tabs. `pass` lets minutes go by as in the background: at one stroke. */
async function open() {
  const { session } = await selectBooking();
  // Has to be in place before the render, since the provider sets its interval when it mounts.
  const ticking = jest.spyOn(globalThis, 'setInterval');
  const { navigation } = renderScreen(<BookingFlowStack />, {
    route: 'BOOKING_STACK',
    screens: { BottomTabNavigationView: Tabs },
    initialState: {
      index: 1,
      routes: [
        { name: 'BottomTabNavigationView' },
        { name: 'BOOKING_STACK', state: { routes: [{ name: 'CustomizeTrip' }] } },
      ],
    },
  });
  await screen.findByText('Customize your trip');
  // An answer that came after the minutes had passed would have kept the session.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Picks the callbacks by their delay of 1000 ms, the tick of the provider. They are called
  // directly, so a test need not wait for a real second.
  const ticks = ticking.mock.calls.filter(([, every]) => every === 1000).map(([tick]) => tick);
  ticking.mockRestore();
  let ahead = 0;
  Date.now = () => realNow() + ahead;
  const pass = async (minutes: number): Promise<void> => {
    // The minutes add up over a test: `pass(24)` and then `pass(2)` put the clock 26 minutes
    // ahead.
    ahead += minutes * 60_000;
    await act(async () => {
      for (const tick of ticks) tick();
    });
  };
  return { navigation, pass, session, place: () => navigation.getCurrentRoute()?.name };
}

// After 24 minutes 6 are left, more than the 5 of the warning; after 26 only 4 are, so the prompt
// opens. Going on sets the start to the shifted present, and 24 more minutes again leave 6.
test('the prompt comes after 25 minutes, and going on gives 30 more', async () => {
  const { pass, place } = await open();
  await pass(24);
  expect(screen.queryByText(PROMPT)).toBeNull();
  await pass(2);
  fireEvent.press(await screen.findByText('Continue booking'));
  await settle();
  await pass(0);
  expect(backend.calls('refreshSession')).toHaveLength(1);
  await pass(24);
  expect(screen.queryByText(PROMPT)).toBeNull();
  expect(place()).toBe('CustomizeTrip');
});

// The cart call at minute 20 becomes the new start, so at minute 40 there are still 10 left. Six
// minutes later 4 are left and the prompt opens; another cart call brings back 30, and the next
// tick closes it.
test('whatever the booking has asked of the service puts the question off, and takes it back', async () => {
  const { pass, session } = await open();
  const askCart = () => act(() => queryClient.refetchQueries({ queryKey: productsKey(session) }));
  await pass(20);
  await askCart();
  await pass(20);
  expect(screen.queryByText(PROMPT)).toBeNull();
  await pass(6);
  await screen.findByText(PROMPT);
  await askCart();
  await pass(0);
  expect(screen.queryByText(PROMPT)).toBeNull();
});

test('a connection that breaks off for a moment costs nobody the booking', async () => {
  const { pass, place } = await open();
  await pass(26);
  backend.next('refreshSession', { drop: true });
  fireEvent.press(await screen.findByText('Continue booking'));
  // The longer timeout leaves room for the delay before the second try.
  await waitFor(() => expect(screen.queryByText(PROMPT)).toBeNull(), { timeout: 5000 });
  expect(backend.calls('refreshSession')).toHaveLength(2);
  expect(place()).toBe('CustomizeTrip');
});

test('a logout ends the booking, instead of leaving its screens empty', async () => {
  const { pass } = await open();
  await logIn();
  await logOut();
  // No time has to pass: the tick compares the visitor with the one the provider was mounted with.
  await pass(0);
  await screen.findByText('Your session has ended');
});

test('a login that lapses by itself says so and leaves the booking as it is, but not to another member', async () => {
  const { pass, place } = await open();
  await logIn();
  await lapse();
  await pass(0);
  expect(place()).toBe('CustomizeTrip');
  fireEvent.press(await screen.findByText('Not now'));
  await logIn(LUIS);
  await pass(0);
  await screen.findByText('Your session has ended');
});

// At minute 31 the session is already over by the clock, but ticks do nothing while the payment is
// paying or done. Once the lock is open again, the next tick ends the booking without a further
// minute.
test('the session ends on the search form, but not while a card is being charged', async () => {
  const { pass, place, session } = await open();
  await pass(26);
  for (const state of ['paying', 'done'] as const) {
    act(() => setLock(session.trackId, { state }));
    await pass(5);
    expect(place()).toBe('CustomizeTrip');
    if (state === 'paying') expect(screen.queryByText(PROMPT)).toBeNull();
  }
  act(() => setLock(session.trackId, { state: 'open' }));
  await pass(0);
  await screen.findByText('Your session has ended');
  expect(place()).not.toBe('CustomizeTrip');
  screen.getByText('Got it');
});

test('names that were being typed when the session ended are there at the next search', async () => {
  const { navigation, pass } = await open();
  act(() => navigation.navigate('ModalBooking', { type: 'BKN_WHO_IS_TRAVELING' }));
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Eva');
  // One stroke from 30 minutes left to −1 skips the prompt. The open form hands over its names
  // before the screens are taken away.
  await pass(31);
  await screen.findByText('Your session has ended');
  expect(readState().bookingForm.passengersWithProfile.adults).toMatchObject([{ firstName: 'EVA' }]);
});

test('a session that the service has ended is not left with a cart that never loads', async () => {
  const { pass, session } = await open();
  // Makes the backend treat the session as long unused. By the clock it has plenty of time left,
  // so it is the error on the cart query that ends it.
  session.lastUsed = 0;
  await act(() => queryClient.refetchQueries({ queryKey: productsKey(session) }));
  await pass(0);
  await screen.findByText('Your session has ended');
});

test('who saves the passengers into a session that the service has ended is led to a new search', async () => {
  const { navigation, pass, session } = await open();
  await logIn();
  act(() => navigation.navigate('ReviewItinerary'));
  const [next] = await screen.findAllByRole('button', { name: 'Continue' });
  session.lastUsed = 0;
  if (next) fireEvent.press(next);
  // The refusal must have come back before the tick, as the clock can only act on what is known by
  // then.
  await waitFor(() => expect(backend.calls('savePassengers')).toMatchObject([{ status: 401 }]));
  await settle();
  await pass(0);
  await screen.findByText('Your session has ended');
  expect(screen.queryByText(/couldn’t save the passengers/)).toBeNull();
});

test('whoever may have paid is not told to search again', async () => {
  const { pass } = await open();
  await act(() => noteCharge({ route: 'MEX – CUN' }).send());
  await pass(31);
  await screen.findByText(/You may have paid for MEX – CUN/);
});

// The fault strikes only after the prompt is due, so the booking opens normally and just the
// renewal fails. Up to three calls can be made before the traveller is led away, hence the long
// timeout.
underEachFault(
  'a session that cannot be kept is left',
  { service: 'refreshSession', onlyStatusCounts: true },
  async ({ strike }) => {
    const { pass, place } = await open();
    await pass(26);
    strike();
    fireEvent.press(await screen.findByText('Continue booking'));
    // Without a clear no it is tried twice more.
    await screen.findByText(/We couldn’t keep your session open/, {}, { timeout: 5000 });
    expect(place()).not.toBe('CustomizeTrip');
  },
);
