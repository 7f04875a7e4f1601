/*
 * Defines the flight record that the tracker works with and fills it from two sources. Answers of
 * the status service are cut down to a fixed list of fields and stamped with the time; segments of
 * a booked trip become a UI model directly, with blanks for what a booking cannot tell.
 */
import { withOffset } from '@/core/dates/airportTime';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { FlightStatusFields } from '@/reservation/data/status/FlightTrackerUIModel';
import { FlightTrackerUIModel } from '@/reservation/data/status/FlightTrackerUIModel';
import type { SegmentRecord } from '@/reservation/model/record';

/** A flight as the status service told of it, and when; what the service left out is missing here too. */
export type FlightStatusRecord = Partial<FlightStatusFields> & { segmentCode: string };

/**
 * `satisfies` rejects a name that is not a status field but does not notice a missing one. A new
 * field has to be added here too, or `flightStatsTransform` drops it.
 */
const FIELDS = [
  'aircraftPreviousFlightLeg',
  'aircraftType',
  'arrivalAirport',
  'arrivalDifferenceInMinutes',
  'arrivalGate',
  'arrivalTerminal',
  'boardingGate',
  'boardingTerminal',
  'boardingTime',
  'departureAirport',
  'departureDifferenceInMinutes',
  'estimatedArrivalTime',
  'estimatedDepartureTime',
  'flightDurationInMinutes',
  'inGate',
  'marketingCarrier',
  'marketingFlightCode',
  'operatingCarrier',
  'operatingFlightCode',
  'originalArrivalTime',
  'originalDepartureTime',
  'outGate',
  'remainingTimeToBoard',
  'segmentCode',
  'status',
  'tailNumber',
  'totalFlightTimeInMinutes',
] as const satisfies (keyof FlightStatusFields)[];

/**
 * The test with `in` keeps absent fields absent instead of setting them to undefined.
 * `segmentCode` is repeated because `Object.fromEntries` loses its type. `lastUpdated` is the
 * device's clock at this moment, and `useLiveFlight` judges the record's age by it.
 */
export const flightStatsTransform = (items: readonly FlightStatusRecord[] = []): FlightStatusRecord[] =>
  items.map((item) => ({
    ...Object.fromEntries(FIELDS.filter((name) => name in item).map((name) => [name, item[name]])),
    segmentCode: item.segmentCode,
    lastUpdated: new Date().toISOString(),
  }));

/**
 * The flight status is taken out and declared anew, so that it may be null or hold only some of
 * its fields.
 */
export type BookedSegment = Partial<Omit<SegmentRecord, 'segmentFlightStatus'>> & {
  segmentFlightStatus?: { departureDifferenceInMinutes?: number; status?: string } | null;
};

/**
 * A function, so that `inGate` and `outGate` do not share one object.
 */
const noGateEvent = () => ({ accuracy: '', dateTimeLocal: '', dateTimeUtc: '', sourceType: '' });

/** A flight of a trip, before the status service has said anything of it. */
export function flightSegmentToFlightStatusTransformer(
  segment: BookedSegment,
  flow: string,
): FlightTrackerUIModel {
  // A booking has one time for each end, so it fills both the original and the estimated time, and
  // no delay shows between them.
  const departure = withOffset(segment.departureDateTime ?? '', segment.departureAirportTimeZoneId);
  const arrival = withOffset(segment.arrivalDateTime ?? '', segment.arrivalAirportTimeZoneId);
  // An empty status counts as missing too and becomes `UNKNOWN`.
  return new FlightTrackerUIModel({
    aircraftPreviousFlightLeg: {
      operatingCarrier: '',
      operatingFlightCode: '',
      scheduledArrival: { local: '', utc: '' },
    },
    aircraftType: segment.aircraftType,
    arrivalAirport: segment.arrivalAirport,
    arrivalTerminal: segment.arrivalTerminal,
    boardingTerminal: segment.departureTerminal,
    departureAirport: segment.departureAirport,
    departureDifferenceInMinutes: segment.segmentFlightStatus?.departureDifferenceInMinutes,
    estimatedArrivalTime: arrival,
    estimatedDepartureTime: departure,
    flow,
    inGate: noGateEvent(),
    marketingCarrier: segment.marketingCarrier,
    marketingFlightCode: segment.marketingFlightCode,
    operatingCarrier: segment.operatingCarrier,
    operatingFlightCode: segment.operatingFlightCode,
    originalArrivalTime: arrival,
    originalDepartureTime: departure,
    outGate: noGateEvent(),
    segmentCode: segment.segmentCode,
    status: segment.segmentFlightStatus?.status || FLIGHT_STATUS.UNKNOWN,
  });
}
