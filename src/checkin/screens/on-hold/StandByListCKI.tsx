/*
 * Lists the seat counts of the current leg, one row per flight that is ready for check-in. The
 * segment codes come from the check-in status, the airports from the reservation and the counts
 * from the flight details, and the view model joins the three. It does not request the automatic
 * fetch itself, so a parent has to start it.
 */
import { asIs } from '@/core/copy/translate';
import { routeLabel } from '@/core/text/signs';
import { CardList, Row, Texts } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useFlightDetails } from '../../store/useFlightDetails';
import { usePassengerCKIStatus } from '../../store/usePassengerCKIStatus';

/** How full the economy cabin is on each flight that is ready for check-in; nothing while nobody knows. */
export function StandByListCKI() {
  const { data, existData, isError } = useStandByListCKIViewController();
  // An error hides the list even if the model still holds data.
  if (!existData || isError) return null;
  return (
    <CardList>
      {data.map(({ arrivalAirport, assignedSeats, availableSeats, departureAirport, segmentCode }) => (
        <Row key={segmentCode}>
          <Texts>
            <TextBase copyID={asIs(routeLabel(departureAirport, arrivalAirport))} textType="title4" />
            <TextBase
              copyID="CKI_CHECK_IN_SEATS"
              copyIDOptions={{ count: assignedSeats }}
              fontColor="TextSeconday"
            />
          </Texts>
          <TextBase
            copyID="CKI_CHECK_IN_AVAILABLE"
            copyIDOptions={{ count: availableSeats }}
            textType="title3"
            hasEqualFigures
          />
        </Row>
      ))}
    </CardList>
  );
}

function useStandByListCKIViewController() {
  const { currentFlight } = useFlightDetail();
  const { currentLegCode: legCode } = useReservationFlow();
  const { handleCKIBySegment } = usePassengerCKIStatus({ legCode });
  const { flightDetailsModel, isErrorFlightDetails } = useFlightDetails({ legCode });
  // `flatMap` lets one pass both convert and filter: an empty array drops the flight, an object
  // becomes its row.
  const data = handleCKIBySegment(legCode).segmentsCodeReadyForCKIN.flatMap((segmentCode) => {
    const segment = currentFlight.getSegmentByCode(legCode, segmentCode);
    // A flight with a stop is counted part by part.
    const counted = segment?.hiddenStop?.departureSegment ?? segmentCode;
    const { assignedSeats, availableSeats } = flightDetailsModel.getDataBySegmentStandBy(counted);
    // Only a missing count drops the flight; zero assigned seats still make a row. With 12
    // assigned and no available count, the row shows 12 and 0.
    if (!segment || assignedSeats === undefined) return [];
    // Airports and code are those of the whole flight, even where the counts belong to its first
    // part.
    const { arrivalAirport, departureAirport } = segment;
    return {
      segmentCode,
      departureAirport,
      arrivalAirport,
      assignedSeats,
      availableSeats: availableSeats ?? 0,
    };
  });
  return { data, existData: flightDetailsModel.existData(), isError: isErrorFlightDetails };
}
