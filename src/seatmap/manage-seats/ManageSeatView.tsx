/*
 * Draws the flights of the trip in progress leg by leg, with who sits where on each, and leads on
 * to the seat map. An outer component reads the reservation and puts an error boundary around the
 * rest. Inside it, a hook turns the reservation, the storefront's rules and the current time into
 * legs and into one reason for closure. That reason fills the line under the heading, disables the
 * footer button and goes down to the flights, so that none of them repeats it. Presses come back
 * up as a segment code.
 */
import { useAirports } from '@/core/cms/airports/useAirports';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { ManageSeatsScreens } from '@/core/navigation/routes';
import { routeLabel } from '@/core/text/signs';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { Column, Divider } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { CorporateBenefitBanner } from '@/extras/benefits/CorporateBenefitBanner';
import { hasExtras } from '@/member/tiers/tierLevels';
import { useTripCorporateBenefits } from '@/reservation/benefits/useTripCorporateBenefits';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import { AncillariesSeats } from '@/reservation/cards/seats/AncillariesSeats';
import type { SeatLeg, SeatSegment } from '@/reservation/cards/seats/getDataManageSeat';
import { getDataManageSeat } from '@/reservation/cards/seats/getDataManageSeat';
import { SeatSegmentHeader } from '@/reservation/cards/seats/SeatSegmentHeader';
import { SeatTextFareFamily } from '@/reservation/cards/seats/SeatTextFareFamily';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { checkSegmentIsGroundhandled } from '@/reservation/model/groundhandled';
import type { Closed } from '@/reservation/model/offers';
import { whyAllClosed } from '@/reservation/model/offers';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { AlertGroundhandledComponent } from '../cabin/AlertGroundhandledComponent';
import type { ManageSeatsParams } from '../routes';
import { Crashed } from '../section-list/SeatmapView';

/** Who sits where on each flight of the trip in progress. */
export function ManageSeatWithBoundary() {
  // Read outside the boundary, because `report` needs the name and the code after the view below
  // has thrown.
  const { currentFlight } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  const report = (error: Error, stackTrace: string): void => {
    logCrashErrorCustomEvent({
      error,
      stackTrace,
      errorData: { boundaryType: RERAVOZOZ.MANAGE_SEATS, lastName, reservationCode },
    });
  };
  // A boundary catches only what is thrown beneath it while rendering, so the work on the
  // reservation belongs in `ManageSeatView` and not up here. After an error `Crashed` stands in
  // place of the whole screen, footer included.
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={report}>
      <ManageSeatView reservation={currentFlight} />
    </ErrorBoundary>
  );
}

/**
 * Keeps the reading of data apart from the drawing: the view gets finished legs, one reason for
 * closure, and a function that opens the map.
 */
function useManageSeatViewController({ reservation }: { reservation: FlightDetail }) {
  const navigation = useNavigation<ManageSeatsParams>();
  // One moment serves both the legs and the reason for the whole trip. With two readings of the
  // clock, a flight could still be open in the list while the button below is already disabled.
  const now = useMinute();
  const { city } = useAirports();
  const rules = useStorefront();
  // Fetches the benefits of the company that pays for the trip: the banner names it once they have arrived.
  useTripCorporateBenefits(true);
  const { dataTransformedLegs } = getDataManageSeat({
    now,
    reservation,
    rules,
    // An airport without a known city is shown by the value that was looked up, so a heading is
    // not left blank.
    city: (airport) => city(airport) || airport,
  });
  return {
    dataTransformedLegs,
    /** Why there is no flight to choose seats on. */
    closed: whyAllClosed(now, reservation, 'seat', rules),
    /** Somebody has a loyalty level, or shares a companion's: it may pay for seats that the fare does not include. */
    hasLevel: reservation.passengers2.some(
      (passenger) => passenger.hasBeneficiaryTier() || hasExtras(passenger.getSkyTierLevel()),
    ),
    /** Opens the seat map on a flight; without one, on the first that still has a choice. */
    redirectChooseSeats: (segmentCode?: string): void =>
      navigation.navigate(ManageSeatsScreens.SEAT_MAP, { segmentCode }),
  };
}

function ManageSeatView({ reservation }: { reservation: FlightDetail }) {
  // Called under the boundary, so that an error in preparing the legs is caught too.
  const { closed, dataTransformedLegs, hasLevel, redirectChooseSeats } = useManageSeatViewController({
    reservation,
  });
  // A reason for closure takes the same line and goes first; this text appears only while the trip
  // as a whole is open.
  const benefits = hasLevel ? 'TH_MANAGE_SEATS_LEVEL' : undefined;
  // Opens the map without naming a flight. The call is wrapped so that the press event is not
  // handed on as a `segmentCode`.
  const footer = (
    <AppButton
      copyID="TH_MANAGE_SEATS_CHOOSE_SEATS"
      isDisabled={closed !== undefined}
      onPress={() => redirectChooseSeats()}
    />
  );
  return (
    <FlowScreen
      heading="TH_MANAGE_SEATS_HEADING"
      detail={closed ? CLOSED_WORDS[closed] : benefits}
      footer={footer}
    >
      {reservation.getCorporateType() && <CorporateBenefitBanner section="SEATS" />}
      <SeatListPassengerDetail
        legs={dataTransformedLegs}
        reservation={reservation}
        toldAbove={closed}
        onPress={redirectChooseSeats}
      />
    </FlowScreen>
  );
}

interface SeatListProps {
  legs: SeatLeg[];
  /**
   * The flights need the whole reservation, for its stand-by state, its corporate type and the
   * check for ground handling.
   */
  reservation: FlightDetail;
  /** The reason that already stands above. */
  toldAbove?: Closed;
  /**
   * Gets the code of the flight whose card was pressed, unlike the footer, which gives none.
   */
  onPress: (segmentCode: string) => void;
}

/**
 * Everything but the legs is passed on unchanged to each flight. A leg can hold several flights,
 * which share one header with the cities of the leg; no legs means that nothing is drawn.
 */
const SeatListPassengerDetail = ({ legs, ...shared }: SeatListProps) =>
  legs.map(({ cityArrival, cityDeparture, data, legCode }) => (
    <Column key={legCode} $gap={8}>
      <SeatSegmentHeader cityArrival={cityArrival} cityDeparture={cityDeparture} />
      {data.map((entry) => (
        <Flight key={entry.segmentCode} entry={entry} {...shared} />
      ))}
    </Column>
  ));

/**
 * One flight's card, with its fare and, if need be, a notice on ground handling. `entry.closed`
 * governs three things here: it disables the card, may show a reason on it, and keeps the notice
 * away.
 */
function Flight({
  entry,
  onPress,
  reservation,
  toldAbove,
}: Omit<SeatListProps, 'legs'> & { entry: SeatSegment }) {
  const { arrivalAirport, departureAirport, fareFamily, seatsAssociated, segment, segmentCode } = entry;
  const { isStandBy } = reservation;
  // An infant gets no line of its own; whoever travels with one is shown by the name that includes
  // it. Two adults, one of them with an infant, therefore make two lines and not three.
  const seatsData = seatsAssociated
    .filter(({ passenger }) => !passenger.isInfant())
    .map(({ passenger, seatNumber }) => ({
      name: passenger.passengerInfant
        ? passenger.getDisplayFirstNameWithInfant()
        : passenger.getDisplayName(),
      seat: seatNumber,
    }));
  // The fare reaches the card only as this element: the card's own `fareFamily` stays empty and
  // its `seats` an empty list.
  const fare = (
    <>
      <Divider />
      <SeatTextFareFamily
        fareFamily={fareFamily}
        // A flight that is past choosing offers none. Under a company's agreement the fare does not decide which seats are
        // included.
        isFlightOperatedByZQ={!entry.closed && segment.isOperatedByZq() && !reservation.getCorporateType()}
        isStandby={isStandBy}
      />
    </>
  );
  // The card stays disabled even where its reason is left out. If the screen already tells of
  // reason A, a flight closed for A shows none, while one closed for B still shows B. If nothing
  // is told above, each closed flight gives its own reason.
  return (
    <>
      <AncillariesSeats
        arrivalAirport={arrivalAirport}
        departureAirport={departureAirport}
        fareFamily=""
        seats={[]}
        seatsData={seatsData}
        customComponent={fare}
        segmentIsAvailableToSeats={entry.segmentIsAvailableToSeats}
        isStandby={isStandBy}
        disabled={entry.closed !== undefined}
        closed={entry.closed === toldAbove ? undefined : entry.closed}
        onPress={() => onPress(segmentCode)}
        testID={`seat_${segmentCode}`}
      />
      {!entry.closed && checkSegmentIsGroundhandled(reservation, segmentCode) && (
        <AlertGroundhandledComponent flight={routeLabel(departureAirport, arrivalAirport)} />
      )}
    </>
  );
}
