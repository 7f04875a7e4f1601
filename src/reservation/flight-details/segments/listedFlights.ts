import type { CopyId } from '@/core/copy/dictionary';
import { minutesBetween } from '@/core/dates/airportTime';
import { FLIGHT_STATUS, isIropsStatus } from '@/core/reservation/flightStatus';
import { connectionWarningOf } from '../../leg-card/legNotices';
import type { FlightDetail } from '../../model/FlightDetail';
import { LegUIModel } from '../../model/LegUIModel';
import type { LegFacts } from '../../model/legFacts';
import { legFactsOf } from '../../model/legFacts';
import type { SegmentInput } from '../../model/SegmentUIModel';
import { SegmentUIModel } from '../../model/SegmentUIModel';
import { flightStatusOf, tripStateOf } from '../../model/tripState';

/** Time zone of an airport; undefined for an unknown one. */
export type ZoneOf = (airport: string) => string | undefined;

/** What happens between a flight of the list and the next one. */
export interface Connection {
  arrivalAirport: string;
  departureAirport: string;
  /** 0 for a connection that can't be made. */
  minutes: number;
  /** The traveller takes another plane; else they stay on board. */
  isSwitchPlane: boolean;
  /** The next flight leaves from another airport. */
  isTransferLeg: boolean;
  /** One of the flights has moved so that the traveller has to look at the connection again. */
  hasAffectation: boolean;
  /** There may not be time enough for it, or there is none. */
  warning?: CopyId;
}

/** A flight, or the part of one before or after a hidden stop, with what is known of it now. */
export interface ListedFlight {
  segment: SegmentUIModel;
  facts: LegFacts;
  /** A `FLIGHT_STATUS` value; empty where there is nothing to say. */
  status: string;
  /** Minutes in the air; 0 when nobody knows. */
  duration: number;
  /** The duration is that of both parts together, because nobody knows the clock at the stop. */
  isTotalDuration?: boolean;
  /** Missing after the last flight, and where there is neither a time nor a warning to tell. */
  connection?: Connection;
}

interface Listing {
  now: number;
  /** The trip that the flights belong to; an empty one for flights that are not booked. */
  trip: FlightDetail;
  /** As `listSegments` gives them. */
  segments: readonly SegmentUIModel[];
  zoneOf: ZoneOf;
}

/** The flights of a leg in travel order, each time from its newest source. */
export function listedFlights({ trip, now, segments, zoneOf }: Listing): ListedFlight[] {
  const flights = segments.flatMap((segment) =>
    segment.isHiddenSegment ? partOfFlight(now, trip, segment, zoneOf) : wholeFlight(now, trip, segment),
  );
  const off = tripStateOf(now, trip)
    .legs.flatMap(({ facts }) => facts?.flights ?? [])
    .flatMap(({ isOff, segment }) => (isOff ? segment.segmentCode : []));
  return flights.map((listed, index) => {
    const { originalSegmentCode, segmentCode } = listed.segment;
    const each = off.includes(originalSegmentCode ?? segmentCode) ? withoutTraveller(listed) : listed;
    const next = flights[index + 1];
    const connection = next && connectionOf(now, each, next, flights[index - 1]);
    const hasNews = connection && (connection.minutes > 0 || connection.warning || connection.isTransferLeg);
    return hasNews ? { ...each, connection } : each;
  });
}

/** A flight that the traveller will not be on has no gate for them, and no word but what went wrong. */
function withoutTraveller({ facts, status, ...listed }: ListedFlight): ListedFlight {
  return {
    ...listed,
    status: isIropsStatus(status) || status === FLIGHT_STATUS.UNAVAILABLE ? status : '',
    facts: {
      ...facts,
      departure: { ...facts.departure, isOff: true },
      arrival: { ...facts.arrival, isOff: true },
      boarding: null,
    },
  };
}

const factsOf = (now: number, ...segments: SegmentUIModel[]) => legFactsOf(now, new LegUIModel({ segments }));

const hasMoved = ({ arrival, departure }: LegFacts): boolean =>
  departure.formerDateTime !== '' || arrival.formerDateTime !== '';

function wholeFlight(now: number, trip: FlightDetail, segment: SegmentUIModel): ListedFlight[] {
  const facts = factsOf(now, segment);
  if (!facts) return [];
  const duration = hasMoved(facts) ? facts.duration : segment.flightDuration || facts.duration;
  return [{ segment, facts, duration, status: flightStatusOf(now, trip, segment) }];
}

/**
 * The live times of a flight hold for its two ends. How late it reaches the stop on the way nobody says, so a part of
 * a moved flight has no time there.
 */
function partOfFlight(now: number, trip: FlightDetail, part: SegmentUIModel, zoneOf: ZoneOf): ListedFlight[] {
  const whole = trip.getSegmentBySegmentCode(part.originalSegmentCode);
  const live = whole?.flightStatus;
  const { isFirstHidden } = part;
  const zone = zoneOf(isFirstHidden ? part.arrivalAirport : part.departureAirport);
  const own: SegmentInput = isFirstHidden
    ? {
        arrivalAirportTimeZoneId: zone,
        arrivalTerminal: '',
        flightStatus: live && { ...live, arrivalAirport: undefined, estimatedArrivalTime: undefined },
      }
    : {
        departureAirportTimeZoneId: zone,
        departureTerminal: '',
        boardingGate: '',
        boardingTerminal: '',
        flightStatus: live && {
          arrivalAirport: live.arrivalAirport,
          estimatedArrivalTime: live.estimatedArrivalTime,
        },
      };
  const segment = new SegmentUIModel({ ...part, ...own, hiddenStop: null });
  const facts = factsOf(now, segment);
  if (!facts) return [];

  const stop = {
    ...(isFirstHidden ? facts.arrival : facts.departure),
    ...(hasMoved(facts) && { dateTime: '' }),
  };
  return [
    {
      segment,
      facts: { ...facts, ...(isFirstHidden ? { arrival: stop } : { departure: stop }) },
      status: whole ? flightStatusOf(now, trip, whole) : '',
      ...(zone
        ? { duration: minutesBetween(segment.scheduledDepartureAt(), segment.scheduledArrivalAt()) || 0 }
        : { duration: isFirstHidden ? 0 : part.flightDuration, isTotalDuration: true }),
    },
  ];
}

/** No other flight has taken its place. */
const isBooked = ({ segment }: ListedFlight): boolean =>
  segment.bookedCodes.includes(segment.originalSegmentCode ?? segment.segmentCode);

function connectionOf(
  now: number,
  here: ListedFlight,
  next: ListedFlight,
  before?: ListedFlight,
): Connection {
  const { isHiddenStop, layoverDuration } = here.segment;
  const { departureAirport } = next.segment;
  // A flight that was diverted may have landed where the next one leaves.
  const isThere = here.facts.arrival.airport === departureAirport;
  const arrivalAirport = isThere ? departureAirport : here.segment.arrivalAirport;
  const airports = { arrivalAirport, departureAirport };
  if (isHiddenStop) {
    return {
      ...airports,
      minutes: layoverDuration,
      isSwitchPlane: false,
      isTransferLeg: false,
      hasAffectation: false,
    };
  }
  // Who was taken here from elsewhere has the connection of the flight before.
  const way = [before, here, next].flatMap((each) => each?.segment ?? []);
  const stop = factsOf(now, ...way)?.stops[way.length - 2];
  const left = stop?.minutes ?? null;
  const warning = stop && connectionWarningOf(stop);
  const isSwitchPlane = stop?.isSwitchPlane ?? true;
  const isAsBooked =
    !here.facts.arrival.formerDateTime &&
    !next.facts.departure.formerDateTime &&
    isBooked(here) &&
    isBooked(next);
  return {
    ...airports,
    minutes: left === null ? 0 : (isAsBooked && layoverDuration) || left,
    isSwitchPlane,
    isTransferLeg: arrivalAirport !== departureAirport,
    // Who stays on board waits with the plane.
    hasAffectation: isSwitchPlane && (next.facts.movedBy !== 0 || warning !== undefined),
    warning,
  };
}
