/*
 * Times how long a freshly reached screen needs until its next frame and reports it as a custom
 * event. The wrapper hands back the bare screen in production; elsewhere it mounts a hook that
 * watches the current screen, waits for an idle moment, measures one frame and passes the result
 * to the tracking function. That function fills absent values with a placeholder and adds the
 * session address before it records the event.
 */
import type { ComponentType } from 'react';
import { memo, useEffect, useState } from 'react';
import { isProduction } from '@/core/config/environment';
import { useCurrentScreen } from '@/core/navigation/CurrentScreenProvider';
import { readState } from '@/core/store/access';
import type { Attributes } from '@/platform/vendors';
import { readReservations } from '@/reservation/data/reservationCache';
import { recordCustomEvent } from '@/telemetry/monitoring';
import { getFullStorySessionURL } from '@/telemetry/replay';
import { startTelemetry } from '@/telemetry/start';

interface ScreenArrival {
  currentscreen?: string;
  previousscreen?: string;
  /** Milliseconds. */
  performanceTime?: string;
  metadata?: Attributes;
}

const EMPTY = 'EMPTY';

/** Runs the work once the screen has come to rest; not every browser can tell when that is. */
function whenIdle(work: () => void): () => void {
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(work);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(work);
  return () => cancelIdleCallback(handle);
}

/** Records how long a screen took to stand still after the traveller had come to it. */
export const performanceEventsTracking = ({
  currentscreen,
  metadata,
  performanceTime,
  previousscreen,
}: ScreenArrival): Promise<void> =>
  startTelemetry('screen arrival', async () =>
    recordCustomEvent('appPerformanceViews', currentscreen || EMPTY, {
      channel: 'App',
      currentscreen: currentscreen || EMPTY,
      fullstoryUrl: await getFullStorySessionURL(),
      performanceTimeAttr: performanceTime || EMPTY,
      previousscreen: previousscreen || EMPTY,
      ...metadata,
    }),
  );

/** Measures each arrival at a screen, except in the builds that travellers get. */
export function withScreenPerformance<Props extends object>(
  Screen: ComponentType<Props>,
  screenName: string,
): ComponentType<Props> {
  // Decided once, when the screen is wrapped, so in production neither the hook nor the memo is
  // there at all.
  if (isProduction()) return Screen;
  return memo(function MeasuredScreen(props: Props) {
    useScreenArrival(screenName);
    return <Screen {...props} />;
  }) as unknown as ComponentType<Props>;
}

function useScreenArrival(screenName: string): void {
  const { currentScreen } = useCurrentScreen();
  const [screens, setScreens] = useState({ current: currentScreen, previous: currentScreen });
  // Setting state while rendering makes React render again before any effect runs, so the effect
  // sees a matching pair. Going from A to B turns A/A into B/A; the comparison then holds and the
  // loop ends.
  if (screens.current !== currentScreen) setScreens({ current: currentScreen, previous: screens.current });

  const { current, previous } = screens;
  useEffect(() => {
    // The wrapped screen can stay mounted while another one is current, and then it has nothing to
    // measure. Both halves start out equal, so a screen that is already current when it mounts is
    // skipped too.
    if (current !== screenName || previous === screenName) return undefined;
    return whenIdle(() => {
      const start = performance.now();
      // The clock runs from the idle callback to the next animation frame; the result is text with
      // two decimals, such as 16.67.
      requestAnimationFrame(() => {
        const previousscreen = previous || 'Initial';
        const performanceTime = (performance.now() - start).toFixed(2);
        performanceEventsTracking({
          currentscreen: current,
          previousscreen,
          performanceTime,
          metadata: {
            flights: readReservations().length,
            isLogeedIn: readState().profileSlice.isLogeedIn,
          },
        });
        console.warn(`[Performance] ${current} took ${performanceTime}ms from ${previousscreen}`);
      });
    });
  }, [current, previous, screenName]);
}
