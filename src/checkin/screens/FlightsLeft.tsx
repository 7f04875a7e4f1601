import { Alert } from '@/design-system/components/alerts/Alert';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';

/** Names the flights of the flow's leg that a passenger lacks who is checked in on others. Only standby can add them later. */
export function FlightsLeft({ segmentCodes }: { segmentCodes: readonly string[] }) {
  const { currentFlight } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  const flights = currentFlight
    .getSegmentsByLegCode(currentLegCode)
    .filter(({ segmentCode }) => segmentCodes.includes(segmentCode))
    .map(({ arrivalAirport, departureAirport }) => `${departureAirport}–${arrivalAirport}`)
    .join(', ');
  return (
    <>
      <Alert
        alertType="alert"
        copyID="CKI_CONFIRMATION_FLIGHTS_LEFT"
        copyIDOptions={{ flights }}
        textType="callout1"
      />
      {!currentFlight.isCKIBySegment() && (
        <TextBase copyID="CKI_CONFIRMATION_FLIGHTS_AT_COUNTER" fontColor="TextSeconday" />
      )}
    </>
  );
}
