import { daysBetween, minutesBetween, withoutOffset } from '@/core/dates/airportTime';
import { REMOTES_GATES } from '@/core/reservation/flightStatus';
import { minutesAtStop } from './hiddenStops';
import type { LegUIModel } from './LegUIModel';
import { flightNumberOf } from './LegUIModel';
import type { SegmentUIModel } from './SegmentUIModel';

/** Start or end of a leg, with the clock of its airport. */
export interface LegEnd {
  airport: string;
  /** As it is expected now. */
  dateTime: string;
  /** As it was booked, where that was another time; else empty. */
  formerDateTime: string;
  /** The traveller will not be there at that time. */
  isOff: boolean;
}

/** What lies between two flights of a leg, or between two parts of one flight. */
export interface LegStop {
  arrivalAirport: string;
  departureAirport: string;
  /** Null for a connection that can't be made: one of its flights is cancelled, or the second leaves too soon. */
  minutes: number | null;
  /** The traveller takes another plane; else they stay on board. */
  isSwitchPlane: boolean;
  /** The plane that the traveller stays in goes on at another time than the booked one. */
  isRetimed: boolean;
  /** A moved flight has taken so much of the time between the two that the traveller may miss the second. */
  isAffected: boolean;
}

/** One of the flights that the traveller takes, with its times as they are expected now. */
export interface LegFlight {
  segment: SegmentUIModel;
  departure: string;
  arrival: string;
  /** What its times are held against. */
  planned: { departure: string; arrival: string };
  /** Minutes by which it leaves later than that; negative is earlier. */
  movedBy: number;
  /** Where it lands, which a flight may have to do elsewhere. */
  arrivalAirport: string;
  /** Minutes from departure to arrival. */
  duration: number;
  /** Minutes to the next flight; null after the last, and where that connection can't be made. */
  layover: number | null;
  /** The traveller will not be on it: it is cancelled, out of their reach, or given up. */
  isOff: boolean;
  /** The traveller has taken it, or is in the air. */
  isFlown: boolean;
}

/** What the reservation knows of a flight beyond its times. */
export interface Ticket {
  /** The coupon says that it was flown. */
  isUsed: (flight: SegmentUIModel) => boolean;
  /** The traveller was refused for it, or has got the money back. */
  isGivenUp: (flight: SegmentUIModel) => boolean;
}

const NO_TICKET: Ticket = { isUsed: () => false, isGivenUp: () => false };

/** Where the traveller boards next. */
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
  /** Minutes from start to end; 0 where the flights no longer join up. */
  duration: number;
  flights: LegFlight[];
  stops: LegStop[];
  /** "ZQ 47, ZQ 229" */
  flightNumbers: string;
  /** Null when no flight is left that the traveller can take. */
  boarding: BoardingPlace | null;
  /**
   * Minutes by which the flight that the traveller takes next leaves later, or else the first one that has moved;
   * negative is earlier, 0 when none has.
   */
  movedBy: number;
  /** A flight after the first one has another time than the booked one, and is still to leave. */
  hasMovedConnection: boolean;
  /** The airline has set another time than the booked one for the start. */
  hasNewSchedule: boolean;
  /** The flight that leaves next is not the one that was booked. */
  hasNewFlight: boolean;
  /** The airline has set another way than the booked one. */
  hasNewRoute: boolean;
}

/**
 * The times and places of a leg, each from its newest source: the live status, a schedule change, the booking. Screens
 * get them from `tripStateOf`, which also knows the tickets.
 */
export function legFactsOf(now: number, leg: LegUIModel, ticket = NO_TICKET): LegFacts | null {
  const flights = flightsOf(now, leg.getFlights(), ticket);
  const [first, last] = [flights[0], flights.at(-1)];
  if (!first || !last) return null;
  const next = flights.find(({ segment }) => !segment.hasArrived(now));
  const toLeave = flights.find(({ segment }) => segment.isBeforeDepartureDate(now));
  const isJoined = flights.slice(0, -1).every(({ layover }) => layover !== null);
  const duration =
    minutesBetween(first.segment.departsAt(), last.segment.arrivesAt()) || leg.totalFlightDuration;
  return {
    ...endsOf(first, last),
    daysLater: daysBetween(first.departure, last.arrival),
    duration: isJoined ? duration : 0,
    flights,
    stops: flights.flatMap((each, index) => stopsOf(now, each, flights[index + 1])),
    flightNumbers: flightNumbersOf(flights.map(({ segment }) => segment)),
    boarding: boardingOf(now, flights),
    movedBy: [next ?? first, ...flights].find(({ movedBy }) => movedBy !== 0)?.movedBy ?? 0,
    hasMovedConnection: flights
      .slice(1)
      .some((each, index) => !flights[index]?.segment.isContinuedBy(each.segment) && isRetimed(now, each)),
    hasNewSchedule: isRescheduled(first.segment),
    hasNewFlight: toLeave !== undefined && !toLeave.isOff && isOther(toLeave.segment),
    hasNewRoute: leg.segments.some((segment) => segment.isRerouted()),
  };
}

/** The flights in travel order. Whatever asks which of them are flown, to be flown or lost reads it here. */
export function flightsOf(
  now: number,
  segments: readonly SegmentUIModel[],
  { isGivenUp, isUsed }: Ticket,
): LegFlight[] {
  const flights: LegFlight[] = [];
  for (const [index, segment] of segments.entries()) {
    const { arrivalDateTime, departureDateTime } = segment.replacedBy?.[0] ?? segment;
    // A flight that was late before it was cancelled leaves at no new time.
    const isCancelled = segment.isCancelled();
    const live = isCancelled ? null : segment.flightStatus;
    const departure = withoutOffset(live?.estimatedDepartureTime || departureDateTime);
    const arrival = withoutOffset(live?.estimatedArrivalTime || arrivalDateTime);
    const before = flights.at(-1);
    const isOutOfReach = before !== undefined && (before.isOff || before.layover === null);
    const isUsedUp = isUsed(segment);
    const isOff = !isUsedUp && (isOutOfReach || isCancelled || isGivenUp(segment));
    flights.push({
      segment,
      departure,
      arrival,
      planned: isCancelled ? { departure, arrival } : segment.getPlan(now),
      movedBy: segment.minutesMoved(now),
      arrivalAirport: isCancelled ? segment.arrivalAirport : segment.getLandingAirport(),
      duration: minutesBetween(segment.departsAt(), segment.arrivesAt()) || segment.flightDuration,
      layover: layoverOf(segment, segments[index + 1], segments[index - 1]),
      isOff,
      isFlown: isUsedUp || (!isOff && !segment.isBeforeDepartureDate(now)),
    });
  }
  return flights;
}

function layoverOf(segment: SegmentUIModel, next?: SegmentUIModel, before?: SegmentUIModel): number | null {
  if (!next || segment.isCancelled() || next.isCancelled() || segment.misses(next, before)) return null;
  const minutes = minutesBetween(segment.arrivesAt(), next.departsAt());
  return minutes > 0 ? minutes : segment.layoverDuration;
}

/** The numbers as they stand on the boards, each with its carrier. */
export const flightNumbersOf = (segments: readonly SegmentUIModel[]): string =>
  segments
    .map(({ operatingCarrier, operatingFlightCode }) =>
      `${operatingCarrier} ${flightNumberOf(operatingFlightCode)}`.trim(),
    )
    .filter(Boolean)
    .join(', ');

/** Another flight than the booked one: it says so by its code. */
const isOther = ({ bookedCodes, segmentCode }: SegmentUIModel): boolean => !bookedCodes.includes(segmentCode);

/** The schedule has the flight, or the one in its place, leave or land at another time than it was booked for. */
function isRescheduled(segment: SegmentUIModel): boolean {
  const { arrivalDateTime, departureDateTime } = segment.replacedBy?.[0] ?? segment;
  const { arrival, departure } = segment.bookedTimes;
  return departureDateTime !== departure || arrivalDateTime !== arrival;
}

const isRetimed = (now: number, { isOff, movedBy, segment }: LegFlight): boolean =>
  !isOff && (movedBy !== 0 || isRescheduled(segment)) && segment.isBeforeDepartureDate(now);

/** Fewer minutes than this between two flights are tight. */
const COMFORTABLE_CHANGE = 60;

const toMinute = (dateTime: string): string => dateTime.slice(0, 16).replace(' ', 'T');

const endOf = (airport: string, dateTime: string, planned: string, isOff: boolean): LegEnd => ({
  airport,
  dateTime,
  formerDateTime: toMinute(dateTime) === toMinute(planned) ? '' : planned,
  isOff,
});

/** Start and end of a flight, or of a way from one to another. */
export const endsOf = (first: LegFlight, last = first): Pick<LegFacts, 'arrival' | 'departure'> => ({
  departure: endOf(first.segment.departureAirport, first.departure, first.planned.departure, first.isOff),
  arrival: endOf(last.arrivalAirport, last.arrival, last.planned.arrival, last.isOff),
});

function stopsOf(now: number, { arrivalAirport, layover, segment }: LegFlight, next?: LegFlight): LegStop[] {
  const stops: LegStop[] = [];
  const { hiddenStop } = segment;
  if (hiddenStop) {
    stops.push({
      arrivalAirport: hiddenStop.airport,
      departureAirport: hiddenStop.airport,
      minutes: minutesAtStop(hiddenStop),
      isSwitchPlane: false,
      isRetimed: false,
      isAffected: false,
    });
  }
  if (next) {
    const booked = segment.bookedMinutesTo(next.segment);
    const isSwitchPlane = !segment.isContinuedBy(next.segment);
    stops.push({
      arrivalAirport,
      departureAirport: next.segment.departureAirport,
      minutes: layover,
      isSwitchPlane,
      isRetimed: !isSwitchPlane && isRetimed(now, next),
      isAffected:
        !next.isFlown &&
        (layover === null
          ? !segment.isCancelled() && !next.segment.isCancelled()
          : isSwitchPlane && layover < booked && layover < COMFORTABLE_CHANGE),
    });
  }
  return stops;
}

/** What the status service says where it knows no gate. */
const NO_GATES: readonly string[] = ['N/A', 'GATE', '---'];

/** The first of these gates or terminals that is one; empty when none is known. */
export const knownPlace = (...places: (string | undefined)[]): string =>
  places.find((place) => place && !NO_GATES.includes(String(place).toUpperCase())) ?? '';

/** When the traveller leaves next: the date that stands for the leg, also once a part of it is flown. */
export const nextDepartureOf = ({ boarding, departure }: Pick<LegFacts, 'boarding' | 'departure'>): string =>
  boarding?.dateTime || departure.dateTime;

function boardingOf(now: number, flights: readonly LegFlight[]): BoardingPlace | null {
  const index = flights.findIndex(({ segment }) => segment.isBeforeDepartureDate(now));
  const flight = flights[index];
  if (!flight || flight.isOff) return null;
  return {
    airport: index > 0 ? flight.segment.departureAirport : '',
    dateTime: index > 0 ? flight.departure : '',
    ...gateOf(flight.segment),
  };
}

/**
 * Where a flight boards; `printed` is what a boarding pass says, which counts where nothing else is known. A live status
 * that could not be had anew for long gives way to what the reservation has said since.
 */
export function gateOf(segment: SegmentUIModel, printed: { gate?: string; terminal?: string } = {}) {
  const { departureTerminal, flightStatus } = segment;
  const sources = segment.hasOldStatus() ? [segment, flightStatus] : [flightStatus, segment];
  const gate = knownPlace(...sources.map((source) => source?.boardingGate), printed.gate);
  const isRemote = REMOTES_GATES.includes(gate);
  return {
    terminal: knownPlace(
      ...sources.map((source) => source?.boardingTerminal),
      departureTerminal,
      printed.terminal,
    ),
    gate: isRemote ? '' : gate,
    isRemote,
  };
}
