import { useEffectEvent, useLayoutEffect } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useTripState } from '@/reservation/data/useTripState';
import { useManagerTab } from '@/reservation/leg-card/round-trip/AnimatedProvider';

/**
 * The legs of the open trip and the one on show. Which one that is stands in the shared tab index alone, so every
 * piece of the screen that asks here gets the same answer.
 */
export function useReravoZozRenderTabsController() {
  const { currentFlight, flightDetailLegs } = useFlightDetail();
  const now = useMinute();
  const { indexTab, setIndexTab } = useManagerTab();
  const { legCollectionInfo } = flightDetailLegs(now);
  const last = Math.max(0, legCollectionInfo.length - 1);
  const { current, legs } = useTripState();
  const tapIdx = Math.min(Math.max(0, indexTab), last);
  const currentLegCode: LegEntry | undefined = legCollectionInfo[tapIdx];
  return {
    currentFlight,
    legCollectionInfo,
    /** The leg that the traveller flies next; the last one once all are over. */
    defaultTab: current ? legs.indexOf(current) : 0,
    tapIdx,
    setTapIdx: setIndexTab,
    /** The whole entry of the leg on show; nothing while the trip has none. */
    currentLegCode,
  };
}

/** Shows the leg that comes next as soon as the trip is known. For the one component that holds the trip's screen. */
export function useNextLegOnShow(): void {
  const { currentFlight, defaultTab, legCollectionInfo, setTapIdx } = useReravoZozRenderTabsController();
  const { reservationCode } = currentFlight;
  const hasLegs = legCollectionInfo.length > 0;
  const show = useEffectEvent(() => setTapIdx(defaultTab));

  // Before the first drawing, or the traveller would see another leg for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another trip starts anew
  useLayoutEffect(() => {
    if (hasLegs) show();
  }, [hasLegs, reservationCode]);
}
