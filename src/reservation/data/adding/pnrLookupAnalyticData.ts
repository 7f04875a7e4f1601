import { startFirebaseEvent } from '@/telemetry/analytics/send';
import { Events } from '@/telemetry/analytics/tripEvents';
import { DefaultValues, Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { FirebaseAnalyticsHelper } from '@/telemetry/trips/FirebaseAnalyticsHelper';
import type { FlightDetail } from '../../model/FlightDetail';

/** Tells analytics that a trip was looked up; nobody waits for it. */
export function pnrLookupAnalyticData(flight: FlightDetail): void {
  startFirebaseEvent(Events.PNR_LOOKUP, () => {
    const trip = new FirebaseAnalyticsHelper(flight);
    return {
      eticket: trip.getEticketPassengers(),
      funnel_name: Funnels.TRAVEL_HUB,
      sub_funnel_name: SubFunnels.MY_TRIPS,
      market_od: trip.getMarketOd(),
      market_ndod: trip.getMarketNdod(),
      market_segment: trip.getMarketSegment(),
      region: trip.getRegion(),
      zone: trip.getZoneLegs(),
      pnr: flight.reservationCode,
      pnr_quantity: DefaultValues.ONE,
    };
  });
}
