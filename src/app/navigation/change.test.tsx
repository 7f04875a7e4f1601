import { eachSegment } from '@backend/fixtures/parts';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { forgetPayments } from '@/payments/checkout/paymentState';
import { vendors } from '@/platform/vendors';
import { backend } from '@/testing/backend';
import { pickDate } from '@/testing/dates';
import {
  chargedAmounts,
  typeCard,
  underEachSecurityCode,
  WithStorefront,
  withoutPausesBetweenLooks,
} from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import AncillariesStack from './AncillariesStack';
import PaymentStack from './PaymentStack';

// Runs before each test, those that `underEachSecurityCode` registers included, so that a payment
// left open by one is not taken up by the next.
beforeEach(forgetPayments);
withoutPausesBetweenLooks();

/**
 * Waits until the text is there, then presses one of its matches. `place` counts from 0, and -1
 * takes the last: `press('Flex', -1)` is for a word that may stand in several places at once.
 */
const press = async (text: string | RegExp, place = 0) =>
  fireEvent.press((await screen.findAllByText(text)).at(place) ?? screen.root);

async function openForm(code: 'RETN18' | 'VOLU17') {
  await addTrip(code);
  openTrip(code);
  const { navigation } = renderScreen(<WithStorefront />, {
    screens: { ANCILLARIES_STACK: AncillariesStack, Modal: ModalWrapper, PAYMENT_STACK_APP: PaymentStack },
  });
  // The stack is loaded on demand, so the navigation runs inside an async `act`, and the heading
  // is awaited before a caller may press anything.
  await act(async () => navigation.navigate('ANCILLARIES_STACK', { screen: 'MODIFY_TRIP_STACK' }));
  await screen.findByText('What would you like to change?');
  return navigation;
}

/**
 * Needs the wishes on the screen, as its first press is on "See flights". It returns right after
 * the fare is chosen, without waiting for the summary, so callers wait for what they need next.
 */
async function openSummary(): Promise<void> {
  await press('See flights');
  await press(/Change from/);
  await press('Flex', -1);
  await press('Choose Flex');
}

/**
 * Returns the amount that the pay button names, 800, which `underEachSecurityCode` gets through
 * `open`.
 */
async function openPayment(): Promise<number> {
  await openForm('VOLU17');
  await openSummary();
  // A press on a disabled button does nothing, so the test waits for it to be enabled and not just
  // to be there.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Review and pay' })).toBeEnabled());
  await press('Review and pay');
  await screen.findByText('Pay $800 MXN');
  return 800;
}

const BOOKED = /all set/;
const TRY_AGAIN = /Nothing was charged/;

underEachSecurityCode('other flights', {
  open: openPayment,
  told: {
    paid: BOOKED,
    paidUnanswered: BOOKED,
    partial: BOOKED,
    screenedOut: TRY_AGAIN,
    notAuthorised: TRY_AGAIN,
    declined: /^Your payment was declined, and nothing was charged/,
    rollbackFailed: 'This purchase can’t be paid again',
    unpaidUnanswered: /don’t pay again/,
  },
});

test('a search that fails leads back to the wishes, and a fare that has gone back to the flights', async () => {
  await openForm('VOLU17');
  // The answer is used up by one call: this search fails, and the one that `openSummary` sends
  // below succeeds.
  backend.next('searchFlightIrops', { status: 500 });
  await press('See flights');
  await screen.findByText(/couldn’t look for flights/);
  await screen.findByText('What would you like to change?');

  backend.next('selectFlight', { body: { status: 'error' } });
  await openSummary();
  await screen.findByText(/couldn’t confirm the flight you chose/);
  // The second flight in the list, at place 1, since `openSummary` had taken the first and that
  // one was refused.
  await press(/Change from/, 1);
  await press('Flex', -1);
  await press('Choose Flex');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Review and pay' })).toBeEnabled());

  // An exchange that was left alone for too long takes its fares along.
  backend.next('productsIrops', { status: 410 });
  await press('Review and pay');
  await screen.findByText(/couldn’t confirm the flight you chose/);
  await press(/Change from/, 1);
  // The failed search is the first and `openSummary` sends the second. That leaves one for the two
  // returns to the flights: the refused fare goes back to the results already there, while the 410
  // makes a new search necessary.
  expect(backend.calls('searchFlightIrops')).toHaveLength(3);
});

test('where the airline offers it, the marketing cloud is asked to follow the prices of the wished days', async () => {
  backend.next('storefront', { body: { languageCode: 'en', code: 'us', showTrackPrices: true } });
  // Only the first call is rejected. The next one returns undefined, which counts as saved, so the
  // same switch can be pressed twice with different outcomes.
  vendors.marketingCloud.setAttribute = jest.fn().mockRejectedValueOnce(new Error('no connection'));
  await openForm('VOLU17');
  await press('See flights');
  const follow = await screen.findByRole('switch', { name: 'Track prices' });
  fireEvent.press(follow);
  await screen.findByText('We couldn’t save that. Try again.');
  // The switch may not claim what was not saved: it stays off after the failure and turns on only
  // with the second press.
  expect(follow).not.toBeChecked();
  fireEvent.press(follow);
  // The value is the route followed by two days, each after a space; `{2}` makes a value with only
  // one day fail.
  await waitFor(() =>
    expect(vendors.marketingCloud.setAttribute).toHaveBeenLastCalledWith(
      'TrackPrices',
      expect.stringMatching(/^MEX-MID( 20\d\d-\d\d-\d\d){2}$/),
    ),
  );
  expect(follow).toBeChecked();
});

test('a free change that fails tells of no charge, and can be tried again', async () => {
  // Puts both the legs and their segments in the MAIN_FLEX family before the screens open, so that
  // choosing Flex again brings no extra cost. The purchase then goes through "Confirm" and needs
  // no card.
  changeReservation('VOLU17', backend.world, (record) => ({
    ...record,
    bookedLegCollection: eachSegment(record.bookedLegCollection, () => ({ fareFamily: 'MAIN_FLEX' })).map(
      (leg) => ({ ...leg, fareFamily: 'MAIN_FLEX' }),
    ),
  }));
  await openForm('VOLU17');
  await press('See flights');
  await press('No extra cost');
  await press('Flex', -1);
  await press('Choose Flex');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Review and pay' })).toBeEnabled());
  await press('Review and pay');
  // Set just before the press, and for one answer only. The second "Confirm" therefore reaches a
  // working backend from the same screen, without a new search or fare.
  backend.next('purchaseIrops', { status: 500 });
  await press('Confirm');
  await screen.findByText(TRY_AGAIN);
  await press('Confirm');
  await screen.findByText(BOOKED);
});

// A status of 200 with an unreadable body leaves open whether the money was taken. The message
// must therefore warn against paying again and may not promise that nothing was charged.
test('nobody reads that nothing was charged after an answer that cannot be read', async () => {
  await openPayment();
  typeCard('123');
  backend.next('purchaseIrops', { status: 200, body: '' });
  await press('Pay $800 MXN');
  await screen.findAllByText(/don’t pay again/);
});

test('who has had the money back on another device meanwhile pays nothing, and is led to the trip', async () => {
  await openPayment();
  typeCard('123');
  // The refund comes after the payment screen has opened, so the screen still offers to pay for a
  // trip that has changed. The press itself has to find that out.
  changeReservation('VOLU17', backend.world, (record) => ({ ...record, isRefunded: true }));
  await press('Pay $800 MXN');
  await screen.findByText(/^Your trip has changed in the meantime, so this attempt wasn’t charged/);
  expect(screen.getByText('See my trip')).toBeOnTheScreen();
  // The message alone would not prove it: the list of charges must be empty, too.
  expect(chargedAmounts()).toEqual([]);
});

test('the summary of a change leads to the trip, too, when that was refunded meanwhile', async () => {
  await openForm('VOLU17');
  await openSummary();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Review and pay' })).toBeEnabled());
  // The same refund one step earlier, while the summary is open, so it comes to light on the way
  // to the payment.
  changeReservation('VOLU17', backend.world, (record) => ({ ...record, isRefunded: true }));
  await press('Review and pay');
  await screen.findByText('See my trip');
});

test('a date that stops the search shows, also where the traveler has folded its flight away', async () => {
  await openForm('VOLU17');
  // Folds the return flight before the date is changed, so the message about the return has to
  // show although its flight was closed.
  fireEvent.press(screen.getByRole('button', { name: /^Return/ }));
  // Adds 29 days of 86,400,000 milliseconds to now and keeps the first ten characters of the ISO
  // text, which are the day in UTC. The day must lie after the return for the message to come.
  const afterTheReturn = new Date(Date.now() + 29 * 86_400_000).toISOString().slice(0, 10);
  await pickDate('Flight date', afterTheReturn);
  await screen.findByText('Choose a return date on or after your departure');
});

test('of a trip that is half flown only the way back changes', async () => {
  // Leg codes are copied out as strings before the purchase, so a later change of the reservation
  // cannot alter them.
  const before = reservationOf('RETN18', backend.world)?.bookedLegCollection.map(({ legCode }) => legCode);
  await openForm('RETN18');
  // `getByText` throws when the text is missing, so this line and the next are checks without an
  // `expect`.
  screen.getByText('This flight can’t be changed anymore.');
  screen.getByText(/change the date of this flight, but not its airports/);
  await openSummary();
  await press('Review and pay');
  await screen.findByText('Pay $800 MXN');
  typeCard('123');
  fireEvent.press(await screen.findByTestId('payButton'));
  await screen.findByText(BOOKED);
  const after = reservationOf('RETN18', backend.world)?.bookedLegCollection.map(({ legCode }) => legCode);
  expect(after?.[0]).toBe(before?.[0]);
  // The flown leg at 0 keeps its code and the leg at 1 gets another. Were no reservation found,
  // both sides would be undefined and this line would fail.
  expect(after?.[1]).not.toBe(before?.[1]);
});
