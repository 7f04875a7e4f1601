/*
 * Renders the text button that offers the money back and, on a press, asks whether the booking can
 * be refunded before it opens the ticket step. The hook gathers the storefront switches, the
 * current flight and the eligibility check, and hands the component a press handler, a loading
 * flag and whether to show at all. A press starts the visit, awaits the answer, navigates if
 * allowed and then sends the statistics. The same handler also goes to useBackFromLogin.
 */
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useVisit } from '@/reservation/data/useVisit';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import type { IropsParams } from '../routes';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { REFUND_OPENS_AFTER, useBackFromLogin, useRefundsEligibility } from './useRefundsEligibility';

interface ButtonRefundProps {
  /** Boundary name of the screen around it, for the statistics. */
  screen: string;
  /** The offer above it is still on its way. */
  isLoadingBestMatchCard?: boolean;
  testID?: string;
}

function useButtonRefundController({ screen }: ButtonRefundProps) {
  const navigation = useNavigation<IropsParams>();
  const { redirectRefundsToWeb, showRefundButton } = useStorefront();
  const { lastName, reservationCode, transactionId } = useFlightDetail().currentFlight;
  const { isCommercial, typeDisclaimerEffect } = useIropsViewModel({
    currentPnrCode: reservationCode,
    lastName,
  });
  const refunds = useRefundsEligibility({ involuntaryExchange: true, isCommercial });
  const { isLoggedInAndIsNationalCurrency, isRefundable, isValidatingRefund } = refunds;
  const startVisit = useVisit(reservationCode);

  const ctaOnPress = async (): Promise<void> => {
    // Called before the await, so the visit starts with the press and not when the answer arrives.
    const ifStillHere = startVisit();
    // Only what is left of this wait is passed on below: a check that took 200 ms leaves
    // REFUND_OPENS_AFTER minus 200, and one slower than the constant gives a negative number.
    const opensAt = Date.now() + REFUND_OPENS_AFTER;
    const { isEligible, reason } = await isRefundable();
    // Both must hold to go on. The login and currency flag is the one from the render of the
    // press, not read again after the await.
    if (isEligible && isLoggedInAndIsNationalCurrency)
      ifStillHere(
        () => navigation.navigate(IropsScreens.TICKETS_REFUND, { exchangeType: 'involuntary' }),
        opensAt - Date.now(),
      );
    // Goes out for refused and accepted presses alike, without waiting for the navigation; if
    // isRefundable rejects, it is not reached.
    pressButtonIropsMetrics({
      buttonLabel: 'IROPS_REFUNDS_RETURN_FLIGHT',
      flow: 'Irops',
      isCanceled: typeDisclaimerEffect === FLIGHT_STATUS.CANCELLED,
      isCommercialWindow: isCommercial,
      isDelayed: typeDisclaimerEffect === FLIGHT_STATUS.DELAYED,
      isEarly: typeDisclaimerEffect === FLIGHT_STATUS.EARLY,
      isEligibleToRefund: isEligible,
      isNativeRefundFlow: !redirectRefundsToWeb,
      redirectRefundsToWeb,
      lastName,
      reason,
      reservationCode,
      screen,
      transactionId,
    });
  };

  useBackFromLogin(refunds, ctaOnPress);
  return { ctaOnPress, isLoading: isValidatingRefund, showRefundButton };
}

/** The money back instead of another flight: the last of the offers that a disrupted traveller gets. */
export function ButtonRefund(props: ButtonRefundProps) {
  const { ctaOnPress, isLoading, showRefundButton } = useButtonRefundController(props);
  if (!showRefundButton) return null;
  return (
    <AppButton
      appearance="text"
      copyID="IROPS_BEST_MATCH_REFUND"
      isDisabled={props.isLoadingBestMatchCard}
      isLoading={isLoading}
      onPress={ctaOnPress}
      testID={props.testID}
    />
  );
}
