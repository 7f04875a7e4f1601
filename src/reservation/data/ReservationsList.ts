import type { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';
import type { SegmentUIModel } from '../model/SegmentUIModel';

const departureOf = (flight?: SegmentUIModel): number => flight?.departsAt() ?? Number.NaN;

/** Who flies in so little time has to be on the way. */
const ON_THE_WAY = 3 * 60 * 60_000;

/**
 * Which of several trips' flights a traveller, or whoever travels with the same phone, has to know of first: the next to
 * leave. One in the air, or one that is cancelled, gives way to those that can be missed by now: who has lost a flight may
 * have found another.
 */
export function turnOf(now: number, flight?: SegmentUIModel): number {
  const departsAt = departureOf(flight);
  const canBeMissed = departsAt > now && !flight?.isCancelled();
  return canBeMissed ? departsAt : Math.max(departsAt, now + ON_THE_WAY);
}

function nextLegOf(now: number, trips: readonly FlightDetail[]): LegUIModel | null {
  const inOrder = (legs: LegUIModel[], keyOf: (flight?: SegmentUIModel) => number): LegUIModel[] => {
    const placeOf = (leg: LegUIModel): number => keyOf(leg.getAvailableSegment(now));
    return legs.sort(
      (one, other) =>
        Number(one.isBehind(now)) - Number(other.isBehind(now)) || placeOf(one) - placeOf(other),
    );
  };
  const nextOfEach = trips.flatMap((trip) => {
    const isDated = (leg: LegUIModel): boolean => !Number.isNaN(departureOf(leg.getAvailableSegment(now)));
    return inOrder(trip.getLegsAvailable(now).filter(isDated), departureOf).slice(0, 1);
  });
  return inOrder(nextOfEach, (flight) => turnOf(now, flight))[0] ?? null;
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
