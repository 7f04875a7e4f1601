import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { ReravoZozComponent as LegCard } from '@/reservation/leg-card/ReravoZozComponent';
import { ReravoZozMainDetails } from './ReravoZozMainDetails';

interface SummaryProps {
  showToastClipboard: () => void;
  /** The airline has put the traveller on another flight. */
  isAssigned?: boolean;
  assignedLeg?: Pick<LegEntry, 'leg'>;
  /** Place in the trip of the leg that it replaces; -1 when that is not known. */
  indexOfOriginalLeg?: number;
}

/** The head of a trip: what names it, and the flight that it was given after a disruption. */
export const ReravoZozHeader = ({
  assignedLeg,
  indexOfOriginalLeg = -1,
  isAssigned = false,
  showToastClipboard,
}: SummaryProps) => (
  <Summary>
    <ReravoZozMainDetails showToastClipboard={showToastClipboard} />
    {isAssigned && assignedLeg && indexOfOriginalLeg !== -1 && (
      <LegCard legInfo={assignedLeg} indexOfLeg={0} disableIropsCurrenFlight isAssigned />
    )}
  </Summary>
);

const Summary = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
