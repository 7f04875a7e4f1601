import { FLIGHT_STATUS, REMOTES_GATES } from '@/core/reservation/flightStatus';
import { minutesBetween, withOffset } from '@/reservation/model/airportTime';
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

function asTold(now: number, trip: FlightDetail, { arrival, departure, segment }: LegFlight): TripFlight {
  // A schedule change may have put the traveller on another flight, which is not late for that.
  const [change] = segment.replacedBy ?? [];
  const own = change && change.operatingFlightCode !== segment.operatingFlightCode ? change : segment;
  const { gate, isRemote, terminal } = gateOf(own);
  const planned = flightSegmentToFlightStatusTransformer(own, MY_TRIPS);
  return {
    hasNews: own.flightStatus !== null || own.isCancelled(),
    flight: {
      ...planned,
      departureDifferenceInMinutes: minutesBetween(own.scheduledDepartureAt(), own.departsAt()) || 0,
      estimatedDepartureTime: withOffset(departure, own.departureAirportTimeZoneId),
      estimatedArrivalTime: withOffset(arrival, own.arrivalAirportTimeZoneId),
      ...(own.flightStatus as Partial<FlightStatusRecord> | null),
      boardingGate: isRemote ? REMOTES_GATES[0] : gate,
      boardingTerminal: terminal,
      segmentCode: own.segmentCode,
      status: flightStatusOf(now, trip, own) || FLIGHT_STATUS.SCHEDULED,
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
