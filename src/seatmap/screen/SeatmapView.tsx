import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { SectionList } from '../section-list/SectionList';
import { SeatMapFrame } from './SeatMapFrame';
import type { SeatFlowComponent } from './seatFlow';

const Crashed = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError forceDeleteReservations hasDescription hasUpdateButton resetError={resetError} />
);

const reportAs = (boundaryType: string) => (error: Error, stackTrace: string) => {
  logCrashErrorCustomEvent({ error, stackTrace, errorData: { boundaryType }, isMytrips: false });
};

/** The drawn cabin, for whichever flow it is given. */
export function SeatmapView({ Flow }: { Flow: SeatFlowComponent }) {
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={reportAs(RERAVOZOZ.SEATMAP)}>
      <Flow>
        <SeatMapFrame>
          <ErrorBoundary FallbackComponent={Crashed} onError={reportAs(RERAVOZOZ.LIST)}>
            <SectionList />
          </ErrorBoundary>
        </SeatMapFrame>
      </Flow>
    </ErrorBoundary>
  );
}
