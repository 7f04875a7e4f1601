import type { ComponentType, PropsWithChildren } from 'react';
import { readState } from '@/core/store/access';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { MytripsBoundary } from '@/design-system/components/errors/MytripsBoundary';
import { readReservation } from '@/reservation/data/reservationCache';
import { errorBoundaryCKIEvent } from '@/telemetry/checkin/events';

interface CheckinBoundaryProps {
  boundaryType: string;
  /** The flow's trip without it. */
  trip?: { lastName: string; reservationCode: string };
  FallbackComponent?: ComponentType<ErrorFallbackProps>;
}

const Crashed = (fallback: ErrorFallbackProps) => <MytripsBoundary error={fallback} resetError={fallback} />;

/** The trip for a crash report: its plain record, since the crash may come from the model. */
export const reportedTrip = (trip?: CheckinBoundaryProps['trip']) =>
  readReservation(
    trip
      ? { lastName: trip.lastName, pnr: trip.reservationCode }
      : readState().reserveFlow.reservationCacheKey,
  );

/** Keeps a crash to one screen or card of check-in, and reports it under that one's name. */
export function CheckinBoundary({
  boundaryType,
  children,
  FallbackComponent,
  trip,
}: PropsWithChildren<CheckinBoundaryProps>) {
  const report = (error: Error, stackTrace: string): void => {
    errorBoundaryCKIEvent({ boundaryType, currentFlight: reportedTrip(trip), error, stackTrace });
  };
  return (
    <ErrorBoundary FallbackComponent={FallbackComponent ?? Crashed} onError={report}>
      {children}
    </ErrorBoundary>
  );
}
