import { useAirports } from '@/core/cms/airports/useAirports';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightStatus } from '@/reservation/data/useFlightStatus';
import { listedFlights } from '@/reservation/flight-details/segments/listedFlights';
import { FlightDetailsHelper } from '@/reservation/model/FlightDetailsHelper';
import type { ShownLeg } from './useTripShown';
import { useTripShown } from './useTripShown';

/** The flights of a leg as they stand now. */
export function useSegmentsDetailsController(leg: ShownLeg) {
  const trip = useTripShown(leg);
  const { location } = useAirports();
  const now = useMinute();
  // Asks for a fresher word on the gates than other screens need; it reaches the trip's flights by itself.
  useFlightStatus({ legCode: leg.legCode, showGate: true });
  // An alternative is a trip record of its own with a single leg, whose code the opener may not know.
  const legCode = leg.legCode || trip.getFirstLegCode();
  return {
    segments: listedFlights({
      trip,
      now,
      segments: new FlightDetailsHelper(trip).getSegmentsByLegCode(legCode),
      zoneOf: (airport) => location(airport)?.timeZoneId,
    }),
    isNewBF: trip.isNewBF,
  };
}
