import type { PropsWithChildren } from 'react';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import type { CrashErrorData } from '@/telemetry/screens/crash';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';

/** Keeps a crash to one screen of a trip, which the traveller can then leave, and reports it with what is given. */
export function CrashGuard({ children, errorData }: PropsWithChildren<{ errorData: () => CrashErrorData }>) {
  const report = (error: Error, stackTrace: string): void => {
    logCrashErrorCustomEvent({ error, errorData: errorData(), stackTrace });
  };
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={report}>
      {children}
    </ErrorBoundary>
  );
}

const Crashed = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);
