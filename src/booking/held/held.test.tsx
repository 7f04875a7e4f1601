/*
 * Plays the payment of the held trip HOLD03 through the real screens against a test backend whose
 * world can be changed and whose next answers can be replaced. A test usually opens the review,
 * sets up a change or a fault, pays, and then checks both the text on screen and the amounts
 * really charged. Order matters: opening reads the reservation too, so faults meant for the
 * payment are queued after it. Several tests also read the stored reservation, because what it
 * remembers of a charge decides whether the trip asks to be paid again.
 */
import { changeTrip } from '@backend/control';
import { memberOf } from '@backend/members/members';
import { changeReservation, lateness, reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { reopenPayment } from '@/payments/checkout/pay';
import { forgetPayments } from '@/payments/checkout/paymentState';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import { removeAllTrips } from '@/reservation/data/removing/removeTrips';
import { readReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripStateOf } from '@/reservation/model/tripState';
import { restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { ANA, logIn } from '@/testing/member';
import {
  chargedAmounts,
  pressTwice,
  typeCard,
  underEachSecurityCode,
  WithStorefront,
  withoutPausesBetweenLooks,
} from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import PayReservationOnHoldStack from './PayReservationOnHoldStack';

const PAID = 'Your trip is paid';

// Payment state lives in memory outside the components, so a payment left in doubt by one test
// would otherwise change the next.
beforeEach(forgetPayments);
withoutPausesBetweenLooks();

const review = () =>
  renderScreen(
    <WithStorefront>
      <PayReservationOnHoldStack />
    </WithStorefront>,
  );

/**
 * Leaves the review ready to pay, with its checkbox pressed, and returns the total on the button:
 * 5,000 for the flight and 800 for the bag.
 */
async function open(): Promise<number> {
  await addTrip('HOLD03');
  openTrip('HOLD03');
  review();
  await screen.findByText(/^Pay \$5,800 MXN/);
  fireEvent.press(screen.getByRole('checkbox'));
  await settle();
  return 5800;
}

/**
 * The double press is deliberate: wherever a test then expects a single amount, it also proves
 * that the second press charged nothing.
 */
async function payTyped(): Promise<void> {
  typeCard('123');
  await pressTwice('payButton');
}

// A charge whose answer was lost but which did go through ends on the same title as an answered
// one. The partial case is recognised by the name of a passenger left without a ticket.
underEachSecurityCode('a held trip', {
  open,
  told: {
    paid: PAID,
    paidUnanswered: PAID,
    partial: /Jorge Mendoza/,
    screenedOut: /couldn’t approve this payment/,
    declined: 'Your card was declined',
    notAuthorised: 'Your bank didn’t approve the payment',
    rollbackFailed: 'This purchase can’t be paid again',
    unpaidUnanswered: 'We couldn’t confirm your payment',
  },
});

test('a saved card pays what the blocks add up to, and the trip is held no longer', async () => {
  await logIn();
  await open();
  for (const text of ['$5,000 MXN', 'Taxes included', 'Visa •••• 4444']) await screen.findByText(text);
  // The bag, and the taxes of all.
  expect(screen.getAllByText('$800 MXN')).toHaveLength(2);
  // A saved card comes without its security code, so this press opens the prompt, and the submit
  // button there is the one pressed twice.
  fireEvent.press(screen.getByTestId('payButton'));
  fireEvent.changeText(await screen.findByLabelText('Security code'), '123');
  await pressTwice('securityCodeSubmit');
  await screen.findByText(PAID);
  expect(chargedAmounts()).toEqual([5800]);
  expect(reservationOf('HOLD03', backend.world)?.typeReservation).toBe('PAID');
});

test('a total that has changed is shown before it is charged', async () => {
  await open();
  // Changed behind the open screen, which goes on showing 5,800 until the check before the charge
  // reloads the trip.
  changeReservation('HOLD03', backend.world, (record) => ({
    ...record,
    currency: { ...record.currency, total: 5100 },
  }));
  await payTyped();
  await screen.findByText('Your total has changed');
  // The new flight price of 5,100 plus the 800 bag.
  screen.getByText('Pay $5,900 MXN');
  expect(chargedAmounts()).toEqual([]);
});

test('whose flight home is canceled while the payment is open pays nothing', async () => {
  await open();
  // The review was drawn before this, so it is the reload in the purchase's check that finds the
  // cancellation, ahead of any charge.
  changeTrip({ code: 'HOLD03', flight: 2, isCancelled: true }, backend.world);
  await payTyped();
  await screen.findByText('This trip can’t be paid for now');
  expect(screen.queryByTestId('payButton')).toBeNull();
  expect(chargedAmounts()).toEqual([]);
});

test('out and back on one day is one date', async () => {
  changeReservation('HOLD03', backend.world, (record) => {
    // The first ten characters of the timestamp are the date. It is written over the dates of the
    // return segments, whose times stay as they were.
    const day = record.bookedLegCollection[0]?.segments[0]?.departureDateTime.slice(0, 10) ?? '';
    const [there, back] = record.bookedLegCollection;
    const segments = back?.segments.map((segment) => ({
      ...segment,
      departureDateTime: segment.departureDateTime.replace(/^[\d-]{10}/, day),
      arrivalDateTime: segment.arrivalDateTime.replace(/^[\d-]{10}/, day),
    }));
    return { ...record, bookedLegCollection: [there, { ...back, segments }] } as typeof record;
  });
  await open();
  // Anchored at both ends, so a second date or a range would not match.
  screen.getByText(/^MTY – MEX · \w+ \d+, \d{4}$/);
});

test('after the deadline nobody is urged to pay, and there is a way to help', async () => {
  await addTrip('HOLD03');
  // One second past the limit is enough to take away both the urging and the Pay button.
  changeReservation('HOLD03', backend.world, (record) => ({ ...record, ticketTimeLimit: Date.now() - 1000 }));
  openTrip('HOLD03');
  review();
  await screen.findByText('The payment deadline has passed');
  expect(screen.queryByText('Pay to keep your flight')).toBeNull();
  expect(screen.queryByTestId('payButton')).toBeNull();
  screen.getByRole('button', { name: 'Contact us' });
});

test('points are taken beside the card, and only of a member', async () => {
  // The points come on top of the amount in money, so this trip needs a card and a member's
  // session together.
  changeReservation('HOLD03', backend.world, (record) => ({
    ...record,
    currency: { ...record.currency, points: 2000 },
  }));
  await open();
  // Pressed while logged out: the totals agree, but the check finds no session for the points and
  // stops before the charge.
  await payTyped();
  await screen.findByText('Log in to pay with points');
  await logIn();
  await payTyped();
  await screen.findByText(PAID);
  for (const text of ['$5,800 MXN', 'Mastercard •••• 2222', '2,000 pts']) screen.getByText(text);
  // One charge in money although Pay was pressed in two rounds, and 3,000 points left after the
  // 2,000 were taken.
  expect([chargedAmounts(), memberOf(ANA, backend.world)?.points]).toEqual([[5800], 3000]);
});

test('who has no saved cards is led straight to the form of a new one', async () => {
  await addTrip('HOLD03');
  openTrip('HOLD03');
  const { navigation } = review();
  const row = await screen.findByText('Add a card  +');
  // Pressing the row navigates, and the async act lets that finish before the current route is
  // read.
  await act(async () => fireEvent.press(row));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ type: 'ADD_PAYMENT_METHOD' });
});

test('what was charged is told although the trip leaves the device meanwhile', async () => {
  await open();
  // Holds the answer back, so the trip can be removed while the charge is on its way.
  const release = holdAnswers('paymentsOnHold');
  await payTyped();
  await screen.findByText('Processing your payment…');
  await act(removeAllTrips);
  await settle();
  screen.getByText('Processing your payment…');
  await release();
  await screen.findByText(PAID);
  // The confirmation takes the amounts from its route params, so it can show them without the
  // stored trip.
  screen.getByText('$5,800 MXN');
});

test('a failed rollback keeps Pay off, also after a look at the trip’s extras, and once the trip was removed and the app closed it asks first', async () => {
  await open();
  // This code makes the charge end in the outcome that cannot be paid again.
  typeCard('777');
  await pressTwice('payButton');
  await screen.findByText('This purchase can’t be paid again');
  screen.unmount();
  // Opens the same trip with other contents, which must not lift the block on paying.
  await reopenPayment('HOLD03', 'a bag');
  review();
  await screen.findByText('This purchase can’t be paid again');

  // Neither the trip nor the app's memory outlives this.
  fireEvent.press(screen.getByText('Close'));
  // Removing the trip and restarting clears what blocked the payment outright. What is left is a
  // warning and a question before the next charge.
  await act(removeAllTrips);
  await restart();
  screen.unmount();
  await open();
  screen.getByText('An earlier payment may have gone through');
  await payTyped();
  await screen.findByText('Pay again?');
  // Still the amount of the first attempt alone: the question appeared, and nothing more was sent.
  expect(chargedAmounts()).toEqual([5800]);
});

test('who is found to have paid, if only later, is not asked to pay again while the trip is still held', async () => {
  await open();
  // The trip can be read before the charge, and not after it.
  backend.next('reservation', { delay: 0 });
  // The read before the charge is answered by the entry above. These three are the looks
  // afterwards, which all fail and leave the outcome unknown.
  backend.next('reservation', { drop: true, times: 3 });
  // The charge is carried out and only its answer is lost.
  backend.next('paymentsOnHold', { dropAfter: true });
  await payTyped();
  await screen.findAllByText(/don’t pay again/);
  screen.unmount();
  // The charge had made the trip paid in the backend. Setting it back imitates a reservation that
  // has not caught up, which must not bring back an ordinary request to pay.
  changeReservation('HOLD03', backend.world, (record) => ({ ...record, typeReservation: 'ONHOLD' }));
  await reopenPayment('HOLD03', 'a bag');
  // Built from the stored reservation, so this checks what the device remembers and not what a
  // screen happens to show.
  const trip = new FlightDetail(readReservation({ lastName: 'GARCIA', pnr: 'HOLD03' }));
  expect(tripStateOf(Date.now(), trip).current?.step).toMatchObject({ kind: 'pay', isInDoubt: true });
});

test('after a charge without an answer nobody is asked to pay again, not even when the app was closed', async () => {
  // Reads the store anew on each call, so the same helper serves before the charge, after it and
  // after the refusal.
  const stepOfTrip = () =>
    tripStateOf(Date.now(), new FlightDetail(readReservation({ lastName: 'GARCIA', pnr: 'HOLD03' }))).current
      ?.step;
  await open();
  expect(stepOfTrip()).toMatchObject({ kind: 'pay', isInDoubt: false });
  // Pausing here lets the read before the charge finish. The faults queued next then hit the
  // charge and the looks after it.
  const release = holdAnswers('cybersource');
  await payTyped();
  await settle();
  // Dropped before it is carried out, unlike a fault with dropAfter. That is why one amount is
  // charged at the end of this test.
  backend.next('paymentsOnHold', { drop: true });
  backend.next('reservation', { drop: true, times: 3 });
  await release();
  await screen.findAllByText(/don’t pay again/);
  expect(stepOfTrip()).toMatchObject({ kind: 'pay', isInDoubt: true });
  fireEvent.press(screen.getByText('See my trip'));

  screen.unmount();
  // Stands for closing the app: the memory of the payment is gone, while the stored reservation
  // keeps the mark of the charge.
  forgetPayments();
  review();
  await screen.findByText('An earlier payment may have gone through');
  fireEvent.press(screen.getByRole('checkbox'));
  // With this code the bank refuses the charge.
  typeCard('333');
  await pressTwice('payButton');
  fireEvent.press(await screen.findByText('Pay anyway'));
  fireEvent.press(await screen.findByText('Close'));
  // The bank has refused this charge, and said nothing of the one before.
  expect(stepOfTrip()).toMatchObject({ kind: 'pay', isInDoubt: true });
  await payTyped();
  await screen.findByText(PAID);
  expect(chargedAmounts()).toEqual([5800]);
  // A confirmed payment removes the mark, so nothing is in doubt any longer.
  expect(readReservation({ lastName: 'GARCIA', pnr: 'HOLD03' })?.chargeSentAt).toBeUndefined();
});

// Each row gives a label, the fault, how many seconds late the reservation shows a payment, and
// the text after the second press. The lost charge never arrived, so paying again makes the one
// charge. The other did arrive, so paying again adds none and the outcome stays unconfirmed.
test.each([
  ['lost', { drop: true }, 0, PAID],
  ['made', { dropAfter: true }, 600, 'We’re still confirming your payment'],
])(
  'who would lose the trip before an unanswered charge shows may pay again; it was %s, and there is one',
  async (_, fault, seconds, told) => {
    // Ten minutes from now, in milliseconds: 10 × 60,000 = 600,000.
    const ticketTimeLimit = Date.now() + 10 * 60_000;
    changeReservation('HOLD03', backend.world, (record) => ({ ...record, ticketTimeLimit }));
    await open();
    // 600 seconds are those same ten minutes, so in the second row the payment would not show
    // before the trip expires.
    backend.world.of(lateness).seconds = seconds;
    backend.next('paymentsOnHold', fault);
    await payTyped();
    await screen.findByText(/doesn’t show a payment yet/);
    screen.getByText(/min left to pay/);
    await payTyped();
    await screen.findAllByText(told);
    expect(chargedAmounts()).toEqual([5800]);
  },
);

test('who pays again, is refused, and may have paid before is not told that nothing was charged', async () => {
  const ticketTimeLimit = Date.now() + 10 * 60_000;
  changeReservation('HOLD03', backend.world, (record) => ({ ...record, ticketTimeLimit }));
  await open();
  // The reservation keeps looking unpaid for ten minutes, so the looks after the charge cannot
  // settle the doubt.
  backend.world.of(lateness).seconds = 600;
  backend.next('paymentsOnHold', { dropAfter: true });
  await payTyped();
  fireEvent.press(await screen.findByText('OK'));
  screen.unmount();
  // With the memory gone, the doubt can come from nothing but the stored trip.
  forgetPayments();
  review();
  fireEvent.press(await screen.findByRole('checkbox'));
  await payTyped();
  fireEvent.press(await screen.findByText('Pay anyway'));
  // The words “this time” matter: this attempt was refused, but the earlier one may have gone
  // through, and did, as the single amount below shows.
  await screen.findByText(/^Nothing was charged this time/);
  expect(screen.queryByText('Try another card')).toBeNull();
  expect(chargedAmounts()).toEqual([5800]);
});

test('who tries a lost charge again, and is refused, hears of no earlier payment', async () => {
  await open();
  // This charge never arrives, so no earlier payment is left to warn about when the next one is
  // refused.
  backend.next('paymentsOnHold', { drop: true });
  await payTyped();
  fireEvent.press(await screen.findByText('OK'));
  backend.next('paymentsOnHold', { status: 409, body: { reason: 'PAYMENT_FAILED' } });
  await payTyped();
  // The full stop right after “charged” tells this sentence from the one that adds “this time”.
  await screen.findByText(/^Nothing was charged\. /);
});

test('whoever has paid in the last minutes is not urged to pay again while the trip shows that late', async () => {
  const ticketTimeLimit = Date.now() + 10 * 60_000;
  changeReservation('HOLD03', backend.world, (record) => ({ ...record, ticketTimeLimit }));
  await open();
  backend.world.of(lateness).seconds = 600;
  // The charge is handled as usual, but the answer is this one, with a ticket in it. The
  // reservation itself will not show the payment for ten minutes.
  backend.next('paymentsOnHold', { body: { passengers: [{ eticketNumber: '1391' }] }, isHandled: true });
  await payTyped();
  await screen.findByText(PAID);
  const held = new FlightDetail(readReservation({ lastName: 'GARCIA', pnr: 'HOLD03' }));
  // The trip is still held and so still has the step to pay, but with no minutes counted down and
  // with leave to wait.
  expect(tripStateOf(Date.now(), held).current?.step).toMatchObject({
    kind: 'pay',
    minutesLeft: 0,
    canWait: true,
  });
});

// All three come with status 200 and list no passengers, which is no proof of a payment.
test.each([{}, { code: 'DECLINED' }, { status: 'REJECTED' }])(
  'after %j a trip that is still on hold is neither told as paid nor asks to be paid again',
  async (body) => {
    const held = () => readReservation({ lastName: 'GARCIA', pnr: 'HOLD03' });
    await open();
    backend.next('paymentsOnHold', { status: 200, body });
    await payTyped();
    await screen.findAllByText('We’re still confirming your payment');
    expect(screen.queryByText(PAID)).toBeNull();
    expect(tripStateOf(Date.now(), new FlightDetail(held())).current?.step).toMatchObject({
      isInDoubt: true,
    });
    // Once the backend shows the trip as paid, a single reload is enough to clear the mark of the
    // charge.
    changeReservation('HOLD03', backend.world, (record) => ({ ...record, typeReservation: 'PAID' }));
    await act(() => reloadTrip(new FlightDetail(held())));
    expect(held()?.chargeSentAt).toBeUndefined();
  },
);

test('a ticket that comes after the others is not told as missing', async () => {
  await open();
  const record = reservationOf('HOLD03', backend.world);
  const [first, ...others] = record?.passengers ?? [];
  // In this record the first passenger alone is given a ticket here, as if the others' were still
  // to come.
  const passengers = [{ ...first, ticketInfo: { eticket: '1391', coupons: [] } }, ...others];
  // The look before the charge is a true one.
  backend.next('reservation', { delay: 0 });
  backend.next('reservation', { body: { ...record, typeReservation: 'PAID', passengers } });
  await payTyped();
  // This text appears when the receipt lists nobody without a ticket. The receipt is not changed
  // by what the reloaded trip says.
  await screen.findByText('Thank you. Your tickets are issued.');
});

test('a trip that cannot be fetched is not told as paid', async () => {
  backend.next('reservation', { drop: true, times: 9 });
  // The trip is opened without being added first, so the screen depends on the fetch that fails.
  openTrip('HOLD03');
  review();
  await screen.findByText('We can’t show this trip right now');
  expect(screen.queryByText('Nothing to pay')).toBeNull();
});

underEachFault(
  'only a charge reads as paid',
  { service: 'paymentsOnHold', writes: true },
  async ({ isAnswered, isHandled, strike }) => {
    await open();
    // Struck after opening, so the fault meets the payment and not the way to it.
    strike();
    await payTyped();
    // A handled charge reads as paid even if its answer was lost, because the look afterwards
    // finds it. An answer without a charge leaves a doubt, and with neither the trip is said to
    // show no payment yet.
    await screen.findAllByText(
      isHandled ? PAID : isAnswered ? /don’t pay again/ : /doesn’t show a payment yet/,
    );
    expect(chargedAmounts()).toEqual(isHandled ? [5800] : []);
  },
);
