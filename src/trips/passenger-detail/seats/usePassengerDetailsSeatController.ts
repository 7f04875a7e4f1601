import { useAirports } from '@/core/cms/airports/useAirports';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import type { SeatSegment } from '@/reservation/cards/seats/getDataManageSeat';
import { getDataManageSeat } from '@/reservation/cards/seats/getDataManageSeat';
import { useIsAffected } from '@/reservation/cards/useIsAffected';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { navigatePassengerDetailsSeatToSeatMap } from './navigatePassengerDetailsSeatToSeatMap';

/** The seats of one passenger, and the way to the seat map of each flight. */
export function usePassengerDetailsSeatController(nameNumber: string) {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { city } = useAirports();
  const isAffected = useIsAffected();
  const currentPassenger = currentFlight.passengers.findIndex(
    ({ passengerNameNumber }) => passengerNameNumber === nameNumber,
  );
  const isInfant = currentFlight.getPaxByNameNumber2(nameNumber)?.isInfant() ?? false;
  const isOpen = !isAffected && !isInfant && currentPassenger >= 0;

  return {
    ...getDataManageSeat({
      now,
      reservation: currentFlight,
      nameNumber,
      city: (airport) => city(airport) || airport,
    }),
    isAffected,
    /** Sits on the lap of an adult. */
    isInfant,
    isStandby: currentFlight.isStandBy,
    /** There is a seat map to go to for this passenger. */
    isOpen,
    /** Opens the seat map of a flight, unless it is too late to choose on it. */
    redirectManageSeats: (entry: SeatSegment): void => {
      if (isOpen && entry.segmentIsAvailableToSeats)
        navigatePassengerDetailsSeatToSeatMap({ ...entry, currentPassenger, navigation });
    },
  };
}
