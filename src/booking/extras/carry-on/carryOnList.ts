/*
 * Lists per leg what carry-on each passenger holds in the cart or could buy, and turns a changed
 * choice into the body of a save. The list from the cart is the base; `withPieces` lays other
 * piece counts over a copy of it. `changedTravelers` compares the copy with the base, and
 * `ancillariesBodyCarryOn` looks up the offers for the differences. Passengers are matched by
 * `passengerIndex` throughout, and the cart's legs by their position in the list.
 */
import { CarryOnCode, codeExtraBag } from '@/core/reservation/bagCodes';
import type { Products } from '../../cart/Products';
import { calculateDataCurrency, getProductsCurrencyBags, NO_AMOUNT } from '../bags/baggageList';
import type { AncillaryUpdateBody, Traveler } from '../offers/ancillaryBodies';
import { createTravelerInfo, getBaggageLegCode } from '../offers/ancillaryBodies';
import { AncillaryBaggageOffersUIModel } from '../offers/baggageOffers';
import { travelerOf } from '../travelerOf';
import type { CarryOnItem, CarryOnLeg } from './carryOnLeg';
import { getCarryOnWeightKgByFare, isMainLight } from './carryOnLeg';

/** The leg on which each passenger takes so many paid pieces; nobody takes more than is sold. */
export function withPieces(leg: CarryOnLeg, piecesOf: (item: CarryOnItem) => number): CarryOnLeg {
  // Items and leg are copied, not altered, so the list of the cart stays fit for comparison
  // afterwards.
  const data = leg.data.map((item) => {
    // Where nothing is sold the limit is 0, so asking for 1 piece gives min(1, 0) = 0.
    const quantity = Math.min(piecesOf(item), item.bag.limit);
    // The amount has to follow the quantity: a passenger who gives the piece up must add nothing
    // to the leg's sum.
    return { ...item, bag: { ...item.bag, currency: quantity > 0 ? item.price : NO_AMOUNT, quantity } };
  });
  return { ...leg, data, currency: calculateDataCurrency(data.map(({ bag }) => bag)) };
}

/** The carry-on that the cart holds, and what is on offer for those who hold none. */
export const buildCarryOnList = (products: Products, offers: AncillaryBaggageOffersUIModel): CarryOnLeg[] =>
  products.legCollection.map((leg, legIndex) => {
    // Two codes are in play: offers are looked up under this one, what the cart holds under
    // `leg.legCode`. Swapping them would miss the entries.
    const legCode = getBaggageLegCode(leg);
    const fareFamily = leg.fare.fareFamily ?? '';
    // A light fare buys the carry-on itself, any other fare the extra weight, so the same
    // passenger type can be offered different codes on the two legs.
    const sold = isMainLight(fareFamily) ? CarryOnCode.CARRY_ON : CarryOnCode.ADD_ON_CARRY_ON;
    const data = products.getPaxWithoutInfants().map((passenger): CarryOnItem => {
      const traveler = travelerOf(passenger);
      // The first code with an amount on this leg wins, so the order of `codeExtraBag` decides if
      // there are several.
      const held = codeExtraBag.find((code) => passenger.getCarryOnCurrencyByLegCode(leg.legCode, code));
      // An offer already included in the fare is passed over, as is a passenger type without
      // offers; both leave `offer` undefined.
      const offer = offers
        .getCarryOnByLegCode(legCode)
        [traveler.passengerType]?.find(
          ({ ancillaryCode, currency }) => ancillaryCode === sold && !currency.isIncluded,
        );
      // What is held comes before what is offered, so a later removal names the code that is in
      // the cart. An empty code sets the limit below to 0.
      const ancillaryCode = held ?? offer?.ancillaryCode ?? '';
      const paid = getProductsCurrencyBags(passenger.ancillaries, held ? [held] : [], leg.legCode);
      return {
        ...traveler,
        ancillaryCode,
        price: held ? paid : calculateDataCurrency(offer ? [offer] : []),
        bag: {
          currency: paid,
          limit: ancillaryCode ? AncillaryBaggageOffersUIModel.CARRY_ON_LIMIT : 0,
          quantity: held ? 1 : 0,
          weightKg: getCarryOnWeightKgByFare(fareFamily),
        },
      };
    });
    // One segment flown by another carrier is enough to mark the whole leg, and the first such
    // segment names the carrier.
    const other = leg.segments.find((segment) => !segment.getIsOperatedByZQ());
    return {
      arrivalIATA: leg.getLastSegment()?.arrivalAirport ?? '',
      currency: calculateDataCurrency(data.map(({ bag }) => bag)),
      currencyCode: products.currencyTotal.currencyCode ?? 'MXN',
      data,
      departureIATA: leg.getFirstSegment()?.departureAirport ?? '',
      fareFamily,
      isLegOperatedByZQ: !other,
      isReturn: legIndex === 1,
      legCode,
      legIndex,
      operatingCarrier: other?.operatingCarrier ?? leg.getOperatingCarrier(),
    };
  });

/**
 * A missing leg or passenger counts as 0 pieces. On a one-way trip the comparison of both
 * directions therefore holds just when nobody has a piece.
 */
export const piecesOn = (leg: CarryOnLeg | undefined, { passengerIndex }: CarryOnItem): number =>
  leg?.data.find((item) => item.passengerIndex === passengerIndex)?.bag.quantity ?? 0;

/** Whether everybody has a paid carry-on both ways or not at all. */
export const selectedItemsForAllFlights = ([outbound, inbound]: readonly CarryOnLeg[]): boolean =>
  (outbound?.data ?? []).every((item) => item.bag.quantity === piecesOn(inbound, item));

/** Whose choice differs from the cart on a leg. */
type CarryOnTraveler = Traveler & { ancillaryCode: string; legCode: string; selected: boolean };

/** Those whose choice differs from the cart, once for each leg on which it does. */
export const changedTravelers = (
  chosen: readonly CarryOnLeg[],
  inCart: readonly CarryOnLeg[],
): CarryOnTraveler[] =>
  chosen.flatMap(({ data, legCode, legIndex }) =>
    data
      .filter((item) => item.bag.quantity !== piecesOn(inCart[legIndex], item))
      .map((item) => ({ ...item, legCode, selected: item.bag.quantity > 0 })),
  );

/** What a save of the carry-on sends. */
export const ancillariesBodyCarryOn = (
  travelers: readonly CarryOnTraveler[],
  offers: AncillaryBaggageOffersUIModel,
): AncillaryUpdateBody => ({
  travelerInfo: travelers.map((traveler) =>
    createTravelerInfo(
      traveler,
      (offers.getCarryOnByLegCode(traveler.legCode)[traveler.passengerType] ?? [])
        .filter(
          ({ ancillaryCode, currency }) => !currency.isIncluded && ancillaryCode === traveler.ancillaryCode,
        )
        .map((offer) => ({ ...offer, isAdded: traveler.selected })),
    ),
  ),
});
