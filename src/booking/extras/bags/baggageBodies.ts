import type { LegCollectionProduct } from '../../cart/productItems';
import type {
  AncillaryBaggageOffersUIModel,
  BaggageOffer,
  BagPrice,
  OffersByType,
} from '../offers/baggageOffers';
import type { BaggageLeg, BagHistoryEntry, PassengerBags } from './baggageLeg';

// What the requests for bags send.

export const ADD_BAG = 1;
export const REMOVE_BAG = 0;

/** An ancillary to put into the cart or to take out: a bag, or the fee for installments. */
export interface AncillaryChange {
  actionCode?: string;
  ancillaryCode: string;
  ancillaryCurrency: Partial<BagPrice> & {
    currencyPerPassenger: string;
    currencyValue: string;
    zqrPoints: number;
  };
  ancillaryDetails?: unknown;
  operatingCarrier?: string;
  quantity: number;
  type: string;
}

export interface TravelerInfo {
  ancillaries: AncillaryChange[];
  firstName?: string;
  /** "01.01" for the first passenger. */
  id: string;
  lastName?: string;
  paxType?: string;
}

export interface AncillaryUpdateBody {
  travelerInfo: TravelerInfo[];
}

/** A leg as the ancillaries' services name it, which is not as the cart does: "MEX_ZQ_0047_2027-05-10". */
export function getBaggageLegCode(leg: { segments: readonly FlownSegment[] }): string {
  const [first] = leg.segments;
  if (!first) return '';
  const flight = String(first.operatingFlightCode).padStart(4, '0');
  const day = first.departureDateTime.slice(0, 10);
  return [first.departureAirport, leg.segments.at(-1)?.operatingCarrier, flight, day].join('_');
}

interface FlownSegment {
  departureAirport: string;
  departureDateTime: string;
  operatingCarrier: string;
  operatingFlightCode: number | string;
}

/** The body of the request for offers; nothing for a cart without flights. */
export function ancillaryBaggageBody(legCollection: readonly LegCollectionProduct[], legRegion: string) {
  if (legCollection.length === 0) return undefined;
  return {
    legsInfo: legCollection.map((leg) => ({
      legCode: getBaggageLegCode(leg),
      legRegion,
      segments: leg.segments.map(({ marketingCarrier, operatingCarrier, segmentCode }) => ({
        fareFamily: leg.fare.fareFamily ?? '',
        marketingCarrier,
        operatingCarrier,
        segmentCode,
      })),
    })),
  };
}

export type BaggageOffersBody = NonNullable<ReturnType<typeof ancillaryBaggageBody>>;

export function detectBagsHistoryChanges(current: BagHistoryEntry[], initial: BagHistoryEntry[]) {
  const notIn = (others: BagHistoryEntry[]) => (bag: BagHistoryEntry) =>
    !others.some(({ ancillaryCode }) => ancillaryCode === bag.ancillaryCode);
  return { elementsToAdd: current.filter(notIn(initial)), elementsToRemove: initial.filter(notIn(current)) };
}

type MarkedOffer = BaggageOffer & { isAdded: boolean };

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

type Traveler = Pick<PassengerBags, 'firstName' | 'lastName' | 'passengerIndex' | 'passengerType'>;

export const travelerIdOf = (passengerIndex: number): string =>
  `${String(passengerIndex).padStart(2, '0')}.01`;

export const createTravelerInfo = (traveler: Traveler, offers: readonly MarkedOffer[]): TravelerInfo => ({
  ancillaries: offers.map(({ currency: { isIncluded: _isIncluded, ...price }, isAdded, ...offer }) => ({
    actionCode: '',
    ancillaryCode: offer.ancillaryCode,
    ancillaryCurrency: { ...price, currencyPerPassenger: '', currencyValue: '', zqrPoints: 0 },
    ancillaryDetails: offer.ancillaryDetails,
    operatingCarrier: offer.operatingCarrier,
    quantity: isAdded ? ADD_BAG : REMOVE_BAG,
    type: offer.type,
  })),
  firstName: traveler.firstName,
  id: travelerIdOf(traveler.passengerIndex),
  lastName: traveler.lastName,
  paxType: traveler.passengerType,
});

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

export type CarryOnTraveler = Traveler & { ancillaryCode: string; legCode: string; selected: boolean };

/** Give it only those whose choice differs from the cart. */
export const ancillariesBodyCarryOn = (
  travelers: readonly CarryOnTraveler[],
  offers: AncillaryBaggageOffersUIModel,
): AncillaryUpdateBody => ({
  travelerInfo: travelers.map((traveler) =>
    createTravelerInfo(
      traveler,
      (offers.getCarryOnByLegCode(traveler.legCode)[traveler.passengerType] ?? [])
        .filter(
          ({ ancillaryCode, currency }) => !currency.isIncluded && ancillaryCode === traveler.ancillaryCode,
        )
        .map((offer) => ({ ...offer, isAdded: traveler.selected })),
    ),
  ),
});

export const hasChanges = ({ travelerInfo }: AncillaryUpdateBody): boolean =>
  travelerInfo.some(({ ancillaries }) => ancillaries.length > 0);

/** Ancillaries of a request in the form that the cart has them in. */
export function groupAncillariesToPerLeg(items: readonly AncillaryChange[] = []) {
  return [...new Set(items.map(({ ancillaryCode }) => ancillaryCode))].map((code) => {
    const group = items.filter(({ ancillaryCode }) => ancillaryCode === code);
    return {
      ancillaryCode: code,
      currencyPerLeg: group.map(({ ancillaryCurrency: price }) => ({
        assignedQuantity: 0,
        base: price.base,
        currencyCode: price.currencyCode,
        departure: price.departure,
        destination: price.destination,
        legCode: price.legCode ?? '',
        origin: price.origin,
        points: price.zqrPoints,
        surcharges: 1,
        taxes: { TAX: price.totalTax },
        total: price.total,
        totalTaxes: price.totalTax,
      })),
      quantity: group.length,
      type: group[0]?.type ?? '',
    };
  });
}
