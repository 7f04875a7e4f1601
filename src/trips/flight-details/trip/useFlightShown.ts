import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { FlightDetail } from '@/reservation/model/FlightDetail';

export interface ShownLeg {
  legCode: string;
  /** The leg belongs to the disruption's selected alternative, and not to the trip. */
  disableIropsCurrenFlight?: boolean;
}

/** The trip whose leg is on show, or the alternative that stands in for it. */
export function useFlightShown({ disableIropsCurrenFlight = false, legCode }: ShownLeg): FlightDetail {
  const { currentFlight } = useFlightDetail();
  const { selectedAlternativeLeg } = useReservationFlow().currentIropsPnr;
  if (!disableIropsCurrenFlight) return currentFlight;
  const alternatives = [selectedAlternativeLeg ?? []].flat().map((record) => new FlightDetail(record));
  return alternatives.find((flight) => flight.getLegByCode(legCode)) ?? alternatives[0] ?? new FlightDetail();
}
