import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency, pointsLabel } from '@/core/money/money';
import { CarryOnCode, codeCarryOn } from '@/core/reservation/bagCodes';
import { getCopyIdByCodeBag } from '@/core/reservation/bagNames';
import { routeLabel } from '@/core/text/signs';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { CartAncillary, TripCart } from '../model/tripCart';

/** Money, points or both; with neither, no money. */
export const amountsOf = ({
  currencyCode,
  total,
  totalPoints,
}: Pick<TripCart, 'currencyCode' | 'total' | 'totalPoints'>): string[] => {
  if (totalPoints === 0) return [formatPriceCurrency(total, currencyCode)];
  return total === 0
    ? [pointsLabel(totalPoints)]
    : [formatPriceCurrency(total, currencyCode), `+ ${pointsLabel(totalPoints)}`];
};

export interface ItemPrice {
  total: number;
  totalCPPoints: number;
}

/** What an item costs in the way in which it is paid. */
export const priceLabel = (
  { total, totalCPPoints }: ItemPrice,
  isCashPayment: boolean,
  currencyCode: string,
): string => (isCashPayment ? formatPriceCurrency(total, currencyCode) : pointsLabel(totalCPPoints));

export const nameOfExtra = ({
  code,
  commercialName,
}: Pick<CartAncillary, 'code' | 'commercialName'>): Copy =>
  codeCarryOn.includes(code)
    ? 'TH_MANAGE_BAGGAGE_CARRY_ON_BASIC_FARE_REMOVAL_TITLE'
    : (getCopyIdByCodeBag(code) ?? asIs(commercialName || code));

const CABIN_KINDS: Record<string, CopyId | undefined> = {
  [CarryOnCode.CARRY_ON]: 'TH_CART_CARRY_ONS',
  [CarryOnCode.ADD_ON_CARRY_ON]: 'TH_CART_ADD_ONS',
};

/** How many there are of each kind, a line for each: extra weight is no bag. */
export function countsOfBaggage(
  items: { code: string }[],
  translate: (id: CopyId, options: CopyOptions) => string,
): string {
  const kinds = items.map(({ code }) => CABIN_KINDS[code] ?? 'TH_CART_BAGS');
  return [...new Set(kinds)]
    .map((kind) => translate(kind, { count: kinds.filter((each) => each === kind).length }))
    .join('\n');
}

/** "MEX – CUN" */
export function routeLabelOf(leg: LegUIModel): string {
  const { destination, origin } = leg.getEnds();
  return routeLabel(origin, destination);
}

export const countItems = (cart?: TripCart): number =>
  (cart?.passengers ?? []).reduce(
    (count, { ancillaries, seats }) => count + ancillaries.length + seats.length,
    0,
  );
