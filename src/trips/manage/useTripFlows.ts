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
import { useDetectIrops } from '@/reservation/data/useDetectIrops';

type Open = (navigation: Navigation, isDisrupted: boolean) => void;

const WAYS = {
  MANAGE_SEATS: navigateReravoZozToManageSeats,
  MANAGE_BAGGAGE: navigateReravoZozToManageBaggage,
  MANAGE_EXTRAS: navigateReravoZozToManageExtras,
  SPECIAL_REQUEST: navigateReravoZozToSpecialRequest,
  MODIFY_TRIP: navigateReravoZozToModifyTrip,
  REFUND_TRIP: navigateReravoZozToRefundTrip,
} satisfies Record<string, Open>;

export type ManageFlow = keyof typeof WAYS;

/** Opens a flow from the trip. */
export function useTripFlows(): (flow: ManageFlow) => void {
  const navigation = useNavigation();
  const { isAffected } = useDetectIrops();
  return (flow) => (WAYS[flow] as Open)(navigation, isAffected);
}
