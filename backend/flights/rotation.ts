import { localTimeAt, momentAt } from '@/core/dates/airportTime';
import { zoneOf } from '../airports/airports';
import { MINUTE } from '../fixtures/parts';
import type { World } from '../world';
import type { FlightChange } from './changes';
import type { TimetableFlight } from './timetable';
import { timetable } from './timetable';

/** The least that an aircraft stands between two flights. */
const TURNAROUND = 45 * MINUTE;

/** One flight on one day; its moments are the planned ones. */
export interface DatedFlight extends TimetableFlight {
  segmentCode: string;
  departs: number;
  arrives: number;
}

export function onDay(flight: TimetableFlight, day: string): DatedFlight {
  const departs = momentAt(`${day}T${flight.departure}:00`, zoneOf(flight.origin));
  return {
    ...flight,
    segmentCode: `${flight.origin}_${flight.destination}_ZQ_${day}T${flight.departure}:00_${flight.number}`,
    departs,
    arrives: departs + flight.duration * MINUTE,
  };
}

/**
 * What befalls a flight of which nobody has said anything: numbers that end in 8 run 35 minutes late, and those
 * that end in 66 are cancelled, so that a search shows every state. The fixed trips are spared.
 */
export function usualChange({ number }: TimetableFlight): FlightChange | undefined {
  if (number < '1000') return undefined;
  if (number.endsWith('66')) return { isCancelled: true };
  return number.endsWith('8') ? { delay: 35 } : undefined;
}

/** How an aircraft comes to a flight. */
interface Rotation {
  tailNumber: string;
  /** The flight that brings it in; none for its first one of the day. */
  previous?: DatedFlight;
}

const landsAt = (flight: DatedFlight): number => flight.arrives + (usualChange(flight)?.delay ?? 0) * MINUTE;

/** Gives each flight of a day the aircraft of its type that has landed there last and has not left again. */
function rotationsOn(day: string, world: World): Map<string, Rotation> {
  const rotations = new Map<string, Rotation>();
  const landed = new Map<string, DatedFlight[]>();
  const flights = world
    .of(timetable)
    .map((flight) => onDay(flight, day))
    .sort((one, other) => one.departs - other.departs);
  for (const flight of flights) {
    const waiting = landed.get(`${flight.origin} ${flight.aircraftType}`) ?? [];
    const [previous] = waiting
      .filter((each) => landsAt(each) + TURNAROUND <= flight.departs)
      .sort((one, other) => landsAt(other) - landsAt(one));
    if (previous) waiting.splice(waiting.indexOf(previous), 1);
    const tailNumber = (previous && rotations.get(previous.number)?.tailNumber) ?? `XA-${flight.number}`;
    rotations.set(flight.number, { previous, tailNumber });
    if (usualChange(flight)?.isCancelled) continue;
    const place = `${flight.destination} ${flight.aircraftType}`;
    landed.set(place, [...(landed.get(place) ?? []), flight]);
  }
  return rotations;
}

const rotationsByDay = (_world: World) => new Map<string, Map<string, Rotation>>();

export function rotationOf(flight: DatedFlight, world: World): Rotation {
  const day = localTimeAt(flight.departs, zoneOf(flight.origin)).slice(0, 10);
  const known = world.of(rotationsByDay);
  const ofDay = known.get(day) ?? rotationsOn(day, world);
  known.set(day, ofDay);
  return ofDay.get(flight.number) ?? { tailNumber: `XA-${flight.number}` };
}
