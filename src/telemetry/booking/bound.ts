import type { EventParameters } from '@/platform/vendors';
import type { FareTable } from './brandedFares';
import type { BookingCart, RouteRegion } from './cart';
import { getFFNNumber, getFFNProgram } from './cartValues';
import { bookingEvent } from './events';
import type { ItemParams } from './items';
import { getItems, getLuggageItems, getSeats } from './items';
import { getMktCarrierItinerary, getOpCarrierItinerary, getStopsNumberItinerary } from './legValues';

/** The booking's analytics over one cart and its route, as the checkout screens call them. */
export function bookingAnalytics(cart: BookingCart, region: RouteRegion) {
  const legs = cart.legCollection ?? [];
  return {
    bookingEvent: (
      fareTable: FareTable,
      eventName: string,
      isNewBF: boolean,
      subFunnel: string,
      extra?: EventParameters,
    ) => bookingEvent(fareTable, eventName, isNewBF, subFunnel, cart, region, extra),
    getFFNNumber: () => getFFNNumber(cart),
    getFFNProgram: () => getFFNProgram(cart),
    getItems: (itemParams: ItemParams, fareTable: FareTable, isNewBF: boolean) =>
      getItems(cart, region, itemParams, fareTable, isNewBF),
    getLuggageItems: (fareTable: FareTable, isNewBF: boolean) =>
      getLuggageItems(fareTable, undefined, cart, region, isNewBF),
    getMktCarrier: () => getMktCarrierItinerary(legs),
    getOpCarrier: () => getOpCarrierItinerary(legs),
    getSeats: (fareTable: FareTable, isNewBF: boolean) => getSeats(fareTable, cart, region, isNewBF),
    getStopsNumber: () => getStopsNumberItinerary(legs),
  };
}
