/*
 * Works out what a traveller's row says: the name, the missing details and at most one badge.
 * Check-in progress for the leg and the missing count are read first, then one badge is chosen by
 * rank: refunded, then checked in, wholly or partly, then infant. The looks are constants spread
 * into the result, so the row gets flat fields.
 */
import type { ComponentProps } from 'react';
import { checkinOf } from '@/checkin/models/checkinProgress';
import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import type { Badge } from '@/design-system/components/badges/Badge';
import type { IconName } from '@/icons/iconNames';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { useMissingInformation } from '../useMissingInformation';

type BadgeProps = ComponentProps<typeof Badge>;

interface BadgeLook {
  badgeColor?: BadgeProps['backgroundColor'];
  /** Without it there is no badge. */
  badgeCopy?: CopyId;
  badgeCopyOptions?: CopyOptions;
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

/**
 * Shares the infant badge's colours and changes only the words.
 */
const REFUNDED: BadgeLook = { ...INFANT, badgeCopy: 'TH_PASSENGER_REFUNDED' };

/** On standby each flight has its own check-in, and a check-in may fail for one of them. */
function checkinBadge(trip: FlightDetail, legCode: string, nameNumber: string): BadgeLook | undefined {
  // `done` and `left` split the leg's check-ins. With 0 done there is no badge, with 2 done and 0
  // left the plain one, and with 1 done and 1 left it says 1 of 2.
  const { done, left } = checkinOf(trip, legCode, nameNumber);
  if (done.length === 0 || left.length === 0) return done.length > 0 ? CHECKED_IN : undefined;
  const badgeCopyOptions = { done: done.length, count: done.length + left.length };
  return { ...INFANT, badgeCopy: 'TH_PASSENGER_CHECKED_IN_PARTLY', badgeCopyOptions };
}

/** What a list of travellers says about one of them, seen from one leg of the trip. */
export function usePassengerDetails(passenger: Passenger, legCode: string) {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { passengerNameNumber } = passenger;
  // Once the leg is past, check-in no longer matters, and an infant gets the infant badge back.
  const checkin = currentFlight.isPastLeg(now, legCode)
    ? undefined
    : checkinBadge(currentFlight, legCode, passengerNameNumber);
  // Has to stay above the return for refunded travellers, since React hooks must run in the same
  // order on every render.
  const missing = useMissingInformation(legCode, passengerNameNumber);
  if (passenger.isRefunded()) return { passengerName: passenger.getDisplayName(), ...missing, ...REFUNDED };
  return {
    passengerName: passenger.getDisplayName(),
    ...missing,
    ...(checkin ?? (passenger.isInfant() ? INFANT : {})),
  };
}
