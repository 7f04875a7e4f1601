import { addAmounts } from '@/core/money/addAmounts';
import type { TripCart } from '../model/tripCart';
import { PurchaseType } from '../model/tripCart';

/** One seat or extra of a purchase, as it stood in the cart at the press. */
export interface Item {
  passengerNameNumber: string;
  /** The extra's own code; for a seat, that of its section. */
  code: string;
  /** What the airline calls an extra. */
  commercialName?: string;
  /** A seat has these two, an extra its leg. */
  seatCode?: string;
  segmentCode?: string;
  legCode?: string;
  weightKg?: number;
  purchaseType: PurchaseType;
  base: number;
  tax: number;
  total: number;
  totalCPPoints: number;
}

const USUAL_WEIGHT = 25;

export const itemsOf = (cart?: TripCart): Item[] =>
  (cart?.passengers ?? []).flatMap(({ ancillaries, passengerNameNumber, seats }) => [
    ...seats.map(
      ({ purchaseType, seatCode, sectionCode = '', segmentCode, subTotal, tax, total, totalCPPoints }) => ({
        passengerNameNumber,
        code: sectionCode,
        seatCode,
        segmentCode,
        purchaseType,
        base: subTotal,
        tax,
        total,
        totalCPPoints,
      }),
    ),
    ...ancillaries.map(
      ({ code, commercialName, currency, legCode, purchaseType, weightKg = USUAL_WEIGHT }) => ({
        passengerNameNumber,
        code,
        commercialName,
        legCode,
        weightKg,
        purchaseType,
        base: currency.base ?? 0,
        tax: currency.tax ?? 0,
        total: currency.total,
        totalCPPoints: currency.totalCPPoints,
      }),
    ),
  ]);

export const isSeat = ({ seatCode }: Item): boolean => seatCode !== undefined;

/** Whether a seat has no price: it is not charged, but assigned after the charge. */
export const isFreeSeat = (item: Item): boolean => isSeat(item) && item.total === 0;

export const inMoney = ({ purchaseType }: Item): boolean => purchaseType !== PurchaseType.REWARDS;

export const inPoints = (item: Item): boolean => !inMoney(item);

export const sumOf = (items: readonly Item[], field: 'tax' | 'total' | 'totalCPPoints'): number =>
  addAmounts(items.map((item) => item[field]));

/** What these items cost: the rows, the charge and the confirmation all add up here. */
export const getProductsSum = (items: readonly Item[]) => ({
  total: sumOf(items.filter(inMoney), 'total'),
  totalTax: sumOf(items.filter(inMoney), 'tax'),
  totalPoints: sumOf(items.filter(inPoints), 'totalCPPoints'),
});
