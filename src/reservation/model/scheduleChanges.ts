import type { LegUIModel } from './LegUIModel';
import type { SegmentUIModel } from './SegmentUIModel';

type Flights = readonly SegmentUIModel[];

/**
 * What a schedule change set in place of each booked flight in state WK: the same route at another time, other flights
 * by another way, or nothing at all.
 */
export function replacementsOf(
  booked: readonly LegUIModel[],
  changed: readonly LegUIModel[],
): Map<SegmentUIModel, Flights> {
  const touched = booked.flatMap(({ segments }) => segments.filter((segment) => segment.isWK()));
  const replacements = new Map<SegmentUIModel, Flights>(touched.map((segment) => [segment, []]));
  const codes = booked.map(({ legCode }) => legCode);
  /** The changed leg may stand for the booked one: it has its code, or one that nothing was booked under. */
  const standsFor = (change: LegUIModel, leg: LegUIModel): boolean =>
    change.legCode === leg.legCode || !codes.includes(change.legCode);
  for (const leg of changed) {
    const own = booked.filter((each) => standsFor(leg, each)).flatMap(({ segments }) => segments);
    for (const change of leg.segments.filter((segment) => segment.isSC())) {
      const segment = nearestOnRoute(
        touched.filter((each) => own.includes(each)),
        change,
      );
      if (segment && replacements.get(segment)?.length === 0) replacements.set(segment, [change]);
    }
  }

  const placed = [...replacements.values()].flat();
  const isSpare = (flight: SegmentUIModel): boolean => flight.isSC() && !placed.includes(flight);
  for (const leg of booked) {
    const ofLeg = leg.segments.filter((segment) => segment.isWK());
    const lacking = ofLeg.filter((segment) => replacements.get(segment)?.length === 0);
    if (lacking.length === 0) continue;
    // Another way may stand for the flights that are gone, or for all that the change has touched.
    for (const gone of [lacking, ofLeg]) {
      const way = changed
        .filter((change) => standsFor(change, leg))
        .map((change) => wayOf(change.segments, gone))
        .find((flights) => flights.some(isSpare));
      if (!way) continue;
      for (const segment of gone) replacements.set(segment, way);
      break;
    }
  }
  return replacements;
}

/** Nobody is put on a flight that leaves so much earlier or later: it belongs to another way of the trip. */
const TOO_FAR = 4 * 24 * 60 * 60_000;

/** A trip may fly a route more than once: a change belongs to the booked flight that is nearest to it. */
function nearestOnRoute(booked: Flights, change: SegmentUIModel): SegmentUIModel | undefined {
  const distance = (segment: SegmentUIModel): number =>
    Math.abs(segment.scheduledDepartureAt() - change.scheduledDepartureAt());
  return booked
    .filter((segment) => segment.hasRouteOf(change) && distance(segment) < TOO_FAR)
    .sort((one, other) => distance(one) - distance(other))[0];
}

/** Those of the flights that lead from where the gone ones start to where they end; empty without such a way. */
function wayOf(flights: Flights, gone: Flights): Flights {
  const from = flights.findIndex(({ departureAirport }) => departureAirport === gone[0]?.departureAirport);
  const to = flights.findLastIndex(({ arrivalAirport }) => arrivalAirport === gone.at(-1)?.arrivalAirport);
  return from < 0 ? [] : flights.slice(from, to + 1);
}
