/*
 * Runs sequences of cart actions through the reducer and compares the cart with sums made
 * separately from its items. Each row of the table names a rule, lists the steps and gives the
 * fields expected at the end. Every run starts from a fresh cart with two passengers, and the
 * totals are checked after each step, so a wrong total shows at the step that caused it.
 */
import type { CardFields } from '@/payments/model/cardRecord';
import type { CartAncillary, CartSeat, TripCart } from '../model/tripCart';
import { PurchaseType } from '../model/tripCart';
import type { CartState } from './cartSlice';
import {
  addAncillaryToCart,
  addPaymentDetail,
  addSeatToCart,
  addUserPoints,
  cartSlice,
  createCart,
  deleteCartData,
  removeAllBaggage,
  removeAllSeats,
  removeAncillary,
  removeSeat,
  updateAncillary,
  updateSeatPayment,
} from './cartSlice';

const reservationCode = 'CKIN02';
const { REVENUE, REWARDS } = PurchaseType;

/**
 * By default a seat costs 100 in money, 20 of it tax, or 5000 points. Both prices are present
 * whatever the purchase type, so a switch of payment needs no new price.
 */
const seat = (seatCode: string, purchaseType: PurchaseType, price: Partial<CartSeat> = {}): CartSeat => ({
  seatCode,
  segmentCode: 'MEX_CUN',
  seatCodeOld: '',
  seatIdOld: '',
  purchaseType,
  isCashPayment: purchaseType === REVENUE,
  subTotal: 80,
  tax: 20,
  total: 100,
  totalCPPoints: 5000,
  ...price,
});

/**
 * Three of these in money add up to 2.0999999999999996 in plain floating point, while the check
 * wants exactly 2.1, so the cart has to round its sums as well.
 */
const extra = (code: string, purchaseType: PurchaseType, groupCode = 'BG'): CartAncillary => ({
  code,
  legCode: 'MEX_CUN',
  groupCode,
  purchaseType,
  isCashPayment: purchaseType === REVENUE,
  currency: { tax: 0.1, total: 0.7, totalCPPoints: 1000 },
});

const card: CardFields = {
  cardCode: 'VI',
  cardHolderName: 'ANA PEREZ',
  cardNumber: '4111111111111111',
  cardSecurityCode: '123',
  email: 'ana@mail.example',
  expireDate: '12-2030',
  maskedCreditCard: '**** 1111',
  phone: { country: '52', number: '5512345678' },
};

/**
 * Both names carry the same number because the actions differ: adding and removing a seat read
 * nameNumber, whereas changing its payment and handling extras read passengerNameNumber.
 */
const first = { reservationCode, nameNumber: '01.01', passengerNameNumber: '01.01' };
const second = { reservationCode, nameNumber: '02.01', passengerNameNumber: '02.01' };

const addSeat = (chosen: CartSeat, passenger = first) => addSeatToCart({ ...passenger, seat: chosen });
const addExtra = (chosen: CartAncillary, passenger = first) =>
  addAncillaryToCart({ ...passenger, ancillary: chosen });
/**
 * Its place among the steps matters. Loaded before a seat of 5000 points, a balance of 5000 leaves
 * 0 remaining; loaded after it, a balance of 3000 doesn't cover the seat and stays 3000.
 */
const balance = (userPoints: number) => addUserPoints({ reservationCode, userPoints });
/**
 * Removing a single item leaves the card in place. Emptying all seats or all extras drops it, but
 * only if the total comes to 0: with a seat and a bag, 100.7 falls to 0.7 and the card stays.
 */
const pay = addPaymentDetail({ reservationCode, paymentDetails: card });

/**
 * The numbers must be those of first and second, since an action for a passenger who isn't in the
 * cart is ignored.
 */
const newCart = createCart({
  reservationCode,
  passengers: ['01.01', '02.01'].map((passengerNameNumber) => ({
    passengerNameNumber,
    seats: [],
    ancillaries: [],
  })),
});

/** What a cashier would add up from the items in the cart. */
function addedUp({ passengers }: TripCart) {
  // The names must equal the cart's own fields, as the comparison goes by name.
  const bill = { total: 0, totalTax: 0, totalPoints: 0, totalCashPoints: 0 };
  for (const { ancillaries, seats } of passengers) {
    // Extras hold their prices under currency; spreading that lifts them to where seats have
    // theirs, so one loop serves both.
    const items = [...seats, ...ancillaries.map((item) => ({ ...item, ...item.currency }))];
    for (const item of items) {
      if (item.purchaseType === REVENUE) {
        bill.total += item.total;
        bill.totalTax += item.tax;
      } else {
        // An item paid in points still has a value in money, which is kept apart from what is to
        // pay: a points seat adds 5000 here and 100 to totalCashPoints, but nothing to total.
        bill.totalPoints += item.totalCPPoints;
        bill.totalCashPoints += item.total;
      }
    }
  }
  return Object.fromEntries(Object.entries(bill).map(([name, sum]) => [name, Number(sum.toFixed(2))]));
}

/**
 * Whatever action the reducer accepts as its second argument.
 */
type Step = Parameters<typeof cartSlice>[1];

/**
 * The remaining points take the most care. In the case where some points come back, two seats and
 * an extra make 11000 points against a balance of 4000, which is shown whole. Removing the extra
 * frees 1000, but 10000 still exceeds the balance, so 4000 + 1000 is capped at 4000. In the edited
 * bag's case, 1500 falls to 500 with the points bag and returns to 1500 when its replacement is
 * paid in money, because the purchase type of the action overrides that of the new extra.
 */
const stepTable: [string, Step[], Partial<TripCart>][] = [
  [
    'the same seat is counted once',
    [addSeat(seat('3A', REVENUE)), addSeat(seat('3A', REVENUE))],
    { total: 100, totalTax: 20, subTotalSeats: 100 },
  ],
  [
    'a seat that leaves takes its price along',
    [addSeat(seat('3A', REVENUE)), removeSeat({ ...first, seat: seat('3A', REVENUE) })],
    { total: 0, totalTax: 0, subTotalSeats: 0 },
  ],
  [
    'a points seat leaves a balance that was never loaded alone',
    [addSeat(seat('3A', REWARDS)), removeSeat({ ...first, seat: seat('3A', REWARDS) })],
    { totalPoints: 0, remainingUserPoints: 0 },
  ],
  [
    'points that were used up come back with the seat',
    [balance(5000), addSeat(seat('3A', REWARDS)), removeSeat({ ...first, seat: seat('3A', REWARDS) })],
    { total: 0, totalPoints: 0, remainingUserPoints: 5000 },
  ],
  [
    'a balance below the cart is shown whole, and never grows beyond itself',
    [addSeat(seat('3A', REWARDS)), balance(3000), removeSeat({ ...first, seat: seat('3A', REWARDS) })],
    { remainingUserPoints: 3000 },
  ],
  [
    'some points come back while the rest of the cart still exceeds the balance',
    [
      addSeat(seat('3A', REWARDS)),
      addSeat(seat('3B', REWARDS), second),
      addExtra(extra('0CC', REWARDS)),
      balance(4000),
      removeAncillary({ ...first, ancillary: extra('0CC', REWARDS) }),
    ],
    { totalPoints: 10000, remainingUserPoints: 4000 },
  ],
  [
    'a seat switched to money is paid once and gives its points back',
    [
      balance(5000),
      addSeat(seat('3A', REWARDS)),
      updateSeatPayment({ ...first, seatCode: '3A', segmentCode: 'MEX_CUN', purchaseType: REVENUE }),
    ],
    { total: 100, subTotalSeats: 100, totalPoints: 0, subTotalSeatsPoints: 0, remainingUserPoints: 5000 },
  ],
  [
    'a seat is removed as it is paid now, not as the caller remembers it',
    [
      balance(9000),
      addSeat(seat('3A', REVENUE)),
      updateSeatPayment({ ...first, seatCode: '3A', segmentCode: 'MEX_CUN', purchaseType: REWARDS }),
      removeSeat({ ...first, seat: seat('3A', REVENUE) }),
    ],
    { total: 0, totalTax: 0, totalPoints: 0, remainingUserPoints: 9000 },
  ],
  [
    'cents add up exactly, and the card goes with the last thing to pay',
    [
      addExtra(extra('0CC', REVENUE)),
      addExtra(extra('0CD', REVENUE)),
      addExtra(extra('0CZ', REVENUE, 'XX'), second),
      pay,
      removeAncillary({ ...first, ancillary: extra('0CC', REVENUE) }),
      removeAllBaggage({ reservationCode }),
    ],
    { total: 0, totalTax: 0, subTotalBaggage: 0, paymentDetails: undefined },
  ],
  [
    'the extra-bag codes count as baggage, other extras do not; of two equal ones, one is removed',
    [
      addExtra(extra('0CZ', REVENUE, 'XX')),
      addExtra(extra('0CZ', REVENUE, 'XX')),
      addExtra(extra('PETC', REVENUE, 'PT')),
      removeAncillary({ ...first, ancillary: extra('0CZ', REVENUE, 'XX') }),
    ],
    { total: 1.4, subTotalBaggage: 0.7 },
  ],
  [
    'emptying the baggage takes the price of every extra out, and leaves the seats',
    [
      balance(9000),
      addSeat(seat('3A', REVENUE)),
      addExtra(extra('0CC', REWARDS)),
      addExtra(extra('PETC', REVENUE, 'PT')),
      addExtra(extra('PETC', REWARDS, 'PT'), second),
      removeAllBaggage({ reservationCode }),
    ],
    { total: 100, totalTax: 20, totalPoints: 0, totalCashPoints: 0, remainingUserPoints: 9000 },
  ],
  [
    'the card stays while a bag is still to pay',
    [addSeat(seat('3A', REVENUE)), addExtra(extra('0CC', REVENUE)), pay, removeAllSeats({ reservationCode })],
    {
      total: 0.7,
      subTotalSeats: 0,
      paymentDetails: [{ ...card, billingAddress: undefined, maskedEmail: '' }],
    },
  ],
  [
    'an edited bag is paid as it was chosen last',
    [
      balance(1500),
      addExtra(extra('0CC', REWARDS)),
      updateAncillary({
        ...first,
        ancillaryCode: '0CC',
        legCode: 'MEX_CUN',
        newAncillary: extra('0CD', REWARDS),
        purchaseType: REVENUE,
      }),
    ],
    { total: 0.7, subTotalBaggage: 0.7, totalPoints: 0, remainingUserPoints: 1500 },
  ],
  [
    'an emptied cart keeps its passengers',
    [balance(1500), addSeat(seat('3A', REVENUE)), pay, deleteCartData({ reservationCode })],
    { total: 0, userPoints: 0, remainingUserPoints: 0, paymentDetails: undefined },
  ],
  [
    'what names another trip or an unknown passenger changes nothing',
    [
      addSeat(seat('3A', REVENUE)),
      addSeat(seat('3B', REVENUE), { ...first, nameNumber: '09.01' }),
      addSeat(seat('3B', REVENUE), { ...first, reservationCode: 'OTHER1' }),
      removeAllSeats({ reservationCode: 'OTHER1' }),
    ],
    { total: 100 },
  ],
];

test.each(stepTable)('%s', (_rule, steps, expected) => {
  // Passing undefined makes the reducer begin with its initial state, so no row sees the cart of
  // another.
  let state: CartState = cartSlice(undefined, newCart);
  for (const step of steps) {
    state = cartSlice(state, step);
    const cart = state[reservationCode];
    // If the cart is gone, the comparison fails too, because undefined doesn't match an empty
    // object.
    expect(cart).toMatchObject(cart ? addedUp(cart) : {});
  }
  // Dropping the card deletes the key, and an expected undefined doesn't match a key that is
  // absent, so the key is put in first. A card that is still there overwrites it.
  expect({ paymentDetails: undefined, ...state[reservationCode] }).toMatchObject(expected);
  // No step may add or drop a passenger, not even one that empties the cart.
  expect(state[reservationCode]?.passengers).toHaveLength(2);
  // Steps that name OTHER1 must not create a cart under that code.
  expect(Object.keys(state)).toEqual([reservationCode]);
});
