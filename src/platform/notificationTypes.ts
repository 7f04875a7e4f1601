export type Importance = 'default' | 'high';

export type TimeUnit = 'SECONDS' | 'MINUTES' | 'HOURS' | 'DAYS';

export interface LocalNotification {
  /** The device makes one up where there is none; one that is taken already is replaced. */
  id?: string;
  title?: string;
  body: string;
  data?: Record<string, unknown>;
  /** On an iPhone, the category whose buttons it has. */
  category?: string;
  android?: {
    channelId?: string;
    importance: Importance;
    pressAction?: { id: string };
    actions?: NotificationAction[];
  };
}

export interface NotificationAction {
  id: string;
  title: string;
  iconName?: string;
}

/** Once at a moment, in ms since the epoch, or again and again. */
export type Trigger = { timestamp: number } | { interval: number; timeUnit: TimeUnit };

export interface NotificationEvent {
  type: 'delivered' | 'press' | 'action';
  actionId?: string;
  notification: { id: string; title: string; body: string; data: Record<string, unknown>; shownAt: number };
}

type Handler = (event: NotificationEvent) => void;

/** The device's notifications. */
export interface NotificationPort {
  requestPermission(): Promise<'granted' | 'denied' | 'undetermined'>;
  /** Asks the traveller nothing. */
  hasPermission(): Promise<boolean>;
  createChannel(channel: { id: string; name: string; importance: Importance }): Promise<string>;
  addCategories(categories: { id: string; actions: NotificationAction[] }[]): Promise<void>;
  /** Shows it at once where there is no trigger; gives its id. */
  show(notification: LocalNotification, trigger?: Trigger): Promise<string>;
  scheduledIds(): Promise<string[]>;
  cancel(id: string): Promise<void>;
  /** What happens while the app is in front; gives the function that ends it. */
  onForegroundEvent(handler: Handler): () => void;
  /** The taps that bring the app to the front. */
  onBackgroundEvent(handler: Handler): void;
  /** What the app may not have heard: the notifications on show, and, once, the tap that started it. */
  missedEvents(): Promise<NotificationEvent[]>;
  /** Takes notifications off the phone's tray. */
  dismiss(isMeant: (notification: NotificationEvent['notification']) => boolean): Promise<void>;
}

const SECONDS: Record<TimeUnit, number> = { SECONDS: 1, MINUTES: 60, HOURS: 3600, DAYS: 86_400 };

export const secondsOf = ({ interval, timeUnit }: { interval: number; timeUnit: TimeUnit }): number =>
  interval * SECONDS[timeUnit];
