import { FLIGHT_STATUS, REMOTES_GATES } from '@/core/reservation/flightStatus';
import { minutesBetween, momentAt, withoutOffset } from '../model/airportTime';
import type { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';
import { flightNumberOf } from '../model/LegUIModel';
import type { SegmentUIModel } from '../model/SegmentUIModel';

/** Start or end of a leg, with the clock of its airport. */
export interface LegEnd {
  airport: string;
  /** As it is expected now. */
  dateTime: string;
  /** As it was booked, where that was another time; else empty. */
  formerDateTime: string;
}

/** What lies between two flights of a leg, or between two parts of one flight. */
export interface LegStop {
  arrivalAirport: string;
  departureAirport: string;
  minutes: number;
  /** The traveller stays on board. */
  isHiddenStop: boolean;
  /** A moved flight has taken so much of the time between the two that the traveller may miss the second. */
  isAffected: boolean;
}

/** Where the traveller boards next; empty when no flight of the leg is left, or the next one is cancelled. */
export interface BoardingPlace {
  /** Only where it is not the start of the leg, with the departure from there. */
  airport: string;
  dateTime: string;
  terminal: string;
  gate: string;
  /** A bus takes the travellers to the plane, so there is no gate to look for. */
  isRemote: boolean;
}

export interface LegFacts {
  departure: LegEnd;
  arrival: LegEnd;
  /** Days between the date of departure and that of arrival. */
  daysLater: number;
  duration: number;
  stops: LegStop[];
  /** "ZQ 47, ZQ 229" */
  flightNumbers: string;
  boarding: BoardingPlace;
  /**
   * Minutes by which the flight that the traveller takes next leaves later, or else the first one that has moved;
   * negative is earlier, 0 when none has.
   */
  movedBy: number;
  /** A flight after the first one has another time than the booked one, and is still to leave. */
  hasMovedConnection: boolean;
  /** The airline has set other times than the booked ones. */
  hasNewSchedule: boolean;
}

interface FlightTimes {
  segment: SegmentUIModel;
  departure: string;
  arrival: string;
  departsAt: number;
  arrivesAt: number;
  isRescheduled: boolean;
}

/** What a leg's card shows, from the newest source for each time: the live status, a schedule change, the booking. */
export function legFactsOf(now: number, flight: FlightDetail, leg: LegUIModel): LegFacts | null {
  const flights = leg.segments.map((segment) => timesOf(flight, segment));
  const first = flights[0];
  const last = flights.at(-1);
  if (!first || !last) return null;
  return {
    departure: endOf(first.segment.departureAirport, first.departure, first.segment.departureDateTime),
    arrival: endOf(last.segment.arrivalAirport, last.arrival, last.segment.arrivalDateTime),
    daysLater: daysBetween(first.departure, last.arrival),
    duration: minutesBetween(first.departsAt, last.arrivesAt) || leg.totalFlightDuration,
    stops: flights.flatMap((each, index) => stopsOf(each, flights[index + 1])),
    flightNumbers: flightNumbersOf(leg.segments),
    boarding: boardingOf(now, flights),
    movedBy:
      [flights.find(({ segment }) => !segment.hasArrived(now)) ?? first, ...flights]
        .map(movedBy)
        .find((minutes) => minutes !== 0) ?? 0,
    hasMovedConnection: flights
      .slice(1)
      .some((flown) => movedBy(flown) !== 0 && flown.segment.isBeforeDepartureDate(now)),
    hasNewSchedule: flights.some(({ isRescheduled }) => isRescheduled),
  };
}

/** The numbers as they stand on the boards, each with its carrier. */
const flightNumbersOf = (segments: readonly SegmentUIModel[]): string =>
  segments
    .map(({ operatingCarrier, operatingFlightCode }) =>
      `${operatingCarrier} ${flightNumberOf(operatingFlightCode)}`.trim(),
    )
    .filter(Boolean)
    .join(', ');

function timesOf(flight: FlightDetail, segment: SegmentUIModel): FlightTimes {
  const { flightStatus } = segment;
  const change = changeOf(flight, segment);
  const departure = flightStatus?.estimatedDepartureTime || change?.departureDateTime;
  const arrival = flightStatus?.estimatedArrivalTime || change?.arrivalDateTime;
  return {
    segment,
    departure: withoutOffset(departure || segment.departureDateTime),
    arrival: withoutOffset(arrival || segment.arrivalDateTime),
    departsAt: departure
      ? momentAt(departure, segment.departureAirportTimeZoneId)
      : segment.scheduledDepartureAt(),
    arrivesAt: arrival ? momentAt(arrival, segment.arrivalAirportTimeZoneId) : segment.scheduledArrivalAt(),
    isRescheduled:
      change !== undefined &&
      (change.departureDateTime !== segment.departureDateTime ||
        change.arrivalDateTime !== segment.arrivalDateTime),
  };
}

const isOnRoute = (one: SegmentUIModel) => (other: SegmentUIModel) =>
  one.departureAirport === other.departureAirport && one.arrivalAirport === other.arrivalAirport;

/** The flight that a schedule change set in place of a booked one. */
function changeOf(flight: FlightDetail, segment: SegmentUIModel): SegmentUIModel | undefined {
  if (!segment.isWK()) return undefined;
  const onRoute = (legs: LegUIModel[]) => legs.flatMap(({ segments }) => segments).filter(isOnRoute(segment));
  const booked = onRoute(flight.bookedLegCollection);
  // A trip may fly a route more than once: a change belongs to the booked flight that is nearest to it.
  const bookedFor = (change: SegmentUIModel): SegmentUIModel | undefined => {
    const distance = (candidate: SegmentUIModel): number =>
      Math.abs(candidate.scheduledDepartureAt() - change.scheduledDepartureAt());
    return [...booked].sort((one, other) => distance(one) - distance(other))[0];
  };
  return onRoute(flight.oldBookedLegCollection).find(
    (change) => change.isSC() && bookedFor(change)?.segmentCode === segment.segmentCode,
  );
}

const movedBy = ({ departsAt, segment }: FlightTimes): number =>
  minutesBetween(segment.scheduledDepartureAt(), departsAt) || 0;

const isCancelled = ({ status }: SegmentUIModel): boolean => status === FLIGHT_STATUS.CANCELLED;

/** Fewer minutes than this between two flights are tight. */
const COMFORTABLE_CHANGE = 60;

const toMinute = (dateTime: string): string => dateTime.slice(0, 16).replace(' ', 'T');

const endOf = (airport: string, dateTime: string, booked: string): LegEnd => ({
  airport,
  dateTime,
  formerDateTime: toMinute(dateTime) === toMinute(booked) ? '' : booked,
});

const DAY = 24 * 60 * 60_000;

const daysBetween = (from: string, to: string): number =>
  (Date.parse(to.slice(0, 10)) - Date.parse(from.slice(0, 10))) / DAY || 0;

function stopsOf({ arrivesAt, segment }: FlightTimes, next?: FlightTimes): LegStop[] {
  const stops: LegStop[] = [];
  const { hiddenStop } = segment;
  if (hiddenStop) {
    stops.push({
      arrivalAirport: hiddenStop.airport,
      departureAirport: hiddenStop.airport,
      // Both times are of one clock, so any zone gives the same minutes.
      minutes: minutesBetween(momentAt(hiddenStop.arrivalDateTime), momentAt(hiddenStop.departureDateTime)),
      isHiddenStop: true,
      isAffected: false,
    });
  }
  if (next) {
    const minutes = minutesBetween(arrivesAt, next.departsAt);
    const booked = minutesBetween(segment.scheduledArrivalAt(), next.segment.scheduledDepartureAt());
    stops.push({
      arrivalAirport: segment.arrivalAirport,
      departureAirport: next.segment.departureAirport,
      minutes: Number.isNaN(minutes) ? segment.layoverDuration : minutes,
      isHiddenStop: false,
      isAffected:
        minutes < booked &&
        minutes < COMFORTABLE_CHANGE &&
        !isCancelled(segment) &&
        !isCancelled(next.segment),
    });
  }
  return stops;
}

/** What the status service says where it knows no gate. */
const NO_GATES: readonly string[] = ['N/A', 'GATE'];

function boardingOf(now: number, flights: readonly FlightTimes[]): BoardingPlace {
  const index = flights.findIndex(({ segment }) => segment.isBeforeDepartureDate(now));
  const flight = flights[index];
  if (!flight || isCancelled(flight.segment)) {
    return { airport: '', dateTime: '', terminal: '', gate: '', isRemote: false };
  }
  const next = flight.segment;
  const known = (...places: (string | undefined)[]): string =>
    places.find((place) => place && !NO_GATES.includes(place.toUpperCase())) ?? '';
  const gate = known(next.flightStatus?.boardingGate, next.boardingGate);
  const isRemote = REMOTES_GATES.includes(gate);
  return {
    airport: index > 0 ? next.departureAirport : '',
    dateTime: index > 0 ? flight.departure : '',
    terminal: known(next.flightStatus?.boardingTerminal, next.boardingTerminal, next.departureTerminal),
    gate: isRemote ? '' : gate,
    isRemote,
  };
}
