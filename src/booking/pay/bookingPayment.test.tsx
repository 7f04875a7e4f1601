/*
 * Runs the last booking step inside the real booking stack against a test backend, and checks both
 * what the traveller reads and what was charged. Most tests start with review, which fills a
 * session and opens the step, and go on with payTyped, which enters a card and presses Pay. The
 * security code picks the outcome: 123 books, 222 is screened out and held, 333 is refused, and
 * 444 charges without an answer reaching the app. The session returned by review is the one the
 * backend prices, so a test can change the booking behind the app's back. A few tables near the
 * end check helper functions without a screen.
 */
import { cartOf } from '@backend/booking/cart';
import { reserve } from '@backend/booking/reserve';
import { charges } from '@backend/payments/charge';
import { reservations } from '@backend/reservations/records';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BookingFlowStack } from '@/app/navigation/BookingFlowStack';
import { formatPriceCurrency } from '@/core/money/money';
import { createStack } from '@/core/navigation/createStack';
import { bagsCodeOrder } from '@/core/reservation/bagCodes';
import { readState } from '@/core/store/access';
import { handleAddPaymentMethod } from '@/payments/checkout/paymentHandler';
import { forgetPayments } from '@/payments/checkout/paymentState';
import { vendorLog } from '@/platform/vendorLog';
import { fetchGetReservation } from '@/reservation/data/adding/useMutationFlightDetail';
import { noteCharge } from '@/reservation/data/noteCharge';
import { openCharges } from '@/reservation/data/openCharges';
import { readReservations, renewTripList } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { lapse, logIn } from '@/testing/member';
import {
  chargedAmounts,
  pressTwice,
  typeCard,
  typedCard,
  underEachSecurityCode,
  WithStorefront,
  withoutPausesBetweenLooks,
} from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { bookingStatusOf } from '../confirmation/bookingStatus';
import { Confirmation } from '../confirmation/Confirmation';
import type { CartAnswer } from '../model/cartAnswer';
import { PassengerGender } from '../passengers/defaultPassenger';
import type { BookingTabParams } from '../routes';
import { removeSearchFlight } from '../search/searchSession';
import { useTripsAsAnswers, useUnansweredRoute } from '../store/unansweredBookings';
import { selectBooking } from '../testing';
import type { Booked } from './bookingPurchase';
import { AncillaryCollection, getMSICode } from './installments';

withoutPausesBetweenLooks();

const BOUGHT = /You’re going to/;
const HELD = 'Your reservation is on hold';
const UNKNOWN = /check your email or, if you’re logged in, My trips/;

const Tabs = createStack<{ Booking: undefined; MyTrips: undefined }>();
const Tab = createStack<BookingTabParams>();
const Nothing = () => null;
const BookingTab = () => (
  <Tab.Navigator>
    <Tab.Screen name="Booker" component={Nothing} />
    <Tab.Screen name="Confirmation" component={Confirmation} />
  </Tab.Navigator>
);
const BottomTabNavigationView = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Booking" component={BookingTab} />
    <Tabs.Screen name="MyTrips" component={Nothing} />
  </Tabs.Navigator>
);

/**
 * Pay also becomes enabled before a card has been entered, since review waits for this too. It
 * tells that the step has settled, not that a card is there. Pressing earlier would do nothing,
 * because a disabled button ignores the press.
 */
const isReady = () => waitFor(() => expect(screen.getByTestId('payButton')).toBeEnabled());

/** Two adults on the last step, of whom so many have said who they are. */
async function review({ day = 30, hasExtras = false, named = 2 } = {}) {
  // The passengers are filled in on the session before the screen is rendered, so the first cart
  // the step loads already has them.
  const { session } = await selectBooking({ adults: 2, day });
  // With named set to 1 the slice stops after Eva, and the second adult stays incomplete. The test
  // about an incomplete passenger depends on that.
  for (const [index, passenger] of session.passengers.slice(0, named).entries()) {
    passenger.passengerDetails = { firstName: ['Eva', 'Iván'][index] ?? '', lastName: 'Ríos' };
    Object.assign(passenger.passengerInfo, {
      gender: PassengerGender.FEMALE,
      countryResidence: 'MX',
      dateOfBirth: '1988-04-02',
      emails: ['eva@example.com'],
      phones: [{ countryCode: '52', number: '5587654321', type: 'MOBILE' }],
    });
  }
  const [leg] = session.legs;
  // The extras go to the second passenger: one seat and one bag, each 862 plus 138 taxes, 1000
  // together. They raise the total by 2000, the figure that later tests take off again.
  if (hasExtras && leg) {
    const currency = { base: 862, total: 1000, totalTaxes: 138 };
    Object.assign(session.passengers[1] ?? {}, {
      seat: [{ segmentCode: leg.segments[0]?.segmentCode, seatLabel: '10A', currency }],
      ancillaries: [
        {
          ancillaryCode: bagsCodeOrder.extraBags[1],
          quantity: 1,
          currencyPerLeg: [{ ...currency, legCode: leg.legCode }],
          currencyPerItinerary: [],
        },
      ],
    });
  }
  // The tabs lie below the booking stack and index 1 opens the stack on top, so going back or to
  // My trips has somewhere to go.
  const { navigation } = renderScreen(
    <WithStorefront>
      <BookingFlowStack />
    </WithStorefront>,
    {
      route: 'BOOKING_STACK',
      screens: { BottomTabNavigationView },
      initialState: {
        index: 1,
        routes: [
          { name: 'BottomTabNavigationView' },
          { name: 'BOOKING_STACK', state: { routes: [{ name: 'ReviewAndPayView' }] } },
        ],
      },
    },
  );
  await isReady();
  // A function and not a number, because the total is worked out anew from the session at each
  // call. It therefore follows a plan's fee or a changed fare.
  const total = () => cartOf(session).currencyTotal.total;
  return { navigation, session, total };
}

async function payTyped(code = '123'): Promise<void> {
  typeCard(code);
  await isReady();
  // Pressing twice makes every test that pays this way and compares the charges also prove that a
  // double press charges once.
  await pressTwice('payButton');
}

/**
 * Looks for the amount on the pay button and waits for it, since the footer may catch up with a
 * changed cart a little later. It rejects if the amount does not appear.
 */
const shows = (total: number) => screen.findByText(`Pay ${formatPriceCurrency(total, 'MXN')}`);

const events = () => vendorLog.of('analytics', 'logEvent').map(({ args: [name] }) => name);

// Gives the shared payment cases what they need from a booking: how to open the step, how to pay,
// and the words for each outcome. Three outcomes share one text, because in each of them the app
// cannot tell the traveller whether the booking went through. The partial case names Iván, the
// second adult.
underEachSecurityCode('a booking', {
  open: async () => {
    const total = (await review()).total();
    await shows(total);
    return total;
  },
  payWith: payTyped,
  told: {
    paid: BOUGHT,
    screenedOut: HELD,
    declined: /aren’t enough funds on this card/,
    paidUnanswered: UNKNOWN,
    partial: /couldn’t issue one for Iván Ríos/,
    notAuthorised: 'Your bank didn’t approve the payment',
    rollbackFailed: UNKNOWN,
    unpaidUnanswered: UNKNOWN,
  },
});

underEachFault(
  'without a clear answer Pay stays off',
  { service: 'payment', writes: true },
  async ({ fault, strike }) => {
    await review();
    // Called only once the step is open, so that loading the cart is not what the test ends up
    // examining.
    strike();
    await payTyped();
    // With its code alone the booking is there.
    if (fault === 'handled, with parts missing') return void (await screen.findByText(BOUGHT));
    await screen.findAllByText(UNKNOWN);
    // The trip has come, and the device need not remember the charge any more.
    act(() => openCharges.replace(new Map()));
    // Emptying the store of open charges must not bring Pay back: the screen itself has to
    // remember that its payment has no answer. The single call shows that nothing was sent a
    // second time either.
    expect(screen.queryByText(/Nothing was charged/)).toBeNull();
    expect(screen.getByTestId('payButton')).toBeDisabled();
    expect(backend.calls('payment')).toHaveLength(1);
  },
);

test('a card that was refused stays, and only its code is asked again', async () => {
  const { total } = await review();
  await payTyped('333');
  fireEvent.press(await screen.findByText('Close'));
  screen.getByText('Master Card •••• 2222');
  // Only the code is filled in here, not the whole card. If the refused card had been dropped, the
  // payment could not succeed.
  fireEvent.changeText(await screen.findByLabelText('Security code'), '123');
  await pressTwice('payButton');
  await screen.findByText(BOUGHT);
  // One record in the list means that the refused attempt left no charge behind.
  expect(backend.world.of(charges)).toMatchObject([{ amount: total(), lastFour: '2222' }]);
});

test('the key that closes a phone’s keyboard pays nothing', async () => {
  await logIn();
  await review();
  const code = await screen.findByLabelText('Security code');
  fireEvent.changeText(code, '123');
  fireEvent(code, 'submitEditing');
  // When nothing is supposed to happen there is nothing to wait for, so a wrongly started payment
  // gets 300 ms to show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(backend.world.of(charges)).toEqual([]);
});

test('a member whose payment got no answer is led to their trips', async () => {
  await logIn();
  const { navigation } = await review();
  await screen.findByLabelText('Security code');
  fireEvent.changeText(screen.getByLabelText('Security code'), '444');
  await pressTwice('payButton');
  fireEvent.press(await screen.findByRole('button', { name: 'My trips' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('MyTrips'));
});

test('a login that lapses on the last step takes the saved card along, and leaves the booking to be paid', async () => {
  await logIn();
  const { total } = await review();
  await screen.findByText('Visa •••• 4444');
  // The login lapses only after the saved Visa has been seen, so its absence afterwards is due to
  // the lapse. The charge at the end equals the total of the same session, which shows that the
  // booking outlived the login.
  await lapse();
  fireEvent.press(await screen.findByText('Not now'));
  expect(screen.queryByText('Visa •••• 4444')).toBeNull();
  await payTyped();
  await screen.findByText(BOUGHT);
  expect(chargedAmounts()).toEqual([total()]);
});

test('a step back keeps the typed card, whose code is asked again; the end of the booking does not', async () => {
  const { navigation } = await review();
  typeCard('123');
  await screen.findByText('Master Card •••• 2222');
  // Replacing the route unmounts the step, so whatever is still there afterwards was kept outside
  // the screen.
  act(() => navigation.dispatch(StackActions.replace('TripSummary')));
  expect(Object.values(readState().typedCards)).toMatchObject([{ cardSecurityCode: '' }]);
  act(() => navigation.dispatch(StackActions.replace('ReviewAndPayView')));
  await screen.findByText('Master Card •••• 2222');
  await screen.findByLabelText('Security code');
  // Unmounting the whole flow ends the booking, and with it the typed card has to leave the store.
  // A mere change of step, as above, must not do that.
  screen.unmount();
  expect(readState().typedCards).toEqual({});
});

// The first row has only the payment without an answer. The second puts a successful booking of
// the same route before it, whose trip could be mistaken for the answer to the later payment.
test.each([
  ['', []],
  [', also right after one on the same route that went well', ['123']],
])('after a payment without an answer, the next booking asks before it charges%s', async (_when, earlier) => {
  const paid: number[] = [];
  // Each round is a complete booking: review, pay, leave, and forget the search so that the next
  // one starts afresh. The unanswered one has a dialog to close, while the successful one ends on
  // the confirmation.
  for (const code of [...earlier, '444']) {
    paid.push((await review()).total());
    await payTyped(code);
    if (code === '444') fireEvent.press(await screen.findByText('Close'));
    else await screen.findByText(BOUGHT);
    await settle();
    screen.unmount();
    removeSearchFlight();
  }
  // Fetches the trips again before the next booking. Even with a fresh list the unanswered payment
  // must still count as open.
  await renewTripList();

  await review();
  screen.getByText(/You may have paid for MEX – CUN/);
  typeCard('123');
  await isReady();
  await pressTwice('payButton');
  const goOn = await screen.findByText('Book anyway');
  // At this point the new booking has only asked. The list also contains the payment made with
  // 444, which was charged although the app got no answer.
  expect(chargedAmounts()).toEqual(paid);
  fireEvent.press(goOn);
  await screen.findByText(BOUGHT);
  expect(screen.queryByText('Book again?')).toBeNull();
  await settle();
  // The earlier one is still open.
  expect(renderAppHook(useUnansweredRoute).result.current).toBe('MEX – CUN');
});

/** The trip is there, and the app has not heard of it. */
async function bookWithoutAnswer(): Promise<{ paid: number; reservationCode: string }> {
  const paid = (await review()).total();
  await payTyped('444');
  fireEvent.press(await screen.findByText('Close'));
  screen.unmount();
  removeSearchFlight();
  // Drops what the app remembers of its payments in this run, so that the next booking begins
  // without the state of the last one.
  forgetPayments();
  // The app was never told the code, so it is taken from the backend. A Map keeps the order of
  // insertion, which makes the last key the newest reservation.
  const reservationCode = [...backend.world.of(reservations).records.keys()].at(-1) ?? '';
  return { paid, reservationCode };
}

test('whoever books a flight again whose payment had no answer, and whose trip has come, is told so first', async () => {
  const { paid, reservationCode } = await bookWithoutAnswer();
  // This hook is mounted on its own while the trip is fetched, so that the arriving trip can be
  // taken as the answer to the open payment. It is unmounted again before the new booking opens.
  const updates = renderAppHook(useTripsAsAnswers);
  await act(() => fetchGetReservation({ lastName: 'Ríos', reservationCode }));
  await settle();
  updates.unmount();

  await review();
  // Once the trip is known, the doubtful warning gives way to the definite one with the
  // reservation code.
  expect(screen.queryByText(/You may have paid/)).toBeNull();
  const told = `Your trip is already booked: MEX – CUN · ${reservationCode}.`;
  screen.getByText(told, { exact: false });
  await payTyped();
  const goOn = await screen.findByText('Book anyway');
  // The text now stands twice, once in the notice on the page and once in the dialog that asks
  // before paying.
  expect(screen.getAllByText(told, { exact: false })).toHaveLength(2);
  expect(chargedAmounts()).toEqual([paid]);
  fireEvent.press(goOn);
  await screen.findByText(BOUGHT);
});

test('so is whoever books another day while that trip comes', async () => {
  const { paid, reservationCode } = await bookWithoutAnswer();
  // Unlike in the test before, the hook stays mounted and the trip arrives while the step for day
  // 31 is already open. The notice has to appear on a page that was drawn without it.
  renderAppHook(useTripsAsAnswers);
  await review({ day: 31 });
  await act(() => fetchGetReservation({ lastName: 'Ríos', reservationCode }));
  await settle();
  screen.getByText(`Your trip is already booked: MEX – CUN · ${reservationCode}.`, { exact: false });
  await payTyped();
  await screen.findByText('Book anyway');
  expect(chargedAmounts()).toEqual([paid]);
});

test('the bought trip stands in the list, open for check-in, and nothing leads back to the payment', async () => {
  // A flight one day ahead is close enough for check-in, which the CKI status further down depends
  // on.
  const { navigation, total } = await review({ day: 1, hasExtras: true });
  // Holding back the answer keeps the payment under way, so that the test can try to go back in
  // the middle of it. The route must not change until the answer is released.
  const release = holdAnswers('payment');
  await payTyped();
  await screen.findByText(/We’re completing your reservation/);
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('ReviewAndPayView');
  await release();

  await screen.findByText('Add bags');
  screen.getByText('MEX – CUN');
  const [trip] = readReservations();
  screen.getByText(trip?.reservationCode ?? '');
  expect(trip?.bookedLegCollection[0]?.windowLegStatus).toBe('CKI');
  const paid = { status: 'PAID', segmentCode: trip?.bookedLegCollection[0]?.segments[0]?.segmentCode };
  expect(trip?.passengers[1]).toMatchObject({ ancillaries: [paid], seats: [{ ...paid, seatCode: '10A' }] });
  expect(chargedAmounts()).toEqual([total()]);
  // The reservation's own total leaves out the seat and the bag, 1000 each, although the charge
  // covers them.
  expect(trip?.currency.total).toBe(total() - 2000);
  expect(backend.calls('payment')[0]?.body).toMatchObject({
    route: 'MEX-CUN',
    tripType: 'One-Way',
    paymentRequired: true,
  });
  // Exactly two matches: one purchase and one journey_success. A third would mean that the booking
  // was recorded twice.
  await waitFor(() =>
    expect(events().filter((name) => /purchase|journey_success/.test(String(name)))).toHaveLength(2),
  );
  expect(vendorLog.of('survey', 'setString').map(({ args }) => args[1])).toContain(trip?.reservationCode);
  act(() => navigation.goBack());
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Booker'));
  // A single root route shows that the booking stack is gone, so no step back can reach the
  // payment again.
  expect(navigation.getRootState()?.routes).toHaveLength(1);
});

test('everything is listed at the price that was offered, and adds up to the total', async () => {
  const { total } = await review({ hasExtras: true });
  // Flights are the total less the 2000 of extras. Together the three rows give the total again,
  // so the taxes listed below them must already be contained in these prices.
  const listed = { Flights: total() - 2000, Seats: 1000, Baggage: 1000 };
  for (const [name, price] of Object.entries(listed))
    screen.getByRole('button', { name: `${name}, ${formatPriceCurrency(price, 'MXN')}` });
  screen.getByRole('button', { name: /^Taxes included, / });
});

test('a purchase whose tickets are late is recorded with its flights although the traveller has left', async () => {
  const { session } = await review();
  // The reservation is put into the backend by hand, and the payment's answer names it without any
  // passengers. The app then has a code but no tickets, and has to ask for the reservation, whose
  // answer is held back.
  reserve(session, backend.world, { reservationCode: 'LATER1', tickets: 2 });
  backend.next('payment', { body: { reservationCode: 'LATER1', currencyCode: 'MXN', passengers: [] } });
  const release = holdAnswers('reservation');
  await payTyped();
  await screen.findByText('We’re confirming your tickets');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(screen.queryByText('We’re confirming your tickets')).toBeNull());
  // Until the reservation arrives there are no flights to report, so the purchase must not be
  // recorded yet. Once released, it is recorded with its items although the confirmation has been
  // closed.
  expect(events()).not.toContain('purchase');
  await release();
  await waitFor(() => expect(events()).toEqual(expect.arrayContaining(['purchase', 'journey_success'])));
  const [, parameters] =
    vendorLog.of('analytics', 'logEvent').find(({ args }) => args[0] === 'purchase')?.args ?? [];
  expect(parameters).toMatchObject({ pnr: 'LATER1', items: [expect.anything()] });
});

test('what was booked is among the trips although its screen has gone', async () => {
  await review();
  const release = holdAnswers('payment');
  await payTyped();
  // The screen goes while the payment is still under way. The trip can then reach the list only if
  // the work after the answer does not depend on a mounted component.
  screen.unmount();
  await release();
  await waitFor(() => expect(readReservations()).toHaveLength(1));
});

test('a passenger who is incomplete is asked for, and a total that has changed is shown; neither is paid', async () => {
  const { navigation, session, total } = await review({ named: 1 });
  await payTyped();
  // The index in the route counts from 1, so 2 stands for Iván, the second adult.
  await waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ passengerIndex: 2 }));
  act(() => navigation.goBack());

  // Raises each fare on the backend's side only, so the page still shows the old total when Pay is
  // pressed. The payment must stop and show the new amount before either service is called.
  for (const { currency } of session.fares) currency.total += 100;
  await isReady();
  await pressTwice('payButton');
  await screen.findByText('Your total has changed');
  await shows(total());
  expect([...backend.calls('cybersource'), ...backend.calls('payment')]).toEqual([]);
});

test.each([
  [
    'a name that is none',
    (cart: CartAnswer) => ({ ...cart, passengers: [{ passengerDetails: { firstName: {} } }] }),
  ],
  ['no flights', (cart: CartAnswer) => ({ ...cart, legCollection: [] })],
])('a cart with %s at the press of Pay stops the payment, and the booking stays', async (_name, damage) => {
  const { session, total } = await review();
  // The damaged cart is served four times, so that asking again does not at once get a good one.
  // The dialog may take up to ten seconds to come.
  backend.next('products', { body: damage(cartOf(session)), times: 4 });
  await payTyped();
  fireEvent.press(await screen.findByText('OK', {}, { timeout: 10_000 }));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await payTyped();
  await screen.findByText(BOUGHT);
  expect(chargedAmounts()).toEqual([total()]);
});

test('a seat that somebody else has booked meanwhile is not sold again', async () => {
  const { session, total } = await review();
  const [first] = session.passengers;
  const segmentCode = session.legs[0]?.segments[0]?.segmentCode ?? '';
  const currency = { total: 0, totalTaxes: 0 };
  // The seat is put into the session first, so that the reservation made from it below takes 24A
  // while this booking still has it in its cart. It costs nothing, so losing it leaves the total
  // as it was.
  first?.seat.push({ currency, isPassengerDefault: false, seat: '24A', seatLabel: '24A', segmentCode });
  reserve(session, backend.world, { reservationCode: 'QUICKR', tickets: 2 });
  await payTyped();
  await screen.findByText('A seat is no longer available');
  expect([first?.seat, chargedAmounts()]).toEqual([[], []]);
  await shows(total());
});

test('after two refusals the booking is held, once the traveller has agreed, also after a step back', async () => {
  const { navigation } = await review();
  for (const _try of [1, 2]) {
    await payTyped('333');
    fireEvent.press(await screen.findByText('Close'));
  }
  // Opens the step anew to show that the count of refusals does not live in the screen. Otherwise
  // a step back would give the traveller fresh attempts.
  act(() => navigation.dispatch(StackActions.replace('ReviewAndPayView')));
  await isReady();
  fireEvent.press(screen.getByTestId('payButton'));
  await screen.findByText('Hold this reservation?');
  // Still the two refused attempts: the question alone sends nothing. The third call comes only
  // after the traveller agrees, without billing data and with paymentRequired false.
  expect(backend.calls('payment')).toHaveLength(2);
  // The same words stand on the page's button and in the dialog; the last match is the one in the
  // dialog.
  fireEvent.press(screen.getAllByText('Hold and pay later').at(-1) as never);
  await screen.findByText(/^Pay by /);
  expect(backend.calls('payment')[2]?.body).toMatchObject({ billingData: {}, paymentRequired: false });
  expect(chargedAmounts()).toEqual([]);
  expect(events()).not.toContain('purchase');
});

test('a hold without an answer does not read as a payment', async () => {
  await review();
  // The screening turns this card down, so it is not charged.
  backend.next('payment', { status: 504, isHandled: true });
  await payTyped('222');
  await screen.findAllByText('Your reservation may be on hold');
  expect(screen.queryByText(/confirming your payment/)).toBeNull();
  expect([screen.getByTestId('payButton').props.accessibilityState?.disabled, chargedAmounts()]).toEqual([
    true,
    [],
  ]);
});

describe('a member’s plan with a fee', () => {
  // The row number picks an option from the list of plans. In these tests row 0 is one payment,
  // row 2 is six payments and row 3 is twelve.
  async function choosePlan(row: number): Promise<void> {
    await isReady();
    fireEvent.press(await screen.findByTestId('paymentPlanRow'));
    fireEvent.press(await screen.findByTestId(`paymentPlanOption${row}`));
    fireEvent.press(screen.getByText(/^Use /));
    await screen.findByTestId('paymentPlanRow');
  }

  async function withSixPayments() {
    await logIn();
    const booking = await review();
    // Remembers the total before the plan is chosen. The difference from the later total is the
    // fee, and tests that take the plan away expect exactly this amount back.
    const plain = booking.total();
    await screen.findByText('Interest-free installments available');
    await choosePlan(2);
    await screen.findByText(/^6 payments of/);
    expect(booking.total()).toBeGreaterThan(plain);
    await shows(booking.total());
    return { ...booking, plain };
  }

  // The saved card stays chosen and only its code is typed. Going through payTyped would enter
  // another card, and the plan would go with the old one.
  async function payWithCode(code: string): Promise<void> {
    await isReady();
    fireEvent.changeText(screen.getByLabelText('Security code'), code);
    await pressTwice('payButton');
  }

  test('is charged with the fee of the plan chosen last', async () => {
    const { session, total } = await withSixPayments();
    await choosePlan(3);
    await shows(total());
    // toMatchObject also compares the length of a list, so the single entry proves that the fee
    // for six payments was replaced by the one for twelve and not added to it.
    expect(session.passengers[0]?.ancillaries).toMatchObject([{ ancillaryCode: 'M05' }]);
    await payWithCode('111');
    await screen.findByText(BOUGHT);
    screen.getByText(/^12 payments of/);
    expect(chargedAmounts()).toEqual([total()]);
  });

  // Both ways of giving up the plan must take its fee out of the cart, so the shown total and the
  // backend's total return to the amount before.
  test.each([
    ['one payment', () => choosePlan(0)],
    ['another card', async () => typeCard('123')],
  ])('goes with %s', async (_name, change) => {
    const { plain, total } = await withSixPayments();
    await change();
    await shows(plain);
    expect(total()).toBe(plain);
  });

  test('is told of while a card without plans is chosen', async () => {
    await logIn();
    await review();
    await screen.findByTestId('paymentPlanRow');
    // The typed card takes the place of the chosen Visa and has no plans, so the plan row gives
    // way to the offer. The saved Visa is still among the cards the offer looks through.
    const amex = { ...typedCard('1234'), cardCode: 'AX', cardNumber: '371449635398431' };
    act(() => handleAddPaymentMethod(amex));
    fireEvent.press(await screen.findByText('Pay in interest-free installments'));
    await screen.findByText('Interest-free');
  });

  test('that cannot be taken out keeps its card', async () => {
    await withSixPayments();
    // Taking the fee out goes through this call, and here it fails. The change of card must then
    // be undone as well, or a card would be left with a fee that belongs to another card's plan.
    backend.next('addAncillaryOfferBaggage', { status: 500 });
    typeCard('123');
    await screen.findByText(/your card and plan stay as they were/);
    screen.getByText('Visa •••• 4444');
  });

  test('is not in the total of a hold after two refusals', async () => {
    const { plain } = await withSixPayments();
    for (const _try of [1, 2]) {
      await payWithCode('333');
      fireEvent.press(await screen.findByText('Close'));
    }
    // The fee leaves the cart after the second refusal, and the footer shows it a moment later,
    // hence the wait.
    await waitFor(() =>
      expect(screen.getByTestId('payTotal')).toHaveTextContent(formatPriceCurrency(plain, 'MXN'), {
        exact: false,
      }),
    );
  });

  test('is not part of a booking that the screening holds', async () => {
    // The screening decides only after Pay is pressed, when the fee is already in the total. Both
    // the page and the stored reservation must show the amount without it.
    const { plain } = await withSixPayments();
    await payWithCode('222');
    await screen.findByText(HELD);
    screen.getByText(formatPriceCurrency(plain, 'MXN'));
    expect([...backend.world.of(reservations).records.values()].at(-1)).toMatchObject({
      typeReservation: 'ONHOLD',
      currency: { total: plain },
    });
  });
});

// The code depends on the number of payments and the region together, as in 6 payments in PLA
// giving M02 and 18 in USA giving M14.
test.each([
  [6, 'PLA', 'M02'],
  [18, 'USA', 'M14'],
  [3, 'EUR', 'M15'],
  [4, 'PLA', ''],
  [6, 'OCE', ''],
])('the fee of %i payments in %s', (paymentPlan, region, code) =>
  expect(getMSICode({ paymentPlan, region })).toBe(code),
);

test('an offer of fees leaves out what is no record, and starts with nothing chosen', () => {
  const { othersAncillaries } = new AncillaryCollection({
    othersAncillaries: [null, { ancillaryCode: 'M02' }],
  });
  // The null entry is dropped instead of becoming an empty offer. The one that remains gets
  // defaults for the fields it lacked, with isAdded null meaning that nothing has been chosen.
  expect(othersAncillaries).toMatchObject([{ ancillaryCode: 'M02', isAdded: null, order: 0 }]);
});

// Without a required payment the booking counts as held, even with a ticket number. With one,
// missing tickets leave it pending until the reservation itself says PAID. A reservation on hold
// does not settle the matter, since a payment was sent.
test.each([
  ['sent without a card', false, ['1'], undefined, 'held'],
  ['no list', true, undefined, undefined, 'pending'],
  ['empty tickets', true, [''], undefined, 'pending'],
  ['no list, and a paid reservation', true, [], 'PAID', 'bought'],
  ['no list, and a held reservation', true, [], 'ONHOLD', 'pending'],
])('an answer with %s', (_name, paymentRequired, tickets, typeReservation, kind) => {
  // An undefined list stays undefined here, which keeps the case without any list apart from the
  // one with an empty list.
  const answer = { passengers: tickets?.map((eticketNumber) => ({ eticketNumber })) } as Booked['answer'];
  const trip = typeReservation ? new FlightDetail({ typeReservation, ticketTimeLimit: 1 }) : undefined;
  expect(bookingStatusOf({ answer, paymentRequired }, trip).kind).toBe(kind);
});

test('a step back and forth does not forget what another window has paid for', async () => {
  const { navigation } = await review();
  // Stands for a payment of the same route made elsewhere, noted while this step is already open.
  // The notice must appear at once and outlast the step being left and opened again.
  const ofOtherWindow = noteCharge({ route: 'MEX – CUN' });
  await act(async () => {
    await ofOtherWindow.send();
    ofOtherWindow.settle(true);
  });
  screen.getByText(/You may have paid for MEX – CUN/);
  act(() => navigation.dispatch(StackActions.replace('TripSummary')));
  await settle();
  act(() => navigation.dispatch(StackActions.replace('ReviewAndPayView')));
  await isReady();
  await payTyped();
  await settle();
  // The press of Pay was stopped because of the other payment, so this booking has charged
  // nothing.
  expect(chargedAmounts()).toEqual([]);
});
