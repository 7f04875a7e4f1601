import type { CopyOptions } from '@/core/copy/translate';
import { dateWithin, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import type { DisruptedSegment } from '../rules/disclaimerProps';

/** What "IROPS_RECOGNITION_DISCLAIMER_TWO" says of a flight that leaves at another time. */
export const movedFlight = (segment: DisruptedSegment): CopyOptions => ({
  date: dateWithin(segment.departureDateTime) || '--',
  departureTime: timeFormatReravoZoz(segment.departureDateTime) || '--',
  flightDeparture: segment.departureAirport || '--',
  flightDestination: segment.arrivalAirport || '--',
});
