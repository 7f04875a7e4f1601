/*
 * Checks that the trip list, the trip screen and the shared text tell the same story about a trip.
 * The tests set a fixed clock, alter one of the fixture trips in the simulated backend and load it
 * into the app, then render a screen and compare its visible words. Later steps move the clock or
 * alter the trip again, so the order of preparing, changing and rendering decides what a screen
 * can know.
 */
import { changeTrip } from '@backend/control';
import type { FixtureCode } from '@backend/fixtures/trips';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Share, View } from 'react-native';
import { noteCharge } from '@/reservation/data/noteCharge';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { DAY, HOUR, MINUTE, NOW } from '@/reservation/model/testing';
import { backend, renewBackend } from '@/testing/backend';
import { WithStorefront } from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import TripList from './list/App';
import TripUpdates from './list/TripUpdates';
import ReravoZozStack from './travel-hub/ReravoZozStack';
import { useReravoZozShareController } from './travel-hub/share/useReravoZozShareController';

type Change = Omit<Parameters<typeof changeTrip>[0], 'code'>;

/**
 * The part of a rendered element that wordsOf needs: text, or further elements holding text.
 */
interface Node {
  children: (Node | string)[];
}

/**
 * Joins the pieces with spaces, so that words from neighbouring elements do not run together.
 */
const wordsOf = ({ children }: Node): string =>
  children.map((child) => (typeof child === 'string' ? child : wordsOf(child))).join(' ');

/**
 * Runs of white space shrink to one space, as the patterns below expect single spaces between
 * words from different elements.
 */
const shown = (): string => wordsOf(screen.getByTestId('shown')).replace(/\s+/g, ' ');

/**
 * The clock is set first and the world renewed next, so the change is applied to the renewed world
 * at NOW, before the trip is added and opened.
 */
async function prepare(code: FixtureCode, change: Change): Promise<void> {
  // With advanceTimers the fake clock still moves along with real time; otherwise waiting for a
  // screen could hang on a timer that does not fire.
  jest.useFakeTimers({ now: NOW, advanceTimers: true });
  renewBackend();
  changeTrip({ code, ...change }, backend.world);
  await addTrip(code);
  openTrip(code);
}

/**
 * TripUpdates sits inside the same marked view, so its messages count as shown too.
 */
const show = (Screen: typeof TripList) =>
  renderScreen(
    <View testID="shown">
      <WithStorefront>
        <Screen />
      </WithStorefront>
      <TripUpdates />
    </View>,
  );

/**
 * Replaces the system's share sheet and returns the message handed to it for the first leg, or
 * undefined if nothing was shared.
 */
async function sharedText(): Promise<string | undefined> {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const { result } = renderAppHook(() => {
    const { currentFlight, flightDetailLegs } = useFlightDetail();
    const [legCollectionInfo] = flightDetailLegs(NOW).legCollectionInfo;
    return useReravoZozShareController({ currentFlight, legCollectionInfo });
  });
  await act(() => result.current.shareTrips());
  return share.mock.lastCall?.[0].message;
}

// The patterns in both must appear on card and screen, and nowhere must match neither of them nor
// the shared text. The times follow from the fixtures: 900 minutes after 10:00 is 01:00 the next
// day, and STBY11 delayed by 200 minutes leaves at 13:50 and lands 85 minutes later, at 15:15 on
// the same clock, past the 14:20 connection.
test.each<[FixtureCode, Change, { both: RegExp[]; shared: RegExp; nowhere: RegExp }]>([
  [
    'CKIN02',
    { delay: 900 },
    {
      both: [/Delayed 15 h.* 01:00 .* 04:30/, /Mar 3, 2027/, /Check in\b/],
      shared: /Ana Sofia Garcia.*Mar 3.*MEX at 01:00.*CUN at 04:30/s,
      nowhere: /Tomorrow|Mar 2, 2027|at 10:00/,
    },
  ],
  [
    'DELY05',
    { gate: '60' },
    { both: [/Delayed 45 min.* 10:45 /], shared: /MEX at 10:45.*MTY at 12:25/s, nowhere: /at 10:00/ },
  ],
  [
    'STBY11',
    { flight: 1, isCancelled: true },
    {
      both: [/Canceled/, /One of your flights is canceled/],
      shared: /GDL to MEX is canceled/,
      nowhere: /Check.in|Gate|Leaves|Arrives|Layover/,
    },
  ],
  [
    'STBY11',
    { flight: 1, delay: 200 },
    {
      both: [/Delayed 3 h 20 min.* 13:50 /, /time for your connection/],
      shared: /GDL at 13:50.*won’t be able to take this flight from MEX to ORD/s,
      nowhere: /Check-in| 0 min|4 h 35 min|Layover|ORD at/,
    },
  ],
  [
    'CKIN02',
    { isReplaced: true },
    {
      both: [/On time.* 11:40 .* 15:05/, /different flight than you booked/, /Check in\b/],
      shared: /ZQ 1004.*MEX at 11:40.*CUN at 15:05/s,
      nowhere: /Delayed|10:00|ZQ 47\b/,
    },
  ],
  [
    'CKIN02',
    { isReplaced: true, isCancelled: true },
    {
      both: [/Canceled.* 11:40 /, /This flight is canceled/],
      shared: /ZQ 1004\nThis flight from MEX to CUN is canceled/,
      nowhere: /Check.in|Delayed|10:00|ZQ 47\b|Leaves/,
    },
  ],
  [
    'DENY10',
    { gate: '60' },
    {
      both: [/Boarding denied/, /couldn’t board this flight/],
      shared: /won’t be able to take/,
      nowhere: /On time|Scheduled|Gate 60|Leaves/,
    },
  ],
])('card, screen and shared text agree on %s after %j', async (code, change, { both, nowhere, shared }) => {
  await prepare(code, change);
  // Each screen is unmounted before the next is shown, so one cannot supply words that the other
  // lacks.
  for (const Screen of [TripList, ReravoZozStack]) {
    const { unmount } = show(Screen);
    // The expected words are awaited before the forbidden ones are ruled out, since a screen still
    // loading would pass the second check for lack of content.
    for (const words of both) await waitFor(() => expect(shown()).toMatch(words));
    expect(shown()).not.toMatch(nowhere);
    unmount();
  }
  const text = await sharedText();
  expect(text).toMatch(shared);
  expect(text).not.toMatch(nowhere);
});

test.each([
  [20, 'We’re confirming your payment', 'We’re confirming your payment'],
  [11, 'You have 10 min to confirm your payment', 'Payment pending Pay within 10 min'],
])(
  'who may have paid a trip that is held for %s minutes reads what comes first',
  async (minutes, ...told) => {
    await prepare('HOLD03', {});
    // HOLD03 is held for 20 hours, so 11 minutes before the limit means NOW plus 19 h 49 min.
    jest.setSystemTime(NOW + 20 * HOUR - minutes * MINUTE);
    await act(() => noteCharge({ reservationCode: 'HOLD03', isHeld: true }).send());
    // The screens stand in the order of the two texts in each row: the trip screen's first, the
    // list's second.
    for (const [index, Screen] of [ReravoZozStack, TripList].entries()) {
      const { unmount } = show(Screen);
      await waitFor(() => expect(shown()).toContain(told[index]));
      expect(shown()).toContain('Check my payment');
      unmount();
    }
  },
);

test('who was put on another flight may leave it for free until it has left, and never pays to', async () => {
  await prepare('CKIN02', { isReplaced: true });
  const trip = show(ReravoZozStack);
  expect(await screen.findByText('See my options')).toBeTruthy();
  expect(await screen.findByText(/ZQ 1004/)).toBeTruthy();
  expect(screen.getByRole('button', { name: /^Change trip/ })).toBeDisabled();
  trip.unmount();

  // A day later the flight number is awaited first, so the missing options are read from a loaded
  // trip.
  jest.setSystemTime(NOW + DAY);
  show(ReravoZozStack);
  expect(await screen.findByText(/ZQ 1004/)).toBeTruthy();
  expect(screen.queryByText('See my options')).toBeNull();
});

test('a cancelled way out is no cancelled return', async () => {
  await prepare('RTOK01', { flight: 1, isCancelled: true });
  // Day 16 lies between the way out on day 10 and the return on day 18, so the card has moved on
  // to the return while the cancelled flight is still told.
  jest.setSystemTime(NOW + 16 * DAY);
  show(TripList);
  expect(await screen.findByText('Scheduled')).toBeTruthy();
  expect(screen.getByText(/Your flight from (Mexico City|MEX) to .* is canceled/)).toBeTruthy();
});

test('the card hears of a far flight that is cancelled after its trip was last opened', async () => {
  await prepare('RTOK01', { gate: '60' });
  // This change comes after prepare has already opened the trip, so the card cannot rely on what
  // was loaded then. Flights count across legs: number 2 is the first flight of the return.
  changeTrip({ code: 'RTOK01', flight: 2, isCancelled: true }, backend.world);
  jest.setSystemTime(NOW + DAY);
  show(TripList);
  expect(await screen.findByText('Return canceled')).toBeTruthy();
});

test('a cancelled flight home is told on the card, and the trip opens with the way to it', async () => {
  // Accepts the city's name or the airport's code.
  const lost = /Your flight from (Los Angeles|LAX) to (Guadalajara|GDL) is canceled/;
  await prepare('RTOK01', { flight: 2, isCancelled: true });
  const list = show(TripList);
  expect(await screen.findByText('Return canceled')).toBeTruthy();
  expect(screen.getByText(lost)).toBeTruthy();
  list.unmount();

  show(ReravoZozStack);
  // Pressing the message selects the return, where the cancellation is told in place and the
  // message that led there disappears.
  fireEvent.press(await screen.findByText(lost));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Return');
  expect(screen.getByText('One of your flights is canceled')).toBeTruthy();
  expect(screen.queryByText(lost)).toBeNull();
});
