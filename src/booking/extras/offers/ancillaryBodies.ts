import type { LegCollectionProduct } from '../../cart/productItems';
import type { BaggageOffer, BagPrice } from './baggageOffers';

// What the requests for the extras of a booking send, whatever the extra is.

/** The quantities that put an extra into the cart and take it out. */
export const ADD_BAG = 1;
export const REMOVE_BAG = 0;

/** An extra to put into the cart or to take out; the fee for installments is one too. */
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

/** The changes of one passenger. */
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

/** The body of the request for what is sold on the flights of the cart; nothing for a cart without flights. */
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

/** An offer to take, or one to give back. */
export type MarkedOffer = BaggageOffer & { isAdded: boolean };

/** Who takes an extra. */
export interface Traveler {
  firstName: string;
  lastName: string;
  /** From 1. */
  passengerIndex: number;
  passengerType: string;
}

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

export const hasChanges = ({ travelerInfo }: AncillaryUpdateBody): boolean =>
  travelerInfo.some(({ ancillaries }) => ancillaries.length > 0);

/** The extras of a request, in the form that the cart has them in. */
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
