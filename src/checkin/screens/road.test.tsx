/*
 * Walks the check-in screens against a simulated airline, from the passenger list through the
 * policy to the review. A test puts a trip on the device, bends what the backend will say, presses
 * what a traveller would press, and then reads the screen, the requests sent and the passes in the
 * query cache. The order matters: airlineSays and the change functions alter the backend's lasting
 * state, while backend.next prepares coming answers and has to stand before the press that asks
 * for them.
 */
import type { CheckinChange } from '@backend/checkin/state';
import { changeCheckin, changePassengers } from '@backend/checkin/state';
import { changeStorefront, changeTrip } from '@backend/control';
import type { FixtureCode } from '@backend/fixtures/trips';
import { changeReservation, lateness, reservationOf } from '@backend/reservations/reservations';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import { readReservation, reservationQuery } from '@/reservation/data/reservationCache';
import { flightStatusQuery } from '@/reservation/data/status/flightStatusQuery';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { setSelectedLegCode, setSelectedPassengers } from '@/reservation/store/reserveFlowSlice';
import { QualtricsFlow } from '@/telemetry/surveys/flows';
import { renderApp, restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { recordedAs } from '@/testing/vendors';
import { heldPasses } from '../boarding-pass/bar/useAllBoardingPasses';
import { CheckinStep } from '../models/CheckinStep';
import type { CheckinRecord } from '../models/checkinRecord';
import { useConfirmPassengers } from '../store/useConfirmPassengers';
import { addLuis, checkInElsewhere, rebookConnection } from '../testing';
import { road } from './road';

const ANA = 'Ana Sofia Garcia';
const LUIS = 'Luis Garcia';
const JORGE = 'Jorge Mendoza';
const SUCCESS = 'You’re checked in';

/**
 * Changes what the simulated airline holds until it is changed again, unlike backend.next.
 */
const airlineSays = (change: CheckinChange) => changeCheckin(change, backend.world);
/**
 * The code of the first leg; an unknown trip or one without legs gives an empty string.
 */
const legOf = (code: string): string =>
  reservationOf(code, backend.world)?.bookedLegCollection[0]?.legCode ?? '';

/**
 * Puts the trip on the device and selects its leg, but renders nothing, so a test can still change
 * the store before enter.
 */
async function hold(code: FixtureCode): Promise<void> {
  await addTrip(code);
  openTrip(code);
  act(() => void store.dispatch(setSelectedLegCode(legOf(code))));
}

/**
 * Loads the storefront beside the first screen, since here no surrounding app does it.
 */
function FirstStep() {
  useStorefront(true);
  return <road.PassengersView />;
}

/** Until the app waits for no answer any more. */
async function untilQuiet(): Promise<void> {
  // Settling first gives effects the chance to start their requests; otherwise the count could be
  // 0 before anything was asked. The second round lets the last answers reach the screen.
  await settle();
  await waitFor(() => expect(queryClient.isFetching() + queryClient.isMutating()).toBe(0));
  await settle();
}

async function enter() {
  const { navigation } = renderScreen(<FirstStep />, {
    route: 'PassengersToCKI',
    screens: {
      HazmatPolicy: road.HazmatPolicyView,
      CheckinReview: road.CheckinReview,
      // The pass screen is only a destination here: tests check the route's name, not its content.
      BoardingPassReview: () => null,
    },
  });
  await untilQuiet();
  return navigation;
}

async function open(code: FixtureCode) {
  await hold(code);
  return enter();
}

/**
 * Waits for quiet by default. While an answer is held back that would not come, so such tests pass
 * settle instead.
 */
async function press(text: string | RegExp, wait = untilQuiet): Promise<void> {
  fireEvent.press(await screen.findByText(text));
  await wait();
}

const box = (name: string) => screen.getByRole('checkbox', { name });

/**
 * Without names nobody is pressed and the ticks that already stand are used. A press toggles, so
 * naming somebody who is ticked would take them out.
 */
async function checkIn(...names: string[]): Promise<void> {
  for (const name of names) fireEvent.press(box(name));
  await press(/^Continue with/);
  await press('Accept and check in');
}

/**
 * Only settles, so that it also works while a check-in is still waiting for its answer.
 */
const back = async (navigation: Awaited<ReturnType<typeof enter>>) => {
  act(() => navigation.goBack());
  await settle();
};

/** Those of whom the app holds a pass for the first flight. */
const holders = (): string[] =>
  queryClient
    .getQueriesData<CheckinRecord>({ queryKey: ['confirmPassengers'] })
    .flatMap(([, record]) => new CheckinStep(record).passengers)
    .filter(({ checkinStatusBySegment }) => checkinStatusBySegment[0]?.boardingPass.qrCodeImage)
    .map(({ passengerNameNumber }) => passengerNameNumber);

/**
 * Counts from the reservation stored on the device, not from the backend, so it shows what the app
 * itself believes.
 */
const checkedInOnDevice = (pnr: string): number =>
  new FlightDetail(readReservation({ lastName: '', pnr })).getNumPaxesAlreadyCKIByLeg(legOf(pnr));

test('an adult checks in once, however often they come back, and goes on to the pass', async () => {
  // A survey that always passes makes the app display it, which leaves the entry that is checked
  // below.
  const restore = installVendor('survey', { evaluateIntercept: async () => ({ passed: true }) });
  const navigation = await open('CKIN02');
  screen.getByText('Ready to check in');
  await checkIn(ANA);
  screen.getByText(SUCCESS);
  screen.getByText('24A');
  expect(screen.queryByText(/airport counter/)).toBeNull();

  await press('View boarding pass');
  expect(navigation.getCurrentRoute()?.name).toBe('BoardingPassReview');
  await back(navigation);
  screen.getByText(SUCCESS);
  // One step back lands on the passenger list and not on the policy, because the review takes the
  // policy out of the history after a success.
  await back(navigation);
  screen.getByText('Already checked in');
  await press('Check-in complete');
  expect(navigation.getCurrentRoute()?.name).toBe('BoardingPassReview');
  // The review was opened, left and returned to, and still only one request went out.
  expect(backend.calls('docheckin')).toHaveLength(1);
  expect(holders()).toEqual(['01.01']);
  expect(backend.calls('contactability')).toMatchObject([
    { body: { pasoIdentificador: 'CKI', pnr: 'CKIN02' } },
  ]);
  expect(vendorLog.of('survey', 'displayIntercept').map(({ args }) => args)).toEqual([
    [QualtricsFlow.CKI_SUCCESS_CERT],
  ]);
  restore();
});

test('who was rebooked at a connection checks in for the flight that is left', async () => {
  rebookConnection('CONX21');
  await open('CONX21');
  screen.getByText(/^MEX to CUN · /);
  screen.getByText('Ready to check in');
  await checkIn(ANA);
  screen.getByText(SUCCESS);
  expect(screen.queryByText(/airport counter/)).toBeNull();
  const [flown, left] = reservationOf('CONX21', backend.world)?.bookedLegCollection[0]?.segments ?? [];
  // Only the flight still ahead has a pass; asking for the flown one as well would add a second
  // entry.
  expect(heldPasses(Date.now()).map(({ segment }) => segment?.segmentCode)).toEqual([left?.segmentCode]);
  // Number drops leading zeros, as in 0123 to 123, and the word boundary keeps a search for 12
  // from matching 123.
  expect(screen.queryByText(new RegExp(`ZQ ${Number(flown?.operatingFlightCode)}\\b`))).toBeNull();
});

test('a yes stays a yes when the trip can’t be fetched afterwards', async () => {
  await open('CKIN02');
  // With the reservation requests dropped, the count of 1 on the device has to come from the
  // check-in's own answer.
  backend.next('reservation', { drop: true, times: 9 });
  await checkIn(ANA);
  screen.getByText(SUCCESS);
  expect(checkedInOnDevice('CKIN02')).toBe(1);
});

underEachFault(
  'a check-in without a true answer is looked up, and sent again only by the traveller',
  { service: 'docheckin', writes: true },
  async ({ isHandled, mend, strike }) => {
    await open('CKIN02');
    strike();
    await checkIn(ANA);
    // Holds for each fault, whether handled or not: the app does not send a check-in again by
    // itself.
    expect(backend.calls('docheckin')).toHaveLength(1);
    // A fault counts as handled when the app reaches the success alone. Otherwise it must admit
    // that it does not know, hold no pass, and wait for the traveller's press.
    if (!isHandled) {
      screen.getByText('We couldn’t confirm your check-in');
      expect(holders()).toEqual([]);
      mend();
      await press('Try again');
    }
    screen.getByText(SUCCESS);
    expect(holders()).toEqual(['01.01']);
  },
);

// Both services are needed before anybody is judged, so the failure of either one hides the list
// of passengers and offers another try.
for (const service of ['eligibility', 'validateDocuments']) {
  underEachFault(
    `without ${service} nobody is called ready or refused`,
    { service },
    async ({ mend, strike }) => {
      strike();
      await open('CKIN02');
      expect(screen.queryByText(ANA)).toBeNull();
      mend();
      await press('Try again');
      screen.getByText('Ready to check in');
    },
  );
}

test('a warning that speaks of nobody refuses nobody, and can be asked again', async () => {
  // The answer has a warning but no passengers. Ana is listed all the same, only without a
  // verdict.
  backend.next('eligibility', { body: { warnings: [{ code: 'BUSY' }] } });
  await open('CKIN02');
  screen.getByText(ANA);
  expect(screen.queryByText('Ready to check in')).toBeNull();
  await press('Try again');
  screen.getByText('Ready to check in');
});

test.each([
  ['Not checkin queue', ['Your check-in is waiting in line', 'Your boarding pass comes next']],
  ['Something else', ['We couldn’t complete the check-in']],
])('a check-in refused with "%s" is no success, and can be tried again', async (errorMessage, texts) => {
  await open('CKIN02');
  // The status is 200, so the refusal has to be read from the warnings and not from a failed
  // request. It is prepared for one answer, which is why the second try succeeds.
  backend.next('docheckin', { status: 200, body: { warnings: [{ errorMessage }] } });
  await checkIn(ANA);
  for (const text of texts) screen.getByText(text);
  expect(screen.queryByText(SUCCESS)).toBeNull();
  expect(checkedInOnDevice('CKIN02')).toBe(0);
  await press('Try again');
  screen.getByText(SUCCESS);
});

// Jorge's documents fail, so 2 of the 3 chosen are checked in.
test('of three, the one who may not board is named; a refused second batch takes no pass away', async () => {
  const navigation = await open('GRUP26');
  await checkIn(ANA, LUIS, JORGE);
  screen.getByText('1 passenger needs to see an agent');
  screen.getByText(/travel documents of Jorge Mendoza/);
  screen.getByText(/^We checked in 2 of 3 passengers/);

  await back(navigation);
  expect(screen.getAllByText('Check-in complete')).toHaveLength(2);
  // Jorge is still ticked from the first batch, and this press takes him out, leaving Lucia alone
  // in the second.
  fireEvent.press(box(JORGE));
  backend.next('docheckin', { status: 200, body: { warnings: [{ errorMessage: 'No' }] } });
  await checkIn('Lucia Garcia');
  screen.getByText('We couldn’t complete the check-in');
  // The confirmation counts the chosen of the latest attempt only, so the two from before must not
  // turn Lucia's refusal into a success.
  expect(screen.queryByText(/We checked in|You’re checked in/)).toBeNull();
  expect(holders()).toEqual(['01.01', '02.01']);
});

test('who was refused from the start is counted and listed beside who may not board', async () => {
  // Luis is refused before anything is sent, so he can't be chosen and is added to those left by
  // the review.
  airlineSays({ code: 'GRUP26', passenger: '02.01', reason: 'visit_counter' });
  await open('GRUP26');
  await checkIn(ANA, JORGE);
  screen.getByText('2 passengers need to see an agent');
  // Jorge comes first because those who were chosen are listed before those refused from the
  // start.
  screen.getByText(/travel documents of Jorge Mendoza, Luis Garcia/);
  // The total of 3 is the 2 chosen plus Luis; 1 of them is checked in.
  screen.getByText(/^We checked in 1 of 3 passengers/);
  for (const name of [ANA, JORGE, LUIS]) screen.getByText(name);
  expect(screen.getAllByText('Not checked in')).toHaveLength(2);
});

test('a second batch waits for a first one that is still under way', async () => {
  const navigation = await open('GRUP26');
  const release = holdAnswers('docheckin');
  // Settles instead of waiting for quiet, because the held answer keeps a request open.
  const send = async (name: string) => {
    fireEvent.press(box(name));
    await press(/^Continue with/, settle);
    await press('Accept and check in', settle);
    await settle();
  };
  await send(ANA);
  // A link opens check-in once more.
  act(() => navigation.dispatch(StackActions.push('PassengersToCKI')));
  await settle();
  await send(LUIS);
  // Luis has been accepted too, yet only Ana's request is out. His follows without another press
  // once hers is answered.
  expect(backend.calls('docheckin')).toHaveLength(1);
  await release();
  await screen.findByText(SUCCESS);
  expect(holders()).toEqual(['01.01', '02.01']);
});

test.each([
  ['its answer', () => undefined],
  ['its answer, although the trip goes from the device', () => removeTripFromDevice('CKIN02')],
])('a check-in under way can’t be left before %s', async (_what, interfere) => {
  // Going back must do nothing while the request is open. In the second case the trip is removed
  // in the meantime, and the review goes on with the leg it was opened with, so the result is
  // still told.
  const navigation = await open('CKIN02');
  const release = holdAnswers('docheckin');
  fireEvent.press(box(ANA));
  await press(/^Continue with/, settle);
  await press('Accept and check in', settle);
  await back(navigation);
  expect(navigation.getCurrentRoute()?.name).toBe('CheckinReview');
  await act(async () => void (await interfere()));
  await release();
  await screen.findByText(SUCCESS);
  await back(navigation);
  expect(navigation.getCurrentRoute()?.name).toBe('PassengersToCKI');
});

test('only who is eligible and complete can be ticked, up to the limit of a group', async () => {
  // A limit of 1 is already used up by Ana, so Jorge's press below only brings the message.
  changeStorefront({ groupsCheckIn: 1 }, backend.world);
  airlineSays({ code: 'GRUP26', passenger: '02.01', reason: 'error_seats_exceed' });
  airlineSays({ code: 'GRUP26', passenger: '03.01', reason: '' });
  airlineSays({ code: 'GRUP26', passenger: '04.01', missing: ['VISA_US', 'EMAIL'] });
  await hold('GRUP26');
  // Two of the three preselected can't check in: 02.01 has no seat and 04.01 lacks two details.
  // Only 01.01 may remain in the store.
  act(() => void store.dispatch(setSelectedPassengers(['02.01', '04.01', '01.01'])));
  await enter();
  screen.getByText(/^There are no seats left/);
  screen.getByText(/^Check-in isn’t available in the app/);
  screen.getByText('2 details missing');
  expect(screen.queryByRole('checkbox', { name: LUIS })).toBeNull();
  expect(box('Diego Garcia')).toBeDisabled();

  fireEvent.press(box(JORGE));
  screen.getByText(/^You can check in up to 1/);
  expect(store.getState().reserveFlow.currentPassengers).toEqual(['01.01']);
});

test('whose details have just been completed are ticked, and nobody else', async () => {
  for (const passenger of ['02.01', '04.01'])
    airlineSays({ code: 'GRUP26', passenger, missing: ['VISA_US'] });
  await open('GRUP26');
  expect(screen.getAllByText('1 detail missing')).toHaveLength(2);
  // Both become complete between two fetches, which is the change that ticks them. Ana and Jorge
  // were complete all along and stay unticked.
  airlineSays({ code: 'GRUP26', passenger: '02.01', missing: [] });
  airlineSays({ code: 'GRUP26', passenger: '04.01', missing: [] });
  await act(() => queryClient.refetchQueries({ type: 'active' }));
  await untilQuiet();
  const names = [ANA, LUIS, JORGE, 'Diego Garcia'];
  const ticked = names.filter((name) => box(name).props.accessibilityState?.checked);
  // The count of 2 together with Diego's name and the button's text shows that the ticks and the
  // selection agree.
  expect(ticked).toHaveLength(2);
  expect(ticked).toContain('Diego Garcia');
  screen.getByText('Continue with 2 passengers');
});

test('the ticks of one trip are not those of the next', async () => {
  await open('GRUP26');
  fireEvent.press(box(ANA));
  screen.unmount();
  await open('CKIN02');
  // Ana has the number 01.01 in both trips, so a selection kept by number alone would carry over.
  expect(box(ANA)).not.toBeChecked();
});

test('an adult owes what their infant lacks, and checks it in too', async () => {
  // 02.01 is the infant. What it lacks is shown as the adult's missing detail, since the infant
  // has no tick of its own.
  airlineSays({ code: 'INFT31', passenger: '02.01', missing: ['GENDER'] });
  await open('INFT31');
  screen.getByText('With infant Emilia Garcia');
  screen.getByText('1 detail missing');
  screen.unmount();

  airlineSays({ code: 'INFT31', missing: [] });
  await enter();
  await checkIn(ANA);
  // Only Ana was pressed, but the request covered the infant too, and both hold a pass.
  expect(holders()).toEqual(['01.01', '02.01']);
});

test('an infant who may not check in keeps the adult from it too', async () => {
  // The refusal concerns the infant alone, yet Ana loses her checkbox.
  airlineSays({ code: 'INFT31', passenger: '02.01', reason: 'visit_counter' });
  await open('INFT31');
  await screen.findByText(/We need to see your travel documents/);
  expect(screen.queryByText('Ready to check in')).toBeNull();
  expect(screen.queryAllByRole('checkbox', { name: ANA })).toEqual([]);
});

test('of whom the airline has not spoken nothing is claimed', async () => {
  // The answer speaks of 01.01 only. The others must appear as not confirmed, which is different
  // from refused, until a full answer comes.
  const eligibilities = [{ legCode: legOf('GRUP26'), checkInAllowed: true, segments: [] }];
  backend.next('eligibility', { body: { passengers: [{ passengerNameNumber: '01.01', eligibilities }] } });
  await open('GRUP26');
  screen.getByText('Not confirmed yet');
  expect(screen.queryByText('Can’t check in here')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await untilQuiet();
  expect(screen.queryByText('Not confirmed yet')).toBeNull();
  box(LUIS);
});

test('who is checked in without a pass is sent to the counter for it', async () => {
  // The check-in itself succeeds and only the pass is lacking, so the screen offers the counter
  // and no button to open a pass.
  airlineSays({ code: 'CKIN02', hasPass: false });
  await open('CKIN02');
  await checkIn(ANA);
  screen.getByText('Pick up your boarding pass at the airport counter.');
  expect(screen.queryByText('View boarding pass')).toBeNull();
});

test('so is the one of a group who has none', async () => {
  airlineSays({ code: 'GRUP26', passenger: '02.01', hasPass: false });
  await open('GRUP26');
  await checkIn(ANA, LUIS);
  screen.getByText('Pick up your boarding pass at the airport counter.');
  // Ana's pass keeps the button, although Luis is sent to the counter.
  screen.getByText('View boarding pass');
});

// The first flight decides. If flight 2 fails, 2 minus 1 gives 1 of 2 flights; if flight 1 fails,
// the whole attempt counts as a failure.
test.each([
  [2, 'You’re checked in for 1 of 2 flights', 'MEX – ORD'],
  [1, 'We couldn’t complete the check-in', 'GDL – MEX'],
])('flight %i of two fails, and is named from then on', async (refusedFlight, heading, flight) => {
  // Off standby, both flights are due at once, so a missing one is a failure and not a turn that
  // is still to come.
  changeReservation('STBY11', backend.world, (record) => ({ ...record, isStandBy: false }));
  airlineSays({ code: 'STBY11', refusedFlight });
  await open('STBY11');
  await checkIn('Diego Garcia');
  screen.getByText(heading);
  screen.getByText(`Not checked in for ${flight}`);
  screen.unmount();

  // The list opened afresh has to name the flight as well, and not only the review of the attempt.
  await enter();
  screen.getByText(`Not checked in for ${flight}`);
  expect(screen.queryByText('Check-in complete')).toBeNull();
});

test('who lacks a flight that their companion has is not called checked in', async () => {
  changeReservation('STBY11', backend.world, (record) => ({ ...record, isStandBy: false }));
  addLuis('STBY11');
  airlineSays({ code: 'STBY11', passenger: '02.01', refusedFlight: 2 });
  await open('STBY11');
  await checkIn('Diego Garcia', LUIS);
  // Diego has both flights and Luis only the first. Only those without a missing flight are
  // counted, hence 1 of 2.
  screen.getByText(/^We checked in 1 of 2 passengers/);
  screen.getByText('Not checked in for MEX – ORD');
});

test('who gives up one flight’s check-in for a better seat checks in for that one again', async () => {
  changeReservation('STBY11', backend.world, (record) => ({ ...record, isStandBy: false }));
  const [, second = ''] =
    reservationOf('STBY11', backend.world)?.bookedLegCollection[0]?.segments.map(
      (each) => each.segmentCode,
    ) ?? [];
  await checkInElsewhere('STBY11');
  // Everything was checked in, and then the coupon of the second flight is set back to OK, which
  // leaves just that one open.
  changePassengers('STBY11', backend.world, ({ ticketInfo }) => ({
    ticketInfo: {
      ...ticketInfo,
      coupons: ticketInfo.coupons.map((coupon) =>
        coupon.segmentCode === second ? { ...coupon, couponStatus: 'OK' } : coupon,
      ),
    },
  }));
  await open('STBY11');
  screen.getByText('Not checked in for MEX – ORD');
  expect(screen.queryByText(/counter/)).toBeNull();
  await checkIn('Diego Garcia');
  screen.getByText(SUCCESS);
  // An array in toMatchObject must have the same length, so this fails if the first flight is sent
  // along.
  expect(backend.calls('docheckin').at(-1)?.body).toMatchObject({
    bookedLegCollection: [{ segments: [{ segmentCode: second }] }],
  });
});

test('who is refused because the flight was canceled meanwhile is told so, and not to try again', async () => {
  await open('CKIN02');
  // The cancellation comes after the list was loaded, so the passenger could still be chosen and
  // the refusal appears only on sending.
  changeTrip({ code: 'CKIN02', isCancelled: true }, backend.world);
  await checkIn(ANA);
  await screen.findByText(/^This flight is canceled/);
  expect(screen.queryByText(/Try again/)).toBeNull();
});

test('a delay that comes up in the middle is on the confirmation', async () => {
  await open('CKIN02');
  // Puts the status without a delay in the cache first. The later time can then only show if the
  // status is fetched again after the check-in.
  await queryClient.fetchQuery(flightStatusQuery(new FlightDetail(reservationOf('CKIN02', backend.world))));
  fireEvent.press(box(ANA));
  await press(/^Continue with/);
  changeTrip({ code: 'CKIN02', delay: 95 }, backend.world);
  await press('Accept and check in');
  // A delay of 95 minutes moves 10:00 to 11:35.
  await screen.findByText('11:35');
});

test('a check-in that only the reservation shows is one, whatever was refused before', async () => {
  await open('CKIN02');
  backend.next('docheckin', { status: 200, body: { warnings: [{ errorMessage: 'Not checkin queue' }] } });
  await checkIn(ANA);
  // The backend carries out this check-in but its answer is lost, and the pass can't be fetched
  // either. Only the reservation is left to prove the success.
  backend.next('docheckin', { dropAfter: true });
  backend.next('getBoardingPass', { drop: true });
  await press('Try again');
  screen.getByText(SUCCESS);
  screen.getByText('View boarding pass');
  // The queue warning of the first try is still held and must not show, and a pass not yet fetched
  // must not be taken for one that has to be collected.
  expect(screen.queryByText(/Try again|comes next|airport counter/)).toBeNull();
});

test('the pass of a check-in that the airline took back does not make a refusal a success', async () => {
  const before = reservationOf('CKIN02', backend.world);
  await open('CKIN02');
  await checkIn(ANA);
  screen.unmount();
  // Puts the reservation back as it was before the check-in, while the device still holds the
  // pass.
  changeReservation('CKIN02', backend.world, (record) => before ?? record);
  await open('CKIN02');
  backend.next('docheckin', { status: 200, body: { warnings: [{ errorMessage: 'No' }] } });
  // No name is given because Ana is still ticked from the first round.
  await checkIn();
  screen.getByText('We couldn’t complete the check-in');
});

test('an infant that is left behind is named', async () => {
  await open('INFT31');
  // Checks in the adult alone and keeps the airline's answer, which is then replayed for the
  // request of both. The infant is thus missing from it.
  const { answer } = await checkInElsewhere('INFT31', ['01.01']);
  backend.next('docheckin', { status: 200, body: answer });
  await checkIn(ANA);
  screen.getByText(/^We checked in 1 of 2 passengers/);
  screen.getByText('Emilia Garcia');
  screen.getByText('Not checked in');
});

test('on standby the refusal of the second flight is not covered by the first', async () => {
  await open('STBY11');
  await checkIn('Diego Garcia');
  screen.getByText('You’re checked in for 1 of 2 flights');
  screen.getByText('STB');
  screen.unmount();

  backend.world.setClock(40);
  // A staleTime of 0 makes fetchQuery ask the backend instead of returning the stored reservation,
  // so the app sees the trip as of the new clock.
  await act(() =>
    queryClient.fetchQuery({ ...reservationQuery({ lastName: 'GARCIA', pnr: 'STBY11' }), staleTime: 0 }),
  );
  airlineSays({ code: 'STBY11', refusedFlight: 2 });
  await enter();
  // The refused passenger is still ticked.
  await checkIn();
  screen.getByText('We couldn’t complete the check-in');
  // The pass of the first flight is still held, yet the attempt was about the second, and that one
  // decides.
  expect(holders()).toEqual(['01.01']);
});

test('monitoring follows each passenger, and learns neither a pass nor a passport', async () => {
  await open('GRUP26');
  await checkIn(ANA, JORGE);
  // The whole log is turned into text, so a forbidden value is found at whatever depth it lies.
  expect(JSON.stringify(vendorLog.of('monitoring', 'recordCustomEvent'))).not.toMatch(
    /iVBOR|wallet\.example|G2468135/,
  );
  expect(recordedAs('docheckin')).toHaveLength(1);
  // The array match also fixes number and order: one event for each chosen passenger, with the
  // refused one told apart by document status.
  expect(recordedAs('funnelCheckin').filter((event) => Object(event).service === 'docheckin')).toMatchObject([
    { passengerNameNumber: '01.01', checkinStatus: true, isElegibleCKI: true, timaticStatus: 'OK TO BOARD' },
    { passengerNameNumber: '05.01', checkinStatus: false, timaticStatus: 'NOT OK TO BOARD' },
  ]);
  // Both adults count in one event, and its type names both results because one succeeded and one
  // did not.
  expect(vendorLog.of('analytics', 'logEvent').map(({ args }) => args)).toContainEqual([
    'journey_success',
    expect.objectContaining({ adults: 2, pnr: 'GRUP26', success_type: 'Success|Unsuccess' }),
  ]);
});

describe('the passes on the device', () => {
  const reprint = async () => {
    const hook = renderAppHook(() =>
      useConfirmPassengers({ currentLegCode: legOf('CKIN02'), isReprintBP: true }),
    );
    await untilQuiet();
    return hook.result;
  };

  // Each test starts with one pass held and no screen mounted, so what it finds comes from the
  // cache and not from a running check-in.
  beforeEach(async () => {
    await open('CKIN02');
    await checkIn(ANA);
    screen.unmount();
  });

  underEachFault(
    'outlast a changed flight and a failed reprint',
    { service: 'getBoardingPass' },
    async ({ mend, strike }) => {
      changeReservation('CKIN02', backend.world, (record) => ({
        ...record,
        bookedLegCollection: record.bookedLegCollection.map((leg) => ({
          ...leg,
          segments: leg.segments.map((segment) => ({ ...segment, bookingClass: 'M' })),
        })),
      }));
      // Brings the device's reservation up to the new booking class, while the held passes still
      // carry the old one.
      await addTrip('CKIN02');
      // Refers to result before its declaration, which works because the function is first called
      // after that line has run.
      const bookingClass = () =>
        result.current.confirmPassengersUIModel.selectedLeg.segments[0]?.bookingClass;
      strike();
      const result = await reprint();
      // A failed reprint reports its error and leaves the old record whole: class Y and the pass.
      // Only a successful one brings M.
      expect([result.current.isErrorReprint, bookingClass(), holders()]).toEqual([true, 'Y', ['01.01']]);
      mend();
      await act(() => result.current.reprint());
      await settle();
      expect([bookingClass(), holders()]).toEqual(['M', ['01.01']]);
    },
  );

  test('are there after a restart, and go with their trip', async () => {
    await renderApp();
    // With pass requests dropped, the pass found after the restart can only have been stored on
    // the device.
    backend.next('getBoardingPass', { drop: true, times: 9 });
    await restart();
    expect(holders()).toEqual(['01.01']);
    await act(() => removeTripFromDevice('CKIN02'));
    // The second restart shows that the pass was removed from storage too, and not just from
    // memory.
    await restart();
    expect(holders()).toEqual([]);
  });
});

test('who has checked in stays so, also after a restart, while the trip still shows it as it was before', async () => {
  // Makes the backend's reservation lag behind, so that it goes on showing Ana as not checked in.
  backend.world.of(lateness).seconds = 600;
  await renderApp();
  await open('CKIN02');
  await checkIn(ANA);
  screen.getByText(SUCCESS);
  expect(checkedInOnDevice('CKIN02')).toBe(1);
  await restart();
  // Waits for at least a third reservation request, so that an outdated answer has had its chance
  // to overwrite the check-in before the last count.
  await waitFor(() => expect(backend.calls('reservation').length).toBeGreaterThan(2));
  await untilQuiet();
  expect(checkedInOnDevice('CKIN02')).toBe(1);
});
