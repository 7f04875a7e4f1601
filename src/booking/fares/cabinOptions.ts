import { addAmounts } from '@/core/money/addAmounts';
import type { FlightType } from '../model/searchAnswer';
import { getFareOrEquivalence, levelOf } from './combinability';
import type { Fare, Flight } from './Flight';
import type { FareRules, FareWish, Trip } from './fareChoice';
import { chooseFares, differenceLabel, priceOf } from './fareChoice';

/** The fare that a family turns into in a cabin: its counterpart, else the cheapest from its level up, else the best. */
function getFareInCabin(flight: Flight, family: string, cabin: string, rules: FareRules): Fare | undefined {
  const { cabinListFromCMS, cabins, fareListFromCMS, groups, isNewBF } = rules;
  const fares = flight.getFaresByCabin(cabin, cabins).sort((a, b) => a.getListedTotal() - b.getListedTotal());
  return (
    getFareOrEquivalence(fares, family, cabin, groups, cabinListFromCMS, fareListFromCMS, isNewBF) ??
    fares.find(({ fareFamily }) => levelOf(fareFamily, groups) >= levelOf(family, groups)) ??
    fares.at(-1)
  );
}

interface Change {
  trip: Trip;
  rules: FareRules;
  /** What is in the cart. */
  start: FareWish;
  /** What is chosen on the screen. */
  wish: FareWish;
  /** The flights that change their cabin together. */
  directions: readonly FlightType[];
}

/** The wish with these flights in a cabin, each on the counterpart of the fare that it started from. */
function wishInCabin(cabin: (direction: FlightType) => string, change: Change): FareWish {
  const { directions, rules, start, trip, wish } = change;
  const [cabins, families] = [{ ...wish.cabins }, { ...wish.families }];
  for (const direction of directions) {
    const flight = direction === 'OUTBOUND' ? trip.outbound : trip.inbound;
    cabins[direction] = cabin(direction);
    const fare = flight && getFareInCabin(flight, start.families[direction], cabins[direction], rules);
    families[direction] = fare?.fareFamily ?? '';
  }
  return { cabins, families, isSameFare: families.OUTBOUND === families.INBOUND };
}

/** What moving these flights to a cabin comes to, against leaving them where they started. */
export function getCabinOption(cabin: string, change: Change) {
  const { directions, rules, start, trip } = change;
  // The cabin that the flights are in keeps the fare that has been picked there since.
  const isChosen = directions.every((direction) => change.wish.cabins[direction] === cabin);
  const wish = isChosen ? change.wish : wishInCabin(() => cabin, change);
  const unchanged = wishInCabin((direction) => start.cabins[direction], change);
  const after = chooseFares(trip, wish, rules).booked;
  const before = chooseFares(trip, unchanged, rules).booked ?? chooseFares(trip, start, rules).booked;
  const fare = directions.includes('OUTBOUND') ? after?.outbound : after?.inbound;
  return {
    fareFamily: fare?.fareFamily ?? '',
    isDisabled: !after,
    total: differenceLabel(after && before ? addAmounts([priceOf(after), -priceOf(before)]) : 0),
    wish,
  };
}
