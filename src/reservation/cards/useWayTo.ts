import type { TripFlow } from '@/core/navigation/built';
import { isBuilt } from '@/core/navigation/built';
import type { Navigation } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';

/** Opens a flow of the trip from a card; nothing while there is no such flow, and then the card is no button. */
export function useWayTo(flow: TripFlow, open: (navigation: Navigation) => void): (() => void) | undefined {
  const navigation = useNavigation();
  return isBuilt(flow) ? () => open(navigation) : undefined;
}
