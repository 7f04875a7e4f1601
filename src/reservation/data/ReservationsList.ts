import type { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';
import type { SegmentUIModel } from '../model/SegmentUIModel';

const departureOf = (now: number, leg: LegUIModel): number =>
  leg.getAvailableSegment(now)?.departsAt() ?? Number.NaN;

/** Who flies in so little time has to be on the way. */
const ON_THE_WAY = 3 * 60 * 60_000;

/**
 * Which of several trips' flights a traveller, or whoever travels with the same phone, has to know of first: the next to
 * leave. One in the air gives way to those that can be missed by now.
 */
export const turnOf = (now: number, departsAt: number): number =>
  departsAt <= now ? now + ON_THE_WAY : departsAt;

/** A leg that was never flown stays open, but from its arrival on it gives way to what is still to be flown. */
const isBehind = (now: number, leg: LegUIModel): boolean =>
  leg.getLastSegment()?.isBeforeArrivalDate(now) === false;

function nextLegOf(now: number, trips: readonly FlightDetail[]): LegUIModel | null {
  const inOrder = (legs: LegUIModel[], keyOf: (departsAt: number) => number): LegUIModel[] =>
    legs.sort(
      (one, other) =>
        Number(isBehind(now, one)) - Number(isBehind(now, other)) ||
        keyOf(departureOf(now, one)) - keyOf(departureOf(now, other)),
    );
  const nextOfEach = trips.flatMap((trip) => {
    const legs = trip.getLegsAvailable(now).filter((leg) => !Number.isNaN(departureOf(now, leg)));
    return inOrder(legs, (departsAt) => departsAt).slice(0, 1);
  });
  return inOrder(nextOfEach, (departsAt) => turnOf(now, departsAt))[0] ?? null;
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
