/*
 * Shows the seats of one leg, flight by flight, and opens the way to change them. The controller
 * takes the seat data of the whole reservation, picks the leg and keeps the flights still to be
 * flown; the component draws a row for each. Pressing a row hands it back to the controller, which
 * opens the seat map or first the choice of passenger.
 */
import { useAirports } from '@/core/cms/airports/useAirports';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { ModalCatalog } from '@/core/navigation/modals';
import { navigateFlightDetailsSeatToSeatMap } from '@/core/navigation/navigateFlightDetails';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { AncillariesSeats } from '@/reservation/cards/seats/AncillariesSeats';
import type { SeatSegment } from '@/reservation/cards/seats/getDataManageSeat';
import { getDataManageSeat } from '@/reservation/cards/seats/getDataManageSeat';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

function useSeatsDetailPassengerController(legCode: string) {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { city } = useAirports();
  const rules = useStorefront();
  // This covers all legs of the reservation; the one asked for is picked out below.
  const { dataTransformedLegs } = getDataManageSeat({
    city,
    now,
    reservation: currentFlight,
    rules,
  });
  // What was flown before the change has its seats behind it.
  const codes = currentFlight.getFlightsToFly(now, legCode).flatMap(({ bookedCodes }) => bookedCodes);
  // A leg that is not found gives an empty list, and so no rows. On a leg of two flights with the
  // first already flown, only the second keeps its row.
  return {
    isStandby: currentFlight.isStandBy,
    seatsByLeg: (dataTransformedLegs.find((leg) => leg.legCode === legCode)?.data ?? []).filter(
      ({ segmentCode }) => codes.includes(segmentCode),
    ),
    /** To the seat map; a party first chooses for whom. The confirmation stays below. */
    redirectManageViewSeats: (row: SeatSegment): void => {
      const { arrivalAirport, departureAirport, seatsAssociated, segment, segmentCode } = row;
      // A lone passenger needs no choice. The option skipNavigationPop keeps this screen in the
      // stack, so that the traveller returns to it from the map.
      if (currentFlight.isOnlyOnePassenger())
        navigateFlightDetailsSeatToSeatMap({
          arrivalAirport,
          departureAirport,
          navigation,
          segment,
          skipNavigationPop: true,
        });
      else
        navigation.navigate(RootStackScreens.MODAL, {
          type: ModalCatalog.MODAL_SEATMAP_DETAIL_PASSENGER,
          arrivalAirport,
          departureAirport,
          legCode,
          seatAssociated: seatsAssociated,
          segmentCode,
        });
    },
  };
}

/** The seats on each flight of a leg, with the way to change them. */
export function SeatsDetailPassenger({ legCode }: { legCode: string }) {
  const { isStandby, redirectManageViewSeats, seatsByLeg } = useSeatsDetailPassengerController(legCode);
  return seatsByLeg.map((row) => {
    // Infants sit on a lap.
    const seated = row.seatsAssociated.filter(({ passenger }) => !passenger.isInfant());
    // Counts those with a seat of their own. An adult with an infant is no party and shows a bare
    // seat number; two adults are one, and get a list of names with seats while the plain list
    // stays empty.
    const isParty = seated.length > 1;
    return (
      <AncillariesSeats
        key={row.segmentCode}
        arrivalAirport={row.arrivalAirport}
        departureAirport={row.departureAirport}
        fareFamily={row.fareFamily}
        seats={isParty ? [] : seated.map(({ seatNumber }) => seatNumber)}
        seatsData={
          isParty
            ? seated.map(({ passenger, seatNumber }) => ({
                name: passenger.getDisplayName(),
                seat: seatNumber,
              }))
            : undefined
        }
        segmentIsAvailableToSeats={row.segmentIsAvailableToSeats}
        isStandby={isStandby}
        closed={row.closed}
        onPress={() => redirectManageViewSeats(row)}
      />
    );
  });
}
