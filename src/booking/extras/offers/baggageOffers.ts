import { bagsCodeOrder, codeExtraBag, codeSpecialBags, MAX_BAGS } from '@/core/reservation/bagCodes';

export interface BagAmount {
  base: number;
  total: number;
  totalTax: number;
}

export interface BagPrice extends BagAmount {
  currencyCode: string;
  legCode: string;
  currencySabre?: unknown;
  departure?: string;
  destination?: string;
  origin?: string;
  farelogixDesignator?: string;
  isFarelogixPrice?: boolean;
  taxDetails?: unknown;
  /** Set on the carry-on that the fare includes. */
  isIncluded?: boolean;
}

export interface BaggageOffer {
  ancillaryCode: string;
  /** Handed back unchanged with a save. */
  ancillaryDetails?: unknown;
  operatingCarrier: string;
  type: string;
  currency: BagPrice;
}

export interface BaggageOffersAnswer {
  legs: { legCode: string; offers: { passengerType: string; ancillaries: BaggageOffer[] }[] }[];
}

/** The offers of one kind on one leg, by type of passenger. */
export type OffersByType = Record<string, BaggageOffer[]>;

const PASSENGER_TYPES = ['ADT', 'CHD', 'INF'];

/** The bags that are sold for the flights in the cart. */
export class AncillaryBaggageOffersUIModel {
  static readonly carryOnCodes: readonly string[] = codeExtraBag;
  static readonly extraBagsCodes: readonly string[] = bagsCodeOrder.extraBags;
  static readonly extraBagsLightCodes: readonly string[] = bagsCodeOrder.extraBagsLight;
  static readonly specialBagsCodes: readonly string[] = codeSpecialBags;
  /** The most bags of one passenger on one leg, checked and special ones together. */
  static readonly BAGGAGE_LIMIT = MAX_BAGS;
  static readonly CARRY_ON_LIMIT = 1;

  constructor(private readonly answer: Partial<BaggageOffersAnswer> = {}) {}

  /** The leg's offers with these codes, in the order of the codes. */
  private offersOf(legCode: string, codes: readonly string[]): OffersByType {
    const offers = this.answer.legs?.find((leg) => leg.legCode === legCode)?.offers ?? [];
    return Object.fromEntries(
      PASSENGER_TYPES.map((type) => {
        const sold = offers.find(({ passengerType }) => passengerType === type)?.ancillaries ?? [];
        return [
          type,
          codes.flatMap((code) => sold.find(({ ancillaryCode }) => ancillaryCode === code) ?? []),
        ];
      }),
    );
  }

  getCarryOnByLegCode(legCode: string): OffersByType {
    return this.offersOf(legCode, AncillaryBaggageOffersUIModel.carryOnCodes);
  }

  getExtraBagsByLegCode(legCode: string): OffersByType {
    return this.offersOf(legCode, AncillaryBaggageOffersUIModel.extraBagsCodes);
  }

  getExtraBagsLightByLegCode(legCode: string): OffersByType {
    return this.offersOf(legCode, AncillaryBaggageOffersUIModel.extraBagsLightCodes);
  }

  getSpecialBagsByLegCode(legCode: string): OffersByType {
    return this.offersOf(legCode, AncillaryBaggageOffersUIModel.specialBagsCodes);
  }
}
