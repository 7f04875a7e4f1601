import { BASEURL } from '@/core/config/urls';
import { minutesBetween, momentAt } from '@/core/dates/airportTime';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import {
  aCode,
  aNumber,
  aRecordWhere,
  aRecordWithAny,
  aText,
  aTime,
  isAnswerAbout,
  isGarbled,
  someOf,
} from '@/core/validation/expected';
import { recordsOf } from '@/core/validation/recordModel';
import type { RequestEvent } from '@/telemetry/requests/recordRequest';
import type { FlightStatusEntry } from '../model/record';

/** One flight whose live status is asked for, and for which trip. */
export interface FlightStatusQuery {
  airlineCode: string;
  arrivalAirport: string;
  departureAirport: string;
  departureAirportTimeZoneId: string;
  /** "YYYY-MM-DD", by the clock of the departure airport. */
  departureDate: string;
  fareFamily: string;
  flight: string;
  isHiddenSegment: boolean;
  lastName: string;
  legCode: string;
  legEntity: string;
  operatingCarrier: string;
  reservationCode: string;
  segmentCode: string;
  transactionId: string;
}

interface FlightStatusAnswer {
  flightStatusCollection?: FlightStatusEntry[];
}

/** The service has names of its own for what a reservation calls its airports and their zone. */
const parametersOf = (query: FlightStatusQuery) => ({
  airlineCode: query.airlineCode,
  departureDate: query.departureDate,
  destination: query.arrivalAirport,
  fareFamily: query.fareFamily,
  flight: query.flight,
  legEntity: query.legEntity,
  origin: query.departureAirport,
  timeZoneId: query.departureAirportTimeZoneId,
});

const REPORTED_TIMES = [
  'departureDifferenceInMinutes',
  'estimatedArrivalTime',
  'estimatedDepartureTime',
  'originalArrivalTime',
  'originalDepartureTime',
] as const;

/** What monitoring learns of an answer; anything missing, empty or zero reads "-". */
export function flightStatusAttributes(
  query: FlightStatusQuery,
  answer?: FlightStatusAnswer,
): Record<string, string> {
  const flights = answer?.flightStatusCollection ?? [];
  const entry: FlightStatusEntry = flights[0] ?? {};
  const minutesInTheAir = minutesBetween(
    momentAt(entry.estimatedDepartureTime),
    momentAt(entry.estimatedArrivalTime),
  );
  const attributes: Record<string, unknown> = {
    ...parametersOf(query),
    ...Object.fromEntries(REPORTED_TIMES.map((name) => [name, entry[name]])),
    statusFlightStatus: entry.status,
  };
  return {
    ...Object.fromEntries(
      Object.entries(attributes).map(([name, value]) => [name, value ? String(value) : '-']),
    ),
    isItineraryOk: String(minutesInTheAir >= 1),
    resultFlights: String(flights.length),
  };
}

/** Monitoring hears of every request, answered or not. */
const sendData: RequestEvent<FlightStatusQuery> = {
  recorder: 'tripHub',
  names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
  transactionId: ({ transactionId }) => transactionId,
  customAttributes: (query, { body }) =>
    flightStatusAttributes(query, body as FlightStatusAnswer | undefined),
};

/** What a flight's status may tell. None of it is always there, and the tracker's own fields pass as they came. */
export const flightStatusFields = {
  segmentCode: aText,
  status: aText,
  departureDifferenceInMinutes: aNumber,
  estimatedDepartureTime: aTime,
  estimatedArrivalTime: aTime,
  originalDepartureTime: aTime,
  originalArrivalTime: aTime,
  boardingGate: aCode,
  boardingTerminal: aCode,
  boardingTime: aTime,
  departureAirport: aText,
  arrivalAirport: aText,
  operatingCarrier: aText,
  operatingFlightCode: aCode,
};

const NAMES = Object.keys(flightStatusFields);

/** Of some flights, or of none at all, nothing may be told, but nothing that makes no sense. */
export const tellsOfFlights = (body: { flightStatusCollection?: unknown }): boolean =>
  isAnswerAbout(body, ['flightStatusCollection']) &&
  !recordsOf(body.flightStatusCollection).some((entry) => isGarbled(entry, NAMES));

/** Asks for the live status of one flight; nothing when the service doesn't know it. */
export const fetchFlightStatus = service<
  FlightStatusQuery,
  Required<FlightStatusAnswer>,
  FlightStatusEntry | undefined
>({
  name: 'flightStatusNew',
  family: BASEURL.CHECKIN,
  method: 'GET',
  path: 'rc/flightstatus/v1/flightstats',
  query: parametersOf,
  headers: ({ transactionId }) => ({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    channel: 'app',
    flow: 'CHECKIN',
    'x-transaction-id': transactionId,
  }),
  expects: aRecordWhere(tellsOfFlights, {
    flightStatusCollection: someOf(aRecordWithAny(flightStatusFields)),
  }),
  answer: ({ flightStatusCollection: flights }, _reply, { segmentCode }) =>
    flights.find((entry) => entry.segmentCode === segmentCode) ?? flights[0],
  event: sendData,
});
