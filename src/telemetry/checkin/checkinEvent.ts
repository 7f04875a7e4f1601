/*
 * Sends check-in events to analytics, to New Relic or to both. A caller first binds a trip and a
 * leg code and gets back a function that takes the events one by one, each run through
 * startTelemetry under its own name. The parameters are built from the trip at each send, not at
 * binding, so they show the trip as it is then. The caller's customParams are laid over them last.
 */
import type { EventParameters } from '@/platform/vendors';
import { formatDateMetrics } from '../analytics/dates';
import { logEvent } from '../analytics/send';
import { DefaultValues, Funnels } from '../analytics/vocabulary';
import { recordCustomEvent } from '../monitoring';
import { getFullStorySessionURL } from '../replay';
import { customAttributesToNewRelic } from '../requests/attributes';
import { startTelemetry } from '../start';

interface CheckinLeg {
  legCode: string;
  segments: readonly { departureAirport: string; departureDateTime: string; arrivalDateTime: string }[];
}

/** What check-in events read of a reservation model. */
interface CheckinTrip {
  reservationCode: string;
  lastName: string;
  getTripTypeCode(): string;
  getFirstLeg(): CheckinLeg | null | undefined;
  getLastLeg(): CheckinLeg | null | undefined;
  getLegByCode(legCode: string): CheckinLeg | null | undefined;
  getInfoByCodeLastSegment(legCode: string): { arrivalAirport?: string };
  getMarketOd(legCode: string): string;
  getMarketNod(): string;
  getMarketSegments(): string;
  getRegion(legCode: string): string;
  getZone(legCode: string): string;
}

export interface CheckinEvent {
  event: string;
  /** Type of the event in monitoring. */
  type?: string;
  subFunnelName?: string;
  /** These replace what the app knows by itself. */
  customParams?: EventParameters;
  platform?: 'analytics' | 'newRelic' | 'all';
}

function checkinParameters(trip: CheckinTrip, legCode: string, event: CheckinEvent): EventParameters {
  const tripType = trip.getTripTypeCode();
  // Outbound dates come from the first leg of the trip, whatever legCode says, while origin,
  // region and zone follow legCode. With two segments the departure is that of the first and the
  // arrival that of the second.
  const wayOut = trip.getFirstLeg()?.segments ?? [];
  // For a type other than 'RT' the list is empty, so both inbound dates are formatted from
  // undefined and the last leg is not reported as a return.
  const wayBack = tripType === 'RT' ? (trip.getLastLeg()?.segments ?? []) : [];
  return {
    funnel_name: Funnels.CKI,
    sub_funnel_name: event.subFunnelName,
    trip_type: tripType,
    origin: trip.getLegByCode(legCode)?.segments[0]?.departureAirport ?? DefaultValues.NA,
    destination: trip.getInfoByCodeLastSegment(legCode).arrivalAirport,
    market_od: trip.getMarketOd(legCode),
    market_ndod: trip.getMarketNod(),
    market_segment: trip.getMarketSegments(),
    region: trip.getRegion(legCode),
    zone: trip.getZone(legCode),
    outbound_departure_date: formatDateMetrics(wayOut[0]?.departureDateTime),
    outbound_arrival_date: formatDateMetrics(wayOut.at(-1)?.arrivalDateTime),
    inbound_departure_date: formatDateMetrics(wayBack[0]?.departureDateTime),
    inbound_arrival_date: formatDateMetrics(wayBack.at(-1)?.arrivalDateTime),
    ...event.customParams,
  };
}

async function send(trip: CheckinTrip, legCode: string, record: CheckinEvent): Promise<void> {
  const { event, type = Funnels.CKI, platform = 'analytics' } = record;
  const { lastName, reservationCode } = trip;
  // Without a reservation code neither platform gets the event, and the promise still resolves.
  if (!reservationCode) return;
  const parameters = checkinParameters(trip, legCode, record);
  if (platform === 'analytics' || platform === 'all') {
    // Set after customParams were merged, so a pnr given there is replaced. The object is used
    // again below: with 'all' the New Relic attributes start from parameters that hold pnr, too.
    parameters.pnr = reservationCode;
    logEvent(event, parameters);
  }
  if (platform === 'newRelic' || platform === 'all') {
    // Awaited after logEvent, so with 'all' a slow or failing link does not hold back the
    // analytics event.
    const fullstoryUrl = await getFullStorySessionURL();
    const attributes = { ...parameters, reservationCode, lastName, fullstoryUrl };
    recordCustomEvent(type, event, customAttributesToNewRelic(attributes));
  }
}

/** Gives the sender of what happens while a leg is being checked in. */
export const checkinEvent =
  (trip: CheckinTrip, legCode: string) =>
  (event: CheckinEvent): Promise<void> =>
    startTelemetry(event.event, () => send(trip, legCode, event));
