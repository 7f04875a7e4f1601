import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency, pointsLabel } from '@/core/money/money';
import { CarryOnCode, codeBags20Kg, codeBags25Kg, codeCarryOn } from '@/core/reservation/bagCodes';
import { getCopyIdByCodeBag } from '@/core/reservation/bagNames';
import { routeLabel } from '@/core/text/signs';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { OfferList } from '../model/Ancillaries';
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

type Named = Pick<CartAncillary, 'code' | 'commercialName'>;

export const nameOfExtra = ({ code, commercialName }: Named): Copy =>
  codeCarryOn.includes(code)
    ? 'TH_MANAGE_BAGGAGE_CARRY_ON_BASIC_FARE_REMOVAL_TITLE'
    : (getCopyIdByCodeBag(code) ?? asIs(commercialName || code));

/** How a payment calls what these codes sell. */
interface Sold {
  codes: readonly string[];
  /** With their `count`. */
  several: CopyId;
  /** With its `weightKg`. */
  single: CopyId;
}

const CHECKED_BAG = { several: 'TH_CART_BAGS', single: 'PAY_CHECKED_BAG' } as const;

/** What each list of the offer may name. */
export const SOLD: Record<OfferList, readonly Sold[]> = {
  carryOn: [
    {
      codes: [CarryOnCode.CARRY_ON],
      several: 'TH_CART_CARRY_ONS',
      single: 'TH_CONFIRMATION_BAGGAGE_LIST_ITEM_TITLE_CARRY_ON',
    },
    // Extra weight is no bag.
    {
      codes: [CarryOnCode.ADD_ON_CARRY_ON],
      several: 'TH_CART_ADD_ONS',
      single: 'TH_BAGS_CARRY_ON_5KG_CART_DESC',
    },
  ],
  extraBags: [{ codes: codeBags25Kg, ...CHECKED_BAG }],
  extraBagsLight: [{ codes: codeBags20Kg, ...CHECKED_BAG }],
};

const soldAs = ({ code }: Named): Sold | undefined =>
  Object.values(SOLD)
    .flat()
    .find(({ codes }) => codes.includes(code));

/** What one extra is called once it is paid. */
export const nameOfPaid = (extra: Named): Copy => soldAs(extra)?.single ?? nameOfExtra(extra);

/** How many there are of each kind, a line for each; what the offer doesn't list, by its name. */
export function countsOfExtras(
  extras: readonly Named[],
  translate: (id: Copy, options?: CopyOptions) => string,
): string {
  const kinds = extras.flatMap((extra) => soldAs(extra)?.several ?? []);
  return [
    ...[...new Set(kinds)].map((kind) =>
      translate(kind, { count: kinds.filter((each) => each === kind).length }),
    ),
    ...extras.filter((extra) => !soldAs(extra)).map((extra) => translate(nameOfExtra(extra))),
  ].join('\n');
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
