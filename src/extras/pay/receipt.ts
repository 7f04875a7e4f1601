import type { Copy, CopyOptions } from '@/core/copy/translate';
import { formatNumberDecimals, formatNumberWithComma } from '@/core/money/money';
import type { Item } from './items';
import { getProductsSum, inMoney, inPoints, isFreeSeat, isSeat } from './items';
import type { PaidProduct, ProductsAnswer } from './services';

/** What was asked for. It holds no card, and no cart that could change under it. */
export interface Order {
  reservationCode: string;
  currencyCode: string;
  items: Item[];
  cardCode: string;
  lastDigits: string;
}

/** What the confirmation opens with. */
export interface Receipt {
  order: Order;
  paymentResponse: ProductsAnswer;
  updateProductsResponse: ProductsAnswer;
  /** The payment had no answer, and the trip told what it shows by now: what is missing may follow. */
  isFound?: boolean;
}

export interface Result extends Item {
  /** The item is on the trip. */
  isAdded: boolean;
  /** A free seat counts as charged once it is on the trip. */
  isCharged: boolean;
}

/** Codes repeat on each leg, and seats on each flight. */
const isProductOf = (item: Item, product: PaidProduct): boolean =>
  isSeat(item)
    ? product.seatCode === item.seatCode && (product.segmentCode ?? item.segmentCode) === item.segmentCode
    : !product.seatCode && product.code === item.code && (product.legCode ?? item.legCode) === item.legCode;

/** What became of each item. A product of an answer stands for one item only. */
export function resultsOf({ order, paymentResponse, updateProductsResponse }: Receipt): Result[] {
  const used = new Set<PaidProduct>();
  return order.items.map((item) => {
    const product = (isFreeSeat(item) ? updateProductsResponse : paymentResponse).passengers
      .filter(({ nameRefNumber }) => nameRefNumber === item.passengerNameNumber)
      .flatMap(({ products }) => products)
      .find((each) => !used.has(each) && isProductOf(item, each));
    if (product) used.add(product);
    const isAttached = Boolean(product?.associatedFlight || (isFreeSeat(item) && product?.id));
    const isCharged = isFreeSeat(item)
      ? isAttached
      : Boolean(product?.associatedFlight?.issuedDocumentNumber);
    return { ...item, isAdded: isSeat(item) ? isAttached : isCharged, isCharged };
  });
}

export const PartialErrorReason = { CARD: 'card', POINTS: 'points', SEAT: 'seat', BAG: 'bag' } as const;

const isCharged = (result: Result): boolean => result.isCharged;
const hasFailed = (results: Result[]): boolean => results.length > 0 && !results.some(isCharged);

/** Which part of the purchase failed; empty when none did. A free seat says nothing of the card or the points. */
export function partialErrorReasonValidation(results: readonly Result[]) {
  const priced = results.filter((result) => !isFreeSeat(result));
  const money = priced.filter(inMoney);
  const points = priced.filter(inPoints);
  if (hasFailed(points) && money.every(isCharged)) return PartialErrorReason.POINTS;
  if (hasFailed(money) && points.every(isCharged)) return PartialErrorReason.CARD;
  if (results.some((result) => isSeat(result) && !result.isAdded)) return PartialErrorReason.SEAT;
  return results.some((result) => !result.isAdded) ? PartialErrorReason.BAG : '';
}

/** What to say of a purchase that went through in part. */
export function getBottomBannerText(
  results: readonly Result[],
  { currencyCode, lastDigits }: Order,
): { copyID: Copy; copyOptions: CopyOptions } | undefined {
  const reason = partialErrorReasonValidation(results);
  const { total, totalPoints } = getProductsSum(results.filter(isCharged));
  const said = (copyID: Copy) => ({
    copyID,
    copyOptions: {
      currencyCode,
      lastDigits,
      pointsCharged: formatNumberWithComma(totalPoints),
      totalCharged: `$${formatNumberWithComma(formatNumberDecimals(total))}`,
    },
  });
  if (reason === '' || results.every(isFreeSeat)) return undefined;
  if (reason === PartialErrorReason.POINTS) return said('TH_CONFIRMATION_PAYMENT_ERROR_POINTS_NCH');
  if (reason === PartialErrorReason.CARD || total + totalPoints === 0)
    return said('TH_CONFIRMATION_PAYMENT_ERROR_CARD_NCH');
  if (totalPoints === 0) return said('TH_CHECKOUT_PARTIALCONFIRMATION_PARTIALCARD');
  return said(
    total === 0
      ? 'TH_CHECKOUT_PARTIALCONFIRMATION_PARTIALPOINTS'
      : 'TH_CHECKOUT_PARTIALCONFIRMATION_PARTIALBOTH',
  );
}
