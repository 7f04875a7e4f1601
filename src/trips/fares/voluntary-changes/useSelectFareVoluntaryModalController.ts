/*
 * Gathers the legs of the picked flights into one list, departure before return. A flight that is
 * not picked adds nothing, so the list can be empty.
 */
import { useRoute } from '@react-navigation/native';
import { TypeOfTrip } from '@/irops/typeOfTrip';
import { flightDetailLegsSelector } from '../../data/flightDetailLegsSelector';
import { useReservationFlow } from '../../data/useReservationFlow';

/** The flights that the traveller has picked. */
export function useSelectFareVoluntaryModalController() {
  // A route without params leaves typeOfTrip undefined instead of throwing.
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
