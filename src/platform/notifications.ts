/*
 * Carries out the notification port on phones by way of expo-notifications, turning the app's own
 * shapes into the library's and back. Going out, a trigger and any buttons become a library
 * trigger and a category. Coming back, arrivals, taps and what lies in the tray go through one
 * conversion, so that handlers get a single event shape. The library itself holds the latest tap;
 * the tap listener and the query for missed events both take it from there.
 */
import * as Library from 'expo-notifications';
import type { NotificationEvent, NotificationPort, Trigger } from './notificationTypes';
import { secondsOf } from './notificationTypes';

/** An iPhone tells the time of a notification in seconds, Android in ms. */
const inMs = (time: number): number => (time < 1e11 ? time * 1000 : time);

/**
 * Nulls of the library become empty strings or an empty object, which the event type requires.
 */
function delivered({ date, request }: Library.Notification): NotificationEvent {
  const { body, data, title } = request.content;
  // On an iPhone the library fills `data` only for pushes of its own service.
  const pushed = (request.trigger as Partial<Library.PushNotificationTrigger> | null)?.payload;
  return {
    type: 'delivered',
    notification: {
      id: request.identifier,
      title: title ?? '',
      body: body ?? '',
      data: data ?? pushed ?? {},
      shownAt: inMs(date),
    },
  };
}

/** The library both keeps a tap and tells of it, in either order with the app's waking: who asks first gets it. */
function takeTap(): NotificationEvent | undefined {
  const tap = Library.getLastNotificationResponse();
  if (!tap) return undefined;
  // No await may come between reading and clearing, or both callers could report the same tap.
  Library.clearLastNotificationResponse();
  return tap.actionIdentifier === Library.DEFAULT_ACTION_IDENTIFIER
    ? { ...delivered(tap.notification), type: 'press' }
    : { ...delivered(tap.notification), type: 'action', actionId: tap.actionIdentifier };
}

/**
 * Without a trigger it shows at once, on Android in the given channel. An interval of 2 HOURS
 * becomes 7200 seconds, repeated; iOS takes a repeating interval only from 60 seconds up.
 */
function triggerOf(trigger?: Trigger, channelId?: string): Library.NotificationTriggerInput {
  const { DATE, TIME_INTERVAL } = Library.SchedulableTriggerInputTypes;
  if (!trigger) return channelId ? { channelId } : null;
  if ('timestamp' in trigger) return { type: DATE, date: trigger.timestamp, channelId };
  return { type: TIME_INTERVAL, seconds: secondsOf(trigger), repeats: true, channelId };
}

export const notifications: NotificationPort = {
  requestPermission: async () => (await Library.requestPermissionsAsync()).status,
  hasPermission: async () => (await Library.getPermissionsAsync()).status === 'granted',

  async createChannel({ id, importance, name }) {
    const { DEFAULT, HIGH } = Library.AndroidImportance;
    await Library.setNotificationChannelAsync(id, {
      name,
      importance: importance === 'high' ? HIGH : DEFAULT,
    });
    return id;
  },

  async addCategories(categories) {
    for (const { actions, id } of categories) {
      const buttons = actions.map((action) => ({ identifier: action.id, buttonTitle: action.title }));
      await Library.setNotificationCategoryAsync(id, buttons);
    }
  },

  async show({ android, body, category, data, id, title }, trigger) {
    // The library knows buttons only as those of a category.
    const own = android?.actions && {
      id: android.actions.map((action) => action.id).join('_'),
      actions: android.actions,
    };
    // The category has to exist before a notification names it. Its id joins those of the buttons:
    // `yes` and `no` give `yes_no`.
    if (own) await notifications.addCategories([own]);
    // Buttons of its own win over a named category.
    const categoryIdentifier = own?.id ?? category;
    return Library.scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data, ...(categoryIdentifier && { categoryIdentifier }) },
      trigger: triggerOf(trigger, android?.channelId),
    });
  },

  scheduledIds: async () =>
    (await Library.getAllScheduledNotificationsAsync()).map(({ identifier }) => identifier),

  cancel: (id) => Library.cancelScheduledNotificationAsync(id),

  onForegroundEvent(handler) {
    Library.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
    const subscription = Library.addNotificationReceivedListener((shown) => handler(delivered(shown)));
    // Ends the telling alone: the handler set above stays, so notifications still appear while the
    // app is in front.
    return () => subscription.remove();
  },

  onBackgroundEvent(handler) {
    Library.addNotificationResponseReceivedListener(() => {
      // The listener's own argument is passed over, since `missedEvents` may have reported this
      // tap already.
      const tap = takeTap();
      if (tap) handler(tap);
    });
  },

  async missedEvents() {
    const onShow = await Library.getPresentedNotificationsAsync();
    // Taken after the tray has answered: if that call rejects, the tap is still there for the next
    // caller.
    const tap = takeTap();
    return [...onShow.map(delivered), ...(tap ? [tap] : [])];
  },

  async dismiss(isMeant) {
    const onShow = await Library.getPresentedNotificationsAsync();
    const meant = onShow.filter((shown) => isMeant(delivered(shown).notification));
    await Promise.all(meant.map(({ request }) => Library.dismissNotificationAsync(request.identifier)));
  },
};
