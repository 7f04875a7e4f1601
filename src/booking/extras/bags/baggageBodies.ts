import type { AncillaryUpdateBody, MarkedOffer } from '../offers/ancillaryBodies';
import { createTravelerInfo } from '../offers/ancillaryBodies';
import type { OffersByType } from '../offers/baggageOffers';
import type { BaggageLeg, BagHistoryEntry, PassengerBags } from './baggageLeg';

// What a save of checked or special bags sends: only what differs from the cart.

export function detectBagsHistoryChanges(current: BagHistoryEntry[], initial: BagHistoryEntry[]) {
  const notIn = (others: BagHistoryEntry[]) => (bag: BagHistoryEntry) =>
    !others.some(({ ancillaryCode }) => ancillaryCode === bag.ancillaryCode);
  return { elementsToAdd: current.filter(notIn(initial)), elementsToRemove: initial.filter(notIn(current)) };
}

interface Marking {
  bagsCollection: OffersByType;
  elements: BagHistoryEntry[];
  isAdded: boolean;
  passengerType: string;
}

export const filterAndUpdateBags = ({ bagsCollection, elements, isAdded, passengerType }: Marking) =>
  (bagsCollection[passengerType] ?? [])
    .filter((offer) => elements.some(({ ancillaryCode }) => ancillaryCode === offer.ancillaryCode))
    .map((offer): MarkedOffer => ({ ...offer, isAdded }));

/** The offers to add, then those to drop, that lead from the initial bags to the current ones. */
export function changedOffers(
  bagsCollection: OffersByType,
  passengerType: string,
  current: BagHistoryEntry[],
  initial: BagHistoryEntry[],
): MarkedOffer[] {
  const { elementsToAdd, elementsToRemove } = detectBagsHistoryChanges(current, initial);
  return [
    ...filterAndUpdateBags({ bagsCollection, elements: elementsToAdd, isAdded: true, passengerType }),
    ...filterAndUpdateBags({ bagsCollection, elements: elementsToRemove, isAdded: false, passengerType }),
  ];
}

/** A traveller for each passenger of the first leg, with that passenger's changes on every leg. */
export const bodyOfChanges = (
  baggageList: readonly BaggageLeg[],
  changesOf: (leg: BaggageLeg, passenger: PassengerBags) => MarkedOffer[],
): AncillaryUpdateBody => ({
  travelerInfo: (baggageList[0]?.data ?? []).map((traveler, index) =>
    createTravelerInfo(
      traveler,
      baggageList.flatMap((leg) => (leg.data[index] ? changesOf(leg, leg.data[index]) : [])),
    ),
  ),
});

const getCheckedBags = (leg: BaggageLeg, passenger: PassengerBags): MarkedOffer[] =>
  [leg.extraBags, leg.extraBagsLight].flatMap((offers) =>
    changedOffers(
      offers,
      passenger.passengerType,
      passenger.checkedBagsHistory,
      passenger.initialCheckedBagsHistory,
    ),
  );

export const getCheckedBagsReqBody = (baggageList: readonly BaggageLeg[]): AncillaryUpdateBody =>
  bodyOfChanges(baggageList, getCheckedBags);
