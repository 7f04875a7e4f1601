/*
 * Wraps the seat map legend in an error boundary, so that a crash while rendering it shows a
 * full-screen error with a way to reset. The crash is also reported, together with the booking on
 * show.
 */
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { useFlightDetail } from '../../data/useFlightDetail';
import { SeatMapInfoModal } from './SeatMapInfoModal';
import type { SeatMapInfoParams } from './useSeatMapInfoController';

const Crash = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);

/** What the root's modal route shows for the type SEAT_MAP_INFO. */
export default function SeatMapInfoModalWithErrorBoundary(params: SeatMapInfoParams) {
  // Read outside the boundary so that the report can use it; an error thrown by this hook itself
  // is not caught below.
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  // Runs when the boundary catches an error, and adds the boundary's type to tell this crash from
  // others.
  const report = (error: Error, stackTrace: string): void => {
    logCrashErrorCustomEvent({
      error,
      errorData: { boundaryType: RERAVOZOZ.SEATMAP, lastName, reservationCode },
      stackTrace,
    });
  };
  return (
    <ErrorBoundary FallbackComponent={Crash} onError={report}>
      <SeatMapInfoModal {...params} />
    </ErrorBoundary>
  );
}
