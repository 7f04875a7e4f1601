/*
 * Maps each flow to its navigation function and opens it with the disruption state of the current
 * trip. Tiles and links both go through here, so the check for a remaining flight holds for
 * either.
 */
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
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

type Open = (navigation: Navigation, isDisrupted: boolean) => void;

/**
 * `satisfies` keeps the keys literal, so an entry added here also extends `ManageFlow`.
 */
const WAYS = {
  MANAGE_SEATS: navigateReravoZozToManageSeats,
  MANAGE_BAGGAGE: navigateReravoZozToManageBaggage,
  MANAGE_EXTRAS: navigateReravoZozToManageExtras,
  SPECIAL_REQUEST: navigateReravoZozToSpecialRequest,
  MODIFY_TRIP: navigateReravoZozToModifyTrip,
  REFUND_TRIP: navigateReravoZozToRefundTrip,
} satisfies Record<string, Open>;

export type ManageFlow = keyof typeof WAYS;

/** Opens a flow from the trip. Without a flight that it could be for, a link ends on the trip, which tells why. */
export function useTripFlows(): (flow: ManageFlow) => void {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const { isAffected } = useDetectIrops();
  return (flow) => {
    // A refund needs no flight left: the cancelled trip CANC04 still offers it. The time is read
    // at the call, as a flight may have left since the render.
    if (flow === 'REFUND_TRIP' || !currentFlight.hasNoFlightLeft(Date.now()))
      (WAYS[flow] as Open)(navigation, isAffected);
  };
}
