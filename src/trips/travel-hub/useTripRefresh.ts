/*
 * Wraps the refetch of the open trip and of its flight status in one action, with a toast that
 * stays up during the work and another for the outcome.
 */
import { useState } from 'react';
import { asIs } from '@/core/copy/translate';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';
import { useToast } from '@/design-system/components/toasts/useToast';
import { refetchFlightStatus } from '@/reservation/data/status/flightStatusQuery';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** Asks the airline for the trip and its flights, and tells that it does so and how that went. */
export function useTripRefresh() {
  const { currentFlight, lastUpdated, refetchAddTrip } = useFlightDetail();
  const { addToast } = useToast();
  const underWay = useStayingToast();
  const [isRefreshing, setIsRefreshing] = useState(false);
  return {
    isRefreshing,
    refresh: async (): Promise<void> => {
      setIsRefreshing(true);
      underWay.show({
        type: 'info',
        iconType: 'refreshing',
        showRemove: false,
        text1: 'CKI_BOARDINGPASS_REFRESHING',
        text2: asIs(lastUpdated),
      });
      // An already running fetch is joined, not cancelled and restarted. The promise is passed on
      // unawaited, so the status query can start at once and wait for the trip itself if it needs
      // to.
      const trip = refetchAddTrip({ cancelRefetch: false });
      const [{ isSuccess }, hasStatus] = await Promise.all([trip, refetchFlightStatus(currentFlight, trip)]);
      underWay.hide();
      setIsRefreshing(false);
      // Both answers have to succeed: a fresh trip with a failed flight status still shows the
      // error.
      addToast(
        isSuccess && hasStatus
          ? { text2: 'TH_TRIP_REFRESHED', iconType: 'refreshed' }
          : { text2: 'TH_RERAVOZOZ_UPDATE_ERROR', type: 'error', iconType: 'alert' },
      );
    },
  };
}
