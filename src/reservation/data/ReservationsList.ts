import type { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';
import type { SegmentUIModel } from '../model/SegmentUIModel';

const departureOf = (now: number, leg: LegUIModel): number =>
  leg.getAvailableSegment(now)?.departsAt() ?? Number.NaN;

/** Looks for legs over all trips of the traveller. */
export class ReservationsList {
  constructor(private readonly allFlights: readonly FlightDetail[]) {}

  /** The leg that the traveller is on or flies next; null when nothing is left to fly. */
  getLegMoreProximy(now: number): LegUIModel | null {
    const legs = this.allFlights
      .flatMap((flight) => flight.getLegsAvailable(now))
      .filter((leg) => !Number.isNaN(departureOf(now, leg)));
    return legs.sort((one, other) => departureOf(now, one) - departureOf(now, other))[0] ?? null;
  }

  getReservationByLeg(legCode?: string | null): FlightDetail | undefined {
    return this.allFlights.find((flight) => flight.getLegByCode(legCode));
  }

  getSegmentBySegmentCode(segmentCode?: string | null): SegmentUIModel | undefined {
    return this.allFlights
      .map((flight) => flight.getSegmentBySegmentCode(segmentCode))
      .find((segment) => segment !== undefined);
  }
}
