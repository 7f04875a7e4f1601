import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

/** The flights right before and after a leg that the traveller takes as booked, whatever comes in the place of the leg. */
function neighboursOf(now: number, trip: FlightDetail, leg: LegUIModel, changed: readonly LegUIModel[]) {
  const legCodes = trip.getAllLegCodes();
  const flights = legCodes.map((code) =>
    changed.some(({ legCode }) => legCode === code) ? [] : trip.getFlightsToFly(now, code),
  );
  const place = legCodes.indexOf(leg.legCode);
  return { before: flights.slice(0, place).flat().at(-1), after: flights.slice(place + 1).flat()[0] };
}

const overlap = (flight?: SegmentUIModel, next?: SegmentUIModel): boolean =>
  flight !== undefined && next !== undefined && next.departsAt() <= flight.arrivesAt();

/** Whether the new legs, each in the place of a changed one, leave nobody in two places at once. */
export const fitIn = (
  now: number,
  trip: FlightDetail,
  changed: readonly LegUIModel[],
  newLegs: readonly LegUIModel[],
): boolean =>
  changed.every((leg, place) => {
    const { after, before } = neighboursOf(now, trip, leg, changed);
    const flights = newLegs[place]?.getFlights() ?? [];
    const earlier = newLegs[place - 1]?.getFlights().at(-1);
    return !overlap(before, flights[0]) && !overlap(earlier, flights[0]) && !overlap(flights.at(-1), after);
  });

/** On this day, "2027-05-10", another flight can be taken only if a further leg of the trip changes too. */
export function needsOtherLeg(
  now: number,
  trip: FlightDetail,
  leg: LegUIModel | undefined,
  day: string,
): boolean {
  const { after, before } = leg ? neighboursOf(now, trip, leg, [leg]) : {};
  return (
    (before !== undefined && day <= before.arrivalDateTime.slice(0, 10)) ||
    (after !== undefined && day >= after.departureDateTime.slice(0, 10))
  );
}
