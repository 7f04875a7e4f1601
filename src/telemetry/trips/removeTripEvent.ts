/*
 * Sends one event that describes a trip taken off the list. The exported function gives
 * startFirebaseEvent a callback, which wraps the reservation in a FirebaseAnalyticsHelper and
 * reads the trip facts from it. The market covers all legs, so a round trip is sent as
 * "MEXJFK-JFKMEX".
 */
import type { EventParameters } from '@/platform/vendors';
import { startFirebaseEvent } from '../analytics/send';
import { Events } from '../analytics/tripEvents';
import { DefaultValues, Funnels, SubFunnels } from '../analytics/vocabulary';
import { FirebaseAnalyticsHelper } from './FirebaseAnalyticsHelper';
import type { AnalysedTrip } from './reservation';

const { NA } = DefaultValues;

function removeTripParameters(reservation: AnalysedTrip): EventParameters {
  const facts = new FirebaseAnalyticsHelper(reservation);
  // Guards the inbound dates: on a multi-city trip getInboundArrivalDate returns the last arrival,
  // such as 20270313, although there is no way back.
  const isRoundTrip = facts.getTripTypeCode() === 'RT';
  return {
    funnel_name: Funnels.TRAVEL_HUB,
    sub_funnel_name: SubFunnels.TRAVEL_HUB,
    trip_type: facts.getTripTypeCode(),
    pnr: facts.getPNR(),
    market_od: facts.getAllmarketOd(),
    market_ndod: facts.getMarketNdod(),
    market_segment: facts.getMarketSegment(),
    region: facts.getRegion(),
    outbound_departure_date: facts.getOutboundDepartureDate(),
    outbound_arrival_date: facts.getOutboundArrivalDate(),
    inbound_departure_date: isRoundTrip ? facts.getInboundDepartureDateItem() : NA,
    inbound_arrival_date: isRoundTrip ? facts.getInboundArrivalDate() : NA,
  };
}

/** A trip has been removed from the trip list. */
export const removeTripAnalyticData = (reservation: AnalysedTrip): Promise<void> =>
  startFirebaseEvent(Events.REMOVE_TRIP, () => removeTripParameters(reservation));
