import type { PropsWithChildren } from 'react';
import { createContext, useContext } from 'react';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import type { useHandleFunnelScreenTracking } from './useHandleFunnelScreenTracking';

/** How the error screen tells the funnel that the traveller starts over. */
const ForgetCrash = createContext((): void => undefined);

function Crash({ resetError }: ErrorFallbackProps) {
  const forgetCrash = useContext(ForgetCrash);
  const startOver = (): void => {
    forgetCrash();
    resetError();
  };
  return <FullScreenError hasDescription hasUpdateButton resetError={startOver} />;
}

/** Around a stack of the booking: a crash is recorded as a view of the screen that it happened on. */
export function FunnelBoundary({
  children,
  tracking,
}: PropsWithChildren<{ tracking: ReturnType<typeof useHandleFunnelScreenTracking> }>) {
  const { funnelScreenTrackingTrigger, setHasActiveError } = tracking;

  const reportCrash = (error: Error, crashTrace: string): void => {
    setHasActiveError(true);
    funnelScreenTrackingTrigger({ crashTrace, error, isCrash: true });
  };

  return (
    <ForgetCrash value={() => setHasActiveError(false)}>
      <ErrorBoundary FallbackComponent={Crash} onError={reportCrash}>
        {children}
      </ErrorBoundary>
    </ForgetCrash>
  );
}
