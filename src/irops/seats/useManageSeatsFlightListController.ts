import { useNavigation } from '@/core/navigation/navigation';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { navigateManageSeatsFlightListToSeatMap } from '@/seatmap/manage-seats/navigateSeats';
import { readExchange } from '../exchange/session';

/** The way from the summary of a new flight to its seats. */
export function useManageSeatsFlightListController() {
  const navigation = useNavigation();
  return {
    /** Opens the seat map on the first flight, for the passenger in that place of the reservation. */
    redirectChooseSeatsThisFlight: (currentPassenger = 0): void => {
      const segment = new FlightDetail(readExchange().selectedAlternativeFlight)
        .getFirstLeg()
        ?.getFirstSegment();
      if (!segment) return;
      const { arrivalAirport, departureAirport } = segment;
      navigateManageSeatsFlightListToSeatMap({
        arrivalAirport,
        currentPassenger,
        departureAirport,
        isIrops: true,
        navigation,
        segment,
      });
    },
  };
}
