import { minutesBetween, momentAt, withoutOffset } from '@/core/dates/airportTime';
import type { FlightDetail } from './FlightDetail';
import type { LegUIModel } from './LegUIModel';
import type { LegFacts } from './legFacts';
import type { SegmentUIModel } from './SegmentUIModel';

/** What the traveller has to do next for a leg. */
export type NextStep =
  /** `isPartly`: the leg has other flights besides the one between these airports. */
  | { kind: 'cancelled'; origin: string; destination: string; isPartly: boolean }
  | { kind: 'denied' }
  /**
   * No minutes where nobody knows of a time limit, and 0 where none runs. `isInDoubt`: it may have been paid just now.
   * `canWait`: so it may, and nobody has to hurry.
   */
  | { kind: 'pay'; minutesLeft: number | null; isInDoubt: boolean; canWait: boolean }
  | { kind: 'expired' }
  /** It is held, and not all of it goes any more: nobody pays for that. */
  | { kind: 'unsold' }
  /** `landsIn`: the airport to which the flight was diverted, where it was. */
  | { kind: 'missedConnection'; landsIn?: string }
  /** The gate is empty until there is one. `canWait`: the flight is late, and nobody boards it soon. */
  | { kind: 'board'; gate: string; boardingTime: string; hasStarted: boolean; canWait: boolean }
  /** `boardingTime` is for those who have a pass already; empty while there are none, and long before it. */
  | { kind: 'checkin'; minutesToDeparture: number; boardingTime: string }
  /** Nobody can check in here any more, and nobody has a pass. */
  | { kind: 'checkinClosed' }
  | { kind: 'wait'; minutesToCheckin: number };

const MINUTE = 60_000;

/** From so many minutes before boarding on, who is checked in is told of the gate. */
const WAY_TO_GATE = 4 * 60;

/** So many minutes before a late flight boards, its gate matters more than its delay. */
const SOON = 60;

/** Minutes left to pay, counted from the end of this one: nobody is promised more time than there is. */
export const minutesToPay = (now: number, { ticketTimeLimit }: FlightDetail): number =>
  minutesBetween(now + MINUTE, ticketTimeLimit);

/** So long after a charge without an answer the reservation may still come to show it, in ms. */
const SHOWS_BY = 15 * MINUTE;

/**
 * Whether the last charge may have gone through: until that is known, nobody is asked to pay again. A clock that was
 * ahead must not make that last for hours.
 */
export const mayBePaid = (now: number, { chargeSentAt = 0 }: Pick<FlightDetail, 'chargeSentAt'>): boolean =>
  Math.abs(now - chargeSentAt) < SHOWS_BY;

/**
 * Whether the last charge may have gone through, and nobody has to hurry: the airline has taken it, who looks again in a few
 * minutes can still pay, or the trip can't be paid any more.
 */
export const canWaitToPay = (now: number, trip: FlightDetail, sentAt = trip.chargeSentAt ?? 0): boolean =>
  mayBePaid(now, { chargeSentAt: sentAt }) &&
  (trip.isChargeTaken ||
    minutesToPay(now + SHOWS_BY, trip) > 0 ||
    minutesToPay(now, trip) <= 0 ||
    !trip.goesWhole(now));

/** The next step of a leg that is still open; screens get it from `tripStateOf`. */
export function nextStepOf(
  now: number,
  trip: FlightDetail,
  leg: LegUIModel,
  facts: LegFacts | null,
): NextStep | null {
  const flights = leg.getFlights();
  const cancelled = flights.find((flight) => flight.isCancelled());
  if (cancelled) {
    const { arrivalAirport: destination, departureAirport: origin } = cancelled;
    return { kind: 'cancelled', origin, destination, isPartly: flights.length > 1 };
  }
  if (trip.isOnHold()) {
    const isInDoubt = mayBePaid(now, trip);
    if (!isInDoubt && !trip.goesWhole(now)) return { kind: 'unsold' };
    const minutes = isInDoubt && trip.isChargeTaken ? 0 : minutesToPay(now, trip);
    const minutesLeft = trip.ticketTimeLimit > 0 ? minutes : null;
    return minutesLeft === null || minutesLeft > 0 || isInDoubt
      ? { kind: 'pay', minutesLeft, isInDoubt, canWait: canWaitToPay(now, trip) }
      : { kind: 'expired' };
  }
  if (trip.getLegDenied() === leg) return { kind: 'denied' };
  const landsIn = leg.getDivertedFlight(now)?.getLandingAirport();
  if (landsIn || leg.hasMissedConnection()) return { kind: 'missedConnection', landsIn };
  return facts && stepToFlight(now, trip, leg, facts);
}

function stepToFlight(now: number, trip: FlightDetail, leg: LegUIModel, facts: LegFacts): NextStep | null {
  const next = leg.getAvailableSegment(now);
  if (!next?.isBeforeDepartureDate(now)) return null;
  const { holders, lacking } = trip.getPassesFor(now, leg.legCode);
  const live = next.flightStatus?.boardingTime ?? '';
  const toBoarding = minutesBetween(now, momentAt(live, next.departureAirportTimeZoneId));
  const boardingTime = toBoarding <= WAY_TO_GATE ? withoutOffset(live) : '';
  if (lacking.length > 0) {
    const step = stepToPass(now, trip, leg, next);
    if (holders.length === 0) return step;
    // Whoever has a pass goes to the gate, also where the others can't get one any more.
    if (step?.kind === 'checkin') return { ...step, boardingTime };
  }
  if (!boardingTime) return null;
  return {
    kind: 'board',
    gate: facts.boarding?.gate ?? '',
    boardingTime,
    hasStarted: toBoarding <= 0,
    canWait: toBoarding > SOON && next.minutesMoved(now) > 0,
  };
}

/** How those who lack a pass for the next flight come by one. */
export function stepToPass(
  now: number,
  trip: FlightDetail,
  leg: LegUIModel,
  next: SegmentUIModel,
): NextStep | null {
  // On standby the flight after it may be open alone.
  const isOpen = leg.isCheckingWindow(now) && (!trip.isCKIBySegment() || next.isCheckinWindow(now));
  if (isOpen) return { kind: 'checkin', minutesToDeparture: next.minutesToDeparture(now), boardingTime: '' };
  const minutesToCheckin = leg.minutesToCheckin(now, next);
  if (minutesToCheckin === null) return null;
  return minutesToCheckin > 0 ? { kind: 'wait', minutesToCheckin } : { kind: 'checkinClosed' };
}
