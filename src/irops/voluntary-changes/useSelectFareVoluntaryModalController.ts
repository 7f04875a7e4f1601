/*
 * Gathers the legs of the alternative flights held in the exchange, for the modal to show above
 * the fares.
 */
import { useMinute } from '@/core/dates/useMinute';
import { useRoute } from '@/core/navigation/navigation';
import type { ModalParams } from '@/core/navigation/params';
import { TypeOfTrip } from '@/core/reservation/typeOfTrip';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';

/** The flights that the traveller has picked. */
export function useSelectFareVoluntaryModalController() {
  // Without params the trip does not count as a round trip.
  const { typeOfTrip } = useRoute<ModalParams, 'SELECTFARE_VOLUNTARY_MODAL'>().params ?? {};
  const { selectedAlternativeFlightDeparture, selectedAlternativeFlightReturn } =
    useReservationFlow().currentIropsPnr;
  const now = useMinute();
  // The departure goes first because the view words its headings by position. A flight that was
  // not picked adds no legs, so a one-way change simply gives a shorter list.
  return {
    isRoundTrip: typeOfTrip === TypeOfTrip.RT,
    legCollectionInfo: [selectedAlternativeFlightDeparture, selectedAlternativeFlightReturn].flatMap(
      (flight) => (flight ? flightDetailLegsSelector(now, flight).legCollectionInfo : []),
    ),
  };
}
