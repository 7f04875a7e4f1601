/*
 * Turns the current trip's cart into a list that a screen can show leg by leg. The legs come from
 * the flight, and the cart's seats and extras are matched to them, so a leg with nothing chosen
 * drops out at the end. Each match becomes an item in words, and `finish` then decides which
 * actions the item keeps. Those actions go back to `useCart`, which is also where the cart is read
 * from.
 */
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { routeLabel } from '@/core/text/signs';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { CartAncillary, CartSeat } from '../model/tripCart';
import { cartBagsOf, isRemovable, purchaseTypeOf } from './cartBags';
import type { ItemPrice } from './cartLabels';
import { amountsOf, nameOfExtra, routeLabelOf } from './cartLabels';
import { seatSegmentCodesOf, useCart } from './useCart';
import { useCartPoints } from './useCartPoints';

/**
 * A code that isn't listed gives undefined, which the type makes the caller handle: `seatItem`
 * then leaves the section out of the detail.
 */
const SECTIONS: Record<string, CopyId | undefined> = {
  ZQ_PLUS: 'TH_SEAT_INFO_ZQPLUS_SECTION',
  PREFERRED: 'TH_SEAT_INFO_PREFERRED_SECTION',
  EXIT_ROW: 'TH_SEAT_INFO_EXIT_ROW_SECTION',
  COACH: 'TH_SEAT_INFO_STANDARD_SECTION',
  FIRST_CLASS: 'TH_SEAT_INFO_SUMMIT_SECTION',
};

/** A seat or a bag of the cart, in words, with what can be done to it. */
export interface SummaryItem {
  key: string;
  title: string;
  detail: string;
  /**
   * The seat itself or an extra's `currency`. `finish` reads `totalCPPoints` from it: at 0 there
   * is no choice of payment.
   */
  price: ItemPrice;
  isCash: boolean;
  /** Missing where points are no choice. */
  changePayment?: (isCash: boolean) => void;
  /** Missing where a later bag has to go first. */
  remove?: () => void;
}

/**
 * Drops missing parts before joining, so no separator is left over: a name, no section and a route
 * give "name · route".
 */
const joined = (...words: (string | false | undefined)[]): string => words.filter(Boolean).join(' · ');

/** The current trip's cart leg by leg: seats first, then bags. */
export function useCartSummaryController() {
  const translate = useTranslate();
  const { addToast } = useToast();
  const { showPaymenPointsBaggage } = useStorefront();
  const { currentFlight } = useFlightDetail();
  const { cart, removeAncillaryFromCart, removeSeatFromCart, updateAncillaryFromCart, updateSeatPayment } =
    useCart();
  // Using this hook also asks for the member's balance and reports it to the cart, so the summary
  // does both as soon as it is mounted.
  const { isMember, lacksPoints, pointsLeft } = useCartPoints();
  const nameOf = (nameNumber: string) => currentFlight.getPaxByNameNumber2(nameNumber)?.getDisplayName();

  /** The item with the actions that apply to it, each of which tells what it has done. */
  const finish = ({ changePayment, remove, ...item }: SummaryItem): SummaryItem => ({
    ...item,
    changePayment:
      changePayment && isMember && item.price.totalCPPoints > 0
        ? (isCash) => {
            changePayment(isCash);
            addToast({ text2: isCash ? 'TH_CART_TOAST_BY_CARD' : 'TH_CART_TOAST_WITH_POINTS' });
          }
        : undefined,
    remove:
      remove &&
      (() => {
        // The title was put into words when the item was built, so the toast can still name the
        // item after it has gone.
        remove();
        addToast({ text2: 'TH_CART_TOAST_REMOVED', copyIDOptions: { name: item.title } });
      }),
  });

  const seatItem = (passengerNameNumber: string, seat: CartSeat, namesFlight: boolean): SummaryItem => {
    const { isCashPayment, seatCode, sectionCode = '', segmentCode } = seat;
    const section = SECTIONS[sectionCode];
    // Hidden segments are the second choice. If neither lookup finds the flight, the detail goes
    // without a route.
    const flight =
      currentFlight.getSegmentBySegmentCode(segmentCode) ??
      currentFlight.getHiddenSegmentInfoBySegmentCode(segmentCode);
    // The title loses one leading zero, so "07A" reads "7A". The actions keep the code as the cart
    // has it.
    return finish({
      key: `${passengerNameNumber}/${segmentCode}`,
      title: translate('TH_CART_SEAT', { seat: seatCode.replace(/^0/, '') }),
      detail: joined(
        nameOf(passengerNameNumber),
        section && translate(section),
        namesFlight && flight && routeLabel(flight.departureAirport, flight.arrivalAirport),
      ),
      price: seat,
      isCash: isCashPayment,
      changePayment: (isCash) =>
        updateSeatPayment({
          passengerNameNumber,
          purchaseType: purchaseTypeOf(isCash),
          seatCode,
          segmentCode,
        }),
      remove: () => removeSeatFromCart({ nameNumber: passengerNameNumber, seat }),
    });
  };

  const extraItem = (passengerNameNumber: string, ancillary: CartAncillary): SummaryItem => {
    const { code, currency, isCashPayment, legCode } = ancillary;
    // With `showPaymenPointsBaggage` off, an extra paid in cash can't be moved to points, but one
    // already in points keeps the switch and can go back to cash.
    return finish({
      key: `${passengerNameNumber}/${legCode}/${code}`,
      title: translate(nameOfExtra(ancillary)),
      detail: joined(nameOf(passengerNameNumber)),
      price: currency,
      isCash: isCashPayment,
      changePayment:
        showPaymenPointsBaggage || !isCashPayment
          ? (isCash) =>
              updateAncillaryFromCart({
                ancillaryCode: code,
                legCode,
                newAncillary: ancillary,
                passengerNameNumber,
                purchaseType: purchaseTypeOf(isCash),
              })
          : undefined,
      remove: isRemovable(ancillary, cartBagsOf(cart, passengerNameNumber, legCode))
        ? () => removeAncillaryFromCart({ ancillary, passengerNameNumber })
        : undefined,
    });
  };

  const passengers = cart?.passengers ?? [];
  const legs = currentFlight.legCollection.map((leg) => {
    // Seats are ordered by flight, then by passenger: two flights and two passengers give both
    // seats of the first flight, then both of the second. Only a leg with several seat segments
    // needs the route in each seat's detail.
    const segmentCodes = seatSegmentCodesOf(currentFlight, leg.legCode);
    const seats = segmentCodes.flatMap((code) =>
      passengers.flatMap(({ passengerNameNumber, seats }) =>
        seats
          .filter(({ segmentCode }) => segmentCode === code)
          .map((seat) => seatItem(passengerNameNumber, seat, segmentCodes.length > 1)),
      ),
    );
    const extras = passengers.flatMap(({ ancillaries, passengerNameNumber }) =>
      ancillaries
        .filter(({ legCode }) => legCode === leg.legCode)
        .map((extra) => extraItem(passengerNameNumber, extra)),
    );
    return { legCode: leg.legCode, route: routeLabelOf(leg), items: [...seats, ...extras] };
  });

  // Without a cart `legs` is an empty list, while `subtotal` is undefined.
  return {
    legs: legs.filter(({ items }) => items.length > 0),
    currencyCode: cart?.currencyCode ?? '',
    subtotal: cart && amountsOf(cart),
    lacksPoints,
    pointsLeft,
  };
}
