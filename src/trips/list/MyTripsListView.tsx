import { useEffect } from 'react';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { FormsFlow, showFormMedallia } from '@/telemetry/surveys/feedback';
import { MyTripsListViewComponent } from './MyTripsListViewComponent';

/** The trip list. A crash of it is reported, and whatever in the trips has caused it can be thrown away. */
export function MyTripsListView() {
  const { allFlights } = useAllFlightsViewModel();
  const { lastName, reservationCode, tripType } = useFlightDetail().currentFlight;
  const report = (error: Error, stackTrace: string): void => {
    logCrashErrorCustomEvent({
      error,
      errorData: {
        boundaryType: RERAVOZOZ.LIST,
        lastName,
        modelData: allFlights,
        reservationCode,
        tripType: tripType || '-',
      },
      isMytrips: true,
      stackTrace,
    });
  };
  return (
    <ErrorBoundary FallbackComponent={Crashed} onError={report}>
      <MyTripsListViewComponent />
    </ErrorBoundary>
  );
}

/** Asks the traveller what happened, and offers to start without the trips of this device. */
function Crashed({ resetError }: ErrorFallbackProps) {
  const { setReservationKey } = useReservationFlow();
  useEffect(() => showFormMedallia(FormsFlow.CRASH), []);

  const startOver = (): void => {
    // The list reports on the trip that was open last, and would fetch it again.
    setReservationKey({ lastName: '', pnr: '' });
    resetError();
  };
  return <FullScreenError forceDeleteReservations hasDescription hasUpdateButton resetError={startOver} />;
}
