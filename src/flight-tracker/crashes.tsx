/*
 * Reports crashes of the tracker to monitoring, in two forms. `TrackerBoundary` wraps a screen's
 * content, shows `Crash` in its place on an error and sends the error with its own boundary data
 * through `errorBoundaryFSEvent`. `flightTrackerCustomEvent` is a separate entry that callers use
 * directly, with the state of the search. Both do their work inside `startTelemetry` and wait for
 * the session's replay URL before they record.
 */
import type { PropsWithChildren } from 'react';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { MytripsBoundary } from '@/design-system/components/errors/MytripsBoundary';
import { recordCustomEvent } from '@/telemetry/monitoring';
import { getFullStorySessionURL } from '@/telemetry/replay';
import {
  customAttributesToNewRelic,
  errorText,
  formatStringToNewRelic,
} from '@/telemetry/requests/attributes';
import { FLIGHTTRACKER } from '@/telemetry/screens/boundaries';
import { tellTraveller } from '@/telemetry/screens/crash';
import { CustomEvents } from '@/telemetry/screens/customEvents';
import { startTelemetry } from '@/telemetry/start';

/**
 * Compares with the values of `FLIGHTTRACKER`, not its keys. A type that is not among them gives
 * an empty flow, not an error.
 */
export const getFlow = (boundaryType: string): string =>
  Object.values<string>(FLIGHTTRACKER).includes(boundaryType) ? 'FS' : '';

interface Boundary {
  boundaryType: string;
  /**
   * Free extra attributes, spread last into the event, so a key that comes out with the same name
   * as a fixed one replaces it.
   */
  boundaryData?: Record<string, unknown>;
}

/** Records the crash of one of the tracker's screens. */
export const errorBoundaryFSEvent = (
  crash: Boundary & { error: unknown; stackTrace?: string },
): Promise<void> =>
  startTelemetry('crash', async () => {
    const { boundaryType } = crash;
    // The arguments are evaluated before the call, so nothing is recorded until the replay URL has
    // been settled. An absent URL is sent as 'EMPTY'.
    recordCustomEvent(CustomEvents.APP_VIEWS, boundaryType, {
      boundaryType,
      crashDetail: errorText(crash.error),
      crashPerView: 'true',
      crashTrace: formatStringToNewRelic(crash.stackTrace),
      flow: getFlow(boundaryType),
      fullstory: (await getFullStorySessionURL()) || 'EMPTY',
      ...customAttributesToNewRelic(crash.boundaryData),
    });
  });

interface CrashDetails {
  boundaryType: string;
  modelData?: unknown;
  isFlightNumberActive?: boolean;
  isFlightRouteActive?: boolean;
}

/** Records a crash of the tracker as a whole. */
export const flightTrackerCustomEvent = (
  error: unknown,
  crashTrace: string,
  details: CrashDetails,
): Promise<void> =>
  startTelemetry('crash', async () => {
    // Comes before the `await` below, so it does not wait for the replay URL.
    tellTraveller(details.boundaryType);
    // Anything can be thrown in JavaScript, even `null` or `undefined`, hence the optional access
    // to `isComponentError`. Here all attributes go through the conversion, whereas the screen
    // event converts only its boundary data.
    const attributes = customAttributesToNewRelic({
      crashData: details.modelData,
      crashDetail: errorText(error),
      crashTrace: formatStringToNewRelic(crashTrace),
      fullstory: await getFullStorySessionURL(),
      isComponentError: (error as { isComponentError?: unknown } | null)?.isComponentError,
      isFlightNumberActive: details.isFlightNumberActive,
      isFlightRouteActive: details.isFlightRouteActive,
    });
    recordCustomEvent('appFlightTracker', details.boundaryType, attributes);
  });

export const Crash = (fallback: ErrorFallbackProps) => (
  <MytripsBoundary error={fallback} resetError={fallback} />
);

/** Around the content of each of the tracker's screens. */
export function TrackerBoundary({ children, ...boundary }: PropsWithChildren<Boundary>) {
  // `boundary` holds the type and data of this very screen and is joined to the error only when
  // one occurs.
  return (
    <ErrorBoundary
      FallbackComponent={Crash}
      onError={(error, stackTrace) => errorBoundaryFSEvent({ ...boundary, error, stackTrace })}
    >
      {children}
    </ErrorBoundary>
  );
}
