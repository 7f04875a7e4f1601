import type { Navigation } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';

/** Opens a flow of the trip from a card. */
export function useWayTo(open: (navigation: Navigation) => void): () => void {
  const navigation = useNavigation();
  return () => open(navigation);
}
