import { localTimeAt } from '@/core/dates/airportTime';
import type { LegRecord, SegmentRecord } from '@/reservation/model/record';
import { DAY } from '../fixtures/parts';

const dayAfter = (now: number, days: number): string => localTimeAt(now + days * DAY).slice(0, 10);

/** Storms are due in Acapulco for the coming weeks: whoever flies there or from there changes at no cost. */
export const stormOf = (now: number) => ({
  airport: 'ACA',
  start: dayAfter(now, 0),
  end: dayAfter(now, 30),
  /** The last day to fly instead. */
  rebookedBy: dayAfter(now, 45),
});

/** One of the flights is due where and when the storms are. */
export function isInStorm(legs: readonly LegRecord[], now: number): boolean {
  const { airport, end, start } = stormOf(now);
  return legs
    .flatMap(({ segments }) => segments)
    .some(({ arrivalAirport, departureAirport, departureDateTime }) => {
      const day = departureDateTime.slice(0, 10);
      return [departureAirport, arrivalAirport].includes(airport) && start <= day && day <= end;
    });
}

/** The flights that are taken instead leave while the change costs nothing. */
export const isSoonEnough = (flights: readonly SegmentRecord[], now: number): boolean =>
  flights.every(({ departureDateTime }) => departureDateTime.slice(0, 10) <= stormOf(now).rebookedBy);
