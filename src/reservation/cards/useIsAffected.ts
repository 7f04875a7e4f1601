import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useDetectIrops } from '../data/useDetectIrops';
import { useFlightDetail } from '../data/useFlightDetail';

/** Whether seats and baggage of a leg cannot be changed here, or without a code those of the whole trip. */
export function useIsAffected(legCode?: string): boolean {
  const { isMultipleTickets } = useFlightDetail().currentFlight;
  const { showMultiplesTickets } = useStorefront();
  const { isAffected } = useDetectIrops(legCode);
  return isAffected || (isMultipleTickets && showMultiplesTickets);
}
