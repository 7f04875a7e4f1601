import { localTimeAt, minutesBetween } from '@/core/dates/airportTime';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { SegmentState } from '@/reservation/model/vocabulary';
import { zoneOf } from '../airports/airports';
import { CHECK_IN_OPENS, DAY, eachSegment, MINUTE } from '../fixtures/parts';
import { reservations } from '../reservations/records';
import { changeReservation } from '../reservations/reservations';
import type { World } from '../world';
import type { DatedFlight } from './rotation';
import { onDay } from './rotation';
import { changeOf } from './status';
import { TIMETABLE } from './timetable';

/** The flights that the travellers take, also where they have yet to accept one. */
export const flightsOf = (record?: ReservationRecord) =>
  new FlightDetail(record).legCollection.flatMap((leg) => leg.getFlights());

/** The next flight on the route after the booked one, of which nothing is said yet. It is the same at every hour. */
function nextOnRoute(booked: SegmentRecord, world: World): DatedFlight | undefined {
  const { arrivalAirport, departureAirport, departureDateTime } = booked;
  const day = departureDateTime.slice(0, 10);
  const dayAfter = new Date(Date.parse(day) + DAY).toISOString().slice(0, 10);
  return TIMETABLE.filter(
    ({ destination, origin }) => origin === departureAirport && destination === arrivalAirport,
  )
    .flatMap((flight) => [onDay(flight, day), onDay(flight, dayAfter)])
    .filter((flight) => flight.segmentCode.slice(11, 30) > departureDateTime && !changeOf(flight, world))
    .sort((one, other) => one.departs - other.departs)[0];
}

/** What a reservation tells of a flight that it did not have before. */
export function newFlight(flight: DatedFlight, world: World) {
  const toDeparture = minutesBetween(world.of(reservations).since, flight.departs);
  const arrivalDateTime = localTimeAt(flight.departs + flight.duration * MINUTE, zoneOf(flight.destination));
  const departureDateTime = localTimeAt(flight.departs, zoneOf(flight.origin));
  return {
    segmentCode: flight.segmentCode,
    operatingFlightCode: flight.number,
    marketingFlightCode: flight.number,
    departureDateTime,
    originalDepartureTime: departureDateTime,
    arrivalDateTime,
    originalArrivalTime: arrivalDateTime,
    flightDuration: flight.duration,
    aircraftType: flight.aircraftType,
    remainingSegmentTimeToCheckin: Math.max(0, toDeparture - CHECK_IN_OPENS),
    remainingSegmentTimeToDeparture: toDeparture,
  } satisfies Partial<SegmentRecord>;
}

/** Has a schedule change put the travellers of a booked flight on the next one of its route; they have yet to accept it. */
export function replaceFlight(code: string, segmentCode: string, world: World): void {
  const isBooked = (segment: SegmentRecord): boolean => segment.segmentCode === segmentCode;
  changeReservation(code, world, (record) => {
    const leg = record.bookedLegCollection.find(({ segments }) => segments.some(isBooked));
    const booked = leg?.segments.find(isBooked);
    const flight = booked && nextOnRoute(booked, world);
    if (!leg || !flight) throw new Error(`No other flight can take the place of "${segmentCode}"`);

    const replacement = { ...newFlight(flight, world), segmentStatusCode: SegmentState.SC };
    return {
      ...record,
      bookedLegCollection: eachSegment(record.bookedLegCollection, (segment) =>
        isBooked(segment) ? { segmentStatusCode: SegmentState.WK } : {},
      ),
      oldBookedLegCollection: [
        ...record.oldBookedLegCollection,
        ...eachSegment([leg], (segment) => (isBooked(segment) ? replacement : {})),
      ],
    };
  });
}
