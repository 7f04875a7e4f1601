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

const count = (trip: FirebaseAnalyticsHelper, type: string): number => trip.getPassengersByType(type).length;

/** What the events of a purchase and of its success say about the trip. */
const tripParameters = (trip: FirebaseAnalyticsHelper): EventParameters => ({
  funnel_name: Funnels.TRAVEL_HUB,
  trip_type: trip.getTripTypeCode(),
  market_od: trip.getMarketOd(),
  market_ndod: trip.getMarketNdod(),
  market_segment: trip.getMarketSegment(),
  zone: trip.getZoneLegs(),
  outbound_departure_date: trip.getFlightOutboundDepartureDate(),
  outbound_arrival_date: trip.getFlightOutboundArrivalDate(),
  inbound_departure_date: trip.getFlightInboundDepartureDate(),
  inbound_arrival_date: trip.getFlightInboundArrivalDate(),
  adults: count(trip, PassengerType.ADULT),
  childs: count(trip, PassengerType.CHILD),
  infants: count(trip, PassengerType.INFANT),
  dtd: trip.getDtd(),
  class: trip.getClassItem(),
  cabin: trip.getCabinName(),
});

interface Purchase {
  cart: AnalysedCart;
  currentFlight: AnalysedTrip;
}

export function paymentInfoParameters({ cart, currentFlight }: Purchase): EventParameters {
  const trip = new FirebaseAnalyticsHelper(currentFlight);
  const purchase = new FirebaseAnalyticsCartHelper(cart);
  return {
    ...tripParameters(trip),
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
    clid_benefits: trip.getClid(),
    region: trip.getRegions(),
    adult_minor: count(trip, PassengerType.ADULT_MINOR),
    stops_number: trip.getStopsNumber(),
    items: purchase.getItems(currentFlight),
  };
}

/** The traveller pays for extras: the first thing that happens once the card has passed its screening. */
export const addPaymentInfoAnalyticData = (purchase: Purchase): Promise<void> =>
  startFirebaseEvent(Events.ADD_PAYMENT_INFO, () => paymentInfoParameters(purchase));

export function purchaseParameters({
  brandedFaresCMS,
  cart,
  currentFlight,
}: Purchase & { brandedFaresCMS?: BrandedFaresCMS }): EventParameters {
  const trip = new FirebaseAnalyticsHelper(currentFlight);
  const purchase = new FirebaseAnalyticsCartHelper(cart);
  return {
    ...tripParameters(trip),
    sub_funnel_name: SubFunnels.REVIEW_PAY,
    pnr: trip.getPNR(),
    transaction_id: trip.getTransactionId(),
    currency: purchase.getCurrencyOrOnlyPoints(),
    value: purchase.getValue(),
    value_points: purchase.getValuePoints(),
    tax: purchase.getTax(),
    airport_tax: trip.getAirportTax(),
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
    corp_spid: trip.getClid(),
    branded_fare_event: trip.getBrandedFareCMS(brandedFaresCMS),
    origin: trip.getOrigin(),
    destination: trip.getDestination(),
    eticket: trip.getEticketPassengers(),
    hnd_carrier: trip.getAllOperatingCarrierByCodeConcat(),
    region: trip.getRegion(),
    stops_number: trip.getStopsNumber(),
    items: purchase.getItemsBase(currentFlight),
  };
}

/** At least one product has been paid. */
export const purchaseAnalyticData = (
  purchase: Purchase & { brandedFaresCMS?: BrandedFaresCMS },
): Promise<void> => startFirebaseEvent(Events.PURCHASE, () => purchaseParameters(purchase));

function journeySuccessParameters(currentFlight: AnalysedTrip, screen: string): EventParameters {
  const trip = new FirebaseAnalyticsHelper(currentFlight);
  const passengers = currentFlight.passengers2;
  return {
    ...tripParameters(trip),
    sub_funnel_name: screen,
    success_type: BioSuccessType.SUCCESS,
    pnr: currentFlight.reservationCode,
    adult_minors: count(trip, PassengerType.ADULT_MINOR),
    corp_spid: trip.getClid(),
    ffn_id: orNA(trip.getffnNameNumber('', passengers, true, 'FFN_ID')),
    ffn_program: orNA(trip.getffnNameNumber('', passengers, true, 'FFN_PROGRAM')),
    mkt_carrier: trip.getMarketingCarrier(),
    op_carrier: trip.getAllOperatingCarrierByCodeConcat(),
    region: trip.getRegions(),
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
  screen?: string;
}): Promise<void> =>
  startFirebaseEvent(Events.JOURNEY_SUCCESS, () => journeySuccessParameters(currentFlight, screen));
