/*
 * Opens the seat map through two nested navigators: the ancillaries stack, then the seat stack,
 * then the map itself. Each level's `params` names the screen of the next, so the nesting has to
 * match the navigators.
 */
import { isSegmentAvailableToChooseSeat } from '@/core/dates/calendar';
import type { Navigation } from '@/core/navigation/navigation';
import { AncillariesScreens, RootStackScreens } from '@/core/navigation/routes';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

interface SeatToChoose {
  arrivalAirport: string;
  departureAirport: string;
  /** Place of the passenger in the reservation's list, infants included. */
  currentPassenger?: number;
  navigation: Navigation;
  /**
   * The route receives only the segment's code and a flag worked out at the moment of the press,
   * not this model.
   */
  segment: SegmentUIModel;
}

/** Opens the seat map of a flight for one passenger. */
export const navigatePassengerDetailsSeatToSeatMap = ({
  arrivalAirport,
  currentPassenger = 0,
  departureAirport,
  navigation,
  segment,
}: SeatToChoose): void =>
  navigation.navigate(RootStackScreens.ANCILLARIES_STACK, {
    screen: AncillariesScreens.MANAGE_SEATS_STACK,
    params: {
      screen: 'SEAT_MAP',
      params: {
        arrivalAirport,
        currentPassenger,
        departureAirport,
        segmentCode: segment.segmentCode,
        isErrorDate: isSegmentAvailableToChooseSeat(Date.now(), segment),
      },
    },
  });
