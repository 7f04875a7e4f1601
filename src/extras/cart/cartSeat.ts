/*
 * Turns a seat picked on the map into the flat record that the cart stores. Prices are optional on
 * the way in, so missing amounts become 0 and the payment defaults to money.
 */
import { addAmounts } from '@/core/money/addAmounts';
import type { CartSeat } from '../model/tripCart';
import { PurchaseType } from '../model/tripCart';

type Passed = Partial<
  Pick<
    CartSeat,
    | 'emd'
    | 'isCashPayment'
    | 'isChangeSeat'
    | 'isRedemptionCobrand'
    | 'isRedemptionTier'
    | 'seatCodeOld'
    | 'seatIdOld'
    | 'sectionCode'
    | 'status'
    | 'subcodeProductZqr'
  >
>;

/** What a seat map asks for a seat. */
interface PriceChoice extends Pick<CartSeat, 'farelogixDesignator' | 'farelogixPrice' | 'sabrePrice'> {
  /**
   * May be null as well as missing, which is why each amount is read with `?.`.
   */
  currency?: {
    currencyCode?: string;
    base?: number;
    totalTax?: number;
    total?: number;
    totalCPPoints?: number;
    totalUSD?: number;
  } | null;
}

/** A seat of the map, chosen for one passenger. */
export interface ChosenSeat extends Passed {
  currentLegCode?: string;
  currentSegmentCode?: string;
  /** The passenger's name number. */
  passengerId: string;
  seat: { code: string; choice?: PriceChoice | null };
}

/**
 * The segment code matters most to the caller: `changeOrAddSeat` compares it with the seats held
 * to find the one to replace.
 */
export function toCartSeat(chosen: ChosenSeat): CartSeat {
  const { isCashPayment = true, seat, subcodeProductZqr } = chosen;
  // A seat may come without a price, and destructuring null would throw.
  const { currency, farelogixDesignator, farelogixPrice, sabrePrice } = seat.choice ?? {};
  // Without a base, the subtotal is the total less the tax: 200 with a tax of 10 gives 190.
  // `purchaseType` is derived from `isCashPayment`, so the two agree.
  return {
    ...(subcodeProductZqr && { subcodeProductZqr }),
    seatCode: seat.code,
    segmentCode: chosen.currentSegmentCode ?? '',
    sectionCode: chosen.sectionCode,
    isCashPayment,
    purchaseType: isCashPayment ? PurchaseType.REVENUE : PurchaseType.REWARDS,
    currencyCode: currency?.currencyCode,
    subTotal: currency?.base ?? addAmounts([currency?.total, -(currency?.totalTax ?? 0)]),
    tax: currency?.totalTax ?? 0,
    total: currency?.total ?? 0,
    totalCPPoints: currency?.totalCPPoints ?? 0,
    totalUSD: currency?.totalUSD ?? 0,
    sabrePrice,
    farelogixPrice,
    farelogixDesignator,
    isChangeSeat: chosen.isChangeSeat,
    seatCodeOld: chosen.seatCodeOld ?? '',
    seatIdOld: chosen.seatIdOld ?? '',
    isRedemptionCobrand: chosen.isRedemptionCobrand,
    isRedemptionTier: chosen.isRedemptionTier,
    emd: chosen.emd,
    status: chosen.status,
  };
}
