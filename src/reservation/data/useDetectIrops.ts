import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { FlightDetail } from '../model/FlightDetail';
import { useFlightDetail } from './useFlightDetail';

/** The traveller may lose or leave the flight; close to departure a flight that only moves is still theirs. */
function isDisrupted(flight: FlightDetail, legCode: string, timeOperatingWindow: number): boolean {
  const effect = flight.getLegByCode(legCode)?.getIropSegment()?.status;
  if (effect === FLIGHT_STATUS.CANCELLED || flight.isLegCanceled(legCode)) return true;
  if (flight.isLegInOperatingWindow(legCode, timeOperatingWindow)) return false;
  return effect !== undefined || flight.isLegDelayed(legCode) || flight.isLegEarly(legCode);
}

/** Whether a disruption of the open trip has to be settled: of one leg, or without a code of any. */
export function useDetectIrops(legCode?: string): { isAffected: boolean } {
  const { currentFlight } = useFlightDetail();
  const { timeOperatingWindow } = useStorefront();
  const legCodes = legCode ? [legCode] : currentFlight.getAllLegCodes();
  return { isAffected: legCodes.some((code) => isDisrupted(currentFlight, code, timeOperatingWindow)) };
}
