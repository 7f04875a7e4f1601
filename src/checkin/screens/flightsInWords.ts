import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { endsOf, flightNumbersOf } from '@/reservation/model/legFacts';
import { legStateOf } from '@/reservation/model/tripState';

/** Start, end and numbers of some flights of a leg, or of all where none is named, as the trip shows them; nothing without a date. */
export function flightsInWords(
  now: number,
  trip: FlightDetail,
  legCode: string,
  segmentCodes: readonly string[],
) {
  const leg = trip.getLegByCode(legCode);
  const all = (leg && legStateOf(now, trip, leg).facts?.flights) ?? [];
  const named = all.filter(({ segment }) => segment.bookedCodes.some((code) => segmentCodes.includes(code)));
  const flights = named.length > 0 ? named : all;
  const [first, last] = [flights[0], flights.at(-1)];
  if (!first || !last) return undefined;
  return {
    ...endsOf(first, last),
    flightNumbers: flightNumbersOf(flights.map(({ segment }) => segment)),
  };
}
