/*
 * Carries out the notification port in a browser, with timers and the Notification API. What is
 * shown goes straight to the display step or reaches it through a timer; that step tells the
 * handlers first and then tries the browser, so the app hears of a delivery even without
 * permission. Presses come back through the same handlers. The map of timers by id serves both to
 * list and to cancel what is scheduled.
 */
import type { LocalNotification, NotificationEvent, NotificationPort, Trigger } from './notificationTypes';
import { secondsOf } from './notificationTypes';
import { logVendorCall } from './vendorLog';

// A page can notify only while it is open: what is scheduled is a timer.

/** A timer that is set for longer overflows and strikes at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

const timers = new Map<string, ReturnType<typeof setTimeout>>();
const handlers = new Set<(event: NotificationEvent) => void>();
/** Those that the browser shows, with what closes each. */
const onShow = new Map<NotificationEvent['notification'], () => void>();
/**
 * Keeps ids apart that are made within the same millisecond.
 */
let unnamed = 0;

function display(id: string, { body, data = {}, title = '' }: LocalNotification): void {
  const notification = { id, title, body, data, shownAt: Date.now() };
  const tell = (type: NotificationEvent['type']): void => {
    for (const handler of handlers) handler({ type, notification });
  };
  tell('delivered');
  if (globalThis.Notification?.permission !== 'granted') return;
  try {
    const shown = new Notification(title || 'Zenqora', { body, tag: id });
    // Keyed by the object, not the id: when a replaced notification closes late, it removes its
    // own entry and not its successor's.
    onShow.set(notification, () => shown.close());
    shown.onclose = () => onShow.delete(notification);
    shown.onclick = () => {
      window.focus();
      shown.close();
      tell('press');
    };
  } catch {
    // The browsers of phones show none for a page; it stands in the app's own list all the same.
  }
}

function cancel(id: string): void {
  clearTimeout(timers.get(id));
  timers.delete(id);
}

function schedule(id: string, notification: LocalNotification, trigger: Trigger): void {
  const isOnce = 'timestamp' in trigger;
  const due = isOnce ? trigger.timestamp : Date.now() + secondsOf(trigger) * 1000;
  // An interval of 30 days is 2,592,000,000 ms, beyond the longest wait. The first timer runs
  // 2,147,483,647 ms, `strike` finds it too early and waits the remaining 444,516,353.
  const wait = (): void => void timers.set(id, setTimeout(strike, Math.min(due - Date.now(), LONGEST_WAIT)));
  function strike(): void {
    if (Date.now() < due) wait();
    else {
      timers.delete(id);
      // The next round is set before the handlers hear of this one, so a handler that cancels the
      // id ends the repetition.
      if (!isOnce) schedule(id, notification, trigger);
      display(id, notification);
    }
  }
  wait();
}

export const notifications: NotificationPort = {
  async requestPermission() {
    const answer = await globalThis.Notification?.requestPermission();
    // A browser's `default`, or one without notifications, counts as undetermined.
    return answer === 'granted' || answer === 'denied' ? answer : 'undetermined';
  },
  hasPermission: async () => globalThis.Notification?.permission === 'granted',
  createChannel: async ({ id }) => id,
  addCategories: async () => undefined,

  async show(notification, trigger) {
    const id = notification.id ?? `notification${Date.now()}_${++unnamed}`;
    logVendorCall('notifications', 'show', { ...notification, id }, trigger);
    // A timer still running under this id would otherwise strike as well.
    cancel(id);
    if (trigger) schedule(id, notification, trigger);
    else display(id, notification);
    return id;
  },

  scheduledIds: async () => [...timers.keys()],

  async cancel(id) {
    logVendorCall('notifications', 'cancel', id);
    cancel(id);
  },

  onForegroundEvent(handler) {
    handlers.add(handler);
    return () => handlers.delete(handler);
  },
  onBackgroundEvent: () => undefined,
  missedEvents: async () => [],
  async dismiss(isMeant) {
    // Closing leads to `onclose`, which takes the entry out of the map.
    for (const [notification, close] of onShow) if (isMeant(notification)) close();
  },
};
