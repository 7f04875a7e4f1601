import { ModifyTripScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { AncillariesScreens, RootStackScreens } from '@/core/navigation/routes';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { updateExchange } from '../exchange/session';
import { searchExchangeAgain } from '../exchange/useSearchFlightIrops';

/** For an exchange that has ended: back to the flights, which are searched anew because the old fares went with it. */
export function useReturnToFlights(): () => void {
  const navigation = useNavigation();
  const { currentVoluntaryChangeReservation: change, setSelectedVoluntaryChangePnr } = useReservationFlow();
  return () => {
    setSelectedVoluntaryChangePnr({ ...change, showErrorSelectFlight: true });
    updateExchange({ cookie: '', execution: '' });
    // A search that fails is told by the list.
    searchExchangeAgain().catch(() => undefined);
    navigation.popTo(RootStackScreens.ANCILLARIES_STACK, {
      screen: AncillariesScreens.MODIFY_TRIP_STACK,
      params: { screen: ModifyTripScreens.RECOMMENDED_FLIGHT_SCREEN, pop: true },
    });
  };
}
