import { useMinute } from '@/core/dates/useMinute';
import type { Navigation } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import { useFlightDetail } from '../data/useFlightDetail';

/** Opens a flow of the trip from a card; undefined while the trip has no flight that it could be for. */
export function useWayTo(open: (navigation: Navigation) => void): (() => void) | undefined {
  const navigation = useNavigation();
  const now = useMinute();
  const { currentFlight } = useFlightDetail();
  return currentFlight.hasNoFlightLeft(now) ? undefined : () => open(navigation);
}
