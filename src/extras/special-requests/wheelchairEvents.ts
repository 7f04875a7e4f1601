/*
 * Reports wheelchair choices in two ways: the kind of change goes to monitoring with a link to the
 * session replay, and facts about the trip go to analytics together with whether a profile was to
 * be updated.
 */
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

/**
 * A string pattern replaces the first comma only, so 'A,B' becomes 'A-B' and a second comma would
 * stay. The profile flag is sent as the text 'true' or 'false'.
 */
export const wheelchairAnalyticData = (trip: FlightDetail, savesToProfile: boolean): Promise<void> =>
  startFirebaseEvent(Events.WHEELCHAIR_DATA, () => {
    const facts = new FirebaseAnalyticsHelper(trip);
    return {
      dtd: facts.getDtd(),
      funnel_name: Funnels.TRAVEL_HUB,
      market_ndod: facts.getMarketNdod(),
      market_od: facts.getMarketOd().replace(',', '-'),
      market_segment: facts.getMarketSegment(),
      pnr: trip.reservationCode,
      region: facts.getRegions(),
      save_to_profile: String(savesToProfile),
      sub_funnel_name: SubFunnels.TRAVEL_HUB,
      zone: facts.getZoneLegs(),
    };
  });
