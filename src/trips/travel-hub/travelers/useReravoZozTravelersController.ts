import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { ReravoZozScreens } from '@/core/navigation/routes';
import { useAccountNumber } from '@/member/profile/asMember';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { isOnFile } from '@/reservation/model/isOnFile';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import type { TripParams } from '../../routes';

export function useReravoZozTravelersController({ legCode }: Pick<LegEntry, 'legCode'>) {
  const navigation = useNavigation<TripParams>();
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { setSelectedLegCode } = useReservationFlow();
  const isOver = currentFlight.isPastReservation(now);
  return {
    passengerInfo: currentFlight.passengers2,
    /** Without those who have got their money back. */
    flying: currentFlight.getPassengersToFly().length,
    /** Benefits are of no use on flights that do not leave, and sharing them can't be undone. */
    hasSharing: useAccountNumber() !== '' && !isOver && !currentFlight.isCanceledReservation(now),
    /** The trip is over, and nothing can change any more that the travellers would have to hear of. */
    isOver,
    /** The airline takes no passport for a domestic leg. */
    isAbroad: !currentFlight.isAdomesticReserveByLeg(legCode),
    /** Opens the passport of the first traveller who has not given it yet. */
    goToPassport: (): void => {
      const passengers = currentFlight.getPassengersToFly();
      const missing = passengers.find(({ passengerInfo }) => !isOnFile(passengerInfo.passport));
      const { passengerNameNumber = '' } = missing ?? passengers[0] ?? {};
      setSelectedLegCode(legCode);
      navigation.navigate(ReravoZozScreens.DOCUMENTS, { doc: 'PASSPORT', passengerNameNumber });
    },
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
