/*
 * Keeps the chosen tab of the inbox in local state, starting with trips, and returns the matching
 * list from the view model together with the function that opens an entry.
 */
import { useState } from 'react';
import { useNotificationsViewModel } from './useNotificationsViewModel';
import { useOpenNotification } from './useOpenNotification';

/**
 * The values are positions in NotificationTabLabels and in the array of lists that the hook
 * builds, so all three must keep one order: Offers is 1 and picks the second of each.
 */
export enum NotificationTabEnum {
  Trips,
  Offers,
  News,
}

/** By tab: the category that it lists. */
export const NotificationTabLabels = ['trips', 'offers', 'news'] as const;

export function useNotificationCenterController() {
  const [tab, setTab] = useState<NotificationTabEnum>(NotificationTabEnum.Trips);
  const { notificationsNews, notificationsOffers, notificationsTrips } = useNotificationsViewModel();
  return {
    tab,
    setTab,
    notifications: [notificationsTrips, notificationsOffers, notificationsNews][tab] ?? [],
    navigationToScreen: useOpenNotification(),
  };
}
