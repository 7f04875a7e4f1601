/*
 * Binds the booking analytics to one cart and its region, so that callers pass only what varies
 * between calls. Each member forwards to the function that does the work and adds no logic of its
 * own.
 */
import type { EventParameters } from '@/platform/vendors';
import type { FareCodes } from './brandedFares';
import type { ReportedCart, RouteRegion } from './cart';
import { getFFNNumber, getFFNProgram } from './cartValues';
import { bookingEvent } from './events';
import type { ItemParams } from './items';
import { getItems, getLuggageItems, getSeats } from './items';
import { getMktCarrierItinerary, getOpCarrierItinerary, getStopsNumberItinerary } from './legValues';

/** The booking's analytics over one cart and its route, as the checkout screens call them. */
export function bookingAnalytics(cart: ReportedCart, region: RouteRegion) {
  // Read once, when binding: the carrier and stop getters keep this list even if the cart is later
  // given another one, while the other members pass on the cart itself. A changed cart is best
  // bound anew. A cart without legs counts as an empty list.
  const legs = cart.legCollection ?? [];
  return {
    // Inside the arrow the name means the imported function, not this property, so it does not
    // call itself.
    bookingEvent: (
      fareTable: FareCodes,
      eventName: string,
      isNewBF: boolean,
      subFunnel: string,
      extra?: EventParameters,
    ) => bookingEvent(fareTable, eventName, isNewBF, subFunnel, cart, region, extra),
    getFFNNumber: () => getFFNNumber(cart),
    getFFNProgram: () => getFFNProgram(cart),
    getItems: (itemParams: ItemParams, fareTable: FareCodes, isNewBF: boolean) =>
      getItems(cart, region, itemParams, fareTable, isNewBF),
    getLuggageItems: (fareTable: FareCodes, isNewBF: boolean) =>
      getLuggageItems(fareTable, undefined, cart, region, isNewBF),
    getMktCarrier: () => getMktCarrierItinerary(legs),
    getOpCarrier: () => getOpCarrierItinerary(legs),
    getSeats: (fareTable: FareCodes, isNewBF: boolean) => getSeats(fareTable, cart, region, isNewBF),
    getStopsNumber: () => getStopsNumberItinerary(legs),
  };
}
