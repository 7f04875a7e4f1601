import { hasFlown } from './DisruptionQueries';
import type { FlightDetail } from './FlightDetail';
import type { LegUIModel } from './LegUIModel';
import { flightNumbersOf } from './legFacts';
import { stepToPass } from './nextStep';
import type { Passenger } from './reservationPassenger';
import type { LegState } from './tripState';

/** Some of a party who don't fly along with the others. */
export interface LeftBehind {
  /** They have no pass and can't check in any more, or were refused at the gate. */
  why: 'noPass' | 'refused';
  /** First names; none where several may have been refused. */
  names: string[];
  /** "ZQ 47" */
  flight: string;
}

/** Who of the party needs help on the way, while the others go on; what holds for all is the next step of the leg. */
export function leftBehindOf(
  now: number,
  trip: FlightDetail,
  { leg, step }: Pick<LegState, 'leg' | 'step'>,
): LeftBehind[] {
  if (trip.isRefunded) return [];
  const left: LeftBehind[] = [];
  const { flight, isOfAll, refused } = trip.getDenial() ?? {};
  if (flight && !isOfAll && trip.getLegBySegmentCode(flight.segmentCode) === leg)
    left.push({
      why: 'refused',
      names: refused ? [refused.getDisplayFirstName()] : [],
      flight: flightNumbersOf([flight]),
    });
  const next = leg.getNextDeparture(now);
  const { holders, lacking } = trip.getPassesFor(now, leg.legCode);
  const late = lacking.filter((each) => each !== refused);
  // While nobody knows when boarding starts, there is no step.
  const isOnTheWay = step === null || step.kind === 'board';
  const isClosed = next !== undefined && stepToPass(now, trip, leg, next)?.kind === 'checkinClosed';
  if (isOnTheWay && isClosed && holders.length > 0 && late.length > 0)
    left.push({
      why: 'noPass',
      names: late.map((each) => each.getDisplayFirstName()),
      flight: flightNumbersOf([next]),
    });
  return left;
}

/** Who is on the leg, or may still be: neither whom the gate has refused, nor whom a flight left without that took others. */
export function passengersOn(trip: FlightDetail, leg: LegUIModel): Passenger[] {
  const { flight, refused } = trip.getDenial() ?? {};
  const hasMissed = (passenger: Passenger): boolean =>
    (passenger === refused && trip.getLegBySegmentCode(flight?.segmentCode) === leg) ||
    leg
      .getFlights()
      .some((each) => trip.hasUsedCouponForSegment(trip, each) && !hasFlown(passenger, each.bookedCodes));
  const adultOf = (passenger: Passenger): Passenger =>
    trip.passengers2.find(({ passengerInfant }) => passengerInfant === passenger.passengerNameNumber) ??
    passenger;
  return trip.getPassengersToFly().filter((passenger) => !hasMissed(adultOf(passenger)));
}
