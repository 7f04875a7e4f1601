/*
 * Runs the app against a simulated backend and checks what Home says and which trip its buttons
 * act on. A test usually prepares the backend's world, renders the app, adds a trip or logs in,
 * and then looks for words on the screen. Changes made after that reach the app through a refetch,
 * a restart or adding the trip again. Checks that something is absent often follow settle, since
 * otherwise the words might merely be late.
 */
import { changeStorefront, changeTrip } from '@backend/control';
import { deliverBag } from '@backend/extras/bags';
import { MEMBERS } from '@backend/fixtures/members';
import type { Flight } from '@backend/fixtures/parts';
import { ana } from '@backend/fixtures/travellers';
import { buildTrip } from '@backend/fixtures/trips';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { act, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { bagsCodeOrder } from '@/core/reservation/bagCodes';
import { removeAllTrips } from '@/reservation/data/removing/removeTrips';
import { FLIGHT_STATUS_KEY } from '@/reservation/data/reservationCache';
import type { FlightStatusBySegment } from '@/reservation/model/record';
import { REFUNDED_COUPON } from '@/reservation/model/vocabulary';
import { renderApp, restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { holdAnswers } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { LUIS, logIn, logOut } from '@/testing/member';
import { press } from '@/testing/press';
import { addTrip, openTrip } from '@/testing/trips';

// Each test starts the app anew, some of them twice, which needs far more than Jest's usual five
// seconds.
jest.setTimeout(90_000);

const link = (name: string) => press(name, 'link');
/**
 * The trip that the reservation flow holds, which may differ from the one that Home shows.
 */
const tripInHand = () => store.getState().reserveFlow.currentPnrCode;

test('Home speaks of the nearest trip and acts on it, whichever was opened last', async () => {
  changeTrip({ code: 'CKIN02', gate: '12' }, backend.world);
  await renderApp();
  for (const code of ['CKIN02', 'RTOK01']) await addTrip(code);
  openTrip('RTOK01');
  expect(await screen.findByText('Tomorrow you fly to Cancún')).toBeTruthy();

  expect(await screen.findByText('Your gate is 12')).toBeTruthy();
  await press('Close');
  await settle();
  expect(screen.queryByText('Your gate is 12')).toBeNull();

  // Closing the alert counted for gate 12 alone. A new gate is news again, and its words say "now"
  // because an earlier gate was known.
  changeTrip({ code: 'CKIN02', gate: '14' }, backend.world);
  await queryClient.refetchQueries();
  expect(await screen.findByText('Your gate is now 14')).toBeTruthy();
  // Telling news about CKIN02 must leave the flow on RTOK01, the trip opened last; only the press
  // on Details moves it.
  expect(tripInHand()).toBe('RTOK01');
  await link('Details');
  expect(tripInHand()).toBe('CKIN02');
});

test('a gate that the trip has left is no news any more, also while the live status can’t be had', async () => {
  changeTrip({ code: 'CKIN02', gate: '12' }, backend.world);
  await renderApp();
  await addTrip('CKIN02');
  expect(await screen.findByText('Your gate is 12')).toBeTruthy();
  changeTrip({ code: 'CKIN02', gate: '14' }, backend.world);
  backend.next('flightStatus', { drop: true, times: 99 });
  // The cached status is dated back by 2 × 60 × 60,000 = 7,200,000 ms, two hours. The refetch
  // can't replace it, as the service drops its answers, so the old gate has to go without a newer
  // status.
  const toldAt = Date.now() - 2 * 60 * 60_000;
  // Only toldAt changes in each status. A query without data gives an empty record instead of
  // throwing.
  const age = (statuses?: FlightStatusBySegment) =>
    Object.fromEntries(Object.entries(statuses ?? {}).map(([code, status]) => [code, { ...status, toldAt }]));
  act(() => void queryClient.setQueriesData({ queryKey: [FLIGHT_STATUS_KEY] }, age));
  await act(() => queryClient.refetchQueries());
  await waitFor(() => expect(screen.queryByText('Your gate is 12')).toBeNull());
});

test.each([
  ['was taken back', 'N/A'],
  ['a bus takes the place of', '-R-'],
])('a gate that %s is no news any more', async (_case, gate) => {
  changeTrip({ code: 'CKIN02', gate: '12' }, backend.world);
  await renderApp();
  await addTrip('CKIN02');
  expect(await screen.findByText('Your gate is 12')).toBeTruthy();
  changeTrip({ code: 'CKIN02', gate }, backend.world);
  await act(() => queryClient.refetchQueries());
  await settle();
  // The pattern is wider than the words for gate 12, so that it also catches the new value shown
  // as if it were a gate, such as "Your gate is N/A".
  expect(screen.queryByText(/^Your gate is/)).toBeNull();
});

test('nobody is sent to the gate of a canceled flight', async () => {
  // The gate is set together with the cancellation: it is known, and must be held back.
  changeTrip({ code: 'CKIN02', gate: '12', isCancelled: true }, backend.world);
  await renderApp();
  await addTrip('CKIN02');
  expect(await screen.findByText('Your flight is canceled')).toBeTruthy();
  await settle();
  expect(screen.queryByText('Your gate is 12')).toBeNull();
});

test('a return flight that is canceled is not shown as if it were flown', async () => {
  changeTrip({ code: 'RTOK01', flight: 2, isCancelled: true }, backend.world);
  await renderApp();
  await addTrip('RTOK01');
  expect(await screen.findByText('Your return flight')).toBeTruthy();
  // The word may stand in several places, and findByText would fail on the second.
  expect((await screen.findAllByText('Canceled')).length).toBeGreaterThan(0);
});

test('a later trip tells what it still needs, and who still flies', async () => {
  changeReservation('BAGS15', backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger, index) => {
      const { ticketInfo } = passenger;
      // The second passenger stays in the record but has every coupon refunded. So two are listed
      // and one flies, and a count of the list alone would give the wrong number.
      const coupons = ticketInfo.coupons.map((coupon) => ({ ...coupon, couponStatus: REFUNDED_COUPON }));
      return index === 1 ? { ...passenger, ticketInfo: { ...ticketInfo, coupons } } : passenger;
    }),
  }));
  await renderApp();
  for (const code of ['CKIN02', 'HOLD03', 'BAGS15']) await addTrip(code);
  expect(await screen.findByText('Payment pending')).toBeTruthy();
  expect(screen.getAllByText(/\b1 passenger\W+Basic/).length).toBeGreaterThan(0);
  expect(screen.queryByText(/2 passengers\W+Basic/)).toBeNull();
});

test('who was put on another flight may choose another until that leaves', async () => {
  changeTrip({ code: 'CKIN02', isReplaced: true }, backend.world);
  await renderApp();
  await addTrip('CKIN02');
  // The \s also matches a non-breaking space, which a plain space in the pattern would miss, and
  // \b keeps 47 from matching a longer number.
  expect(screen.queryAllByText(/ZQ\s47\b/)).toEqual([]);
  await press('See my options');
  await waitFor(() => expect(tripInHand()).toBe('CKIN02'));
});

test('who has lost a connection finds help for it, and of the way home reads which flight is meant', async () => {
  // Minutes count from now, and negative ones lie in the past. The first flight left at -270 and
  // takes 200, so it was due at -70; the connection leaves at -20.
  const legs: Flight[][] = [
    [
      { from: 'TIJ', to: 'MEX', number: '0188', inMinutes: -270, minutes: 200 },
      { from: 'MEX', to: 'CUN', number: '0548', inMinutes: -20, minutes: 150 },
    ],
    [{ from: 'CUN', to: 'MEX', number: '0549', inMinutes: 2 * 24 * 60, minutes: 150 }],
  ];
  changeReservation('CONX21', backend.world, () =>
    buildTrip('CONX21', { legs, travellers: [ana] }, Date.now()),
  );
  // Flights are numbered from one across the legs, so 3 is the way home. Sixty minutes late, the
  // first lands at -10, ten minutes after the connection has left.
  changeTrip({ code: 'CONX21', flight: 1, delay: 60 }, backend.world);
  changeTrip({ code: 'CONX21', flight: 3, delay: 90 }, backend.world);
  await renderApp();
  await addTrip('CONX21');
  expect(await screen.findByText('There isn’t enough time for your connection')).toBeTruthy();
  expect(await screen.findByRole('button', { name: 'Contact us' })).toBeTruthy();
  expect(await screen.findByText(/CUN.*MEX/)).toBeTruthy();
});

test('another bag is suggested as long as somebody may check one', async () => {
  const legCode = reservationOf('BAGS15', backend.world)?.bookedLegCollection[0]?.legCode ?? '';
  // Gives one passenger every code of extraBags on the first leg. The suggestion has to survive
  // this for the first passenger, as the second may still check a bag, and goes once both have
  // them all.
  const buySeven = (passengerNameNumber: string) =>
    bagsCodeOrder.extraBags.map((code) =>
      deliverBag('BAGS15', backend.world, { code, legCode, passengerNameNumber }),
    );
  buySeven('01.01');
  await renderApp();
  await addTrip('BAGS15');
  expect(await screen.findByText('Take one more bag')).toBeTruthy();
  buySeven('02.01');
  await addTrip('BAGS15');
  await waitFor(() => expect(screen.queryByText('Take one more bag')).toBeNull());
});

test('with every answer of the content service missing or nonsense, the trip stands', async () => {
  await renderApp();
  await addTrip('CKIN02');
  // The body is valid JSON of a wrong shape under status 200, so it passes as a success and the
  // readers themselves must cope with it. Flight status is spared.
  for (const service of backend.services)
    if (service !== 'flightStatus')
      backend.next(service, { status: 200, body: '[{"promo":null},7]', times: 99 });
  await queryClient.refetchQueries();
  await settle();
  expect(await screen.findByText('Tomorrow you fly to Cancún')).toBeTruthy();
  await press('Check in');
  expect(tripInHand()).toBe('CKIN02');
  expect(screen.queryByText('Something went wrong on our side')).toBeNull();
});

test('a press that waits for its answer can be called off, and opens its screen on the answer', async () => {
  await renderApp();
  await logIn(MEMBERS.PEDRO.accountNumber);
  // The answer is held back until release is called, so Cancel falls in the wait and the late
  // answer must open nothing.
  const release = holdAnswers('otp');
  await link('Send me a code');
  await press('Cancel');
  await act(release);
  await settle();
  expect(screen.queryByText('Check your email')).toBeNull();

  await link('Send me a code');
  expect(await screen.findByText('Check your email')).toBeTruthy();
  // Calling off does not take back the first request, and the second press sends its own.
  expect(backend.calls('otp')).toHaveLength(2);
});

test('a member whose trips can’t be asked for is not told to add them, but to try again', async () => {
  await renderApp();
  // Without a number of times, unlike the 99 used elsewhere, so that the press to try again can
  // get its answer.
  for (const service of ['savedTrips', 'reservationsOfMember']) backend.next(service, { drop: true });
  await logIn(MEMBERS.ANA.accountNumber);
  await press(/We couldn’t load your trips/);
  expect(await screen.findByText('Tomorrow you fly to Cancún')).toBeTruthy();
});

test.each([
  ['EVA', 'Make your account safer'],
  ['PEDRO', 'Verify your email'],
  ['G', null],
] as const)('what %s has to mend about the account is told once', async (name, alert) => {
  await renderApp();
  expect(await screen.findByText('Where to next?')).toBeTruthy();
  await logIn(MEMBERS[name].accountNumber);
  await settle();
  expect(await screen.findByRole('button', { name: 'Search flights' })).toBeTruthy();
  // With nothing to mend, the missing Close button shows that no alert is up; the other cases
  // close theirs with that button.
  if (!alert) {
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
    return;
  }
  expect(await screen.findByText(alert)).toBeTruthy();
  await press('Close');
  await waitFor(() => expect(screen.queryByText(alert)).toBeNull());
});

test('the next start has the offer at once, its price only when that is known, and a guest has neither', async () => {
  await renderApp();
  await logIn(LUIS);
  expect(await screen.findByText('$1,899 MXN')).toBeTruthy();
  // Stands in until the app is closed, when the real release takes its place. The answers are held
  // before the new start can ask, so the offer seen first comes from what the last run kept.
  let release = async () => undefined as unknown;
  await restart({
    whileClosed: () => {
      release = holdAnswers('cmsPersoService');
    },
  });
  expect(await screen.findByRole('button', { name: 'Fly to Cancún' })).toBeTruthy();
  expect(screen.queryByText('$1,899 MXN')).toBeNull();
  await act(release);
  expect(await screen.findByText('$1,899 MXN')).toBeTruthy();
  await logOut();
  // Logging out has to clear the cached offer too, or the next guest could be shown a member's.
  expect(queryClient.getQueryData(['homeHero', 'en'])).toBeUndefined();
});

test('what the airline promotes outlasts a start that cannot ask for it', async () => {
  // With this switch off, the place goes to the general promotion, which is what is tested here.
  changeStorefront({ isPersoENactive: false }, backend.world);
  await renderApp();
  await logIn(LUIS);
  expect(await screen.findByText('Your next beach is closer')).toBeTruthy();
  // Enough failures to outlast retries, so the words can only come from what the first run kept.
  await restart({ whileClosed: () => backend.next('promotions', { status: 500, times: 99 }) });
  await settle();
  expect(await screen.findByText('Your next beach is closer')).toBeTruthy();
});

test('a gate that changed a moment ago shows at the next start', async () => {
  changeTrip({ code: 'CKIN02', gate: '12' }, backend.world);
  await renderApp();
  await addTrip('CKIN02');
  expect(await screen.findByText('Your gate is 12')).toBeTruthy();
  await settle();
  await restart({
    whileClosed: () => changeTrip({ code: 'CKIN02', gate: '14' }, backend.world),
  });
  // The word "now" proves more than a fresh answer: the app must have remembered gate 12 across
  // the restart to know that 14 is a change.
  expect(await screen.findByText('Your gate is now 14')).toBeTruthy();

  // The remembered gates belong to trips, so removing all trips must empty that store as well.
  await act(removeAllTrips);
  expect(store.getState().gateCacheSlice).toEqual({});
});
