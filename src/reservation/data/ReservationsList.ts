import type { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';
import type { SegmentUIModel } from '../model/SegmentUIModel';

const departureOf = (now: number, leg: LegUIModel): number =>
  leg.getAvailableSegment(now)?.departsAt() ?? Number.NaN;

/** A leg that was never flown stays open, but from its arrival on it gives way to what is still to be flown. */
const isBehind = (now: number, leg: LegUIModel): boolean =>
  leg.getLastSegment()?.isBeforeArrivalDate(now) === false;

function nextLegOf(now: number, trips: readonly FlightDetail[]): LegUIModel | null {
  const legs = trips
    .flatMap((trip) => trip.getLegsAvailable(now))
    .filter((leg) => !Number.isNaN(departureOf(now, leg)));
  return (
    legs.sort(
      (one, other) =>
        Number(isBehind(now, one)) - Number(isBehind(now, other)) ||
        departureOf(now, one) - departureOf(now, other),
    )[0] ?? null
  );
}

/** Looks for legs over all trips of the traveller. */
export class ReservationsList {
  constructor(private readonly allFlights: readonly FlightDetail[]) {}

  /** The leg that the traveller is on or flies next; null when nothing is left to fly. */
  getLegMoreProximy(now: number): LegUIModel | null {
    // Who got the money back may have bought another flight since: that one is flown.
    const kept = this.allFlights.filter(({ isRefunded }) => !isRefunded);
    return nextLegOf(now, kept) ?? nextLegOf(now, this.allFlights);
  }

  getReservationByLeg(legCode?: string | null): FlightDetail | undefined {
    return this.allFlights.find((trip) => trip.getLegByCode(legCode));
  }

  getSegmentBySegmentCode(segmentCode?: string | null): SegmentUIModel | undefined {
    return this.allFlights
      .map((trip) => trip.getSegmentBySegmentCode(segmentCode))
      .find((segment) => segment !== undefined);
  }
}
