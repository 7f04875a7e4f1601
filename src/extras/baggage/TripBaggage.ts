import type { BagsPropertyName } from '@/core/reservation/bagCodes';
import {
  bagsCodeOrder,
  CarryOnCode,
  codeBags20Kg,
  codeBags25Kg,
  MAX_BAGS,
  nextBagPosition,
  Status,
} from '@/core/reservation/bagCodes';
import {
  formatBenefitBaggage,
  formatBenefitCarryOn,
  formatBenefitInfantBaggage,
} from '@/reservation/benefits/includedBags';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { Closed, SalesRules } from '@/reservation/model/offers';
import { whyAllClosed } from '@/reservation/model/offers';
import type { ExtraRecord } from '@/reservation/model/record';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import type { BenefitsCore } from '../benefits/benefitsCore';
import { hasFreeBag } from '../benefits/benefitsCore';
import { cartBagsOf, isCarryOn, mapBaggageToAncillaryCart } from '../cart/cartBags';
import type { Ancillaries } from '../model/Ancillaries';
import type { CartAncillary, TripCart } from '../model/tripCart';

/** One row of a leg's list: a bag that is included, bought, in the cart, on offer or free. */
export interface BagEntry
  extends Pick<ExtraRecord, 'isRedemptionCobrand' | 'isRedemptionFF' | 'isRedemptionTier'> {
  code: string;
  status: string;
  weightKg?: number;
  /** What the cart holds, or would hold of an offer. */
  item?: CartAncillary;
}

/** What is known of one passenger's benefits on one leg: null for none, nothing while nobody knows. */
interface LegBenefits {
  nameNumber: string;
  legCode: string;
  core: BenefitsCore | null | undefined;
}

interface BaggageSources {
  now: number;
  trip: FlightDetail;
  offer: Ancillaries;
  cart: TripCart | undefined;
  /** What each leg’s fare includes, by leg code; missing while nobody knows. */
  fares: Record<string, FareBenefits | undefined>;
  benefits: LegBenefits[];
  rules: SalesRules;
  showCarryOn: boolean;
}

/** The legs whose baggage is shown: no flight of theirs has left or is cancelled. */
export const manageableLegs = (now: number, trip: FlightDetail): LegUIModel[] =>
  trip.legCollection.filter((leg) => leg.getStatusSegmentsAvailable(now).validateLegAvailable);

/** An infant's bag is listed with whoever carries the infant. */
export const travellersOf = (trip: FlightDetail): Passenger[] =>
  trip.passengers2.filter((passenger) => passenger.takesSeat());

const isCabinBag = ({ code }: { code: string }): boolean => code === CarryOnCode.CARRY_ON;
const isAddOn = ({ code }: { code: string }): boolean => code === CarryOnCode.ADD_ON_CARRY_ON;

/** The heavier class first, then the lighter one, then whatever else there is but the carry-on's extra weight. */
export function getManageBaggageInOrder<Bag extends { code: string }>(bags: Bag[]): Bag[] {
  const rankOf = ({ code }: Bag): number =>
    codeBags25Kg.includes(code) ? 0 : codeBags20Kg.includes(code) ? 1 : 2;
  return bags.filter((bag) => !isAddOn(bag)).sort((one, other) => rankOf(one) - rankOf(other));
}

/** The baggage of a trip, as every screen that shows, sells or redeems it has to see it. */
export class TripBaggage {
  readonly legs: LegUIModel[];
  /** The codes of the legs that bags are sold for. */
  readonly legsOnSale: string[];
  /** Why there is none. */
  readonly closed?: Closed;

  constructor(readonly sources: BaggageSources) {
    this.legs = manageableLegs(sources.now, sources.trip);
    this.legsOnSale = this.legs.map(({ legCode }) => legCode).filter((legCode) => !this.whyNoSale(legCode));
    this.closed = whyAllClosed(sources.now, sources.trip, 'bag', sources.rules);
  }

  /** Why no bag is sold for the leg. */
  whyNoSale(legCode: string): Closed | undefined {
    const { now, rules, trip } = this.sources;
    return whyAllClosed(now, trip, 'bag', rules, legCode);
  }

  /** What the passenger has bought or redeemed. */
  recordedBags(nameNumber: string, legCode: string): ExtraRecord[] {
    const { trip } = this.sources;
    const segmentCodes = trip.getSegmentsIdSByLegCode(legCode);
    return trip.getPaxByNameNumber2(nameNumber)?.getAllPaidBaggageByLegCode(segmentCodes) ?? [];
  }

  cartBags(nameNumber: string, legCode: string): CartAncillary[] {
    return cartBagsOf(this.sources.cart, nameNumber, legCode);
  }

  /** Checked bags that are the passenger's already: included, bought and redeemed ones. */
  countHeld(nameNumber: string, legCode: string): number {
    const included = this.sources.fares[legCode]?.checkedBags.quantities.ADT ?? 0;
    return included + this.recordedBags(nameNumber, legCode).filter((bag) => !isCarryOn(bag)).length;
  }

  /** Checked bags with those of the cart. */
  count(nameNumber: string, legCode: string): number {
    const inCart = this.cartBags(nameNumber, legCode).filter((bag) => !isCarryOn(bag));
    return this.countHeld(nameNumber, legCode) + inCart.length;
  }

  /** The code of the next checked bag of that weight; nothing beyond the limit. */
  nextCode(nameNumber: string, legCode: string, weight: BagsPropertyName): string | undefined {
    const bags = [...this.recordedBags(nameNumber, legCode), ...this.cartBags(nameNumber, legCode)];
    const position = nextBagPosition(
      this.count(nameNumber, legCode),
      bags.map(({ code }) => code),
    );
    return bagsCodeOrder[weight][position];
  }

  isFull(nameNumber: string, legCode: string): boolean {
    return this.count(nameNumber, legCode) >= MAX_BAGS;
  }

  /** Has a carry-on, or extra weight for one, that was bought or is in the cart. */
  hasCarryOnExtra(nameNumber: string, legCode: string): boolean {
    return [...this.recordedBags(nameNumber, legCode), ...this.cartBags(nameNumber, legCode)].some(isCarryOn);
  }

  /** Whether the fare's bags and the passenger's benefits are known: they decide what the next bag costs. */
  isKnown(nameNumber: string): boolean {
    return this.legsOnSale.every(
      (legCode) =>
        this.sources.fares[legCode] !== undefined && this.coreOf(nameNumber, legCode) !== undefined,
    );
  }

  coreOf(nameNumber: string, legCode: string): LegBenefits['core'] {
    return this.sources.benefits.find((each) => each.nameNumber === nameNumber && each.legCode === legCode)
      ?.core;
  }

  /** The free bags that the passenger can still redeem: one on each leg on which they have bought none. */
  freeBags(nameNumber: string): { code: string; legCode: string }[] {
    if (this.sources.trip.isStandBy) return [];
    return this.legsOnSale.flatMap((legCode) => {
      const code = bagsCodeOrder.extraBags[this.countHeld(nameNumber, legCode)];
      const isFree =
        hasFreeBag(this.coreOf(nameNumber, legCode)) &&
        this.recordedBags(nameNumber, legCode).every(isCarryOn);
      return code && isFree ? [{ code, legCode }] : [];
    });
  }

  /** A passenger whose cart holds a bag that is free by now: a benefit came after the cart was filled. */
  whoPaysForFreeBag(): string | undefined {
    return travellersOf(this.sources.trip)
      .map(({ passengerNameNumber }) => passengerNameNumber)
      .find((nameNumber) =>
        this.freeBags(nameNumber).some(({ legCode }) => !this.cartBags(nameNumber, legCode).every(isCarryOn)),
      );
  }

  /**
   * Everything that the passenger takes along on the leg, or could: what is free for the taking, then the bags for the
   * cabin and those for the hold.
   */
  listOf(nameNumber: string, legCode: string): BagEntry[] {
    const { fares, trip, showCarryOn } = this.sources;
    const recorded = this.recordedBags(nameNumber, legCode);
    const infantBag = trip.getInfantByNameNumber(nameNumber)
      ? formatBenefitInfantBaggage(fares[legCode])
      : undefined;
    const held: BagEntry[] = [
      ...recorded.filter(isAddOn),
      ...formatBenefitBaggage(fares[legCode], legCode),
      ...(infantBag ? [infantBag] : []),
      ...getManageBaggageInOrder(recorded),
    ];
    const inCart = this.cartBags(nameNumber, legCode).map(
      (item): BagEntry => ({ code: item.code, status: Status.ADDED, weightKg: item.weightKg, item }),
    );
    const free = this.freeBags(nameNumber)
      .filter((bag) => bag.legCode === legCode)
      .map(({ code }): BagEntry => ({ code, status: Status.BENEFITSCORE }));

    const cabin = showCarryOn ? inCart.find(isCarryOn) : undefined;
    const list = cabin
      ? [cabin, ...held, ...inCart.filter((bag) => bag !== cabin)]
      : [...(showCarryOn ? this.carryOnOf(nameNumber, legCode) : []), ...held, ...inCart];
    return [...free, ...list.filter(isCabinBag), ...list.filter((bag) => !isCabinBag(bag))];
  }

  /** What is on offer for the cabin; where nothing is, the carry-on of the fare. */
  private carryOnOf(nameNumber: string, legCode: string): BagEntry[] {
    const { fares, offer } = this.sources;
    const [bag] = offer.carryOn;
    const isSold = bag && !this.whyNoSale(legCode);
    const item = isSold ? mapBaggageToAncillaryCart(bag, legCode, true) : undefined;
    if (!item) return [formatBenefitCarryOn(fares[legCode]) ?? []].flat();
    if (this.hasCarryOnExtra(nameNumber, legCode)) return [];
    return [{ code: item.code, status: Status.OFFER, weightKg: item.weightKg, item }];
  }
}
