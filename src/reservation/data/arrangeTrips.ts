import { momentAt } from '@/core/dates/airportTime';
import { errorText } from '@/telemetry/requests/attributes';
import type { FlightDetail } from '../model/FlightDetail';
import type { DisruptionSwitches } from '../model/ReservationModel';
import type { ReservationRecord } from '../model/record';
import { getFlightStatus } from './reservationCache';
import { tripFrom } from './tripFrom';

/** The reservations that the app holds, as the trip list last collected them. */
export interface CollectedFlights {
  flights: ReservationRecord[];
  lastUpdate: Date;
}

/** Answers to the questions by which trips are ordered, asked once for each trip. */
interface Place {
  trip: FlightDetail;
  isOnHold: boolean;
  isCancelled: boolean;
  departsAt: number;
}

const last = Number.POSITIVE_INFINITY;

function placeOf(now: number, trip: FlightDetail): Place {
  const next = trip.getNextDepartureDate(now);
  return {
    trip,
    isOnHold: trip.isOnHold(),
    // Once the money is back there is nothing left to settle.
    isCancelled: trip.isCanceledReservation(now) && !trip.isRefunded,
    departsAt: next ? momentAt(next.departureDateTime, next.departureAirportTimeZoneId) : last,
  };
}

/**
 * What has to be paid comes first, then what was cancelled, then the rest as they depart, and last what was refunded:
 * who got the money back may have bought another flight for the same day.
 */
function compare(one: Place, other: Place): number {
  if (one.isOnHold !== other.isOnHold) return one.isOnHold ? -1 : 1;
  if (one.isOnHold) return one.trip.ticketTimeLimit - other.trip.ticketTimeLimit;
  if (one.isCancelled !== other.isCancelled) return one.isCancelled ? -1 : 1;
  if (one.trip.isRefunded !== other.trip.isRefunded) return one.trip.isRefunded ? 1 : -1;
  return one.departsAt === other.departsAt ? 0 : one.departsAt - other.departsAt;
}

interface ArrangedTrips {
  allFlights: FlightDetail[];
  /** What kept a trip from its place or from the list; empty when all went well. */
  failure: string;
}

/**
 * The trip list: one model for each reservation code, in order. A trip whose departure nobody knows stands last, and
 * one that can't be built at all is left out; the others never suffer for it.
 */
export function arrangeTrips(
  now: number,
  collected: CollectedFlights | ReservationRecord[] | undefined,
  switches: DisruptionSwitches,
): ArrangedTrips {
  const records = Array.isArray(collected) ? collected : (collected?.flights ?? []);
  const places = new Map<string, Place>();
  const failures: string[] = [];
  for (const record of records) {
    const code = record?.reservationCode;
    try {
      const place = placeOf(now, tripFrom(record, switches, getFlightStatus(code)));
      if (place.departsAt === last) failures.push(`${code}: no next departure`);
      places.set(code, place);
    } catch (error) {
      failures.push(`${code}: ${errorText(error)}`);
    }
  }
  return {
    allFlights: [...places.values()].sort(compare).map(({ trip }) => trip),
    failure: failures.join('; '),
  };
}
