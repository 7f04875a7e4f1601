import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import type { TripFlow } from '@/core/navigation/built';
import { isBuilt } from '@/core/navigation/built';

/** Opens a flow of the trip from a card; nothing while there is no such flow, and then the card is no button. */
export function useWayTo(
  flow: TripFlow,
  open: (navigation: NavigationProp<ParamListBase>) => void,
): (() => void) | undefined {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return isBuilt(flow) ? () => open(navigation) : undefined;
}
