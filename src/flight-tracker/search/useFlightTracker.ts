import { useState } from 'react';
import { DeepLinkParam } from '@/core/navigation/deepLinks';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { useFlightTrackerContext } from '../FlightTrackerContext';
import type { TrackerParams } from '../routes';
import { linkedSearchOf } from '../routes';

interface TabOptions {
  /** The tab to start on. */
  active: number;
  onChange?: (index: number) => void;
  /** A tab that opens by itself while it is named here, and stays open afterwards. */
  required?: number;
}

export function useTabs({ active, onChange, required }: TabOptions) {
  const [activeTab, setActiveTab] = useState(required ?? active);
  if (required !== undefined && required !== activeTab) setActiveTab(required);
  return {
    activeTab,
    changeTab: (index: number) => (): void => {
      setActiveTab(index);
      onChange?.(index);
    },
  };
}

/** The search that a link or a trip asks for, until the form has started it. */
export function useLinkedSearch() {
  const { params } = useRoute<TrackerParams, 'FlightTrackerFormScreen'>();
  return params?.action === DeepLinkParam.SEARCH ? linkedSearchOf(params) : undefined;
}

/** The two tabs of the tracker's first screen. */
export function useFlightTracker() {
  const navigation = useNavigation();
  const { params } = useRoute<TrackerParams, 'FlightTrackerFormScreen'>();
  const { resetState } = useFlightTrackerContext();
  const { activeTab, changeTab } = useTabs({
    active: params?.params?.active ?? 0,
    onChange: resetState,
    required: useLinkedSearch() ? 0 : undefined,
  });
  return {
    changeTab,
    goBack: (): void => navigation.goBack(),
    isTrackListActive: activeTab === 0,
    isWatchListActive: activeTab === 1,
    tabList: (['CKI_FLIGHTSTATUS_TRACK_FLIGHTS', 'CKI_FLIGHTSTATUS_WATCHLIST'] as const).map(
      (copyId, index) => ({
        isActive: activeTab === index,
        tabName: copyId,
      }),
    ),
  };
}
