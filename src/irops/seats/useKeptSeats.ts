import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useAppSelector } from '@/core/store/hooks';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripProblemOf } from '@/seatmap/screen/trip/tripProblem';
import { isSeatFree } from './exchangeSeats';
import { useSeatMapIrops } from './useSeatMapIrops';

/**
 * Tells whether seats of the old flight are free on the one that was chosen in its place; nothing while nobody knows.
 * The service has the seats of the first new flight alone.
 */
export function useKeptSeats(isAsked: boolean): (seats: readonly string[]) => boolean | undefined {
  const now = useMinute();
  const isSectionList = !useStorefront().newSeatmapIropsOn;
  const chosen = useAppSelector((state) => state.reserveFlow.currentIropsPnr.selectedAlternativeFlight);
  const trip = new FlightDetail(chosen);
  const segments = trip.getFirstLeg()?.segments ?? [];
  const [segment] = segments;
  const enabled = isAsked && segments.length === 1 && !tripProblemOf(now, trip, segment, { isSectionList });
  const { data } = useSeatMapIrops(trip, segment?.segmentCode ?? '', { enabled, isSectionList });
  return ([seat, ...others]) =>
    enabled && data && seat && others.length === 0 ? isSeatFree(data, seat) : undefined;
}
