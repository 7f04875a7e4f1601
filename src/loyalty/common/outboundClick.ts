import { TripType } from '@/core/reservation/tripType';
import { capitalize } from '@/core/text/text';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { logOutBoundRedemption } from '@/telemetry/analytics/loginEvents';
import { sortStrings } from '@/telemetry/analytics/values';
import type { SubFunnel } from '@/telemetry/analytics/vocabulary';
import { DefaultValues } from '@/telemetry/analytics/vocabulary';

const { NA } = DefaultValues;

/** The host of a link without port and "www."; null where there is none, "NA" where none can be read. */
export function getBaseDomain(link?: string | null): string | null {
  if (!link?.trim()) return null;
  const run = /(?:https?:\/\/)?([^/:?#\s]+)/i.exec(link)?.[1];
  return run === undefined ? NA : run.replace(/^www\./i, '') || null;
}

type Ends = readonly [origin: string, destination: string];

/** What analytics wants to know of the trip at hand when a link is opened; "NA" for what it does not say. */
export function metricDataOf(trip: FlightDetail) {
  const { legCollection: legs, tripType } = trip;
  const ends = legs.map(
    (leg): Ends => [
      leg.getFirstSegment()?.departureAirport ?? '',
      leg.getLastSegment()?.arrivalAirport ?? '',
    ],
  );
  const isMultiCity = tripType === TripType.MULTI_CITY;
  const isOneMarket = tripType === TripType.ONE_WAY || tripType === TripType.ROUND_TRIP;
  const counted = (isMultiCity ? ends : ends.slice(0, isOneMarket ? 1 : 0)).filter(
    ([from, to]) => from && to,
  );
  const segments = legs.map((leg) =>
    leg.segments
      .map(({ arrivalAirport, departureAirport }) => departureAirport + arrivalAirport)
      .filter(Boolean)
      .join('/'),
  );
  return {
    marketOd: counted.map((pair) => pair.join('')).join('-') || NA,
    marketNdod: counted.map((pair) => sortStrings(...pair)).join('-') || NA,
    marketSegment: segments.filter(Boolean).join('-') || NA,
    pnr: (legs.length > 0 && trip.reservationCode) || NA,
    region: legs[0]?.legRegion || NA,
    zone: legs[0]?.legEntity || NA,
  };
}

/** What analytics wants to know of the trip that the reservation flow names. */
const useCurrentFlightMetricData = () => metricDataOf(useFlightDetail().currentFlight);

/** Reports that a link of the loyalty programme is about to be opened. */
export function useOutboundClick(subFunnel: SubFunnel) {
  const trip = useCurrentFlightMetricData();
  return ({ tier, url }: { tier?: string; url: string }): void =>
    logOutBoundRedemption({
      ...trip,
      linkDomain: getBaseDomain(url) ?? NA,
      linkUrl: url,
      subFunnel,
      tier: capitalize(tier),
    });
}
