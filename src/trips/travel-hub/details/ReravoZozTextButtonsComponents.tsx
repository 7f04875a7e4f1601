import styled from 'styled-components/native';
import { ReravoZozUpgradeButtons } from '@/checkin/lists/ReravoZozUpgradeButtons';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { ReravoZozFlightStatus } from './ReravoZozFlightStatus';

/** The links under the card of the leg on show; each decides by itself whether it is there. */
export const ReravoZozTextButtonsComponents = ({ currentLegCode }: { currentLegCode: LegEntry }) => (
  <Links>
    <ReravoZozUpgradeButtons legCode={currentLegCode.legCode} />
    <ReravoZozFlightStatus legCode={currentLegCode.legCode} />
  </Links>
);

const Links = styled.View`
  flex-flow: row wrap;
  justify-content: space-between;
  column-gap: 16px;
`;
