import type { Flight, Traveller } from '@backend/fixtures/parts';
import { buildLeg, eachSegment } from '@backend/fixtures/parts';
import { ana, emilia, luis } from '@backend/fixtures/travellers';
import { buildTrip } from '@backend/fixtures/trips';
import { flightChanges } from '@backend/flights/changes';
import { changeReservation } from '@backend/reservations/reservations';
import { TripType } from '@/core/reservation/tripType';
import type { SegmentRecord } from '@/reservation/model/record';
import { backend, renewBackend } from '../backend';
import type { Dated } from './flights';
import {
  arrivalOf,
  codeOf,
  DAY,
  dateAfter,
  departureOf,
  FLIGHTS,
  flightOf,
  HOUR,
  localAt,
  MINUTE,
} from './flights';
import type { Plan, PlannedFlight } from './plan';

export const CODE = 'CKIN02';

/** `lost`: it may go, but the traveller can't be on it. */
type Fate = 'flown' | 'air' | 'ahead' | 'cancelled' | 'lost';

/** A flight that the traveller takes, or was to take. */
export interface Fact {
  leg: number;
  name: string;
  from: string;
  to: string;
  /** As expected now. */
  departs: number;
  arrives: number;
  /** By the timetable. */
  planned: number;
  delay: number;
  /** When it has landed, or would have: with the last delay that was told of a cancelled one. */
  isOverAt: number;
  /** It is not the booked flight, or not at the booked time. */
  isChanged: boolean;
  /** What it is held against: its own schedule in the last three days, and before that the booking. */
  heldAgainst: number;
  aircraft: string;
  bookedCode: string;
  fate: Fate;
  /** By traveller. */
  coupons: string[];
}

export const isGone = ({ fate }: Pick<Fact, 'fate'>): boolean => fate === 'flown' || fate === 'air';
export const isBroken = (flights: Fact[]): boolean =>
  flights.some(({ fate }) => fate === 'cancelled' || fate === 'lost');

const asFixture = ({ date, number }: Dated, today: string): Flight => {
  const { aircraftType, departure, destination, duration, origin } = flightOf(number);
  const day = (Date.parse(date) - Date.parse(today)) / DAY;
  const flight = { from: origin, to: destination, number, time: departure, minutes: duration, day };
  return { ...flight, aircraft: aircraftType } as Flight;
};

const todayAt = (moment: number): string => localAt(moment, 'MEX').slice(0, 10);

/** Marks a booked flight as changed, and puts these into its place in the changed leg, of which there is one. */
function changeSchedule(flight: PlannedFlight, place: Partial<SegmentRecord>[]): void {
  const isMeant = ({ segmentCode }: SegmentRecord): boolean => segmentCode === codeOf(flight);
  const inPlace = (segment: SegmentRecord): SegmentRecord[] =>
    isMeant(segment) ? place.map((each) => ({ ...segment, ...each, segmentStatusCode: 'SC' })) : [segment];
  changeReservation(CODE, backend.world, (record) => {
    const booked = record.bookedLegCollection.find(({ segments }) => segments.some(isMeant));
    const others = record.oldBookedLegCollection.filter(({ legCode }) => legCode !== booked?.legCode);
    const changed =
      record.oldBookedLegCollection.find(({ legCode }) => legCode === booked?.legCode) ?? booked;
    return {
      ...record,
      oldBookedLegCollection: [
        ...others,
        ...(changed ? [{ ...changed, segments: changed.segments.flatMap(inPlace) }] : []),
      ],
      bookedLegCollection: eachSegment(record.bookedLegCollection, (segment) =>
        isMeant(segment) ? { segmentStatusCode: 'WK' } : {},
      ),
    };
  });
}

/** The next flight of the route. */
function flightAfter(flight: PlannedFlight): Dated[] {
  const { destination, origin } = flightOf(flight.number);
  return FLIGHTS.filter((each) => each.origin === origin && each.destination === destination)
    .flatMap(({ number }) => [0, 1].map((days) => ({ number, date: dateAfter(flight.date, days) })))
    .filter((each) => departureOf(each) > departureOf(flight))
    .sort((one, other) => departureOf(one) - departureOf(other))
    .slice(0, 1);
}

/** Two flights that lead where the booked one does; nothing where there are none on its day. */
function wayAround(flight: PlannedFlight): Dated[] {
  const { destination: end, origin: start } = flightOf(flight.number);
  const { date } = flight;
  const ways = FLIGHTS.filter(({ destination, origin }) => origin === start && destination !== end).flatMap(
    (one) =>
      FLIGHTS.filter(({ destination, origin }) => origin === one.destination && destination === end).map(
        (other) => [
          { date, number: one.number },
          { date, number: other.number },
        ],
      ),
  );
  const isSensible = ([one, other]: Dated[]): boolean =>
    one !== undefined &&
    other !== undefined &&
    Math.abs(departureOf(one) - departureOf(flight)) < 4 * HOUR &&
    departureOf(other) - arrivalOf(one) > HOUR &&
    departureOf(other) - arrivalOf(one) < 5 * HOUR;
  return ways.find(isSensible) ?? [];
}

/** Has the schedule change happen, and tells which flights the traveller takes. */
function takenFor(flight: PlannedFlight): Dated[] {
  const { change } = flight;
  if (change === 'dropped') changeSchedule(flight, []);
  if (typeof change === 'number') {
    const { destination, origin } = flightOf(flight.number);
    const departureDateTime = `${localAt(departureOf(flight) + change * MINUTE, origin)}:00`;
    const arrivalDateTime = `${localAt(arrivalOf(flight) + change * MINUTE, destination)}:00`;
    changeSchedule(flight, [
      { arrivalDateTime, departureDateTime, originalDepartureTime: departureDateTime },
    ]);
  }
  if (change !== 'next flight' && change !== 'another way') return [flight];
  const way = change === 'next flight' ? flightAfter(flight) : wayAround(flight);
  if (way.length === 0) return [flight];
  const now = backend.world.now();
  changeSchedule(
    flight,
    buildLeg(
      way.map((each) => asFixture(each, todayAt(now))),
      1,
      now,
    ).segments,
  );
  return way;
}

/** Puts the trip into the back end as the phone last heard of it, and tells what is true of it now. */
export function prepare(plan: Plan): Fact[] {
  const heardAt = plan.now - plan.offline * MINUTE;
  jest.setSystemTime(heardAt);
  renewBackend();
  const { world } = backend;
  // The back end's own trips may have something befall the same flight.
  for (const flight of plan.legs.flat()) world.of(flightChanges).delete(codeOf(flight));
  const legs = plan.legs.map((leg) => leg.map((flight) => asFixture(flight, todayAt(heardAt))));
  const travellers: Traveller[] = [
    ...[ana, luis].slice(0, plan.travellers),
    ...(plan.hasInfant ? [emilia] : []),
  ];
  changeReservation(CODE, world, () => ({
    ...buildTrip(CODE, { legs, travellers }, heardAt),
    ...(legs.length > 2 && { tripType: TripType.MULTI_CITY }),
  }));

  const facts: Fact[] = [];
  for (const [index, leg] of plan.legs.entries()) {
    const flights: Fact[] = [];
    for (const [flight, taken] of leg.flatMap((each) => takenFor(each).map((one) => [each, one] as const))) {
      const moved = typeof flight.change === 'number' ? flight.change : 0;
      const isBooked = codeOf(taken) === codeOf(flight);
      const isCancelled = flight.change === 'dropped' || (!moved && flight.isCancelled);
      // Nobody hears of a delay earlier. A schedule change is told as one.
      const isNear = departureOf(taken) - heardAt < 2.5 * DAY;
      const lastTold = isNear && !moved && flight.change !== 'dropped' ? flight.delay : 0;
      const delay = isCancelled ? 0 : lastTold;
      if (!moved) world.of(flightChanges).set(codeOf(taken), { delay: lastTold, isCancelled });
      const { aircraftType, destination, origin } = flightOf(taken.number);
      const planned = departureOf(taken) + moved * MINUTE;
      const departs = planned + delay * MINUTE;
      // Until the service has told of it, one that was moved past midnight is taken for another flight.
      const isUntold = departs - heardAt > 3 * DAY && !localAt(planned, origin).startsWith(flight.date);
      const arrives = departs + arrivalOf(taken) - departureOf(taken);
      const before = flights.at(-1);
      const isLost = isBroken(flights) || (before !== undefined && !isCancelled && departs <= before.arrives);
      const isOwn = departs - plan.now <= 3 * DAY || before?.bookedCode === codeOf(flight);
      const byClock = plan.now >= arrives ? 'flown' : plan.now >= departs ? 'air' : 'ahead';
      flights.push({
        leg: index,
        name: `ZQ ${Number(taken.number)}`,
        from: origin,
        to: destination,
        departs,
        arrives,
        planned,
        delay,
        isOverAt: arrives + (lastTold - delay) * MINUTE,
        isChanged: !isBooked || moved !== 0,
        // Of a flight that was moved, the status service counts from the booked time.
        heldAgainst: isOwn && (!moved || isUntold) ? planned : departureOf(flight),
        aircraft: aircraftType,
        bookedCode: codeOf(flight),
        fate: isCancelled ? 'cancelled' : isLost ? 'lost' : byClock,
        coupons: [],
      });
    }
    facts.push(...flights);
  }

  const isFlownBy = (fact: Fact): boolean => isGone(fact) && fact.departs <= heardAt;
  for (const fact of facts) {
    const leg = facts.filter((each) => each.leg === fact.leg);
    const isOpen = (leg[0]?.planned ?? 0) - heardAt < 47 * HOUR;
    fact.coupons = travellers.map((_, index) => {
      const traveller = index < plan.travellers ? index : 0;
      if (isFlownBy(fact)) return 'USED';
      if (plan.isOneRefunded && traveller === 1) return 'RFND';
      return (leg.some(isFlownBy) ? !plan.isRebooked : isOpen && traveller < plan.checkedIn) ? 'CKIN' : 'OK';
    });
  }
  changeReservation(CODE, world, (record) => ({
    ...record,
    passengers: record.passengers.map(({ ticketInfo, ...passenger }, index) => ({
      ...passenger,
      ticketInfo: {
        ...ticketInfo,
        coupons: ticketInfo.coupons.map((coupon) => ({
          ...coupon,
          couponStatus:
            facts.findLast(({ bookedCode }) => bookedCode === coupon.segmentCode)?.coupons[index] ?? '',
        })),
      },
    })),
  }));
  return facts;
}
