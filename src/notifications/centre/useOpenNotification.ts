import { useNavigation } from '@/core/navigation/navigation';
import { useAppDispatch } from '@/core/store/hooks';
import { openAddress } from '@/platform/links';
import { readReservation } from '@/reservation/data/reservationCache';
import { lastTripFrom } from '@/reservation/data/tripFrom';
import { setIsPreviousHomeNavigation } from '@/reservation/store/myTripsSlice';
import type { Notification } from './Notifications';
import {
  isOwnLink,
  navigateNotificationToMyTrips,
  navigateNotificationToReravoZoz,
  useOwnLink,
} from './navigation';

/** Where a notification without a link leads, by its type. */
export function useNotificationsNavigationController() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const followLink = useOwnLink();

  const toMyTrips = (notification: Notification): void => {
    notification.setIsOpened();
    navigateNotificationToMyTrips(navigation);
  };

  const toTrip = (notification: Notification): void => {
    const { lastName = '', reservationCode: pnr = '' } = notification.flight;
    // Asked at the tap: the list of trips may not have a new one yet, nor any while the app starts.
    const record = readReservation({ lastName, pnr });
    const trip = record && lastTripFrom(record);
    const isToCome = trip?.isPastReservation(Date.now()) === false;
    if (isToCome) {
      dispatch(setIsPreviousHomeNavigation(true));
      notification.setIsOpened();
    }
    if (isToCome && !trip.isOnHold()) navigateNotificationToReravoZoz(followLink, trip.reservationCode);
    else navigateNotificationToMyTrips(navigation);
  };

  return {
    notificationsNavigation: {
      boarding: toMyTrips,
      checkin: toMyTrips,
      irops: toTrip,
      operational: toMyTrips,
    },
  };
}

/**
 * Opens what a notification is about, from the phone's tray and from the inbox alike. A link into the app goes first;
 * one to the web does not, as it may only lead to a picture of the notification.
 */
export function useOpenNotification(): (notification: Notification) => void {
  const { notificationsNavigation } = useNotificationsNavigationController();
  const followLink = useOwnLink();

  return (notification) => {
    const { flight, link, type } = notification;
    const openByType = new Map(Object.entries(notificationsNavigation)).get(type);
    if (openByType && !isOwnLink(link)) {
      openByType(notification);
      return;
    }
    notification.setIsOpened();
    if (isOwnLink(link)) followLink(link);
    else if (/^https:\/\//i.test(link)) openAddress(link);
    else if (flight.reservationCode) notificationsNavigation.irops(notification);
  };
}
