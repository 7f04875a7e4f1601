/*
 * Puts a flight's details above its layover; a flight without a connection, such as one with none
 * after it, gets no layover.
 */
import { DetailInformationComponent } from './DetailInformationComponent';
import { LayoverComponent } from './LayoverComponent';
import type { ListedFlight } from './listedFlights';

interface SegmentDetailProps {
  flight: ListedFlight;
  /**
   * Only handed on to the details; the layover does not depend on it.
   */
  isNewBF?: boolean;
}

/** A flight, and what comes before the next one. */
export const SegmentDetail = ({ flight, isNewBF }: SegmentDetailProps) => (
  <>
    <DetailInformationComponent flight={flight} isNewBF={isNewBF} />
    {flight.connection && <LayoverComponent connection={flight.connection} />}
  </>
);
