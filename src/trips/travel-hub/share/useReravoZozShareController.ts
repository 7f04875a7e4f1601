import { useAirports } from '@/core/cms/airports/useAirports';
import { formatDateReravoZoz, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { useToast } from '@/design-system/components/toasts/useToast';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import type { LiveStatus } from '@/reservation/data/useFlightStatus';
import { useFlightStatus } from '@/reservation/data/useFlightStatus';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SharedSegment } from '@/reservation/share/ShareManager';
import { ShareManager } from '@/reservation/share/ShareManager';
import { shareEvent } from '@/telemetry/analytics/share';
import { Events, Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';

interface ShareOptions {
  currentFlight: FlightDetail;
  /** The leg to share. */
  legCollectionInfo?: LegEntry;
}

/** A flight with the times that are expected now, where they are known. */
function withLiveTimes(segment: SharedSegment, live: LiveStatus | null): SharedSegment {
  if (segment.segmentCode !== live?.segmentCode) return segment;
  const { estimatedArrivalTime, estimatedDepartureTime } = live;
  return {
    ...segment,
    ...(estimatedDepartureTime && {
      departureDate: formatDateReravoZoz(estimatedDepartureTime),
      departureTime: timeFormatReravoZoz(estimatedDepartureTime),
    }),
    ...(estimatedArrivalTime && {
      arrivalDate: formatDateReravoZoz(estimatedArrivalTime),
      arrivalTime: timeFormatReravoZoz(estimatedArrivalTime),
    }),
  };
}

/** Shares one leg of a trip as a text. */
export function useReravoZozShareController({ currentFlight, legCollectionInfo: entry }: ShareOptions) {
  const { lastName, passengers, reservationCode } = currentFlight;
  const { city } = useAirports();
  const { addToast } = useToast();
  const { flightStatus } = useFlightStatus({
    legCode: entry?.legCode,
    forceLastName: lastName,
    forceReservationCode: reservationCode,
  });

  const shareTrips = async (): Promise<void> => {
    if (!entry) return;
    const cityOf = (airport: string): string => city(airport) || airport;
    const text = ShareManager.textShareFlightDetail({
      origen: cityOf(entry.departureAirport),
      destination: cityOf(entry.arrivalAirport),
      pnr: reservationCode,
      name: passengers
        .map(({ passengerDetails }) => `${passengerDetails.firstName} ${passengerDetails.lastName}`)
        .join(', '),
      segments: entry.leg.getResumeSegments().map((segment) => withLiveTimes(segment, flightStatus)),
    });
    shareEvent(Events.SHARE_GENERAL, Funnels.TRAVEL_HUB, SubFunnels.TRIP_DETAILS);
    const outcome = await ShareManager.shareTextBP(text);
    if (outcome === 'copied') addToast({ text2: 'TH_TRIP_TEXT_COPIED', iconType: 'copy' });
    if (outcome === 'failed') addToast({ text2: 'TH_CLIPBOARD_REFUSED', type: 'error', iconType: 'alert' });
  };
  return { shareTrips };
}
