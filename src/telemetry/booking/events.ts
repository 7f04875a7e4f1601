/*
 * Builds the analytics events of the booking flow and hands each to startEvent as a name and a
 * function that returns the parameters. Three sources feed them: the cart once flights are chosen,
 * the searched route before that or when the search leaves the app, and plain arguments for errors
 * and abandonment. Where a caller may pass extra parameters, they are spread last and therefore
 * replace built values of the same name. The functions keep no state between calls.
 */
import { BookingFlowScreens } from '@/core/navigation/routes';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import type { EventParameters } from '@/platform/vendors';
import { formatDateMetrics, getTimeRemaining } from '../analytics/dates';
import { startEvent } from '../analytics/send';
import { sortStrings } from '../analytics/values';
import { DefaultValues, Events, FopTypeItem, Funnels, SubFunnels } from '../analytics/vocabulary';
import type { FareCodes } from './brandedFares';
import type { ReportedCart, RouteRegion } from './cart';
import { isRoundTrip } from './cart';
import { countPassengerByType, getCabinName, getFareTypeMetric, getItemCategory2 } from './cartValues';
import {
  firstDeparture,
  getClassItinerary,
  getMarketNdodItinerary,
  getMarketOdItinerary,
  getMarketSegmentItinerary,
} from './legValues';

const { NA } = DefaultValues;

/** The step of the funnel that a booking screen belongs to. */
export const SCREEN_SUBFUNNEL_MAP: Readonly<Record<string, string>> = {
  [BookingFlowScreens.FLIGHT_OPTIONS]: SubFunnels.FLIGHT_OPTIONS,
  [BookingFlowScreens.REVIEW_ITINERARY]: SubFunnels.WHO_IS_TRAVELING,
  [BookingFlowScreens.CUSTOMIZE_TRIP]: SubFunnels.CUSTOMIZE_YOUR_TRIP,
  [BookingFlowScreens.BKN_MANAGE_BAGGAGE_STACK]: SubFunnels.MANAGE_BAGGAGE,
  [BookingFlowScreens.BKN_MANAGE_CARRY_ON_STACK]: SubFunnels.MANAGE_BAGGAGE,
  [BookingFlowScreens.BKN_MANAGE_SEATS_STACK]: SubFunnels.SEATMAP,
  [BookingFlowScreens.TRIP_SUMMARY]: SubFunnels.TRIP_SUMMARY,
  [BookingFlowScreens.REVIEW_AND_PAY]: SubFunnels.REVIEW_PAY,
  [BookingFlowScreens.SELECT_PAYMENT_METHOD]: SubFunnels.REVIEW_PAY,
  [BookingFlowScreens.PAYMENT_PLAN]: SubFunnels.REVIEW_PAY,
};

/** The traveller was asked whether to leave the booking: true when they did. */
export function abandonedEvent(saveType: boolean, screen: string): void {
  // A screen that is not in the map is reported under its own name, so the sub-funnel is never
  // lost.
  startEvent(Events.ABANDONED, () => ({
    funnel_name: Funnels.BKI,
    save_type: saveType,
    sub_funnel_name: SCREEN_SUBFUNNEL_MAP[screen] ?? screen,
  }));
}

/** A booking service refused or failed. */
export function bookingErrorEvent(
  eventName: string,
  subFunnel: string,
  { errorCode, errorDesc }: { errorCode?: string | number; errorDesc?: string },
): void {
  // Because of ??, an error code of 0 or an empty description is reported as it is; only null and
  // undefined become the not-available text. The code goes out twice, as error_code and as
  // statusCode.
  startEvent(eventName, () => ({
    error_category: NA,
    error_code: errorCode ?? NA,
    error_desc: errorDesc ?? NA,
    error_message: NA,
    error_source: 'App',
    error_type: NA,
    error_url: subFunnel,
    funnel_name: Funnels.BKI,
    statusCode: errorCode ?? NA,
    sub_funnel_name: subFunnel,
  }));
}

/**
 * Collects everything that is derived from the cart. It copes with missing legs, but bookingEvent
 * calls it only for a cart that has at least one.
 */
function bookingParameters(
  fareTable: FareCodes,
  isNewBF: boolean,
  subFunnel: string,
  cart: ReportedCart,
  region: RouteRegion,
): EventParameters {
  const legs = cart.legCollection ?? [];
  const { ADT, CHD, INF } = countPassengerByType(cart);
  // Only the first flight of the leg is read, here for the outbound dates and below for the
  // inbound ones.
  const outbound = legs[0]?.segments?.[0];
  // Stays undefined unless the cart has exactly two legs, so the inbound dates of a one-way trip
  // are formatted from undefined.
  const inbound = isRoundTrip(cart) ? legs[1]?.segments?.[0] : undefined;
  return {
    adults: ADT,
    childs: CHD,
    infants: INF,
    branded_fare: getItemCategory2(cart, fareTable, isNewBF),
    cabin: getCabinName(cart, isNewBF),
    class: getClassItinerary(legs),
    dtd: getTimeRemaining(firstDeparture(legs[0])),
    fare_type: getFareTypeMetric(cart, fareTable, isNewBF),
    funnel_name: Funnels.BKI,
    inbound_arrival_date: formatDateMetrics(inbound?.arrivalDateTime),
    inbound_departure_date: formatDateMetrics(inbound?.departureDateTime),
    market_ndod: getMarketNdodItinerary(legs),
    market_od: getMarketOdItinerary(legs),
    market_segment: getMarketSegmentItinerary(legs),
    outbound_arrival_date: formatDateMetrics(outbound?.arrivalDateTime),
    outbound_departure_date: formatDateMetrics(outbound?.departureDateTime),
    region: region.subRegionFinal,
    zone: region.regionShortDescription,
    sub_funnel_name: subFunnel,
    trip_type: isRoundTrip(cart) ? BookingTripType.RT : BookingTripType.OW,
  };
}

/** Reports a step of the booking by its cart; a cart without flights has nothing to report. */
export function bookingEvent(
  fareTable: FareCodes,
  eventName: string,
  isNewBF: boolean,
  subFunnel: string,
  cart: ReportedCart,
  region: RouteRegion,
  extra?: EventParameters,
): void {
  // Covers both a missing and an empty leg collection. Without this return an event would go out
  // with empty markets and classes.
  if (!cart.legCollection?.length) return;
  // Keep extra after the cart's values: a step can then correct a single parameter, such as the
  // fare type, without a change to the shared ones.
  startEvent(eventName, () => ({
    ...bookingParameters(fareTable, isNewBF, subFunnel, cart, region),
    ...extra,
  }));
}

/**
 * One direction of the search form; the way back of a round trip is worked out from it and not
 * read from a second entry.
 */
interface SearchedRoute {
  departure: string;
  arrival: string;
  departureDate?: string;
}

/** The markets of a searched route: there, and for a round trip back. */
function routeMarkets(route: SearchedRoute | undefined, tripType: string) {
  // Without a route both airports become empty texts, so the event is still sent, with an empty
  // one-way market.
  const { departure = '', arrival = '' } = route ?? {};
  const there = `${departure}${arrival}`;
  // From LAX to MEX, market_od is "LAXMEX" one way and "LAXMEX-MEXLAX" for a round trip. The
  // market without direction is the same in both cases, as it does not look at the trip type.
  return {
    market_ndod: sortStrings(departure, arrival),
    market_od: tripType === BookingTripType.RT ? `${there}-${arrival}${departure}` : there,
  };
}

/** Reports that the search leads out of the app. */
export function bookingGeneralEvent(
  eventName: string,
  subFunnel: string,
  tier: string,
  itineraryList: readonly SearchedRoute[],
  region: RouteRegion,
  tripType: string,
  linkDomain: string,
  linkUrl: string,
  extra?: EventParameters,
): void {
  // Only the first entry of the list is reported, and an empty list leaves route undefined.
  const route = itineraryList[0];
  // The segment here has a hyphen between the airports, "LAX-MEX", unlike market_od, which runs
  // them together. No booking exists at this point, hence the not-available pnr.
  startEvent(eventName, () => ({
    zqr_tier: tier,
    funnel_name: Funnels.BKI,
    link_domain: linkDomain,
    link_url: linkUrl,
    ...routeMarkets(route, tripType),
    market_segment: `${route?.departure ?? ''}-${route?.arrival ?? ''}`,
    outbound: true,
    pnr: NA,
    region: region.subRegionFinal,
    sub_funnel_name: subFunnel,
    zone: region.regionShortDescription,
    ...extra,
  }));
}

/** Reports a step before there is a cart. Where fares are shown in another currency, `extra` says which. */
export function bookingItineraryEvent(
  eventName: string,
  subFunnel: string,
  itineraryList: readonly SearchedRoute[],
  { adults, childs, infants }: { adults: number; childs: number; infants: number },
  region: RouteRegion,
  tripType: string,
  extra?: EventParameters,
): void {
  const route = itineraryList[0];
  // The currency is a default that extra can replace, which works only while extra is spread last.
  // Fares are not known yet and go out as not available. For a round trip the sub-region is
  // written twice with a hyphen, once for each direction.
  startEvent(eventName, () => ({
    adults,
    childs,
    infants,
    branded_fare: NA,
    currency: 'MXN',
    fare_type: NA,
    fop_type: FopTypeItem.CASH,
    funnel_name: Funnels.BKI,
    ...routeMarkets(route, tripType),
    outbound_departure_date: formatDateMetrics(route?.departureDate),
    region:
      tripType === BookingTripType.RT
        ? `${region.subRegionFinal}-${region.subRegionFinal}`
        : region.subRegionFinal,
    sub_funnel_name: subFunnel,
    trip_type: tripType,
    zone: region.regionShortDescription,
    ...extra,
  }));
}

/** The events that booking services and headers send without a cart. */
export const getBookingEvents = () => ({ abandonedEvent, bookingErrorEvent });
