import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { addAmounts } from '@/core/money/addAmounts';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import type { CardFields } from '@/payments/model/cardRecord';
import { toCardRecord } from '@/payments/model/cardRecord';
import type {
  CartAncillary,
  CartBase,
  CartPassenger,
  CartSeat,
  LoyaltyRates,
  TripCart,
} from '../model/tripCart';
import { PurchaseType, totalsOf } from '../model/tripCart';

/** The carts by reservation code. In memory only: a cart can hold a card. */
export type CartState = Record<string, TripCart>;

type InCart<Fields = unknown> = PayloadAction<{ reservationCode: string } & Fields>;

export interface SeatKey {
  seatCode: string;
  segmentCode?: string;
}

export interface AncillaryKey {
  code: string;
  legCode: string;
}

/** A seat as the seat map hands it over: it may name no segment and replace no other seat. */
type NewSeat = Omit<CartSeat, 'segmentCode' | 'seatCodeOld' | 'seatIdOld'> &
  Partial<Pick<CartSeat, 'segmentCode' | 'seatCodeOld' | 'seatIdOld'>>;

export interface AncillaryReplacement {
  passengerNameNumber: string;
  ancillaryCode: string;
  legCode: string;
  newAncillary: CartAncillary;
  purchaseType: PurchaseType;
}

/** Who and what a reservation holds now. */
interface TripOfCart extends CartBase {
  /** The codes of the legs that still take bags. */
  legCodes: string[];
  segmentCodes: string[];
  /** The bags that can't be bought again. */
  taken: (AncillaryKey & { passengerNameNumber: string })[];
  /** The paid seats, by codes without zeros. */
  seated: (Required<SeatKey> & { passengerNameNumber: string })[];
}

const newCart = (base: CartBase): TripCart => ({
  ...base,
  ...totalsOf([]),
  currencyCode: 'MXN',
  userPoints: 0,
  remainingUserPoints: 0,
  paymentDetails: [],
  loyalty: undefined,
});

const isSeat =
  ({ seatCode, segmentCode = '' }: SeatKey) =>
  (seat: CartSeat): boolean =>
    seat.seatCode === seatCode && seat.segmentCode === segmentCode;

const isAncillary =
  ({ code, legCode }: AncillaryKey) =>
  (ancillary: CartAncillary): boolean =>
    ancillary.code === code && ancillary.legCode === legCode;

const paidAs = (purchaseType: PurchaseType) => ({
  purchaseType,
  isCashPayment: purchaseType === PurchaseType.REVENUE,
});

const passengerOf = (cart: TripCart | undefined, nameNumber: string): CartPassenger | undefined =>
  cart?.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);

/** Removes the first match; tells whether there was one. */
function removeFirst<Item>(items: Item[], isRemoved: (item: Item) => boolean): boolean {
  const index = items.findIndex(isRemoved);
  if (index >= 0) items.splice(index, 1);
  return index >= 0;
}

/**
 * Every change of the items ends here: the totals follow the items, and the member's remaining points follow
 * the totals. A balance of 0 or less counts as not loaded or used up: it rises again when it covers the cart,
 * or when the caller says that it `moves` in any case.
 */
function recount(cart: TripCart, moves = cart.remainingUserPoints > 0): void {
  const pointsBefore = cart.totalPoints;
  Object.assign(cart, totalsOf(cart.passengers));

  const { remainingUserPoints, totalPoints, userPoints } = cart;
  const freed = addAmounts([pointsBefore, -totalPoints]);
  if (freed > 0 && userPoints >= totalPoints) {
    cart.remainingUserPoints = addAmounts([userPoints, -totalPoints]);
  } else if (moves) {
    const remaining = addAmounts([remainingUserPoints, freed]);
    cart.remainingUserPoints = freed > 0 ? Math.min(remaining, userPoints) : remaining;
  }
}

/** Takes all items of one kind out; a card is kept only while there is money to pay. */
function empty(cart: TripCart | undefined, kind: 'seats' | 'ancillaries'): void {
  if (!cart) return;
  for (const passenger of cart.passengers) passenger[kind] = [];
  recount(cart, true);
  if (cart.total === 0) delete cart.paymentDetails;
}

const slice = createSlice({
  name: 'cart',
  initialState: {} as CartState,
  reducers: {
    createCart: (state, { payload }: PayloadAction<CartBase>) => {
      state[payload.reservationCode] = newCart(payload);
    },
    /** Makes the cart, or brings it in line with its trip. A cart that is in line stays the same record. */
    followTrip: (state, { payload }: PayloadAction<TripOfCart>) => {
      const { legCodes, passengers, reservationCode, seated, segmentCodes, taken } = payload;
      const cart = state[reservationCode];
      if (!cart) {
        state[reservationCode] = newCart({ passengers, reservationCode });
        return;
      }
      const followed = passengers.map((passenger) => {
        const { ancillaries = [], seats = [] } = passengerOf(cart, passenger.passengerNameNumber) ?? {};
        const own = taken.filter((bag) => bag.passengerNameNumber === passenger.passengerNameNumber);
        return {
          ...passenger,
          seats: seats
            .filter(({ segmentCode }) => !segmentCode || segmentCodes.includes(segmentCode))
            .filter(
              ({ seatCode, segmentCode }) =>
                !seated.some(
                  (held) =>
                    held.passengerNameNumber === passenger.passengerNameNumber &&
                    held.segmentCode === segmentCode &&
                    held.seatCode === seatCode.replace(/^0+/, ''),
                ),
            ),
          ancillaries: ancillaries
            .filter(({ legCode }) => !legCode || legCodes.includes(legCode))
            .filter((extra) => !own.some((bag) => isAncillary(bag)(extra))),
        };
      });
      if (JSON.stringify(followed) === JSON.stringify(cart.passengers)) return;
      cart.passengers = followed;
      recount(cart);
    },
    /** The same choice at other prices. */
    repriceCart: (state, { payload }: InCart<{ passengers: CartPassenger[] }>) => {
      const cart = state[payload.reservationCode];
      if (!cart) return;
      cart.passengers = payload.passengers;
      recount(cart);
    },
    /** Has money pay for all that points were to pay for. */
    payInMoney: (state, { payload }: InCart) => {
      const cart = state[payload.reservationCode];
      if (!cart) return;
      for (const { ancillaries, seats } of cart.passengers)
        for (const item of [...seats, ...ancillaries]) Object.assign(item, paidAs(PurchaseType.REVENUE));
      recount(cart);
    },
    removeCart: (state, { payload }: InCart) => {
      delete state[payload.reservationCode];
    },
    deleteCartData: (state, { payload }: InCart) => {
      const cart = state[payload.reservationCode];
      if (!cart) return;
      for (const passenger of cart.passengers) Object.assign(passenger, { seats: [], ancillaries: [] });
      Object.assign(cart, totalsOf([]), { userPoints: 0, remainingUserPoints: 0 });
      delete cart.paymentDetails;
      delete cart.loyalty;
    },

    addSeatToCart: (state, { payload }: InCart<{ nameNumber: string; seat: NewSeat }>) => {
      const cart = state[payload.reservationCode];
      const passenger = passengerOf(cart, payload.nameNumber);
      if (!cart || !passenger || passenger.seats.some(isSeat(payload.seat))) return;
      const { seatCodeOld = '', seatIdOld = '', segmentCode = '' } = payload.seat;
      passenger.seats.push({ ...payload.seat, seatCodeOld, seatIdOld, segmentCode });
      recount(cart);
    },
    removeSeat: (state, { payload }: InCart<{ nameNumber: string; seat: SeatKey }>) => {
      const cart = state[payload.reservationCode];
      const passenger = passengerOf(cart, payload.nameNumber);
      if (cart && passenger && removeFirst(passenger.seats, isSeat(payload.seat))) recount(cart);
    },
    updateSeatPayment: (
      state,
      { payload }: InCart<SeatKey & { passengerNameNumber: string; purchaseType: PurchaseType }>,
    ) => {
      const cart = state[payload.reservationCode];
      const seat = passengerOf(cart, payload.passengerNameNumber)?.seats.find(isSeat(payload));
      if (!cart || !seat || seat.purchaseType === payload.purchaseType) return;
      Object.assign(seat, paidAs(payload.purchaseType));
      recount(cart);
    },
    removeAllSeats: (state, { payload }: InCart) => empty(state[payload.reservationCode], 'seats'),

    addAncillaryToCart: (
      state,
      { payload }: InCart<{ passengerNameNumber: string; ancillary: CartAncillary }>,
    ) => {
      const cart = state[payload.reservationCode];
      const passenger = passengerOf(cart, payload.passengerNameNumber);
      if (!cart || !passenger) return;
      passenger.ancillaries.push(payload.ancillary);
      recount(cart);
    },
    removeAncillary: (
      state,
      { payload }: InCart<{ passengerNameNumber: string; ancillary: AncillaryKey }>,
    ) => {
      const cart = state[payload.reservationCode];
      const passenger = passengerOf(cart, payload.passengerNameNumber);
      if (cart && passenger && removeFirst(passenger.ancillaries, isAncillary(payload.ancillary)))
        recount(cart);
    },
    /** Puts another choice in the place of an extra, as if that were removed and the new one added. */
    updateAncillary: (state, { payload }: InCart<AncillaryReplacement>) => {
      const { ancillaryCode, legCode, newAncillary, purchaseType } = payload;
      const cart = state[payload.reservationCode];
      const extras = passengerOf(cart, payload.passengerNameNumber)?.ancillaries;
      const index = extras?.findIndex(isAncillary({ code: ancillaryCode, legCode })) ?? -1;
      if (!cart || !extras || index < 0) return;
      extras.splice(index, 1);
      recount(cart);
      extras.splice(index, 0, { ...newAncillary, ...paidAs(purchaseType) });
      recount(cart);
    },
    /** Takes out every extra, also those that are no bags. */
    removeAllBaggage: (state, { payload }: InCart) => empty(state[payload.reservationCode], 'ancillaries'),

    addUserPoints: (state, { payload: { reservationCode, userPoints } }: InCart<{ userPoints: number }>) => {
      const cart = state[reservationCode];
      if (!cart || !Number.isFinite(userPoints)) return;
      cart.userPoints = userPoints;
      // A balance that does not cover the cart is shown whole, not as a debt.
      cart.remainingUserPoints =
        userPoints >= cart.totalPoints ? addAmounts([userPoints, -cart.totalPoints]) : userPoints;
    },
    addLoyaltyToCart: (state, { payload }: InCart<LoyaltyRates>) => {
      const { localToUSDcurrencyRate, rateUsdMxn, rateUsdPP, reservationCode } = payload;
      const cart = state[reservationCode];
      if (cart) cart.loyalty = { localToUSDcurrencyRate, rateUsdMxn, rateUsdPP };
    },
    addPaymentDetail: (state, { payload }: InCart<{ paymentDetails: CardFields }>) => {
      const cart = state[payload.reservationCode];
      if (cart) cart.paymentDetails = [toCardRecord(payload.paymentDetails)];
    },
    removePaymentDetails: (state, { payload }: InCart) => {
      delete state[payload.reservationCode]?.paymentDetails;
    },
  },
});

export const {
  createCart,
  followTrip,
  repriceCart,
  payInMoney,
  // Kept, though nothing uses it yet.
  removeCart,
  deleteCartData,
  addSeatToCart,
  removeSeat,
  updateSeatPayment,
  removeAllSeats,
  addAncillaryToCart,
  removeAncillary,
  updateAncillary,
  // Kept, though nothing uses it yet.
  removeAllBaggage,
  addUserPoints,
  addLoyaltyToCart,
  addPaymentDetail,
  removePaymentDetails,
} = slice.actions;

export const cartSlice = resetAtLogout(slice.reducer);
