/*
 * Wraps a payment screen so that an error thrown while it renders shows a full-screen error with a
 * way to reset, and is logged together with the current trip. The trip is read outside the
 * boundary, so an error from that hook goes to the next boundary above.
 */
import type { PropsWithChildren } from 'react';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';

const Crashed = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);

/** Around a screen of a payment for the current trip. */
export function PaymentBoundary({ boundaryType, children }: PropsWithChildren<{ boundaryType: string }>) {
  // Without a current trip the three fields are undefined; the children still render, and a crash
  // is still logged under its `boundaryType`.
  const { lastName, reservationCode, tripType } = useFlightDetail().currentFlight ?? {};
  const errorData = { boundaryType, lastName, reservationCode, tripType };
  return (
    <ErrorBoundary
      FallbackComponent={Crashed}
      onError={(error, stackTrace) => logCrashErrorCustomEvent({ error, errorData, stackTrace })}
    >
      {children}
    </ErrorBoundary>
  );
}
