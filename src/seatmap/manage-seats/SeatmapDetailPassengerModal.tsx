/*
 * Lists the passengers of one flight and opens the seat map for the one who is pressed. The
 * passengers and their seats come in as props, while the segment and the passenger's place are
 * looked up in the trip in progress. `navigateManageSeatsFlightListToSeatMap` then closes this
 * modal and opens the map, since no `isIrops` is given to it.
 */
import { asIs } from '@/core/copy/translate';
import type { ModalProps } from '@/core/navigation/registry';
import { routeLabel } from '@/core/text/signs';
import { Screen } from '@/design-system/components/containers/Screen';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { PaymentPassengerCostListItem } from '../screen/trip/PaymentPassengerCostListItem';
import { navigateManageSeatsFlightListToSeatMap } from './navigateSeats';

const title = <HeaderTitle title="TH_MANAGESEATS_MANAGE_SEATS_TITLE" />;

/** Asks whose seat on a flight is to change. */
export function SeatmapDetailPassengerModal(props: ModalProps<'MODAL_SEATMAP_DETAIL_PASSENGER'>) {
  const { arrivalAirport, departureAirport, legCode, navigation, seatAssociated, segmentCode } = props;
  const { currentFlight } = useFlightDetail();
  // Takes the name number and not the row's index, because the rows leave out infants and need not
  // match the reservation's own order.
  const open = (nameNumber: string): void => {
    const segment = currentFlight.getSegmentByCode(legCode, segmentCode);
    // The map is told a place in the full list of passengers. If an infant stands between two
    // adults there, the second adult is row 1 here but 2 in the reservation.
    const currentPassenger = currentFlight.passengers.findIndex(
      ({ passengerNameNumber }) => passengerNameNumber === nameNumber,
    );
    // If the trip has no such segment, the press does nothing and the modal stays open.
    if (segment)
      navigateManageSeatsFlightListToSeatMap({
        arrivalAirport,
        currentPassenger,
        departureAirport,
        navigation,
        segment,
      });
  };
  return (
    <Screen>
      <CustomHeader isModal showBackButton={false} showCross customHeaderTitle={{ component: title }} />
      <FlowScreen
        heading="TH_SEATMAP_SELECT_PASSENGER"
        detail={asIs(routeLabel(departureAirport, arrivalAirport))}
      >
        <CardList>
          {seatAssociated
            .filter(({ passenger }) => !passenger.isInfant())
            .map(({ passenger, seatNumber }) => (
              <PaymentPassengerCostListItem
                key={passenger.passengerNameNumber}
                passenger={passenger}
                seatNumber={seatNumber}
                onPress={() => open(passenger.passengerNameNumber)}
              />
            ))}
        </CardList>
      </FlowScreen>
    </Screen>
  );
}
