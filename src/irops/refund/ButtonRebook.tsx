/*
 * Shows one text button that leads out of a refund and settles at the press where it goes. If the
 * refund follows a disruption that is more than a small change, useWayToFlights finds the way and
 * gives the reason that may change the label. Otherwise the press leads back, by one step from the
 * tickets or through the payment navigation from the options.
 */
import { useMinute } from '@/core/dates/useMinute';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { goBack } from '@/core/navigation/leaveScreen';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useWayToFlights } from '../banner/useWayToFlights';
import { readExchange } from '../exchange/session';
import type { IropsParams } from '../routes';
import { isSmallChange } from '../rules/isSmallChange';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { PaxOffLoadModalProvider } from '../shell/check-in/PaxOffLoadModal';
import { getContactText } from '../shell/exchangeReasons';
import { usePressButtonIropsMetrics } from './usePressButtonIropsMetrics';

interface ButtonRebookProps {
  screen: 'TicketsToRefund' | 'RefundOptions';
}

/** Out of the refund: after a disruption the way of its banner, to other flights for whoever may take one; else back to the trip. */
export const ButtonRebook = (props: ButtonRebookProps) => (
  <PaxOffLoadModalProvider>
    <Rebook {...props} />
  </PaxOffLoadModalProvider>
);

function Rebook({ screen }: ButtonRebookProps) {
  const now = useMinute();
  const navigation = useNavigation<IropsParams>();
  const { currentFlight } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  const { exchangeType } = useReservationFlow().currentRefund;
  const disruption = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { segmentCode } = disruption;
  const { sendPressButtonIropsMetrics } = usePressButtonIropsMetrics(screen);
  // A flight that has hardly moved can only be accepted.
  const hasOthers =
    exchangeType === 'involuntary' && segmentCode !== '' && !isSmallChange(now, currentFlight, segmentCode);
  // A hook has to run in every render, so it is called even when there are no other flights.
  // `automaticFetch` is then false, and its busy state and reason are ignored below.
  const { goToFlights, isBusy, reason } = useWayToFlights({
    automaticFetch: hasOthers,
    disruption,
    lastName,
    // `popTo` returns to a BEST_MATCH screen that is already in the stack instead of opening a
    // second one on top.
    open: (name) => (name === IropsScreens.BEST_MATCH ? navigation.popTo(name) : navigation.navigate(name)),
    reservationCode,
    screen,
  });

  const rebook = (): void => {
    // Recorded for every press, also when the label offers to keep the trip.
    sendPressButtonIropsMetrics('RebookFlight');
    // Read at the press and not in the render, so that it is the session as it stands at that
    // moment.
    const exchange = readExchange();
    // Both must match: an exchange of another reservation, or one begun by choice for this one,
    // does not count as begun.
    const isBegun = exchange.reservationCode === reservationCode && exchange.exchangeType === 'involuntary';
    if (hasOthers) void goToFlights(isBegun);
    else if (screen === IropsScreens.TICKETS_REFUND) goBack(navigation);
    else navigatePaymentConfirmationToReravoZoz(navigation);
  };
  // A reason without a contact text falls back to the usual rebooking label. The loading state
  // shows only where other flights can be offered, since the way back waits for nothing.
  return (
    <AppButton
      appearance="text"
      copyID={
        hasOthers ? (getContactText(reason) ?? 'IROPS_REFUNDS_REBOOK_FLIGHT') : 'IROPS_REFUNDS_KEEP_TRIP'
      }
      isLoading={hasOthers && isBusy}
      onPress={rebook}
    />
  );
}
