import { useAirports } from '@/core/cms/airports/useAirports';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightStatus } from '@/reservation/data/useFlightStatus';
import { listedFlights } from '@/reservation/flight-details/segments/listedFlights';
import { FlightDetailsHelper } from '@/reservation/model/FlightDetailsHelper';
import type { ShownLeg } from './useFlightShown';
import { useFlightShown } from './useFlightShown';

/** The flights of a leg as they stand now. */
export function useSegmentsDetailsController(leg: ShownLeg) {
  const flight = useFlightShown(leg);
  const { location } = useAirports();
  const now = useMinute();
  // Asks for a fresher word on the gates than other screens need; it reaches the trip's flights by itself.
  useFlightStatus({ legCode: leg.legCode, showGate: true });
  // An alternative is a flight record of its own, and who opens it may not know its code.
  const legCode = leg.legCode || flight.getFirstLegCode();
  return {
    segments: listedFlights({
      flight,
      now,
      segments: new FlightDetailsHelper(flight).getSegmentsByLegCode(legCode),
      zoneOf: (airport) => location(airport)?.timeZoneId,
    }),
    isNewBF: flight.isNewBF,
  };
}
