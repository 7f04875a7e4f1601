import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { openAddress } from '@/platform/links';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { timeToPay } from '@/reservation/leg-card/stepWords';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { minutesToPay } from '@/reservation/model/nextStep';

export interface UnpaidProps {
  reservation: FlightDetail;
  /** Leads to the website where a trip is paid, maybe after a question; unless given, it opens at once. */
  openWebsite?: (address: string) => void;
}

const payOnWebsite = ({ openWebsite = openAddress }: UnpaidProps): void => {
  openWebsite(ConfigManager.getURL(BASEURL.WEB));
};

/** How long a held reservation can still be paid, and where. */
export function useUnpaidInfoController(unpaid: UnpaidProps) {
  const { reservation } = unpaid;
  const navigation = useNavigation();
  const { setReservationKey } = useReservationFlow();
  const { showNativeOnHold, showWebOnHold } = useStorefront();
  const now = useMinute();
  const minutes = minutesToPay(now, reservation);

  const payHere = (): void => {
    setReservationKey({ lastName: reservation.lastName, pnr: reservation.reservationCode });
    navigation.navigate(RootStackScreens.PAY_RESERVATION_ONHOLD_STACK);
  };

  return {
    displayRemainingTime: timeToPay(minutes),
    onPressPay: showNativeOnHold ? payHere : () => payOnWebsite(unpaid),
    showPaidButton: minutes > 0 && reservation.goesWhole(now) && (showNativeOnHold || showWebOnHold),
    showExternalIcon: !showNativeOnHold,
  };
}

/** A held reservation without a time limit is always paid on the website. */
export const useFakeOnHold = (unpaid: UnpaidProps) => ({ onPressPayNow: () => payOnWebsite(unpaid) });
