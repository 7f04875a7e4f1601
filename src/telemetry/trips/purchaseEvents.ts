/*
 * Builds and sends three analytics events around paying for a trip: payment info, purchase and
 * journey success. Each parameter builder wraps the trip in a FirebaseAnalyticsHelper and starts
 * from the shared tripParameters; the first two also wrap the cart, which supplies money, points
 * and items. The exported senders pass startFirebaseEvent a callback that runs the builder. Keys
 * and helper methods differ between the events even where the facts look alike, so a change to one
 * builder does not carry over to the others.
 */
import { PassengerType } from '@/core/reservation/passengerType';
import type { EventParameters } from '@/platform/vendors';
import { startFirebaseEvent } from '../analytics/send';
import { Events } from '../analytics/tripEvents';
import { orNA } from '../analytics/values';
import {
  BioSuccessType,
  DefaultValues,
  FopTypeItem,
  Funnels,
  Installments,
  SubFunnels,
} from '../analytics/vocabulary';
import type { AnalysedCart } from './cart';
import { FirebaseAnalyticsCartHelper } from './FirebaseAnalyticsCartHelper';
import { FirebaseAnalyticsHelper } from './FirebaseAnalyticsHelper';
import type { AnalysedTrip, BrandedFaresCMS } from './reservation';

const { CREDIT_CARD, NA, ONE } = DefaultValues;

/**
 * The types overlap, so the counts need not add up to the number of passengers: an adult minor can
 * be counted as an adult too. The four passengers of the test trips give 3 adults, 1 infant and 1
 * adult minor.
 */
const count = (facts: FirebaseAnalyticsHelper, type: string): number =>
  facts.getPassengersByType(type).length;

/** What the events of a purchase and of its success say about the trip. */
const tripParameters = (facts: FirebaseAnalyticsHelper): EventParameters => ({
  funnel_name: Funnels.TRAVEL_HUB,
  trip_type: facts.getTripTypeCode(),
  market_od: facts.getMarketOd(),
  market_ndod: facts.getMarketNdod(),
  market_segment: facts.getMarketSegment(),
  zone: facts.getZoneLegs(),
  outbound_departure_date: facts.getFlightOutboundDepartureDate(),
  outbound_arrival_date: facts.getFlightOutboundArrivalDate(),
  inbound_departure_date: facts.getFlightInboundDepartureDate(),
  inbound_arrival_date: facts.getFlightInboundArrivalDate(),
  adults: count(facts, PassengerType.ADULT),
  childs: count(facts, PassengerType.CHILD),
  infants: count(facts, PassengerType.INFANT),
  dtd: facts.getDtd(),
  class: facts.getClassItem(),
  cabin: facts.getCabinName(),
});

/**
 * The items need both halves: the cart lists what was bought, and the trip supplies the flights it
 * was bought for.
 */
interface Purchase {
  cart: AnalysedCart;
  currentFlight: AnalysedTrip;
}

/**
 * Cash and points are read separately through getValueOrPoints, so a cart paid in points alone
 * still sends its currency and a value of "0" next to its points. payment_type is fixed to the
 * credit card here and does not follow the cart, unlike in purchaseParameters.
 */
export function paymentInfoParameters({ cart, currentFlight }: Purchase): EventParameters {
  const facts = new FirebaseAnalyticsHelper(currentFlight);
  const purchase = new FirebaseAnalyticsCartHelper(cart);
  return {
    ...tripParameters(facts),
    sub_funnel_name: SubFunnels.REVIEW_PAY,
    currency: purchase.getCurrency(),
    value: purchase.getValueOrPoints({ typeValue: FopTypeItem.CASH }),
    value_points: purchase.getValueOrPoints({ typeValue: FopTypeItem.POINTS }),
    payment_type: CREDIT_CARD,
    fop_type: purchase.getFopType(),
    installments: Installments.ONE,
    bank_id: purchase.getBankId(),
    card_type: purchase.getCardType(),
    share_brand: NA,
    clid_benefits: facts.getClid(),
    region: facts.getRegions(),
    adult_minor: count(facts, PassengerType.ADULT_MINOR),
    stops_number: facts.getStopsNumber(),
    items: purchase.getItems(currentFlight),
  };
}

/** The traveller pays for extras: the first thing that happens once the card has passed its screening. */
export const addPaymentInfoAnalyticData = (purchase: Purchase): Promise<void> =>
  startFirebaseEvent(Events.ADD_PAYMENT_INFO, () => paymentInfoParameters(purchase));

/**
 * A cart with a total of 0 and 900 points sends NA as currency, the number 0 as value and 900 as
 * value_points, where paymentInfoParameters sends "MXN" and the text "0". The result of getClid
 * goes out as corp_spid here but as clid_benefits there.
 */
export function purchaseParameters({
  brandedFaresCMS,
  cart,
  currentFlight,
}: Purchase & { brandedFaresCMS?: BrandedFaresCMS }): EventParameters {
  const facts = new FirebaseAnalyticsHelper(currentFlight);
  const purchase = new FirebaseAnalyticsCartHelper(cart);
  return {
    ...tripParameters(facts),
    sub_funnel_name: SubFunnels.REVIEW_PAY,
    pnr: facts.getPNR(),
    transaction_id: facts.getTransactionId(),
    currency: purchase.getCurrencyOrOnlyPoints(),
    value: purchase.getValue(),
    value_points: purchase.getValuePoints(),
    tax: purchase.getTax(),
    airport_tax: facts.getAirportTax(),
    payment_type: purchase.getPaymentType(),
    fop_type: purchase.getFopType(),
    installments: ONE,
    multiple_cards: false,
    bank_id: purchase.getBankId(),
    card_type: purchase.getCardType(),
    coupon: NA,
    creative_name: NA,
    points_percentage: NA,
    share_brand: NA,
    corp_spid: facts.getClid(),
    branded_fare_event: facts.getBrandedFareCMS(brandedFaresCMS),
    origin: facts.getOrigin(),
    destination: facts.getDestination(),
    eticket: facts.getEticketPassengers(),
    hnd_carrier: facts.getAllOperatingCarrierByCodeConcat(),
    region: facts.getRegion(),
    stops_number: facts.getStopsNumber(),
    items: purchase.getItemsBase(currentFlight),
  };
}

/** At least one product has been paid. */
export const purchaseAnalyticData = (
  purchase: Purchase & { brandedFaresCMS?: BrandedFaresCMS },
): Promise<void> => startFirebaseEvent(Events.PURCHASE, () => purchaseParameters(purchase));

/**
 * The minors are sent under adult_minors here and under adult_minor in paymentInfoParameters;
 * renaming either key changes the event as it is received.
 */
function journeySuccessParameters(currentFlight: AnalysedTrip, screen: string): EventParameters {
  const facts = new FirebaseAnalyticsHelper(currentFlight);
  // Given an empty name number and the whole list, getffnNameNumber is not tied to one passenger.
  // In the tests it finds the first passenger's number, 77, and returns an empty string when
  // nobody in the list has one.
  const passengers = currentFlight.passengers2;
  return {
    ...tripParameters(facts),
    sub_funnel_name: screen,
    success_type: BioSuccessType.SUCCESS,
    pnr: currentFlight.reservationCode,
    adult_minors: count(facts, PassengerType.ADULT_MINOR),
    corp_spid: facts.getClid(),
    ffn_id: orNA(facts.getffnNameNumber('', passengers, true, 'FFN_ID')),
    ffn_program: orNA(facts.getffnNameNumber('', passengers, true, 'FFN_PROGRAM')),
    mkt_carrier: facts.getMarketingCarrier(),
    op_carrier: facts.getAllOperatingCarrierByCodeConcat(),
    region: facts.getRegions(),
    change_reason: NA,
    change_type: NA,
    clid_benefits: NA,
    corp_discount: NA,
    corp_id: NA,
    corp_program: NA,
    hnd_carrier: NA,
    timatic_status: NA,
  };
}

/** One passenger got what was paid or redeemed. The events of all passengers of a payment are alike. */
export const journeySuccessAnalyticData = ({
  currentFlight,
  screen = SubFunnels.CONFIRMATION,
}: {
  currentFlight: AnalysedTrip;
  passengerNameNumber?: string;
  /**
   * Sent unchanged as sub_funnel_name; when left out, the confirmation screen is assumed.
   */
  screen?: string;
}): Promise<void> =>
  startFirebaseEvent(Events.JOURNEY_SUCCESS, () => journeySuccessParameters(currentFlight, screen));
