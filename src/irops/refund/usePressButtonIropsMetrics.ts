/*
 * Prepares a function that reports a press on one of two refund buttons to telemetry. The trip,
 * the refund's exchange type and the disruption kind come from hooks at render, while the clock is
 * read at the press. The disruption kind is spread over three flags, of which at most one is true.
 */
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import { useIropsViewModel } from '../rules/useIropsViewModel';

/** Records what was pressed on the way through a refund. */
export function usePressButtonIropsMetrics(screen: string) {
  const { currentFlight } = useFlightDetail();
  const { exchangeType } = useReservationFlow().currentRefund;
  const { timeOperatingWindow } = useStorefront();
  const { lastName, reservationCode, transactionId } = currentFlight;
  const { typeDisclaimerEffect } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  return {
    sendPressButtonIropsMetrics: (buttonLabel: 'RebookFlight' | 'ConfirmRefund'): void => {
      // One reading of the clock serves both the choice of the leg and the window check, so the
      // two can't disagree about the time.
      const now = Date.now();
      const legCode = currentFlight.getFirstLegAvailable(now)?.legCode;
      pressButtonIropsMetrics({
        buttonLabel,
        exchanges: exchangeType === 'involuntary' ? exchangeType : 'voluntary',
        flow: 'Refunds',
        isCanceled: typeDisclaimerEffect === FLIGHT_STATUS.CANCELLED,
        isCommercialWindow: !currentFlight.isLegInOperatingWindow(now, legCode, timeOperatingWindow),
        isDelayed: typeDisclaimerEffect === FLIGHT_STATUS.DELAYED,
        isEarly: typeDisclaimerEffect === FLIGHT_STATUS.EARLY,
        lastName,
        reservationCode,
        screen,
        transactionId,
      });
    },
  };
}
