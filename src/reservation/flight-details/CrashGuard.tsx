import type { ComponentType, PropsWithChildren } from 'react';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import type { CrashErrorData } from '@/telemetry/screens/crash';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';

interface CrashGuardProps extends PropsWithChildren {
  /** What is reported with the crash. */
  errorData: () => CrashErrorData;
  /** Stands in for what has crashed; a whole screen, which the traveller can leave, unless told otherwise. */
  FallbackComponent?: ComponentType<ErrorFallbackProps>;
}

/** Keeps a crash to one screen or card of a trip, and reports it. */
export function CrashGuard({ children, errorData, FallbackComponent = Crashed }: CrashGuardProps) {
  const report = (error: Error, stackTrace: string): void => {
    logCrashErrorCustomEvent({ error, errorData: errorData(), stackTrace });
  };
  return (
    <ErrorBoundary FallbackComponent={FallbackComponent} onError={report}>
      {children}
    </ErrorBoundary>
  );
}

const Crashed = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);
