import { flightDetailLegsSelector } from '../../data/flightDetailLegsSelector';
import { useReservationFlow } from '../../data/useReservationFlow';

/** A change of both ways; any other value is one of a single leg. */
const ROUND_TRIP = 'RT';

/** The flights that the traveller has picked. */
export function useSelectFareVoluntaryModalController(typeOfTrip?: string) {
  const { selectedAlternativeFlightDeparture, selectedAlternativeFlightReturn } =
    useReservationFlow().currentIropsPnr;
  return {
    isRoundTrip: typeOfTrip === ROUND_TRIP,
    legCollectionInfo: [selectedAlternativeFlightDeparture, selectedAlternativeFlightReturn].flatMap(
      (flight) => (flight ? flightDetailLegsSelector(flight).legCollectionInfo : []),
    ),
  };
}
