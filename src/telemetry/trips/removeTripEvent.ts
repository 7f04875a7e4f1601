import type { EventParameters } from '@/platform/vendors';
import { startFirebaseEvent } from '../analytics/send';
import { Events } from '../analytics/tripEvents';
import { DefaultValues, Funnels, SubFunnels } from '../analytics/vocabulary';
import { FirebaseAnalyticsHelper } from './FirebaseAnalyticsHelper';
import type { AnalysedTrip } from './reservation';

const { NA } = DefaultValues;

function removeTripParameters(reservation: AnalysedTrip): EventParameters {
  const trip = new FirebaseAnalyticsHelper(reservation);
  const isRoundTrip = trip.getTripTypeCode() === 'RT';
  return {
    funnel_name: Funnels.TRAVEL_HUB,
    sub_funnel_name: SubFunnels.TRAVEL_HUB,
    trip_type: trip.getTripTypeCode(),
    pnr: trip.getPNR(),
    market_od: trip.getAllmarketOd(),
    market_ndod: trip.getMarketNdod(),
    market_segment: trip.getMarketSegment(),
    region: trip.getRegion(),
    outbound_departure_date: trip.getOutboundDepartureDate(),
    outbound_arrival_date: trip.getOutboundArrivalDate(),
    inbound_departure_date: isRoundTrip ? trip.getInboundDepartureDateItem() : NA,
    inbound_arrival_date: isRoundTrip ? trip.getInboundArrivalDate() : NA,
  };
}

/** A trip has been removed from the trip list. */
export const removeTripAnalyticData = (reservation: AnalysedTrip): Promise<void> =>
  startFirebaseEvent(Events.REMOVE_TRIP, () => removeTripParameters(reservation));
