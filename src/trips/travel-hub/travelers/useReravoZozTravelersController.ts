import { useNavigation } from '@react-navigation/native';
import { ReravoZozScreens } from '@/core/navigation/routes';
import type { LegEntry } from '../../data/flightDetailLegsSelector';
import { useFlightDetail } from '../../data/useFlightDetail';
import { useReservationFlow } from '../../data/useReservationFlow';
import type { Passenger } from '../../model/reservationPassenger';

export function useReravoZozTravelersController({ legCode }: Pick<LegEntry, 'legCode'>) {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const { currentFlight } = useFlightDetail();
  const { setSelectedLegCode } = useReservationFlow();
  return {
    passengerInfo: currentFlight.getPassengers2(),
    goToPassengerDetails: (passenger: Passenger): void => {
      // What a traveller still owes is asked for this leg.
      setSelectedLegCode(legCode);
      navigation.navigate(ReravoZozScreens.PASSENGER_DETAILS, {
        firstName: passenger.getDisplayFirstName(),
        lastName: passenger.getDisplayLastName(),
        nameNumber: passenger.passengerNameNumber,
      });
    },
  };
}
