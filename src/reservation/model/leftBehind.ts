import type { FlightDetail } from './FlightDetail';
import { flightNumbersOf } from './legFacts';
import type { Passenger } from './reservationPassenger';
import type { LegState } from './tripState';

/** Some of a party who don't fly along with the others. */
export interface LeftBehind {
  /** They have no pass and can't check in any more, or were refused at the gate. */
  why: 'noPass' | 'refused';
  /** First names; none where nobody knows whom the gate has refused. */
  names: string[];
  /** "ZQ 47" */
  flight: string;
}

const namesOf = (people: Passenger[]): string[] => people.map((each) => each.getDisplayFirstName());

/** Who of the party needs help on the way, while the others go on; what holds for all is the next step of the leg. */
export function leftBehindOf(
  now: number,
  trip: FlightDetail,
  { leg, step }: Pick<LegState, 'leg' | 'step'>,
): LeftBehind[] {
  const left: LeftBehind[] = [];
  const { flight, isOfAll, refused = [] } = trip.getDenial() ?? {};
  if (flight && !isOfAll && trip.getLegBySegmentCode(flight.segmentCode) === leg)
    left.push({ why: 'refused', names: namesOf(refused), flight: flightNumbersOf([flight]) });
  const next = leg.getNextDeparture(now);
  const { lacking } = trip.getPassesFor(now, leg.legCode);
  const late = lacking.filter((each) => !refused.includes(each));
  if (next && step?.kind === 'board' && late.length > 0)
    left.push({ why: 'noPass', names: namesOf(late), flight: flightNumbersOf([next]) });
  return left;
}
