import { translate } from '@/core/copy/translate';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { MINUTE, timeAt } from './flights';
import type { Plan } from './plan';
import type { Fact } from './prepare';

export interface Contradiction {
  /** Who says what: contradictions are counted by it. */
  claim: string;
  said: unknown;
  truth: unknown;
}

/** All that the statements are made of. */
export interface Case {
  plan: Plan;
  now: number;
  trip: FlightDetail;
  legCodes: string[];
  facts: Fact[];
  ofLeg: (leg: number) => Fact[];
  hold: (claim: string, said: unknown, truth: unknown) => void;
  holdWord: (who: string, status: string, fact: Fact) => void;
}

export const WORDS: Record<string, string> = {
  ...{ Cancelled: 'canceled', Delayed: 'late', Early: 'early' },
  ...{ InAir: 'in the air', OutGate: 'in the air', Departed: 'in the air' },
  ...{ Flown: 'flown', Arrived: 'flown', Landed: 'flown', PastFlight: 'flown' },
};

/** Nobody is told of a schedule change of fewer minutes. */
export const WORTH_A_WORD = 30;

/** Minutes, by what the flight is held against. */
export const movedBy = ({ departs, fate, heldAgainst }: Fact): number =>
  fate === 'cancelled' ? 0 : (departs - heldAgainst) / MINUTE;

export function wordOf(fact: Fact, now: number): string {
  if (fact.fate === 'cancelled') return 'canceled';
  if (now >= fact.departs) return now >= fact.arrives ? 'flown' : 'in the air';
  const moved = movedBy(fact);
  return moved === 0 ? 'as planned' : moved > 0 ? 'late' : 'early';
}

export const timesOf = (first?: Fact, last = first): string =>
  first && last ? `${timeAt(first.departs, first.from)} ${timeAt(last.arrives, last.to)}` : '';
export const aboutCard = (now: number) => ({
  ...{ now, showMultiplesTickets: false, translateNow: translate },
  cityOf: (airport: string): string => airport,
});
/** The leg that the traveller is on or takes next; a lost one until its end would have been reached. */
export const currentOf = ({ legCodes, now, ofLeg }: Case): number =>
  legCodes.findIndex((_, leg) => {
    const flights = ofLeg(leg);
    const isToCome = flights.some(({ fate }) => fate === 'ahead') || now < (flights.at(-1)?.isOverAt ?? 0);
    return isToCome && flights.some(({ fate }) => fate !== 'flown');
  });
