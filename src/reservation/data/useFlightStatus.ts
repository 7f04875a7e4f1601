import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useMinute } from '@/core/dates/useMinute';
import type { FlightDetail } from '../model/FlightDetail';
import type { FlightStatusEntry } from '../model/record';
import type { SegmentUIModel } from '../model/SegmentUIModel';
import { flightStatusQuery } from './status/flightStatusQuery';
import { useFlightDetail } from './useFlightDetail';

interface FlightStatusOptions {
  /** The flight of this leg that the traveller is on or takes next. */
  legCode?: string;
  segmentCode?: string;
  /** Gates change at the last minute: who shows one wants an answer that is fresher than the usual. */
  showGate?: boolean;
  /** Both together name a reservation other than the flow's. */
  forceLastName?: string;
  forceReservationCode?: string;
}

/** The live status of a flight, with the departure as it was booked. */
interface LiveStatus extends FlightStatusEntry {
  segmentCode: string;
  departureDateTime: string;
}

function segmentOf(
  now: number,
  trip: FlightDetail,
  legCode = '',
  segmentCode = '',
): SegmentUIModel | undefined {
  if (segmentCode) return trip.getFlightInPlaceOf(segmentCode);
  const leg = trip.getLegByCode(legCode);
  return leg?.getAvailableSegment(now) ?? leg?.getFlights().at(-1);
}

/** The live status of one leg or segment; `flightStatus` is null while none is known. */
export function useFlightStatus({
  forceLastName,
  forceReservationCode,
  legCode,
  segmentCode,
  showGate = false,
}: FlightStatusOptions): { flightStatus: LiveStatus | null } {
  const { currentFlight } = useFlightDetail({ lastName: forceLastName, pnr: forceReservationCode });
  const query = flightStatusQuery(currentFlight);
  const { data } = useQuery({
    ...query,
    staleTime: showGate ? LIFETIMES.aMinute : query.staleTime,
    enabled: currentFlight.reservationCode !== '',
  });
  const segment = segmentOf(useMinute(), currentFlight, legCode, segmentCode);
  const entry = segment && data?.[segment.segmentCode];
  return {
    flightStatus: entry
      ? { ...entry, segmentCode: segment.segmentCode, departureDateTime: segment.departureDateTime }
      : null,
  };
}
