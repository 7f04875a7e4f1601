import { useCart } from '@/extras/cart/useCart';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import type { CrashErrorData } from '@/telemetry/screens/crash';

/** What the open trip needs around its screen: a cart for its extras, and words for a crash report. */
export function useTripDetailController() {
  const { currentFlight } = useFlightDetail();
  useCart();
  return {
    errorData: (): CrashErrorData => ({
      boundaryType: RERAVOZOZ.RERAVOZOZ,
      lastName: currentFlight.lastName,
      modelData: currentFlight,
      reservationCode: currentFlight.reservationCode,
      tripType: currentFlight.tripType,
    }),
  };
}
