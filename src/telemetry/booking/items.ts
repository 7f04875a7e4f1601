/*
 * Builds the product lists of e-commerce events from a cart: flights per passenger type, bags and
 * other extras per side of the trip, and seats. Every list starts from getItemsBaseParams, which
 * describes the whole cart. Bags and seats then lay the values of their own leg over it, and last
 * come the fields of the product itself. That spread order matters, since a later value replaces
 * an earlier one of the same name. Sides are found by leg code, with the first leg as outbound and
 * later ones as inbound.
 */
import { PassengerType } from '@/core/reservation/passengerType';
import { getLuggageType, getLuggageValuefromCode } from '../analytics/bags';
import { formatDateMetrics } from '../analytics/dates';
import { distinct } from '../analytics/values';
import {
  Ancillaries,
  DefaultValues,
  FopTypeItem,
  ItemCategory,
  ItemCategory2,
  ItemListName,
} from '../analytics/vocabulary';
import type { FareCodes } from './brandedFares';
import { getBrandedFare } from './brandedFares';
import type { ReportedCart, ReportedExtra, ReportedLeg, ReportedPassenger, RouteRegion } from './cart';
import { isRoundTrip } from './cart';
import { getCabinName, getFareTypeMetric, getItemCategory2 } from './cartValues';
import {
  firstDeparture,
  getAirCraftItinerary,
  getAPItemItinerary,
  getClassItinerary,
  getFlightTimeItinerary,
  getMarketNdodItinerary,
  getMarketOdItinerary,
  getMarketSegmentItinerary,
  getMktCarrierItinerary,
  getMSItemItinerary,
} from './legValues';

/** Sides of a round trip on which a bag is bought. */
const LUGGAGE_TYPE = { OUTBOUND: 'outbound', INBOUND: 'inbound' } as const;

/** One product of an e-commerce event. */
export type ReportedItem = Record<string, string | number | undefined>;

/** How the flights of the cart are filed. */
interface FlightItemParams {
  /**
   * Absent or false marks flights; the literal type lets the compiler tell the two shapes apart by
   * this field.
   */
  isSection?: false;
  itemCategory: string;
  itemCategory2: string;
  itemCategory3: string;
  /** One amount per passenger type. */
  upsellAmount: readonly number[];
}

/** A product that is ready but for the flights around it, such as a seat. */
interface ReadyItemParams extends Omit<FlightItemParams, 'isSection'> {
  /**
   * With true, getItems takes categories, list name, price and quantity from here instead of
   * working them out from the cart.
   */
  isSection: true;
  itemListName: string;
  price: number;
  quantity: number;
}

/**
 * Test isSection before reading price, quantity or itemListName, which exist on one member only.
 */
export type ItemParams = FlightItemParams | ReadyItemParams;

const { NA } = DefaultValues;

/**
 * Swaps the T between date and time for a space: "2027-03-14T08:15:00" becomes "2027-03-14
 * 08:15:00". Without a departure it stays undefined.
 */
export const spokenDeparture = (leg: ReportedLeg | undefined): string | undefined =>
  firstDeparture(leg)?.replace('T', ' ');

/**
 * The common ground of the item lists in this module. The callers spread it first, so a field
 * added here reaches flights, bags and seats unless they set it themselves.
 */
export function getItemsBaseParams(
  cart: ReportedCart,
  region: RouteRegion,
  fareTable: FareCodes,
  isNewBF: boolean,
): ReportedItem {
  const legs = cart.legCollection ?? [];
  const carriers = getMktCarrierItinerary(legs);
  // For a round trip this is for instance "LAXMEX-MEXLAX"; the part before the hyphen, "LAXMEX",
  // becomes the item name.
  const markets = getMarketOdItinerary(legs);
  const isReturning = isRoundTrip(cart);
  return {
    affiliation: carriers,
    item_brand: carriers,
    mkt_carrier: carriers,
    aircraft_type: getAirCraftItinerary(legs),
    ap_item: getAPItemItinerary(legs),
    branded_fare_item: getItemCategory2(cart, fareTable, isNewBF),
    cabin_item: getCabinName(cart, isNewBF),
    class_item: getClassItinerary(legs),
    coupon: NA,
    discount: 0,
    fare_type: getFareTypeMetric(cart, fareTable, isNewBF),
    flight_time: getFlightTimeItinerary(legs),
    flight_time_dep: spokenDeparture(legs[0]),
    fop_type_item: FopTypeItem.CASH,
    inbound_departure_date_item: isReturning ? formatDateMetrics(firstDeparture(legs[1])) : NA,
    item_name: markets.split('-')[0],
    market_ndod_item: getMarketNdodItinerary(legs),
    market_od_item: markets,
    market_segment_item: getMarketSegmentItinerary(legs),
    ms_item: getMSItemItinerary(legs),
    outbound_departure_date_item: formatDateMetrics(firstDeparture(legs[0])),
    price_points: 0,
    region_item: isReturning ? `${region.subRegionFinal}-${region.subRegionFinal}` : region.subRegionFinal,
    zone_item: region.regionShortDescription,
  };
}

/** What is different for a product that belongs to one leg. */
export function getItemsBaseParamsByLeg(
  leg: ReportedLeg | undefined,
  region: RouteRegion,
  fareTable: FareCodes,
  isNewBF: boolean,
): ReportedItem {
  // An empty object adds nothing when spread, so a product whose leg is not found keeps the values
  // of the whole cart.
  if (!leg) return {};
  // Wrapping the leg in a cart of its own lets the cart functions serve a single leg. Such a cart
  // has one leg and gives texts without a hyphen between legs.
  const cart = { legCollection: [leg] };
  const carriers = getMktCarrierItinerary(cart.legCollection);
  return {
    affiliation: carriers,
    item_brand: carriers,
    aircraft_type: getAirCraftItinerary(cart.legCollection),
    branded_fare_event: getItemCategory2(cart, fareTable, isNewBF),
    cabin_item: getCabinName(cart, isNewBF),
    class_item: getClassItinerary(cart.legCollection),
    market_od_item: getMarketOdItinerary(cart.legCollection),
    market_segment_item: getMarketSegmentItinerary(cart.legCollection),
    region_item: region.subRegionFinal,
  };
}

/**
 * The order is a ranking: getItems takes the first of these codes with an amount other than 0 and
 * does not add them up.
 */
const AIRPORT_TAXES = ['X2', 'XV', 'XD', 'X1'];

/** An amount cut to three decimals; rounded first, so that a third of 0.3 stays 0.1. */
const cut = (amount: number): number => Math.floor(Math.round(amount * 1e6) / 1e3) / 1e3;

/** One item per passenger type of the cart: its flights, or a ready product put into the same shape. */
export function getItems(
  cart: ReportedCart,
  region: RouteRegion,
  itemParams: ItemParams,
  fareTable: FareCodes,
  isNewBF: boolean,
): ReportedItem[] {
  // A passenger without a type counts as the empty type and so still gets an item.
  const types = (cart.passengers ?? []).map(({ passengerInfo }) => passengerInfo?.type ?? '');
  // Infants do not share the airport tax, so they are left out of the divisor.
  const payers = types.filter((type) => type !== PassengerType.INFANT).length;
  const taxes = cart.currencyAirFlight?.taxes ?? {};
  const tax = AIRPORT_TAXES.map((code) => taxes[code] ?? 0).find((amount) => amount !== 0) ?? 0;
  const base = getItemsBaseParams(cart, region, fareTable, isNewBF);
  const ready = itemParams.isSection ? itemParams : undefined;

  // The index does double duty: it is reported and it picks the upsell amount. The caller must
  // therefore list the amounts in the order in which distinct returns the types; a missing one is
  // reported as "-".
  return distinct(types).map((type, index) => {
    // A type without a breakdown leaves this undefined, and the parts of its price then add up to
    // 0.
    const fare = cart.passengerFareBreakdowns?.find((breakdown) => breakdown.type === type);
    // This also guards the division below: a type other than infant means at least one payer. A
    // tax of 100 for two adults and a child is 100 / 3, cut to 33.333, on both the adult and the
    // child item.
    const isTaxed = !ready && type !== PassengerType.INFANT;
    return {
      ...base,
      airport_tax: isTaxed ? cut(tax / payers) : 0,
      index,
      item_category: itemParams.itemCategory,
      item_category2: ready?.itemCategory2 ?? getBrandedFare(itemParams.itemCategory2, fareTable),
      item_category3: ready?.itemCategory3 ?? getBrandedFare(itemParams.itemCategory3, fareTable),
      item_list_name: ready?.itemListName ?? `${ItemListName.Flights} ${type}`,
      price: ready?.price ?? (fare?.base ?? 0) + (fare?.totalSurcharges ?? 0) + (fare?.totalTaxes ?? 0),
      quantity: ready?.quantity ?? types.filter((other) => other === type).length,
      upsell_amount: itemParams.upsellAmount[index] ?? '-',
    };
  });
}

/**
 * Derived from the vocabulary, so a further direction there makes the compiler ask for a further
 * side below.
 */
type Direction = (typeof Ancillaries)[keyof typeof Ancillaries];

/** The direction in which each leg of a cart is flown. */
function directionsOf({ legCollection = [] }: ReportedCart): Map<string, Direction> {
  const directions = new Map<string, Direction>();
  for (const [index, { legCode }] of legCollection.entries()) {
    // The first leg with a code decides its direction, so a repeated code cannot turn an outbound
    // leg into an inbound one. Legs without a code are skipped, which keeps the empty text out of
    // the map.
    if (legCode && !directions.has(legCode)) {
      directions.set(legCode, index === 0 ? Ancillaries.OUTBOUND : Ancillaries.INBOUND);
    }
  }
  return directions;
}

/**
 * Left empty when nothing was bought in that direction; the label is what shows that a side was
 * filled.
 */
interface Side {
  label?: Direction;
  total?: number;
}

function getLuggageNameAndTotal(
  extra: ReportedExtra,
  directions: Map<string, Direction>,
): Record<Direction, Side> {
  const sides: Record<Direction, Side> = { [LUGGAGE_TYPE.OUTBOUND]: {}, [LUGGAGE_TYPE.INBOUND]: {} };
  // A missing leg code becomes an empty text, which the map never holds, so that entry is dropped
  // like one of an unknown leg. If two entries fall on the same side, the later replaces the
  // earlier.
  for (const { legCode = '', total } of extra.currencyPerLeg ?? []) {
    const label = directions.get(legCode);
    if (label) sides[label] = { label, total };
  }
  return sides;
}

/** One item per side on which a bag or another extra has been bought. */
export function getLuggageItems(
  fareTable: FareCodes,
  passengers: readonly ReportedPassenger[] | undefined,
  cart: ReportedCart,
  region: RouteRegion,
  isNewBF: boolean,
): ReportedItem[] {
  const directions = directionsOf(cart);
  const base = getItemsBaseParams(cart, region, fareTable, isNewBF);
  // A passenger list that is passed in takes precedence over the cart's, even if it is empty; the
  // flights come from the cart either way.
  const extras = (passengers ?? cart.passengers ?? []).flatMap(({ ancillaries }) => ancillaries ?? []);

  return extras.flatMap((extra) => {
    const legCodes = (extra.currencyPerLeg ?? []).map(({ legCode }) => legCode);
    // Searched in the order of the cart, not of the prices.
    const leg = cart.legCollection?.find(({ legCode }) => legCodes.includes(legCode));
    const { outbound, inbound } = getLuggageNameAndTotal(extra, directions);
    // Cart, then leg, then product: the fixed airport tax of 0 and the bag's categories have to
    // come last to hold.
    const toItem = ({ label, total }: Side): ReportedItem => ({
      ...base,
      ...getItemsBaseParamsByLeg(leg, region, fareTable, isNewBF),
      airport_tax: 0,
      item_category: ItemCategory.Ancillary,
      item_category2: getLuggageType(extra.ancillaryCode),
      item_category3: getLuggageValuefromCode(extra.ancillaryCode),
      item_list_name: label,
      price: total,
      quantity: 1,
    });
    // On a round trip a side needs a label and a total other than 0: 40 out and 0 back gives one
    // item. Otherwise each extra gives exactly one item, without this filter.
    return isRoundTrip(cart)
      ? [outbound, inbound].filter(({ label, total }) => label && total).map(toItem)
      : [toItem(outbound)];
  });
}

/** One item per seat in the cart. */
export function getSeats(
  fareTable: FareCodes,
  cart: ReportedCart,
  region: RouteRegion,
  isNewBF: boolean,
): ReportedItem[] {
  const directions = directionsOf(cart);
  const base = getItemsBaseParams(cart, region, fareTable, isNewBF);
  const seats = (cart.passengers ?? []).flatMap(({ seat }) => seat ?? []);
  return seats.map(({ currency, seat, segmentCode }) => {
    // A seat knows only its flight, so its leg is the first one that contains that segment. If
    // none does, the cart's own values stay and the list name is undefined.
    const leg = cart.legCollection?.find(({ segments }) =>
      segments?.some((segment) => segment.segmentCode === segmentCode),
    );
    // The seat number goes into the third category. A seat without a price counts as 0, so that
    // the field is always a number.
    return {
      ...base,
      ...getItemsBaseParamsByLeg(leg, region, fareTable, isNewBF),
      airport_tax: 0,
      item_category: ItemCategory.Ancillary,
      item_category2: ItemCategory2.SEAT,
      item_category3: seat,
      item_list_name: directions.get(leg?.legCode ?? ''),
      price: currency?.total ?? 0,
      quantity: 1,
    };
  });
}
