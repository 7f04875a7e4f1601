import { ModifyTripScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { AncillariesScreens, RootStackScreens } from '@/core/navigation/routes';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { hasLostLegs } from '../exchange/affectedLegs';
import { readExchange, updateExchange } from '../exchange/session';
import { searchExchangeAgain } from '../exchange/useSearchFlightIrops';

/** The exchange may have ended because the trip was changed on another phone, which the list tells like a failure. */
async function searchForTripAsItIs(trip: FlightDetail): Promise<void> {
  const tripNow = await reloadTrip(trip).catch(() => trip);
  if (!hasLostLegs(tripNow, readExchange())) await searchExchangeAgain().catch(() => undefined);
}

/** For an exchange that has ended: back to the flights, which are searched anew because the old fares went with it. */
export function useReturnToFlights(): () => void {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const { currentVoluntaryChangeReservation: change, setSelectedVoluntaryChangePnr } = useReservationFlow();
  return () => {
    setSelectedVoluntaryChangePnr({ ...change, showErrorSelectFlight: true });
    updateExchange({ cookie: '', execution: '' });
    void searchForTripAsItIs(currentFlight);
    navigation.popTo(RootStackScreens.ANCILLARIES_STACK, {
      screen: AncillariesScreens.MODIFY_TRIP_STACK,
      params: { screen: ModifyTripScreens.RECOMMENDED_FLIGHT_SCREEN, pop: true },
    });
  };
}
