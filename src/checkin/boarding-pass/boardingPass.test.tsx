/*
 * Runs the boarding-pass screens against a test backend and checks what they draw and which
 * answers the device still holds. A test usually sets up the backend's reservation, checks in
 * outside the app, opens the passes and then compares. There are two ways in: through the whole
 * app from the trip, or with the review screen rendered alone. What changes on the backend
 * afterwards reaches the device by a press on the update button or by a refetch of the trip, so a
 * test must do one of these before it looks again. Codes are compared by the address of their
 * image.
 */
import { changeCheckin, changePassengers } from '@backend/checkin/state';
import { changeStorefront, changeTrip } from '@backend/control';
import type { FixtureCode } from '@backend/fixtures/trips';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { AccessibilityInfo } from 'react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { momentAt } from '@/core/dates/airportTime';
import { PillManager } from '@/notifications/widget/PillManager';
import { SettingsController } from '@/platform/brightness';
import * as passShare from '@/platform/passShare';
import { vendorLog } from '@/platform/vendorLog';
import { installWallet } from '@/platform/walletPass';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import { FLIGHT_DETAIL, readReservations } from '@/reservation/data/reservationCache';
import type { ExtraRecord, PassengerRecord } from '@/reservation/model/record';
import { setSelectedLegCode } from '@/reservation/store/reserveFlowSlice';
import { restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { setAppState, setConnected } from '@/testing/device';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import type { CheckinRecord } from '../models/checkinRecord';
import { checkInElsewhere, press, startOnTrip } from '../testing';
import { BoardingPassReview } from './BoardingPassReview';
import { heldResults } from './bar/heldResults';
import PassCleanUp from './bar/PassCleanUp';
import { heldPasses } from './bar/useAllBoardingPasses';

/**
 * Matches a label of just "Boarding pass" or "2 boarding passes", in either case of letters. The
 * anchors keep out longer labels such as "View boarding passes", which belongs to another button.
 */
const PASS_BUTTON = /^(\d )?boarding pass(es)?$/i;

/**
 * The check-in has to come before the trip is opened, as the button pressed here is the one for
 * passes. The last wait ends with the first pass that is drawn; a test that expects several must
 * wait for them itself.
 */
async function openPasses(code: FixtureCode): Promise<void> {
  await checkInElsewhere(code);
  await startOnTrip(code);
  await press(PASS_BUTTON);
  await screen.findAllByText('Boards');
}

/** The screen alone, without the app around it. */
async function showPasses(code: FixtureCode): Promise<void> {
  const { legCode } = await checkInElsewhere(code);
  await addTrip(code);
  openTrip(code);
  // The trip's own screens are not walked through here, so the leg that was checked in is put in
  // the store before the render.
  act(() => void store.dispatch(setSelectedLegCode(legCode)));
  renderScreen(<BoardingPassReview />);
  // Either text ends the wait, so a test whose first fetch fails can use this helper too.
  await screen.findAllByText(/^(Boards|Try again)$/);
  await settle();
}

/**
 * Gives an empty list where no code is drawn, instead of throwing, so a test can also state that
 * there is none. Equal addresses stand for the same code.
 */
const codes = (): string[] => screen.queryAllByTestId('boardingPass_qr').map(({ props }) => props.source.uri);
/**
 * Undefined when sharing is not offered, which several tests check for.
 */
const shareMenu = () => screen.UNSAFE_queryAllByProps({ label: 'Share' })[0];

/**
 * Calls the menu's handler directly with the shape of a native event. If the menu is undefined
 * nothing happens and nothing throws here, so the expectations that follow have to notice it.
 */
async function choose(menu: ReturnType<typeof shareMenu>, event: string): Promise<void> {
  await act(async () => menu?.props.onPressAction({ nativeEvent: { event } }));
  await settle();
}

/**
 * Brings the backend's reservation to the device without a press on the pass. What the app does
 * next with the new trip may take longer than this promise, hence the settle or waitFor after most
 * uses.
 */
const fetchTripAgain = () => act(() => queryClient.refetchQueries({ queryKey: [FLIGHT_DETAIL] }));

test('an open pass writes its dates in the language that is chosen now', async () => {
  await showPasses('CKIN02');
  const weekdays = /(Mon|Tue|Wed|Thu|Fri|Sat|Sun), /;
  expect(screen.getAllByText(weekdays)).toHaveLength(2);
  // Only the language changes here; nothing is fetched. The dates on the open pass must therefore
  // be written anew at render, not kept as finished text.
  act(() => void store.dispatch(setLanguageCode('es')));
  await settle();
  const dias = /(lun|mar|mié|jue|vie|sáb|dom), \d/i;
  expect(screen.queryAllByText(weekdays)).toEqual([]);
  expect(screen.getAllByText(dias)).toHaveLength(2);
});

test('a pass follows its flight: gate and times as they are now, and no code once it is cancelled', async () => {
  await showPasses('CKIN02');
  for (const text of ['Ana Sofia Garcia', 'MEX', 'CUN', '09:20', '24A', '3'])
    expect(screen.getByText(text)).toBeTruthy();
  const copy = jest.spyOn(Clipboard, 'setStringAsync').mockResolvedValue(true);
  await press('Reservation code');
  expect(copy).toHaveBeenCalledWith('CKIN02');
  expect(screen.getByText('Reservation code copied')).toBeTruthy();

  // Both times move by the delay: boarding from 09:20 to 10:05, departure from 10:00 to 10:45.
  changeTrip({ code: 'CKIN02', delay: 45, gate: '61' }, backend.world);
  await press('Update the pass');
  for (const text of ['61', '10:05', '10:45']) expect(await screen.findByText(text)).toBeTruthy();
  expect(screen.queryByText('09:20')).toBeNull();

  // The delay counts from the timetable, not from the 45 minutes before. It is 865 minutes, so
  // boarding moves from 09:20 to 23:45 and departure from 10:00 to 00:25 on the next day. Boarding
  // and departure now fall on different dates, so the boarding label has to name its day.
  changeTrip({ code: 'CKIN02', delay: 14 * 60 + 25 }, backend.world);
  await press('Update the pass');
  for (const text of ['00:25', '23:45', /^Boards \w+ \d+$/])
    expect(await screen.findByText(text)).toBeTruthy();

  changeTrip({ code: 'CKIN02', isCancelled: true }, backend.world);
  await press('Update the pass');
  expect(await screen.findByText('This pass is no longer valid')).toBeTruthy();
  // One comparison for four things that must go together: the code, the share menu, the gate from
  // the earlier change and the offer of a wallet pass.
  expect([codes(), shareMenu(), screen.queryByText('61'), screen.queryByText(/Wallet/)]).toEqual([
    [],
    undefined,
    null,
    null,
  ]);
});

test('a pass names the flight that has taken the place of the booked one', async () => {
  await showPasses('CKIN02');
  expect(screen.getByText(/^ZQ 47\b/)).toBeTruthy();
  changeTrip({ code: 'CKIN02', isReplaced: true }, backend.world);
  await press('Update the pass');
  expect(await screen.findByText(/^ZQ 1004\b/)).toBeTruthy();
  for (const text of ['11:40', '15:05']) expect(screen.getByText(text)).toBeTruthy();
  // Without an anchor at the start, so the old number may not stand anywhere within a text either.
  // The word boundary keeps a longer number that begins with 47 from matching.
  expect(screen.queryByText(/ZQ 47\b/)).toBeNull();
  expect(codes()).toHaveLength(1);
});

test('after a restart without a connection, Home and card open the same pass', async () => {
  await openPasses('CKIN02');
  const held = codes();
  // Runs while the app is closed, so that the first requests after the start already fail. The
  // codes can then come only from what the device has kept.
  const goOffline = () => {
    for (const service of backend.services) backend.next(service, { drop: true, times: 99 });
  };
  await restart({ whileClosed: goOffline });
  await setConnected(false);
  await press(PASS_BUTTON);
  await waitFor(() => expect(codes()).toEqual(held));

  // The second start goes to the list of trips, so this press is on the trip's card, where the one
  // before was on Home.
  await restart({ link: 'zenqoraapp://trips', whileClosed: goOffline });
  await press(PASS_BUTTON);
  await waitFor(() => expect(codes()).toEqual(held));
});

for (const service of ['getBoardingPass', 'eligibility']) {
  underEachFault(`a pass outlasts ${service}`, { service }, async ({ isHandled, strike }) => {
    await showPasses('CKIN02');
    const held = codes();
    // The fault starts only after a pass is open; struck earlier, it would test the first load and
    // not the update.
    strike();
    await press('Update the pass');
    expect(codes()).toEqual(held);
    expect(held).toHaveLength(1);
    // The message is required only where the reprint itself failed in a way that is not handled.
    // In the other cases it is enough that the code stays.
    if (service === 'getBoardingPass' && !isHandled)
      expect(screen.getByText('We couldn’t update this information')).toBeTruthy();
  });
}

test('a pass outlasts a reprint that has its holder checked in, but no code', async () => {
  await showPasses('CKIN02');
  const held = codes();
  // Unlike the faults above, this reprint succeeds and merely lacks a code. A plain replacement of
  // the held answer would lose the pass.
  changeCheckin({ code: 'CKIN02', hasPass: false }, backend.world);
  await press('Update the pass');
  expect(codes()).toEqual(held);
});

test('who checks in elsewhere later has a pass on the device too, and a new seat shows with or without a new code', async () => {
  // The held answers as one text, to search for a name or seat wherever it stands in the record.
  const onDevice = () => JSON.stringify(heldResults().map(({ state }) => state.data));
  // Changes the first passenger's seats on the backend alone; the device learns of it with the
  // next fetch of the trip.
  const reseat = (seatCode: string) =>
    changeReservation('GRUP26', backend.world, ({ passengers, ...record }) => ({
      ...record,
      passengers: passengers.map((each, index) =>
        index > 0 ? each : { ...each, seats: each.seats.map((seat) => ({ ...seat, seatCode })) },
      ),
    }));
  await checkInElsewhere('GRUP26', ['01.01']);
  await startOnTrip('GRUP26');
  await waitFor(() => expect(onDevice()).toContain('ANA+SOFIA'));
  // The first passenger's pass is already held, so this one has to be added to it: two codes are
  // expected at the end.
  await checkInElsewhere('GRUP26', ['02.01']);
  await fetchTripAgain();
  await waitFor(() => expect(onDevice()).toContain('LUIS'));

  reseat('31F');
  await fetchTripAgain();
  await waitFor(() => expect(onDevice()).toContain('31F'));

  // From here on reprints are dropped, so seat 09C can reach the pass only by way of the trip. It
  // is shown without its leading zero, as 9C.
  backend.next('getBoardingPass', { drop: true, times: 9 });
  reseat('09C');
  await fetchTripAgain();
  await press(PASS_BUTTON);
  expect(await screen.findByText('9C')).toBeTruthy();
  expect(codes()).toHaveLength(2);
});

test('a carry-on that was paid for later is on the pass, with or without a new one', async () => {
  const onDevice = () => JSON.stringify(heldResults().map(({ state }) => state.data));
  await checkInElsewhere('INFT31');
  await startOnTrip('INFT31');
  await waitFor(() => expect(onDevice()).toContain('"apply":"YES"'));
  backend.next('getBoardingPass', { drop: true });
  changePassengers('INFT31', backend.world, ({ ticketInfo }) => ({
    ancillaries: [
      { code: '0CZ', status: 'PAID', segmentCode: ticketInfo.coupons[0]?.segmentCode } as ExtraRecord,
    ],
  }));
  await fetchTripAgain();
  // The reprint was dropped, so the held answer is still the old one. The words expected below
  // must therefore come from the trip's paid extra.
  expect(onDevice()).toContain('"apply":"YES"');
  const asked = backend.calls('getBoardingPass').length;
  // Opening the passes may ask for a reprint again; this one is dropped as well, so that it cannot
  // bring the carry-on itself.
  backend.next('getBoardingPass', { drop: true });
  await press(/^2 boarding passes/);
  expect(await screen.findByText('Carry-on included')).toBeTruthy();
  expect(screen.queryByText('Personal item only, no carry-on')).toBeNull();
  expect(asked).toBeGreaterThan(1);
});

test('a pass that could not be fetched is not called pending, and comes with the next try', async () => {
  // Queued before the screen opens, so it hits the first request for the pass. The press on "Try
  // again" then gets a proper answer.
  backend.next('getBoardingPass', { status: 500 });
  await showPasses('CKIN02');
  expect(screen.queryByText('Your pass isn’t ready yet')).toBeNull();
  await press('Try again');
  await waitFor(() => expect(codes()).toHaveLength(1));
});

// Each row holds the backend's verdict, the words to be shown and the number of codes. A selectee
// keeps its code, a passenger without a pass has none, and neither gets a share menu.
test.each([
  [{ selectee: true }, /extra security check/, 1],
  [{ hasPass: false }, /Your pass isn’t ready yet/, 0],
])('a passenger with %j is told so, and cannot share', async (verdict, words, count) => {
  changeCheckin({ code: 'CKIN02', ...verdict }, backend.world);
  await showPasses('CKIN02');
  expect(await screen.findByText(words)).toBeTruthy();
  expect([codes().length, shareMenu()]).toEqual([count, undefined]);
});

test('who is on show for one flight is for the next', async () => {
  // Makes two travellers out of the fixture's one. Each needs its own id and name number to be
  // told apart, and standby is switched off because a standby traveller has a pass for the first
  // flight only.
  changeReservation('STBY11', backend.world, ({ passengers: [diego], ...record }) => ({
    ...record,
    isStandBy: false,
    passengers: ['DIEGO', 'PAULA'].map((firstName, index) => ({
      ...(diego as PassengerRecord),
      id: `${index + 1}`,
      passengerNameNumber: `0${index + 1}.01`,
      passengerDetails: { ...(diego as PassengerRecord).passengerDetails, firstName },
    })),
  }));
  await showPasses('STBY11');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  expect(screen.getByRole('button', { name: 'Previous pass' })).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'Next pass' }));
  expect(screen.getByRole('button', { name: 'Next pass' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Previous pass' })).toBeEnabled();
  expect(announce).toHaveBeenLastCalledWith(expect.stringMatching(/^Pass 2 of 2.*Paula/), expect.anything());
  const [picker] = screen.UNSAFE_queryAllByProps({ label: 'GDL – MEX' });
  await choose(picker, picker?.props.actions[1].id);
  expect(screen.getByText('Flight 2 of 2')).toBeTruthy();
  // An expectation in itself, since getBy throws when nothing matches: after the change of flight
  // the second traveller is still on show, not the first.
  screen.getByLabelText(/^Pass 2 of 2/);
});

test('an infant has a pass of its own', async () => {
  await checkInElsewhere('INFT31');
  await startOnTrip('INFT31');
  await press(/^2 boarding passes/);
  // Counted as a set, because the same code drawn twice would otherwise pass for two.
  await waitFor(() => expect(new Set(codes()).size).toBe(2));
  expect(screen.getByText('INF')).toBeTruthy();
});

test('who waits for a seat has a pass for the flight that is open, and none for the next', async () => {
  await showPasses('STBY11');
  expect(await screen.findByText('STB')).toBeTruthy();
  expect([screen.getByText('GDL – MEX'), screen.queryByText(/Flight \d of/)]).toEqual([
    expect.anything(),
    null,
  ]);
});

test('on a connection the header chooses the flight, each with its own code', async () => {
  changeReservation('STBY11', backend.world, (record) => ({ ...record, isStandBy: false }));
  await showPasses('STBY11');
  await screen.findByText('Flight 1 of 2');
  const first = codes();
  const [picker] = screen.UNSAFE_queryAllByProps({ label: 'GDL – MEX' });
  await choose(picker, '');
  expect(codes()).toEqual(first);
  await choose(picker, picker?.props.actions[1].id);
  for (const text of ['Flight 2 of 2', 'ORD', '14:20']) expect(screen.getByText(text)).toBeTruthy();
  // Exactly one code is expected for the second flight, and it must differ from the one for the
  // first.
  expect(codes()).toEqual([expect.not.stringContaining(first[0] ?? '')]);
});

test('a group chooses whose passes open, no more than the storefront allows', async () => {
  changeStorefront({ groupsReprint: 3 }, backend.world);
  await checkInElsewhere('GRUP26');
  await startOnTrip('GRUP26');
  await press(PASS_BUTTON);
  const ticks = () => screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityState.checked);
  await waitFor(() => expect(ticks()).toEqual([false, false, false, false]));
  expect(screen.getByRole('button', { name: 'View boarding passes' })).toBeDisabled();

  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  // Of four travellers the switch ticks the first three, as the limit is 3, and the fourth can no
  // longer be chosen.
  expect(ticks()).toEqual([true, true, true, false]);
  expect(screen.getByRole('checkbox', { name: /Diego/ })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Search by name'), 'lu');
  await settle();
  // The search leaves two of the three ticked names in the list. It only hides the third: all
  // three passes open below.
  expect(ticks()).toEqual([true, true]);
  await press('View boarding passes');
  await waitFor(() => expect(new Set(codes()).size).toBe(3));
});

test('a storefront that allows 0 passes at once sets no limit', async () => {
  changeStorefront({ groupsReprint: 0 }, backend.world);
  await checkInElsewhere('GRUP26');
  await startOnTrip('GRUP26');
  await press(PASS_BUTTON);
  // The codes appear straight after the button, with nobody ticked in between. Taken as a real
  // limit, 0 would let no pass open.
  await waitFor(() => expect(new Set(codes()).size).toBeGreaterThan(1));
});

test('the code alone is shown bright, for as long as it is in front', async () => {
  const up = jest.spyOn(SettingsController, 'adjustScreenBrightnessNewTo').mockReturnValue();
  const down = jest.spyOn(SettingsController, 'restoredScreenBrightnessNewTo').mockReturnValue();
  // How often the brightness went up and down. Opening the code gives 1 and 0, the background 1
  // and 1, and after the return and the close it is 2 and 2, so each rise is matched by one
  // restore.
  const calls = () => [up.mock.calls.length, down.mock.calls.length];
  await openPasses('CKIN02');
  const held = codes();
  await press('Show the code full screen');
  expect([codes(), calls()]).toEqual([held, [1, 0]]);
  await setAppState('background');
  expect(calls()).toEqual([1, 1]);
  await setAppState('active');
  await press('Close');
  expect(calls()).toEqual([2, 2]);
});

describe('the wallet', () => {
  // Stands in for the device's wallet and reports success. Its calls are cleared before each test,
  // as the counts below would otherwise include those of earlier ones.
  const added = jest.fn(async (_pass: Uint8Array) => true);
  beforeEach(() => {
    added.mockClear();
    installWallet(added);
  });

  test('gets one pass for two presses, and monitoring nothing of its code', async () => {
    await showPasses('CKIN02');
    // Holds the answer back, so that the second press comes while the first request is still open.
    const release = holdAnswers('appleWallet');
    const button = screen.getByRole('button', { name: 'Add to Apple Wallet' });
    // Both presses share one act, so the second does not wait for the screen to be drawn anew. A
    // button that is merely disabled at the next render would not be enough.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await release();
    await waitFor(() => expect(added).toHaveBeenCalledTimes(1));
    expect(backend.calls('appleWallet')).toHaveLength(1);
    expect(new TextDecoder().decode(added.mock.lastCall?.[0])).toContain('M1GARCIA/ANA SOFIA');
    const recorded = JSON.stringify(vendorLog.of('monitoring'));
    // Shows first that the request was recorded at all; without this, the absence checked next
    // would prove nothing.
    expect(recorded).toContain('appleWallet');
    expect(recorded).not.toMatch(/M1GARCIA|wallet\/passes|iVBORw0/);
  });

  underEachFault('says when it got none', { service: 'appleWallet' }, async ({ mend, strike }) => {
    await showPasses('CKIN02');
    strike();
    await press('Add to Apple Wallet');
    expect(await screen.findByText(/couldn’t add the pass/)).toBeTruthy();
    expect(added).not.toHaveBeenCalled();
    // The same button must work again after a failure, without the screen being opened anew.
    mend();
    await press('Add to Apple Wallet');
    await waitFor(() => expect(added).toHaveBeenCalledTimes(1));
  });

  test('is left alone by a pass that is shared, whose picture takes no markup from a name', async () => {
    const share = jest.spyOn(passShare, 'sharePass').mockResolvedValue('opened');
    changeReservation('CKIN02', backend.world, (record) => ({
      ...record,
      passengers: record.passengers.map((each) => ({
        ...each,
        passengerDetails: { ...each.passengerDetails, firstName: '<IMG SRC=X>' },
      })),
    }));
    // Set before the passes open, so the shared picture has to carry the late departure, 10:45,
    // and not the booked 10:00.
    changeTrip({ code: 'CKIN02', delay: 45 }, backend.world);
    await showPasses('CKIN02');
    await choose(shareMenu(), 'WALLET');
    await choose(shareMenu(), 'PNG');
    const [wallet, picture] = share.mock.calls.map(([request]) => request);
    expect(wallet).toMatchObject({
      source: 'wallet',
      text: expect.stringContaining('ZQ 47 from MEX to CUN'),
    });
    expect(added).not.toHaveBeenCalled();
    const page = picture?.source === 'htmlImage' ? atob(picture.base64) : '';
    // Looks for time, seat and name in this order, across line breaks. The name's opening bracket
    // must be there as a character reference, so that it is read as text and not as an element.
    expect(page).toMatch(/10:45.*24A.*&#60;img/is);
    expect(page).not.toMatch(/<img src=x/i);
  });
});

test('the pill can be switched on and off again, and goes with its trip', async () => {
  await openPasses('CKIN02');
  await press('Keep on screen');
  expect(JSON.stringify(vendorLog.of('ZqWidgets', 'showBoardingPassPill'))).toContain('24A');
  await press('Remove from screen');
  expect(await PillManager.isPillActive()).toBe(false);
  // Switched on once more so that the removal of the trip has a pill to take away.
  await press('Keep on screen');
  expect(await PillManager.isPillActive()).toBe(true);
  await act(() => removeTripFromDevice('CKIN02'));
  await settle();
  expect([await PillManager.isPillActive(), heldResults()]).toEqual([false, []]);
});

test('Home offers the passes of the next flight; passes leave the device only when their flight is really gone', async () => {
  await checkInElsewhere('INFT31');
  await openPasses('CKIN02');
  // This start puts the other trip on the device as well. The plain restart after it leads to
  // Home, which has to choose between the two held passes.
  await restart({ link: 'zenqoraapp://reravozoz/INFT31/garcia' });
  await screen.findByRole('button', { name: PASS_BUTTON });
  await settle();
  await restart();
  await addTrip('CKIN02');
  expect(await screen.findByText(/^MEX – CUN ·/)).toBeTruthy();
  expect(heldResults()).toHaveLength(2);

  const { bookedLegCollection } = (await checkInElsewhere('HAVA27')).trip;
  const booked = reservationOf('CKIN02', backend.world)?.bookedLegCollection ?? [];
  // An answer in which the booked leg is still listed but has lost its flights. That is no proof
  // that they are gone, so both held answers must survive it.
  const half = [...booked.map((leg) => ({ ...leg, segments: [] })), ...bookedLegCollection];
  changeReservation('CKIN02', backend.world, (record) => ({ ...record, bookedLegCollection: half }));
  await fetchTripAgain();
  await settle();
  expect(heldResults()).toHaveLength(2);
  // Now the booked leg itself is missing and another stands in its place, so its passes go and
  // Home turns to the other trip.
  changeReservation('CKIN02', backend.world, (record) => ({ ...record, bookedLegCollection }));
  await fetchTripAgain();
  expect(await screen.findByText('MEX – GDL')).toBeTruthy();
  expect(heldResults().map(({ queryKey }) => queryKey[1])).toEqual(['INFT31']);

  const refuse = async (freeText: string) => {
    const genericSpecialRequests = [{ freeText }];
    changeReservation('INFT31', backend.world, (record) => ({ ...record, genericSpecialRequests }));
    await fetchTripAgain();
  };
  // A traveller refused at the gate is no longer offered the pass on Home.
  await refuse('DENIEDBOARDING 01012027 0900');
  await waitFor(() => expect(screen.queryByText('MEX – GDL')).toBeNull());
  await refuse('');
  await press(/View 2 boarding passes/);
  await waitFor(() => expect(codes()).toHaveLength(2));
  expect(shareMenu()).toBeUndefined();
});

test('a pass goes with the check-in that was undone elsewhere, once the reservation can know better', async () => {
  // The name numbers of those who hold a pass for at least one flight, over all held answers.
  const holders = () =>
    heldResults().flatMap(({ state }) =>
      (state.data as CheckinRecord).passengers
        ?.filter((each) => each?.checkinStatusBySegment?.some((status) => status?.boardingPass))
        .map((each) => each?.passengerNameNumber),
    );
  // Puts one passenger's coupons back to the status OK, which is how the reservation shows that
  // the check-in was undone.
  const undo = (nameNumber: string) =>
    changeReservation('GRUP26', backend.world, ({ passengers, ...record }) => ({
      ...record,
      passengers: passengers.map(({ ticketInfo, ...each }) => ({
        ...each,
        ticketInfo: {
          ...ticketInfo,
          coupons: ticketInfo.coupons.map((coupon) =>
            each.passengerNameNumber === nameNumber ? { ...coupon, couponStatus: 'OK' } : coupon,
          ),
        },
      })),
    }));
  await checkInElsewhere('GRUP26', ['01.01', '02.01']);
  await startOnTrip('GRUP26');
  await waitFor(() => expect(holders()).toEqual(['01.01', '02.01']));

  undo('01.01');
  await fetchTripAgain();
  await settle();
  // The held answer has only just been updated, so a reservation that disagrees is not believed
  // yet.
  expect(holders()).toEqual(['01.01', '02.01']);

  const lastUpdated = new Date(Date.now() - 10 * 60_000).toISOString();
  // Again after a late reprint.
  await waitFor(() => {
    // Repeated at each attempt: a reprint that arrives late could replace the record along with
    // its aged time. Only lastUpdated changes, to ten minutes ago; the rest of the answer stays.
    for (const { queryKey, state } of heldResults())
      act(() => void queryClient.setQueryData(queryKey, { ...(state.data as CheckinRecord), lastUpdated }));
    expect(holders()).toEqual(['02.01']);
  });

  // In the last hour nobody could check in again.
  const [flight] = readReservations()[0]?.bookedLegCollection[0]?.segments ?? [];
  const departure = momentAt(flight?.departureDateTime ?? '', flight?.departureAirportTimeZoneId);
  // Half an hour before departure the same kind of undoing is not acted on, and the last pass
  // stays.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(departure - 30 * 60_000);
  undo('02.01');
  await fetchTripAgain();
  await settle();
  expect(holders()).toEqual(['02.01']);
  // The real time has to be back before the next fetch, or the last hour would still protect the
  // pass. With nobody left who has one, the whole answer goes.
  clock.mockRestore();
  await fetchTripAgain();
  await waitFor(() => expect(heldResults()).toEqual([]));
});

test('who waits for a late flight keeps its pass when the connection is replaced', async () => {
  changeReservation('STBY11', backend.world, (record) => ({ ...record, isStandBy: false }));
  await showPasses('STBY11');
  const [first] = readReservations()[0]?.bookedLegCollection[0]?.segments ?? [];
  // Replaced in the reservation's text, so that each mention of the flight's code changes at once
  // and no part still points to the old one.
  changeReservation('STBY11', backend.world, (record) =>
    JSON.parse(JSON.stringify(record).replaceAll('_0686', '_0688')),
  );
  // Without a reprint the held answer keeps the code of the replaced flight, which the trip no
  // longer knows.
  backend.next('getBoardingPass', { drop: true, times: 9 });
  await fetchTripAgain();
  // One minute after the first flight's departure time as read before the change. With the
  // connection unknown to the trip, this flight alone must keep the passes.
  const late = momentAt(first?.departureDateTime ?? '', first?.departureAirportTimeZoneId) + 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(late);
  // Rendered by itself, since showPasses draws the review screen without the app around it.
  renderScreen(<PassCleanUp />);
  await settle();
  expect(heldResults()).toHaveLength(1);
});

test('a late flight is still the next one when its connection is all that the timetable has left', async () => {
  await showPasses('CKDL19');
  const [first] = readReservations()[0]?.bookedLegCollection[0]?.segments ?? [];
  const planned = momentAt(first?.departureDateTime ?? '', first?.departureAirportTimeZoneId);
  // Asked for one minute after the planned departure. The first flight must still be picked,
  // because it has not left by the live times, although the timetable has only the connection
  // ahead.
  expect(heldPasses(planned + 60_000).map(({ segment }) => segment?.segmentCode)).toEqual([
    first?.segmentCode,
  ]);
});

test('a company’s message stands under the passes of its travellers', async () => {
  // Set before the screen opens, so the first fetch of the trip already carries it.
  changeReservation('CKIN02', backend.world, (record) => ({ ...record, clid: 'ZQ40718' }));
  await showPasses('CKIN02');
  expect(await screen.findByText('Traveling with Grupo Altavela')).toBeTruthy();
});
