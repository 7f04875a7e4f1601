/*
 * Asks for the state of the flights of one leg, after turning each segment of the reservation into
 * one or two flights. `flightDetailsTransformer` picks the segments by leg code, and `flightsOf`
 * decides what becomes of a hidden stop: two flights, one flight that leaves from the stop, or one
 * that ignores it. The service posts the resulting body and stamps the answer.
 */
import { formatDateToQueryString } from '@/core/dates/requestDates';
import { service } from '@/core/requests/service';
import { anAnswer, aRecord, aText, someOf } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { FlightDetailsRecord } from '../models/FlightDetails';
import type { CheckinInput } from './checkinRequest';
import { checkinPost, stamped } from './checkinRequest';

interface AskedFlight {
  departureAirport: string;
  departureDate: string;
  fareFamily?: string;
  operatingCarrier: string;
  operatingFlightCode: string;
  segmentCode: string;
  segmentRegion?: string;
}

export interface FlightDetailsBody {
  bookedLegCollection: AskedFlight[];
  lastName: string;
  reservationCode: string;
}

/** Check-in knows these flights by the stop that they make. */
const KNOWN_BY_STOP: readonly string[] = ['0058', '0090', '1058'];

function flightsOf(segment: SegmentUIModel, withHiddenStops: boolean): AskedFlight[] {
  const { departureAirport, departureDateTime, fareFamily, hiddenStop, segmentCode, segmentRegion } = segment;
  // Four digits are needed for the comparison with `KNOWN_BY_STOP`: "58" becomes "0058" and
  // matches, while a code of four or more characters stays as it is.
  const operatingFlightCode = segment.operatingFlightCode.padStart(4, '0');
  const flight = (airport: string, dateTime: string, code: string): AskedFlight => ({
    departureAirport: airport,
    departureDate: formatDateToQueryString(dateTime),
    operatingCarrier: segment.operatingCarrier,
    operatingFlightCode,
    segmentCode: code,
  });
  // A segment from A to C with a stop at B becomes a flight from A under `departureSegment` and
  // one from B under `arrivalSegment`. Neither has a `fareFamily` or `segmentRegion`, so both
  // fields are optional in `AskedFlight`.
  if (hiddenStop && withHiddenStops) {
    return [
      flight(departureAirport, departureDateTime, hiddenStop.departureSegment),
      flight(hiddenStop.airport, hiddenStop.departureDateTime, hiddenStop.arrivalSegment),
    ];
  }
  // A segment with a hidden stop gets here only when the caller has turned splitting off. Flight
  // "90" is then asked for with the airport and time of its stop, yet under the code of the whole
  // segment. Other flights, and stops with a blank airport or time, fall back to the segment's own
  // departure.
  const stop = KNOWN_BY_STOP.includes(operatingFlightCode) ? hiddenStop : null;
  const whole = flight(
    stop?.airport || departureAirport,
    stop?.departureDateTime || departureDateTime,
    segmentCode,
  );
  return [{ ...whole, fareFamily, segmentRegion }];
}

export const flightDetailsTransformer = (
  trip: FlightDetail,
  legCode: string,
  withHiddenStops = true,
): FlightDetailsBody => ({
  bookedLegCollection: trip.getSegmentsByLegCode(legCode).flatMap((each) => flightsOf(each, withHiddenStops)),
  lastName: trip.lastName,
  reservationCode: trip.reservationCode,
});

/** The check-in status, gate and seat counts of the flights of a leg. */
export const fetchFLightDetails = service<CheckinInput<FlightDetailsBody>, object, FlightDetailsRecord>({
  ...checkinPost,
  name: 'getFlightDetails',
  path: 'rb/flightDetails/getFlightDetails',
  expects: anAnswer({ bookedLegCollection: someOf(aRecord({ segmentCode: aText })) }, ['warnings']),
  answer: stamped,
});
