import { FareFamily, fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { BagAmount } from '../offers/baggageOffers';

/** One passenger on one leg. */
export interface CarryOnItem {
  name: string;
  initials: string;
  passengerIndex: number;
  passengerType: string;
  firstName: string;
  lastName: string;
  /** What is sold to this passenger here: the one in the cart, else the one on offer. Empty when there is none. */
  ancillaryCode: string;
  /** What one piece costs. */
  price: BagAmount;
  bag: { quantity: number; limit: number; weightKg: number; currency: BagAmount };
}

/** A leg as the carry-on step shows it. */
export interface CarryOnLeg {
  legIndex: number;
  /** The code under which the offers are filed. */
  legCode: string;
  fareFamily: string;
  operatingCarrier: string;
  isLegOperatedByZQ: boolean;
  currencyCode: string;
  departureIATA: string;
  arrivalIATA: string;
  isReturn: boolean;
  /** Everybody but the infants. */
  data: CarryOnItem[];
  currency: BagAmount;
}

const ADD_ON_KG = 5;

/** Whether it is the light fare, the only one without a carry-on. */
export const isMainLight = (fareFamily?: string): boolean => fareFamily === FareFamily.MAIN_LIGHT;

/** What the carry-on of a fare may weigh. */
export const getDefaultCarryOnWeightKgByFare = (fareFamily: string): number =>
  fareFamilyFacts(fareFamily).isSummit ? 18 : 10;

/** What a paid one may weigh: the light fare buys the plain carry-on, the others more weight for theirs. */
export const getCarryOnWeightKgByFare = (fareFamily: string): number =>
  getDefaultCarryOnWeightKgByFare(fareFamily) + (isMainLight(fareFamily) ? 0 : ADD_ON_KG);
