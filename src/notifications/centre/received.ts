import { DEEP_LINKS } from '@/core/navigation/deepLinks';
import { getStore, readState } from '@/core/store/access';
import { isRecord } from '@/core/validation/recordSchema';
import { decodeUnicode } from '@/member/consent/decodeUnicode';
import { notifications } from '@/platform/notifications';
import type { NotificationEvent } from '@/platform/notificationTypes';
import { readReservations } from '@/reservation/data/reservationCache';
import { tellTripNews } from '@/reservation/data/tripNews';
import { reservationCodeOfReminder } from '../reminders/reminders';
import NotificationManager from '../service/NotificationManager';
import type { NotificationRecord } from '../store/notificationsSlice';
import { addNotification } from '../store/notificationsSlice';
import { Notification, Notifications, textOf } from './Notifications';

const heldTrip = (code?: string) =>
  readReservations().find(({ reservationCode }) => reservationCode === code);

/** A link of the app to a trip; only to Home if the traveller has removed that. */
export function linkTo(screen: 'ckn' | 'reravozoz', code?: string): string {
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

type Shown = NotificationEvent['notification'];

const idOf = ({ data, id }: Shown): string => textOf(data.id) || id;

const tripOfReminder = ({ data, id }: Shown): string | undefined =>
  data.screen === 'home' ? reservationCodeOfReminder(id) : undefined;

/** What the app keeps of a notification. Its payload comes from outside, so only the texts are taken. */
export function recordOf(shown: Shown): NotificationRecord {
  const { body, data, shownAt, title } = shown;
  const remindedOf = tripOfReminder(shown);
  const named = recordIn(data.flight);
  const reservationCode = remindedOf ?? textOf(named.reservationCode).toUpperCase();
  const kind = remindedOf ? { type: 'checkin', typeNotification: 'trips', action: 'open' } : data;
  return {
    id: idOf(shown),
    title: decodeUnicode(textOf(data.title) || title),
    body: decodeUnicode(textOf(data.body) || body),
    createdDate: new Date(Date.parse(textOf(data.createdDate)) || shownAt).toISOString(),
    type: textOf(kind.type),
    typeNotification: textOf(kind.typeNotification),
    action: textOf(kind.action),
    link:
      NotificationManager.findDeepLink(data) ??
      (data.screen === 'home' ? linkTo('reravozoz', reservationCode) : undefined),
    flight: { lastName: heldTrip(reservationCode)?.lastName ?? textOf(named.lastName), reservationCode },
    isForAnyone: !readState().profileSlice.isLogeedIn,
  };
}

/** Android dates a notification a little later while it is on show than when it came. */
const isSameMoment = (one = '', other = ''): boolean =>
  Math.abs(Date.parse(one) - Date.parse(other)) < 60_000;

const filed = (): NotificationRecord[] => readState().notificationsSlice.notifications;

/**
 * Keeps a notification once, though the device may tell of it on arrival, while it is on show, and at a tap. Whether it
 * is heard of for the first time.
 */
export function file(record: NotificationRecord): boolean {
  const isKnown = filed().some(
    ({ body, createdDate, id }) =>
      id === record.id && body === record.body && isSameMoment(createdDate, record.createdDate),
  );
  const isOfRemovedTrip = record.type === 'checkin' && !record.flight?.lastName;
  if (!isKnown && !isOfRemovedTrip && (record.title || record.body))
    getStore().dispatch(addNotification(record));
  return !isKnown;
}

/** Makes what is held of its trip old. A reminder is the app's own, and no news. */
export function tellNews(shown: Shown): void {
  if (tripOfReminder(shown)) return;
  const notification = new Notification(recordOf(shown));
  for (const { reservationCode } of readReservations())
    if (notification.isAbout(reservationCode)) tellTripNews(reservationCode);
}

/** They leave the phone's tray too, or they would be back at the next look at it. */
function forget(meant: readonly Notification[]): void {
  if (meant.length === 0) return;
  for (const notification of meant) notification.setDeleteNotification();
  notifications
    .dismiss((shown) => meant.some(({ id }) => id === idOf(shown)))
    .catch((error) => console.warn('Notifications stay on show', error));
}

const allFiled = () => new Notifications(filed(), getStore().dispatch);

export const forgetTrip = (pnr: string): void => forget(allFiled().searchNotification({ pnr }));

/** Forgets what was written to the member who leaves, but not the news of trips that stay on the device. */
export function forgetMembersOwn(): void {
  const trips = readReservations();
  const isOfTrip = (notification: Notification): boolean =>
    trips.some(({ reservationCode }) => notification.isAbout(reservationCode));
  forget(allFiled().notifications.filter((each) => !each.isForAnyone && !isOfTrip(each)));
}
