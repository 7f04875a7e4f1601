import { useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { useCart } from '@/extras/cart/useCart';
import { priceLabels } from '@/payments/model/prices';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useCloseSeatmap } from '../SeatMapNavbar';
import { useSeatMap } from '../SeatMapProvider';
import { segmentsOf } from './tripProblem';

interface SeatMapFooterProps {
  isPrevUpgrade?: boolean;
  isSaving: boolean;
  onSave: () => void;
  onPay: () => void;
  onPressTotal: () => void;
  changeSegment: (segmentCode: string) => void;
}

/** What the chosen seats of all flights cost, and the way on. A seat with a price is never saved here: it is paid for. */
export function SeatMapFooter({
  changeSegment,
  isPrevUpgrade,
  isSaving,
  onPay,
  onPressTotal,
  onSave,
}: SeatMapFooterProps) {
  const translateNow = useTranslate();
  const closeSeatmap = useCloseSeatmap(isPrevUpgrade);
  const { cart } = useCart();
  const segmentCode = useSeatMap().segment?.segmentCode ?? '';
  const segments = segmentsOf(useFlightDetail().currentFlight);
  const seats = cart?.passengers.flatMap((passenger) => passenger.seats) ?? [];

  if (!cart || seats.length === 0) {
    const next = segments[segments.findIndex((segment) => segment.segmentCode === segmentCode) + 1];
    return next ? (
      <AppButton
        appearance="outline"
        copyID="TH_SEATMAP_NEXT_FLIGHT"
        onPress={() => changeSegment(next.segmentCode)}
      />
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
  return (
    <TotalFooter
      label={seats.length === 1 ? 'TH_SEATMAP_ONE_NEW_SEAT' : 'TH_SEATMAP_NEW_SEATS'}
      labelOptions={{ number: seats.length }}
      amount={hasPrice ? amounts : translateNow('TH_SEATMAP_FREE')}
      onPressTotal={onPressTotal}
      testID="seatmap_total"
    >
      {hasPrice ? (
        <AppButton copyID="TH_CART_REVIEW_AND_PAY" onPress={onPay} />
      ) : (
        <AppButton
          copyID={seats.length === 1 ? 'TH_SEATMAP_SAVE_SEAT' : 'TH_SEATMAP_SAVE_SEATS'}
          isLoading={isSaving}
          onPress={onSave}
        />
      )}
    </TotalFooter>
  );
}
