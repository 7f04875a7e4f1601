/*
 * Lists the booking's flights leg by leg with the seats of the passengers, and opens the seat map
 * from a flight or from the footer. All of it is derived from the cart that useProducts gives,
 * with no state of its own, so a seat saved on the map shows here once the cart has it. Flights of
 * other airlines stay in the list with a note about the carrier, but the footer takes no account
 * of them.
 */
import { dateWithin } from '@/core/dates/tripLabels';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { AncillariesSeats } from '@/reservation/cards/seats/AncillariesSeats';
import { NO_SEAT } from '@/reservation/cards/seats/getDataManageSeat';
import { getSeatsBySegmentCode } from '@/seatmap/model/bookingSeats';
import { useProducts } from '../cart/useProducts';
import { CartAncillary, LegHeading } from '../extras/controls';
import type { SeatsParams } from '../extras/routes';
import { ManageSeatsBKNScreens } from '../extras/routes';
import { travelerOf } from '../extras/travelerOf';
import { useAirlineName } from '../extras/useAirlineName';
import { BookingHeader } from '../funnel/BookingHeader';

/** The flights of the booking with the seats chosen so far; each leads to its seat map. */
export function ManageSeatsComponent() {
  const navigation = useNavigation<SeatsParams>();
  const { params } = useRoute<SeatsParams, 'ManageSeatsBooking'>();
  const { products } = useProducts();
  const airlineName = useAirlineName();
  // Paired by index with the seats of a segment below, so both lists have to keep the same
  // passenger order. Infants are left out and take up no index.
  const names = products.getPaxWithoutInfants().map((passenger) => travelerOf(passenger).name);
  const ownFlights = products.getAllSegments().filter((segment) => segment.getIsOperatedByZQ());
  // Undefined when other airlines operate all the flights; the footer's button is then disabled.
  const [firstOwn] = ownFlights;
  // The map leads through all flights: who comes back from it with a seat has chosen as many as they want.
  const hasChosen = ownFlights.some(({ segmentCode }) =>
    getSeatsBySegmentCode(products, segmentCode).some((seat) => seat !== NO_SEAT),
  );
  const openSeatMap = (segmentCode?: string) =>
    navigation.navigate(ManageSeatsBKNScreens.SEATMAP, { segmentCode });

  // One button with two jobs. With no seat on any own flight it opens the map of the first one;
  // with a single seat, say 10A for one passenger of two on one flight of two, it reads as done
  // and goes back.
  const footer = (
    <CartAncillary
      testID="bknManageBags_btn_footerSingleButton"
      title="TH_FLIGHT_DETAIL_SEATS_TITLE"
      amount={products.getTotalSeatsPrice()}
      currencyCode={products.currencyTotal.currencyCode ?? 'MXN'}
      copyID={hasChosen ? 'GENERAL_DONE_ALERT' : 'BKN_SEATS_MODAL_SAVE_DONE'}
      isDisabled={!firstOwn}
      onPressDetail={() => navigation.navigate(ManageSeatsBKNScreens.SEATS_DETAIL)}
      onPressSave={() => (hasChosen ? navigation.goBack() : openSeatMap(firstOwn?.segmentCode))}
    />
  );

  return (
    <>
      <BookingHeader title={params?.title ?? 'BKN_SEATS_MODAL_MANAGE_SEATS_TITLE'} />
      <FlowScreen testID="bknManageSeats_pnl_manageSeatsWrapper" heading="BKN_SEATS_HEADING" footer={footer}>
        {products.legCollection.map(({ fare, legCode, segments }, legIndex) => (
          <Column key={legCode} $gap={12} testID="bknManageSeats_pnl_manageSeatsContent">
            <LegHeading
              isReturn={legIndex > 0}
              testID="bknManageSeats_pnl_titleWrapper"
              iconTestID="bknManageSeats_icn_flightIcon"
              detailTestID="bknManageSeats_lbl_manageSeatsWrapper"
              detail={dateWithin(segments[0]?.departureDateTime)}
            />
            {segments.map((segment) => {
              // For another airline's flight the flatMap below yields an empty list, whatever
              // seats it is given, and the carrier note is passed along. On an own flight, two
              // passengers of whom the first has 10A give two entries, the second with NO_SEAT; a
              // seat without a matching name gets an empty one.
              const isOwn = segment.getIsOperatedByZQ();
              return (
                <AncillariesSeats
                  key={segment.segmentCode}
                  arrivalAirport={segment.arrivalAirport}
                  departureAirport={segment.departureAirport}
                  fareFamily={fare.fareFamily ?? ''}
                  seats={[]}
                  seatsData={getSeatsBySegmentCode(products, segment.segmentCode).flatMap((seat, index) =>
                    isOwn ? { name: names[index] ?? '', seat } : [],
                  )}
                  segmentIsAvailableToSeats={isOwn}
                  customComponent={
                    !isOwn && <OperatingCarrierComponent airline={airlineName(segment.operatingCarrier)} />
                  }
                  onPress={() => openSeatMap(segment.segmentCode)}
                />
              );
            })}
          </Column>
        ))}
      </FlowScreen>
    </>
  );
}

/**
 * Expects the readable airline name, which the caller has already looked up from the carrier code.
 */
function OperatingCarrierComponent({ airline }: { airline: string }) {
  return (
    <Column $gap={4} testID="bknManageSeats_pnl_operatingCarrierWrapper">
      <Alert
        alertType="info"
        copyID="TH_SEATMAP_OA_TITLE"
        copyIDOptions={{ operatingCarrier: airline }}
        textType="callout1"
        testID="bknManageSeats_pnl_operatingCarrierHeader"
        iconTestID="bknManageSeats_icn_infoIcon"
        textTestID="bknManageSeats_lbl_airlineName"
      />
      <TextBase
        copyID="TH_SEATMAP_OA_DESC"
        fontColor="TextSeconday"
        testID="bknManageSeats_lbl_airlineDescription"
      />
    </Column>
  );
}
