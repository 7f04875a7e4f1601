import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { endOf, flightNumbersOf } from '@/reservation/model/legFacts';
import { legStateOf } from '@/reservation/model/tripState';

/** Start, end and numbers of some flights of a leg, or of all where none is named, as the trip shows them; nothing without a date. */
export function flightsInWords(
  now: number,
  trip: FlightDetail,
  legCode: string,
  segmentCodes: readonly string[],
) {
  const leg = trip.getLegByCode(legCode);
  const facts = leg && legStateOf(now, trip, leg).facts;
  const all = facts?.flights ?? [];
  const named = all.filter(({ segment }) => segment.bookedCodes.some((code) => segmentCodes.includes(code)));
  const flights = named.length > 0 ? named : all;
  const [first, last] = [flights[0], flights.at(-1)];
  if (!facts || !first || !last) return undefined;
  const { departureAirport, departureDateTime } = first.segment;
  const { arrivalAirport, arrivalDateTime } = last.segment;
  return {
    departure:
      first === all[0]
        ? facts.departure
        : endOf(departureAirport, first.departure, departureDateTime, first.isOff),
    arrival:
      last === all.at(-1) ? facts.arrival : endOf(arrivalAirport, last.arrival, arrivalDateTime, last.isOff),
    flightNumbers: flightNumbersOf(flights.map(({ segment }) => segment)),
  };
}
