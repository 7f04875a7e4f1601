/*
 * Renders the banner of a disrupted trip against a simulated backend, presses its button, and
 * checks where that leads, what was requested and what the trip holds afterwards. Each case sets
 * up its trouble by changing the backend's world, by queueing an answer, by striking a fault or by
 * writing to the query cache. The order matters: what is set before the banner renders meets its
 * first requests, what is set later meets only those that follow.
 */
import { changeStorefront, changeTrip } from '@backend/control';
import type { FixtureCode } from '@backend/fixtures/trips';
import { lateness } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { RootStackScreens } from '@/core/navigation/routes';
import { readState } from '@/core/store/access';
import { FLIGHT_STATUS_KEY } from '@/reservation/data/reservationCache';
import type { ReservationRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { WithStorefront, withoutPausesBetweenLooks } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { heldTrip } from '../testing';
import { IropsDisclaimer } from './IropsDisclaimer';

withoutPausesBetweenLooks();

/** The banner of a trip, while another one is in progress. */
async function show(code: FixtureCode, trip: object = {}) {
  // The trip under test is added but another one is opened, so a banner that read the open trip
  // instead of its own props would fail.
  await addTrip(code);
  openTrip('RTOK01');
  const { navigation } = renderScreen(
    <WithStorefront>
      <IropsDisclaimer lastName="GARCIA" reservationCode={code} screen="ReravoZoz" {...trip} />
    </WithStorefront>,
  );
  // Hands back a function rather than a route, because the route has to be read again after each
  // press.
  return () => navigation.getCurrentRoute();
}

const press = async (name: string): Promise<void> => {
  const button = await screen.findByRole('button', { name });
  // A press on a disabled button calls no handler and raises no error, so a press made too early
  // would be lost silently.
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
};

/**
 * The disruption screens are nested under one root route, so the screen that was reached is found
 * in the params.
 */
const IN_DISRUPTION = (name: string) => ({ name: RootStackScreens.IROPS_VIEW, params: { screen: name } });

test('it leads into the exchange of its own trip, whichever is open', async () => {
  const route = await show('CANC29');
  await press('See my options');
  await waitFor(() => expect(route()).toMatchObject(IN_DISRUPTION('BestMatch')));
  // The exchange must have been started for the banner's trip: the current code has moved from
  // RTOK01 to CANC29.
  expect(readState().reserveFlow).toMatchObject({
    currentPnrCode: 'CANC29',
    currentIropsPnr: {
      reservationCode: 'CANC29',
      exchangeType: 'involuntary',
      isCommercial: true,
      cookie: '',
    },
  });
});

test('of a connection it is told which flight leaves later', async () => {
  // The first flight is set on time and only the second is replaced, so words about "your flight"
  // would mislead at the first gate.
  changeTrip({ code: 'CKDL19', flight: 1, delay: 0 }, backend.world);
  changeTrip({ code: 'CKDL19', flight: 2, isReplaced: true }, backend.world);
  await show('CKDL19');
  expect(await screen.findByText('Your connecting flight has a new time')).toBeOnTheScreen();
  expect(screen.queryByText('Your flight is delayed')).toBeNull();
});

test('who may not change in the app is told why, and led to people', async () => {
  // Queued before rendering, since the banner asks about eligibility by itself as soon as it knows
  // the affected segment.
  backend.next('eligibilityIrops', { body: { exchangesAllowed: false, reason: 'PET_ON_TRAVEL' } });
  const route = await show('CANC04');
  expect(await screen.findByText(/A pet is flying with you/)).toBeOnTheScreen();
  await press('Contact us');
  await waitFor(() => expect(route()).toMatchObject(IN_DISRUPTION('Contact')));
});

underEachFault(
  'a question without an answer turns nobody away',
  { service: 'eligibilityIrops' },
  async (trial) => {
    // The fault is there before the banner asks for the first time, so the press finds no earlier
    // answer to lean on. After the mend the same button has to lead on without a new render.
    trial.strike();
    const route = await show('CANC04');
    await press('See my options');
    expect(await screen.findByText(/couldn’t check/)).toBeOnTheScreen();
    trial.mend();
    await press('See my options');
    await waitFor(() => expect(route()).toMatchObject(IN_DISRUPTION('BestMatch')));
  },
);

test('the airline is asked again once the live times of a late flight come, and hears of no cancellation', async () => {
  await show('DELX13');
  const asked = () =>
    backend
      .calls('eligibilityIrops')
      .flatMap(({ body }) => (body as ReservationRecord).bookedLegCollection[0]?.segments ?? []);
  await waitFor(() => expect(asked()).toHaveLength(1));
  const [{ departureDateTime = '', segmentCode = '' } = {}] = asked();
  // The two figures must agree: 12:40 and 75 minutes make 13:55. The replacement works only while
  // the fixture's flight departs at 12:40.
  const estimatedDepartureTime = departureDateTime.replace('T12:40', 'T13:55');
  const status = { status: 'Delayed', departureDifferenceInMinutes: 75, estimatedDepartureTime, segmentCode };
  // The live status goes straight into the cache, so the second question can only come from the
  // banner noticing new times.
  act(() => void queryClient.setQueryData([FLIGHT_STATUS_KEY, 'DELX13'], { [segmentCode]: status }));
  await waitFor(() => expect(asked()).toHaveLength(2));
  expect(asked()).toMatchObject([
    { isCancelled: false },
    { isCancelled: false, departureDateTime: estimatedDepartureTime },
  ]);
});

test('where the storefront keeps the app out of it, the way leads to the web', async () => {
  changeStorefront({ enableCancels: false }, backend.world);
  const route = await show('CANC04');
  await press('See my options');
  expect(await screen.findByRole('button', { name: 'Cancel' })).toBeOnTheScreen();
  // Still the route that the test was rendered in: the press has put up a choice, but has not
  // navigated.
  expect(route()?.name).toBe('Tested');
});

underEachFault(
  'a small change is confirmed once, and stays so',
  { service: 'flightConfirmationIrops', takesSilence: true, writes: true },
  async ({ isHandled, mend, strike }) => {
    changeStorefront({ showMinorDisruptions: true }, backend.world);
    await show('MINO16');
    strike();
    await press('Accept the new time');
    // Some faults are overcome without the traveller's help, and then no error may show. Under the
    // others a second press is needed.
    if (!isHandled) {
      expect(await screen.findByText(/couldn’t confirm your new time/)).toBeOnTheScreen();
      mend();
      await press('Accept the new time');
    }
    await waitFor(() => expect(screen.queryByText('Your flight leaves earlier')).toBeNull());
    const { remarks } = heldTrip('MINO16');
    // The list is compared whole, so a remark written twice, by a repeated request or by the
    // second press, fails the test.
    expect(remarks.map(({ text }) => text)).toEqual([
      expect.stringMatching(/^SCH2HK INV APP \d{6} \d{4} CO MIN HMOMEX$/),
    ]);
    expect(heldTrip('MINO16').getFirstLeg()?.isWK()).toBe(false);
  },
);

// The two ways in which a reload brings no news: the first row gives no trip at all, the second a
// trip that keeps its old state for 600 seconds. Both have to end in the same notice, not in an
// error.
test.each([
  ['could not be fetched', { status: 500, times: 3 }, 0],
  ['shows it late', {}, 600],
])('a change that was confirmed closes the banner, though the trip %s', async (_, fault, seconds) => {
  changeStorefront({ showMinorDisruptions: true }, backend.world);
  await show('MINO16');
  // Waits for the banner first, so that the failing answers meet the reload after the press and
  // not the loading of the trip.
  await screen.findByRole('button', { name: 'Accept the new time' });
  backend.next('reservation', fault);
  backend.world.of(lateness).seconds = seconds;
  await press('Accept the new time');
  expect(await screen.findByText(/Your new time is confirmed/)).toBeOnTheScreen();
  expect(screen.queryByText('Your flight leaves earlier')).toBeNull();
});

// An acceptance counts for one departure time of one flight. The cancellation is another change,
// so the banner that was closed has to come back.
test('a flight that is canceled after its new time was accepted is told so, though the trip shows neither yet', async () => {
  changeStorefront({ showMinorDisruptions: true }, backend.world);
  await show('MINO16');
  backend.world.of(lateness).seconds = 600;
  await press('Accept the new time');
  await waitFor(() => expect(screen.queryByText('Your flight leaves earlier')).toBeNull());
  changeTrip({ code: 'MINO16', isCancelled: true }, backend.world);
  // Fetches everything again at once, so the test need not wait until the app would look by
  // itself.
  await act(() => queryClient.refetchQueries());
  expect(await screen.findByText('This flight is canceled')).toBeOnTheScreen();
});
