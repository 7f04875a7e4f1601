import { join } from 'node:path';
import type { Script } from 'node:vm';
import { getConfig } from '@expo/config';
import type { Backend } from '../backend/backend';
import { createBackend } from '../backend/backend';
import { createControl } from '../backend/control';
import type { App } from './app';
import { loadBundle, startApp } from './app';
import { lookInEverySize } from './everySize';
import type { Push } from './native/expo';
import { readExpoModules } from './native/expoModules';
import { networkOf } from './native/modules';
import type { Device } from './native/session';
import type { View } from './native/view';
import { allIn, isField, isScrolled, isText, lettersOf, screensIn, shownChildren } from './native/view';
import { faultsOn } from './screen/checks';
import {
  boxOf,
  bringNear,
  canBeScrolled,
  cornerOf,
  freeSpot,
  isBehindKeyboard,
  isControl,
  middleOf,
  obstacleTo,
  touchedAt,
} from './screen/finger';
import type { Point, Screen } from './screen/layout';

/** A text, an accessibility label or a test id. */
export type Name = string | RegExp;

export type { Push };

/** What `restart` takes for a push that was tapped while the app was closed. */
export type Tap = object;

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
  /** A nervous finger: so many milliseconds later it comes down again in the same place, where something else lies. */
  pressTwice(name: Name, ms?: number): Promise<void>;
  /** A hurried finger: it first comes down right beside a control, and corrects itself. */
  pressAtLast(name: Name): Promise<void>;
  /** The keyboard stays open, as on a phone, until the app or the next step closes it. */
  type(label: Name, text: string): Promise<void>;
  /** Chooses an entry of the system's own menu. */
  choose(menu: Name, entry: Name): Promise<void>;
  /** Waits for a text or a label, which must not push a field behind the keyboard that is still typed into. */
  see(name: Name): Promise<void>;
  has(name: Name): boolean;
  texts(): string[];
  scrollTo(name: Name): Promise<void>;

  /** Android's back key, which first closes the keyboard, or the pull that closes a screen of an iPhone. */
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

  /** Closes the app for good. */
  end(): void;
  /** Draws the screen, if pictures are wanted. Each step draws one by itself. */
  picture(name: string): Promise<void>;
}

/** What the one who walks the road wants to hear of. */
export interface Observer {
  onFault(fault: string): void;
  onNote(text: string): void;
  /** A step is over. */
  onStep(name: string, app: App, screen: Screen): void;
}

export interface Settings {
  /** What the app finds at its first start. */
  stored?: Record<string, string>;
  fontScale?: number;
  width?: number;
  height?: number;
  /** So many milliseconds a traveller waits for what should be there. */
  patience?: number;
  bundle?: Script;
  /** Each screen for which this says so is looked at in every size. */
  isNew?: (texts: string) => boolean;
}

const SCREENS: Record<'android' | 'ios', Omit<Screen, 'fontScale' | 'keyboard' | 'os'>> = {
  android: { width: 360, height: 800, bars: { top: 24, bottom: 48 } },
  ios: { width: 390, height: 844, bars: { top: 47, bottom: 34 } },
};

/** What a finger presses, and the part of it that it goes to. */
interface Target {
  control: View;
  part: View;
}

const { exp: config } = getConfig(join(__dirname, '..'));

/** How long a finger rests on what it presses. */
const PRESS_MS = 30;
/** No finger rests so long: the machine was busy. */
const STRETCHED_MS = 100;

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));
/** A text as it is read, without what only holds its words together. */
const plain = (text: string): string => text.replaceAll('\u2060', '').replaceAll('\u00a0', ' ');
const fits = (wanted: Name, text: unknown): boolean =>
  typeof text === 'string' && (wanted instanceof RegExp ? wanted.test(plain(text)) : wanted === plain(text));
const isCalled = (view: View, name: Name): boolean =>
  [view.props.accessibilityLabel, view.props.testID, view.props.text].some((text) => fits(name, text)) ||
  (isText(view) && fits(name, lettersOf(view)));

export function createPhone(
  os: 'android' | 'ios',
  { bundle = loadBundle(os), fontScale = 1, isNew, patience = 20_000, stored = {}, ...size }: Settings,
  { onFault, onNote, onStep }: Observer,
): Phone {
  const backend = createBackend();
  const control = createControl(backend);
  const notes: string[] = [];
  const reported = new Set<string>();
  let typedInto: View | undefined;
  /** Milliseconds that a traveller has read, while the road went on at once. */
  let readFor = 0;
  const screen: Screen = { os, fontScale, keyboard: 0, ...SCREENS[os], ...size };
  const device: Device = {
    screen,
    colorScheme: 'light',
    isOnline: true,
    stored,
    secrets: {},
    files: new Map(),
    permissions: {},
    notifications: { planned: [], shown: [] },
    expoModules: readExpoModules(os),
    config,
  };
  let running: App | undefined;
  const app = (): App => {
    if (!running) throw new Error('A road begins with restart()');
    return running;
  };

  const views = (): View[] => app().display.roots().flatMap(allIn);
  const texts = (): string[] => {
    const { alert } = app();
    if (alert)
      return [alert.title, alert.message, ...alert.buttons.map(({ text }) => text)].flatMap(
        (text) => text || [],
      );
    return views().flatMap(({ props }) => props.text || []);
  };
  const has = (name: Name): boolean =>
    texts().some((text) => fits(name, text)) ||
    (!app().alert && views().some((view) => isCalled(view, name)));

  /** Waits until nothing moves and no request is under way, but not for ever: some screens never rest. */
  async function settle(longest = 4000): Promise<void> {
    await pause(30);
    for (const end = Date.now() + longest; app().isBusy() && Date.now() < end; ) await pause(30);
  }

  async function waitFor<Found>(what: string, search: () => Found | undefined | false): Promise<Found> {
    for (const end = Date.now() + patience; ; await pause(50)) {
      const found = search();
      if (found) return found;
      if (Date.now() > end) throw new Error(`There is no ${what}`);
    }
  }

  function reportOnce(fault: string, sizes?: string): void {
    if (reported.has(fault)) return;
    reported.add(fault);
    onFault(sizes ? `${fault}, with ${sizes}` : fault);
  }

  /** What is wrong for a moment only, while something opens or closes, is no fault. */
  async function reportFaults(): Promise<void> {
    const first = faultsOn(app().display, screen).filter((fault) => !reported.has(fault));
    if (first.length === 0) return;
    await pause(500);
    const lasting = faultsOn(app().display, screen).filter((fault) => first.includes(fault));
    for (const fault of lasting) reportOnce(fault);
  }

  /** Runs a step and has it drawn, also when it fails. */
  async function step(name: string, work: () => Promise<void>): Promise<void> {
    try {
      await work();
      await settle();
      await reportFaults();
      if (isNew)
        await lookInEverySize(app(), screen, {
          isNew,
          onFault: reportOnce,
          onFaultySize: (size) => onStep(`${name} ${size}`, app(), screen),
        });
    } finally {
      if (running) onStep(name, running, screen);
    }
  }

  /** The controls with such a text or label, the topmost last, each with the part that is called so. */
  function controlsCalled(name: Name, role?: string): Target[] {
    const found: Target[] = [];
    const visit = (view: View, way: View[]): void => {
      const here = [view, ...way];
      const control = isCalled(view, name) && here.find(isControl);
      const isMeant = control && !found.some((each) => each.control === control);
      if (isMeant && (!role || role === control.props.role)) found.push({ control, part: view });
      for (const child of shownChildren(view)) visit(child, here);
    };
    for (const root of app().display.roots()) visit(root, []);
    return found;
  }

  /** Scrolls the longest list on the screen a part further, unless it has ended. */
  function readOn(): boolean {
    const { display } = app();
    const shown = new Set(views().map(({ tag }) => tag));
    const lists = [...display.boxes().values()].filter(
      ({ content, height, left, view }) =>
        isScrolled(view) &&
        shown.has(view.tag) &&
        content.height > height + 1 &&
        left >= 0 &&
        left < screen.width,
    );
    const list = lists.at(-1);
    if (!list) return false;
    const { y } = display.offsetOf(list.view);
    display.scroll(list.view, { y: y + list.height * 0.7 });
    return display.offsetOf(list.view).y > y;
  }

  /** As a traveller closes it: by Android's back key, on an iPhone by a tap beside the field. */
  async function closeKeyboard(): Promise<void> {
    const { display, keyboard } = app();
    const spot = os === 'ios' && freeSpot(display, screen);
    if (os === 'android') keyboard.close();
    else if (spot) await tap(spot);
    await settle();
  }

  /** Until the app takes what has come for read. Not by the clock: on a busy machine time passes without the app. */
  async function wait(): Promise<void> {
    for (let turn = 0; turn < 50 && app().isPausing(); turn += 1) await pause(10);
  }

  /** Whoever presses has read what is there. */
  async function read(): Promise<void> {
    readFor += 1000;
    await wait();
  }

  /** Waits until a finger can press what `search` finds, and scrolls to it where there is need. */
  async function reach(what: string, search: () => Target | undefined): Promise<Target> {
    let obstacle = 'is not there';
    const startedAt = Date.now();
    let giveUpAt = startedAt + patience;
    let isRead = false;
    while (Date.now() < giveUpAt) {
      const { display } = app();
      const target = search();
      if (!target) {
        obstacle = 'is not there';
        const isMissing = !app().isBusy() && Date.now() > startedAt + 1000;
        if (isMissing && !readOn() && screen.keyboard > 0) await closeKeyboard();
      } else {
        const { control, part } = target;
        const found = obstacleTo(control, part, display, screen);
        if (!found && !control.props.accessibilityState?.disabled) {
          if (isRead) return target;
          isRead = true;
          await read();
          giveUpAt = Math.max(giveUpAt, Date.now() + 1000);
          continue;
        }
        obstacle = found ?? 'is disabled';
        if (found && !app().isBusy()) {
          bringNear(part, display, screen);
          // What scrolls has to come out from behind the keyboard; for a footer a traveller closes it.
          if (/keyboard/.test(found) && !canBeScrolled(part, display)) await closeKeyboard();
        }
      }
      await pause(50);
    }
    throw new Error(`${what} can't be pressed: it ${obstacle}`);
  }

  async function touch({ control, part }: Target): Promise<boolean> {
    const { display } = app();
    const box = boxOf(part, display);
    // A finger on a link meets the link, though it has no box.
    return !box || tap(middleOf(box), display.boxes().has(control.tag) ? undefined : control);
  }

  /** Returns whether it was a tap: on a busy machine the app may draw anew what lies under the finger. */
  async function tap({ x, y }: Point, link?: View, at = app().session.now() + readFor): Promise<boolean> {
    const { display, session } = app();
    typedInto = undefined;
    const target = link ?? touchedAt(display, { x, y }, screen)[0];
    if (!target) return true;
    const corner = cornerOf(target, display);
    const finger = {
      identifier: 0,
      target: target.tag,
      pageX: x - corner.x,
      pageY: y - corner.y,
      // Android doesn't tell.
      ...(os === 'ios' && { screenX: x, screenY: y }),
      locationX: 1,
      locationY: 1,
      force: 1,
    };
    const event = (isDown: boolean): object => {
      const now = { ...finger, timestamp: isDown ? at : at + PRESS_MS };
      return {
        ...now,
        touches: isDown ? [now] : [],
        changedTouches: [now],
        targetTouches: isDown ? [now] : [],
      };
    };
    const startedAt = Date.now();
    session.send(target, 'topTouchStart', event(true));
    await pause(PRESS_MS);
    const isStretched = Date.now() > startedAt + STRETCHED_MS;
    const isThere = views().some(({ tag }) => tag === target.tag);
    session.send(target, 'topTouchEnd', event(false));
    return isThere || !isStretched;
  }

  async function pullScreenAway(): Promise<void> {
    const { display, session } = app();
    const stack = views().findLast(
      ({ kind, ...view }) => kind === 'RNSScreenStack' && screensIn({ kind, ...view }).length > 1,
    );
    const top = stack && screensIn(stack).at(-1);
    if (!top || top.props.gestureEnabled === false) throw new Error('This screen has no way back by a pull');
    // The finger is taken from the app as soon as the screen follows it.
    const finger = {
      identifier: 0,
      target: top.tag,
      pageX: 2,
      pageY: 400,
      timestamp: session.now() + readFor,
    };
    session.send(top, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
    session.send(top, 'topTouchCancel', { ...finger, touches: [], changedTouches: [finger] });
    if (top.props.preventNativeDismiss) {
      session.send(top, 'topNativeDismissCancelled', { dismissCount: 1 });
      return;
    }
    session.send(top, 'topDismissed', { dismissCount: 1 });
    await pause(400);
    await settle();
    if (display.boxes().has(top.tag)) throw new Error('The app keeps a screen that the iPhone has closed');
  }

  return {
    os,
    backend,
    notes,
    restart: ({ link, tap } = {}) =>
      step('start', async () => {
        running?.end();
        screen.keyboard = 0;
        device.notifications.tap = tap;
        const watcher = {
          onFault: (kind: string, fault: string) => onFault(`${kind}: ${fault}`),
          onNote(text: string) {
            notes.push(text);
            onNote(text);
          },
        };
        running = startApp(bundle, device, backend, watcher, link);
        await settle(15_000);
      }),
    press: (name, { nth = -1, role } = {}) =>
      step(`press ${name}`, async () => {
        const { alert } = app();
        if (alert) {
          const button = alert.buttons.find(({ text }) => fits(name, text));
          if (!button) throw new Error(`The dialog has no "${name}"`);
          app().alert = undefined;
          button.choose();
          return;
        }
        const search = () => controlsCalled(name, role).at(nth);
        const isPressed = await touch(await reach(`"${name}"`, search));
        if (!isPressed) await touch(await reach(`"${name}"`, search));
      }),
    pressTwice: (name, ms = 500) =>
      step(`press ${name} twice`, async () => {
        const { control, part } = await reach(`"${name}"`, () => controlsCalled(name).at(-1));
        const { display } = app();
        const box = boxOf(part, display);
        if (!box) return;
        const spot = middleOf(box);
        const first = app().session.now() + readFor;
        const secondAt = Date.now() + ms;
        await tap(spot, undefined, first);
        const isThere = (): boolean =>
          touchedAt(display, spot, screen).some(({ tag }) => tag === control.tag);
        while ((isThere() && app().isBusy()) || Date.now() < secondAt) await pause(10);
        // A busy machine is no slow finger. On a quick phone the next thing has come long before.
        await wait();
        await tap(spot, undefined, first + ms);
      }),
    pressAtLast: (name) =>
      step(`press ${name} at last`, async () => {
        const { control } = await reach(`"${name}"`, () => controlsCalled(name).at(-1));
        const box = boxOf(control, app().display);
        if (!box) return;
        const { y } = middleOf(box);
        const first = app().session.now() + readFor;
        await tap({ x: box.left - 8, y }, undefined, first);
        await tap({ x: box.left + 8, y }, undefined, first + 400);
      }),
    type: (label, text) =>
      step(`type ${label}`, async () => {
        const search = (): View | undefined =>
          views().findLast((view) => isField(view) && isCalled(view, label));
        const { control } = await reach(`The field "${label}"`, () => {
          const field = search();
          return field && { control: field, part: field };
        });
        if (control.props.editable === false) throw new Error(`"${label}" can't be typed into`);
        app().keyboard.focus(control);
        await settle();
        const obstacleNow = (): string | undefined => {
          const field = search() ?? control;
          return obstacleTo(field, field, app().display, screen);
        };
        let obstacle = obstacleNow();
        // On a busy machine a form comes out from behind the keyboard late.
        for (const end = Date.now() + 4000; obstacle && Date.now() < end; obstacle = obstacleNow())
          await pause(50);
        if (obstacle) throw new Error(`"${label}" is typed into unseen: it ${obstacle}`);
        let written = '';
        for (const [index, letter] of [...text].entries()) {
          const { maxLength, text: shown = '' } = search()?.props ?? {};
          written = ((index === 0 ? '' : shown) + letter).slice(0, maxLength);
          app().session.send(search() ?? control, 'topChange', { text: written, eventCount: index + 1 });
          await pause(15);
        }
        typedInto = search();
      }),
    choose: (menu, entry) =>
      step(`choose ${entry}`, async () => {
        const isMeant = (view: View): boolean =>
          view.kind === 'MenuView' && allIn(view).some((part) => isCalled(part, menu));
        const view = await waitFor(`menu "${menu}"`, () => views().findLast(isMeant));
        const entries = view.props.actions as { id: string; title: string }[];
        const action = entries.find(({ title }) => fits(entry, title));
        if (!action) throw new Error(`The menu "${menu}" has no "${entry}"`);
        app().session.send(view, 'topPressAction', { event: action.id });
      }),
    see: (name) =>
      step(`see ${name}`, async () => {
        await waitFor(`"${name}"`, () => has(name));
        await settle();
        const box = typedInto && boxOf(typedInto, app().display);
        if (box && isBehindKeyboard(box, screen))
          throw new Error(`"${name}" hides the field that is typed into`);
      }),
    has,
    texts,
    scrollTo: (name) =>
      step(`scroll to ${name}`, async () => {
        const view = await waitFor(`"${name}"`, () => {
          const found = views().findLast((each) => isCalled(each, name));
          if (!found && !app().isBusy()) readOn();
          return found;
        });
        bringNear(view, app().display, screen);
      }),
    back: () =>
      step('back', async () => {
        const { alert } = app();
        if (alert) {
          if (alert.dismiss) app().alert = undefined;
          alert.dismiss?.();
        } else if (os === 'android' && screen.keyboard > 0) app().keyboard.close();
        else if (os === 'android') app().session.tell('hardwareBackPress');
        else await pullScreenAway();
        // A sheet slides away first.
        await pause(400);
      }),
    leave: () =>
      step('leave', async () => {
        const { tell } = app().session;
        if (os === 'ios') tell('appStateDidChange', { app_state: 'inactive' });
        tell('appStateDidChange', { app_state: 'background' });
        await pause(500);
        tell('appStateDidChange', { app_state: 'active' });
      }),
    setOnline: (isOnline) =>
      step(isOnline ? 'online' : 'offline', async () => {
        device.isOnline = isOnline;
        app().session.tell('netInfo.networkStatusDidChange', networkOf(app().session));
      }),
    setColorScheme: (scheme) =>
      step(scheme, async () => {
        device.colorScheme = scheme;
        app().session.tell('appearanceChanged', { colorScheme: scheme });
      }),
    openLink: (url) => step('link', async () => app().session.tell('url', { url })),
    push: (content) => app().tray.receive(content),
    tapPush: (push, action) => step('tapped push', async () => app().tray.tap(push, action)),
    tapOf: (push, action) => app().tray.tapOf(push, action),
    async control(path, body) {
      const init = body && { method: 'POST', body: JSON.stringify(body) };
      return (await control.request(path, init)).json();
    },
    end: () => running?.end(),
    picture: (name) => step(name, async () => undefined),
  };
}
