import type { TripFlow } from '@/core/navigation/built';
import { isBuilt } from '@/core/navigation/built';
import {
  navigateReravoZozToManageBaggage,
  navigateReravoZozToManageExtras,
  navigateReravoZozToManageSeats,
  navigateReravoZozToModifyTrip,
  navigateReravoZozToRefundTrip,
  navigateReravoZozToSpecialRequest,
} from '@/core/navigation/navigateReravoZoz';
import type { Navigation } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useDetectIrops } from '@/reservation/data/useDetectIrops';

type Open = (navigation: Navigation, isDisrupted: boolean) => void;

const WAYS = {
  MANAGE_SEATS: navigateReravoZozToManageSeats,
  MANAGE_BAGGAGE: navigateReravoZozToManageBaggage,
  MANAGE_EXTRAS: navigateReravoZozToManageExtras,
  SPECIAL_REQUEST: navigateReravoZozToSpecialRequest,
  MODIFY_TRIP: navigateReravoZozToModifyTrip,
  REFUND_TRIP: navigateReravoZozToRefundTrip,
} satisfies Partial<Record<TripFlow, Open>>;

export type ManageFlow = keyof typeof WAYS;

/** Opens a flow from the trip; one that is still to come is said to be. */
export function useTripFlows(): (flow: ManageFlow) => void {
  const navigation = useNavigation();
  const { addToast } = useToast();
  const { isAffected } = useDetectIrops();
  return (flow) => {
    if (isBuilt(flow)) (WAYS[flow] as Open)(navigation, isAffected);
    else addToast({ text2: 'GLOBAL_SCREEN_NOT_AVAILABLE' });
  };
}
