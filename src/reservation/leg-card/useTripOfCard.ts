import type { LegEntry } from '../data/flightDetailLegsSelector';
import { useFlightDetail } from '../data/useFlightDetail';
import { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';

/** What every piece of a leg's card is told about its leg. */
export interface CardLeg {
  legInfo?: Pick<LegEntry, 'leg'>;
  /** Place of the leg in the reservation that the card reads. */
  indexOfLeg?: number;
  /** The leg is not one of the trip in progress, but a flight offered or given in its place. */
  disableIropsCurrenFlight?: boolean;
}

/** The leg of a card, and the trip that tells what has become of it. */
export function useTripOfCard({ disableIropsCurrenFlight = false, indexOfLeg = 0, legInfo }: CardLeg): {
  trip: FlightDetail;
  leg: LegUIModel | undefined;
} {
  const { currentFlight } = useFlightDetail();
  if (disableIropsCurrenFlight) {
    const trip = new FlightDetail({ bookedLegCollection: legInfo ? [legInfo.leg] : [] });
    return { trip, leg: trip.legCollection[0] };
  }
  // The trip's own leg knows the latest status of its flights, the given one may be older.
  const leg =
    currentFlight.getLegByCode(legInfo?.leg.legCode) ??
    legInfo?.leg ??
    currentFlight.legCollection[indexOfLeg];
  return { trip: currentFlight, leg };
}
