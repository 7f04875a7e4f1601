/*
 * Turns clock times at an airport into moments in milliseconds and back, and derives departures,
 * arrivals and segment codes from the timetable. A flight is known by number and date; its
 * departure is read on the clock of its origin, and the arrival is that moment plus the duration.
 */
import { AIRPORTS } from '@backend/fixtures/parts';
import type { TimetableFlight } from '@backend/flights/timetable';
import { TIMETABLE, timetable } from '@backend/flights/timetable';
import { backend } from '../backend';

export const [MINUTE, HOUR, DAY] = [60_000, 3_600_000, 86_400_000];

const clocks = new Map<string, Intl.DateTimeFormat>();

function offsetAt(moment: number, airport: string): number {
  const timeZone = AIRPORTS[airport as keyof typeof AIRPORTS].zone;
  const clock =
    clocks.get(timeZone) ?? new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' });
  clocks.set(timeZone, clock);
  // A zone without an offset is written as plain `GMT`, which does not match, so the defaults make
  // it 0.
  const [, sign = '+', hours = 0, minutes = 0] = /GMT([+-])(\d\d):(\d\d)/.exec(clock.format(moment)) ?? [];
  return (sign === '-' ? -1 : 1) * (Number(hours) * HOUR + Number(minutes) * MINUTE);
}

export const momentOf = (local: string, airport: string): number => {
  const asUtc = Date.parse(`${local}Z`);
  // The offset is looked up twice, as the first guess may lie across a clock change. For 14:40 at
  // five hours behind, the guess is 19:40 UTC, and the offset at that moment gives the result.
  return asUtc - offsetAt(asUtc - offsetAt(asUtc, airport), airport);
};

/** "2027-03-10T14:40" on the airport's clock. */
export const localAt = (moment: number, airport: string): string =>
  new Date(moment + offsetAt(moment, airport)).toISOString().slice(0, 16);

export const timeAt = (moment: number, airport: string): string => localAt(moment, airport).slice(11);

/**
 * Counts in UTC, where days have 24 hours, so no clock change shifts the date: one day after
 * `2027-02-28` is `2027-03-01`.
 */
export const dateAfter = (date: string, days: number): string =>
  new Date(Date.parse(date) + days * DAY).toISOString().slice(0, 10);

export const FLIGHTS = TIMETABLE.filter(
  ({ destination, origin, stop }) => origin in AIRPORTS && destination in AIRPORTS && !stop,
);

export function flightOf(number: string): TimetableFlight {
  const isMeant = (flight: TimetableFlight): boolean => flight.number === number;
  const flight = FLIGHTS.find(isMeant) ?? backend.world.of(timetable).find(isMeant);
  if (!flight) throw new Error(`No flight ${number}`);
  return flight;
}
/** A flight of the timetable on one of its days. */
export interface Dated {
  number: string;
  date: string;
}

export const departureOf = ({ date, number }: Dated): number => {
  const { departure, origin } = flightOf(number);
  return momentOf(`${date}T${departure}:00`, origin);
};
export const arrivalOf = (flight: Dated): number =>
  departureOf(flight) + flightOf(flight.number).duration * MINUTE;

export const codeOf = ({ date, number }: Dated): string => {
  const { departure, destination, origin } = flightOf(number);
  return `${origin}_${destination}_ZQ_${date}T${departure}:00_${number}`;
};
