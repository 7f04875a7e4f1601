import { momentAt } from '@/core/dates/airportTime';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { FlightStatusRecord } from './flightRecords';

export const clamp = (value: number): number => Math.min(Math.max(value, 0), 1);

/** From which flown share on the plane stands at which place of its line. */
const PLACES = [
  [0.99, 1],
  [0.66, 0.75],
  [0.33, 0.5],
  [0.1, 0.25],
  [0.01, 0.1],
] as const;

/** Words that stay true however late it gets. */
const FINAL: readonly string[] = [
  FLIGHT_STATUS.ARRIVED,
  FLIGHT_STATUS.CANCELLED,
  FLIGHT_STATUS.IN_GATE,
  FLIGHT_STATUS.LANDED,
  FLIGHT_STATUS.PAST_FLIGHT,
];

/** The status at a moment: past its arrival a flight has flown, though the last word on it may be from before. */
export const statusAt = (now: number, arrival?: string, status?: string): string | undefined =>
  now >= momentAt(arrival) && !FINAL.includes(status ?? '') ? FLIGHT_STATUS.FLOWN : status;

/** How much of a flight lies behind it, from 0 to 1. */
export function flownShare(now: number, departure?: string, arrival?: string, status?: string): number {
  if (!departure || !arrival || status === FLIGHT_STATUS.CANCELLED || status === FLIGHT_STATUS.SCHEDULED)
    return 0;
  const [from, to] = [momentAt(departure), momentAt(arrival)];
  return now >= to ? 1 : clamp((now - from) / (to - from)) || 0;
}

/** The same in the six steps of a card's line. */
export function calculateFlightProgress(
  now: number,
  departure?: string,
  arrival?: string,
  status?: string,
): number {
  const share = flownShare(now, departure, arrival, status);
  return PLACES.find(([from]) => share >= from)?.[1] ?? 0;
}

/** The code of the first flight that has not left yet. */
export const nextToLeave = (now: number, flights: readonly FlightStatusRecord[]): string | undefined =>
  flights.find(
    ({ estimatedDepartureTime, originalDepartureTime }) =>
      momentAt(estimatedDepartureTime || originalDepartureTime) >= now,
  )?.segmentCode;
