/*
 * Pairs a flight's card with the layover that follows it, handing the connection's fields on as
 * props.
 */
import { timeDuration } from '@/core/dates/tripLabels';
import { DetailInformationComponent } from './DetailInformationComponent';
import { LayoverComponent } from './LayoverComponent';
import type { ListedFlight } from './listedFlights';

interface SegmentDetailProps {
  flight: ListedFlight;
  isNewBF?: boolean;
}

/** A flight, and what comes before the next one. */
export function SegmentDetail({ flight, isNewBF }: SegmentDetailProps) {
  // Absent when no layover is to be shown. The formatted duration comes after the spread, so it
  // wins over a field of the same name.
  const { connection } = flight;
  return (
    <>
      <DetailInformationComponent flight={flight} isNewBF={isNewBF} />
      {connection && (
        <LayoverComponent
          {...connection}
          layoverDuration={timeDuration(connection.minutes)}
          isFromDetailsView
        />
      )}
    </>
  );
}
