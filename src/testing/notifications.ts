import { act } from '@testing-library/react-native';
import * as Library from 'expo-notifications';
import type * as StandIn from '../../scripts/jest/notifications';

/** The phone's notifications: its `permission`, and what is `scheduled`. */
export const { phone } = Library as unknown as typeof StandIn;

export const pendingNotifications = (): string[] => [...phone.scheduled.keys()];

/** The phone shows a notification that is scheduled, or a push that brings these data. */
export async function deliver(what: string | Record<string, unknown>): Promise<Library.Notification> {
  const request =
    typeof what === 'string' ? phone.scheduled.get(what) : { identifier: 'push', content: { data: what } };
  if (!request) throw new Error(`${what} is not scheduled`);
  phone.scheduled.delete(request.identifier ?? '');
  const notification = { date: Date.now(), request } as Library.Notification;
  phone.onShow.push(notification);
  await act(async () => {
    for (const listener of phone.ofDelivery) listener(notification);
  });
  return notification;
}

/** The traveller taps it, or one of its buttons, whether the app runs or not. */
export async function tap(
  notification: Library.Notification,
  actionIdentifier = Library.DEFAULT_ACTION_IDENTIFIER,
): Promise<void> {
  const response = { notification, actionIdentifier };
  phone.onShow = phone.onShow.filter((shown) => shown !== notification);
  phone.lastTap = response;
  await act(async () => {
    for (const listener of phone.ofTap) listener(response);
  });
}

export function renewNotifications(): void {
  Object.assign(phone, { permission: 'granted', onShow: [], lastTap: null });
  for (const held of [phone.scheduled, phone.ofDelivery, phone.ofTap]) held.clear();
}
