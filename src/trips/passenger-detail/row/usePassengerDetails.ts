import type { ComponentProps } from 'react';
import { hasCheckedIn } from '@/checkin/documents/useDocumentsViewModel';
import type { CopyId } from '@/core/copy/dictionary';
import { useMinute } from '@/core/dates/useMinute';
import type { Badge } from '@/design-system/components/badges/Badge';
import type { IconName } from '@/icons/iconNames';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { useMissingInformation } from '../useMissingInformation';

type BadgeProps = ComponentProps<typeof Badge>;

interface BadgeLook {
  badgeColor?: BadgeProps['backgroundColor'];
  /** Without it there is no badge. */
  badgeCopy?: CopyId;
  badgeFontColor?: BadgeProps['fontColor'];
  badgeIcon?: IconName;
}

const CHECKED_IN: BadgeLook = {
  badgeColor: 'BackgroundSuccess',
  badgeCopy: 'TH_PASSENGER_CHECKED_IN',
  badgeFontColor: 'TextSuccess',
};

const INFANT: BadgeLook = {
  badgeColor: 'BackgroundToast',
  badgeCopy: 'TH_PASSENGER_INFANT',
  badgeFontColor: 'TextPrimary',
};

const REFUNDED: BadgeLook = { ...INFANT, badgeCopy: 'TH_PASSENGER_REFUNDED' };

/** What a list of travellers says about one of them, seen from one leg of the trip. */
export function usePassengerDetails(passenger: Passenger, legCode: string) {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { passengerNameNumber } = passenger;
  const badge: BadgeLook = passenger.isInfant() ? INFANT : {};
  const missing = useMissingInformation(legCode, passengerNameNumber);
  if (passenger.isRefunded())
    return { passengerName: passenger.getDisplayName(), ...missing, showStatus: false, ...REFUNDED };
  return {
    passengerName: passenger.getDisplayName(),
    ...missing,
    ...(hasCheckedIn(now, currentFlight, legCode, passengerNameNumber) ? CHECKED_IN : badge),
  };
}
