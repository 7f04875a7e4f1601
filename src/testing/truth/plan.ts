import type { Dated } from './flights';
import { arrivalOf, DAY, dateAfter, departureOf, FLIGHTS, flightOf, HOUR, MINUTE } from './flights';

export interface PlannedFlight extends Dated {
  /** Minutes, on the day. */
  delay: number;
  isCancelled: boolean;
  /** What a schedule change has made of it: minutes by which it has moved, or what the travellers take in its place. */
  change: '' | number | 'dropped' | 'next flight' | 'another way';
}

export interface Plan {
  now: number;
  /** For so many minutes the phone has had no connection. */
  offline: number;
  legs: PlannedFlight[][];
  travellers: number;
  hasInfant: boolean;
  isOneRefunded: boolean;
  /** So many have checked in wherever it is open. */
  checkedIn: number;
  /** Who has set out needs another check-in for the flights that are left. */
  isRebooked: boolean;
}

export function diceOf(seed: number) {
  let state = seed;
  const next = (): number => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    between: (from: number, to: number): number => from + Math.floor(next() * (to - from + 1)),
    often: (share: number): boolean => next() < share,
    of: <Item>(items: readonly Item[]): Item => items[Math.floor(next() * items.length)] as Item,
  };
}

export type Dice = ReturnType<typeof diceOf>;

export function rollLeg(dice: Dice, from: string | undefined, date: string): PlannedFlight[] {
  const plain = { delay: 0, isCancelled: false, change: '' } as const;
  const leg: PlannedFlight[] = [
    { ...plain, number: dice.of(FLIGHTS.filter(({ origin }) => !from || origin === from)).number, date },
  ];
  for (let more = dice.of([0, 0, 1, 1, 2]); more > 0; more--) {
    const last = leg.at(-1) as PlannedFlight;
    const seen = leg.map(({ number }) => flightOf(number).origin);
    const onward = FLIGHTS.filter(
      ({ destination, origin }) =>
        origin === flightOf(last.number).destination && !seen.includes(destination),
    )
      .flatMap(({ number }) => [0, 1].map((days) => ({ ...plain, number, date: dateAfter(last.date, days) })))
      .filter((flight) => {
        const layover = departureOf(flight) - arrivalOf(last);
        return layover >= 50 * MINUTE && layover <= 9 * HOUR;
      });
    if (onward.length > 0) leg.push(dice.of(onward));
  }
  return leg;
}

export function rollPlan(seed: number): Plan {
  const dice = diceOf(seed);
  const legs: PlannedFlight[][] = [];
  // The clocks of the north change on the fourteenth.
  let date = dateAfter('2027-03-08', dice.between(0, 10));
  for (let count = dice.of([1, 1, 2, 2, 2, 3]); count > 0; count--) {
    const last = legs.at(-1)?.at(-1);
    const leg = rollLeg(dice, last && flightOf(last.number).destination, date);
    legs.push(leg);
    date = dateAfter(leg.at(-1)?.date ?? date, dice.between(1, 4));
  }
  const flights = legs.flat();
  const [first, last] = [Math.min(...flights.map(departureOf)), Math.max(...flights.map(arrivalOf))];
  const close = dice.of(flights.flatMap((flight) => [departureOf(flight), arrivalOf(flight)]));
  const now = dice.often(0.6)
    ? close + dice.between(-240, 180) * MINUTE
    : dice.between((first - 5 * DAY) / MINUTE, (last + 3 * HOUR) / MINUTE) * MINUTE;
  const offline = dice.often(0.25) ? dice.of([30, 90, 300, 900]) : 0;
  for (const flight of flights) {
    flight.isCancelled = dice.often(0.1);
    const moved = dice.of([-90, -40, -20, 10, 35, 120]);
    if (dice.often(0.2))
      flight.change = dice.of(['next flight', 'next flight', 'another way', 'dropped', moved]);
    // Nobody keeps a delay for longer.
    const isRecent = departureOf(flight) - (now - offline * MINUTE) > -0.5 * DAY;
    if (isRecent && dice.often(0.3)) flight.delay = dice.of([-20, 10, 25, 45, 90, 200, 400]);
  }
  // Which way stands for which flight, nobody could tell of two changes in one leg.
  for (const leg of legs) {
    const [first, ...others] = leg.filter(({ change }) => change !== '');
    if ([first, ...others].some((flight) => flight?.change === 'another way'))
      for (const flight of others) flight.change = '';
  }
  const travellers = dice.of([1, 1, 2]);
  return {
    now,
    offline,
    legs,
    travellers,
    hasInfant: dice.often(0.2),
    isOneRefunded: travellers > 1 && dice.often(0.25),
    checkedIn: dice.between(0, travellers),
    isRebooked: dice.often(0.15),
  };
}
