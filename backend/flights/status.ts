/*
 * Works out what the flight status service says of timetable flights at the world's present
 * moment. A search narrows the timetable, puts the remaining flights on their local days and turns
 * each into a report. The report joins the planned moments with the change known for that flight
 * and the rotation of its aircraft. Status, gates and events are derived from the clock on each
 * call, so they move on by themselves as the world's time does.
 */
import { localTimeAt, minutesBetween } from '@/core/dates/airportTime';
import type { FlightStatus } from '@/core/reservation/flightStatus';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { AIRPORTS, zoneOf } from '../airports/airports';
import { DAY, MINUTE } from '../fixtures/parts';
import type { World } from '../world';
import type { FlightChange } from './changes';
import { flightChanges } from './changes';
import type { DatedFlight } from './rotation';
import { onDay, rotationOf, usualChange } from './rotation';
import type { TimetableFlight } from './timetable';
import { timetable } from './timetable';

/** Gates are given out this long before departure; until then the service says "N/A". */
const GATE_KNOWN = 240;
const NO_GATE = 'N/A';

const TERMINALS: Record<string, string> = {
  MEX: '2',
  CUN: '4',
  GDL: '1',
  MTY: 'B',
  JFK: '8',
  LAX: 'B',
  MAD: '1',
};

export const terminalOf = (airport: string): string => TERMINALS[airport] ?? '1';

/**
 * A recorded change replaces the usual one as a whole. If only a gate is recorded for a flight
 * whose number ends in 8, its usual 35 minutes of delay no longer apply.
 */
export const changeOf = (flight: DatedFlight, world: World): FlightChange | undefined =>
  world.of(flightChanges).get(flight.segmentCode) ?? usualChange(flight);

/** "2027-03-04T10:00:00-06:00" */
function withOffset(moment: number, airport: string): string {
  const local = localTimeAt(moment, zoneOf(airport));
  // Reading the local time as if it were UTC makes the difference the offset: 10:00 local at 16:00
  // UTC gives -360 minutes, hence "-06:00".
  const offset = Math.round((Date.parse(`${local}Z`) - moment) / MINUTE);
  const two = (value: number): string => String(value).padStart(2, '0');
  // The sign is taken off before dividing, as rounding down a negative value would give the wrong
  // hour: -330 must become 5 and 30, not 6.
  const size = Math.abs(offset);
  return `${local}${offset < 0 ? '-' : '+'}${two(Math.floor(size / 60))}:${two(size % 60)}`;
}

/**
 * Expects moments that already include the delay. The tests run from the latest stage back to the
 * earliest and the first match wins, so their order must stay. A flight planned for 10:00 and 45
 * minutes late is DELAYED at 10:30, OUT_GATE at 10:45 and IN_AIR from 11:00.
 */
function statusOf(now: number, departs: number, arrives: number, change?: FlightChange): FlightStatus {
  // Comes first, or a cancelled flight would go on to depart and land by the clock.
  if (change?.isCancelled) return FLIGHT_STATUS.CANCELLED;
  if (now >= arrives + DAY) return FLIGHT_STATUS.PAST_FLIGHT;
  if (now >= arrives + 10 * MINUTE) return FLIGHT_STATUS.ARRIVED;
  if (now >= arrives) return FLIGHT_STATUS.LANDED;
  if (now >= departs + 15 * MINUTE) return FLIGHT_STATUS.IN_AIR;
  if (now >= departs) return FLIGHT_STATUS.OUT_GATE;
  // A delay shows however far off the departure is, in place of SCHEDULED or ON_TIME.
  if (change?.delay) return change.delay > 0 ? FLIGHT_STATUS.DELAYED : FLIGHT_STATUS.EARLY;
  return departs - now > DAY ? FLIGHT_STATUS.SCHEDULED : FLIGHT_STATUS.ON_TIME;
}

/**
 * An event that has not happened keeps all its fields, with empty texts.
 */
const gateEvent = (moment: number | undefined, airport: string) => ({
  accuracy: moment === undefined ? '' : 'Actual',
  dateTimeLocal: moment === undefined ? '' : withOffset(moment, airport),
  dateTimeUtc: moment === undefined ? '' : new Date(moment).toISOString(),
  sourceType: moment === undefined ? '' : 'Airline',
});

function report(flight: DatedFlight, world: World) {
  const now = world.now();
  const change = changeOf(flight, world);
  const { number, origin } = flight;
  // Without a diversion the moment is infinite, so the planned destination stays.
  const { since = Number.POSITIVE_INFINITY, to = '' } = change?.diversion ?? {};
  // From here on the airport, terminal, local times and boarding lead follow the diversion; the
  // moment of arrival does not change.
  const destination = now >= since ? to : flight.destination;
  const delay = change?.delay ?? 0;
  const departs = flight.departs + delay * MINUTE;
  const arrives = flight.arrives + delay * MINUTE;
  const isDomestic = AIRPORTS.get(origin)?.country === AIRPORTS.get(destination)?.country;
  const boards = departs - (isDomestic ? 40 : 60) * MINUTE;
  const toDeparture = minutesBetween(now, departs);
  const { previous, tailNumber } = rotationOf(flight, world);
  const hasLeft = !change?.isCancelled && now >= departs;
  // The same ten minutes after landing at which statusOf turns to ARRIVED, so status and gate
  // event agree.
  const hasArrived = !change?.isCancelled && now >= arrives + 10 * MINUTE;
  // Derived from the number, so it is the same on each call: 905 leaves from gate 65 (40 + 25) and
  // arrives at gate 6 (1 + 5). A gate named by a change is shown at once, without waiting for
  // GATE_KNOWN.
  const gate = String(40 + (Number(number) % 40));

  return {
    aircraftPreviousFlightLeg: previous
      ? {
          operatingCarrier: 'ZQ',
          operatingFlightCode: previous.number,
          scheduledArrival: {
            local: withOffset(previous.arrives, origin),
            utc: new Date(previous.arrives).toISOString(),
          },
        }
      : undefined,
    aircraftType: flight.aircraftType,
    arrivalAirport: destination,
    arrivalDifferenceInMinutes: delay,
    arrivalGate: hasArrived ? String(1 + (Number(number) % 30)) : NO_GATE,
    arrivalTerminal: terminalOf(destination),
    boardingGate: change?.gate ?? (toDeparture <= GATE_KNOWN ? gate : NO_GATE),
    boardingTerminal: change?.terminal ?? terminalOf(origin),
    boardingTime: withOffset(boards, origin),
    departureAirport: origin,
    departureDifferenceInMinutes: delay,
    estimatedArrivalTime: withOffset(arrives, destination),
    estimatedDepartureTime: withOffset(departs, origin),
    flightDurationInMinutes: flight.duration,
    inGate: gateEvent(hasArrived ? arrives + 10 * MINUTE : undefined, destination),
    marketingCarrier: 'ZQ',
    marketingFlightCode: number,
    operatingCarrier: 'ZQ',
    operatingFlightCode: number,
    originalArrivalTime: withOffset(flight.arrives, destination),
    originalDepartureTime: withOffset(flight.departs, origin),
    outGate: gateEvent(hasLeft ? departs : undefined, origin),
    remainingTimeToBoard: minutesBetween(now, boards),
    segmentCode: flight.segmentCode,
    status: statusOf(now, departs, arrives, change),
    tailNumber,
    totalFlightTimeInMinutes: flight.duration,
  };
}

/** What a flight is searched by; an empty value leaves it open. */
interface FlightFilter {
  /** Local day of departure; yesterday, today and tomorrow without it. */
  day: string;
  carrier: string;
  /** With or without leading zeros. */
  number: string;
  origin: string;
  destination: string;
  /**
   * Contains the day, so it finds nothing when the days searched do not include that one.
   */
  segmentCode: string;
}

/**
 * Applied to both sides of the comparison, so "0045" finds flight "45" and the other way round.
 */
const withoutZeros = (number: string): string => number.replace(/^0+/, '');

/** The flights that fit every given value, in order of departure. */
export function flightStatuses(filter: FlightFilter, world: World) {
  if (filter.carrier && filter.carrier !== 'ZQ') return [];
  const flights = world
    .of(timetable)
    .filter(
      ({ destination, number, origin }) =>
        (!filter.number || withoutZeros(number) === withoutZeros(filter.number)) &&
        (!filter.origin || origin === filter.origin) &&
        (!filter.destination || destination === filter.destination),
    );
  // Counted in the time zone of each origin, so at one moment two airports may have different days
  // as today.
  const daysOf = ({ origin }: TimetableFlight): string[] =>
    filter.day
      ? [filter.day]
      : [-DAY, 0, DAY].map((shift) => localTimeAt(world.now() + shift, zoneOf(origin)).slice(0, 10));
  // The segment code can be compared only after the flights are dated, as onDay builds it from the
  // day.
  return flights
    .flatMap((flight) => daysOf(flight).map((day) => onDay(flight, day)))
    .filter(({ segmentCode }) => !filter.segmentCode || segmentCode === filter.segmentCode)
    .sort((one, other) => one.departs - other.departs)
    .map((flight) => report(flight, world));
}
