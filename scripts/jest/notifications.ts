/*
 * Holds the state of a pretended phone in one object, which the exported functions read and
 * change. Scheduling only stores a request: no timer starts, and nothing here shows a notification
 * or calls a listener. Whoever plays the phone has to change the object and call the listeners in
 * its two sets.
 */
import type * as Library from 'expo-notifications';

// The notifications of a phone, as far as the app uses them. `src/testing/notifications.ts` plays the phone's part.

type Listeners<Event> = Set<(event: Event) => void>;

export const phone = {
  permission: 'granted',
  scheduled: new Map<string, Library.NotificationRequestInput>(),
  onShow: [] as Library.Notification[],
  lastTap: null as Library.NotificationResponse | null,
  ofDelivery: new Set() as Listeners<Library.Notification>,
  ofTap: new Set() as Listeners<Library.NotificationResponse>,
};

/**
 * Because the listeners form a set, adding the same function twice keeps it once, and either
 * `remove` takes it out.
 */
const listenTo =
  <Event>(listeners: Listeners<Event>) =>
  (listener: (event: Event) => void) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  };

export const DEFAULT_ACTION_IDENTIFIER = 'default';
export const AndroidImportance = { DEFAULT: 5, HIGH: 6 };
export const SchedulableTriggerInputTypes = { DATE: 'date', TIME_INTERVAL: 'timeInterval' };

/**
 * Reads the permission at each call, so a changed value counts at once; asking never changes it.
 */
export const requestPermissionsAsync = async () => ({ status: phone.permission });
export const getPermissionsAsync = requestPermissionsAsync;
export const setNotificationChannelAsync = async () => null;
export const setNotificationCategoryAsync = async () => null;
export const setNotificationHandler = () => undefined;
export const addNotificationReceivedListener = listenTo(phone.ofDelivery);
export const addNotificationResponseReceivedListener = listenTo(phone.ofTap);
export const getPresentedNotificationsAsync = async () => phone.onShow;
export async function dismissNotificationAsync(identifier: string) {
  // Puts a new array in place, so a list handed out earlier keeps its entries.
  phone.onShow = phone.onShow.filter(({ request }) => request.identifier !== identifier);
}
export const getAllScheduledNotificationsAsync = async () => [...phone.scheduled.values()];
export const getLastNotificationResponse = () => phone.lastTap;

export function clearLastNotificationResponse() {
  phone.lastTap = null;
}

export async function scheduleNotificationAsync(request: Library.NotificationRequestInput) {
  // The first unnamed request on an empty phone becomes "unnamed0". The name is stored with the
  // request, so whoever lists the requests can cancel it. A known identifier replaces its earlier
  // request.
  const identifier = request.identifier ?? `unnamed${phone.scheduled.size}`;
  phone.scheduled.set(identifier, { ...request, identifier });
  return identifier;
}

/** As on a phone, it takes longer than scheduling. */
export async function cancelScheduledNotificationAsync(identifier: string) {
  // These turns need no timer, so a fake clock can't hold them up. Code that schedules the same
  // identifier again without awaiting the cancellation loses the new request, since the deletion
  // comes last.
  for (let turn = 0; turn < 20; turn++) await Promise.resolve();
  phone.scheduled.delete(identifier);
}
