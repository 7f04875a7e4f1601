/*
 * Returns a press handler that puts the booking's key and the leg code into the reservation flow
 * and navigates last, so the flow already names this trip when the screen opens.
 */
import { navigateMyTripsToReravoZoz } from '@/core/navigation/navigateReravoZoz';
import { useNavigation } from '@/core/navigation/navigation';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { NearestTrip } from './useNearestTrip';

/** Opens the trip's own screen on this leg. */
export function useOpenTrip({ leg, reservation }: NearestTrip): () => void {
  const navigation = useNavigation();
  const { setReservationKey, setSelectedLegCode } = useReservationFlow();
  return () => {
    setReservationKey({ lastName: reservation.lastName, pnr: reservation.reservationCode });
    setSelectedLegCode(leg.legCode);
    navigateMyTripsToReravoZoz(navigation);
  };
}
