/*
 * Turns a cart and the trip it belongs to into the values reported for a purchase. The cart's
 * totals give the value, currency and form of payment, while getItems walks the passengers and
 * makes one flat record per seat and per extra. Each record merges flight values, read through one
 * FirebaseAnalyticsHelper built over the reservation, with a price in either money or points. No
 * result is kept, so a call reads the cart as it is at that moment.
 */
import { carryOnCategory, getLuggageType, isBag } from '../analytics/bags';
import { orNA } from '../analytics/values';
import {
  Ancillaries,
  BankId,
  DefaultValues,
  FopTypeItem,
  ItemCategory,
  ItemCategory2,
} from '../analytics/vocabulary';
import type { AnalysedCart, AnalysedExtra, AnalysedSeat } from './cart';
import type { AnalysedBag } from './FirebaseAnalyticsHelper';
import { FirebaseAnalyticsHelper } from './FirebaseAnalyticsHelper';
import type { AnalysedTrip, PartOfTrip } from './reservation';

type Item = Record<string, string | number | undefined>;

const { CREDIT_CARD, NA, ZERO, ZQR_POINTS } = DefaultValues;

/**
 * Several codes share a name, so a name cannot be turned back into its code. A code not listed
 * here reaches orNA as undefined in getCardType.
 */
const CARD_TYPES = new Map<string, string>([
  [BankId.AX, 'Amex'],
  [BankId.IK, 'Mastercard'],
  [BankId.CA, 'Mastercard'],
  [BankId.MC, 'Mastercard'],
  [BankId.BA, 'Visa'],
  [BankId.VI, 'Visa'],
  [BankId.TP, 'UATP'],
]);

/** What a bag is called in its item: a carry-on by its kind, a checked bag by its position and weight. */
export const getItemCategory3 = (bag: AnalysedBag, values: FirebaseAnalyticsHelper): string =>
  carryOnCategory(bag.code) ?? values.getBagItemCategory3(bag);

/** The values of a trip's purchase. */
export class FirebaseAnalyticsCartHelper {
  constructor(readonly cart: AnalysedCart) {}

  getCurrency(): string {
    return this.cart.currencyCode;
  }

  getCurrencyOrOnlyPoints(): string {
    return this.cart.totalPoints > 0 && this.cart.total === 0 ? NA : this.cart.currencyCode;
  }

  getValue(): number {
    return this.cart.total;
  }

  getValuePoints(): number {
    return this.cart.totalPoints;
  }

  getValueOrPoints({ typeValue }: { typeValue: string }): number | string {
    const { total, totalPoints } = this.cart;
    // With 120 in money and 5000 points, CASH gives 120 and POINTS gives 5000. Any other type, or
    // one whose amount is not above zero, gives ZERO.
    if (typeValue === FopTypeItem.CASH && total > 0) return total;
    return typeValue === FopTypeItem.POINTS && totalPoints > 0 ? totalPoints : ZERO;
  }

  /** What the cart costs: in money if there is any to pay, else in points. */
  // Kept, though nothing uses it yet.
  getItemPriceOrPoints(): number | string {
    const { total, totalPoints } = this.cart;
    if (total > 0) return total;
    return totalPoints > 0 ? totalPoints : NA;
  }

  getTax(): number {
    return this.cart.totalTax;
  }

  getPaymentType(): string | undefined {
    const { total, totalPoints } = this.cart;
    // A zero total is settled first, so the last line sees only other totals: no points means the
    // card alone, and undefined is left for negative amounts.
    if (total === 0) return ZQR_POINTS;
    if (total > 0 && totalPoints > 0) return `${CREDIT_CARD} | ${ZQR_POINTS}`;
    return totalPoints === 0 ? CREDIT_CARD : undefined;
  }

  getBankId(): string {
    return orNA(this.cart.paymentDetails?.[0]?.cardCode);
  }

  getCardType(): string {
    return orNA(CARD_TYPES.get(this.getBankId()));
  }

  /** The form of payment of an item with these amounts, or of the whole cart. */
  getFopType(money?: number, points?: number): string {
    // Strict comparison with 0 lets a call without amounts fall through to the cart's totals.
    // Items from priceParams have at least one amount at 0, so BOTH comes out only for the whole
    // cart or for a caller that passes two amounts.
    if (points === 0) return FopTypeItem.CASH;
    if (money === 0 || this.cart.total === 0) return FopTypeItem.POINTS;
    return this.cart.totalPoints === 0 ? FopTypeItem.CASH : FopTypeItem.BOTH;
  }

  /** The products to be paid. */
  getItems(reservation: AnalysedTrip): Item[] {
    return this.getItemsBase(reservation);
  }

  /** The products that were paid. */
  getItemsBase(reservation: AnalysedTrip): Item[] {
    const values = new FirebaseAnalyticsHelper(reservation);
    const products = (this.cart.passengers ?? []).flatMap(({ seats = [], ancillaries = [] }) => [
      ...seats.map((seat) => this.seatItem(seat, values)),
      ...ancillaries.map((extra) => this.extraItem(extra, values)),
    ]);
    // Numbering comes after flattening, so the index runs on across passengers: two seats and one
    // extra of the first take 0 to 2, and the next passenger starts at 3.
    return products.map((item, index) => ({ ...item, index }));
  }

  private seatItem(seat: AnalysedSeat, values: FirebaseAnalyticsHelper): Item {
    return {
      ...this.flightParams({ segmentCode: seat.segmentCode }, values),
      ...this.priceParams(seat.isCashPayment, seat.total, seat.totalCPPoints),
      item_category2: ItemCategory2.SEAT,
      item_category3: seat.seatCode,
      quantity: 1,
    };
  }

  private extraItem(extra: AnalysedExtra, values: FirebaseAnalyticsHelper): Item {
    return {
      ...this.flightParams({ legCode: extra.legCode }, values),
      ...this.priceParams(extra.isCashPayment, extra.currency?.total, extra.currency?.totalCPPoints),
      item_category2: isBag(extra) ? getLuggageType(extra.code) : NA,
      item_category3: isBag(extra) ? getItemCategory3(extra, values) : extra.commercialName || extra.code,
      quantity: extra.quantity ?? 1,
    };
  }

  private priceParams(isCashPayment = true, total = 0, points = 0): Item {
    // A missing isCashPayment counts as cash, and the amount of the other kind becomes 0. A seat
    // with isCashPayment false, total 300 and 8000 points reports price 0 and price_points 8000,
    // as POINTS.
    const price = isCashPayment ? total : 0;
    const price_points = isCashPayment ? 0 : points;
    return { fop_type_item: this.getFopType(price, price_points), price, price_points };
  }

  private flightParams(part: PartOfTrip, values: FirebaseAnalyticsHelper): Item {
    // A seat comes with a segment code and an extra with a leg code; the leg found here gives both
    // a legCode for the getters that work per leg. A getter handed `part`, such as
    // getAircraftType, still answers for the single segment of a seat.
    const leg = values.getLegOf(part);
    const legCode = leg?.legCode;
    // Only the first booked leg counts as outbound, so on a multi-city trip each later leg is
    // listed as INBOUND.
    const isOutbound = legCode === values.flight.bookedLegCollection[0]?.legCode;
    return {
      affiliation: values.getMarketingCarrier({ legCode }),
      aircraft_type: values.getAircraftType(part),
      ap_item: values.getApItem(part),
      branded_fare_item: values.conversionFareFamily(leg?.segments[0]?.fareFamily ?? ''),
      cabin_item: values.getCabinNameItem({ legCode }),
      class_item: values.getClassItemByLegCode({ legCode }),
      coupon: NA,
      discount: 0,
      flight_time: values.getFlightTimeDuration(part),
      flight_time_dep: values.getFlightTimeDeparture(),
      inbound_departure_date_item: values.getInboundDepartureDateItem({ legCode }),
      item_category: ItemCategory.Ancillary,
      item_list_name: isOutbound ? Ancillaries.OUTBOUND : Ancillaries.INBOUND,
      item_name: values.getItemName(part),
      market_ndod_item: values.getMarketNdod(part),
      market_od_item: values.getMarketOd({ legCode }),
      market_segment_item: values.getMarketSegment(part),
      ms_item: values.getMsItem(),
      outbound_departure_date_item: values.getOutboundDepartureDataItem({ legCode }),
    };
  }
}
