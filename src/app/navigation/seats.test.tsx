/*
 * Walks the seat stack as a traveller would, against a simulated backend, and checks what ends up
 * in three places: the backend's reservation, the app's cached reservation and the cart. A test
 * opens a trip's map, presses seats and buttons by their visible text, and then compares those
 * places and the current route. Faults, held answers and changes to the trip are put in between
 * two presses, so the order of the steps within a test is part of what it checks. Seats with a
 * price go by the cart to payment, while those covered by a benefit or a company, or without a
 * price, are saved from the map.
 */
import { changeStorefront, changeTrip } from '@backend/control';
import { reservationOf } from '@backend/reservations/reservations';
import { assignSeat } from '@backend/seats/assignSeat';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getStore, readState } from '@/core/store/access';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import ManageBaggageStack from '@/extras/baggage/ManageBaggageStack';
import { addAncillaryToCart } from '@/extras/store/cartSlice';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import { getDataManageSeat } from '@/reservation/cards/seats/getDataManageSeat';
import { readReservations } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord } from '@/reservation/model/record';
import type { SeatMapParams } from '@/seatmap/routes';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { LUIS, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { recordedAs } from '@/testing/vendors';
import AncillariesStack from './AncillariesStack';
import { seatFlow } from './seatFlow';

// Most roads walk the section list, which has all its rows at once; the flow behind both maps is the same.
async function openMap(code: string, params: SeatMapParams = {}, isDrawn = false) {
  // The storefront and the trip are in place before the first render. `newSeatmapOn` picks the
  // drawn map, and is off unless a test asks for it.
  changeStorefront({ newSeatmapOn: isDrawn }, backend.world);
  await addTrip(code);
  openTrip(code);
  const { navigation } = renderScreen(<seatFlow.Stack />, {
    screens: { Modal: ModalWrapper, PAYMENT_STACK: () => null, MANAGE_BAGGAGE_STACK: ManageBaggageStack },
  });
  await act(async () => navigation.navigate('SEAT_MAP', params));
  return navigation;
}

/**
 * The anchor and the comma keep one code from matching inside another: '8A' does not find 'Seat
 * 18A,'.
 */
const seat = (code: string) => screen.findByLabelText(new RegExp(`^Seat ${code},`));
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));

/**
 * Pressing a seat only offers it; the second press, on the button that names it, puts it into the
 * cart. Seats that a benefit or a company pays for are pressed without this helper where the
 * button reads differently or saves at once.
 */
async function take(code: string): Promise<void> {
  fireEvent.press(await seat(code));
  await press(`Choose ${code}`);
}

/**
 * The list runs passenger by passenger, not flight by flight: ['24A', '20B', '24B'] is Ana with
 * two seats, then Luis with one. Without a record it is undefined, not an empty list.
 */
const seatsOf = (record?: ReservationRecord) =>
  record?.passengers.flatMap(({ seats }) => seats.map(({ seatCode }) => seatCode));
const booked = (code: string) => seatsOf(reservationOf(code, backend.world));
/**
 * A trip that has no cart yet gives undefined, and a cart that was emptied gives []. Expecting []
 * therefore also says that the cart's entry is still there.
 */
const inCart = (code: string) =>
  readState().cartSlice[code]?.passengers.flatMap(({ seats }) => seats.map(({ seatCode }) => seatCode));

test('a seat on each flight goes into the cart, and each is taken out alone', async () => {
  const navigation = await openMap('SEAT24', { currentPassenger: 1 });
  await take('18A');
  await screen.findByText('Luis · 18A');
  await press('Next flight');
  await screen.findByText(/Flight 2 of 3/);
  await press('Next flight');
  await screen.findByText(/Flight 3 of 3/);
  expect(screen.queryByText('Next flight')).toBeNull();
  await press(/Flight 3 of 3/);
  await press('CUN – MTY');
  await take('20C');
  // 18A and 20C cost $199 each, so the total is 2 × 199 = 398.
  await press('$398 MXN');
  // What the total opens adds up to it.
  await waitFor(() => expect(screen.getAllByText('$199 MXN')).toHaveLength(2));
  fireEvent.press(screen.getByLabelText('Close'));

  // The other passenger can neither buy it nor give it back.
  await press('Ana · No seat');
  fireEvent.press(await seat('20C'));
  expect(navigation.getCurrentRoute()?.name).toBe('SEAT_MAP');
  // The same press that did nothing for Ana takes the seat out for Luis, who holds it. 18A, on
  // another flight, stays.
  await press('Luis · 20C');
  fireEvent.press(await seat('20C'));
  await screen.findByText('1 new seat');
  expect(inCart('SEAT24')).toEqual(['18A']);
  expect(screen.queryByText('Save seat')).toBeNull();

  // Back asks first, because the cart holds an unsaved seat. Staying must leave the cart as it
  // was; leaving empties it and sends no seat request.
  fireEvent.press(screen.getByLabelText('Back'));
  await press('Keep choosing');
  expect(inCart('SEAT24')).toEqual(['18A']);
  fireEvent.press(screen.getByLabelText('Back'));
  await press('Leave without saving');
  expect([navigation.getCurrentRoute()?.name, inCart('SEAT24')]).toEqual(['MANAGE_SEATS_SCREEN', []]);
  expect(backend.calls('seatSelection')).toEqual([]);
});

test('who is choosing a seat as the flight is canceled hears just that', async () => {
  await openMap('SEAT24', { currentPassenger: 1 });
  await take('18A');
  await screen.findByText('1 new seat');
  // This changes the backend alone. The app learns of the cancellation from the reload that
  // follows, which also clears the cart.
  changeTrip({ code: 'SEAT24', isCancelled: true }, backend.world);
  await act(() => reloadTrip({ lastName: 'GARCIA', reservationCode: 'SEAT24' }));
  await screen.findByText('Your flight is canceled. We removed what you chose for it from your cart.');
  await screen.findByText('Your flight is canceled.');
  expect(inCart('SEAT24')).toEqual([]);
});

test.each([
  ['a level pays for', 'SEAT24', 'Use my benefit for 20A'],
  ['a company pays for', 'CORP12', 'Choose 20A'],
  ['has no price', 'WIDE15', 'Save seat'],
])('who is taking a seat that %s hears it, too, instead of "try again"', async (_, code, save) => {
  const navigation = await openMap(code);
  // A seat without a price goes into the cart first and is saved from there. The other two show
  // their button as soon as the seat is pressed.
  if (save === 'Save seat') await take('18A');
  else fireEvent.press(await seat('20A'));
  await screen.findByText(save);
  // The flight is canceled after the button is shown, so the app still offers the seat and meets
  // the cancellation only when it tries to save.
  changeTrip({ code, isCancelled: true }, backend.world);
  await press(save);
  await screen.findByText('Your flight is canceled.');
  expect(navigation.getCurrentRoute()?.name).toBe('SEAT_MAP');
  expect(screen.queryByText(/^We couldn’t/)).toBeNull();
});

test('who is refused a seat hears it within seconds, also while the trip can’t be read', async () => {
  await openMap('WIDE15');
  await take('18A');
  await screen.findByText('Save seat');
  backend.next('seatSelection', { status: 409, body: { reason: 'REFUSED' } });
  // After the refusal, a read of the trip would hang here. The message has to come without it,
  // within the fifteen seconds that the fake clock is moved on.
  const answer = holdAnswers('reservation');
  jest.useFakeTimers();
  await press('Save seat');
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  screen.getByText(/^We couldn’t save/);
  await answer();
});

test('the way back after an upgrade, which leads to the trip, asks about unsaved seats too', async () => {
  // With `isPrevUpgrade` leaving ends at the travel hub, not at the seats screen as in the first
  // test. The question and the emptied cart are the same.
  const navigation = await openMap('WIDE15', { isPrevUpgrade: true });
  await take('18A');
  await screen.findByText('Ana · 18A');
  fireEvent.press(screen.getByLabelText('Back'));
  await press('Keep choosing');
  expect([navigation.getCurrentRoute()?.name, inCart('WIDE15')]).toEqual(['SEAT_MAP', ['18A']]);
  fireEvent.press(screen.getByLabelText('Back'));
  await press('Leave without saving');
  expect([navigation.getCurrentRoute()?.name, inCart('WIDE15')]).toEqual(['TRAVEL_HUB_STACK', []]);
});

test('points pay for a seat while they last', async () => {
  await logIn(LUIS);
  await openMap('SEAT24', { currentPassenger: 1 });
  fireEvent.press(await seat('10A'));
  await screen.findByText('12,345 pts available');
  await press('Points');
  await press('Choose 10A');
  await screen.findByText('1 new seat');
  // The seat costs 3,700 points: 12,345 − 3,700 = 8,645 remain, and no money is due.
  expect(readState().cartSlice.SEAT24).toMatchObject({
    total: 0,
    totalPoints: 3700,
    remainingUserPoints: 8645,
  });
});

test('too few points leave the cart alone, and lead to the card', async () => {
  await logIn();
  await openMap('WIDE15');
  fireEvent.press(await seat('10A'));
  await screen.findByText('Not enough points 5,000 pts available');
  await press('Points');
  await press('Choose 10A');
  // The press on 'Choose 10A' is refused, since the 5,000 points do not cover the seat. The same
  // button works once the card is picked, and then costs 649 and no points.
  expect(inCart('WIDE15')).toEqual([]);
  await press(/^Pay (by|with) card$/);
  await press('Choose 10A');
  await screen.findByText('Review and pay');
  expect(readState().cartSlice.WIDE15).toMatchObject({ total: 649, totalPoints: 0 });
});

test('a level pays for a seat once, however often it is pressed; it replaces the one in the cart', async () => {
  await openMap('SEAT24');
  const [paid] = await screen.findAllByLabelText(/ZQ Plus, \$649 MXN, Available/);
  fireEvent.press(paid as NonNullable<typeof paid>);
  await screen.findAllByText('$649 MXN');
  await press(/^Choose \d/);
  await screen.findByText('1 new seat');

  // The answer is held so that both presses below fall while the first request is under way. One
  // call in the end shows that the second press sent nothing.
  const release = holdAnswers('seatSelection');
  fireEvent.press(await seat('20A'));
  const button = await screen.findByText('Use my benefit for 20A');
  // The next nine reads of the trip are set to fail, and still the seat must be reported as taken
  // and appear in the cached reservation.
  backend.next('reservation', { status: 500, times: 9 });
  fireEvent.press(button);
  fireEvent.press(button);
  await release();
  await screen.findByText('Seat 20A is yours');
  await screen.findByText('Ana · 20A');
  expect(backend.calls('seatSelection')).toHaveLength(1);
  // Ana's 24A has become 20A in the backend and in the cache, and Luis keeps 24B. The paid seat
  // has left the cart, so she is not charged for a second one on the same flight.
  expect([booked('SEAT24'), seatsOf(readReservations()[0]), inCart('SEAT24')]).toEqual([
    ['20A', '24B'],
    ['20A', '24B'],
    [],
  ]);
  await waitFor(() => expect(recordedAs('seatSelection')).toMatchObject([{ flow: 'tier' }]));
});

test('a seat that a benefit turns out to cover is redeemed before anything is paid', async () => {
  // The failed request hides the benefit, so 20A is offered like a paid seat and lands in the
  // cart. The benefit comes to light only at the review, which stays on the map instead of going
  // to payment.
  backend.next('benefitsCore', { status: 500 });
  const navigation = await openMap('SEAT24');
  await take('20A');
  await press('Review and pay');
  await screen.findByText('You have a free seat');
  await press('Use my benefit for 20A');
  await screen.findByText('Seat 20A is yours');
  expect([navigation.getCurrentRoute()?.name, booked('SEAT24'), inCart('SEAT24')]).toEqual([
    'SEAT_MAP',
    ['20A', '24B'],
    [],
  ]);
});

test('a free bag is redeemed before the cart’s bag is paid along with the seats', async () => {
  const navigation = await openMap('TIER16', { currentPassenger: 1 });
  await take('18A');
  // The bag has to name a leg of this very trip, so the code is read from the cached reservation.
  const legCode = readReservations()[0]?.bookedLegCollection[0]?.legCode ?? '';
  const currency = { tax: 0, total: 500, totalCPPoints: 5000 };
  const bag = {
    code: '08K',
    legCode,
    groupCode: 'BG',
    purchaseType: 'REVENUE',
    isCashPayment: true,
  } as const;
  // The bag is put straight into the store, which spares the test the baggage screens.
  await act(async () =>
    getStore().dispatch(
      addAncillaryToCart({
        reservationCode: 'TIER16',
        passengerNameNumber: '01.01',
        ancillary: { ...bag, currency },
      }),
    ),
  );
  // The review is pressed only after the second benefit request has gone out, as it must know of
  // the free bag.
  await waitFor(() => expect(backend.calls('fareBenefits')).toHaveLength(2));
  await press('Review and pay');
  await screen.findByText('You have a free bag');
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('SEAT_MAP');
});

test('a company’s seat is assigned at once', async () => {
  await openMap('CORP12');
  fireEvent.press(await seat('20A'));
  await press('Choose 20A');
  await screen.findByText('Seat 20A is yours');
  expect(booked('CORP12')).toEqual(['20A']);
  // The request names the company's account and the seat given up, 24A, and marks the new one as a
  // company redemption.
  expect(backend.calls('seatSelection')[0]?.body).toMatchObject({
    passengers: [{ corporateAccount: '40718', seats: [{ isRedemptionCorporate: true, seatCodeOld: '24A' }] }],
  });
});

test.each([
  ['18B', 'Your seats are saved', ['18A', '18B']],
  ['20B', /^We couldn’t save every seat/, ['18A', '24B']],
  ['21B', /^We couldn’t save your seat/, ['18A', '24B']],
])('seats without a price are saved from the cart: 18A and %s', async (second, toast, seats) => {
  const navigation = await openMap('WIDE15');
  await take('18A');
  await press('Luis · 24B');
  await take(second);
  await press('Save seats');
  await screen.findByText(toast);
  expect(navigation.getCurrentRoute()?.name).toBe('TRAVEL_HUB_STACK');
  // The cart is empty in each case, also when the second seat was refused: then 18A is saved, Luis
  // keeps 24B, and only the message tells what failed.
  expect([booked('WIDE15'), seatsOf(readReservations()[0]), inCart('WIDE15')]).toEqual([seats, seats, []]);
});

test.each([
  ['somebody else', '01.01', 'Luis · 24B', true],
  ['the same passenger', '02.01', 'Luis · 18A', false],
])('a seat that %s has got during the payment leaves the cart', async (_, nameNumber, chip, isTold) => {
  const navigation = await openMap('SEAT24', { currentPassenger: 1 });
  await take('18A');
  await press('Review and pay');
  const segmentCode = readReservations()[0]?.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
  // The seat changes hands in the backend while the traveller is at the payment; the app can
  // notice only on the way back. Luis is choosing, so '01.01' is the other passenger and '02.01'
  // is himself.
  assignSeat(
    { reservationCode: 'SEAT24', nameNumber, segmentCode, seatCode: '18A', isWaived: true },
    backend.world,
  );
  await act(async () => navigation.goBack());
  await screen.findByText('Next flight');
  await screen.findByText(isTold ? /^No longer available: 18A/ : chip);
  screen.getByText(chip);
  // The cart loses the seat in both cases. A notice appears only when somebody else has it; when
  // it is already Luis's own, his chip shows 18A and nothing is said.
  expect([inCart('SEAT24'), screen.queryByText(/^No longer/) !== null]).toEqual([[], isTold]);
});

test('there is no leaving without saving while the save runs', async () => {
  const navigation = await openMap('WIDE15');
  await take('18A');
  const release = holdAnswers('seatSelection');
  await press('Save seat');
  // With the save still unanswered, going back neither leaves nor asks. Leaving then would drop
  // the cart while its seats are being written.
  await act(async () => navigation.goBack());
  expect([navigation.getCurrentRoute()?.name, screen.queryByText('Leave without saving')]).toEqual([
    'SEAT_MAP',
    null,
  ]);
  await release();
  await screen.findByText('Your seats are saved');
});

test('a save that nobody can tell of is not called a failure', async () => {
  await openMap('SEAT24', { departureAirport: 'MTY', arrivalAirport: 'MEX' });
  fireEvent.press(await seat('20B'));
  // The seat is written but its answer is lost, and the read that could settle the matter fails as
  // well. The app can claim neither success nor failure, until a later read brings 20B into the
  // cache.
  backend.next('seatSelection', { dropAfter: true });
  backend.next('reservation', { status: 500 });
  await press('Use my benefit for 20B');
  await screen.findByText('Your seat may have been saved');
  await waitFor(() => expect(seatsOf(readReservations()[0])).toContain('20B'));
});

underEachFault(
  'a seat is the passenger’s if the reservation has it; else it can be tried again',
  { service: 'seatSelection', writes: true },
  async ({ isHandled, mend, strike }) => {
    await openMap('SEAT24', { departureAirport: 'MTY', arrivalAirport: 'MEX' });
    fireEvent.press(await seat('20B'));
    // The fault begins only now, after the map has loaded, so it hits the save alone.
    strike();
    await press('Use my benefit for 20B');
    if (!isHandled) {
      await screen.findByText(/^We couldn’t assign this seat/);
      expect(seatsOf(readReservations()[0])).toEqual(['24A', '24B']);
      mend();
      await press('Try again');
    }
    await screen.findByText('Seat 20B is yours');
    // However the fault went, 20B is there exactly once, next to the seats that were booked
    // before.
    expect(booked('SEAT24')).toEqual(['24A', '20B', '24B']);
  },
);

underEachFault(
  'a map that does not load says so, and is asked for again',
  { service: 'tripSeatMap' },
  async ({ mend, strike }) => {
    // Unlike the save above, the fault must be in place before the map opens, since opening is
    // what sends the request.
    strike();
    await openMap('SEAT24', { departureAirport: 'MTY', arrivalAirport: 'MEX' });
    await screen.findByText('We couldn’t load the seats for this flight.');
    mend();
    await press('Try again');
    await seat('20B');
  },
);

test('benefits that could not be asked for are not taken for none', async () => {
  backend.next('benefitsCore', { status: 500 });
  await openMap('SEAT24');
  fireEvent.press(await seat('20A'));
  // The message is itself the button that asks again. Only one failure was queued, so the second
  // request succeeds and the benefit is offered.
  await press(/^We couldn’t check whether a benefit/);
  await screen.findByText('Use my benefit for 20A');
});

test.each([
  ['OTHR16', { departureAirport: 'LAX', arrivalAirport: 'SFO' }, 'Operated by XX'],
  ['STBY11', {}, 'You’re on standby'],
  ['SOON18', { departureAirport: 'MEX', arrivalAirport: 'CUN' }, 'Seat map not available'],
  ['CANC04', {}, 'Seat map not available'],
  ['SEAT24', { isIrops: true }, 'Seat map not available'],
])('%s with %j has no map: %s', async (code, params, title) => {
  await openMap(code, params, true);
  await screen.findByText(title);
  // The trip and the params are enough to rule a map out, so none is requested. SEAT24 has a map
  // in other tests; here `isIrops` alone makes the difference.
  expect(backend.calls('tripSeatMap')).toEqual([]);
});

test('the modal that asks whose seat is to change opens the map for that passenger', async () => {
  const reservation = new FlightDetail(await addTrip('SEAT24').then(() => readReservations()[0]));
  openTrip('SEAT24');
  // The second entry of the second leg is the flight MTY – MEX, the third of three. `String`
  // serves as the city lookup and returns each airport code unchanged.
  const entry = getDataManageSeat({ now: Date.now(), reservation, city: String }).dataTransformedLegs[1]
    ?.data[1];
  const { navigation } = renderScreen(<seatFlow.Stack />, {
    screens: { Modal: ModalWrapper, ANCILLARIES_STACK: AncillariesStack },
  });
  // The modal expects the seats under `seatAssociated`, while the card's entry calls them
  // `seatsAssociated`.
  const params = { ...entry, type: 'MODAL_SEATMAP_DETAIL_PASSENGER', seatAssociated: entry?.seatsAssociated };
  await act(async () => navigation.navigate('Modal', params));
  await screen.findByText('Choose a passenger');
  await press('Luis Garcia');
  await screen.findByText('MTY – MEX · Flight 3 of 3');
  screen.getByRole('radio', { name: 'Luis · No seat', checked: true });
});
