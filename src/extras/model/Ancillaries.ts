/*
 * Turns the service's baggage offer into bags with a code, a weight and prices by leg.
 * `Ancillaries` makes a `Baggage` of each item it keeps and passes along the weight of the item's
 * class, in case the item has none. The carry-on list goes through a filter and a choice first;
 * the other two are taken whole.
 */
import { CarryOnCode, Status } from '@/core/reservation/bagCodes';
import { recordModel } from '@/core/validation/recordModel';
import type { LoyaltyRates } from './tripCart';

/** What a bag costs on one leg. */
export interface LegPrice {
  legCode: string;
  pointsAvailable: boolean;
  currency: {
    base?: number;
    currencyCode?: string;
    taxDetails?: { description: string; price: number }[];
    total: number;
    totalCPPoints?: number;
    totalTax?: number;
    totalUSD?: number;
  };
}

interface BaggageFields {
  baggageWeightCollection: { baggageWeightUnit: string; baggageFreeWeight: number }[];
  commercialName: string;
  currencyPerLeg: LegPrice[];
  groupCode: string;
  owningCarrierCode: string;
  ssrCode: string;
  status: string;
  subcodeProductZqr: string;
}

export type OfferItem = Partial<BaggageFields> & { rficSubcode: string };

/** The offer as the service answers it, and as the cache holds it. */
export interface OfferAnswer extends Partial<LoyaltyRates> {
  carryOn?: OfferItem[];
  extraBags?: OfferItem[];
  extraBagsLight?: OfferItem[];
}

/**
 * Comes to the names of the three bag lists. A list added to `OfferAnswer` joins by itself.
 */
export type OfferList = Exclude<keyof OfferAnswer, keyof LoyaltyRates>;

/** Kilograms and pounds. */
type Weight = readonly [number, number];

/**
 * The kilograms come first in each pair, as the constructor of `Baggage` unpacks them by position.
 */
export const WEIGHTS = {
  extraBags: [25, 55],
  extraBagsLight: [20, 44],
  addOn: [5, 11],
  carryOn: [10, 22],
} as const satisfies Record<string, Weight>;

/** One bag on offer. */
export class Baggage extends recordModel<BaggageFields>({
  baggageWeightCollection: [],
  commercialName: '',
  currencyPerLeg: [],
  groupCode: '',
  owningCarrierCode: '',
  ssrCode: '',
  status: Status.ADDED,
  subcodeProductZqr: '',
}) {
  readonly code: string;
  readonly weightKg: number;
  readonly weightLb: number;

  /** An item that doesn't tell its weight has that of its class. */
  constructor(item: OfferItem, [kg, lb]: Weight) {
    super(item);
    // Runs after `super`, since it reads a field of the instance. Units must match exactly, in
    // lower case. Each unit falls back on its own, and a weight of 0 is kept.
    const weightIn = (unit: string) =>
      this.baggageWeightCollection.find((weight) => weight?.baggageWeightUnit === unit)?.baggageFreeWeight;
    this.code = item.rficSubcode;
    this.weightKg = weightIn('kg') ?? kg;
    this.weightLb = weightIn('lb') ?? lb;
  }

  /**
   * Empty when the bag has no price for that leg.
   */
  getCurrencyPerLeg(legCode: string): LegPrice[] {
    return this.currencyPerLeg.filter((price) => price.legCode === legCode);
  }
}

const isCarryOn = ({ rficSubcode }: OfferItem): boolean => rficSubcode === CarryOnCode.CARRY_ON;

/** Who is offered a carry-on is offered no weight to add to it. */
function getCarryOn(items: OfferItem[]): Baggage[] {
  const carryOn = items.find(isCarryOn);
  // One carry-on among three items gives a list of just that bag, marked as an offer. Without one,
  // all the items become added weight of 5 kg unless they tell their own.
  return carryOn
    ? [new Baggage({ ...carryOn, status: Status.OFFER }, WEIGHTS.carryOn)]
    : items.map((item) => new Baggage(item, WEIGHTS.addOn));
}

/** The bags that can be bought for a trip. */
export class Ancillaries extends recordModel<LoyaltyRates>({
  localToUSDcurrencyRate: 0,
  rateUsdMxn: 0,
  rateUsdPP: 0,
}) {
  readonly carryOn: Baggage[];
  readonly extraBags: Baggage[];
  readonly extraBagsLight: Baggage[];

  constructor(answer: OfferAnswer = {}, isCarryOnEnabled = false) {
    super(answer);
    const { carryOn = [], extraBags = [], extraBagsLight = [] } = answer;
    // The filter has to come before the choice: while carry-ons are disabled, `getCarryOn` sees
    // none and so returns the weights to add.
    this.carryOn = getCarryOn(carryOn.filter((item) => isCarryOnEnabled || !isCarryOn(item)));
    this.extraBags = extraBags.map((item) => new Baggage(item, WEIGHTS.extraBags));
    this.extraBagsLight = extraBagsLight.map((item) => new Baggage(item, WEIGHTS.extraBagsLight));
  }

  /**
   * The first match wins, in the order carry-on, extra bags, light bags. No code finds no bag.
   */
  getBagByCode(code?: string): Baggage | undefined {
    return [...this.carryOn, ...this.extraBags, ...this.extraBagsLight].find((bag) => bag.code === code);
  }
}
