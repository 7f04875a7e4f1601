import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { InitialViewType } from '@/reservation/store/reserveFlowSlice';

interface Entrance {
  lastName: string;
  legCode: string;
  reservationCode: string;
  comesFromHome?: boolean;
}

/** Names trip and leg to the flow that is about to open, and for a check-in everybody who is to be ticked there. */
export function useEnterFlow({ comesFromHome = false, lastName, legCode, reservationCode }: Entrance) {
  const flow = useReservationFlow();
  return (chosen: string[] = []): void => {
    flow.setReservationKey({ lastName, pnr: reservationCode, isSetHome: comesFromHome });
    flow.setSelectedLegCode(legCode);
    // The trip and the leg forget who was chosen before.
    flow.setSelectedPassengers(chosen);
    flow.setInitialViewInFlow(comesFromHome ? InitialViewType.HOME : InitialViewType.EMPTY);
  };
}
