import type { FlightDetail } from './FlightDetail';
import { listSegments } from './hiddenStops';
import type { LegUIModel } from './LegUIModel';
import type { SegmentUIModel } from './SegmentUIModel';

/**
 * Look-ups that also know the two parts of a segment with a hidden stop, each under its own code. The reservation's
 * own look-ups of the same names know whole segments only.
 */
export class FlightDetailsHelper {
  constructor(private readonly trip: FlightDetail) {}

  /** The flights of the leg as a list shows them. */
  getSegmentsByLegCode(legCode?: string | null): SegmentUIModel[] {
    return listSegments(this.trip.getLegByCode(legCode)?.getFlights() ?? []);
  }

  getSegmentBySegmentCode(segmentCode?: string | null): SegmentUIModel | undefined {
    const leg = this.getLegBySegmentCode(segmentCode);
    return (
      leg?.getSegmentByCode(segmentCode) ??
      listSegments(leg?.getFlights() ?? []).find((part) => part.segmentCode === segmentCode)
    );
  }

  getLegBySegmentCode(segmentCode?: string | null): LegUIModel | undefined {
    if (!segmentCode) return undefined;
    return this.trip.legCollection.find((leg) =>
      [...leg.segments, ...leg.getFlights()].some(
        ({ hiddenStop, segmentCode: wholeCode }) =>
          wholeCode === segmentCode ||
          hiddenStop?.departureSegment === segmentCode ||
          hiddenStop?.arrivalSegment === segmentCode,
      ),
    );
  }
}
