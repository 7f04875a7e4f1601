/*
 * Builds the analytics event for a link that leads out of the app. The exported function passes
 * startFirebaseEvent a callback that joins fixed funnel names, the link with its domain, and facts
 * about the trip. The trip is optional, so its parameters are built apart from the rest.
 */
import type { EventParameters } from '@/platform/vendors';
import { startFirebaseEvent } from '../analytics/send';
import { Events } from '../analytics/tripEvents';
import { orNA } from '../analytics/values';
import { DefaultValues, Funnels, SubFunnels } from '../analytics/vocabulary';
import { FirebaseAnalyticsHelper } from './FirebaseAnalyticsHelper';
import type { AnalysedTrip } from './reservation';

const { NA } = DefaultValues;

const HOST = /^(?:https?:\/\/)?(?:www\.)?([^/:]+)/;

/**
 * The telephone check comes first because HOST would capture "tel" from "tel:+52" and report that
 * as the domain.
 */
const linkDomain = (link: string): string => (link.startsWith('tel') ? 'tel://' : orNA(HOST.exec(link)?.[1]));

function tripParameters(trip: AnalysedTrip | '' | null | undefined): EventParameters {
  // Without a trip, the empty string included, the same six keys go out as NA, so the event keeps
  // its shape.
  if (!trip) {
    return { market_ndod: NA, market_od: NA, market_segment: NA, pnr: NA, region: NA, zone: NA };
  }
  const facts = new FirebaseAnalyticsHelper(trip);
  return {
    market_ndod: facts.getMarketNdod(),
    market_od: facts.getMarketOd(),
    market_segment: facts.getMarketSegment(),
    pnr: facts.getPNR(),
    region: facts.getRegion(),
    zone: facts.getZoneLegs(),
  };
}

/** A link was handed to the system; `screenKey` names a member of `SubFunnels`. */
export const outboundAnalyticData = (
  trip: AnalysedTrip | '' | null | undefined,
  link: string,
  screenKey: string,
): Promise<void> =>
  startFirebaseEvent(Events.OUTBOUND_CLICK, () => ({
    funnel_name: Funnels.TRAVEL_HUB,
    sub_funnel_name: (SubFunnels as Record<string, string>)[screenKey],
    link_domain: linkDomain(link),
    link_url: link,
    outbound: true,
    ...tripParameters(trip),
  }));
