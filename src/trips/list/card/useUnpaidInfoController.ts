import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import type { CopyId } from '@/core/copy/dictionary';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { openAddress } from '@/platform/links';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { timeToPay } from '@/reservation/leg-card/stepWords';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { canWaitToPay, mayBePaid, minutesToPay } from '@/reservation/model/nextStep';

export interface UnpaidProps {
  reservation: FlightDetail;
  /** Leads to the website where a trip is paid, maybe after a question; unless given, it opens at once. */
  openWebsite?: (address: string) => void;
}

export const PAY_NOW = 'TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_PAY_NOW_REDIRECT_BOTON';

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
  const isMaybePaid = mayBePaid(now, reservation);
  const isUnsold = !isMaybePaid && !reservation.goesWhole(now);

  const payHere = (): void => {
    setReservationKey({ lastName: reservation.lastName, pnr: reservation.reservationCode });
    navigation.navigate(RootStackScreens.PAY_RESERVATION_ONHOLD_STACK);
  };

  return {
    displayRemainingTime: timeToPay(minutes),
    /** It may have been paid just now, and there is time to see: the payment's screen looks, and asks for nothing. */
    isInDoubt: canWaitToPay(now, reservation),
    isUnsold,
    onPressPay: showNativeOnHold ? payHere : () => payOnWebsite(unpaid),
    payLabel: (isMaybePaid ? 'TH_NEXT_PAID_CHECK' : PAY_NOW) as CopyId,
    showPaidButton: (isMaybePaid || (minutes > 0 && !isUnsold)) && (showNativeOnHold || showWebOnHold),
    showExternalIcon: !showNativeOnHold,
  };
}

/** A held reservation without a time limit is always paid on the website. */
export const useFakeOnHold = (unpaid: UnpaidProps) => ({ onPressPayNow: () => payOnWebsite(unpaid) });
