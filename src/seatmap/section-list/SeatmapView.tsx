/*
 * Shows the section list inside the seat flow and its frame, with an error boundary around all
 * three. A crash while they render replaces them with the full-screen error, whose button gets the
 * boundary's `resetError`, and is reported with the reservation it happened in.
 */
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

/**
 * Takes the names at render and returns the handler that the boundary calls later with the error.
 * A crash goes to one of the two events, not both; without `isIrops` it is the general one.
 */
const reportCrash =
  (names: { lastName: string; reservationCode: string }, isIrops?: boolean) =>
  (error: Error, stackTrace: string): void => {
    if (isIrops) recordIropsCrash(error, stackTrace, { boundaryType: IROPS.SEATMAP, ...names });
    else
      logCrashErrorCustomEvent({
        error,
        errorData: { boundaryType: RERAVOZOZ.SEATMAP, ...names },
        stackTrace,
      });
  };

/** The seats as a list of sections, for while the drawn cabin is switched off. */
export function SeatmapView({ Flow, isIrops }: { Flow: SeatFlowComponent; isIrops?: boolean }) {
  // Read above the boundary, so an error thrown by this hook is not caught here.
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={reportCrash({ lastName, reservationCode }, isIrops)}>
      <Flow isSectionList>
        <SeatMapFrame>
          <SectionList />
        </SeatMapFrame>
      </Flow>
    </ErrorBoundary>
  );
}
