import { useAirports } from '@/core/cms/airports/useAirports';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import type { SeatSegment } from '@/reservation/cards/seats/getDataManageSeat';
import { getDataManageSeat } from '@/reservation/cards/seats/getDataManageSeat';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { navigatePassengerDetailsSeatToSeatMap } from './navigatePassengerDetailsSeatToSeatMap';

/** The seats of one passenger, and the way to the seat map of each flight. */
export function usePassengerDetailsSeatController(nameNumber: string) {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { city } = useAirports();
  const rules = useStorefront();
  const currentPassenger = currentFlight.passengers.findIndex(
    ({ passengerNameNumber }) => passengerNameNumber === nameNumber,
  );
  const passenger = currentFlight.getPaxByNameNumber2(nameNumber);

  return {
    ...getDataManageSeat({
      now,
      reservation: currentFlight,
      nameNumber,
      rules,
      city: (airport) => city(airport) || airport,
    }),
    /** Sits on the lap of an adult. */
    isInfant: passenger?.isInfant() ?? false,
    isStandby: currentFlight.isStandBy,
    /** Neither sits on a lap nor has got the money back. */
    takesSeat: passenger?.takesSeat() ?? false,
    /** Opens the seat map of a flight. */
    redirectManageSeats: (entry: SeatSegment): void =>
      navigatePassengerDetailsSeatToSeatMap({ ...entry, currentPassenger, navigation }),
  };
}
