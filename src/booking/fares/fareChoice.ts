import { addAmounts } from '@/core/money/addAmounts';
import { amountLabel, formatNumberDecimals } from '@/core/money/money';
import type { FlightType } from '../model/searchAnswer';
import { combineFares, getFareOrEquivalence, levelOf } from './combinability';
import type { Fare, Flight } from './Flight';
import type { Fares } from './useFareConfiguration';

// Every amount on a fare or cabin card is a difference of `priceOf` over the fares that would be sent, so that a card,
// the total under it and the cart cannot disagree.

export type FareRules = Pick<
  Fares,
  'cabinListFromCMS' | 'cabins' | 'fareListFromCMS' | 'flexFares' | 'groups' | 'isNewBF'
>;

/** A one-way trip has no `inbound`. */
export interface Trip {
  outbound: Flight;
  inbound?: Flight;
}

/** The fares that go into the cart. */
export interface BookedFares {
  outbound: Fare;
  inbound?: Fare;
}

/** What the traveller has asked for; a family that cannot be had gives way to the nearest that can. */
export interface FareWish {
  cabins: Record<FlightType, string>;
  families: Record<FlightType, string>;
  /** One family on both flights, from the departure's cabin. */
  isSameFare: boolean;
}

export interface FareOnCard {
  fareFamily: string;
  fareId: number;
  /** What choosing it adds to the price of the trip; nothing for a card that cannot be chosen. */
  totalFare?: number;
  totalWithDecimals: string;
  /** "+$900" */
  total: string;
  isEnabled: boolean;
}

/** What the booked fares cost per adult, with taxes. */
export const priceOf = ({ inbound, outbound }: BookedFares): number =>
  addAmounts([outbound.getListedTotal(), inbound?.getListedTotal()]);

/** "+$1,234.50", "-$20" */
export const differenceLabel = (amount: number): string =>
  `${amount < 0 ? '-' : '+'}${amountLabel(Math.abs(amount))}`;

export const isBasicFare = (fareFamily: string, isNewBF: boolean): boolean =>
  fareFamily === (isNewBF ? 'MAIN_BASIC' : 'BASIC');

/** Raises the fare on the lower level to the other's; a flight that does not sell the raised one keeps its own. */
export function applyHiddenUpsell(
  { inbound, outbound }: Required<BookedFares>,
  trip: Required<Trip>,
  groups: FareRules['groups'],
): Required<BookedFares> {
  const pair = combineFares(outbound.fareFamily, inbound.fareFamily, groups, trip.outbound, trip.inbound);
  return {
    outbound: trip.outbound.getFareByFareFamily(pair.outbound) ?? outbound,
    inbound: trip.inbound.getFareByFareFamily(pair.inbound) ?? inbound,
  };
}

/** A fare of a list, and what is booked by choosing it; nothing if it cannot be chosen. */
interface Offer {
  fare: Fare;
  booked?: BookedFares;
}

const byPrice = (fares: Fare[]): Fare[] => fares.sort((a, b) => a.getListedTotal() - b.getListedTotal());

function cardOf({ booked, fare: { fareFamily, fareId } }: Offer, reference: number): FareOnCard {
  const totalFare = booked && addAmounts([priceOf(booked), -reference]);
  return {
    fareFamily,
    fareId,
    totalFare,
    totalWithDecimals: formatNumberDecimals(Math.abs(totalFare ?? 0)),
    total: differenceLabel(totalFare ?? 0),
    isEnabled: booked !== undefined,
  };
}

function nearest(offers: Offer[], family: string, groups: FareRules['groups']): Offer | undefined {
  const open = offers.filter(({ booked }) => booked);
  return (
    open.find(({ fare }) => fare.fareFamily === family) ??
    open.find(({ fare }) => levelOf(fare.fareFamily, groups) >= levelOf(family, groups)) ??
    open[0]
  );
}

interface FareChoice {
  /** The return has cards only while its fare is chosen apart. */
  cards: Record<FlightType, FareOnCard[]>;
  /** The fare whose card is marked. */
  marked: Partial<Record<FlightType, Fare>>;
  /** Nothing if the two flights cannot be sold together in this way. */
  booked?: BookedFares;
}

/**
 * The fare cards of a trip and what the wish comes to. A departure's card is priced against the cheapest way to fly in
 * the wished cabins, which is what the results showed; a return's card against the marked departure.
 */
export function chooseFares(trip: Trip, wish: FareWish, rules: FareRules): FareChoice {
  const { cabinListFromCMS, cabins, fareListFromCMS, flexFares, groups, isNewBF } = rules;
  const { inbound, outbound } = trip;
  const departures = byPrice(outbound.getFaresByCabin(wish.cabins.OUTBOUND, cabins));

  /** The light fare and the older basic one are sold for a whole round trip or not at all. */
  const isForBothOnly = (family: string) => family === 'MAIN_LIGHT' || (!isNewBF && family === 'BASIC');
  const withEquivalent = (fare: Fare): BookedFares | undefined => {
    if (!inbound) return { outbound: fare };
    const back = inbound.getEquivalentFareByCabin(fare.fareFamily, cabins, wish.cabins.INBOUND, groups);
    return back && { outbound: fare, inbound: back };
  };
  const bookedWith = (fare: Fare): BookedFares | undefined => {
    if (!inbound) return { outbound: fare };
    if (!wish.isSameFare) return isForBothOnly(fare.fareFamily) ? undefined : withEquivalent(fare);
    const back = getFareOrEquivalence(
      inbound.fares,
      fare.fareFamily,
      wish.cabins.OUTBOUND,
      groups,
      cabinListFromCMS,
      fareListFromCMS,
      isNewBF,
    );
    return back && { outbound: fare, inbound: back };
  };

  const offers = departures.map((fare) => ({ fare, booked: bookedWith(fare) }));
  const prices = (list: (BookedFares | undefined)[]) => list.flatMap((each) => (each ? priceOf(each) : []));
  const inCabins = prices(departures.map(withEquivalent));
  const cheapest = Math.min(...(inCabins.length > 0 ? inCabins : prices(offers.map(({ booked }) => booked))));
  const there = nearest(offers, wish.families.OUTBOUND, groups);
  const OUTBOUND = offers.map((offer) => cardOf(offer, cheapest));
  if (!inbound || wish.isSameFare || !there?.booked)
    return { cards: { OUTBOUND, INBOUND: [] }, marked: { OUTBOUND: there?.fare }, booked: there?.booked };

  const reference = priceOf(there.booked);
  const isFlex = (fare: Fare) => flexFares.includes(fare.fareFamily);
  const returns = byPrice(inbound.getFaresByCabin(wish.cabins.INBOUND, cabins)).map((fare): Offer => {
    const isBelow = levelOf(fare.fareFamily, groups) < levelOf(there.fare.fareFamily, groups);
    if (isBelow || isForBothOnly(fare.fareFamily) || (isFlex(there.fare) && !isFlex(fare))) return { fare };
    const booked = applyHiddenUpsell({ outbound: there.fare, inbound: fare }, { inbound, outbound }, groups);
    return { fare, booked };
  });
  const back = nearest(returns, wish.families.INBOUND, groups);
  return {
    cards: { OUTBOUND, INBOUND: returns.map((offer) => cardOf(offer, reference)) },
    marked: { OUTBOUND: there.fare, INBOUND: back?.fare },
    booked: back?.booked,
  };
}
