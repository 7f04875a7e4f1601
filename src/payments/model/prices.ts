/*
 * Sorts a price into one of four kinds by its money and points, then turns it into the text lines
 * of a row or a total. Both label functions rely on `getPriceType`; a total borrows the row's
 * lines unless points stand alone or nothing is due.
 */
import { formatNumberWithComma, formatPriceCurrency, pointsLabel } from '@/core/money/money';

export const PriceType = {
  FULL_MONEY: 'isFullMoney',
  FULL_POINTS: 'isFullPoints',
  MIXED_PRICES: 'isMixedPrices',
  FREE: 'isFree',
} as const;

export type PriceType = (typeof PriceType)[keyof typeof PriceType];

export interface Price {
  total: number;
  totalPoints?: number;
  currencyCode: string;
}

/**
 * Zero is the boundary on both sides, and what fits no other case is FREE, negative amounts
 * included: money -5 with 0 points ends there, and so does money 10 with points -1.
 */
export function getPriceType(money: number, points: number): PriceType {
  if (money > 0 && points > 0) return PriceType.MIXED_PRICES;
  if (money > 0 && points === 0) return PriceType.FULL_MONEY;
  return money === 0 && points > 0 ? PriceType.FULL_POINTS : PriceType.FREE;
}

/** The lines of a row's price: money, points, both or none. */
export function priceLabels({ currencyCode, total, totalPoints = 0 }: Price): string[] {
  const money = formatPriceCurrency(total, currencyCode);
  const points = pointsLabel(totalPoints);
  return {
    isFullMoney: [money],
    isFullPoints: [points],
    isMixedPrices: [money, `+ ${points}`],
    isFree: [],
  }[getPriceType(total, totalPoints)];
}

/** The lines of a total, which is never left blank. */
export function totalLabels(price: Price): string[] {
  const type = getPriceType(price.total, price.totalPoints ?? 0);
  if (type === PriceType.FULL_POINTS) return [`${formatNumberWithComma(price.totalPoints)} pts.`];
  return type === PriceType.FREE ? [formatPriceCurrency(0, price.currencyCode)] : priceLabels(price);
}
