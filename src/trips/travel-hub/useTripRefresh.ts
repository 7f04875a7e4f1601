import { useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { useToast } from '@/design-system/components/toasts/useToast';
import { FLIGHT_STATUS } from '@/reservation/data/reservationCache';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** Asks the airline for the trip and its flights when the traveller wants it, and tells how that went. */
export function useTripRefresh() {
  const { currentFlight, refetchAddTrip } = useFlightDetail();
  const { addToast } = useToast();
  const [isRefreshing, setIsRefreshing] = useState(false);
  return {
    isRefreshing,
    refresh: async (): Promise<void> => {
      setIsRefreshing(true);
      const [{ isError }] = await Promise.all([
        refetchAddTrip(),
        queryClient.invalidateQueries({ queryKey: [FLIGHT_STATUS, currentFlight.reservationCode] }),
      ]);
      setIsRefreshing(false);
      addToast(
        isError
          ? { text2: 'TH_TRIP_NOT_REFRESHED', type: 'error', iconType: 'alert' }
          : { text2: 'TH_TRIP_REFRESHED', iconType: 'refreshed' },
      );
    },
  };
}
