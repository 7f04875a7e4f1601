import type { PropsWithChildren } from 'react';
import { reportCrashOf } from '@/design-system/components/errors/boundaries';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { MytripsBoundary } from '@/design-system/components/errors/MytripsBoundary';

const Crashed = (fallback: ErrorFallbackProps) => <MytripsBoundary error={fallback} resetError={fallback} />;

/** Keeps a crash to one screen of check-in, and reports it under the screen's name. */
export function CheckinBoundary({ boundaryType, children }: PropsWithChildren<{ boundaryType: string }>) {
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={reportCrashOf(boundaryType)}>
      {children}
    </ErrorBoundary>
  );
}
