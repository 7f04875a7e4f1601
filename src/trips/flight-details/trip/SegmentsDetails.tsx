import { TextBase } from '@/design-system/components/text/TextBase';
import { SegmentDetail } from '../segments/SegmentDetail';
import type { ShownLeg } from './useFlightShown';
import { useSegmentsDetailsController } from './useSegmentsDetailsController';

/** The flights of a leg, one below the other. */
export function SegmentsDetails(leg: ShownLeg) {
  const { flights, isNewBF } = useSegmentsDetailsController(leg);
  if (flights.length === 0) {
    return <TextBase copyID="TH_FLIGHT_DETAILS_NOT_FOUND" fontColor="TextSeconday" align="center" />;
  }
  return flights.map((flight) => (
    <SegmentDetail key={flight.segment.segmentCode} flight={flight} isNewBF={isNewBF} />
  ));
}
