/*
 * Runs the upgrade flow from the offer to the receipt against a simulated backend, and checks what
 * is shown, what is charged and what the reservation holds afterwards. Most cases open the same
 * trip, wait for its full total and go on to payment; some alter the reservation, the price or the
 * next answer on the way. The helpers at the top find the newest footer, since the screen and its
 * sheet each draw one.
 */
import { changePassengers } from '@backend/checkin/state';
import { eachSegment } from '@backend/fixtures/parts';
import { paidLaterFor } from '@backend/irops/ticketPrices';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { assignSeat } from '@backend/seats/assignSeat';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { readReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CouponRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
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
import { offerUpgrades } from '../store/cartUpgradesSlice';
import UpgradeStack from './UpgradeStack';

withoutPausesBetweenLooks();

/**
 * Two paying adults on three flights: 2 × (2,320 + 1,740 + 1,160) = 10,440.
 */
const ALL = '$10,440 MXN';
const DONE = 'Welcome to Summit';

/**
 * Reads the reservation as the app has it cached, whereas faresOf looks into the backend's own
 * records.
 */
const tripOf = (pnr: string) => new FlightDetail(readReservation({ pnr, lastName: 'GARCIA' }));
const faresOf = (pnr: string) =>
  reservationOf(pnr, backend.world)?.bookedLegCollection.flatMap(({ segments }) =>
    segments.map(({ fareFamily }) => fareFamily),
  );

/** Two adults and an infant on three flights: 2,320, 1,740 and 1,160 pesos each. */
async function openUpgrades(pnr = 'SEAT24') {
  await addTrip(pnr);
  openTrip(pnr);
  // Has to follow addTrip and openTrip, because tripOf reads from the cache. The code becomes the
  // route parameter by which the controller picks a currency.
  const segmentCode = tripOf(pnr).legCollection[0]?.segments[0]?.segmentCode;
  return renderScreen(
    <WithStorefront>
      <UpgradeStack />
    </WithStorefront>,
    { params: { screen: 'UPGRADE_SCREEN', params: { segmentCode } } },
  );
}

const refunded = (coupon: CouponRecord): CouponRecord => ({ ...coupon, couponStatus: 'RFND' });

const flightTo = (name: RegExp) => screen.getByRole('checkbox', { name });
/**
 * Looks the footer up afresh at each call. With the sheet open there are two, and the last one
 * belongs to the sheet.
 */
const shownTotal = () => within(screen.getAllByTestId('upgradeTotal').at(-1) as never);
const goOn = () => fireEvent.press(screen.getAllByRole('button', { name: 'Review and pay' }).at(-1) as never);

async function review(): Promise<void> {
  await screen.findByText('MTY – MEX');
  // The flights can be on screen before the cart has taken them in, and until it has a total the
  // button is disabled. Waiting for the amount keeps the press from being lost.
  await waitFor(() => shownTotal().getByText(ALL));
  goOn();
  await screen.findByTestId('payButton');
}

test('the whole trip moves up for the total that was shown, and is not offered again', async () => {
  const [coupon] = reservationOf('SEAT24', backend.world)?.passengers[0]?.ticketInfo.coupons ?? [];
  const seat = { reservationCode: 'SEAT24', nameNumber: '01.01', segmentCode: coupon?.segmentCode ?? '' };
  const isBought = (letter: string): boolean =>
    !assignSeat({ ...seat, seatCode: `25${letter}`, emd: '1391' }, backend.world).reason;
  // Tries the seats of the row in turn and stops at the first that is assigned, so exactly one
  // seat is bought before the upgrade.
  expect([...'ABCDEF'].some(isBought)).toBe(true);
  // Gives the flight out of MEX a flexible fare, to check below that it becomes SUMMIT_FLEX while
  // the other two become plain SUMMIT.
  changeReservation('SEAT24', backend.world, (record) => ({
    ...record,
    bookedLegCollection: eachSegment(record.bookedLegCollection, ({ departureAirport }) =>
      departureAirport === 'MEX' ? { fareFamily: 'CLASSIC_FLEX' } : {},
    ),
  }));
  await openUpgrades();
  await review();
  screen.getByText('Pay $10,440 MXN');
  screen.getByText(/You give up your current seats/);
  fireEvent.press(await screen.findByText('Included with your upgrade'));
  expect(screen.getAllByText('2 checked bags of 32 kg per passenger')).toHaveLength(2);
  typeCard('123');
  await pressTwice('payButton');

  await screen.findByText(DONE);
  // A single charge, although the button was pressed through pressTwice.
  expect(chargedAmounts()).toEqual([10440]);
  expect(screen.getAllByTestId('upgradedFlight')).toHaveLength(3);
  screen.getByText(/^Departure ·/);
  screen.getByText(/^Return ·/);
  await waitFor(() => expect(screen.getAllByText('2 checked bags of 32 kg per passenger')).toHaveLength(2));
  expect(faresOf('SEAT24')).toEqual(['SUMMIT_FLEX', 'SUMMIT', 'SUMMIT']);
  // The seat bought at the start is gone from the trip as well, as the notice before payment said.
  await waitFor(() => expect(tripOf('SEAT24').passengers2.flatMap(({ seats }) => seats)).toEqual([]));
  // A refund gives back the upgrade, and the seat that was paid for before it.
  const tickets = tripOf('SEAT24').passengers2.map(({ ticketInfo }) => ticketInfo.eticket);
  // Each adult's upgrades come to 2,320 + 1,740 + 1,160 = 5,220. The first also paid for the seat,
  // which accounts for the other 199, and the infant paid nothing.
  expect(tickets.map((eticket) => paidLaterFor(eticket, [1, 1], backend.world).money)).toEqual([
    5419, 5220, 0,
  ]);
  // The cached offer must be empty too, or the flights just upgraded could be offered again from
  // the cache.
  expect(queryClient.getQueryData(['upgradeOffer', 'SEAT24'])).toEqual({ upgrades: [] });
  expect(store.getState().cartUpgradesSlice).toMatchObject({ upgradesSelected: [], paymentDetails: [] });
});

test('an upgrade whose price has changed can be had for the new one, once it was seen', async () => {
  await openUpgrades();
  await review();
  const { upgradesSelected } = store.getState().cartUpgradesSlice;
  const upgrades = upgradesSelected.map((upgrade) => ({ ...upgrade, base: 99, total: 99, totalTax: 0 }));
  const old = { reservationCode: 'SEAT24', currencyCode: 'MXN', upgrades };
  // Puts a price of 99 for each flight into the cart while the backend keeps its own. The upgrade
  // screen is not focused beneath the payment, so its effect does not overwrite these values.
  act(() => void store.dispatch(offerUpgrades(old)));
  typeCard('123');
  await pressTwice('payButton');
  await screen.findByText('Your total has changed');
  // The differing total stops the payment before any charge; the traveller sees the new amount and
  // has to enter the card and pay again.
  expect(chargedAmounts()).toEqual([]);
  await screen.findByText('Pay $10,440 MXN');
  typeCard('123');
  await pressTwice('payButton');
  await screen.findByText(DONE);
  expect(chargedAmounts()).toEqual([10440]);
});

test('ticks, switch, sheet and totals are one truth, whatever the offer says meanwhile', async () => {
  await openUpgrades();
  await screen.findByText('MTY – MEX');
  await waitFor(() => shownTotal().getByText(ALL));
  expect(screen.getByRole('switch').props.value).toBe(true);

  fireEvent.press(flightTo(/MTY – MEX/));
  // MTY – MEX costs 1,160 for each of two adults, so 10,440 − 2,320 = 8,120.
  shownTotal().getByText('$8,120 MXN');
  expect(screen.getByRole('switch').props.value).toBe(false);
  // Fetches the offer a second time while a flight is unticked. The total after it must still be
  // 8,120: a fresh offer may not tick the flight again.
  await act(() => queryClient.invalidateQueries({ queryKey: ['upgradeOffer'] }));
  expect(backend.calls('upgradeOffer')).toHaveLength(2);
  shownTotal().getByText('$8,120 MXN');

  goOn();
  await screen.findByText('Move up on these too?');
  const again = screen.getAllByRole('checkbox', { name: /MTY – MEX/ });
  // One box is in the list and one in the sheet. The sheet's is pressed, and both must then be
  // checked because both read the same cart.
  expect(again).toHaveLength(2);
  fireEvent.press(again.at(-1) as never);
  for (const box of screen.getAllByRole('checkbox', { name: /MTY – MEX/ }))
    expect(box.props.accessibilityState.checked).toBe(true);
  for (const total of screen.getAllByTestId('upgradeTotal')) within(total).getByText(ALL);

  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  // Nothing chosen still shows an amount of zero, since the offer's currency is known; only a
  // missing offer hides the amount.
  for (const total of screen.getAllByTestId('upgradeTotal')) within(total).getByText('$0 MXN');
});

test('a journey that moves up in part is promised the bags that it has', async () => {
  await openUpgrades();
  await screen.findByText('MTY – MEX');
  await waitFor(() => shownTotal().getByText(ALL));
  fireEvent.press(flightTo(/MTY – MEX/));
  await screen.findByText('CUN – MEX: 1 checked bag of 25 kg per passenger');
  goOn();
  await screen.findByText('Move up on these too?');
  // The second press is on the sheet's own button, which goes on to payment without adding the
  // flight that was left out.
  goOn();
  await screen.findByTestId('payButton');
  fireEvent.press(await screen.findByText('Baggage'));
  // The journey that moves up entirely has the larger allowance, while the one with the unticked
  // flight keeps 1 bag of 25 kg.
  screen.getByText('2 checked bags of 32 kg per passenger');
  screen.getByText('1 checked bag of 25 kg per passenger');
  expect(screen.queryByText('Included with your upgrade')).toBeNull();
});

test.each([
  ['several tickets', { isMultipleTickets: true }],
  ['a place on standby', { isStandBy: true }],
])('with %s nothing is offered, nor sold to who is about to pay', async (_title, change) => {
  await openUpgrades();
  await review();
  // Changed only once the payment is open, so what the app loaded earlier is out of date and the
  // refusal has to come from a new look at the reservation.
  changeReservation('SEAT24', backend.world, (record) => ({ ...record, ...change }));
  typeCard('123');
  await pressTwice('payButton');
  await waitFor(() => expect(backend.calls('reservation').length).toBeGreaterThan(1));
  await screen.findByText(/no longer/);
  expect(chargedAmounts()).toEqual([]);
  // Starts over with a fresh screen to check the other half: the same reservation now gets the
  // empty outcome instead of a list.
  screen.unmount();
  await openUpgrades();
  await screen.findByText('No upgrades right now');
});

test('nobody pays for a passenger whose ticket was refunded, and the ticket stays so', async () => {
  const statusOf = () =>
    reservationOf('SEAT24', backend.world)?.passengers.map(
      ({ ticketInfo }) => ticketInfo.coupons[0]?.couponStatus,
    );
  changePassengers('SEAT24', backend.world, ({ passengerDetails, ticketInfo }) =>
    passengerDetails.firstName.startsWith('LUIS')
      ? { ticketInfo: { ...ticketInfo, coupons: ticketInfo.coupons.map(refunded) } }
      : undefined,
  );
  const before = statusOf();
  // Makes sure that the change above matched somebody; otherwise the comparison at the end would
  // hold without proving anything.
  expect(before).toContain('RFND');
  await openUpgrades();
  await screen.findByText('MTY – MEX');
  // One adult is left to pay: 2,320 + 1,740 + 1,160 = 5,220, half the usual total.
  await waitFor(() => shownTotal().getByText('$5,220 MXN'));
  goOn();
  await screen.findByText('Pay $5,220 MXN');
  typeCard('123');
  await pressTwice('payButton');
  await screen.findByText(DONE);
  expect(chargedAmounts()).toEqual([5220]);
  expect(statusOf()).toEqual(before);
});

test('without an offer nothing can be bought', async () => {
  // Only the next request fails, so the retry further down gets a normal offer.
  backend.next('upgradeOffer', { status: 500 });
  await openUpgrades();
  await screen.findByText('We couldn’t load your upgrades');
  expect(screen.queryByRole('checkbox')).toBeNull();
  // Without an offer there is no currency and so no price, which is why not even a zero amount
  // appears.
  expect(screen.queryByText(/MXN/)).toBeNull();
  const button = screen.getByRole('button', { name: 'Review and pay' });
  expect(button.props.accessibilityState.disabled).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('MTY – MEX');
});

// Hands the shared payment scenarios a way to reach the pay button, the total to expect and the
// text for each outcome. The partial amount of 4,640 equals the 2,320 upgrade for both adults. A
// payment that went through but was not answered must end on the same welcome as a plain success.
underEachSecurityCode('three upgrades', {
  open: async () => {
    await openUpgrades();
    await review();
    return 10440;
  },
  partialAmount: 4640,
  told: {
    paid: DONE,
    screenedOut: /couldn’t approve this payment/,
    declined: 'Your card was declined',
    paidUnanswered: DONE,
    partial: 'Part of it went through',
    notAuthorised: 'Your bank didn’t approve the payment',
    rollbackFailed: /may show a charge/,
    unpaidUnanswered: /doesn’t show a payment yet/,
  },
});
