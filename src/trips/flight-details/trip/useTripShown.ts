import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegInput } from '@/reservation/model/LegUIModel';

export interface ShownLeg {
  legCode: string;
  /** The leg belongs to the disruption's selected alternative, and not to the trip. */
  disableIropsCurrenFlight?: boolean;
  /** The leg itself, where a card has handed it over. */
  leg?: LegInput;
}

/** The trip whose leg is on show, or the alternative that stands in for it. */
export function useTripShown({ disableIropsCurrenFlight = false, leg, legCode }: ShownLeg): FlightDetail {
  const { currentFlight } = useFlightDetail();
  const { selectedAlternativeLeg } = useReservationFlow().currentIropsPnr;
  if (!disableIropsCurrenFlight) return currentFlight;
  if (leg) return new FlightDetail({ bookedLegCollection: [leg] });
  const alternatives = [selectedAlternativeLeg ?? []].flat().map((record) => new FlightDetail(record));
  return alternatives.find((trip) => trip.getLegByCode(legCode)) ?? alternatives[0] ?? new FlightDetail();
}
