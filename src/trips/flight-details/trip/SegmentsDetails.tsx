/*
 * Lists the flights that the controller finds for a leg, or shows a notice when there are none.
 */
import { NoFlights } from '@/reservation/flight-details/segments/NoFlights';
import { SegmentDetail } from '@/reservation/flight-details/segments/SegmentDetail';
import { useSegmentsDetailsController } from './useSegmentsDetailsController';
import type { ShownLeg } from './useTripShown';

/** The flights of a leg, one below the other. */
export function SegmentsDetails(leg: ShownLeg) {
  const { segments, isNewBF } = useSegmentsDetailsController(leg);
  if (segments.length === 0) return <NoFlights />;
  // The segment code is the React key, so it has to be unique within the leg.
  return segments.map((flight) => (
    <SegmentDetail key={flight.segment.segmentCode} flight={flight} isNewBF={isNewBF} />
  ));
}
