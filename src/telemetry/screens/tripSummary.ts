interface MonitoredSegment {
  segmentCode?: string;
  segmentStatusCode?: string;
  status?: string;
}

interface MonitoredLeg {
  legCode?: string;
  windowLegStatus?: string;
  segments?: readonly MonitoredSegment[];
}

/** A reservation, its record as well as its model, as far as monitoring may look at it. */
export interface MonitoredTrip {
  reservationCode?: string;
  lastName?: string;
  tripType?: string;
  bookedLegCollection?: readonly MonitoredLeg[];
}

/** What monitoring may learn of a trip: codes, trip type and statuses, but no traveller, document or ticket. */
export const tripSummary = ({ reservationCode, tripType, bookedLegCollection }: MonitoredTrip) => ({
  reservationCode,
  tripType,
  legs: (bookedLegCollection ?? []).map(({ legCode, windowLegStatus, segments }) => ({
    legCode,
    windowLegStatus,
    segments: (segments ?? []).map(({ segmentCode, segmentStatusCode, status }) => ({
      segmentCode,
      segmentStatusCode,
      status,
    })),
  })),
});
