/*
 * Sends one analytics event with the facts of a trip that was looked up, most of them worked out
 * by a helper built on the trip.
 */
import { startFirebaseEvent } from '@/telemetry/analytics/send';
import { Events } from '@/telemetry/analytics/tripEvents';
import { DefaultValues, Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { FirebaseAnalyticsHelper } from '@/telemetry/trips/FirebaseAnalyticsHelper';
import type { FlightDetail } from '../../model/FlightDetail';

/** Tells analytics that a trip was looked up; nobody waits for it. */
export function pnrLookupAnalyticData(trip: FlightDetail): void {
  // The facts are gathered inside the callback, so the trip is not read until `startFirebaseEvent`
  // calls it.
  startFirebaseEvent(Events.PNR_LOOKUP, () => {
    const facts = new FirebaseAnalyticsHelper(trip);
    return {
      eticket: facts.getEticketPassengers(),
      funnel_name: Funnels.TRAVEL_HUB,
      sub_funnel_name: SubFunnels.MY_TRIPS,
      market_od: facts.getMarketOd(),
      market_ndod: facts.getMarketNdod(),
      market_segment: facts.getMarketSegment(),
      region: facts.getRegion(),
      zone: facts.getZoneLegs(),
      pnr: trip.reservationCode,
      pnr_quantity: DefaultValues.ONE,
    };
  });
}
