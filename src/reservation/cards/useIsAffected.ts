import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useDetectIrops } from '../data/useDetectIrops';
import { useFlightDetail } from '../data/useFlightDetail';
import { hasSeveralTickets } from '../model/offers';

/** Whether seats and baggage of a leg cannot be changed here, or without a code those of the whole trip. */
export function useIsAffected(legCode?: string): boolean {
  const { currentFlight } = useFlightDetail();
  const storefront = useStorefront();
  const { isAffected } = useDetectIrops(legCode);
  return isAffected || hasSeveralTickets(currentFlight, storefront);
}
