import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { inShell } from '@/core/requests/shells';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { getParamsToSeatmap, retrieveSeatMap } from './seatMap';

/** The seat map of one flight of a trip. Seats go quickly, so a map that is opened again is asked for again. */
export function useSeatMapViewModel(
  trip: FlightDetail,
  segmentCode: string,
  { enabled, isSectionList }: { enabled: boolean; isSectionList: boolean },
) {
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['getSeatmap', trip.reservationCode, segmentCode],
    queryFn: () => retrieveSeatMap(getParamsToSeatmap(trip, segmentCode, isSectionList)),
    enabled,
    ...inShell('getSeatmap', LIFETIMES.whileInUse),
  });
  return { data, error, isFetching, retrieveSeatMap: (): void => void refetch() };
}
