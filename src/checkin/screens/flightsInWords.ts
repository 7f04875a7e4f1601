import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import { legStateOf } from '@/reservation/model/tripState';

/** Start, end and numbers of some flights of a leg, or of all where none is named, with the times that the trip shows. */
export function flightsInWords(
  now: number,
  trip: FlightDetail,
  legCode: string,
  segmentCodes: readonly string[],
) {
  const leg = trip.getLegByCode(legCode);
  const all = (leg && legStateOf(now, trip, leg).facts?.flights) ?? [];
  const named = all.filter(({ segment }) => segmentCodes.includes(segment.segmentCode));
  const flights = named.length > 0 ? named : all;
  const [first, last] = [flights[0], flights.at(-1)];
  return {
    departure: { airport: first?.segment.departureAirport ?? '', dateTime: first?.departure ?? '' },
    arrival: { airport: last?.segment.arrivalAirport ?? '', dateTime: last?.arrival ?? '' },
    flightNumbers: flights
      .map(({ segment }) => `${segment.operatingCarrier} ${flightNumberOf(segment.operatingFlightCode)}`)
      .join(', '),
  };
}
