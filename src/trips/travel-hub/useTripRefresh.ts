import { useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { useToast } from '@/design-system/components/toasts/useToast';
import { flightStatusQuery } from '@/reservation/data/status/flightStatusQuery';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** Whether the live status of every flight has come. */
const refetchStatus = (trip: FlightDetail): Promise<boolean> =>
  queryClient.fetchQuery({ ...flightStatusQuery(trip), staleTime: 0 }).then(
    () => true,
    () => false,
  );

/** Asks the airline for the trip and its flights when the traveller wants it, and tells how that went. */
export function useTripRefresh() {
  const { currentFlight, refetchAddTrip } = useFlightDetail();
  const { addToast } = useToast();
  const [isRefreshing, setIsRefreshing] = useState(false);
  return {
    isRefreshing,
    refresh: async (): Promise<void> => {
      setIsRefreshing(true);
      const [{ isSuccess }, hasStatus] = await Promise.all([refetchAddTrip(), refetchStatus(currentFlight)]);
      setIsRefreshing(false);
      addToast(
        isSuccess && hasStatus
          ? { text2: 'TH_TRIP_REFRESHED', iconType: 'refreshed' }
          : { text2: 'TH_RERAVOZOZ_UPDATE_ERROR', type: 'error', iconType: 'alert' },
      );
    },
  };
}
