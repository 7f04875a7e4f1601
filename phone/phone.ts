import type { Backend } from '../backend/backend';

/** A text, an accessibility label or a test id. */
export type Name = string | RegExp;

export interface Push {
  identifier: string;
  content: { title?: string; body?: string; data?: Record<string, unknown> };
}

/** What `restart` takes for a push that was tapped while the app was closed. */
export interface Tap {
  actionIdentifier: string;
  notification: object;
}

/** A phone with the app on it. Each step waits for what it needs, and fails with the texts on the screen. */
export interface Phone {
  os: 'android' | 'ios';
  backend: Backend;
  /** What the app had the phone do, such as "opens https://…" or "copies …". */
  notes: string[];

  /** Starts the app with what the phone has stored; by a link or by a tapped push, if there is one. */
  restart(by?: { link?: string; tap?: Tap }): Promise<void>;
  /** Presses as a finger does, after a scroll to it where there is need. Of several the last one, or `nth`. */
  press(name: Name, which?: { nth?: number; role?: string }): Promise<void>;
  type(label: Name, text: string): Promise<void>;
  /** Chooses an entry of the system's own menu. */
  choose(menu: Name, entry: Name): Promise<void>;
  /** Waits for a text or a label. */
  see(name: Name): Promise<void>;
  has(name: Name): boolean;
  texts(): string[];
  scrollTo(name: Name): Promise<void>;

  /** Android's back key, or the pull that closes a screen of an iPhone. */
  back(): Promise<void>;
  /** Another app is in front for a while. */
  leave(): Promise<void>;
  setOnline(isOnline: boolean): Promise<void>;
  setColorScheme(scheme: 'light' | 'dark'): Promise<void>;
  openLink(url: string): Promise<void>;
  /** A push arrives. */
  push(content: Push['content']): Push;
  tapPush(push: Push, action?: string): Promise<void>;
  tapOf(push: Push, action?: string): Tap;
  /** Steers the back end, like its address `/control`. */
  control(path: string, body?: object): Promise<unknown>;

  /** Draws the screen, if pictures are wanted. Each step draws one by itself. */
  picture(name: string): Promise<void>;
}
