import { useRoute } from '@react-navigation/native';
import { TypeOfTrip } from '@/core/reservation/typeOfTrip';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';

/** The flights that the traveller has picked. */
export function useSelectFareVoluntaryModalController() {
  const { typeOfTrip } = (useRoute().params ?? {}) as { typeOfTrip?: string };
  const { selectedAlternativeFlightDeparture, selectedAlternativeFlightReturn } =
    useReservationFlow().currentIropsPnr;
  return {
    isRoundTrip: typeOfTrip === TypeOfTrip.RT,
    legCollectionInfo: [selectedAlternativeFlightDeparture, selectedAlternativeFlightReturn].flatMap(
      (flight) => (flight ? flightDetailLegsSelector(flight).legCollectionInfo : []),
    ),
  };
}
