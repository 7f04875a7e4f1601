import { useAirports } from '@/core/cms/airports/useAirports';
import { useMinute } from '@/core/dates/useMinute';
import { listedFlights } from '@/reservation/flight-details/segments/listedFlights';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { listSegments } from '@/reservation/model/hiddenStops';
import type { BookingLeg } from './bookingFlight';
import { isCabinKnown, segmentsOf } from './bookingFlight';

/** Flights on offer belong to no trip: whatever is known of the one that happens to be open is not about them. */
const NOT_BOOKED = new FlightDetail();

export function useSegmentsDetailsController(leg: BookingLeg) {
  const { location } = useAirports();
  const now = useMinute();
  const zoneOf = (airport: string) => location(airport)?.timeZoneId;
  return {
    segments: listedFlights({
      trip: NOT_BOOKED,
      now,
      segments: listSegments(segmentsOf(leg, zoneOf)),
      zoneOf,
    }),
    isSubjectToGovernmentApproval:
      isCabinKnown(leg) && leg.segments.some((segment) => segment.subjectToGovernmentApproval === true),
  };
}
