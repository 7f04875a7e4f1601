import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { isBuilt } from '@/core/navigation/built';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ManageFlow } from '../../manage/useTripFlows';
import { useTripFlows } from '../../manage/useTripFlows';

/** Opens a flow of the trip from a card; nothing while there is no such flow, and then the card is no button. */
export function useWayTo(flow: ManageFlow, isNavigatingFromModal = false): (() => void) | undefined {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const openFlow = useTripFlows();
  if (!isBuilt(flow)) return undefined;
  return () => {
    // The flow's way back is to lead to the trip.
    if (isNavigatingFromModal) closeScreen(navigation);
    openFlow(flow);
  };
}
