/*
 * Tests the buttons of a leg on two levels. The pure decisions get made-up facts, built from
 * defaults and the changes of each case. The other tests render components or the whole app
 * against a simulated backend, and follow a press or a link to the texts and the screen it should
 * reach. Their order of steps matters: what is changed on the backend before a trip is opened
 * belongs to the first load, while a later change has to reach the app through a new request.
 */
import { changeCheckin, changePassengers } from '@backend/checkin/state';
import { changeStorefront, changeTrip } from '@backend/control';
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { changeReservation } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { queryClient } from '@/core/cache/queryClient';
import { formatDateReravoZoz } from '@/core/dates/tripLabels';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { getDomainFromURL } from '@/core/text/addresses';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { NOW } from '@/reservation/model/testing';
import { renderApp } from '@/testing/app';
import { backend } from '@/testing/backend';
import { openLink } from '@/testing/device';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { heldResults } from '../boarding-pass/bar/heldResults';
import PersistBoardingPass from '../boarding-pass/bar/PersistBoardingPass';
import { useSeamlessCKIErrors } from '../seamless/useSeamlessCKIErrors';
import { addLuis, checkInElsewhere, press, rebookConnection, startOnTrip } from '../testing';
import type { ButtonFacts } from './buttonDecision';
import { getCKIButtonText, handleShowingButtons } from './buttonDecision';
import { CheckinButtons } from './CheckinButtons';
import { UntilToCKI } from './UntilToCKI';

/**
 * Undefined while there is no root navigation, which the comparisons below simply take as a
 * mismatch.
 */
const shownScreen = () => rootNavigation()?.currentScreen();

/**
 * The defaults describe a leg with check-in open, passes available, one passenger waiting and
 * nobody checked in. The changes are spread last so that they win, and only at the top level: a
 * new `currentFlight` has to bring both of its functions.
 */
const facts = (changes: Partial<ButtonFacts> = {}): ButtonFacts => ({
  now: 0,
  currentFlight: { isCKIBySegment: () => false, showUntilToCKIButtonByLeg: () => false },
  isCheckinAvailable: true,
  isBPAvailable: true,
  isCancelledIrops: false,
  paxesIdsWithCheckinByLeg: [],
  areAllPaxesIneligibleBPForSameReason: false,
  verifyingCheckin: false,
  getPaxIdsWithoutCheckinByLeg: () => ['02.01'],
  handleCKIBySegment: () => ({
    isCKINByLeg: true,
    segmentsCodeReadyForCKIN: ['A'],
    segmentsNameReadyForCKIN: 'GDL-ORD',
  }),
  ...changes,
});

/**
 * A trip by flight has to say so twice: `isCKIBySegment` steers the flags, `isCKINByLeg` the
 * label. Called without codes it means that no flight is ready, and the default passenger 02.01,
 * though still waiting, is then not asked about.
 */
const byFlight = (...codes: string[]): Partial<ButtonFacts> => ({
  currentFlight: { isCKIBySegment: () => true, showUntilToCKIButtonByLeg: () => true },
  handleCKIBySegment: () => ({
    isCKINByLeg: false,
    segmentsCodeReadyForCKIN: codes,
    segmentsNameReadyForCKIN: 'GDL-MEX',
  }),
});

const oneIsIn = { paxesIdsWithCheckinByLeg: ['01.01'] };

// The cancelled case has a ready flight and a countdown on purpose: both would show, were it not
// for the cancellation, and only the pass is left.
test.each<[string, Partial<ButtonFacts>, string[]]>([
  ['some are checked in', oneIsIn, ['showCKIButton', 'showBoardingPassButton', 'showSomeButton']],
  [
    'it is cancelled',
    { ...oneIsIn, ...byFlight('A'), isCancelledIrops: true },
    ['showBoardingPassButton', 'showSomeButton'],
  ],
  [
    'all are refused a pass',
    { ...oneIsIn, areAllPaxesIneligibleBPForSameReason: true },
    ['showCKIButton', 'showButtonIneligibleBP', 'showButtonWithIneligibleBP', 'showSomeButton'],
  ],
  ['none of its flights is ready', byFlight(), ['showButtonUntilToCKI', 'showSomeButton']],
  ['check-in has closed', { isCheckinAvailable: false }, []],
])('the buttons of a leg when %s', (_case, changes, shown) => {
  const decision = handleShowingButtons({ legCode: 'LEG', checkinStatus: facts(changes) });
  // Compares the names in the order in which `handleShowingButtons` returns its flags, so moving a
  // flag there means moving it in the lists above.
  expect(Object.entries(decision).flatMap(([name, isShown]) => (isShown ? name : []))).toEqual(shown);
});

// Rows that set two conditions at once pin the precedence: a flight label beats the confirmation
// of a disruption, and verifying beats the flight label.
test.each<[Partial<ButtonFacts>, boolean, unknown]>([
  [{}, false, ['CKI_CHECKINHUB_CHECK_IN', {}]],
  [
    { getPaxIdsWithoutCheckinByLeg: () => ['1', '2', '3'] },
    false,
    ['CKI_CHECKINHUB_CONTINUE_CKI', { paxLength: 3 }],
  ],
  [{}, true, ['IROPS_CONFIRMATION_CKIN_BUTTON', {}]],
  [byFlight('A'), true, ['CKI_BUTTON_FOR_FLIGHT', { segments: 'GDL-MEX' }]],
  [byFlight('A', 'B'), false, ['CKI_BUTTON_FOR_FLIGHTS', { segments: 'GDL-MEX' }]],
  [{ ...byFlight('A'), verifyingCheckin: true }, false, ['CKI_CHECK_IN_VERIFYING', {}]],
])('what the check-in button says, case %#', (changes, confirmationIrops, label) => {
  expect(getCKIButtonText({ confirmationIrops, legCode: 'LEG', checkinStatus: facts(changes) })).toEqual(
    label,
  );
});

test('the button to the passes names the day of the next flight, not that of the one flown', async () => {
  rebookConnection('CONX21');
  const { legCode, trip } = await checkInElsewhere('CONX21');
  await addTrip('CONX21');
  renderScreen(<CheckinButtons lastName="GARCIA" legCode={legCode} reservationCode="CONX21" />);
  // The expected day is read from the last segment of the leg, the flight that the route MEX – CUN
  // on the button stands for.
  const day = formatDateReravoZoz(trip.legCollection[0]?.getLastSegment()?.departureDateTime);
  expect(await screen.findByText(`MEX – CUN · ${day}`)).toBeTruthy();

  // Home shows this one until the first is loaded.
  const room = <Text>Room</Text>;
  renderScreen(<PersistBoardingPass instead={{ legCode, reservationCode: 'CONX21', room }} />);
  expect(await screen.findByText(`MEX – CUN · ${day}`)).toBeTruthy();
});

test('a check-in begun on Home leads back to the trip', async () => {
  await renderApp();
  await addTrip('CKIN02');
  await settle();
  await press(/^Check in/);
  await press('Continue with 1 passenger');
  await press('Accept and check in');
  // The trip was not opened on the way in, so its screen has to be put there by the flow, with
  // Home still behind it for the last press.
  await press('Back to my trip');
  expect(shownScreen()).toBe('TripDetail');
  await press('Back');
  expect(shownScreen()).toBe('Home');
});

// A started hour or day is not cut off: 90 minutes read 2 h, and 2160, a day and a half, read 2
// days. The step from hours to days lies between 1439 and 1440.
test.each([
  [45, 0, '45 min'],
  [90, 0, '2 h'],
  [90, 60, '30 min'],
  [1439, 0, '24 h'],
  [1440, 0, '1 day'],
  [2160, 0, '2 days'],
])('%i minutes to check-in, told %i minutes ago, are %s', (minutes, age, text) => {
  // The clock runs ahead by `age` while the trip below is stamped with NOW, so the time passed has
  // to be taken off: 90 told 60 minutes ago leave 30. With `advanceTimers` the faked clock still
  // moves on with real time.
  jest.useFakeTimers({ now: NOW + age * 60_000, advanceTimers: true });
  const record = buildReservation('WAIT28', NOW);
  const bookedLegCollection = record.bookedLegCollection.map((leg) => ({
    ...leg,
    remainingTimeToCheckin: minutes,
  }));
  const trip = new FlightDetail({
    ...record,
    bookedLegCollection,
    lastUpdated: new Date(NOW).toISOString(),
  });
  renderScreen(<UntilToCKI currentFlight={trip} legCode={trip.getFirstLegCode()} />);
  expect(screen.getByRole('button', { name: `Check-in opens in ${text}` })).toBeDisabled();
});

test('each card of the list offers what its own trip allows, and a press checks in for that trip', async () => {
  await renderApp({ link: 'zenqoraapp://trips' });
  await checkInElsewhere('CKIN02');
  changeTrip({ code: 'HAVA27', isCancelled: true }, backend.world);
  for (const code of ['CKIN02', 'HAVA27', 'INTL25', 'WAIT28']) await addTrip(code);
  await settle();
  // The exact count matters, as four trips are on the list: a card that took over the status of
  // its neighbour would show a second pass button.
  expect(await screen.findAllByRole('button', { name: /^MEX – CUN/ })).toHaveLength(1);
  // The dot in the pattern matches both the space of "Check in" and the hyphen of "Check-in", so
  // one query collects the button and the countdown in the order of the list.
  expect(screen.getAllByText(/^Check.in/).map(({ props }) => String(props.children))).toEqual([
    expect.stringContaining('Check in 2 passengers'),
    expect.stringContaining('Check-in opens in'),
  ]);
  await press('Check in 2 passengers');
  expect(await screen.findByText('MEX – JFK')).toBeTruthy();
});

// The middle row is the one labelled by flight, so it also shows that such a label leads into the
// flow.
test.each<[FixtureCode, string | RegExp, string]>([
  ['CKIN02', 'Check in', 'PassengersToCKI'],
  ['STBY11', /^Check in for GDL – MEX$/, 'ReservationHold'],
  ['INFT31', 'Check in', 'ConfirmationCarryOn'],
])('check-in of %s begins with "%s" on %s', async (code, button, first) => {
  await startOnTrip(code);
  await press(button);
  await waitFor(() => expect(shownScreen()).toBe(first));
});

test('whoever is ready is ticked, and where nobody is, the button leads to what is missing', async () => {
  await startOnTrip('GRUP26');
  await press('Check in 5 passengers');
  expect(await screen.findByRole('button', { name: 'Continue with 5 passengers' })).toBeTruthy();

  // This trip has not been added in the test, hence the stop at "Find my trip" before its check-in
  // goes on.
  await openLink('zenqoraapp://ckn/INTL25/garcia');
  await press('Find my trip');
  await press('Add missing details');
  expect(shownScreen()).toBe('FullModal');
});

test('a link begins no check-in for an employee who has done all that is open', async () => {
  await checkInElsewhere('STBY11');
  await startOnTrip('STBY11');
  await openLink('zenqoraapp://ckn/STBY11/garcia');
  // TripDetail is on screen already, so the check would pass at once; settling first gives a
  // wrongly started check-in the time to appear.
  await settle();
  expect(shownScreen()).toBe('TripDetail');
});

test('where nobody may check in the reason is told, and its cross leads back to the trip', async () => {
  changeCheckin({ code: 'PART30', reason: 'sds_provider_XX' }, backend.world);
  await startOnTrip('PART30');
  await press('Check in');
  expect(await screen.findByText('Finish your check-in with our partner')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();

  // Answers in place of the device, so nothing really opens. The first press may only raise the
  // question, and the address goes out after OK.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await press(/^Go to /);
  expect(open).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('OK'));
  expect(open).toHaveBeenCalledWith(expect.stringContaining('partners/xx'));
  await press('Close');
  expect(shownScreen()).toBe('TripDetail');
});

test('who are all refused a pass for one reason get the instructions instead of the button', async () => {
  // Somebody has to be checked in first: `handleShowingButtons` offers the instructions only where
  // at least one passenger is.
  await checkInElsewhere('GRUP26', ['01.01', '02.01']);
  changeCheckin({ code: 'GRUP26', reasonBoardingPass: 'visit_counter' }, backend.world);
  await startOnTrip('GRUP26');
  await press('See what to do');
  expect(await screen.findByText('Please see one of our agents')).toBeTruthy();
  expect(backend.calls('eligibilityCKICMS')).toHaveLength(1);
  // Hidden elements are included because the open sheet may cover the card, and a pass button
  // behind it must be found as well.
  expect(screen.queryByRole('button', { name: /boarding pass/i, includeHiddenElements: true })).toBeNull();
});

test('passes that the airline withdraws are offered by no bar either', async () => {
  await checkInElsewhere('CKIN02');
  await startOnTrip('CKIN02');
  // Makes sure that a pass is held before it is withdrawn; without this wait the missing button
  // further down would prove nothing.
  await waitFor(() => expect(heldResults()).toHaveLength(1));
  changeCheckin({ code: 'CKIN02', reasonBoardingPass: 'visit_counter' }, backend.world);
  await act(() => queryClient.refetchQueries());
  expect(await screen.findByRole('button', { name: 'See what to do' })).toBeTruthy();
  await settle();
  expect(screen.queryByRole('button', { name: /boarding pass/i })).toBeNull();

  // Without an answer nobody knows whether that still holds, and who is at the gate needs the pass.
  backend.next('eligibility', { drop: true, times: 9 });
  // The failed answer sets the error that CheckinButtons checks, so the leg no longer counts as
  // refused for the bar, and the pass can be offered again.
  await act(() => queryClient.refetchQueries());
  expect(await screen.findByRole('button', { name: /boarding pass/i })).toBeTruthy();
});

underEachFault(
  'a partner’s refusal has built-in texts',
  { service: 'seamlessErrorCKICMS' },
  async ({ strike }) => {
    strike();
    const { result } = renderAppHook(() =>
      useSeamlessCKIErrors({
        automaticFetch: true,
        currentLegCode: 'LEG',
        currentPnrCode: 'PART30',
        reason: 'SDS_PROVIDER_xx_102',
      }),
    );
    // Read before any waiting, while the request is still out: an error may be reported only after
    // it has failed. The title that follows must then come from the app, as the service gave none.
    expect(result.current.wasSeamlessCKIError).toBe(false);
    await waitFor(() => expect(result.current.wasSeamlessCKIError).toBe(true));
    expect(result.current.getSeamlessCKIErrorInfo()?.title).toBe('Check in with our partner');
  },
);

// The host is what the button to a link names, so scheme, leading www, path and query all have to
// go. An empty address gives an empty host and no error.
test.each([
  ['https://www.example.com/a?b=c', 'example.com'],
  ['example.com/a', 'example.com'],
  ['//example.com', 'example.com'],
  ['', ''],
])('the host of "%s" is "%s"', (url, host) => expect(getDomainFromURL(url)).toBe(host));

describe('a link', () => {
  test('to a boarding pass opens that of its own trip, checked in since the app last asked', async () => {
    await renderApp();
    // Two trips are held so that the link has a wrong one to choose, and both are checked in only
    // after they were added, so what the app holds is out of date.
    for (const code of ['INFT31', 'CKIN02']) await addTrip(code);
    await checkInElsewhere('INFT31');
    await checkInElsewhere('CKIN02');
    await settle();
    await openLink('zenqoraapp://bp/CKIN02/garcia');
    await settle();
    expect(await screen.findAllByTestId('boardingPass_qr')).toHaveLength(1);
    // Both trips have passes by now, so the single code is not enough: the airport also has to fit
    // the trip in the link.
    expect(screen.getByText('CUN')).toBeTruthy();
    await press('Back');
    expect(shownScreen()).toBe('TripDetail');
  });

  test('to the passes of a large group opens the choice among them', async () => {
    changeStorefront({ groupsReprint: 3 }, backend.world);
    await checkInElsewhere('GRUP26');
    await renderApp();
    await addTrip('GRUP26');
    await settle();
    await openLink('zenqoraapp://bp/GRUP26/garcia');
    await waitFor(() => expect(shownScreen()).toBe('BoardingPassHub'));
  });

  test('to a trip that the app does not hold goes on once it is added', async () => {
    await checkInElsewhere('CKIN02');
    await renderApp({ link: 'zenqoraapp://bp/CKIN02/garcia' });
    // The link is not opened a second time: its target must outlast the search for the trip and
    // lead on to the pass.
    await press('Find my trip');
    expect(await screen.findAllByTestId('boardingPass_qr')).toHaveLength(1);
  });

  test('to a pass that does not exist says so, once', async () => {
    await renderApp();
    await addTrip('CKIN02');
    await settle();
    await openLink('zenqoraapp://bp/CKIN02/garcia');
    expect(await screen.findByText(/no boarding pass to show yet/)).toBeTruthy();
    fireEvent.press(screen.getByText('OK'));
    // Leaves time for the message to come back after OK, which it would if the link were handled
    // again.
    await settle();
    expect(screen.queryByText(/no boarding pass to show yet/)).toBeNull();
  });

  test.each([
    ['ckn/CKIN02', 'PassengersToCKI'],
    ['ckn/WAIT28', 'TripDetail'],
    ['documents/INTL25', 'PassengersToCKI'],
    ['passport/INTL25', 'Documents'],
    ['visa/CKIN02', 'TripDetail'],
  ])('%s leads to %s, with the trip behind it', async (path, name) => {
    await renderApp();
    // The last six characters are the trip code, "ckn/CKIN02" giving "CKIN02", so a new row has to
    // end in a code of that length.
    await addTrip(path.slice(-6));
    await settle();
    await openLink(`zenqoraapp://${path}/garcia`);
    await waitFor(() => expect(shownScreen()).toBe(name));
    await settle();
    // Pressed only from a screen above the trip; on the trip itself Back would leave it. Either
    // way the test has to end on TripDetail.
    if (name !== 'TripDetail') await press('Back');
    expect(shownScreen()).toBe('TripDetail');
  });
});

test('a link to a visa opens the form of the one who owes it', async () => {
  await renderApp();
  await addTrip('INTL25');
  await settle();
  await openLink('zenqoraapp://visa/INTL25/garcia');
  expect(await screen.findByText('Luis Garcia')).toBeTruthy();
  expect(shownScreen()).toBe('Documents');
  // The trip has a second passenger, and seeing only Luis shows that the form was chosen by who
  // owes the visa.
  expect(screen.queryByText('Ana Sofia Garcia')).toBeNull();
});

test('at a connection one has a pass, and the other is named and can check in', async () => {
  addLuis('CONX21');
  // Comes after `addLuis`, as it needs the passenger with id 2. Only his coupons in CKIN go back
  // to OK; those in another state, and all of the first passenger, stay as they are. That is what
  // leaves one with a pass and the other without.
  changePassengers('CONX21', backend.world, ({ id, ticketInfo }) => ({
    ticketInfo: {
      ...ticketInfo,
      coupons: ticketInfo.coupons.map((coupon) =>
        id === '2' && coupon.couponStatus === 'CKIN' ? { ...coupon, couponStatus: 'OK' } : coupon,
      ),
    },
  }));
  await startOnTrip('CONX21');
  expect(await screen.findByText('Luis: not checked in for MEX – CUN')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Boarding pass' })).toBeTruthy();
  await press('Check in');
  // The list offers only the one who is still missing; whoever is checked in cannot be ticked
  // again.
  expect(await screen.findByRole('checkbox', { name: 'Luis Garcia' })).toBeTruthy();
  expect(screen.queryByRole('checkbox', { name: 'Ana Sofia Garcia' })).toBeNull();
});

test('the trip names a connection that check-in has left out', async () => {
  changeReservation('STBY11', backend.world, (record) => ({ ...record, isStandBy: false }));
  changeCheckin({ code: 'STBY11', refusedFlight: 2 }, backend.world);
  await checkInElsewhere('STBY11');
  await startOnTrip('STBY11');
  // No name stands in front, unlike in the test above: with one seated passenger CheckinButtons
  // passes an empty string for the names.
  expect(await screen.findByText('Not checked in for MEX – ORD')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Boarding pass' })).toBeTruthy();
  // The left-out flight can still be checked in, so the pass button and the check-in button stand
  // on the card together.
  await press('Check in');
  expect(shownScreen()).toBe('PassengersToCKI');
});
