import { routeLabel } from '@/core/text/signs';
import { Alert } from '@/design-system/components/alerts/Alert';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { AirportRoute } from '../models/checkinProgress';

/** How a flight that is left can still be checked in for. */
const WAYS = {
  /** The screen has a button for it, or its turn comes later. */
  here: undefined,
  fromTrip: 'CKI_CONFIRMATION_FLIGHTS_FROM_TRIP',
  atCounter: 'CKI_CONFIRMATION_FLIGHTS_AT_COUNTER',
} as const;

/** Names the flights of the flow's leg that a passenger lacks who is checked in on others. */
export function FlightsLeft({
  segmentCodes,
  way,
}: {
  segmentCodes: readonly string[];
  way: keyof typeof WAYS;
}) {
  const { currentFlight } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  const flights = currentFlight
    .getSegmentsByLegCode(currentLegCode)
    .filter(({ segmentCode }) => segmentCodes.includes(segmentCode));
  return <NotCheckedInFor flights={flights} way={currentFlight.isCKIBySegment() ? 'here' : way} />;
}

interface FlightLeft extends AirportRoute {
  /** Who lacks it, where nothing else says so. */
  names?: string;
}

/** Names the flights, and how to check in for them. Who lack the same ones share a line. */
export function NotCheckedInFor({ flights, way }: { flights: FlightLeft[]; way: keyof typeof WAYS }) {
  const lines = [...new Set(flights.map(({ names = '' }) => names))].map((names) => ({
    names,
    flights: flights
      .filter((flight) => (flight.names ?? '') === names)
      .map(({ arrivalAirport, departureAirport }) => routeLabel(departureAirport, arrivalAirport))
      .join(', '),
  }));
  return (
    <>
      {lines.map((line) => (
        <Alert
          key={line.names}
          alertType="alert"
          copyID={line.names ? 'CKI_CONFIRMATION_FLIGHTS_LEFT_BY' : 'CKI_CONFIRMATION_FLIGHTS_LEFT'}
          copyIDOptions={line}
          textType="callout1"
        />
      ))}
      {WAYS[way] && <TextBase copyID={WAYS[way]} fontColor="TextSeconday" />}
    </>
  );
}
