import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { DEEP_LINKS } from '@/core/navigation/deepLinks';
import { getStore, readState } from '@/core/store/access';
import { isRecord } from '@/core/validation/recordSchema';
import { decodeUnicode } from '@/member/consent/decodeUnicode';
import { notifications } from '@/platform/notifications';
import type { NotificationEvent } from '@/platform/notificationTypes';
import { readReservations } from '@/reservation/data/reservationCache';
import { listenToTrips } from '@/reservation/data/tripListeners';
import { reservationCodeOfReminder } from '../reminders/reminders';
import NotificationManager, { CHECK_IN_ACTION } from '../service/NotificationManager';
import { androidNotificationTap, serveNotificationEvents } from '../service/notificationEvents';
import type { NotificationRecord } from '../store/notificationsSlice';
import { addNotification } from '../store/notificationsSlice';
import { Notification, Notifications, textOf } from './Notifications';
import { useOpenNotification } from './useOpenNotification';

const heldTrip = (code?: string) =>
  readReservations().find(({ reservationCode }) => reservationCode === code);

/** A link of the app to a trip; only to Home if the traveller has removed that. */
function linkTo(screen: 'ckn' | 'reravozoz', code?: string): string {
  const trip = heldTrip(code);
  const path = trip ? `${screen}/${trip.reservationCode}/${encodeURIComponent(trip.lastName)}` : '';
  return `${DEEP_LINKS.PREFIX}${path}`;
}

/** Android's pushes carry nothing but texts, so a record comes as its JSON. */
function recordIn(value: unknown): Record<string, unknown> {
  try {
    const record: unknown = typeof value === 'string' ? JSON.parse(value) : value;
    return isRecord(record) ? record : {};
  } catch {
    return {};
  }
}

/** A payload comes from outside: only its texts are taken. */
function recordOf({ body, data, id, shownAt, title }: NotificationEvent['notification']): NotificationRecord {
  const isForHome = data.screen === 'home';
  const remindedOf = isForHome ? reservationCodeOfReminder(id) : undefined;
  const named = recordIn(data.flight);
  const reservationCode = remindedOf ?? textOf(named.reservationCode).toUpperCase();
  const kind = remindedOf ? { type: 'checkin', typeNotification: 'trips', action: 'open' } : data;
  return {
    id: textOf(data.id) || id,
    title: decodeUnicode(textOf(data.title) || title),
    body: decodeUnicode(textOf(data.body) || body),
    createdDate: new Date(Date.parse(textOf(data.createdDate)) || shownAt).toISOString(),
    type: textOf(kind.type),
    typeNotification: textOf(kind.typeNotification),
    action: textOf(kind.action),
    link:
      NotificationManager.findDeepLink(data) ??
      (isForHome ? linkTo('reravozoz', reservationCode) : undefined),
    flight: { lastName: heldTrip(reservationCode)?.lastName ?? textOf(named.lastName), reservationCode },
  };
}

/** Android dates a notification a little later while it is on show than when it came. */
const isSameMoment = (one = '', other = ''): boolean =>
  Math.abs(Date.parse(one) - Date.parse(other)) < 60_000;

/** The device tells of one notification several times: when it comes, while it is on show, when it is tapped. */
function file(record: NotificationRecord): void {
  const isKnown = readState().notificationsSlice.notifications.some(
    ({ body, createdDate, id }) =>
      id === record.id && body === record.body && isSameMoment(createdDate, record.createdDate),
  );
  const isOfRemovedTrip = record.type === 'checkin' && !record.flight?.lastName;
  if (!isKnown && !isOfRemovedTrip && (record.title || record.body))
    getStore().dispatch(addNotification(record));
}

const askForMissed = (): void =>
  void notifications.missedEvents().then(
    (events) => events.forEach(androidNotificationTap),
    (error) => console.warn('The notifications on show could not be read', error),
  );

/** Fills the centre with what the device shows, and follows the traveller's taps. */
export function useNotificationEvents(): void {
  const open = useOpenNotification();

  const handle = useEffectEvent((event: NotificationEvent) => {
    const record = recordOf(event.notification);
    file(record);
    if (event.type === 'delivered' || event.actionId === 'SHOW_IMAGE_CANCEL') return;
    const isForCheckin = event.actionId === CHECK_IN_ACTION;
    const link = isForCheckin ? linkTo('ckn', record.flight?.reservationCode) : record.link;
    const notification = new Notification({ ...record, link }, getStore().dispatch);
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
        onRemoved: ({ lastName, reservationCode: pnr }) => {
          const all = new Notifications(readState().notificationsSlice.notifications, getStore().dispatch);
          for (const ofTrip of all.searchNotification({ lastName, pnr })) ofTrip.setDeleteNotification();
        },
      }),
    ];
    askForMissed();
    return () => {
      for (const stop of stops) stop?.();
    };
  }, []);
}
