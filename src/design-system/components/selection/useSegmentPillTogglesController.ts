import { useState } from 'react';

export interface PillTab {
  pillText: string;
  isActive: boolean;
  outline?: boolean;
  testID?: string;
  /** Makes the caller the one who decides what is active; he hands in new tabs then. */
  handlePress?: (pillText: string) => void;
}

/** Whether a line stands between two pills: only where both are at rest. */
export function shouldShowSeparator(count: number, index: number, activeIndex: number): boolean {
  if (count <= 2 || index >= count - 1) return false;
  return (activeIndex === 0 && index !== 0) || (activeIndex === count - 1 && index !== count - 2);
}

export function useSegmentPillTogglesController(tabs: PillTab[]) {
  const [state, setState] = useState({ tabs, segmentToggles: tabs });
  // New tabs take the place of whatever was pressed here.
  const segmentToggles = state.tabs === tabs ? state.segmentToggles : tabs;

  return {
    activeIndex: segmentToggles.findIndex(({ isActive }) => isActive),
    segmentToggles,
    handlePress: (pillText: string): void =>
      setState({
        tabs,
        segmentToggles: segmentToggles.map((pill) =>
          pill.pillText === pillText ? { ...pill, isActive: !pill.isActive } : pill,
        ),
      }),
  };
}
