import { useState } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { useAppDispatch } from '@/core/store/hooks';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { setIsPreviousHomeNavigation } from '@/reservation/store/myTripsSlice';
import { setReservationKey } from '@/reservation/store/reserveFlowSlice';
import type { Notification } from './Notifications';
import {
  isOwnLink,
  navigateNotificationToMyTrips,
  navigateNotificationToReravoZoz,
  useOwnLink,
} from './navigation';
import { useNotificationsViewModel } from './useNotificationsViewModel';

export enum NotificationTabEnum {
  Trips,
  Offers,
  News,
}

/** By tab: the category that it lists. */
export const NotificationTabLabels = ['trips', 'offers', 'news'] as const;

export function useNotificationsNavigationController() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const now = useMinute();
  const allFlights = useAllFlightsViewModel().allFlights.filter((trip) => !trip.isPastReservation(now));

  const toMyTrips = (notification: Notification): void => {
    notification.setIsOpened();
    navigateNotificationToMyTrips(navigation);
  };

  const toTrip = (notification: Notification): void => {
    const trip = allFlights.find(
      ({ reservationCode }) => reservationCode === notification.flight.reservationCode,
    );
    if (trip) {
      dispatch(setIsPreviousHomeNavigation(true));
      dispatch(setReservationKey({ lastName: trip.lastName, pnr: trip.reservationCode }));
      notification.setIsOpened();
    }
    if (trip && !trip.isOnHold()) navigateNotificationToReravoZoz(navigation);
    else navigateNotificationToMyTrips(navigation);
  };

  return {
    allFlights,
    notificationsNavigation: {
      boarding: toMyTrips,
      checkin: toMyTrips,
      irops: toTrip,
      operational: toMyTrips,
    },
  };
}

export function useNotificationCenterController() {
  const [tab, setTab] = useState<NotificationTabEnum>(NotificationTabEnum.Trips);
  const { notificationsNews, notificationsOffers, notificationsTrips } = useNotificationsViewModel();
  const { notificationsNavigation } = useNotificationsNavigationController();
  const followLink = useOwnLink();

  const toItsLink = (notification: Notification): void => {
    notification.setIsOpened();
    if (isOwnLink(notification.link)) followLink(notification.link);
  };

  return {
    tab,
    setTab,
    notifications: [notificationsTrips, notificationsOffers, notificationsNews][tab] ?? [],
    navigationToScreen: (notification: Notification): void =>
      (new Map(Object.entries(notificationsNavigation)).get(notification.type) ?? toItsLink)(notification),
  };
}
