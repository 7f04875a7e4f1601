import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import type { FlightDetail } from '../model/FlightDetail';
import { useFlightDetail } from './useFlightDetail';

/** The traveller may lose or leave the flight; close to departure a flight that only moves is still theirs. */
function isDisrupted(now: number, trip: FlightDetail, legCode: string, timeOperatingWindow: number): boolean {
  const leg = trip.getLegByCode(legCode);
  if (leg?.getCancelledSegment() || (leg && trip.getLegDenied() === leg)) return true;
  if (trip.isLegInOperatingWindow(now, legCode, timeOperatingWindow)) return false;
  return (
    leg?.getIropSegment(now) !== undefined || trip.isLegDelayed(now, legCode) || trip.isLegEarly(now, legCode)
  );
}

/** Whether a disruption of the open trip has to be settled: of one leg, or without a code of any. */
export function useDetectIrops(legCode?: string): { isAffected: boolean } {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { timeOperatingWindow } = useStorefront();
  // Nothing may be changed before it is known whether it can be.
  if (!currentFlight.reservationCode) return { isAffected: true };
  const legCodes = legCode ? [legCode] : currentFlight.getAllLegCodes();
  return { isAffected: legCodes.some((code) => isDisrupted(now, currentFlight, code, timeOperatingWindow)) };
}
