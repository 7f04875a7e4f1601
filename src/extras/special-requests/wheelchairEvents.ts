import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { startFirebaseEvent } from '@/telemetry/analytics/send';
import { Events } from '@/telemetry/analytics/tripEvents';
import { Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { recordReplayedEvent } from '@/telemetry/monitoring';
import { FirebaseAnalyticsHelper } from '@/telemetry/trips/FirebaseAnalyticsHelper';

/** Monitoring knows the event by its name with the blank. */
export const wheelChairSelection = (requestType: string, reservationCode: string): Promise<void> =>
  recordReplayedEvent('reravoZozEvent', ' wheelChairSelection', (replayLink) => ({
    fullstoryUrl: replayLink || 'N/A',
    requestType,
    reservationCode,
  }));

export const wheelchairAnalyticData = (flight: FlightDetail, savesToProfile: boolean): Promise<void> =>
  startFirebaseEvent(Events.WHEELCHAIR_DATA, () => {
    const trip = new FirebaseAnalyticsHelper(flight);
    return {
      dtd: trip.getDtd(),
      funnel_name: Funnels.TRAVEL_HUB,
      market_ndod: trip.getMarketNdod(),
      market_od: trip.getMarketOd().replace(',', '-'),
      market_segment: trip.getMarketSegment(),
      pnr: flight.reservationCode,
      region: trip.getRegions(),
      save_to_profile: String(savesToProfile),
      sub_funnel_name: SubFunnels.TRAVEL_HUB,
      zone: trip.getZoneLegs(),
    };
  });
