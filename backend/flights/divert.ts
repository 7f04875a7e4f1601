import { localTimeAt } from '@/core/dates/airportTime';
import type { PassengerRecord, SegmentRecord } from '@/reservation/model/record';
import { AIRPORTS, zoneOf } from '../airports/airports';
import { DAY, MINUTE } from '../fixtures/parts';
import { changeReservation, reservationOf } from '../reservations/reservations';
import type { World } from '../world';
import { flightChanges } from './changes';
import { flightsOf, newFlight } from './replace';
import type { DatedFlight } from './rotation';
import { onDay } from './rotation';
import { changeOf } from './status';
import { kilometres, TIMETABLE } from './timetable';

/** Nobody gets on another flight sooner. */
const TIME_TO_CHANGE = 180 * MINUTE;

/** The next flight to where the diverted one was to land, from the nearest airport that has one. */
function wayOn(
  { arrivalAirport, departureAirport }: SegmentRecord,
  landsAt: number,
  world: World,
): DatedFlight | undefined {
  const days = [0, DAY].map((later) => localTimeAt(landsAt + later, zoneOf(arrivalAirport)).slice(0, 10));
  return TIMETABLE.filter(
    ({ destination, origin }) => destination === arrivalAirport && origin !== departureAirport,
  )
    .flatMap((flight) => days.map((day) => onDay(flight, day)))
    .filter((flight) => flight.departs > landsAt + TIME_TO_CHANGE && !changeOf(flight, world))
    .sort(
      (one, other) =>
        kilometres(one.origin, arrivalAirport) - kilometres(other.origin, arrivalAirport) ||
        one.departs - other.departs,
    )[0];
}

/**
 * Has the flight that a trip is on, or takes next, land elsewhere. The flight's status tells so after so many seconds, and
 * as many later the trip shows on which flight the airline takes everybody on from there.
 */
export function divertFlight({ code, seconds }: { code: string; seconds: number }, world: World): void {
  const booked = flightsOf(reservationOf(code, world)).find((each) => each.isBeforeArrivalDate(world.now()));
  const flight = booked && wayOn(booked, booked.arrivesAt(), world);
  const airport = AIRPORTS.get(flight?.origin ?? '');
  if (!flight || !airport) throw new Error(`No flight of a trip "${code}" can be diverted`);
  const changes = world.of(flightChanges);
  const diversion = { to: airport.code, since: world.now() + seconds * 1000 };
  changes.set(booked.segmentCode, { ...changes.get(booked.segmentCode), diversion });

  const withWayOn = (segment: SegmentRecord): SegmentRecord[] => {
    if (segment.segmentCode !== booked.segmentCode) return [segment];
    const departure = {
      sequence: Number(segment.sequence) + 1,
      departureAirport: airport.code,
      departureCountry: airport.country,
      departureAirportTimeZoneId: airport.timeZoneId,
    };
    return [segment, { ...segment, ...newFlight(flight, world), ...departure }];
  };
  const withCoupon = ({ ticketInfo, ...passenger }: PassengerRecord): PassengerRecord => {
    const { coupons } = ticketInfo;
    const next = { couponNumber: coupons.length + 1, couponStatus: 'OK', segmentCode: flight.segmentCode };
    return { ...passenger, ticketInfo: { ...ticketInfo, coupons: [...coupons, next] } };
  };
  changeReservation(
    code,
    world,
    (record) => ({
      ...record,
      bookedLegCollection: record.bookedLegCollection.map((leg) => ({
        ...leg,
        segments: leg.segments.flatMap(withWayOn),
      })),
      passengers: record.passengers.map(withCoupon),
    }),
    2 * seconds,
  );
}
