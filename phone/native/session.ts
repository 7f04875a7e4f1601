import type { Screen } from '../screen/layout';
import type { ExpoModules } from './expoModules';
import type { View } from './view';

export interface Alert {
  title?: string;
  message?: string;
  buttons: { text: string; choose: () => void }[];
  /** Android's back key closes it only where the app allows that, and the app hears of it. */
  dismiss?: () => void;
}

export interface Notification {
  identifier: string;
  content: { title?: string; body?: string; data?: Record<string, unknown> };
  trigger?: unknown;
}

/** What lasts on a phone while its apps come and go. */
export interface Device {
  screen: Screen;
  colorScheme: 'light' | 'dark';
  isOnline: boolean;
  stored: Record<string, string>;
  secrets: Record<string, string>;
  files: Map<string, Uint8Array>;
  permissions: Record<string, 'granted' | 'denied'>;
  notifications: { planned: Notification[]; shown: Notification[]; tap?: object };
  expoModules: ExpoModules;
  config: object;
}

// biome-ignore lint/suspicious/noExplicitAny: the app calls the native side with whatever it likes
export type Callback = (...args: any[]) => unknown;

export interface Answer {
  status: number;
  headers: [string, string][];
  bytes: Uint8Array;
  url: string;
}

/** The app from one start to its end, as its native side sees it. */
export interface Session {
  device: Device;
  /** The link that has started it. */
  link?: string;
  /** The app's own globals. An error or an array of bytes must be made by them, or the app does not know it. */
  engine: typeof globalThis;
  /** A copy of plain data, made by the app's own globals. */
  own<Data>(data: Data): Data;
  now(): number;
  /** A fault: the road fails. */
  report(kind: string, fault: unknown): void;
  /** What the app has the phone do. */
  note(text: string): void;
  startTimer(work: Callback, ms?: number, isRepeated?: boolean): number;
  stopTimer(timer: number): void;
  /** Answers the app a moment later. */
  answer(callback: Callback | undefined, ...values: unknown[]): void;
  /** Tells the app's listeners what has happened. */
  tell(event: string, payload?: object): void;
  /** Sends an event to a view. */
  send(view: View, event: string, payload?: object): void;
  /** What the app asks of its views as a browser's page asks of its elements. */
  dom: Record<string, unknown>;
  showAlert(alert: Alert): void;
  request(
    address: string,
    init: { method: string; headers: [string, string][]; body?: Uint8Array },
  ): Promise<Answer | undefined>;
}
