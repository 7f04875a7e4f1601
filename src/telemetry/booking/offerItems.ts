/*
 * Builds e-commerce items for flights that are on offer and not yet in a cart. getItemsViewItem
 * gives one item per fare card of the chosen flights, getItemsViewItemList one per flight of a
 * results list. Both begin with flightParams and then add price, tax and dates, replacing what
 * flightParams set where the names coincide. Round-trip prices come from the RT fields of a fare
 * and one-way prices from the plain ones.
 */
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { formatDateMetrics } from '../analytics/dates';
import { DefaultValues, FopTypeItem, ItemCategory } from '../analytics/vocabulary';
import type { ReportedLeg, RouteRegion } from './cart';
import type { ReportedItem } from './items';
import { spokenDeparture } from './items';
import {
  firstDeparture,
  getAirCraftItinerary,
  getAPItemItinerary,
  getCabinNameItinerary,
  getClassItinerary,
  getFirstLegMarketOdItinerary,
  getFlightTimeItinerary,
  getMarketNdodItinerary,
  getMarketSegmentItinerary,
  getMktCarrierItinerary,
  getMSItemItinerary,
  getOpCarrierItinerary,
} from './legValues';

/** Prices of a fare on offer; "without TUA" leaves out the airport tax. */
interface FarePrices {
  /**
   * Each price comes with and without the airport tax, so the tax is never given but found by
   * subtraction. Every field is optional, and readers fall back on 0 or pass undefined on.
   */
  total?: number;
  totalRT?: number;
  totalWithoutTUA?: number;
  totalRTWithoutTUA?: number;
  totalPreview?: number;
}

interface FareCard {
  fareFamily?: string;
  /** A number as text. */
  totalWithDecimals?: string;
}

/**
 * The type of the cabin list is left open because it is only passed through to the flight's own
 * method.
 */
interface OfferedFlight<CabinList> {
  legCollection: readonly ReportedLeg[];
  isDiscountActive(): boolean;
  /**
   * May find no fare for the cabin; the caller must allow for null and undefined.
   */
  getCheapFareByCabin(cabin: string, cabinList: CabinList): { currency: FarePrices } | null | undefined;
}

const { NA } = DefaultValues;

/** What the items of all flights on offer say about the flight itself. */
const flightParams = (legs: readonly ReportedLeg[], region: RouteRegion): ReportedItem => ({
  aircraft_type: getAirCraftItinerary(legs),
  ap_item: getAPItemItinerary(legs),
  cabin_item: getCabinNameItinerary(legs),
  class_item: getClassItinerary(legs),
  coupon: NA,
  discount: 0,
  flight_time: getFlightTimeItinerary(legs),
  flight_time_dep: spokenDeparture(legs[0]),
  fop_type_item: FopTypeItem.CASH,
  item_afiliation: getOpCarrierItinerary(legs),
  item_brand: getMktCarrierItinerary(legs),
  item_category: ItemCategory.Flight,
  item_category2: NA,
  item_category3: NA,
  item_list_name: `${ItemCategory.Flight} ADT`,
  item_name: getFirstLegMarketOdItinerary(legs),
  market_ndod_item: getMarketNdodItinerary(legs),
  market_od_item: getFirstLegMarketOdItinerary(legs),
  market_segment_item: getMarketSegmentItinerary(legs),
  ms_item: getMSItemItinerary(legs),
  op_carrier: getOpCarrierItinerary(legs),
  price_points: 0,
  quantity: 1,
  region_item: region.subRegionFinal,
  zone_item: region.regionShortDescription,
});

/** One item per fare card of the chosen flights. */
export function getItemsViewItem(
  fareCards: readonly FareCard[],
  legs: readonly ReportedLeg[],
  region: RouteRegion,
  outboundCurrency: FarePrices,
  inboundCurrency?: FarePrices,
  inboundLegs: readonly ReportedLeg[] = [],
): ReportedItem[] {
  // The legs of the way back decide, not the inbound price, which may be missing and then counts
  // as 0.
  const isReturning = inboundLegs.length > 0;
  const { total = 0, totalRT = 0, totalWithoutTUA = 0, totalRTWithoutTUA = 0 } = outboundCurrency;
  // The outbound fare contributes its round-trip total and the inbound fare its plain one: 300 and
  // 120 give 420.
  const price = isReturning ? totalRT + (inboundCurrency?.total ?? 0) : total;
  // The cards share one price and differ only in fare family, index and upsell amount. One way, a
  // total of 200 with 180 before airport tax reports a tax of 20. The card's text "129.50" is
  // reported as the number 129.5, and a card without a text as 0.
  return fareCards.map(({ fareFamily, totalWithDecimals }, index) => ({
    ...flightParams(legs, region),
    airport_tax: price - (isReturning ? totalRTWithoutTUA : totalWithoutTUA),
    branded_fare_item: fareFamily,
    inbound_departure_date_item: isReturning ? formatDateMetrics(firstDeparture(inboundLegs[0])) : NA,
    index,
    outbound_departure_date_item: formatDateMetrics(firstDeparture(legs[0])),
    price,
    upsell_amount: Number(totalWithDecimals ?? 0),
  }));
}

/** One item per flight of a results list; with an outbound fare selected, the list is that of the way back. */
// Kept, though nothing uses it yet.
export function getItemsViewItemList<CabinList>(
  cabinList: CabinList,
  cabin: string,
  flights: readonly OfferedFlight<CabinList>[],
  promoCode: string,
  region: RouteRegion,
  tripType: string,
  selectedFare?: FarePrices,
): ReportedItem[] {
  // No selected fare and a round-trip total of 0 both count as nothing selected, so the list is
  // then treated as the outbound one.
  const selectedPrice = selectedFare?.totalRT ?? 0;
  const isInbound = selectedPrice > 0;
  const isReturning = tripType === BookingTripType.RT;
  return flights.map((flight, index) => {
    // The empty object stands in when the cabin has no fare; the prices below then come out as 0
    // and the flight stays in the list.
    const cheapest = flight.getCheapFareByCabin(cabin, cabinList)?.currency ?? {};
    // The brackets matter: the fallback to 0 has to cover whichever of the two totals was picked.
    const own = (isReturning ? cheapest.totalRT : cheapest.total) ?? 0;
    // Must be picked by the same condition as the price above, or the difference would not be the
    // tax. A round trip at 300 with 260 before tax gives 40.
    const ownWithoutTax = (isReturning ? cheapest.totalRTWithoutTUA : cheapest.totalWithoutTUA) ?? 0;
    const departure = formatDateMetrics(firstDeparture(flight.legCollection[0]));
    // Once an outbound fare is selected, every item carries that fare's price and no tax, and the
    // flight's own preview total goes into the upsell amount. The departure fills only one of the
    // two date fields. The coupon has to follow flightParams, which sets it to not available.
    return {
      ...flightParams(flight.legCollection, region),
      airport_tax: isInbound ? 0 : own - ownWithoutTax,
      branded_fare_item: NA,
      coupon: flight.isDiscountActive() ? promoCode : NA,
      inbound_departure_date_item: isInbound ? departure : NA,
      index,
      outbound_departure_date_item: isInbound ? NA : departure,
      price: isInbound ? selectedPrice : own,
      upsell_amount: isInbound ? cheapest.totalPreview : 0,
    };
  });
}
