/*
 * Turns the stored notification records into sorted lists by tab and their unread counts.
 * Everything is computed anew from the store slice at each render, so there is no second copy to
 * keep in step.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { Notification } from './Notifications';
import { Notifications } from './Notifications';

/**
 * A date that cannot be parsed gives NaN, which would upset the sort; as 0 it counts as 1970 and
 * goes last.
 */
const timeOf = ({ createdDate }: Notification): number => Date.parse(createdDate) || 0;

const unread = (list: Notification[]): number => list.filter(({ isOpened }) => !isOpened).length;

/** What the centre lists, newest first, and how much of it is unread. */
export function useNotificationsViewModel() {
  const dispatch = useAppDispatch();
  const { lastUpdated, notifications: notificationsStore } = useAppSelector(
    (state) => state.notificationsSlice,
  );
  // Sorting works in place, which is harmless here: map and filter have already made new arrays,
  // and the store's own is left alone.
  const notifications = new Notifications(notificationsStore, dispatch).notifications
    .filter(({ isArchived }) => !isArchived)
    .sort((one, other) => timeOf(other) - timeOf(one));
  // An entry whose category is none of the three stays in notifications but appears in no tab, and
  // total leaves it out as well.
  const inTab = (tab: string) => notifications.filter(({ typeNotification }) => typeNotification === tab);
  const [trips, offers, news] = [inTab('trips'), inTab('offers'), inTab('news')];

  return {
    lastUpdated,
    notifications,
    notificationsTrips: trips,
    notificationsOffers: offers,
    notificationsNews: news,
    notificationsStore,
    notificationsCount: {
      trips: unread(trips),
      offers: unread(offers),
      news: unread(news),
      total: unread([...trips, ...offers, ...news]),
    },
  };
}
