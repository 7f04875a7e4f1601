/*
 * Lists the flights of one leg and, where it applies, a notice below them about government
 * approval. The controller prepares both from the leg, and a leg without flights gets a
 * placeholder instead.
 */
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { NoFlights } from '@/reservation/flight-details/segments/NoFlights';
import { SegmentDetail } from '@/reservation/flight-details/segments/SegmentDetail';
import type { BookingLeg } from './bookingFlight';
import { useSegmentsDetailsController } from './useSegmentsDetailsController';

interface SegmentsDetailsProps {
  leg: BookingLeg;
  isNewBF?: boolean;
}

/** The flights of a leg on offer, one below the other. */
export function SegmentsDetails({ isNewBF, leg }: SegmentsDetailsProps) {
  // These are not the leg's raw segments but rebuilt ones with time zones and stops. The approval
  // flag needs a known cabin on every flight and at least one flight that is marked.
  const { segments, isSubjectToGovernmentApproval } = useSegmentsDetailsController(leg);
  if (segments.length === 0) return <NoFlights />;
  // The index in the key keeps two entries with the same segment code apart.
  return (
    <>
      {segments.map((flight, index) => (
        <SegmentDetail key={`${flight.segment.segmentCode}-${index}`} flight={flight} isNewBF={isNewBF} />
      ))}
      {isSubjectToGovernmentApproval && (
        <Approval>
          <CustomIcon name="SystemControlsInfo24" />
          <Words copyID="BKN_FLIGHTDETAILS_GOVERNMENT_APPROVAL" textType="callout1" />
        </Approval>
      )}
    </>
  );
}

const Approval = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${GAP_SIZE}px;
  padding: ${3 * GAP_SIZE}px 0;
`;

/**
 * Lets long text wrap beside the icon, since native views do not shrink by default.
 */
const Words = styled(TextBase)`
  flex-shrink: 1;
`;
