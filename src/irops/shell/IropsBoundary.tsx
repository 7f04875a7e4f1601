import type { PropsWithChildren } from 'react';
import { Screen } from '@/design-system/components/containers/Screen';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { getIropsType } from '@/telemetry/requests/attributes';
import { useErrorBoundaryIropsCustomEvent as reportCrash } from '@/telemetry/trips/disruptionEvents';
import { useIropsViewModel } from '../rules/useIropsViewModel';

/** What a crash report tells of the trip in progress. */
export function useErrorDataIrops(boundaryType: string) {
  const { lastName, reservationCode, transactionId } = useFlightDetail().currentFlight;
  const { isCommercial } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  return {
    errorData: {
      boundaryType,
      iropsType: getIropsType(isCommercial),
      lastName: lastName || '-',
      reservationCode: reservationCode || '-',
      transactionId: transactionId || '-',
    },
  };
}

const Crashed = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);

const reportWith =
  (attributes: Parameters<typeof reportCrash>[2]) =>
  (error: Error, stackTrace: string): void => {
    reportCrash(error, stackTrace, attributes);
  };

interface BoundaryProps {
  /** One of `IROPS`. */
  boundaryType: string;
  /** What this screen reports of its crash, where that is not the usual. */
  errorData?: Record<string, string>;
}

/** Around each screen that changes or refunds a trip: the screen's ground, and what stands in its place after a crash. */
export function IropsBoundary({ boundaryType, children, errorData }: PropsWithChildren<BoundaryProps>) {
  const usual = useErrorDataIrops(boundaryType).errorData;
  return (
    <Screen {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
      <ErrorBoundary
        FallbackComponent={Crashed}
        onError={reportWith({ ...(errorData ?? usual), boundaryType })}
      >
        {children}
      </ErrorBoundary>
    </Screen>
  );
}
