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

/** Names the flights, and how to check in for them. */
export function NotCheckedInFor({ flights, way }: { flights: AirportRoute[]; way: keyof typeof WAYS }) {
  const names = flights.map(({ arrivalAirport, departureAirport }) =>
    routeLabel(departureAirport, arrivalAirport),
  );
  return (
    <>
      <Alert
        alertType="alert"
        copyID="CKI_CONFIRMATION_FLIGHTS_LEFT"
        copyIDOptions={{ flights: names.join(', ') }}
        textType="callout1"
      />
      {WAYS[way] && <TextBase copyID={WAYS[way]} fontColor="TextSeconday" />}
    </>
  );
}
