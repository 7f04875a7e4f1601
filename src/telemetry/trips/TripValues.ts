import { TripType } from '@/core/reservation/tripType';
import type { AnalysedLeg, AnalysedSegment, AnalysedTrip, PartOfTrip } from './reservation';

/** Read-only look at one reservation; what every group of its analytics values stands on. */
export class TripValues {
  constructor(readonly flight: AnalysedTrip) {}

  protected get legs(): readonly AnalysedLeg[] {
    return this.flight.bookedLegCollection;
  }

  protected get firstLeg(): AnalysedLeg | undefined {
    return this.legs[0];
  }

  protected get lastLeg(): AnalysedLeg | undefined {
    return this.legs.at(-1);
  }

  protected get isMultiCity(): boolean {
    return this.flight.tripType === TripType.MULTI_CITY;
  }

  protected get isRoundTrip(): boolean {
    return this.flight.tripType === TripType.ROUND_TRIP;
  }

  getLegOf({ segmentCode, legCode }: PartOfTrip): AnalysedLeg | undefined {
    return segmentCode
      ? this.legs.find(({ segments }) => segments.some((segment) => segment.segmentCode === segmentCode))
      : this.legs.find((leg) => leg.legCode === legCode);
  }

  protected segmentOf(segmentCode: string | undefined): AnalysedSegment | undefined {
    return this.allSegments().find((segment) => segment.segmentCode === segmentCode);
  }

  protected allSegments(): AnalysedSegment[] {
    return this.legs.flatMap(({ segments }) => segments);
  }

  /** The segments of a leg, or of the whole trip when no leg is asked for. */
  protected segmentsOf(legCode?: string): readonly AnalysedSegment[] {
    return legCode ? (this.getLegOf({ legCode })?.segments ?? []) : this.allSegments();
  }
}
