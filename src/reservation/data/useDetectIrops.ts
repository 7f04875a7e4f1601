import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { isLegDisrupted } from '../model/offers';
import { useFlightDetail } from './useFlightDetail';

/** Whether a disruption of the open trip has to be settled: of one leg, or without a code of any. */
export function useDetectIrops(legCode?: string): { isAffected: boolean } {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { timeOperatingWindow } = useStorefront();
  // Nothing may be changed before it is known whether it can be.
  if (!currentFlight.reservationCode) return { isAffected: true };
  const legCodes = legCode ? [legCode] : currentFlight.getAllLegCodes();
  return {
    isAffected: legCodes.some((code) => isLegDisrupted(now, currentFlight, code, timeOperatingWindow)),
  };
}
