/*
 * Builds the live status query for one flight from what the caller shows and what the reservation
 * holds. The caller's segment is matched to the booking by its code, and the two are then merged
 * with the names and codes of the trip and the leg.
 */
import { formatDateToQueryString } from '@/core/dates/requestDates';
import type { FlightDetail } from '../../model/FlightDetail';
import { FlightDetailsHelper } from '../../model/FlightDetailsHelper';
import type { LegUIModel } from '../../model/LegUIModel';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import type { FlightStatusQuery } from '../../services/flightStats';

/**
 * The question for the live status of one booked flight; null when the trip doesn't hold it. With `isHiddenSegment`
 * the part of a flight before or after a hidden stop is found, too.
 */
export function getFlightStatusQueryParams(
  flight?: FlightDetail | null,
  segment?: Pick<
    SegmentUIModel,
    'departureAirport' | 'departureDateTime' | 'operatingCarrier' | 'operatingFlightCode' | 'segmentCode'
  > | null,
  leg?: Pick<LegUIModel, 'legCode' | 'legEntity'> | null,
  isHiddenSegment = false,
): FlightStatusQuery | null {
  // An empty code counts as missing too, so no query is built from half a key.
  if (!flight || !segment?.segmentCode || !leg?.legCode) return null;
  const booked = isHiddenSegment
    ? new FlightDetailsHelper(flight).getSegmentBySegmentCode(segment.segmentCode)
    : flight.getSegmentBySegmentCode(segment.segmentCode);
  if (!booked) return null;
  // Carrier, flight code and departure come from the caller's segment; arrival, time zone and fare
  // family from the booked one.
  return {
    airlineCode: segment.operatingCarrier,
    arrivalAirport: booked.arrivalAirport,
    departureAirport: segment.departureAirport,
    departureAirportTimeZoneId: booked.departureAirportTimeZoneId,
    departureDate: formatDateToQueryString(segment.departureDateTime),
    fareFamily: booked.fareFamily,
    flight: segment.operatingFlightCode,
    isHiddenSegment: false,
    lastName: flight.lastName,
    legCode: leg.legCode,
    legEntity: leg.legEntity,
    operatingCarrier: segment.operatingCarrier,
    reservationCode: flight.reservationCode,
    segmentCode: segment.segmentCode,
    transactionId: flight.transactionId,
  };
}
