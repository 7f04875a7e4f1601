import { useEffect, useEffectEvent } from 'react';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { AnimatedProvider } from '../leg-card/round-trip/AnimatedProvider';
import { ReravoZozComponent } from './ReravoZozComponent';
import { TripFrame } from './TripFrame';
import { TripSkeleton } from './TripSkeleton';
import { useLinkedTrip } from './useLinkedTrip';
import { useTripDetailController } from './useTripDetailController';

/** The screen of one trip; which one, the reservation flow says, or the link that opened the screen. */
export function MyTripsView() {
  const { isOpening } = useLinkedTrip();
  return (
    <AnimatedProvider>
      {isOpening ? (
        <TripFrame>
          <TripSkeleton />
        </TripFrame>
      ) : (
        <OpenTrip />
      )}
    </AnimatedProvider>
  );
}

function OpenTrip() {
  const { createCartForTrip, errorData, reservationCode } = useTripDetailController();
  const startCart = useEffectEvent(createCartForTrip);
  useEffect(() => {
    if (reservationCode) startCart();
  }, [reservationCode]);

  const report = (error: Error, stackTrace: string): void => {
    logCrashErrorCustomEvent({ error, errorData: errorData(), stackTrace });
  };
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={report}>
      <ReravoZozComponent />
    </ErrorBoundary>
  );
}

const Crashed = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);
