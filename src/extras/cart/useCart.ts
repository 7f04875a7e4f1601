import { useEffect } from 'react';
import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { readState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useToast } from '@/design-system/components/toasts/useToast';
import { isPaying } from '@/payments/checkout/paymentState';
import type { CardFields } from '@/payments/model/cardRecord';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CartAncillary, CartBase, CartPassenger, LoyaltyRates, PurchaseType } from '../model/tripCart';
import type { AncillaryKey, AncillaryReplacement, SeatKey } from '../store/cartSlice';
import * as actions from '../store/cartSlice';
import { addToCart } from './addToCartEvent';
import { codesTakenBy } from './cartBags';
import type { ChosenSeat } from './cartSeat';
import { toCartSeat } from './cartSeat';
import { lostFlightText, sellableIn } from './sellable';

/** Who can be sold something. Carts lie in the store, so they hold the plain records of the travellers. */
export const cartPassengersOf = (trip: FlightDetail): CartPassenger[] =>
  trip.passengers2.flatMap((passenger, index) =>
    passenger.isRefunded()
      ? []
      : {
          ancillaries: [],
          eticket: passenger.ticketInfo.eticket,
          firstName: passenger.getFirstName(),
          lastName: passenger.getLastName(),
          nameNumber: passenger.id,
          passengerData: trip.passengers[index],
          passengerNameNumber: passenger.passengerNameNumber,
          seats: [],
          type: passenger.passengerInfo.type,
        },
  );

/** Every code under which a seat of the leg may be chosen: a flight with a stop on board has one for each half too. */
export const seatSegmentCodesOf = (trip: FlightDetail, legCode: string): string[] => [
  ...new Set([...trip.getSegmentsIdSByLegCode(legCode), ...trip.getHiddenStopSegmentCodesByLegCode(legCode)]),
];

/** What the passengers have bought or redeemed already, wherever they did. */
const takenBagsOf = (trip: FlightDetail) =>
  trip.passengers2.flatMap((passenger) =>
    trip.getAllLegCodes().flatMap((legCode) =>
      passenger
        .getAllPaidBaggageByLegCode(trip.getSegmentsIdSByLegCode(legCode))
        .flatMap((bag) => codesTakenBy(bag.code))
        .map((code) => ({ code, legCode, passengerNameNumber: passenger.passengerNameNumber })),
    ),
  );

/** The seats that the passengers have paid for already; one seat may hold for both halves of a flight. */
const paidSeatsOf = (trip: FlightDetail) =>
  trip.passengers2.flatMap(({ passengerNameNumber, seats }) =>
    seats
      .filter(({ status }) => status === 'PAID')
      .flatMap(({ seatCode, segmentCode }) =>
        segmentCode.split('.').map((code) => ({
          passengerNameNumber,
          seatCode: seatCode.replace(/^0+/, ''),
          segmentCode: code,
        })),
      ),
  );

/**
 * The cart of a reservation; of the current one unless another is named. The current one's cart is made by the first
 * screen that asks for it, and follows the trip: its passengers and their tickets, the flights that it still has,
 * and the seats and bags that can still be bought for them.
 */
export function useCart({ reservationCode: named }: { reservationCode?: string } = {}) {
  const dispatch = useAppDispatch();
  const { currentFlight } = useFlightDetail();
  const { data: brandedFaresCMS } = useGetBrandedFares();
  const currentPnrCode = useAppSelector((state) => state.reserveFlow.currentPnrCode);
  const isCurrent = !named || named === currentPnrCode || named === currentFlight.reservationCode;
  // The flow may know the trip by an agency's code; its cart lies under the airline's.
  const reservationCode = isCurrent ? currentFlight.reservationCode || currentPnrCode : named;
  const cart = useAppSelector((state) => state.cartSlice[reservationCode]);
  const hasCart = cart !== undefined;
  const now = useMinute();
  const rules = useStorefront();
  const { addToast } = useToast();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a session that ends takes the cart with it
  useEffect(() => {
    if (!isCurrent || !currentFlight.reservationCode) return;
    const { legCodes, segmentCodes } = sellableIn(now, currentFlight, rules);
    const itemsHeld = () =>
      readState().cartSlice[currentFlight.reservationCode]?.passengers.flatMap(({ ancillaries, seats }) => [
        ...ancillaries,
        ...seats,
      ]) ?? [];
    const before = itemsHeld();
    dispatch(
      actions.followTrip({
        reservationCode: currentFlight.reservationCode,
        passengers: cartPassengersOf(currentFlight),
        legCodes,
        segmentCodes,
        taken: takenBagsOf(currentFlight),
        seated: paidSeatsOf(currentFlight),
      }),
    );
    // What is being paid leaves the cart for the confirmation.
    if (itemsHeld().length === before.length || isPaying(currentFlight.reservationCode)) return;
    const held = itemsHeld();
    const lost = lostFlightText(
      now,
      currentFlight,
      before.filter((item) => !held.includes(item)),
      rules,
    );
    if (lost) {
      addToast({ iconType: 'alert', text2: asIs(lost) });
      return;
    }
    const isTooLate = before.some(
      (item) => 'legCode' in item && item.legCode && !legCodes.includes(item.legCode),
    );
    addToast({
      iconType: 'alert',
      text2: isTooLate ? 'TH_CART_TOAST_BAGS_DROPPED' : 'TH_CART_TOAST_DROPPED',
    });
  }, [addToast, currentFlight, dispatch, hasCart, isCurrent, now, rules]);

  const removeSeatFromCart = (seat: { nameNumber: string; seat: SeatKey }): void => {
    dispatch(actions.removeSeat({ ...seat, reservationCode }));
  };

  return {
    cart,
    /** Replaces whatever cart the reservation has. */
    createNewCart: (base: CartBase): void => {
      dispatch(actions.createCart(base));
    },
    /** Empties the cart and keeps its passengers. */
    deleteReservationDataCart: (): void => {
      dispatch(actions.deleteCartData({ reservationCode }));
    },

    /** A passenger has one seat on a flight: the new one takes the place of what the cart holds there. */
    changeOrAddSeat: (choice: ChosenSeat): void => {
      const nameNumber = choice.passengerId;
      const seat = toCartSeat(choice);
      const held = readState().cartSlice[reservationCode];
      const passenger = held?.passengers.find(
        ({ passengerNameNumber }) => passengerNameNumber === nameNumber,
      );
      if (!held || !passenger) return;
      const old = passenger.seats.find(({ segmentCode }) => segmentCode === seat.segmentCode);
      if (old) removeSeatFromCart({ nameNumber, seat: old });
      addToCart({ brandedFaresCMS, currencyCode: held.currencyCode, currentFlight, seats: [seat] });
      dispatch(actions.addSeatToCart({ nameNumber, reservationCode, seat }));
    },
    removeSeatFromCart,
    removeAllSeatsFromCart: (): void => {
      dispatch(actions.removeAllSeats({ reservationCode }));
    },
    updateSeatPayment: (
      change: SeatKey & { passengerNameNumber: string; purchaseType: PurchaseType },
    ): void => {
      dispatch(actions.updateSeatPayment({ ...change, reservationCode }));
    },

    addAncillary: (item: { ancillary: CartAncillary; passengerNameNumber: string }): void => {
      dispatch(actions.addAncillaryToCart({ ...item, reservationCode }));
    },
    updateAncillaryFromCart: (change: AncillaryReplacement): void => {
      dispatch(actions.updateAncillary({ ...change, reservationCode }));
    },
    removeAncillaryFromCart: (item: { ancillary: AncillaryKey; passengerNameNumber: string }): void => {
      dispatch(actions.removeAncillary({ ...item, reservationCode }));
    },

    payInMoney: (): void => {
      dispatch(actions.payInMoney({ reservationCode }));
    },
    addUserPointsCart: ({ userPoints }: { userPoints: number }): void => {
      dispatch(actions.addUserPoints({ reservationCode, userPoints }));
    },
    addLoyalty: (rates: LoyaltyRates): void => {
      dispatch(actions.addLoyaltyToCart({ ...rates, reservationCode }));
    },
    addPayment: (paymentDetails: CardFields): void => {
      dispatch(actions.addPaymentDetail({ paymentDetails, reservationCode }));
    },
    removePaymentDetails: (): void => {
      dispatch(actions.removePaymentDetails({ reservationCode }));
    },
  };
}
