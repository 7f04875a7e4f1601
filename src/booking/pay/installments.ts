import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { validRegionsForInstallments } from '@/core/money/cards';
import type { CardRecord } from '@/payments/model/cardRecord';
import { numberToCharge } from '@/payments/model/converters';
import type { CreditCard } from '@/payments/model/savedCards';
import { InstallmentFlow } from '@/payments/plan/fetchInstallments';
import { planRowsOf } from '@/payments/plan/planRows';
import type { CardInstallments } from '@/payments/plan/useInstallments';
import { useInstallments } from '@/payments/plan/useInstallments';
import { useProducts } from '../cart/useProducts';
import { useRegion } from '../search/region';
import { totalWithoutFee, useOtherAncillaries } from './otherAncillaries';

function useAsking() {
  const { isEnabledInstallments } = useStorefront();
  const { data: region } = useRegion();
  const { isLoading, products } = useProducts();
  const total = totalWithoutFee(products);
  const isEligible =
    isEnabledInstallments && total > 0 && validRegionsForInstallments(region) && products.getIsOperatedByZQ();
  const { feeProductOf, isLoading: isLoadingFees } = useOtherAncillaries({ automaticFetch: isEligible });
  return {
    isEligible,
    isLoadingFees,
    feeProductOf,
    asking: {
      eventType: 'mobileRequestEventsBKN',
      flow: InstallmentFlow.BOOKING,
      startFetching: !isLoading,
      total,
    },
    /** One payment first. A plan whose fee could not be put into the cart is not among them. */
    rowsOf: (record?: CardInstallments | null) =>
      planRowsOf(total, record?.installments).filter(
        ({ installmentFee, totalPayments }) => installmentFee.total === 0 || feeProductOf(totalPayments),
      ),
  };
}

/** The ways to pay with one card, saved or typed. */
export function useBinCardInstallments(card?: CardRecord) {
  const { asking, feeProductOf, isEligible, isLoadingFees, rowsOf } = useAsking();
  const binCard = card && isEligible ? numberToCharge(card) : '';
  const { installmentsData, isLoading } = useInstallments({ ...asking, binCard });
  return {
    bankName: installmentsData?.bankName,
    feeProductOf,
    isLoading: isLoading || isLoadingFees,
    rows: rowsOf(installmentsData),
  };
}

/** The same for each saved card, in their order. */
export function useSavedCardsInstallments(cards: readonly CreditCard[]) {
  const { asking, isEligible, isLoadingFees, rowsOf } = useAsking();
  const { installmentsData, isLoading } = useInstallments({ ...asking, savedCards: isEligible ? cards : [] });
  return cards.map((_card, position) => ({
    isLoading: isLoadingFees || (isLoading && !installmentsData[position]),
    rows: rowsOf(installmentsData[position]),
  }));
}

export const getAvailableInstallmentFlag = (rows: ReturnType<typeof planRowsOf>) => ({
  hasInstallments: rows.length > 1,
  hasInterestFree: rows.some(({ isInterestFree }) => isInterestFree),
});
