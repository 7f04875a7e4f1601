import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { IROPS, RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { useErrorBoundaryIropsCustomEvent as recordIropsCrash } from '@/telemetry/trips/disruptionEvents';
import { SeatMapFrame } from '../screen/SeatMapFrame';
import type { SeatFlowComponent } from '../screen/seatFlow';
import { SectionList } from './SectionList';

export const Crashed = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);

/** The seats as a list of sections, for while the drawn cabin is switched off. */
export function SeatmapView({ Flow, isIrops }: { Flow: SeatFlowComponent; isIrops?: boolean }) {
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  const report = (error: Error, stackTrace: string): void => {
    const errorData = {
      boundaryType: isIrops ? IROPS.SEATMAP : RERAVOZOZ.SEATMAP,
      lastName,
      reservationCode,
    };
    if (isIrops) recordIropsCrash(error, stackTrace, errorData);
    else logCrashErrorCustomEvent({ error, errorData, stackTrace });
  };
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={report}>
      <Flow isSectionList>
        <SeatMapFrame>
          <SectionList />
        </SeatMapFrame>
      </Flow>
    </ErrorBoundary>
  );
}
