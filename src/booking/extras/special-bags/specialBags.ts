import { bodyOfChanges, changedOffers } from '../bags/baggageBodies';
import type { BaggageLeg, PassengerBags, SpecialBagItem } from '../bags/baggageLeg';
import { calculateDataCurrency, changePassenger } from '../bags/baggageList';
import type { AncillaryUpdateBody } from '../offers/ancillaryBodies';
import type { BagAmount, OffersByType } from '../offers/baggageOffers';

const PREFIX_SPECIAL_BAG_NAME = 'specialBag_';

/** What one more special bag costs each type of passenger: whatever the item, as much as the first on offer. */
export const createNexSpecialBagCurrency = (offers: OffersByType): Record<string, BagAmount | undefined> =>
  Object.fromEntries(Object.entries(offers).map(([type, [first]]) => [type, first?.currency]));

export const calculateSpecialBagsCurrencyForAllLegs = (legs: readonly BaggageLeg[]): BagAmount =>
  calculateDataCurrency(legs.flatMap(({ data }) => data.map(({ bags }) => bags.specialBags)));

/** The code of each special bag that a passenger has counted; an empty one where no item is chosen yet. */
export const specialCodesOf = ({ bags: { specialBags } }: PassengerBags): string[] =>
  (specialBags.specialBagItems ?? [])
    .slice(0, specialBags.quantity)
    .map(({ ancillaryCode }) => ancillaryCode);

/** The entry with a special bag for each code. */
export function withSpecialItems(
  passenger: PassengerBags,
  codes: string[],
  currency: BagAmount,
): PassengerBags {
  const specialBagItems = (codes.length > 0 ? codes : ['']).map(
    (ancillaryCode, index): SpecialBagItem => ({
      ancillaryCode,
      name: `${PREFIX_SPECIAL_BAG_NAME}${index + 1}`,
    }),
  );
  return {
    ...passenger,
    bags: {
      ...passenger.bags,
      specialBags: { ...passenger.bags.specialBags, currency, quantity: codes.length, specialBagItems },
    },
    specialBagsHistory: codes
      .filter((code) => code.trim())
      .map((ancillaryCode) => ({ ancillaryCode, baggageType: 'specialBags' })),
  };
}

/** The leg on which a passenger takes these special bags, at the leg's own price. */
export const withSpecialBags = (leg: BaggageLeg, passengerIndex: number, codes: string[]): BaggageLeg =>
  changePassenger(leg, passengerIndex, (passenger) => {
    const currency = createNexSpecialBagCurrency(leg.specialBags)[passenger.passengerType];
    return withSpecialItems(passenger, codes, calculateDataCurrency(codes.map(() => ({ currency }))));
  });

export interface SpecialBagChange {
  counter: number;
  passengerIndex: number;
  /** The item that was chosen, if any, and the name of its slot. */
  ancillaryCode?: string;
  specialBagItemName?: string;
}

/** A counter has moved or an item was chosen; a falling count drops the last slots. */
export function updateSpecialBagsLegData(change: SpecialBagChange & { leg: BaggageLeg }): BaggageLeg {
  const { ancillaryCode = '', counter, leg, passengerIndex, specialBagItemName } = change;
  const slots = leg.data.find((each) => each.passengerIndex === passengerIndex)?.bags.specialBags
    .specialBagItems;
  const codes = Array.from({ length: counter }, (_, index) => {
    const slot = slots?.[index];
    return slot && slot.name === specialBagItemName ? ancillaryCode : (slot?.ancillaryCode ?? '');
  });
  return withSpecialBags(leg, passengerIndex, codes);
}

/** Whether both legs carry as many special bags of the same kinds, whoever takes them. */
export function checkSameSpecialBags([outbound, inbound]: readonly BaggageLeg[]): boolean {
  const summary = ({ data }: BaggageLeg) => {
    const codes = data.flatMap(specialCodesOf);
    return [codes.length, ...new Set(codes.filter(Boolean).sort())].join();
  };
  return outbound !== undefined && inbound !== undefined && summary(outbound) === summary(inbound);
}

export const hasSpecialOffers = ({ isLegOperatedByZQ, specialBags }: BaggageLeg): boolean =>
  isLegOperatedByZQ && Object.values(specialBags).some((offers) => offers.length > 0);

/** Whether a bag is counted but has no item: it would be priced and never sent. */
export const hasEmptySlot = (legs: readonly BaggageLeg[]): boolean =>
  legs.some(({ data }) => data.some((passenger) => specialCodesOf(passenger).includes('')));

export const getSpecialBagsReqBody = (baggageList: readonly BaggageLeg[]): AncillaryUpdateBody =>
  bodyOfChanges(baggageList, (leg, { initialSpecialBagsHistory, passengerType, specialBagsHistory }) =>
    changedOffers(leg.specialBags, passengerType, specialBagsHistory, initialSpecialBagsHistory),
  );
