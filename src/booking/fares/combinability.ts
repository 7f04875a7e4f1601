import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { CabinListRecord, FareListRecord } from './cabins';
import { mainCabinOf } from './cabins';
import type { CabinList, Fare, FareGroups, Flight } from './Flight';

// The two fares of a round trip have to stand on one level: in the same group of the configuration.

interface FarePair {
  outbound: string;
  inbound: string;
}

const NO_PAIR: FarePair = { outbound: '', inbound: '' };

/** The level of a fare family among the groups; one that no group holds stands below all. */
export const levelOf = (family: string, groups: FareGroups): number =>
  groups.findIndex((group) => group.includes(family));

/** The family of a higher level that stands for a lower one: the last of its brand that is sold, else the first. */
export function findEquivalentFare(lower: string, level: number, groups: FareGroups, flight: Flight): string {
  const { stem } = fareFamilyFacts(lower);
  const isOfBrand = (family: string) =>
    stem === 'SUMMIT' ? fareFamilyFacts(family).isSummit : fareFamilyFacts(family).stem === stem;
  const group = groups[level] ?? [];
  const sold = group.filter((family) => isOfBrand(family) && flight.getFareByFareFamily(family));
  return sold.at(-1) ?? group[0] ?? lower;
}

/** The pair to book: the flight on the lower level is raised to the other's. It may name a fare that is not sold. */
export function combineFares(
  outbound: string,
  inbound: string,
  groups: FareGroups,
  outboundFlight: Flight,
  inboundFlight: Flight,
): FarePair {
  const [there, back] = [levelOf(outbound, groups), levelOf(inbound, groups)];
  if (there === back) return { outbound, inbound };
  return there > back
    ? { outbound, inbound: findEquivalentFare(inbound, there, groups, inboundFlight) }
    : { outbound: findEquivalentFare(outbound, back, groups, outboundFlight), inbound };
}

/** A family's counterpart in another cabin; in Summit there may be several, of which a flight sells some. */
export function getFareEquivalenceByCabinList(
  groups: FareGroups,
  fareFamily: string,
  cabin: string,
  cabinList: CabinListRecord,
  fareList: FareListRecord,
  isNewBF: boolean,
): string | string[] | undefined {
  const isMain = cabin === mainCabinOf(cabinList);
  // The light fare exists in the main cabin only.
  const basic = isNewBF ? fareList.MAIN_BASIC : fareList.BASIC;
  const family = fareFamily === fareList.MAIN_LIGHT && !isMain ? basic : fareFamily;
  const group = groups.find((each) => family !== undefined && each.includes(family)) ?? [];
  if (cabin === cabinList.BUSINESS) return group.slice(2);
  return isMain ? group[0] : cabin === cabinList.ZQ_PLUS ? group[1] : undefined;
}

/** The fare of that family, else the first of its counterparts in the cabin that is sold. */
export function getFareOrEquivalence(
  fares: readonly Fare[],
  fareFamily: string,
  cabin: string,
  groups: FareGroups,
  cabinList: CabinListRecord,
  fareList: FareListRecord,
  isNewBF: boolean,
): Fare | undefined {
  const counterparts = getFareEquivalenceByCabinList(groups, fareFamily, cabin, cabinList, fareList, isNewBF);
  return [fareFamily, counterparts]
    .flat()
    .map((family) => fares.find((fare) => fare.fareFamily === family))
    .find(Boolean);
}

/** The families that a return may be sold in: all of every level on which one of the fares stands. */
export const fareExceptions = (fares: readonly Fare[], groups: FareGroups): string[] =>
  groups.filter((group) => fares.some(({ fareFamily }) => group.includes(fareFamily))).flat();

interface Combination {
  cabinListCMS: CabinList;
  combinabilityAndPriorityGroups: FareGroups;
  outboundCabin: string;
  outboundFare: string;
  outboundFlight: Flight;
  inboundCabin: string;
  inboundFare: string;
  inboundFlight: Flight;
}

/** The nearest pair that both flights sell, or the empty one. */
export function availableFareCombinability(wish: Combination, tried: Set<string> = new Set()): FarePair {
  const { combinabilityAndPriorityGroups: groups, inboundFlight, outboundFlight } = wish;
  // Raising can lead back to a pair that the walk has left behind.
  const attempt = `${wish.outboundFare} ${wish.inboundFare}`;
  if (tried.has(attempt)) return NO_PAIR;
  tried.add(attempt);

  const pair = combineFares(wish.outboundFare, wish.inboundFare, groups, outboundFlight, inboundFlight);
  if (!outboundFlight.getFareByFareFamily(pair.outbound))
    return nextFareBasedOnPriority({ ...wish, outboundFare: pair.outbound, isOB: true }, tried);
  if (!inboundFlight.getFareByFareFamily(pair.inbound))
    return nextFareBasedOnPriority({ ...wish, inboundFare: pair.inbound, isOB: false }, tried);
  return pair;
}

/** Tries again with the next family in the cabin of one of the flights. */
export function nextFareBasedOnPriority(
  { isOB, ...wish }: Combination & { isOB: boolean },
  tried?: Set<string>,
): FarePair {
  const cabin = isOB ? wish.outboundCabin : wish.inboundCabin;
  const families = wish.cabinListCMS.find(({ cabinKey }) => cabinKey === cabin)?.cabinFareFamilies ?? [];
  const next = families[families.indexOf(isOB ? wish.outboundFare : wish.inboundFare) + 1];
  if (!next) return NO_PAIR;
  return availableFareCombinability({ ...wish, [isOB ? 'outboundFare' : 'inboundFare']: next }, tried);
}
