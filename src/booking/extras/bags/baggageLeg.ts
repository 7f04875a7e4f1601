import type { BaggageType } from '@/core/reservation/bagCodes';
import type { BagAmount, OffersByType } from '../offers/baggageOffers';

// The baggage list: a record for each leg, with an entry for each passenger. All of it is plain data.

export type CheckedBagType = 'extraBags' | 'extraBagsLight';

/** The place of one special bag; a passenger without any has one that is empty. */
export interface SpecialBagItem {
  /** Empty while nothing is chosen. */
  ancillaryCode: string;
  /** The name of its field in the card's form. */
  name: string;
}

/** One kind of bag of one passenger on one leg. */
export interface BagInfo {
  type: BaggageType;
  /** How many the fare includes, which is the lowest count. */
  included: number;
  /** The highest count. */
  limit: number;
  /** The included ones among them. */
  quantity: number;
  /** What a paid one weighs. */
  weightKg: number;
  /** What an included one weighs. */
  includedWeightKg: number;
  currency: BagAmount;
  /** The price of one more; nothing where no more is sold. */
  nextCurrency?: BagAmount;
  specialBagItems?: SpecialBagItem[];
}

export interface BagHistoryEntry {
  ancillaryCode: string;
  baggageType: BaggageType;
  /** Special bags have no price of their own. */
  currency?: BagAmount;
}

export interface PassengerBags {
  /** From 1. */
  passengerIndex: number;
  passengerType: string;
  name: string;
  initials: string;
  firstName: string;
  lastName: string;
  bags: Record<BaggageType, BagInfo>;
  /** Checked and special bags together. */
  quantityBags: number;
  hasProductsAncillaries: boolean;
  /** The paid bags, in the order of their positions. The initial lists are what the cart holds. */
  checkedBagsHistory: BagHistoryEntry[];
  initialCheckedBagsHistory: BagHistoryEntry[];
  specialBagsHistory: BagHistoryEntry[];
  initialSpecialBagsHistory: BagHistoryEntry[];
  currency: BagAmount;
}

export interface BaggageLeg {
  legIndex: number;
  isReturn: boolean;
  /** Prices name the leg as the cart does; the offers are filed under a code of their own. */
  legCode: string;
  baggageLegCode: string;
  departureIATA: string;
  arrivalIATA: string;
  fareFamily: string;
  currencyCode: string;
  isLegOperatedByZQ: boolean;
  extraBags: OffersByType;
  extraBagsLight: OffersByType;
  specialBags: OffersByType;
  currency: BagAmount;
  data: PassengerBags[];
}

/** What a row reports when its counter moves. */
export interface BagChange {
  baggageType: CheckedBagType;
  counter: number;
  legIndex: number;
  passengerIndex: number;
}
