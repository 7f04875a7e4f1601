/*
 * Looks through the saved cards for ones with installment plans and, if there are any, draws an
 * offer whose press is left to the parent.
 */
import { usePaymentMethodsViewModel } from '@/payments/cards/usePaymentMethods';
import { InterestFreeCard } from '@/payments/plan/InterestFreeCard';
import { getAvailableInstallmentFlag, useSavedCardsInstallments } from './installments';

/** Tells a member whose chosen card has no plans that another saved one has. */
export function InstallmentsOffer({ onPress }: { onPress: () => void }) {
  const cards = usePaymentMethodsViewModel().paymentDataUiModel.getOrderedCards();
  const offers = useSavedCardsInstallments(cards)
    .map(({ rows }) => getAvailableInstallmentFlag(rows))
    .filter(({ hasInstallments }) => hasInstallments);
  // Needed because some() on an empty list is just false, so the offer would still be drawn,
  // merely without its interest-free wording.
  if (offers.length === 0) return null;
  return (
    <InterestFreeCard
      installmentStatus={{ hasInterestFree: offers.some(({ hasInterestFree }) => hasInterestFree) }}
      onPressInstallment={onPress}
      testID="bknInterestFreeCard"
    />
  );
}
