import { useMinute } from '@/core/dates/useMinute';
import type { HeaderState } from './headerState';
import { headerStateOf } from './headerState';
import type { NearestTrip } from './useNearestTrip';
import { useNearestTrip } from './useNearestTrip';

/** The nearest trip with its state, for what shows in some of them only; null without a trip. */
export function useNearestHeader(): { header: HeaderState; trip: NearestTrip } | null {
  const now = useMinute();
  const trip = useNearestTrip();
  return trip && { header: headerStateOf(now, trip), trip };
}
