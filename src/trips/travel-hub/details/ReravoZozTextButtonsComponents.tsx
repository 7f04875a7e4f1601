import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { ReravoZozFlightStatus } from './ReravoZozFlightStatus';

/** The links under the card of the leg on show; each decides by itself whether it is there. */
export const ReravoZozTextButtonsComponents = ({ currentLegCode }: { currentLegCode: LegEntry }) => (
  <ReravoZozFlightStatus legCode={currentLegCode.legCode} />
);
