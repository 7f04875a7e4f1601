import { addAmounts } from '@/core/money/addAmounts';
import type { BagsPropertyName } from '@/core/reservation/bagCodes';
import { bagsCodeOrder } from '@/core/reservation/bagCodes';
import { mapBaggageToAncillaryCart, purchaseTypeOf } from '../../cart/cartBags';
import type { ItemPrice } from '../../cart/cartLabels';
import type { Ancillaries } from '../../model/Ancillaries';
import type { CartAncillary } from '../../model/tripCart';
import type { TripBaggage } from '../TripBaggage';

/** A weight class of checked bags, or what is on offer for the cabin. */
export type BagKind = BagsPropertyName | 'carryOn';

/** What one press would add for one passenger on one leg. */
export interface Place {
  nameNumber: string;
  legCode: string;
  /** The passenger has as many bags as are allowed. */
  isFull: boolean;
  /** The bag as it goes into the cart; missing where there is no room, or no price. */
  item?: CartAncillary;
}

interface Choice {
  kind: BagKind;
  legCodes: string[];
  nameNumbers: string[];
  isCash: boolean;
}

/** A choice, leg by leg and passenger by passenger. Prices, checks and the press itself all read this one list. */
export function placesOf(baggage: TripBaggage, { isCash, kind, legCodes, nameNumbers }: Choice): Place[] {
  const { offer } = baggage.sources;
  return legCodes.flatMap((legCode) =>
    nameNumbers.flatMap((nameNumber) => {
      if (kind === 'carryOn' && baggage.hasCarryOnExtra(nameNumber, legCode)) return [];
      const bag =
        kind === 'carryOn'
          ? offer.carryOn[0]
          : offer.getBagByCode(baggage.nextCode(nameNumber, legCode, kind));
      return {
        nameNumber,
        legCode,
        isFull: kind !== 'carryOn' && baggage.isFull(nameNumber, legCode),
        item: bag && mapBaggageToAncillaryCart(bag, legCode, isCash),
      };
    }),
  );
}

export const priceOf = (items: CartAncillary[]): ItemPrice => ({
  total: addAmounts(items.map(({ currency }) => currency.total)),
  totalCPPoints: addAmounts(items.map(({ currency }) => currency.totalCPPoints)),
});

export const takesPoints = ({ currency }: CartAncillary): boolean => currency.totalCPPoints > 0;

export function kindOf(code: string): BagKind {
  const classes = Object.entries<readonly string[]>(bagsCodeOrder);
  return (
    (classes.find(([, codes]) => codes.includes(code))?.[0] as BagsPropertyName | undefined) ?? 'carryOn'
  );
}

/** What takes the place of an edited bag: itself, or that of the other class at its position, if there is one. */
export function getNewBaggageEditMode(
  offer: Ancillaries,
  current: CartAncillary,
  kind: BagKind,
  isCash: boolean,
): CartAncillary | undefined {
  const own = kindOf(current.code);
  if (own === kind) return { ...current, isCashPayment: isCash, purchaseType: purchaseTypeOf(isCash) };
  if (own === 'carryOn' || kind === 'carryOn') return undefined;
  const position = (bagsCodeOrder[own] as readonly string[]).indexOf(current.code);
  const counterpart = offer.getBagByCode(bagsCodeOrder[kind][position]);
  return counterpart && mapBaggageToAncillaryCart(counterpart, current.legCode, isCash);
}
