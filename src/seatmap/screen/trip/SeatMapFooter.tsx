import { useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { useCart } from '@/extras/cart/useCart';
import { priceLabels } from '@/payments/model/prices';
import { useCloseSeatmap } from '../SeatMapNavbar';

interface SeatMapFooterProps {
  isPrevUpgrade?: boolean;
  isSaving: boolean;
  onSave: () => void;
  onPay: () => void;
  onPressTotal: () => void;
  /** Missing on the last flight. */
  showNextFlight?: () => void;
}

/**
 * What the chosen seats of all flights cost, and the way on: flight by flight, and after the last one out. A seat with a
 * price is never saved here: it is paid for.
 */
export function SeatMapFooter({
  isPrevUpgrade,
  isSaving,
  onPay,
  onPressTotal,
  onSave,
  showNextFlight,
}: SeatMapFooterProps) {
  const translateNow = useTranslate();
  const closeSeatmap = useCloseSeatmap(isPrevUpgrade);
  const { cart } = useCart();
  const seats = cart?.passengers.flatMap((passenger) => passenger.seats) ?? [];

  if (!cart || seats.length === 0) {
    return showNextFlight ? (
      <AppButton appearance="outline" copyID="TH_SEATMAP_NEXT_FLIGHT" onPress={showNextFlight} />
    ) : (
      <AppButton appearance="outline" copyID="GENERAL_DONE_ALERT" onPress={closeSeatmap} />
    );
  }

  const amounts = priceLabels({
    currencyCode: cart.currencyCode,
    total: cart.subTotalSeats,
    totalPoints: cart.subTotalSeatsPoints,
  });
  const hasPrice = seats.some(({ total, totalCPPoints }) => total > 0 || totalCPPoints > 0);
  // Who wants a seat on this flight alone need not see the others.
  const appearance = showNextFlight ? 'text' : 'filled';
  const leaveButton = hasPrice ? (
    <AppButton appearance={appearance} copyID="TH_CART_REVIEW_AND_PAY" onPress={onPay} />
  ) : (
    <AppButton
      appearance={appearance}
      copyID={seats.length === 1 ? 'TH_SEATMAP_SAVE_SEAT' : 'TH_SEATMAP_SAVE_SEATS'}
      isLoading={isSaving}
      onPress={onSave}
    />
  );
  return (
    <TotalFooter
      label={seats.length === 1 ? 'TH_SEATMAP_ONE_NEW_SEAT' : 'TH_SEATMAP_NEW_SEATS'}
      labelOptions={{ number: seats.length }}
      amount={hasPrice ? amounts : translateNow('TH_SEATMAP_FREE')}
      onPressTotal={onPressTotal}
      testID="seatmap_total"
    >
      {showNextFlight && <AppButton copyID="TH_SEATMAP_NEXT_FLIGHT" onPress={showNextFlight} />}
      {leaveButton}
    </TotalFooter>
  );
}
