import { isIOS, isWeb } from '@/platform/device';
import { showDialog } from '@/platform/dialog';
import { openSystemSettings } from '@/platform/links';
import { notifications } from '@/platform/notifications';
import type {
  Importance,
  LocalNotification,
  NotificationAction,
  Trigger,
} from '@/platform/notificationTypes';
import { androidNotificationTap } from './notificationEvents';

// A browser does as Android does.

export const TimeUnit = { SECONDS: 'SECONDS', MINUTES: 'MINUTES', HOURS: 'HOURS', DAYS: 'DAYS' } as const;

export const TypeNotification = { TripUpdate: 'TripUpdate' } as const;

interface FireDateComponents {
  amountOfTime: number;
  /** "second" or "minute"; anything else is hours. */
  type: string;
  /** Not on an iPhone. */
  repeats?: boolean;
}

interface Common {
  id?: string;
  title?: string;
  body: string;
  /** Without it the notification shows at once. */
  fireDateComponents?: FireDateComponents;
}

interface AndroidOptions {
  channelId?: string;
  channelName?: string;
  importance?: Importance;
  pressAction?: { id: string };
  actions?: NotificationAction[];
  data?: Record<string, unknown>;
}

interface IOSOptions {
  category?: string;
  userInfo?: Record<string, unknown>;
}

export interface NotificationRequest extends Common {
  android?: Partial<Common> & AndroidOptions;
  ios?: Partial<Common> & IOSOptions;
  typeNotification?: string;
  /** The traveller's consent, without which a trip update is held back. */
  notificationTripUpdatePush?: boolean;
}

export const CHECK_IN_ACTION = 'CHECK_IN_ID';

const CATEGORIES = [
  {
    id: 'ZqImagePreview',
    actions: [
      { id: 'SHOW_IMAGE_CONFIRM', title: 'Confirm' },
      { id: 'SHOW_IMAGE_CANCEL', title: 'Cancel' },
    ],
  },
  {
    id: 'ZqCkiReminder',
    actions: [
      { id: CHECK_IN_ACTION, title: 'Go To Check In', iconName: 'star' },
      { id: 'TRIP_DETAILS_ID', title: 'View Trip Details', iconName: 'star' },
    ],
  },
];

/** How far ahead a notification is scheduled at the least: a phone drops one whose moment has just passed. */
export const HEAD_START_MS = 3000;

const MS_OF = { SECONDS: 1000, MINUTES: 60_000, HOURS: 3_600_000 };

export function mapDataToTimeUnit(type: string): keyof typeof MS_OF {
  if (type === 'second') return TimeUnit.SECONDS;
  return type === 'minute' ? TimeUnit.MINUTES : TimeUnit.HOURS;
}

export const convertDateToTimestamp = ({ amountOfTime, type }: FireDateComponents): number =>
  Date.now() + HEAD_START_MS + amountOfTime * MS_OF[mapDataToTimeUnit(type)];

async function quietly<Result>(name: string, work: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await work();
  } catch (error) {
    console.error(`error on ${name}`, error);
    return undefined;
  }
}

const SETTINGS_ALERT = {
  android: {
    title: '',
    message: 'Por favor activa las notificaciones del app en la configuración de tu dispositivo',
    cancel: 'Cancelar',
    settings: 'Configuración',
  },
  ios: {
    title: 'Notification',
    message: 'Please activate app notifications in your device settings',
    cancel: 'Cancel',
    settings: 'Settings',
  },
};

/** Leads to the system's settings, where alone a refusal can be taken back. */
export function showSettingsAlert(onCancel?: () => void): void {
  const { cancel, message, settings, title } = SETTINGS_ALERT[isIOS ? 'ios' : 'android'];
  showDialog({
    title,
    message,
    buttons: [
      { text: cancel, style: 'cancel', onPress: onCancel },
      { text: settings, onPress: openSystemSettings },
    ],
  });
}

async function requestNotificationsPermission(
  onGranted: () => void,
  afterGranted?: () => void,
  onDenied?: () => void,
): Promise<void> {
  const status = await quietly(
    `${isIOS ? 'ios' : 'android'}/requestNotificationsPermission`,
    notifications.requestPermission,
  );
  if (status === undefined) onGranted();
  else if (isIOS ? status === 'granted' : status !== 'denied') {
    onGranted();
    afterGranted?.();
  } else if (isIOS) {
    showSettingsAlert();
    onDenied?.();
  }
  // A page cannot open its browser's settings.
  else if (isWeb) onDenied?.();
  else showSettingsAlert(onDenied);
}

const isLink = (value: unknown): value is string =>
  typeof value === 'string' && /^(zenqoraapp|https?):\/\//i.test(value);

/** The link in a payload; `_od` goes before all other fields. */
const findDeepLink = (payload?: Record<string, unknown> | null): string | undefined =>
  [payload?._od, ...Object.values(payload ?? {})].find(isLink);

const createAndroidNotificationChannel = (
  id = 'default',
  name = 'Default Channel',
  importance: Importance = 'high',
) => quietly('createAndroidNotificationChannel', () => notifications.createChannel({ id, name, importance }));

const createAndroidNotification = (options: Common & AndroidOptions) =>
  quietly('createAndroidNotification', async (): Promise<LocalNotification> => {
    const { actions, body, data, id, importance = 'high', pressAction = { id: 'default' }, title } = options;
    const channelId = await createAndroidNotificationChannel(
      options.channelId,
      options.channelName,
      importance,
    );
    const android = { channelId, importance, ...(actions ? { actions } : { pressAction }) };
    return { ...(id && { id }), title, body, data, android };
  });

const onceAt = (when?: FireDateComponents): Trigger | undefined =>
  when && { timestamp: convertDateToTimestamp(when) };

const displayAndroidNotification = (options: Common & AndroidOptions) =>
  quietly('displayAndroidNotification', async () => {
    const notification = await createAndroidNotification(options);
    const when = options.fireDateComponents;
    const trigger = when?.repeats
      ? { interval: when.amountOfTime, timeUnit: mapDataToTimeUnit(when.type) }
      : onceAt(when);
    return notification && notifications.show(notification, trigger);
  });

const displayIOSNotification = ({ fireDateComponents, id, userInfo, ...rest }: Common & IOSOptions) =>
  notifications.show({ ...rest, id: id || undefined, data: userInfo }, onceAt(fireDateComponents));

/** Shows or schedules a notification and gives its id: "" where it is held back, nothing where it failed. */
async function displayNotification(request: NotificationRequest): Promise<string | undefined> {
  const { android, ios, notificationTripUpdatePush, typeNotification, ...common } = request;
  if (typeNotification === TypeNotification.TripUpdate && !notificationTripUpdatePush) return '';
  return isIOS
    ? quietly('displayNotification/ios', () => displayIOSNotification({ ...common, ...ios }))
    : displayAndroidNotification({ ...common, ...android });
}

const cancelNotification = (id: string): Promise<void> =>
  isIOS ? notifications.cancel(id) : quietly('cancelNotification/android', () => notifications.cancel(id));

/**
 * Cancels what is scheduled for a reservation, or for one leg of it. Without a reservation code it cancels everything.
 * It may reject: whoever does not wait for it has to catch.
 */
async function deleteNotifications(trip: { reservationCode?: string; legCode?: string }): Promise<void> {
  const { legCode, reservationCode = '' } = trip;
  const search = legCode ? `${reservationCode}-${legCode}` : reservationCode;
  const ids = await notifications.scheduledIds();
  await Promise.all(ids.filter((id) => id.includes(search)).map(cancelNotification));
}

/** Cancels the reminders of a leg that needs no more, where nobody waits or may hear of a failure. */
export function dropRemindersOfLeg(leg: { reservationCode: string; legCode: string }): void {
  if (leg.reservationCode)
    deleteNotifications(leg).catch((error) => console.warn('Reminders were not cancelled', error));
}

function listen<Result>(name: string, start: () => Result): Result | undefined {
  try {
    return start();
  } catch (error) {
    console.error(`error on ${name}`, error);
    return undefined;
  }
}

/** The one way to the device's notifications. */
const NotificationManager = {
  requestNotificationsPermission,
  findDeepLink,
  createAndroidNotificationChannel,
  createAndroidNotification,
  displayAndroidNotification,
  displayNotification,
  cancelNotification,
  deleteNotifications,
  /** On every platform, as one library serves them all; gives the function that ends it. */
  androidOnForegroundEvent: () =>
    listen('androidOnForegroundEvent', () => notifications.onForegroundEvent(androidNotificationTap)),
  onBackgroundEvent: () =>
    listen('onBackgroundEvent/android', () => notifications.onBackgroundEvent(androidNotificationTap)),
  configure: async (): Promise<void> => (isIOS ? notifications.addCategories(CATEGORIES) : undefined),
};

export default NotificationManager;
