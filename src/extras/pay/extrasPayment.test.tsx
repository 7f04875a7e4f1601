/*
 * Drives the payment screens from a filled cart to the confirmation, against a simulated backend
 * whose faults and delays are queued per service. Helpers put bags or seats into the real store,
 * open the payment and type a card; the tests then compare what the traveller reads with the
 * requests sent and the charges recorded. Order matters: the trip comes before its cart, the cart
 * before the review, and a fault before the request it is meant to hit. The thread through the
 * tests is that nothing is charged twice and that nothing uncertain is told as certain.
 */
import { changeTrip } from '@backend/control';
import { bagPriceOf, deliverBag } from '@backend/extras/bags';
import { memberOf } from '@backend/members/members';
import { charges } from '@backend/payments/charge';
import { savedCardOfToken } from '@backend/payments/savedCards';
import { lateness, reservationOf } from '@backend/reservations/reservations';
import { assignSeat, tripSeatPrice } from '@backend/seats/assignSeat';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import PaymentStack from '@/app/navigation/PaymentStack';
import { store } from '@/app/store/store';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { bagsCodeOrder } from '@/core/reservation/bagCodes';
import { FareFamily } from '@/core/reservation/fareFamilies';
import { useToast } from '@/design-system/components/toasts/useToast';
import { storedCredentials, storedToken } from '@/member/session/storedLogin';
import { forgetPayments } from '@/payments/checkout/paymentState';
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import { usePaidTripsAsAnswers } from '@/reservation/data/paidTrips';
import { readReservation, storeReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { checkQuarentineCKI } from '@/telemetry/experiments/surveyCooldown';
import { restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { setConnected } from '@/testing/device';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { ANA, lapse, logIn } from '@/testing/member';
import {
  chargedAmounts,
  pressTwice,
  typeCard,
  underEachSecurityCode,
  WithStorefront,
  withoutPausesBetweenLooks,
} from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { toCartSeat } from '../cart/cartSeat';
import { cartPassengersOf } from '../cart/useCart';
import type { PurchaseType } from '../model/tripCart';
import { addAncillaryToCart, addSeatToCart, createCart, repriceCart } from '../store/cartSlice';

withoutPausesBetweenLooks();

const DONE = 'Added to your trip';
const UNKNOWN = 'We’re still confirming your payment';
/**
 * Shared by the cart, the bag that is delivered directly and the offer in the tests below, so that
 * all three speak of the same product.
 */
const code = bagsCodeOrder.extraBags[0] ?? '';

/**
 * Builds a new model from the stored reservation at each call. Call it again after a change; a
 * model kept from before may be out of date.
 */
const tripOf = (pnr: string) => new FlightDetail(readReservation({ pnr, lastName: 'GARCIA' }));

/**
 * The trip has to be stored and opened first, because the cart's passengers are taken from it.
 */
async function startCart(reservationCode: string): Promise<FlightDetail> {
  await addTrip(reservationCode);
  openTrip(reservationCode);
  const trip = tripOf(reservationCode);
  act(() => void store.dispatch(createCart({ reservationCode, passengers: cartPassengersOf(trip) })));
  return trip;
}

/** A bag for Ana on a leg of hers. */
function addBag(index: number, purchaseType: PurchaseType): void {
  // A missing price falls back to zeros. The backend's own price is used so that the cart agrees
  // with what it will charge: 400 for a bag paid by card, 4,000 points for one paid with points.
  const {
    base = 0,
    total = 0,
    totalCPPoints = 0,
    totalTax: tax = 0,
  } = bagPriceOf(code, FareFamily.BASIC) ?? {};
  // The index picks the leg of the trip, and only a REVENUE bag counts as a cash payment.
  const ancillary = {
    code,
    legCode: tripOf('BAGS15').getAllLegCodes()[index] ?? '',
    groupCode: 'BG',
    purchaseType,
    isCashPayment: purchaseType === 'REVENUE',
    currency: { base, tax, total, totalCPPoints },
  };
  act(
    () =>
      void store.dispatch(
        addAncillaryToCart({ reservationCode: 'BAGS15', passengerNameNumber: '01.01', ancillary }),
      ),
  );
}

/** One on each leg that is given a way to pay. */
async function addBags(...ways: PurchaseType[]): Promise<void> {
  await startCart('BAGS15');
  // The position of a way to pay is also the leg's index: 'REVENUE', 'REWARDS' puts a bag for the
  // card on the first leg and one for points on the second.
  for (const [index, purchaseType] of ways.entries()) addBag(index, purchaseType);
}

/**
 * Renders nothing, but puts up a toast once mounted. With autoHide off it doesn't leave by itself,
 * so a test can tell that something else took it away. The void keeps the effect from returning a
 * value that React would take for a cleanup.
 */
function Told({ text }: { text: string }) {
  const { addToast } = useToast();
  useEffect(() => void addToast({ text1: asIs(text), autoHide: false }), [addToast, text]);
  return null;
}

const openPayment = () =>
  renderScreen(
    <WithStorefront>
      <PaymentStack />
    </WithStorefront>,
  );

/**
 * Waits for the Pay button, so the cart must hold something: an empty one shows the empty state
 * instead, and a test that expects that calls openPayment directly.
 */
async function review() {
  const view = openPayment();
  await screen.findByTestId('payButton');
  return view;
}

async function reviewTwoBags() {
  await addBags('REVENUE', 'REVENUE');
  return review();
}

/**
 * In these tests the typed code picks the outcome: '123' pays for everything, '555' for a part,
 * and '333' is refused. The button is pressed through pressTwice, and yet the tests expect a
 * single charge.
 */
async function payTyped(securityCode = '123'): Promise<void> {
  typeCard(securityCode);
  await pressTwice('payButton');
}

// The amounts follow from two bags at 400 each: 800 in full, and 400 when one goes through. A
// payment that went through without an answer must read exactly like an answered one.
underEachSecurityCode('two bags', {
  open: async () => {
    await reviewTwoBags();
    screen.getByText('Pay $800 MXN');
    return 800;
  },
  partialAmount: 400,
  told: {
    paid: DONE,
    screenedOut: /couldn’t approve this payment/,
    declined: 'Your card was declined',
    paidUnanswered: DONE,
    partial: 'We charged only $400 MXN to your card ending in 2222.',
    notAuthorised: 'Your bank didn’t approve the payment',
    rollbackFailed: /may show a charge/,
    unpaidUnanswered: /doesn’t show a payment yet/,
  },
});

underEachFault(
  'the charge is told as it ended',
  { service: 'postPayment', writes: true },
  async ({ isAnswered, isHandled, strike }) => {
    // The fault strikes after the review is open and before the press, so it meets the payment and
    // not the loading of the screen.
    await reviewTwoBags();
    strike();
    await payTyped();
    // If the charge was carried out, the traveller reads that it is done, answered or not. If it
    // wasn't, an answer that is a fault warns against paying again, and no answer at all says that
    // the trip shows no payment yet.
    await screen.findAllByText(
      isHandled ? DONE : isAnswered ? /don’t pay again/ : /doesn’t show a payment yet/,
    );
    expect(chargedAmounts()).toEqual(isHandled ? [800] : []);
  },
);

test('a bag whose payment got no answer is no reason to warn once the trip shows it, also after a restart', async () => {
  // Read anew at each use, as the mark is stored with the trip and changes during the test.
  const sentAt = () => tripOf('BAGS15').chargeSentAt;
  await addBags('REVENUE');
  await review();
  // The trip can be read before the charge, and not after it.
  backend.next('reservation', { delay: 0 });
  // Queued behind the one read that is answered, so the three dropped reads are those that follow
  // the charge and the app can't find out how it ended.
  backend.next('reservation', { drop: true, times: 3 });
  // With dropAfter the charge is carried out and just its answer is lost, which is why 400 is
  // recorded below while the screen is still unsure.
  backend.next('postPayment', { dropAfter: true });
  await payTyped();
  await screen.findAllByText(UNKNOWN);
  expect([chargedAmounts(), sentAt()]).toEqual([[400], expect.any(Number)]);
  // The mark has to outlive the restart, and goes once a later read of the trip shows the bag.
  await restart();
  await waitFor(() => expect(sentAt()).toBeUndefined());
});

// Each case changes something between two presses. The same cart ends as done, while another cart,
// or the same one after the payment state is forgotten, leads to a question first. In all three
// the backend still holds one charge of 400.
test.each([
  ['the same cart is safe under its key', () => undefined, DONE],
  ['another cart asks', () => addBag(1, 'REVENUE'), 'Pay again?'],
  ['the same one asks after a reload', forgetPayments, 'Pay again?'],
])('a bag that was charged without an answer and shows late: %s', async (_name, change, told) => {
  await addBags('REVENUE');
  await review();
  // Keeps the paid bag off the trip for longer than the test lasts, so looking at the trip can't
  // settle what happened.
  backend.world.of(lateness).seconds = 600;
  backend.next('postPayment', { dropAfter: true });
  await payTyped();
  await screen.findByText('Your trip doesn’t show a payment yet. You can try again.');
  fireEvent.press(screen.getByText('OK'));
  act(change);
  await payTyped();
  await screen.findByText(told);
  expect(chargedAmounts()).toEqual([400]);
  // Nobody has to wonder any more once it was answered.
  expect(tripOf('BAGS15').chargeSentAt).toEqual(told === DONE ? undefined : expect.any(Number));
});

test('of a payment without an answer nothing is called uncharged that the trip doesn’t show yet', async () => {
  await reviewTwoBags();
  // One of the two goes through.
  backend.next('postPayment', { dropAfter: true });
  typeCard('555');
  fireEvent.press(screen.getByTestId('payButton'));
  await screen.findByText(/^Your trip doesn’t show the rest yet/);
  screen.getByText(/Not on your trip yet$/);
  // The confirmation leaves out its banner and its list of charges while items may still follow,
  // so neither word may appear anywhere on the screen.
  expect(screen.queryByText(/wasn’t|charged/)).toBeNull();
});

test('a member pays with the default card and its code, and finds the bags on the trip', async () => {
  await logIn();
  const { navigation } = await reviewTwoBags();
  await screen.findByText('Visa •••• 4444');
  fireEvent.press(screen.getByTestId('payButton'));
  // A code that is too short is stopped in the sheet, before the card is sent for screening.
  fireEvent.changeText(await screen.findByLabelText('Security code'), '12');
  fireEvent.press(screen.getByTestId('securityCodeSubmit'));
  await screen.findByText('Enter all 3 digits');
  expect(backend.calls('cybersource')).toEqual([]);

  // Held before the code is submitted, so the payment is surely under way when the reset is tried.
  // The route must not change until the answer is released.
  const release = holdAnswers('postPayment');
  fireEvent.changeText(screen.getByLabelText('Security code'), '012');
  await pressTwice('securityCodeSubmit');
  await screen.findByText('Processing your payment…');
  act(() => navigation.reset({ index: 0, routes: [{ name: 'BottomTabNavigationView' }] }));
  expect(navigation.getCurrentRoute()?.name).toBe('ReviewAndPayView');
  await release();

  await screen.findByText(DONE);
  expect(screen.getAllByTestId('addedItem')).toHaveLength(2);
  expect(screen.queryByTestId('partialBanner')).toBeNull();
  expect(backend.world.of(charges)).toMatchObject([{ amount: 800, lastFour: '4444' }]);
  await waitFor(() =>
    expect(backend.calls('cybersourceRemark')[0]?.body).toMatchObject({ comments: 'Agregando PNR BAGS15' }),
  );
  await waitFor(() => expect(tripOf('BAGS15').passengers2[0]?.ancillaries).toHaveLength(2));
  // Closing the confirmation is what empties the cart, hence the total of 0 afterwards.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('TRAVEL_HUB_STACK'));
  expect(store.getState().cartSlice.BAGS15?.total).toBe(0);
});

test('of the saved cards the expired one is not offered but marked, and no brand goes unnamed', async () => {
  // These are the backend's own card objects, and they are changed in place before the login so
  // that the app loads them as altered. The first has expired; the second has a brand that gets no
  // name and reads "Card ending in 1111".
  const [visa = {}, other = {}] = ['first', 'second'].map((name) =>
    savedCardOfToken(`tkn-made-up-${name}`, backend.world),
  );
  Object.assign(visa, { expiryDate: '01-2020' });
  Object.assign(other, { cardCode: 'NA', cardType: 'DINERS' });
  await logIn();
  await reviewTwoBags();
  fireEvent.press(await screen.findByText('Card ending in 1111'));
  within(await screen.findByRole('radio', { name: /Visa ••• 4444/ })).getByText('Expired');
  expect(screen.getAllByText('Expired')).toHaveLength(1);
});

test.each([
  ['before the press', undefined],
  ['while the card is screened', 'cybersource'],
  ['while it is charged', 'postPayment'],
])('a login that lapses %s loses neither cart nor card', async (_name, service) => {
  await logIn();
  await reviewTwoBags();
  typeCard('123');
  if (!service) await lapse();
  // The hold must be in place before the press. The test then waits for the one request, lets the
  // login lapse while it is open, and only after that releases the answer. Without a service the
  // login has lapsed before the press.
  const release = service ? holdAnswers(service) : undefined;
  await pressTwice('payButton');
  if (release) {
    await waitFor(() => expect(backend.calls(service)).toHaveLength(1));
    await lapse();
    await release();
  }
  await screen.findByText(DONE);
  // Nobody is asked for a password in the middle of a payment.
  expect(screen.queryAllByText('You’ve been logged out')).toHaveLength(service ? 0 : 1);
  expect(backend.world.of(charges)).toMatchObject([{ amount: 800, lastFour: '2222' }]);
});

test.each([
  ['everything', '123', ['PURCHASE_SUCCESS_CERT']],
  ['a part', '555', []],
])('who was sold %s is shown the surveys %j %j', async (_name, securityCode, surveys) => {
  // Each install returns its undo, and these run at the end so that later tests don't keep the
  // replaced vendors.
  const restore = [
    installVendor('experiments', { getFlag: <Value,>() => true as Value }),
    installVendor('survey', { evaluateIntercept: async () => ({ passed: true }) }),
  ];
  await reviewTwoBags();
  await payTyped(securityCode);
  await screen.findByTestId('paymentConfirmation');
  // A full sale must bring this to false and a partial one to true, matching the survey that is
  // shown or left out.
  await waitFor(async () => expect(await checkQuarentineCKI('TH-QUARENTINE')).toBe(surveys.length === 0));
  await waitFor(() =>
    expect(vendorLog.of('survey', 'displayIntercept').map(({ args }) => args[0])).toEqual(surveys),
  );
  for (const undo of restore) undo();
});

test('without a card Pay leads to the cards, and without a connection it says so; nothing is sent', async () => {
  const { navigation } = await reviewTwoBags();
  fireEvent.press(screen.getByTestId('payButton'));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('SelectPaymentMethod'));
  // Back on the review, a card is typed without a connection, so the two obstacles are met one
  // after the other. The last check covers both presses.
  act(() => navigation.goBack());
  await setConnected(false);
  await payTyped();
  await screen.findByText('You’re offline');
  expect([...backend.calls('cybersource'), ...backend.calls('postPayment')]).toEqual([]);
});

test('a card that was refused stays, beside the way to others, and only its code is asked again', async () => {
  const { navigation } = await reviewTwoBags();
  await payTyped('333');
  fireEvent.press(await screen.findByRole('button', { name: 'Try another card' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('SelectPaymentMethod'));
  act(() => navigation.goBack());
  // Read without waiting, since the refused card must still be there on return. Pay then asks for
  // the code alone, and the new request must still carry the email and phone typed earlier.
  screen.getByText('Master Card •••• 2222');
  fireEvent.press(screen.getByTestId('payButton'));
  fireEvent.changeText(await screen.findByLabelText('Security code'), '123');
  await pressTwice('securityCodeSubmit');
  await screen.findByText(DONE);
  expect(backend.calls('postPayment').at(-1)?.body).toMatchObject({
    paymentDetails: [{ isSavedCard: false, email: 'a@b.mx', phone: { country: '52' } }],
  });
  expect(backend.world.of(charges)).toMatchObject([{ amount: 800, lastFour: '2222' }]);
  // After a payment that succeeded, the store keeps nothing of the typed card.
  expect(store.getState().typedCards).toEqual({});
});

test('when the traveller leaves, nothing of a typed card stays behind that could be charged', async () => {
  const { unmount } = await reviewTwoBags();
  typeCard('123');
  screen.getByText('Master Card •••• 2222');
  unmount();
  expect(store.getState().cartSlice.BAGS15?.paymentDetails).toBeUndefined();
  // The code is matched with its quotes, so that it is found as a value of its own and not as part
  // of a longer number.
  expect(JSON.stringify(store.getState().typedCards)).not.toMatch(/2222|"123"/);
  // Who comes back types only the card again.
  const { navigation } = await reviewTwoBags();
  fireEvent.press(screen.getByTestId('payButton'));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('SelectPaymentMethod'));
  const field = async (label: string) => (await screen.findByLabelText(label)).props.value;
  // The contact details survive the visit and the card number doesn't, so the field comes back
  // empty.
  expect([await field('Email'), await field('Postal code'), await field('Card number')]).toEqual([
    'a@b.mx',
    '06600',
    '',
  ]);
});

// The member starts with 5,000 points and the bag costs 4,000, which leaves 1,000. A reported
// balance of 1,000 stops the payment and leaves all 5,000, whereas a balance that can't be read
// doesn't stop it.
test.each([
  ['enough', undefined, DONE, 1000],
  ['too few', { body: { pointsBalance: 1000 } }, /enough points/i, 5000],
  ['unknown', { status: 500 }, DONE, 1000],
])('points alone ask for no code and no screening: balance %s', async (_name, fault, told, left) => {
  await logIn();
  await addBags('REWARDS');
  await review();
  within(screen.getByTestId('payTotal')).getByText('4,000 pts.');
  // Queued after the review has opened, so that it is there for the balance that is asked for at
  // the press.
  if (fault) backend.next('getBalance', fault);
  await pressTwice('payButton');
  await screen.findAllByText(told);
  expect(memberOf(ANA, backend.world)?.points).toBe(left);
  expect(backend.calls('cybersource')).toEqual([]);
});

test('where the points no longer suffice, the card pays for what they were to pay', async () => {
  await logIn();
  await addBags('REVENUE', 'REWARDS');
  await review();
  // The second bag costs 4,000 points, so 1,000 can't cover it. Once the traveller agrees to the
  // card, the total becomes 400 + 400 = 800 and the charge must show no points.
  backend.next('getBalance', { body: { pointsBalance: 1000 } });
  await payTyped();
  fireEvent.press(await screen.findByText('Pay by card'));
  await screen.findByText('Pay $800 MXN');
  await payTyped();
  await screen.findByText(DONE);
  expect(backend.world.of(charges)).toMatchObject([{ amount: 800, points: 0 }]);
});

test('after a lapsed login Pay asks for it, and points are then paid', async () => {
  await logIn();
  await addBags('REWARDS');
  await review();
  await lapse();
  // Turning down the login that is offered after the lapse leaves the cart payable, and it is the
  // press on Pay that asks again, as points can't be spent without one.
  fireEvent.press(await screen.findByText('Not now'));
  fireEvent.press(screen.getByTestId('payButton'));
  await screen.findByText('Log in to pay with points');
  expect(backend.calls('postPayment')).toEqual([]);
  await logIn();
  await pressTwice('payButton');
  await screen.findByText(DONE);
  expect(memberOf(ANA, backend.world)?.points).toBe(1000);
});

test('a login that lapses at the press is told once, and nothing is sent', async () => {
  await logIn();
  await addBags('REWARDS');
  await review();
  // Removes the stored login without the app being told, so it can notice this no earlier than its
  // next request.
  await storedCredentials.remove();
  await storedToken.remove();
  await pressTwice('payButton');
  await screen.findByText('Log in to pay with points');
  // Lets pending work finish first; otherwise a second message could still appear after the check
  // for its absence.
  await settle();
  expect(screen.queryByText('Something went wrong')).toBeNull();
  expect(backend.calls('postPayment')).toEqual([]);
});

test('of card and points only the card went through', async () => {
  await logIn();
  await addBags('REVENUE', 'REWARDS');
  await review();
  // With the part that goes through being the card's, 400 is charged and the points stay
  // untouched.
  await payTyped('555');
  await screen.findByText('None of your points were used.');
  expect(backend.world.of(charges)).toMatchObject([{ amount: 400, points: 0 }]);
});

test('while nobody can look Pay stays off, and opening the payment again finds it paid', async () => {
  const { unmount } = await reviewTwoBags();
  const release = holdAnswers('cybersource');
  await payTyped('444');
  await waitFor(() => expect(backend.calls('cybersource')).toHaveLength(1));
  // Queued while the screening is held, so the three lost reads are those made after the release,
  // when the app tries to see what became of the payment.
  backend.next('reservation', { drop: true, times: 3 });
  await release();
  await screen.findAllByText(UNKNOWN);
  expect(screen.getByTestId('payButton')).toBeDisabled();
  unmount();

  // Nothing is typed or pressed this time. Mounting the screens again is enough to find the
  // payment, and the charge stays a single 800.
  renderScreen(<PaymentStack />);
  await screen.findByText(DONE);
  expect(screen.getAllByTestId('addedItem')).toHaveLength(2);
  expect(chargedAmounts()).toEqual([800]);
});

test('after a reload, which forgets lock and key, what is paid is not charged again', async () => {
  const { unmount } = await reviewTwoBags();
  // Kept from before the payment and stored again below, so the device believes the bags unpaid
  // while the backend knows better.
  const unpaid = readReservation({ pnr: 'BAGS15', lastName: 'GARCIA' });
  await payTyped();
  await screen.findByText(DONE);
  unmount();
  forgetPayments();
  await addBags('REVENUE', 'REVENUE');
  // A device that knew of the bags would keep them out of the cart.
  await act(() => unpaid && storeReservation(unpaid));
  await review();
  await payTyped();
  await screen.findByText('We couldn’t add this to your trip');
  await screen.findByText('There’s nothing to pay');
  expect(chargedAmounts()).toEqual([800]);
});

test('what somebody else has bought meanwhile is not charged again, nor told as charged', async () => {
  await addBags('REVENUE');
  await review();
  const legCode = tripOf('BAGS15').getAllLegCodes()[0] ?? '';
  // Delivered straight into the backend for the same code, leg and passenger as the cart's bag,
  // and after the review has opened, so the app can first learn of it at the press.
  deliverBag('BAGS15', backend.world, { code, legCode, passengerNameNumber: '01.01', emd: '1391' });
  await payTyped();
  await screen.findByText('We couldn’t add this to your trip');
  await screen.findByText('There’s nothing to pay');
  expect(backend.calls('postPayment')).toEqual([]);
});

test('who pays for a bag of a flight that was canceled meanwhile hears just that', async () => {
  await addBags('REVENUE');
  await review();
  // Canceled after the review is open. The message must end with the assurance that nothing was
  // charged, and no payment may have been sent.
  changeTrip({ code: 'BAGS15', isCancelled: true }, backend.world);
  await payTyped();
  await screen.findByText(/^Your flight is canceled\. .* Nothing was charged\.$/);
  expect(backend.calls('postPayment')).toEqual([]);
});

/** A seat for each of the passengers that are named. */
async function addSeats(seats: Record<string, string>): Promise<void> {
  // Seats go on the first flight of the first leg. Their prices come from the backend's own
  // record, so a seat in the cart costs what the charge will ask for.
  const segmentCode = (await startCart('WIDE15')).legCollection[0]?.segments[0]?.segmentCode ?? '';
  const record = reservationOf('WIDE15', backend.world);
  for (const [nameNumber, seatCode] of Object.entries(seats)) {
    const currency = record && tripSeatPrice(record, segmentCode, seatCode);
    const seat = toCartSeat({
      currentSegmentCode: segmentCode,
      passengerId: nameNumber,
      seat: { code: seatCode, choice: { currency } },
    });
    act(() => void store.dispatch(addSeatToCart({ reservationCode: 'WIDE15', nameNumber, seat })));
  }
}

test.each([
  ['bags', 'BAGS15', () => addBags('REVENUE', 'REVENUE')],
  ['a seat', 'WIDE15', () => addSeats({ '01.01': '10A' })],
])('%s whose price has changed can be had for the new one, once it was seen', async (_name, pnr, fill) => {
  await fill();
  // The right total is read before the prices are falsified, as it is the one that the second
  // press must charge.
  const { passengers, total = 0 } = store.getState().cartSlice[pnr] ?? { passengers: [] };
  const old = { base: 99, subTotal: 99, tax: 0, total: 99 };
  // Gives every item a stale price of 99, under currency for a bag and on the seat itself for a
  // seat. A bag then shows 99 where the backend asks 400. The first press may only announce the
  // new total, and the second pays it.
  const before = passengers.map((passenger) => ({
    ...passenger,
    ancillaries: passenger.ancillaries.map((bag) => ({ ...bag, currency: { ...bag.currency, ...old } })),
    seats: passenger.seats.map((seat) => ({ ...seat, ...old })),
  }));
  act(() => void store.dispatch(repriceCart({ reservationCode: pnr, passengers: before })));
  await review();
  await payTyped();
  await screen.findByText('Your total has changed');
  expect(chargedAmounts()).toEqual([]);
  await screen.findByText(`Pay ${formatPriceCurrency(total, 'MXN')}`);
  await payTyped();
  await screen.findByText(DONE);
  expect(chargedAmounts()).toEqual([total]);
});

test('a bag that is no longer sold is named as it leaves the cart; of what the bags’ offer does not know, it says nothing', async () => {
  await addBags('REVENUE', 'REVENUE');
  const [first = '', second = ''] = tripOf('BAGS15').getAllLegCodes();
  const [ana, ...others] = store.getState().cartSlice.BAGS15?.passengers ?? [];
  // A copy of the first bag under another code and group. The offer below doesn't mention it, and
  // that silence must not count as "no longer sold".
  const carrier = ana?.ancillaries.slice(0, 1).map((bag) => ({ ...bag, code: 'KEN', groupCode: 'PT' })) ?? [];
  const passengers = ana ? [{ ...ana, ancillaries: [...ana.ancillaries, ...carrier] }, ...others] : [];
  act(() => void store.dispatch(repriceCart({ reservationCode: 'BAGS15', passengers })));
  await review();
  backend.next('postPayment', { status: 400, body: { reason: 'ERR.PC.PAYMENT.SERVICE.BAD_REQUEST' } });
  // Lists the bag for the second leg only, so the first leg's bag is the one to be removed. What
  // stays is the second leg's bag and the copy on the first leg.
  const currencyPerLeg = [{ legCode: second, currency: { total: 400 } }];
  backend.next('ancillariesOffer', { body: { extraBags: [{ rficSubcode: code, currencyPerLeg }] } });
  await payTyped();
  await screen.findByText(
    /^We removed what’s no longer sold: 25 kg bag \(Ana Sofia Garcia, [A-Z]{3} – [A-Z]{3}\)\. Nothing/,
  );
  const left = store.getState().cartSlice.BAGS15?.passengers[0]?.ancillaries;
  expect(left?.map((extra) => [extra.code, extra.legCode])).toEqual([
    [code, second],
    ['KEN', first],
  ]);
});

test('a benefit’s seat is said to be given up before another is paid, and no longer to be theirs after', async () => {
  const record = reservationOf('WIDE15', backend.world);
  const segmentCode = record?.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
  const held = { reservationCode: 'WIDE15', nameNumber: '01.01', segmentCode, seatCode: '11C' };
  // Assigned before addSeats loads the trip, so the app knows from the start that the passenger
  // holds 11C through a benefit.
  assignSeat({ ...held, benefit: 'isRedemptionTier' }, backend.world);
  await addSeats({ '01.01': '10A' });
  renderScreen(
    <WithStorefront>
      <Told text="Seat 11C is yours" />
      <PaymentStack />
    </WithStorefront>,
  );
  await screen.findByText('You have seat 11C through a benefit. You give it up for 10A.');
  screen.getByText('Seat 11C is yours');
  await payTyped();
  // The toast can't hide by itself, so its absence after this shows that the payment took it down.
  await screen.findByText(DONE);
  expect(screen.queryByText('Seat 11C is yours')).toBeNull();
});

test.each([
  ['is assigned after the charge', undefined, 0],
  ['whose answer is lost shows on the trip', { dropAfter: true }, 0],
  ['that fails leaves the other paid', { status: 500 }, 1],
])('a free seat beside a priced one %s', async (_name, fault, missing) => {
  // 10A has a price and 24A is free, so the charge equals the cart's total in all three cases. The
  // free seat goes through updateProducts, which is why the fault is put there.
  await addSeats({ '01.01': '10A', '02.01': '24A' });
  const total = store.getState().cartSlice.WIDE15?.total;
  await review();
  if (fault) backend.next('updateProducts', fault);
  await payTyped();
  await screen.findByText('Free');
  expect(screen.queryAllByTestId('missingItem')).toHaveLength(missing);
  expect(chargedAmounts()).toEqual([total]);
  const seated = reservationOf('WIDE15', backend.world)?.passengers.flatMap((each) => each.seats);
  // Two seats are expected on the backend, less the one that failed. When just the answer is lost
  // the seat was still assigned, so nothing may be told as missing.
  expect(seated?.filter(({ seatCode }) => /10A|24A/.test(seatCode))).toHaveLength(2 - missing);
});

test.each([
  [
    'one of two bags',
    () => addBags('REVENUE', 'REVENUE'),
    async () => {
      await addBags('REVENUE');
      await review();
      await payTyped();
    },
  ],
  [
    'a seat',
    () => addSeats({ '01.01': '10A' }),
    async () => {
      await addSeats({ '01.01': '10A' });
      openPayment();
      // The app shows it on the trip already, and sells it no more.
      await screen.findByText(/^Seats and bags that you add will show up here/);
    },
  ],
])('%s that was paid and shows late is not sent again before a question', async (_what, fill, buyAgain) => {
  await fill();
  // Mounted beside the screens and before the payment, so that it is at work when the paid trip is
  // read.
  renderAppHook(usePaidTripsAsAnswers);
  await review();
  backend.world.of(lateness).seconds = 600;
  // The trip is read before the charge, and takes a moment after it.
  backend.next('reservation', { delay: 0 });
  // The second read answers after 500 ms with a trip that doesn't show the purchase yet. The wait
  // of 700 ms further down lets it arrive before the screens are left.
  backend.next('reservation', { delay: 500 });
  await payTyped();
  await screen.findByText(DONE);
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  screen.unmount();
  await buyAgain();
  // Gives a stray second payment the time to be sent, as the count below would otherwise pass too
  // early.
  await settle();
  expect(backend.calls('postPayment')).toHaveLength(1);
});

test('without a connection nobody who was charged reads that nothing was', async () => {
  await addBags('REVENUE');
  await review();
  backend.world.of(lateness).seconds = 600;
  backend.next('postPayment', { dropAfter: true });
  await payTyped();
  fireEvent.press(await screen.findByText('OK'));
  await setConnected(false);
  await payTyped();
  await screen.findByText('You’re offline');
  // The first attempt did charge 400, though its answer was lost. Being offline for the second
  // must therefore not bring up the sentence that nothing was charged.
  expect([chargedAmounts(), screen.queryByText(/^Nothing was charged\./)]).toEqual([[400], null]);
});
