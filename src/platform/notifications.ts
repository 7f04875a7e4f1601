import * as Library from 'expo-notifications';
import type { NotificationEvent, NotificationPort, Trigger } from './notificationTypes';
import { secondsOf } from './notificationTypes';

/** An iPhone tells the time of a notification in seconds, Android in ms. */
const inMs = (time: number): number => (time < 1e11 ? time * 1000 : time);

function delivered({ date, request }: Library.Notification): NotificationEvent {
  const { body, data, title } = request.content;
  return {
    type: 'delivered',
    notification: {
      id: request.identifier,
      title: title ?? '',
      body: body ?? '',
      data: data ?? {},
      shownAt: inMs(date),
    },
  };
}

const tapped = ({ actionIdentifier, notification }: Library.NotificationResponse): NotificationEvent =>
  actionIdentifier === Library.DEFAULT_ACTION_IDENTIFIER
    ? { ...delivered(notification), type: 'press' }
    : { ...delivered(notification), type: 'action', actionId: actionIdentifier };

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
    if (own) await notifications.addCategories([own]);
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
    return () => subscription.remove();
  },

  onBackgroundEvent(handler) {
    Library.addNotificationResponseReceivedListener((response) => {
      Library.clearLastNotificationResponse();
      handler(tapped(response));
    });
  },

  async missedEvents() {
    const tap = Library.getLastNotificationResponse();
    Library.clearLastNotificationResponse();
    const onShow = await Library.getPresentedNotificationsAsync();
    return [...onShow.map(delivered), ...(tap ? [tapped(tap)] : [])];
  },
};
