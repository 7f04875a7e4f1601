import type { FlightDetail } from '../../model/FlightDetail';
import { FlightDetailsHelper } from '../../model/FlightDetailsHelper';
import type { FlightStatusQuery } from '../../services/flightStats';
import { getFlightStatusQueryParams } from './getFlightStatusQueryParams';

interface FlightInTrip {
  flight: FlightDetail;
  /** The flight to ask for: the next one of the whole trip or of a leg, or the one with `segmentCode`. */
  flightStatusType?: 'reservation' | 'leg' | 'segment';
  legCode?: string;
  segmentCode?: string;
  /** Code of a flight that has arrived, to go past it. */
  segmentArrived?: string;
  /** `segmentCode` may name the part of a flight before or after a hidden stop. */
  isHiddenSegment?: boolean;
}

function segmentOf({ flight, isHiddenSegment, ...wanted }: FlightInTrip) {
  const { flightStatusType, legCode, segmentArrived, segmentCode } = wanted;
  if (flightStatusType === 'reservation')
    return flight.getFirstSegmentInOperatingWindow(Date.now(), segmentArrived);
  if (flightStatusType === 'leg')
    return flight.getFirstSegmentInOperatingWindowByLeg(Date.now(), legCode, segmentArrived);
  return isHiddenSegment
    ? new FlightDetailsHelper(flight).getSegmentBySegmentCode(segmentCode)
    : flight.getSegmentBySegmentCode(segmentCode);
}

/** Puts the question for a live status together; null when the trip has no such flight. */
export const flightStatusTransformer = {
  toApiModel: (wanted: FlightInTrip): FlightStatusQuery | null => {
    const { flight, isHiddenSegment = false } = wanted;
    const segment = segmentOf(wanted);
    const legs = isHiddenSegment ? new FlightDetailsHelper(flight) : flight;
    return getFlightStatusQueryParams(
      flight,
      segment,
      legs.getLegBySegmentCode(segment?.segmentCode),
      isHiddenSegment,
    );
  },

  toApiModelLastSegment: ({ flight, legCode }: { flight: FlightDetail; legCode?: string }) => {
    const leg = flight.getLegByCode(legCode);
    return getFlightStatusQueryParams(flight, leg?.getLastSegment(), leg);
  },
};
