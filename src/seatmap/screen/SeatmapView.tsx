/*
 * Shows the drawn cabin for the flow component that it is given. The flow puts its provider around
 * the children, the frame renders them once there is a map, and `AircraftConfig` reads the
 * worked-out states from the context and hands them to `Cabin`. Taps return by the same context.
 */
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { Cabin } from '../cabin/Cabin';
import { SeatMapFrame } from './SeatMapFrame';
import { useSeatMap } from './SeatMapProvider';
import type { SeatFlowComponent } from './seatFlow';

const Crashed = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError forceDeleteReservations hasDescription hasUpdateButton resetError={resetError} />
);

/**
 * Takes the boundary's name first, so that each report tells which of the two boundaries caught
 * the error.
 */
const reportAs = (boundaryType: string) => (error: Error, stackTrace: string) => {
  logCrashErrorCustomEvent({ error, stackTrace, errorData: { boundaryType }, isMytrips: false });
};

/**
 * A component of its own because `useSeatMap` throws outside the provider, which exists only below
 * `Flow`.
 */
function AircraftConfig() {
  const { coveredSections, isNewBF, map, onAddRemoveCartController, showPointsAvailable, states } =
    useSeatMap();
  return (
    <Cabin
      answer={map}
      seats={states}
      coveredSections={coveredSections}
      onSeatPress={onAddRemoveCartController}
      isNewBF={isNewBF}
      showPointsAvailable={showPointsAvailable === true}
    />
  );
}

/** The drawn cabin, for whichever flow it is given. */
export function SeatmapView({ Flow }: { Flow: SeatFlowComponent }) {
  // The inner boundary confines a crash of the cabin to the map's place, so the header and footer
  // stay; the outer one catches what fails in the flow or the frame.
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={reportAs(RERAVOZOZ.SEATMAP)}>
      <Flow>
        <SeatMapFrame>
          <ErrorBoundary FallbackComponent={Crashed} onError={reportAs(RERAVOZOZ.LIST)}>
            <AircraftConfig />
          </ErrorBoundary>
        </SeatMapFrame>
      </Flow>
    </ErrorBoundary>
  );
}
