import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

/** The flights that a schedule change has put in the places of a leg's own; none where they lead nowhere any more. */
export const assignedSegments = (trip: FlightDetail, leg?: LegUIModel): SegmentUIModel[] =>
  !leg || leg.hasMissedConnection() || leg.getCancelledSegment()
    ? []
    : (trip.getSegmentsWithProtection(leg.legCode) ?? []);
