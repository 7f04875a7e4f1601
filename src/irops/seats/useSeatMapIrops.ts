import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { inShell } from '@/core/requests/shells';
import { useAppSelector } from '@/core/store/hooks';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { getParamsToSeatmap, retrieveSeatMap } from '@/seatmap/services/seatMap';
import { readExchange } from '../exchange/session';
import { fetchSeatmapIrops, transformSeatMapData } from './exchangeSeats';

/** The seats of a new flight, each as the exchange can have it. */
export function useSeatMapIrops(
  trip: FlightDetail,
  segmentCode: string,
  { enabled, isSectionList }: { enabled: boolean; isSectionList: boolean },
) {
  const exchangeId = useAppSelector((state) => state.reserveFlow.currentIropsPnr.id);
  return useQuery({
    queryKey: ['SeatMapIrops', exchangeId, segmentCode],
    queryFn: async () => {
      const [map, statuses] = await Promise.all([
        retrieveSeatMap(getParamsToSeatmap(trip, segmentCode, isSectionList)),
        fetchSeatmapIrops({ exchange: readExchange() }),
      ]);
      return transformSeatMapData(map, statuses);
    },
    enabled,
    // The summary below the map has asked too, and others may have taken seats since.
    refetchOnMount: 'always',
    ...inShell('getSeatmap', LIFETIMES.whileInUse),
  });
}
