/*
 * Builds the baggage rows of each leg in the cart from three sources: what the fare includes, what
 * the cart holds and what the offers sell. `entryOf` makes one passenger's entry, starting from
 * zero sums, and `buildBaggageList` then runs each entry through `changePassenger`, which works
 * out the next prices, the bag count and the sums. That pass has to come last, because it reads
 * the bags, the offers and the other entries of the leg. `withoutCarryOn` takes a finished leg and
 * uses the same recalculation after dropping the paid carry-on.
 */
import type { BaggageType } from '@/core/reservation/bagCodes';
import { codeBags20Kg, codeBags25Kg, codeExtraBag, codeSpecialBags } from '@/core/reservation/bagCodes';
import { PassengerType } from '@/core/reservation/passengerType';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import type { Products } from '../../cart/Products';
import type { PassengerProduct } from '../../cart/productItems';
import { getCarryOnWeightKgByFare } from '../carry-on/carryOnLeg';
import { getBaggageLegCode } from '../offers/ancillaryBodies';
import type { AncillaryBaggageOffersUIModel } from '../offers/baggageOffers';
import { createNexSpecialBagCurrency, withSpecialItems } from '../special-bags/specialBags';
import { travelerOf } from '../travelerOf';
import type { BaggageLeg, BagHistoryEntry, BagInfo, PassengerBags } from './baggageLeg';
import {
  changePassenger,
  getProductsCurrencyBags,
  NO_AMOUNT,
  orderAncillaries,
  withCheckedHistory,
} from './baggageList';

/**
 * Either field may be missing; `entryOf` then counts it as zero.
 */
type Allowance = { quantity?: number; weightKg?: number };

/** What a fare includes; empty while nobody knows. */
interface IncludedBags {
  carryOn?: Allowance;
  /**
   * Of `quantities` only the count for infants is read; for everybody else `quantity` applies.
   */
  checkedBags?: Allowance & { quantities?: Partial<FareBenefits['checkedBags']['quantities']> };
}

/**
 * The leg must already have its offers, fare family and leg code, since limits, weights and prices
 * are read from it.
 */
function entryOf(passenger: PassengerProduct, leg: BaggageLeg, { carryOn, checkedBags }: IncludedBags) {
  const traveler = travelerOf(passenger);
  const { passengerType } = traveler;
  const isInfant = passengerType === PassengerType.INFANT;
  const priceOf = (codes: readonly string[]) =>
    getProductsCurrencyBags(passenger.ancillaries, codes, leg.legCode);
  // A code counts on this leg only with a quantity above zero and a price entry for the leg, so a
  // bag bought for the outbound flight does not turn up on the inbound one. Sorting matters for
  // the checked bags, whose history stands for consecutive positions.
  const held = (codes: readonly string[]) =>
    orderAncillaries(passenger)
      .filter(({ ancillaryCode, quantity }) => quantity > 0 && codes.includes(ancillaryCode))
      .filter(({ currencyPerLeg }) => currencyPerLeg.some(({ legCode }) => legCode === leg.legCode))
      .map(({ ancillaryCode }) => ancillaryCode);

  // `info` is spread last, so its fields win over the zeros. A kind without it, like
  // `extraWeights`, shifts no position and adds no price.
  const kind = (type: BaggageType, info: Partial<BagInfo> = {}): BagInfo => ({
    currency: NO_AMOUNT,
    included: 0,
    includedWeightKg: 0,
    limit: 0,
    quantity: 0,
    type,
    weightKg: 0,
    ...info,
  });
  const includedCarryOn = isInfant ? 0 : (carryOn?.quantity ?? 0);
  // Only the two checked lists are asked for, so a code that is not in the 25 kg list comes from
  // the 20 kg one. Each bag keeps its own price, which lets the history be summed by kind later.
  const checked = held([...codeBags25Kg, ...codeBags20Kg]).map(
    (ancillaryCode): BagHistoryEntry => ({
      ancillaryCode,
      baggageType: codeBags25Kg.includes(ancillaryCode) ? 'extraBags' : 'extraBagsLight',
      currency: priceOf([ancillaryCode]),
    }),
  );
  const special = held(codeSpecialBags);

  // The checked kinds carry no quantity or price yet, because `withCheckedHistory` sets both: with
  // 1 included and 2 paid 25 kg bags the quantity becomes 3, while the price covers the 2 paid
  // ones. Included bags are booked under `extraBags` alone. `initialCheckedBagsHistory` keeps what
  // the cart holds, so that `withCheckedBags` can find a held bag's price by its code.
  const bare: PassengerBags = {
    ...traveler,
    bags: {
      carryOn: kind('carryOn', {
        currency: priceOf(codeExtraBag),
        included: includedCarryOn,
        includedWeightKg: carryOn?.weightKg ?? 0,
        quantity: includedCarryOn + held(codeExtraBag).length,
        weightKg: getCarryOnWeightKgByFare(leg.fareFamily),
      }),
      extraBags: kind('extraBags', {
        included: (isInfant ? checkedBags?.quantities?.INF : checkedBags?.quantity) ?? 0,
        includedWeightKg: checkedBags?.weightKg ?? 0,
        limit: leg.extraBags[passengerType]?.length ?? 0,
        weightKg: 25,
      }),
      extraBagsLight: kind('extraBagsLight', {
        limit: leg.extraBagsLight[passengerType]?.length ?? 0,
        weightKg: 20,
      }),
      extraWeights: kind('extraWeights'),
      specialBags: kind('specialBags', {
        limit: leg.specialBags[passengerType]?.length ?? 0,
        nextCurrency: createNexSpecialBagCurrency(leg.specialBags)[passengerType],
      }),
    },
    checkedBagsHistory: [],
    currency: NO_AMOUNT,
    hasProductsAncillaries: checked.length + special.length > 0,
    initialCheckedBagsHistory: checked,
    initialSpecialBagsHistory: [],
    quantityBags: 0,
    specialBagsHistory: [],
  };
  const entry = withSpecialItems(withCheckedHistory(bare, checked), special, priceOf(codeSpecialBags));
  // `bare` has an empty special history, so the initial one can be taken only from the finished
  // entry.
  return { ...entry, initialSpecialBagsHistory: entry.specialBagsHistory };
}

interface Sources {
  currencyCode: string;
  /** What the fare of each leg includes. */
  included: readonly IncludedBags[];
  offers: AncillaryBaggageOffersUIModel;
  products: Products;
}

/** The bags that the fares include and the cart holds. Without offers the list still adds up, but sells nothing. */
export const buildBaggageList = ({ currencyCode, included, offers, products }: Sources): BaggageLeg[] =>
  products.legCollection.map((cartLeg, legIndex) => {
    // The offers are looked up by this code, the cart's prices by `legCode`; keep the two apart.
    const baggageLegCode = getBaggageLegCode(cartLeg);
    // `data` starts empty because `entryOf` needs the leg before there is any entry.
    const leg: BaggageLeg = {
      arrivalIATA: cartLeg.getLastSegment()?.arrivalAirport ?? '',
      baggageLegCode,
      currency: NO_AMOUNT,
      currencyCode,
      data: [],
      departureIATA: cartLeg.getFirstSegment()?.departureAirport ?? '',
      extraBags: offers.getExtraBagsByLegCode(baggageLegCode),
      extraBagsLight: offers.getExtraBagsLightByLegCode(baggageLegCode),
      fareFamily: cartLeg.fare.fareFamily ?? '',
      isLegOperatedByZQ: cartLeg.isOperatedOnlyByZQ(),
      isReturn: legIndex === 1,
      legCode: cartLeg.legCode,
      legIndex,
      specialBags: offers.getSpecialBagsByLegCode(baggageLegCode),
    };
    // Allowances are matched to legs by index; a leg without one gets an empty object and so no
    // included bags.
    const data = products.passengers.map((passenger) => entryOf(passenger, leg, included[legIndex] ?? {}));
    // The callback changes nothing: the pass is made for what `changePassenger` works out around
    // it. The start value must already hold all entries, since that function only maps existing
    // ones and would leave an empty leg empty.
    return data.reduce<BaggageLeg>(
      (summed, { passengerIndex }) => changePassenger(summed, passengerIndex, (entry) => entry),
      { ...leg, data },
    );
  });

/** The leg without its paid carry-on: the step of the checked bags adds up its own rows only. */
export const withoutCarryOn = (leg: BaggageLeg): BaggageLeg =>
  leg.data.reduce(
    (rest, { passengerIndex }) =>
      changePassenger(rest, passengerIndex, ({ bags, ...entry }) => ({
        ...entry,
        bags: { ...bags, carryOn: { ...bags.carryOn, currency: NO_AMOUNT, quantity: bags.carryOn.included } },
      })),
    leg,
  );
