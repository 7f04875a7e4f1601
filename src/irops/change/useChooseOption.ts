/*
 * Stores the flight option that was picked in the exchange and then opens the modal with its
 * fares. The store is written before navigating, so that the modal finds the new fares there.
 */
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { TypeOfTrip } from '@/core/reservation/typeOfTrip';
import { flightOfLegs } from '../exchange/chosenFlight';
import type { TripOption } from '../exchange/searchFlightTransform';
import { updateExchange } from '../exchange/session';

/** Takes an option into the exchange in progress and opens its fares. */
export function useChooseOption(): (option: TripOption) => void {
  const navigation = useNavigation();
  return ({ fares, legs }) => {
    // One flight for each leg, beside the combined one below. An option with a single leg leaves
    // back undefined, which clears an earlier return and makes the trip one way in the modal.
    const [departure, back] = legs.map(({ leg }) => flightOfLegs([leg]));
    const selectedAlternativeFlight = flightOfLegs(legs.map(({ leg }) => leg));
    updateExchange({
      fareOptions: fares,
      // The fare of the option that was chosen before.
      fareFamily: undefined,
      fareId: undefined,
      selectedAlternativeFlight,
      selectedAlternativeLeg: selectedAlternativeFlight,
      selectedAlternativeFlightDeparture: departure,
      selectedAlternativeFlightReturn: back,
    });
    navigation.navigate(RootStackScreens.MODAL, {
      type: ModalCatalog.SELECTFARE_VOLUNTARY_MODAL,
      typeOfTrip: back ? TypeOfTrip.RT : TypeOfTrip.OW,
    });
  };
}
