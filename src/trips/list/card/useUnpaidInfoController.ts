import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { timeDuration } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { isBuilt, TripFlow } from '@/core/navigation/built';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { openAddress } from '@/platform/links';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { minutesBetween } from '@/reservation/model/airportTime';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

export interface UnpaidProps {
  reservation: FlightDetail;
  /** Takes the traveller to the website where a trip is paid; straight there unless given. */
  openWebsite?: (address: string) => void;
}

const MINUTE = 60_000;
const A_DAY = 24 * 60;

/** "2 d 3 h", or "3 h 20 min" on the last day; empty once the time is up. */
function remainingTime(minutes: number): string {
  const days = Math.floor(minutes / A_DAY);
  if (days < 1) return timeDuration(minutes);
  return `${days} d ${timeDuration(Math.floor((minutes % A_DAY) / 60) * 60)}`.trim();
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
  // Counted from the end of this minute: nobody is promised more time than there is.
  const minutes = minutesBetween(useMinute() + MINUTE, reservation.ticketTimeLimit);
  const isPaidHere = showNativeOnHold && isBuilt(TripFlow.PAY_ON_HOLD);

  const payHere = (): void => {
    setReservationKey({ lastName: reservation.lastName, pnr: reservation.reservationCode });
    navigation.navigate(RootStackScreens.PAY_RESERVATION_ONHOLD_STACK);
  };

  return {
    displayRemainingTime: remainingTime(minutes),
    onPressPay: isPaidHere ? payHere : () => payOnWebsite(unpaid),
    showPaidButton: minutes > 0 && (isPaidHere || showWebOnHold),
    showExternalIcon: !isPaidHere,
  };
}

/** A held reservation without a time limit is always paid on the website. */
export const useFakeOnHold = (unpaid: UnpaidProps) => ({ onPressPayNow: () => payOnWebsite(unpaid) });
