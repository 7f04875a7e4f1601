import { IropsScreens } from '@/core/navigation/iropsScreens';
import { goBack } from '@/core/navigation/leaveScreen';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { readExchange, startExchange } from '../exchange/session';
import type { IropsParams } from '../routes';
import { usePressButtonIropsMetrics } from './usePressButtonIropsMetrics';

/** Out of the refund: to another flight after a disruption, else back to the trip. */
export function ButtonRebook({ screen }: { screen: 'TicketsToRefund' | 'RefundOptions' }) {
  const navigation = useNavigation<IropsParams>();
  const { currentFlight } = useFlightDetail();
  const { exchangeType } = useReservationFlow().currentRefund;
  const { sendPressButtonIropsMetrics } = usePressButtonIropsMetrics(screen);

  const rebook = (): void => {
    sendPressButtonIropsMetrics('RebookFlight');
    if (exchangeType === 'involuntary') {
      const exchange = readExchange();
      const isItsOwn = exchange.reservationCode === currentFlight.reservationCode;
      if (!isItsOwn || exchange.exchangeType !== 'involuntary') startExchange(currentFlight, 'involuntary');
      navigation.popTo(IropsScreens.BEST_MATCH);
    } else if (screen === IropsScreens.TICKETS_REFUND) goBack(navigation);
    else navigatePaymentConfirmationToReravoZoz(navigation);
  };
  return (
    <AppButton
      appearance="text"
      copyID={exchangeType === 'involuntary' ? 'IROPS_REFUNDS_REBOOK_FLIGHT' : 'IROPS_REFUNDS_KEEP_TRIP'}
      onPress={rebook}
    />
  );
}
