import { addAmounts } from '@/core/money/addAmounts';
import type { BaggageType } from '@/core/reservation/bagCodes';
import { bagPositionOf, bagsCodeOrder, codeSpecialBags } from '@/core/reservation/bagCodes';
import type { AncillaryProduct } from '../../cart/productItems';
import type { BagAmount, BaggageOffer } from '../offers/baggageOffers';
import type { BaggageLeg, BagHistoryEntry, CheckedBagType, PassengerBags } from './baggageLeg';

// How the baggage list changes and adds up. Nothing here changes what it is given.

/** What counts as baggage among the cart's ancillaries. */
export const extraSpecialBagsCodes: readonly string[] = [
  ...bagsCodeOrder.extraBags,
  ...bagsCodeOrder.extraBagsLight,
  ...codeSpecialBags,
];

export function calculateDataCurrency(entries?: readonly { currency?: BagAmount }[]): BagAmount {
  const sum = (field: keyof BagAmount) =>
    addAmounts((entries ?? []).map(({ currency }) => currency?.[field]));
  return { base: sum('base'), total: sum('total'), totalTax: sum('totalTax') };
}

/** What all legs cost together, by the sums of each. */
export const calculateLegsCurrency = calculateDataCurrency;

export const NO_AMOUNT = calculateDataCurrency([]);

export const calculateBagsCurrency = (bags: PassengerBags['bags']): BagAmount =>
  calculateDataCurrency(Object.values(bags));

export const calculateCheckedBaggageHistoryCurrency = (history: BagHistoryEntry[], type: BaggageType) =>
  calculateDataCurrency(history.filter(({ baggageType }) => baggageType === type));

/** What the cart charges on a leg for the ancillaries with these codes. */
export const getProductsCurrencyBags = (
  ancillaries: readonly AncillaryProduct[],
  codes: readonly string[],
  legCode: string,
): BagAmount =>
  calculateDataCurrency(
    ancillaries
      .filter(({ ancillaryCode, quantity }) => quantity > 0 && codes.includes(ancillaryCode))
      .flatMap(({ currencyPerLeg }) => currencyPerLeg.find((price) => price.legCode === legCode) ?? [])
      .map(({ base, total, totalTaxes }) => ({
        currency: { base: base ?? 0, total: total ?? 0, totalTax: totalTaxes ?? 0 },
      })),
  );

/** Which bag of its passenger a code stands for, from 1; 0 for what is no checked bag. */
const positionOf = (code: string): number => bagPositionOf(code) + 1;

/** The ancillaries with the checked bags in the order of their positions, behind whatever else there is. */
export const orderAncillaries = <Held extends { ancillaryCode: string }>(passenger: {
  ancillaries: readonly Held[];
}): Held[] =>
  [...passenger.ancillaries].sort(
    (one, other) => positionOf(one.ancillaryCode) - positionOf(other.ancillaryCode),
  );

/** By its code, not by its place in the list: an answer may leave out the positions that the fare includes. */
const offerAt = (offers: readonly BaggageOffer[] | undefined, position: number) =>
  offers?.find(({ ancillaryCode }) => positionOf(ancillaryCode) === position);

export const getNextBagCurrency = (offers: readonly BaggageOffer[] | undefined, position: number) =>
  offerAt(offers, position)?.currency;

/**
 * The position of the next checked bag. A special bag counts towards the limit but takes none: removing it would
 * leave a gap, and the next checked bag would get the code of one that is there already.
 */
export function getNextBagOrder({
  extraBags,
  extraBagsLight,
  extraWeights,
  specialBags,
}: PassengerBags['bags']) {
  const checked = extraBags.quantity + extraBagsLight.quantity + extraWeights.quantity;
  return { nextBagOrder: checked + 1, quantityBags: checked + specialBags.quantity };
}

interface BagDataInput {
  bags: PassengerBags['bags'];
  extraBagsLeg?: BaggageOffer[];
  extraBagsLightLeg?: BaggageOffer[];
}

/** The next checked bag with its price in either weight, both at the same position. */
export function getBagData({ bags, extraBagsLeg, extraBagsLightLeg }: BagDataInput) {
  const { nextBagOrder, quantityBags } = getNextBagOrder(bags);
  return {
    nextBagOrder,
    nextExtraBagsCurrency: getNextBagCurrency(extraBagsLeg, nextBagOrder),
    nextExtraBagsLightCurrency: getNextBagCurrency(extraBagsLightLeg, nextBagOrder),
    quantityBags,
  };
}

/** The leg with a passenger's entry changed, and with all that follows from its bags worked out again. */
export function changePassenger(
  leg: BaggageLeg,
  passengerIndex: number,
  change: (passenger: PassengerBags) => PassengerBags,
): BaggageLeg {
  const data = leg.data.map((old) => {
    if (old.passengerIndex !== passengerIndex) return old;
    const passenger = change(old);
    const { bags, passengerType } = passenger;
    const next = getBagData({
      bags,
      extraBagsLeg: leg.extraBags[passengerType],
      extraBagsLightLeg: leg.extraBagsLight[passengerType],
    });
    return {
      ...passenger,
      bags: {
        ...bags,
        extraBags: { ...bags.extraBags, nextCurrency: next.nextExtraBagsCurrency },
        extraBagsLight: { ...bags.extraBagsLight, nextCurrency: next.nextExtraBagsLightCurrency },
      },
      currency: calculateBagsCurrency(bags),
      quantityBags: next.quantityBags,
    };
  });
  return { ...leg, data, currency: calculateDataCurrency(data) };
}

/** The entry with these paid checked bags. */
export function withCheckedHistory(passenger: PassengerBags, history: BagHistoryEntry[]): PassengerBags {
  const kind = (type: CheckedBagType) => ({
    ...passenger.bags[type],
    currency: calculateCheckedBaggageHistoryCurrency(history, type),
    quantity:
      passenger.bags[type].included + history.filter(({ baggageType }) => baggageType === type).length,
  });
  return {
    ...passenger,
    bags: { ...passenger.bags, extraBags: kind('extraBags'), extraBagsLight: kind('extraBagsLight') },
    checkedBagsHistory: history,
  };
}

/** The kinds of a passenger's paid checked bags, in the order of their positions. */
export const checkedKindsOf = ({ checkedBagsHistory }: PassengerBags): CheckedBagType[] =>
  checkedBagsHistory.map(({ baggageType }) => baggageType as CheckedBagType);

/**
 * The leg on which a passenger pays for bags of these kinds. They take the positions behind the included bags, each at
 * the price of its position; one that the cart holds already keeps the price that it has there.
 */
export const withCheckedBags = (leg: BaggageLeg, passengerIndex: number, kinds: readonly CheckedBagType[]) =>
  changePassenger(leg, passengerIndex, (passenger) => {
    const { extraBags, extraBagsLight, extraWeights } = passenger.bags;
    const history: BagHistoryEntry[] = [];
    for (const baggageType of kinds) {
      const position =
        extraBags.included + extraBagsLight.included + extraWeights.quantity + history.length + 1;
      const offer = offerAt(leg[baggageType][passenger.passengerType], position);
      if (!offer) continue;
      const { ancillaryCode, currency } = offer;
      const held = passenger.initialCheckedBagsHistory.find((bag) => bag.ancillaryCode === ancillaryCode);
      history.push(held ?? { ancillaryCode, baggageType, currency });
    }
    return withCheckedHistory(passenger, history);
  });

interface LegChange {
  baggageType: CheckedBagType;
  counter: number;
  leg: BaggageLeg;
  passengerIndex: number;
}

/** One bag more where the counter has risen, else the last one of the kind less. */
export function updateLegData({ baggageType, counter, leg, passengerIndex }: LegChange): BaggageLeg {
  const passenger = leg.data.find((each) => each.passengerIndex === passengerIndex);
  if (!passenger) return leg;
  const kinds = checkedKindsOf(passenger);
  const last = kinds.lastIndexOf(baggageType);
  const isAddition = counter > passenger.bags[baggageType].quantity;
  return withCheckedBags(
    leg,
    passengerIndex,
    isAddition ? [...kinds, baggageType] : kinds.filter((_kind, index) => index !== last),
  );
}

/** Whether the cart holds the same checked bags for everybody on both legs. */
export function checkSameCheckedBags([outbound, inbound]: readonly BaggageLeg[]): boolean {
  const codesOf = ({ data }: BaggageLeg) =>
    JSON.stringify(data.map((each) => each.initialCheckedBagsHistory.map((bag) => bag.ancillaryCode)));
  return outbound !== undefined && inbound !== undefined && codesOf(outbound) === codesOf(inbound);
}
