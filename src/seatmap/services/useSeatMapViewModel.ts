import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { inShell } from '@/core/requests/shells';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { getParamsToSeatmap, retrieveSeatMap } from './seatMap';

/** How a flight's map is asked for and kept. */
export const seatMapQuery = (trip: FlightDetail, segmentCode: string, isSectionList = false) => ({
  queryKey: ['getSeatmap', trip.reservationCode, segmentCode],
  queryFn: () => retrieveSeatMap(getParamsToSeatmap(trip, segmentCode, isSectionList)),
  ...inShell('getSeatmap', LIFETIMES.whileInUse, 'trip'),
});

/** The seat map of one flight of a trip. Seats go quickly, so a map that is opened again is asked for again. */
export function useSeatMapViewModel(
  trip: FlightDetail,
  segmentCode: string,
  { enabled, isSectionList }: { enabled: boolean; isSectionList: boolean },
) {
  const { data, error, isFetching, refetch } = useQuery({
    ...seatMapQuery(trip, segmentCode, isSectionList),
    enabled,
  });
  return { data, error, isFetching, retrieveSeatMap: (): void => void refetch() };
}
