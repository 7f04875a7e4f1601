import { routeLabel } from '@/core/text/signs';
import { Alert } from '@/design-system/components/alerts/Alert';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { AirportRoute } from '../models/checkinProgress';

/** Names the flights of the flow's leg that a passenger lacks who is checked in on others. */
export function FlightsLeft({ segmentCodes }: { segmentCodes: readonly string[] }) {
  const { currentFlight } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  const flights = currentFlight
    .getSegmentsByLegCode(currentLegCode)
    .filter(({ segmentCode }) => segmentCodes.includes(segmentCode));
  return <NotCheckedInFor flights={flights} isStandBy={currentFlight.isCKIBySegment()} />;
}

/** Names the flights, and how to check in for them: in the app only who is on standby can do so later. */
export function NotCheckedInFor({
  flights,
  isStandBy = false,
}: {
  flights: AirportRoute[];
  isStandBy?: boolean;
}) {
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
      {!isStandBy && <TextBase copyID="CKI_CONFIRMATION_FLIGHTS_AT_COUNTER" fontColor="TextSeconday" />}
    </>
  );
}
