/*
 * Tests the cart hook and the summary sheet against the real store. The first tests call `useCart`
 * directly, store a changed trip and check what the cart keeps; the later ones fill a cart through
 * a small host component and work the sheet as a guest or a member would. The fixtures price an
 * item at ten points for each unit of money, so the expected totals can be worked out by hand.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useRef } from 'react';
import { store } from '@/app/store/store';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { storeReservation } from '@/reservation/data/reservationCache';
import type { SeatRecord } from '@/reservation/model/record';
import { logIn } from '@/testing/member';
import { WithStorefront } from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { openTrip } from '@/testing/trips';
import type { CartAncillary } from '../model/tripCart';
import { CartSummarySheet } from './CartSummarySheet';
import { useCart } from './useCart';

const trip = buildReservation('BAGS15');
const [out = '', back = ''] = trip.bookedLegCollection.map(({ legCode }) => legCode);
const outbound = trip.bookedLegCollection[0]?.segments[0]?.segmentCode;

/**
 * `seat('12A', 200)` has a base of 190, a tax of 10 and a price of 2,000 points. It is for the
 * first passenger on the first outbound flight, paid in money unless told otherwise.
 */
const seat = (code: string, total: number, isCashPayment = true) => ({
  currentSegmentCode: outbound,
  passengerId: '01.01',
  isCashPayment,
  sectionCode: 'PREFERRED',
  seat: { code, choice: { currency: { base: total - 10, totalTax: 10, total, totalCPPoints: 10 * total } } },
});

const bag = (code: string, legCode: string, total: number) => ({
  passengerNameNumber: '01.01',
  ancillary: {
    code,
    legCode,
    groupCode: 'BG',
    purchaseType: 'REVENUE',
    isCashPayment: true,
    currency: { tax: 0, total, totalCPPoints: 10 * total },
  } satisfies CartAncillary,
});

/**
 * Reads the store at the moment of the call, so it has to be called again after each change.
 */
const held = () => store.getState().cartSlice.BAGS15;

beforeEach(() => {
  storeReservation(trip);
  openTrip('BAGS15');
});

test('a passenger has one seat on a flight, paid as last chosen', () => {
  const { result } = renderAppHook(() => useCart());
  act(() => {
    result.current.changeOrAddSeat(seat('12A', 200));
    result.current.changeOrAddSeat(seat('14C', 350));
  });
  // The second seat replaces the first on the same flight: 350, not 550, with the tax of one seat.
  expect(held()).toMatchObject({ total: 350, totalTax: 10, totalPoints: 0 });
  act(() => result.current.changeOrAddSeat(seat('14C', 350, false)));
  // The same seat chosen again with points moves its price across: no money, and 10 × 350 points.
  expect(held()).toMatchObject({ total: 0, totalPoints: 3500 });
  expect(held()?.passengers[0]?.seats).toHaveLength(1);
});

test('the cart follows its trip: new tickets and passengers come, what was for a lost flight goes', async () => {
  const [ana] = trip.passengers;
  if (!ana) throw new Error('The trip has lost its passengers');
  // The cart starts from a trip with one passenger who has no ticket number yet, so that the full
  // trip stored later brings both tickets and passengers.
  storeReservation({ ...trip, passengers: [{ ...ana, ticketInfo: { ...ana.ticketInfo, eticket: '' } }] });
  const { result } = renderAppHook(() => useCart());
  act(() => {
    result.current.changeOrAddSeat(seat('12A', 200));
    result.current.addAncillary(bag('08K', out, 500));
    result.current.addAncillary(bag('08K', back, 400));
  });

  // Dropping the first leg takes its seat (200) and its bag (500) along; the return bag (400)
  // stays.
  await act(() => storeReservation({ ...trip, bookedLegCollection: trip.bookedLegCollection.slice(1) }));
  await waitFor(() => expect(held()?.total).toBe(400));
  expect(held()?.passengers.map(({ eticket }) => eticket)).toEqual(
    trip.passengers.map(({ ticketInfo }) => ticketInfo.eticket),
  );

  const before = held();
  await act(() =>
    storeReservation({
      ...trip,
      bookedLegCollection: trip.bookedLegCollection.slice(1),
      lastUpdated: 'later',
    }),
  );
  // `toBe` compares identity: a trip stored again with nothing new for the cart must leave the
  // very same object in the store.
  expect(held()).toBe(before);
});

test('a seat that the trip shows as paid leaves the cart, and no other does', async () => {
  const [ana, ...others] = trip.passengers;
  if (!ana) throw new Error('The trip has lost its passengers');
  const { result } = renderAppHook(() => useCart());
  act(() => {
    result.current.changeOrAddSeat(seat('9A', 200));
    result.current.changeOrAddSeat({ ...seat('9B', 300), passengerId: '02.01' });
  });
  // The trip writes the seat as 09A and the cart as 9A. Leading zeros have to be stripped before
  // the two can match.
  const bought = {
    ...trip.passengers[0]?.seats[0],
    seatCode: '09A',
    segmentCode: outbound,
    status: 'PAID',
  } as SeatRecord;
  await act(() => storeReservation({ ...trip, passengers: [{ ...ana, seats: [bought] }, ...others] }));
  // Of 200 + 300, the paid seat's 200 goes and the other passenger's 300 stays.
  await waitFor(() => expect(held()?.total).toBe(300));
});

test('what was chosen for somebody whose ticket is refunded leaves the cart', async () => {
  const { result } = renderAppHook(() => useCart());
  act(() => {
    result.current.addAncillary(bag('08K', out, 500));
    result.current.addAncillary({ ...bag('08K', out, 400), passengerNameNumber: '02.01' });
  });
  const [ana, ...others] = trip.passengers;
  if (!ana) throw new Error('The trip has lost its passengers');
  // Every coupon is marked as refunded, which should leave this passenger out of those who can be
  // sold something.
  const coupons = ana.ticketInfo.coupons.map((coupon) => ({ ...coupon, couponStatus: 'RFND' }));
  const refunded = { ...ana, ticketInfo: { ...ana.ticketInfo, coupons } };
  await act(() => storeReservation({ ...trip, passengers: [refunded, ...others] }));
  await waitFor(() => expect(held()?.total).toBe(400));
});

function Summary() {
  const sheet = useRef<SheetModalControls>(null);
  const { addAncillary, cart, changeOrAddSeat } = useCart();
  const isFilled = useRef(false);
  useEffect(() => {
    // The cart is made by an effect of `useCart`, so it may be missing at first. This effect has
    // no dependency list and runs after each render; without the flag, every change to the cart
    // would add the items again.
    if (!cart || isFilled.current) return;
    isFilled.current = true;
    changeOrAddSeat(seat('12A', 200));
    addAncillary(bag('08K', out, 500));
    addAncillary(bag('0LX', back, 400));
    addAncillary(bag('0G8', back, 1000));
    sheet.current?.present();
  });
  return <CartSummarySheet ref={sheet} />;
}

test('a guest removes seats, and of the bags on a flight only the last', async () => {
  renderScreen(<Summary />);
  // 200 + 500 + 400 + 1,000.
  await screen.findByText('$2,100 MXN');
  screen.getByText('Ana Sofia Garcia · Preferred');
  // The 20 kg bag was added before another bag on the same leg, so it can't go yet.
  expect(screen.queryByLabelText(/^Remove: 20 kg/)).toBeNull();
  fireEvent.press(screen.getByLabelText(/^Remove: Seat 12A/));
  screen.getByText('Removed from your cart: Seat 12A');
  // The second 25 kg bag is the one on the return leg, the last added there.
  fireEvent.press(screen.getAllByLabelText(/^Remove: 25 kg/)[1] as never);
  // 2,100 − 200 − 1,000. With the later bag gone, the 20 kg one becomes removable.
  screen.getByText('$900 MXN');
  screen.getByLabelText(/^Remove: 20 kg/);
});

test('a member pays items with points as far as the balance goes', async () => {
  await logIn();
  openTrip('BAGS15');
  renderScreen(
    <WithStorefront>
      <Summary />
    </WithStorefront>,
  );
  // The points row is found by its balance text, so each call also checks what is available before
  // it saves.
  const payWithPoints = async (item: RegExp, available: string) => {
    fireEvent.press(await screen.findByLabelText(item));
    fireEvent.press(await screen.findByText(available));
    fireEvent.press(screen.getByText('Save'));
  };
  // The seat's 200 in money becomes 2,000 points, leaving 1,900 to pay and 3,000 of the 5,000
  // points.
  await payWithPoints(/^Edit: Seat 12A/, '5,000 pts available');
  screen.getByText('$1,900 MXN');
  screen.getByText('+ 2,000 pts');

  // This bag needs 4,000 points and 3,000 are left. The row breaks the line between the two
  // phrases, which the text match reads as a space.
  await payWithPoints(/^Edit: 20 kg/, 'Not enough points 3,000 pts available');
  fireEvent.press(screen.getByText('Pay by card'));
  expect(screen.getByRole('radio', { name: /Card/ })).toBeChecked();
  // The refused switch has changed nothing in the cart.
  expect(held()).toMatchObject({ total: 1900, totalPoints: 2000, remainingUserPoints: 3000 });
});
