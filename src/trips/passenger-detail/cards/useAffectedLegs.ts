import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { useFlightDetail } from '../../data/useFlightDetail';
import type { FlightDetail } from '../../model/FlightDetail';

/** The traveller may lose or leave the flight; close to departure a flight that only moves is still theirs. */
function isDisrupted(flight: FlightDetail, legCode: string, timeOperatingWindow: number): boolean {
  const effect = flight.getLegByCode(legCode)?.getIropSegment()?.status;
  if (effect === FLIGHT_STATUS.CANCELLED || flight.isLegCanceled(legCode)) return true;
  if (flight.isLegInOperatingWindow(legCode, timeOperatingWindow)) return false;
  return effect !== undefined || flight.isLegDelayed(legCode) || flight.isLegEarly(legCode);
}

/** Tells whether seats and baggage of a leg must wait, or without a code those of any leg. */
export function useAffectedLegs(): (legCode?: string) => boolean {
  const { currentFlight } = useFlightDetail();
  const { showMultiplesTickets, timeOperatingWindow } = useStorefront();
  const hasMultipleTickets = currentFlight.isMultipleTickets && showMultiplesTickets;
  return (legCode) =>
    hasMultipleTickets ||
    (legCode ? [legCode] : currentFlight.getAllLegCodes()).some((code) =>
      isDisrupted(currentFlight, code, timeOperatingWindow),
    );
}
