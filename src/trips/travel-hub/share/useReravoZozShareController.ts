/*
 * Turns one leg of a trip into a text and shares it. On each call the leg's state is worked out
 * anew and its flights become plain segments with formatted dates and times; ShareManager makes
 * the text from these, the cities, the reservation code and the names of the passengers on the
 * leg. A toast then tells of a text that was copied or could not be shared.
 */
import { useAirports } from '@/core/cms/airports/useAirports';
import { dateWithin, timeDuration, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { useToast } from '@/design-system/components/toasts/useToast';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import { passengersOn } from '@/reservation/model/leftBehind';
import type { LegFlight } from '@/reservation/model/legFacts';
import { legStateOf } from '@/reservation/model/tripState';
import { capitalize } from '@/reservation/model/vocabulary';
import type { SharedSegment } from '@/reservation/share/ShareManager';
import { ShareManager } from '@/reservation/share/ShareManager';
import { shareEvent } from '@/telemetry/analytics/share';
import { Events, Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';

interface ShareOptions {
  currentFlight: FlightDetail;
  /** The leg to share. */
  legCollectionInfo?: LegEntry;
}

/**
 * Times, duration and arrival airport come from the flight's facts; the departure airport, carrier
 * and codes come from its segment. A flight that is off gets an empty layover, and isOff and
 * isCancelled are handed on as two separate facts.
 */
const sharedSegmentOf = ({
  arrival,
  arrivalAirport,
  departure,
  duration,
  isOff,
  layover,
  segment,
}: LegFlight): SharedSegment => ({
  arrivalAirport,
  arrivalDate: dateWithin(arrival),
  arrivalTime: timeFormatReravoZoz(arrival),
  departureAirport: segment.departureAirport,
  departureDate: dateWithin(departure),
  departureTime: timeFormatReravoZoz(departure),
  flightDuration: timeDuration(duration),
  layoverDuration: isOff ? '' : timeDuration(layover),
  operatingCarrier: segment.operatingCarrier,
  operatingFlightCode: flightNumberOf(segment.operatingFlightCode),
  segmentCode: segment.segmentCode,
  isCancelled: segment.isCancelled(),
  isOff,
});

/** Shares one leg of a trip as a text, with the times that its card shows. */
export function useReravoZozShareController({ currentFlight, legCollectionInfo: entry }: ShareOptions) {
  const { reservationCode } = currentFlight;
  const { city } = useAirports();
  const { addToast } = useToast();

  const shareTrips = async (): Promise<void> => {
    if (!entry) return;
    // Reckoned at the moment of sharing and not at render, so a screen that was left open does not
    // share an outdated state.
    const { facts } = legStateOf(Date.now(), currentFlight, entry.leg);
    // An airport for which no city is found, or an empty one, is named by its code.
    const cityOf = (airport: string): string => city(airport) || airport;
    // Without facts the list of segments is empty, and the text is still made from the cities,
    // code and names.
    const text = ShareManager.textShareFlightDetail({
      origen: cityOf(entry.departureAirport),
      destination: cityOf(entry.arrivalAirport),
      pnr: reservationCode,
      name: passengersOn(currentFlight, entry.leg)
        .map(({ passengerDetails }) =>
          capitalize(`${passengerDetails.firstName} ${passengerDetails.lastName}`),
        )
        .join(', '),
      segments: facts?.flights.map(sharedSegmentOf) ?? [],
    });
    // Logged before the outcome is known, so a share that fails is counted too.
    shareEvent(Events.SHARE_GENERAL, Funnels.TRAVEL_HUB, SubFunnels.TRIP_DETAILS);
    const outcome = await ShareManager.shareTextBP(text);
    // Any outcome other than these two passes without a toast.
    if (outcome === 'copied') addToast({ text2: 'TH_TRIP_TEXT_COPIED', iconType: 'copy' });
    if (outcome === 'failed') addToast({ text2: 'TH_CLIPBOARD_REFUSED', type: 'error', iconType: 'alert' });
  };
  return { shareTrips };
}
