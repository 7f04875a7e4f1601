/*
 * Joins the two lists, the chosen tab and the refresh toast into the one object that the screen
 * renders from. The leg comes from the reservation flow, and both lists are fetched for it at
 * once, so changing tabs needs no new request. The active tab decides which list a refresh asks
 * for, whose time the toast shows and whose answer counts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useRoute } from '@/core/navigation/navigation';
import { useAppDispatch } from '@/core/store/hooks';
import { useRefreshToast } from '@/design-system/components/toasts/useRefreshToast';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { CheckinParams } from '../routes';
import { openModalSegmentUpgrade } from '../store/standbyUpgradeSlice';
import { useFlightDetails } from '../store/useFlightDetails';
import { useStandbyList } from '../store/useStandbyList';
import { useUpgradeList } from './useUpgradeList';

const TABS = ['TH_RERAVOZOZ_UPGRADE_LIST', 'TH_RERAVOZOZ_STANDBY_LIST'] as const;

export const UPGRADE_TAB = 0;
const STANDBY_TAB = 1;

/** Keeps both lists and the seat counts fetched; the bodies of the tabs only read them. */
export function useStandbyUpgradeListController() {
  const dispatch = useAppDispatch();
  const { isStandby = false } = useRoute<CheckinParams, 'STAND_BY_UPGRADE_LIST'>().params;
  const { currentFlight } = useFlightDetail();
  const { currentLegCode: legCode } = useReservationFlow();
  const upgrade = useUpgradeList({ automaticFetch: true, legCode });
  const standby = useStandbyList({ automaticFetch: true, legCode });
  useFlightDetails({ automaticFetch: true, legCode });
  // The route parameter only sets the first tab; a later change of it does not move the reader.
  const [activeTabIndex, onChangeTab] = useState(isStandby ? STANDBY_TAB : UPGRADE_TAB);
  const isUpgradeTab = activeTabIndex === UPGRADE_TAB;

  const { closeToastNotifications, onRefreshBoardingPass } = useRefreshToast({
    lastUpdated: (isUpgradeTab ? upgrade : standby).lastUpdated,
    onRefresh: () => (isUpgradeTab ? upgrade.refetchUpgradeList() : standby.refetchStandByList()),
  });

  // An effect event sees the latest toast closer, so the cleanup below can keep an empty
  // dependency list and still not call an outdated one.
  const leave = useEffectEvent(() => {
    closeToastNotifications();
    // Left open, the picker would cover the lists at the next visit.
    dispatch(openModalSegmentUpgrade(false));
  });
  // Runs on unmount alone. With dependencies it would also close the picker and the toasts while
  // the screen is still in use.
  useEffect(() => () => leave(), []);

  // The two loading flags combine differently: either list in flight counts as refreshing, but the
  // banner is held back only while both are.
  return {
    activeTabIndex,
    suTabsItems: TABS.map((tabName, index) => ({ tabName, isActive: index === activeTabIndex })),
    onChangeTab,
    legCode,
    /** Without an answer nobody knows who is on the list: that is not "nobody". */
    hasAnswer: (isUpgradeTab ? upgrade.upgradeList : standby.standbyList) !== undefined,
    isLoadingUpgrade: upgrade.isLoading,
    isLoadingStandby: standby.isLoading,
    refreshing: upgrade.isLoading || standby.isLoading,
    isNoneListedUpgrade: upgrade.passengersUpgrade.isNoneListed(),
    isNoneListedStandby: standby.passengersStandby.isNoneListed(),
    showHiddenSegmentBanner:
      currentFlight.hasHiddenStopByLegCode(legCode) && !(upgrade.isLoading && standby.isLoading),
    hiddenStopAirport: currentFlight.getHiddenStopInfoByLeg(legCode)?.airport ?? '',
    onRefresh: onRefreshBoardingPass,
  };
}
