/*
 * Flattens the trip's first leg, that leg's first segment and the first passenger into parameters
 * for the travel hub's feedback form. Later legs and other passengers are not reported.
 */
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { Services, setCustomParameters } from '@/telemetry/surveys/feedback';

/** Tells the feedback forms which trip the traveller looks at. */
export function getReservationParameters(trip: FlightDetail): void {
  const leg = trip.getFirstLeg();
  const first = leg?.getFirstSegment();
  const passenger = trip.passengers[0]?.passengerInfo;
  // Missing parts become empty strings. The route spans the whole leg: segments A to B and B to C
  // give "A-C", and a trip without legs gives "-".
  setCustomParameters(
    {
      reservationCode: trip.reservationCode,
      route: `${first?.departureAirport ?? ''}-${leg?.getLastSegment()?.arrivalAirport ?? ''}`,
      tripType: trip.tripType,
      marketingCarrier: first?.marketingCarrier ?? '',
      brandedFare: first?.fareFamily ?? '',
      marketingFlightCode: first?.marketingFlightCode ?? '',
      operatingCarrier: first?.operatingCarrier ?? '',
      operatingFlightCode: first?.operatingFlightCode ?? '',
      legEntity: leg?.legEntity ?? '',
      legRegion: leg?.legRegion ?? '',
      ffNumber: passenger?.ffNumber ?? '',
      ffProgram: passenger?.ffProgram ?? '',
      ffTierLevel: passenger?.ffTierLevel ?? '',
    },
    Services.TRAVEL_HUB,
  );
}
