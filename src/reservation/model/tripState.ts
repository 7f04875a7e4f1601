import { daysBetween, localTimeAt, momentAt } from '@/core/dates/airportTime';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { FlightDetail } from './FlightDetail';
import type { LegUIModel } from './LegUIModel';
import type { LegFacts } from './legFacts';
import { legFactsOf, nextDepartureOf } from './legFacts';
import type { NextStep } from './nextStep';
import { nextStepOf } from './nextStep';
import type { SegmentUIModel } from './SegmentUIModel';

export interface LegState {
  leg: LegUIModel;
  /** A `FLIGHT_STATUS` value; empty where only the timetable is known, or the trip is unpaid or refunded. */
  status: string;
  /** The flight of which that is said, where it is one. */
  flight?: SegmentUIModel;
  /** The times, stops and gate to show; null for a leg without a flight that can be dated. */
  facts: LegFacts | null;
  /** Days from today to the next departure, by the calendar of its airport; null without one. */
  daysAway: number | null;
  isOver: boolean;
  /** So close to departure that terminal and gate count. */
  isLive: boolean;
  step: NextStep | null;
}

export interface TripState {
  legs: LegState[];
  /** The leg that stands for the trip: the one that the traveller is on or takes next, else the last. */
  current?: LegState;
  /** The status of that leg; one that is to come and of which nothing else is known is scheduled. */
  status: string;
  /** The legs with a cancelled flight that is not settled. They are told of, whichever leg is on show. */
  cancelled: LegState[];
  isOver: boolean;
  /** The first and the last departure as they are shown. */
  dates: { first: string; last: string };
}

/**
 * How a trip stands, by its reservation, the live statuses that the model holds, and the time. Whatever tells a
 * traveller a status, a time, a day or what to do next reads it here, so that no two screens disagree.
 */
export function tripStateOf(now: number, trip: FlightDetail): TripState {
  const legs = trip.legCollection.map((leg) => legStateOf(now, trip, leg));
  const open = legs.filter(({ isOver }) => !isOver);
  // A leg that was never flown stays open, but gives way from the day of a later one until the last is over.
  const afterLastFlown = legs[legs.findLastIndex(({ isOver }) => isOver) + 1];
  const current =
    open.find(({ isLive, leg }) => isLive && !leg.isBehind(now)) ?? afterLastFlown ?? open[0] ?? legs.at(-1);
  const isScheduled = current?.facts?.boarding && !trip.isOnHold();
  const departureOf = (state?: LegState): string =>
    state?.facts?.departure.dateTime ?? state?.leg.scheduledDepartureTime ?? '';
  return {
    legs,
    current,
    status: current?.status || (isScheduled ? FLIGHT_STATUS.SCHEDULED : ''),
    cancelled: legs.filter(({ step }) => step?.kind === 'cancelled'),
    isOver: legs.length > 0 && open.length === 0,
    dates: { first: departureOf(legs[0]), last: departureOf(legs.at(-1)) },
  };
}

/** How one leg of a trip stands. */
export function legStateOf(now: number, trip: FlightDetail, leg: LegUIModel): LegState {
  const [first] = leg.getFlights();
  const facts = Number.isFinite(first?.departsAt()) ? legFactsOf(now, leg, trip.getTicket()) : null;
  const isOver = trip.isPastLeg(now, leg.legCode);
  const today = localTimeAt(now, (leg.getNextDeparture(now) ?? first)?.departureAirportTimeZoneId);
  const { flight, status } = facts ? legWordOf(now, trip, leg) : { status: '' };
  const speaks = facts?.flights.find(({ segment }) => segment === flight);
  return {
    leg,
    status,
    flight,
    // The minutes beside a word are of the flight that has it.
    facts: facts && { ...facts, movedBy: speaks?.movedBy || facts.movedBy },
    daysAway: facts && daysBetween(today, nextDepartureOf(facts)),
    isOver,
    isLive: leg.getAvailableSegment(now)?.getIsInOperatingWindow(now) ?? false,
    step: isOver || trip.isRefunded ? null : nextStepOf(now, trip, leg, facts),
  };
}

interface LegWord {
  status: string;
  /** The flight that it is said of. */
  flight?: SegmentUIModel;
}

/** A leg stands as its next flight does, unless one of its flights is cancelled or out of reach. */
function legWordOf(now: number, trip: FlightDetail, leg: LegUIModel): LegWord {
  const flight = leg.getCancelledSegment() ?? leg.getAvailableSegment(now) ?? leg.getLastSegment();
  const status = flight ? flightStatusOf(now, trip, flight) : '';
  const isSettled = status === FLIGHT_STATUS.CANCELLED || status === FLIGHT_STATUS.UNAVAILABLE;
  if (isSettled || trip.isOnHold() || trip.isRefunded) return { flight, status };
  if (leg.hasMissedConnection())
    return isLostByDelay(leg) ? { status: FLIGHT_STATUS.DELAYED } : { flight, status };
  if (leg.alreadyFlew(now)) return { status: FLIGHT_STATUS.FLOWN };
  // Close to departure the next flight speaks for the leg, also where a phone without a connection has no word of it.
  return status || flight?.getIsInOperatingWindow(now) ? { flight, status } : bySchedule(now, trip, leg);
}

/** The connection is lost by a flight that lands too late, and not by one that leaves earlier. */
function isLostByDelay(leg: LegUIModel): boolean {
  const flights = leg.getFlights();
  return flights.some((flight, index) => {
    const next = flights[index + 1];
    const wasToArrive = momentAt(flight.bookedTimes.arrival, flight.arrivalAirportTimeZoneId);
    return next !== undefined && flight.misses(next) && !(wasToArrive >= next.departsAt());
  });
}

/** The next flight goes as booked: what a schedule change has done to the ones after it. */
function bySchedule(now: number, trip: FlightDetail, leg: LegUIModel): LegWord {
  for (const flight of leg.getFlights()) {
    if (!flight.isBeforeDepartureDate(now) || isByItself(now, flight)) continue;
    const status = changeOf(trip, flight);
    if (status) return { flight, status };
  }
  return { status: '' };
}

/** What a schedule change has made of the flight; of another way that is said of its first one. */
function changeOf(trip: FlightDetail, { bookedCodes, segmentCode }: SegmentUIModel): string {
  const [way] = trip.getSegmentBySegmentCode(bookedCodes[0])?.replacedBy ?? [];
  const isStart = bookedCodes.includes(segmentCode) || way?.segmentCode === segmentCode;
  return isStart ? trip.getScheduleStatus(trip.getLegCodeBySegment(segmentCode), bookedCodes) : '';
}

/** Close to departure nobody holds a flight against another one that was booked. */
const isByItself = (now: number, flight: SegmentUIModel): boolean =>
  flight.isSC() && flight.getIsInOperatingWindow(now);

const ENDED: readonly string[] = [FLIGHT_STATUS.LANDED, FLIGHT_STATUS.ARRIVED];

const ALL_WELL: readonly string[] = [FLIGHT_STATUS.ON_TIME, FLIGHT_STATUS.IN_GATE];

const AN_HOUR = 60 * 60_000;

/** What was last heard of a flight. That all is well holds for an hour: a phone without a connection hears no more. */
function lastWordOf(now: number, { flightStatus, status }: SegmentUIModel): string {
  const isOld = now - (flightStatus?.toldAt ?? now) > AN_HOUR;
  return isOld && ALL_WELL.includes(status) ? '' : status;
}

/**
 * How one flight of a trip stands. What can't be flown comes first. Close to departure a flight's own word counts, and
 * before that what a schedule change has done to the booked one; `SegmentUIModel.getPlan` holds its times against the same.
 */
export function flightStatusOf(now: number, trip: FlightDetail, segment: SegmentUIModel): string {
  if (segment.isCancelled()) return FLIGHT_STATUS.CANCELLED;
  if (trip.isOnHold()) return '';
  // Neither a refund nor a refusal takes back what was flown before it, or is being flown.
  const isLost = trip.isRefunded || trip.getLegDenied()?.getSegmentByCode(segment.segmentCode) !== undefined;
  if (isLost && !trip.hasFlown(now, segment)) return trip.isRefunded ? '' : FLIGHT_STATUS.UNAVAILABLE;
  if (segment.hasArrived(now)) {
    if (segment.isDiverted()) return FLIGHT_STATUS.LANDED;
    // The last word may be from before the flight.
    if (!ENDED.includes(segment.status)) return FLIGHT_STATUS.FLOWN;
  }
  // A flight that has just left its gate reads "on time", which a late or an early one is not.
  const isMoved = segment.minutesMoved(now) !== 0;
  if (segment.status === FLIGHT_STATUS.OUT_GATE && isMoved) return FLIGHT_STATUS.DEPARTED;
  const lastWord = lastWordOf(now, segment);
  if (isByItself(now, segment) || (!segment.isWK() && !segment.isSC())) return lastWord;
  const change = changeOf(trip, segment);
  return segment.getIsInOperatingWindow(now) ? lastWord || change : change || lastWord;
}
