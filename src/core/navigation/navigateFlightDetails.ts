/*
 * Leads from a leg's details to the bags, extras, special requests or seat map of its trip. The
 * calling screen is closed first where the function or its flag says so, and only then is the
 * target opened. The seat map is opened here directly, since it takes the leg's own data as
 * parameters.
 */
import { isSegmentAvailableToChooseSeat } from '../dates/calendar';
import { closeScreen } from './leaveScreen';
import {
  navigateReravoZozToManageBaggage,
  navigateReravoZozToManageExtras,
  navigateReravoZozToSpecialRequest,
} from './navigateReravoZoz';
import type { Navigation } from './navigation';
import { AncillariesScreens, ManageSeatsScreens, RootStackScreens } from './routes';

// The flows that start from the details of a leg. Their way back is to lead to the trip, so the modal goes first.

export function navigateFlightDetailsToManageBaggage(
  navigation: Navigation,
  isNavigatingFromModal = false,
): void {
  if (isNavigatingFromModal) closeScreen(navigation);
  navigateReravoZozToManageBaggage(navigation);
}

export function navigateFlightDetailsExtrasToManageExtras(navigation: Navigation): void {
  // With nothing behind the modal, `closeScreen` resets the root to the tabs, and the extras then
  // open above them.
  closeScreen(navigation);
  navigateReravoZozToManageExtras(navigation);
}

export function navigateFlightDetailsBaggageToSpecialRequest(
  navigation: Navigation,
  isNavigatingFromModal = false,
): void {
  if (isNavigatingFromModal) closeScreen(navigation);
  navigateReravoZozToSpecialRequest(navigation);
}

interface SeatToChoose {
  arrivalAirport: string;
  departureAirport: string;
  navigation: Navigation;
  /**
   * Of these fields only `segmentCode` goes on to the seat map's parameters.
   */
  segment: { departureAirportTimeZoneId: string; departureDateTime: string; segmentCode: string };
  /** Leaves the calling screen below the seat map. */
  skipNavigationPop?: boolean;
}

export function navigateFlightDetailsSeatToSeatMap(seat: SeatToChoose): void {
  const { arrivalAirport, departureAirport, navigation, segment, skipNavigationPop } = seat;
  const isErrorDate = isSegmentAvailableToChooseSeat(Date.now(), segment);
  // Closing is the default here, unlike with `isNavigatingFromModal`: a caller that omits the flag
  // loses its screen.
  if (!skipNavigationPop) closeScreen(navigation);
  navigation.navigate(RootStackScreens.ANCILLARIES_STACK, {
    screen: AncillariesScreens.MANAGE_SEATS_STACK,
    params: {
      screen: ManageSeatsScreens.SEAT_MAP,
      params: { arrivalAirport, departureAirport, isErrorDate, segmentCode: segment.segmentCode },
    },
  });
}
