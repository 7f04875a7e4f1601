/*
 * Turns the traveller's trips into the flight records that the tracker works with. Refunded trips
 * and a trip's denied leg are left out, and the flights of the remaining legs are flattened into
 * one list. Each flight is then merged from its booked segment, its live status and the facts
 * worked out for the trip, and marked when it carries news. The current moment is passed through,
 * because both the legs and the status depend on it.
 */
import { withOffset } from '@/core/dates/airportTime';
import { FLIGHT_STATUS, REMOTES_GATES } from '@/core/reservation/flightStatus';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegFlight } from '@/reservation/model/legFacts';
import { gateOf } from '@/reservation/model/legFacts';
import { flightStatusOf, tripStateOf } from '@/reservation/model/tripState';
import { MY_TRIPS } from '../store/watchList';
import type { FlightStatusRecord } from './flightRecords';
import { flightSegmentToFlightStatusTransformer } from './flightRecords';

interface TripFlight {
  flight: FlightStatusRecord;
  /** The trip knows more than a plan: it holds a live status, or the flight is cancelled. */
  hasNews: boolean;
}

/**
 * Builds one record in layers, where a later layer overwrites an earlier one.
 */
function asTold(now: number, trip: FlightDetail, flight: LegFlight): TripFlight {
  const { arrival, arrivalAirport, departure, movedBy, planned, segment } = flight;
  const { arrivalAirportTimeZoneId, departureAirportTimeZoneId } = segment;
  const { gate, isRemote, terminal } = gateOf(segment);
  // Used when flightStatusOf gives no status: before the departure date the flight counts as
  // scheduled, whatever a live status says.
  const untold = segment.isBeforeDepartureDate(now) ? FLIGHT_STATUS.SCHEDULED : segment.flightStatus?.status;
  // The order of the spreads matters: the segment gives the base, the live status covers it (null
  // adds no fields), and the trip's own times, gate and code come last so that a live status
  // cannot replace them.
  return {
    hasNews: segment.flightStatus !== null || segment.isCancelled(),
    flight: {
      ...flightSegmentToFlightStatusTransformer(segment, MY_TRIPS),
      ...(segment.flightStatus as Partial<FlightStatusRecord> | null),
      arrivalAirport,
      departureDifferenceInMinutes: movedBy,
      estimatedDepartureTime: withOffset(departure, departureAirportTimeZoneId),
      estimatedArrivalTime: withOffset(arrival, arrivalAirportTimeZoneId),
      originalDepartureTime: withOffset(planned.departure, departureAirportTimeZoneId),
      originalArrivalTime: withOffset(planned.arrival, arrivalAirportTimeZoneId),
      boardingGate: isRemote ? REMOTES_GATES[0] : gate,
      boardingTerminal: terminal,
      segmentCode: segment.segmentCode,
      status: flightStatusOf(now, trip, segment) || untold || '',
    },
  };
}

/** The flights that the traveller takes, with the status and the times that their trips show. */
export const flightsOfTrips = (now: number, trips: readonly FlightDetail[]): TripFlight[] =>
  trips
    .filter(({ isRefunded }) => !isRefunded)
    .flatMap((trip) =>
      tripStateOf(now, trip)
        .legs.filter(({ leg }) => leg !== trip.getLegDenied())
        .flatMap(({ facts }) => facts?.flights ?? [])
        .map((flight) => asTold(now, trip, flight)),
    );
