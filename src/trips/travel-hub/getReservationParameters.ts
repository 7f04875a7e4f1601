import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { Services, setCustomParameters } from '@/telemetry/surveys/feedback';

/** Tells the feedback forms which trip the traveller looks at. */
export function getReservationParameters(flight: FlightDetail): void {
  const leg = flight.getFirstLeg();
  const first = leg?.getFirstSegment();
  const passenger = flight.passengers[0]?.passengerInfo;
  setCustomParameters(
    {
      reservationCode: flight.reservationCode,
      route: `${first?.departureAirport ?? ''}-${leg?.getLastSegment()?.arrivalAirport ?? ''}`,
      tripType: flight.tripType,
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
