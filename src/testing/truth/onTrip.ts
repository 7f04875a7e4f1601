/*
 * Holds what the app says of a trip against facts about its flights, in two rounds: one over the
 * state of a single leg, with its exchange and refund, and one over the trip card. Said and true
 * values are built side by side and handed to `hold` or `holdWord` of the case, so nothing is
 * returned. The leg round gets its flights from the caller; the card round looks them up by the
 * leg that the card shows.
 */
import { affectedLegsOf } from '@/irops/exchange/affectedLegs';
import { unusedWays } from '@/irops/refund/tickets';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import type { LegState } from '@/reservation/model/tripState';
import { tripCardOf } from '@/trips/list/card/tripCard';
import type { Case } from './case';
import { aboutCard, currentOf, movedBy, timesOf, WORTH_A_WORD } from './case';
import { DAY, MINUTE, timeAt } from './flights';
import type { Fact } from './prepare';
import { isBroken, isGone } from './prepare';

/** Trip, details and shared text are made of these facts. */
export function judgeLeg(
  { hold, legCodes, now, trip }: Case,
  { facts, isOver, leg, step }: LegState,
  flights: Fact[],
): void {
  const told = facts?.flights ?? [];
  hold(
    'trip: numbers and times of the flights',
    told.map(({ arrival, departure, segment }) =>
      [
        `ZQ ${flightNumberOf(segment.operatingFlightCode)}`,
        departure.slice(11, 16),
        arrival.slice(11, 16),
      ].join(' '),
    ),
    flights.map((fact) => `${fact.name} ${timesOf(fact)}`),
  );
  // Flown flights drop out on both sides. The planned departure is worked back from the facts: a
  // flight that now leaves at 10:40 and has moved by 40 minutes gives `40 10:00`.
  hold(
    'trip: how far the flights ahead have moved, and from when',
    told.flatMap(({ isFlown, movedBy: minutes, planned }) =>
      isFlown ? [] : `${minutes} ${planned.departure.slice(11, 16)}`,
    ),
    flights.flatMap((fact) =>
      isGone(fact) ? [] : `${movedBy(fact)} ${timeAt(fact.departs - movedBy(fact) * MINUTE, fact.from)}`,
    ),
  );
  hold(
    'trip: flights that the traveller has flown',
    told.map(({ isFlown }) => isFlown),
    flights.map(isGone),
  );
  const isOff = ({ fate }: Fact): boolean => fate === 'cancelled' || fate === 'lost';
  hold(
    'trip: flights that the traveller is not on',
    told.map((flight) => flight.isOff),
    flights.map(isOff),
  );
  hold(
    'trip: the leg is over',
    isOver,
    flights.every(({ fate }) => fate === 'flown'),
  );
  const isCancelled = flights.some(({ fate }) => fate === 'cancelled');
  // A cancellation outranks a missed connection, so a broken leg with a cancelled flight expects
  // `cancelled`.
  const loss = isCancelled ? 'cancelled' : isBroken(flights) ? 'missedConnection' : '';
  hold(
    'trip: what is lost',
    ['cancelled', 'missedConnection'].includes(step?.kind ?? '') ? step?.kind : '',
    loss,
  );
  // Duration and layovers are held only for a leg that isn't broken. It needs at least one flight,
  // as the cast hides an undefined first or last.
  if (!isBroken(flights)) {
    const [first, last] = [flights[0], flights.at(-1)] as [Fact, Fact];
    hold('trip: time from start to end', facts?.duration, (last.arrives - first.departs) / MINUTE);
    // `index` counts in the sliced list, so `flights[index]` is the flight before: an arrival at
    // 10:00 and a departure at 11:30 give 90.
    const layovers = flights
      .slice(1)
      .map(({ departs }, index) => (departs - (flights[index] as Fact).arrives) / MINUTE);
    hold(
      'trip: layovers',
      told.slice(0, -1).map(({ layover }) => layover),
      layovers,
    );
  }

  const open = flights.filter((fact) => !isGone(fact));
  const [affected] = affectedLegsOf(now, trip, {
    searched: { legCodes: [leg.legCode] } as Parameters<typeof affectedLegsOf>[2]['searched'],
  });
  // Flights booked under one code count once, hence the set.
  hold('exchange: flights that are given up', affected?.getAllSegmentCodesArray(), [
    ...new Set(open.map(({ bookedCode }) => bookedCode)),
  ]);
  // Only the part still open is looked for: of A to B to C with the first flight gone, the route
  // is `B – C`.
  const ways = unusedWays(now, trip).filter(({ route }) => route === `${open[0]?.from} – ${open.at(-1)?.to}`);
  hold('refund: flights that are given up', ways.length > 0, open.length > 0);
  hold('refund: legs that are given up', unusedWays(now, trip).length <= legCodes.length, true);
}
export function judgeCard(about: Case): void {
  const { facts, hold, holdWord, legCodes, now, ofLeg, plan, trip } = about;
  const current = currentOf(about);
  if (current < 0) return;
  const card = tripCardOf(trip, aboutCard(now));
  const shown = legCodes.indexOf(card.legCode);
  // Taken from the leg that the card shows, even where that isn't the current one.
  const flights = ofLeg(shown);
  // With its way out lost, a card leads with that until the way home is near.
  if (!isBroken(flights)) hold('card: speaks of the leg', shown, current);
  hold(
    'card: times of the leg',
    `${card.next?.departure.time} ${card.next?.arrival.time}`,
    timesOf(flights[0], flights.at(-1)),
  );
  // From 0 it asks about the whole trip, from `shown` only about that leg and later ones, so a
  // cancellation on an earlier leg doesn't justify the badge.
  const isLost = (from: number): boolean =>
    facts.some(({ fate, leg }) => fate === 'cancelled' && leg >= from);
  const saysLost = card.notes.some(({ text }) => /cancel/i.test(String(text)));
  hold(
    isLost(0) ? 'card: is silent about a canceled flight' : 'card: speaks of a canceled flight',
    saysLost,
    isLost(0),
  );
  const next = flights.find(({ fate }) => fate === 'air' || fate === 'ahead');
  const { movedBy: minutes, status } = card.badge;
  if (status === 'Cancelled') hold('card: its badge calls a flight canceled that goes', isLost(shown), true);
  else if (next && !isBroken(flights)) {
    // Far ahead a leg is called by the first of its flights that a schedule change has moved.
    const isLater =
      next.departs - now > 3 * DAY &&
      flights.some((each) => each !== next && each.isChanged) &&
      Math.abs(movedBy(next)) < WORTH_A_WORD;
    if (!isLater) holdWord('card', status, next);
    if (!isLater && next.fate === 'ahead' && movedBy(next))
      hold('card: minutes of the delay', minutes, movedBy(next));
  }
  // Two travellers with an infant, and a refunded coupon among the passengers, make 2 + 1 - 1 = 2.
  const flying =
    plan.travellers +
    Number(plan.hasInfant) -
    Number(
      trip.passengers.some(({ ticketInfo }) =>
        ticketInfo.coupons.some(({ couponStatus }) => couponStatus === 'RFND'),
      ),
    );
  hold('card: how many travel', /(\d+) passenger/.exec(card.summary)?.[1], String(flying));
}
