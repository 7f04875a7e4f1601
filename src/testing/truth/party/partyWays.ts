/*
 * Judges check-in, passes, next step, gaps and reminders of one way, and separately how a refusal
 * at the gate is told. The truth comes from who holds a pass for which flight still ahead; the
 * app's side comes from the leg's state and its check-in helpers. `judgeWay` first works out who
 * lacks a pass, whether check-in is open and whether anyone has been left behind, and these decide
 * which claims can be held at all. Moments at a limit or in the air are left out of most of them.
 */
import { flightsWithPasses, passesOf } from '@/checkin/boarding-pass/passes';
import { CheckinStep } from '@/checkin/models/CheckinStep';
import { checkinOf } from '@/checkin/models/checkinProgress';
import { remindersOf } from '@/notifications/reminders/reminders';
import type { LeftBehind } from '@/reservation/model/leftBehind';
import { leftBehindOf } from '@/reservation/model/leftBehind';
import type { LegState } from '@/reservation/model/tripState';
import { HOUR, MINUTE } from '../flights';
import type { PartyCase } from './partyCase';
import { buttonsOf, flyingOf, hasPass, isBehind, isInAir, namesOf, seatedOf } from './partyCase';
import type { FlightFact, Person } from './partyDays';
import { CLOSES, OPENS } from './partyPlan';

/** A minute more or less decides. */
const isNear = (now: number, limit: number): boolean => Math.abs(now - limit) <= MINUTE;

type Reason = LeftBehind['why'];

const toldOf = ({ now, trip }: PartyCase, state: LegState, reason: Reason): LeftBehind[] =>
  leftBehindOf(now, trip, state).filter(({ why }) => why === reason);

/**
 * The told names are put in capitals before comparing, so `name` has to be in capitals already.
 */
const isNamed = (told: LeftBehind[], { name }: Person): boolean =>
  told.some(({ names }) => names.some((each) => each.toUpperCase() === name));

/** Who was refused at the gate gets help, and nobody who flies is taken for them. */
export function judgeRefusal(about: PartyCase, legs: LegState[]): void {
  const refused = about.people.filter((each) => each.refusedOn !== '' && !each.isInfant && !each.isRefunded);
  if (refused.length === 0) return;
  const told = legs.flatMap((state) => toldOf(about, state, 'refused'));
  // One entry for the whole trip, however many were refused on the flight.
  about.hold('refused: somebody is told of', told.length, 1);
  const isMistaken = flyingOf(about).some((person) => isNamed(told, person));
  about.hold('refused: who flies on is named', isMistaken, false);
}

/** Holds what card, trip and reminders say of one way against who has a pass for which of its flights. */
export function judgeWay(about: PartyCase, state: LegState, flights: FlightFact[]): void {
  const { hold, isStandby, now, trip } = about;
  const { leg, step } = state;
  const ahead = flights.filter(({ departs }) => departs > now);
  const [[first], [next]] = [flights, ahead];
  const seated = seatedOf(about);
  // With no flight ahead, or nobody left to fly in a seat, the way has nothing to judge.
  if (!first || !next || seated.length === 0) return;

  // One flight ahead without a pass is enough: whoever is checked in for the first of two flights
  // only is still lacking.
  const lacking = seated.filter((person) => ahead.some((flight) => !hasPass(person, flight)));
  const isSure = !about.people.some((person) => isBehind(about, person));
  // Opening goes by the first flight of the way, closing by the next one to leave, so check-in can
  // still be open at a connection.
  const [opens, closes] = [first.departs - OPENS, next.departs - CLOSES];
  const isFlying = isInAir({ flights, now });
  const isClear = !isNear(now, opens) && !isNear(now, closes) && !isFlying;
  const isOpen = now > opens && now < closes;
  const where = isFlying ? 'in the air' : next === first ? 'at the start' : 'at a connection';
  const buttons = buttonsOf(now, trip, state);

  // If somebody has been left behind while check-in is open and nobody else lacks a pass, the app
  // may offer it for them or not, so the offer isn't held.
  if (isClear && !isStandby && (isSure || !isOpen || lacking.length > 0)) {
    hold(
      `check-in: ${buttons.hasCheckin ? '' : 'not '}offered`,
      buttons.hasCheckin,
      isOpen && lacking.length > 0,
    );
    if (buttons.hasCheckin && isSure)
      hold('check-in: for whom', [...buttons.checksIn].sort(), namesOf(lacking));
  }

  // Taken from all people and not from `seated`, so infants with a pass count too.
  const holders = about.people.filter((person) => hasPass(person, next));
  if (holders.length > 0) {
    const { next: boards } = flightsWithPasses(now, trip, new CheckinStep(), leg.legCode);
    const passes = passesOf(trip, new CheckinStep(), leg.legCode, boards?.segmentCode ?? '');
    hold('passes: the flight that opens first', boards?.segmentCode, next.code);
    hold('passes: whose they are', passes.map((pass) => pass.passengerNameNumber).sort(), namesOf(holders));
    hold(`passes: how many the button names, ${where}`, buttons.passes, holders.length);
    if (!isFlying) hold('passes: from where, on the button', buttons.passesFrom, next.from);
  }

  const isCloseToGate = isClear && next.departs - now < 4 * HOUR;
  // Once check-in has closed, one holder is enough to expect the gate. Before that, everybody
  // seated must have their passes, as the step may still be check-in for the others.
  if (isCloseToGate && holders.length > 0 && (now > closes || (isSure && lacking.length === 0)))
    hold(`step: who has a pass goes to the gate, ${where}`, step?.kind, 'board');
  const late = toldOf(about, state, 'noPass');
  // There are two ways to send somebody to the counter: a closed step speaks to everyone, a
  // `noPass` entry only to those named. If one of two has a pass, only the other may be named.
  if (isCloseToGate && now > closes)
    hold(
      `step: who goes to the counter, ${where}`,
      namesOf(seated.filter((person) => step?.kind === 'checkinClosed' || isNamed(late, person))),
      namesOf(seated.filter((person) => !hasPass(person, next))),
    );

  const isSaidToLack = (person: Person, { code }: FlightFact): boolean =>
    buttons.gaps.some(
      ({ lacking: some, segmentCode }) =>
        segmentCode === code && some.some((each) => each.passengerNameNumber === person.nameNumber),
    );
  if (isClear && !isStandby && now > opens) {
    // Any of three will do: the step is about check-in, the person is named as late, or each
    // flight they have no pass for lists them among its gaps.
    const isTold = (person: Person): boolean =>
      ['checkin', 'checkinClosed'].includes(step?.kind ?? '') ||
      isNamed(late, person) ||
      ahead.every((flight) => hasPass(person, flight) || isSaidToLack(person, flight));
    hold(`gap: who lacks a pass is told, ${where}`, lacking.every(isTold), true);
  }
  const isMistaken = seated.some((person) =>
    ahead.some((flight) => hasPass(person, flight) && isSaidToLack(person, flight)),
  );
  hold('gap: who is checked in reads "Not checked in"', isMistaken, false);

  for (const person of seated)
    hold(
      'row: the flights that a traveller is checked in for',
      checkinOf(trip, leg.legCode, person.nameNumber).done,
      flights.flatMap((flight) => (hasPass(person, flight) ? flight.code : [])),
    );

  // Reminders are held only from five hours before the next flight, and only where it is known
  // whether anyone needs one.
  if (!isClear || isStandby || next.departs - now < 5 * HOUR || (!isSure && lacking.length === 0)) return;
  // Legs are compared by identity, so `state` has to come from this same trip.
  const reminders = remindersOf(now, trip).filter((each) => each.leg === leg);
  hold('reminder: there is one', reminders.length > 0, lacking.length > 0);
}
