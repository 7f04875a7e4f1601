import { addAmounts } from '@/core/money/addAmounts';
import { bagPositionOf, bagsCodeOrder, codeExtraBag } from '@/core/reservation/bagCodes';
import type { Baggage } from '../model/Ancillaries';
import type { CartAncillary, TripCart } from '../model/tripCart';
import { isBagInCart, PurchaseType } from '../model/tripCart';

export const isCarryOn = ({ code }: { code: string }): boolean => codeExtraBag.includes(code);

/** The codes that a passenger who has this one can't buy on its leg: itself, and the other weight at its position. */
export function codesTakenBy(code: string): string[] {
  const position = bagPositionOf(code);
  return position < 0
    ? [code]
    : Object.values<readonly string[]>(bagsCodeOrder).flatMap((codes) => codes[position] ?? []);
}

export const purchaseTypeOf = (isCash: boolean): PurchaseType =>
  isCash ? PurchaseType.REVENUE : PurchaseType.REWARDS;

/** What the cart holds of baggage for a passenger on a leg, in the order in which it was added. */
export const cartBagsOf = (
  cart: TripCart | undefined,
  nameNumber: string,
  legCode: string,
): CartAncillary[] =>
  (
    cart?.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber)?.ancillaries ?? []
  ).filter((extra) => extra.legCode === legCode && isBagInCart(extra));

/** A checked bag's code and price are those of its position, so only the last one can go. */
export const isRemovable = (bag: { code: string }, cartBags: CartAncillary[]): boolean =>
  !cartBags.some((each) => each.code === bag.code && !isCarryOn(each)) ||
  cartBags.findLast((each) => !isCarryOn(each))?.code === bag.code;

/** The bag as an item of the cart; nothing when it has no price on the leg. Where points can't pay, it costs 0 of them. */
export function mapBaggageToAncillaryCart(
  bag: Baggage,
  legCode: string,
  isCash: boolean,
): CartAncillary | undefined {
  const [price] = bag.getCurrencyPerLeg(legCode);
  if (!price) return undefined;
  const { currencyCode, taxDetails, total, totalCPPoints = 0, totalTax = 0, totalUSD } = price.currency;
  const { base = addAmounts([total, -totalTax]) } = price.currency;
  return {
    code: bag.code,
    legCode,
    groupCode: bag.groupCode || 'BG',
    purchaseType: purchaseTypeOf(isCash),
    isCashPayment: isCash,
    quantity: 1,
    owningCarrierCode: bag.owningCarrierCode,
    currency: {
      base,
      currencyCode,
      tax: totalTax,
      taxDetails,
      total,
      totalCPPoints: price.pointsAvailable ? totalCPPoints : 0,
      totalUSD,
    },
    status: 'ADDED',
    commercialName: bag.commercialName,
    ssrCode: bag.ssrCode,
    weightKg: bag.weightKg,
  };
}
