/*
 * Builds the legs a search can offer between two airports on a given day. Timetable and partner
 * flights are dated and stripped of those departed or cancelled, then turned into direct legs or
 * paired into connecting ones over the listed airports. Instants are used for comparing and
 * subtracting times; local times at the airport concerned appear only in the result. The codes
 * made here carry route, flight number and day, and pricing reads these back out of them.
 */
import type { SearchLeg, SearchSegment } from '@/booking/model/searchAnswer';
import { localTimeAt, minutesBetween } from '@/core/dates/airportTime';
import { zoneOf } from '../airports/airports';
import { CARRIER, MINUTE } from '../fixtures/parts';
import type { DatedFlight } from '../flights/rotation';
import { onDay } from '../flights/rotation';
import { changeOf, terminalOf } from '../flights/status';
import type { TimetableFlight } from '../flights/timetable';
import { kilometres, TIMETABLE } from '../flights/timetable';
import type { World } from '../world';

/** What a partner flies under a number of ours; the timetable has only our own flights. */
const PARTNER = 'DL';
/**
 * Flights are recognised as the partner's by number alone, so a number listed here must not also
 * occur in our own timetable.
 */
const PARTNER_FLIGHTS: TimetableFlight[] = [
  {
    number: '5231',
    origin: 'SFO',
    destination: 'LAX',
    departure: '20:45',
    duration: 95,
    aircraftType: '738',
  },
];

/** Where a route can be flown in two flights: the airport at which the first lands, and that of the second. */
const CONNECTIONS: Record<string, [lands: string, leaves: string][]> = {
  MEX_LAX: [
    ['GDL', 'GDL'],
    ['SFO', 'SFO'],
    ['SLW', 'MTY'],
  ],
  LAX_MEX: [['GDL', 'GDL']],
  MEX_TIJ: [['GDL', 'GDL']],
  GDL_CUN: [['MEX', 'MEX']],
};

/** The least minutes between two flights: at one airport, and with a change of airport. */
export const TO_CONNECT = 60;
const TO_TRANSFER = 180;

function flightsOn(world: World, origin: string, destination: string, day: string): DatedFlight[] {
  // Dating comes before the last filter because departure and cancellation belong to a flight on a
  // particular day. A flight leaving exactly now is already dropped.
  return [...TIMETABLE, ...PARTNER_FLIGHTS]
    .filter((flight) => flight.origin === origin && flight.destination === destination)
    .map((flight) => onDay(flight, day))
    .filter((flight) => flight.departs > world.now() && !changeOf(flight, world)?.isCancelled);
}

/** "MEX_CUN_ZQ_0047_2027-05-10_1000" */
function codeOf({ departs, departure, number, origin }: DatedFlight, destination: string): string {
  // The day is the local one at the origin, taken from the actual departure instant.
  const day = localTimeAt(departs, zoneOf(origin)).slice(0, 10);
  // The destination is passed in because a connecting leg uses its final one with the number of
  // its first flight. Pricing splits the code at the underscores and reads the parts by position,
  // and also derives the demand from the whole text, so a change of format changes prices.
  return [origin, destination, CARRIER, number, day, departure.replace(':', '')].join('_');
}

function stopsOf({ departs, stop }: DatedFlight): SearchSegment['stopAirports'] {
  if (!stop) return [];
  const { after, airport, minutes } = stop;
  // Minutes are counted from departure: a stop after 60 lasting 40 means landing at 60 and leaving
  // again at 100, both shown in the stop airport's own time.
  const at = (elapsed: number): string => localTimeAt(departs + elapsed * MINUTE, zoneOf(airport));
  return [{ airport, arrivalDateTime: at(after), departureDateTime: at(after + minutes), duration: minutes }];
}

/**
 * The following flight is passed only for the first of two segments, and serves just to work out
 * the layover. A flight number such as "0047" becomes 47 in the flight codes.
 */
function segmentOf(flight: DatedFlight, next?: DatedFlight): SearchSegment {
  const { arrives, departs, destination, number, origin } = flight;
  return {
    segmentCode: codeOf(flight, destination),
    departureAirport: origin,
    arrivalAirport: destination,
    departureDateTime: localTimeAt(departs, zoneOf(origin)),
    arrivalDateTime: localTimeAt(arrives, zoneOf(destination)),
    departureTerminal: terminalOf(origin),
    arrivalTerminal: terminalOf(destination),
    marketingCarrier: CARRIER,
    operatingCarrier: PARTNER_FLIGHTS.some((each) => each.number === number) ? PARTNER : CARRIER,
    marketingFlightCode: Number(number),
    operatingFlightCode: Number(number),
    aircraftType: flight.aircraftType,
    bookingClass: 'Q',
    duration: flight.duration,
    layoverDuration: next ? minutesBetween(arrives, next.departs) : 0,
    flightsMiles: Math.round(kilometres(origin, destination) / 1.609),
    changeOfGauge: false,
    subjectToGovernmentApproval: false,
    stopAirports: stopsOf(flight),
  };
}

/**
 * A single flight with a stop on the way is THRU. Two flights are CONNECTING at one airport and
 * TRANSFER when the second leaves from another, as with SLW and MTY.
 */
function legTypeOf(first: DatedFlight, second?: DatedFlight): string {
  if (!second) return first.stop ? 'THRU' : 'NONSTOP';
  return first.destination === second.origin ? 'CONNECTING' : 'TRANSFER';
}

function legOf(first: DatedFlight, second?: DatedFlight): SearchLeg {
  const last = second ?? first;
  // Runs from first departure to last arrival, so any wait between flights is included in both
  // durations below.
  const minutes = minutesBetween(first.departs, last.arrives);
  return {
    legCode: codeOf(first, last.destination),
    legType: legTypeOf(first, second),
    stops: second || first.stop ? 1 : 0,
    totalDuration: minutes,
    totalFlightDuration: minutes,
    connectionInformations: [],
    programIDs: [],
    programCodes: [],
    segments: second ? [segmentOf(first, second), segmentOf(second)] : [segmentOf(first)],
  };
}

/** The ways from one airport to another that can still be bought for a day, earliest first. */
export function legsOn(
  world: World,
  origin: string,
  destination: string,
  day: string,
  connections = CONNECTIONS[`${origin}_${destination}`] ?? [],
): SearchLeg[] {
  const direct = flightsOn(world, origin, destination, day).map((flight) => legOf(flight));
  // Each connection gives at most one leg, the one with the shortest sufficient wait. With the
  // least wait at 60 minutes, onward flights 45 and 90 minutes after landing leave the 90. The
  // filter has to precede the sort, or a flight that is too early, even one with a negative wait,
  // would come first and be picked.
  const connecting = connections.flatMap(([lands, leaves]) => {
    const onward = flightsOn(world, leaves, destination, day);
    return flightsOn(world, origin, lands, day)
      .flatMap((first) => onward.map((second) => ({ first, second, wait: second.departs - first.arrives })))
      .filter(({ wait }) => wait >= (lands === leaves ? TO_CONNECT : TO_TRANSFER) * MINUTE)
      .sort((one, other) => one.wait - other.wait)
      .slice(0, 1)
      .map(({ first, second }) => legOf(first, second));
  });
  const leaves = (leg: SearchLeg): string => leg.segments[0]?.departureDateTime ?? '';
  // All legs start at the same airport, so their local departure times can be compared as text. At
  // equal times direct legs stay ahead of connecting ones, since the sort is stable.
  return [...direct, ...connecting].sort((one, other) => leaves(one).localeCompare(leaves(other)));
}
