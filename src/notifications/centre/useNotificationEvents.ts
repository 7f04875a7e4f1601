/*
 * Connects the device's notifications to the inbox for as long as the calling component is
 * mounted. Each event is turned into a record, filed in the store, and announced to the trip it
 * concerns; a tap also marks the entry as opened and follows it. The same hook removes entries
 * when their trip is removed or when nobody is logged in.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { isInPayment } from '@/core/navigation/paymentFlow';
import { getStore } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { notifications } from '@/platform/notifications';
import type { NotificationEvent } from '@/platform/notificationTypes';
import { listenToTrips } from '@/reservation/data/tripListeners';
import NotificationManager, { CHECK_IN_ACTION } from '../service/NotificationManager';
import { androidNotificationTap, serveNotificationEvents } from '../service/notificationEvents';
import { Notification } from './Notifications';
import { file, forgetMembersOwn, forgetTrip, linkTo, recordOf, tellNews } from './received';
import { useOpenNotification } from './useOpenNotification';

/**
 * Replays what the device reports as missed through the same entry point as a tap. An event seen
 * before does no harm, since filing skips a record that is already known.
 */
const askForMissed = (): void =>
  void notifications.missedEvents().then(
    (events) => events.forEach(androidNotificationTap),
    (error) => console.warn('The notifications on show could not be read', error),
  );

/** Fills the centre with what the device shows, and follows the traveller's taps. */
export function useNotificationEvents(): void {
  const open = useOpenNotification();
  const isLoggedIn = useAppSelector(({ profileSlice }) => profileSlice.isLogeedIn);

  // An effect event sees the latest open function at each call, which lets the effect below
  // subscribe once and still not act on a stale one.
  const handle = useEffectEvent((event: NotificationEvent) => {
    const record = recordOf(event.notification);
    const isTap = event.type !== 'delivered' && event.actionId !== 'SHOW_IMAGE_CANCEL';
    // Filing stands on the left so that it runs for taps as well. A push that was delivered and
    // then tapped is filed once, but its trip is told twice, as the tap counts even when the
    // record is known.
    if (file(record) || isTap) tellNews(event.notification);
    if (!isTap) return;
    const isForCheckin = event.actionId === CHECK_IN_ACTION;
    const link = isForCheckin ? linkTo('ckn', record.flight?.reservationCode) : record.link;
    // Built with the store's dispatch, because the default one does nothing and marking it as
    // opened would be lost.
    const notification = new Notification({ ...record, link }, getStore().dispatch);
    // Another trip in front would take the place of the one that is being paid: the news waits in the centre.
    if (isInPayment()) return;
    // Whoever taps it has read it, wherever it leads.
    notification.setIsOpened();
    open(notification);
  });

  useEffect(() => {
    NotificationManager.configure().catch((error) => console.warn('Notifications were not set up', error));
    const appState = AppState.addEventListener('change', (state) => state === 'active' && askForMissed());
    const stops = [
      NotificationManager.androidOnForegroundEvent(),
      serveNotificationEvents((event) => handle(event)),
      () => appState.remove(),
      listenToTrips({
        name: 'notification centre',
        onRemoved: ({ reservationCode }) => forgetTrip(reservationCode),
      }),
    ];
    // Asked once at the start, after the listeners are in place, since the app state listener only
    // hears later changes.
    askForMissed();
    return () => {
      for (const stop of stops) stop?.();
    };
  }, []);

  // Runs on mount too, so a start without a login clears as a logout does. Entries that came while
  // nobody was logged in, and those of trips still held, stay.
  useEffect(() => {
    if (!isLoggedIn) forgetMembersOwn();
  }, [isLoggedIn]);
}
