/*
 * Runs the phone bundle in a `vm` context of its own and returns an `App` through which it is
 * watched and steered. `startApp` makes one `Session`, which the engine, views, modules and Expo
 * parts share and which takes the app's requests to `backend`. These parts are installed before
 * the bundle runs, because it looks for them as it starts. Pending timers, open requests and the
 * time of the last change stay in the closure, and the app's state is worked out from them.
 */
import vm from 'node:vm';
import type { Backend } from '../backend/backend';
import { readPhoneBundle } from '../scripts/build.mjs';
import { removeGaps } from '../scripts/engineGaps';
import { inAnySize } from './native/bundle';
import { installEngine } from './native/engine';
import type { Tray } from './native/expo';
import { installExpo } from './native/expo';
import { installModules } from './native/modules';
import type { Alert, Device, Session } from './native/session';
import { installViews } from './native/views';
import { onOneThread } from './native/worklets';
import type { Display } from './screen/display';
import { createDisplay } from './screen/display';
import type { Keyboard } from './screen/keyboard';
import { createKeyboard } from './screen/keyboard';

/** The app while it runs, seen from outside. */
export interface App {
  session: Session;
  display: Display;
  keyboard: Keyboard;
  tray: Tray;
  alert?: Alert;
  /** Something moves, or an answer is still to come. */
  isBusy(): boolean;
  /** Nothing moves, and nothing that the app does at once or in a moment is still to come. */
  isIdle(): boolean;
  /** It lets a moment pass that is shorter than the time in which anybody reads and presses. */
  isPausing(): boolean;
  end(): void;
}

export interface Watcher {
  onFault(kind: string, fault: string): void;
  onNote(text: string): void;
}

/**
 * Compiling is kept apart from running, so one script can be given to several `startApp` calls.
 */
export function loadBundle(os: string): vm.Script {
  const { code, filename } = readPhoneBundle(os);
  return new vm.Script(inAnySize(os, onOneThread(code)), { filename });
}

/**
 * Anything can be thrown, so a value without a stack is turned into text itself. At most ten lines
 * are kept.
 */
const linesOf = (fault: unknown): string =>
  String((fault as Error)?.stack ?? fault)
    .split('\n')
    .slice(0, 10)
    .join('\n');

/** What the app does later than that is no part of what it does now. */
const SOON = 100;
/** Nobody presses sooner after something new has come. */
const READING = 500;
/** The app has drawn nothing new for so long. */
const AT_REST = 250;

export function startApp(
  bundle: vm.Script,
  device: Device,
  backend: Backend,
  { onFault, onNote }: Watcher,
  link?: string,
): App {
  const context = vm.createContext({});
  const engine: typeof globalThis = vm.runInContext('globalThis', context);
  /** In how many milliseconds each was to be over. */
  const timers = new Map<number, number>();
  const startedAt = performance.now();
  let isRunning = true;
  let requests = 0;
  let changedAt = 0;

  // Until `tell` and `send` are replaced, a call to them throws instead of getting lost.
  const nowhere = (): never => {
    throw new Error('The native side is not ready');
  };
  const session: Session = {
    device,
    link,
    engine,
    // Parsed by the context's own JSON, so arrays and objects have the prototypes that code inside
    // expects. `undefined` has no JSON form and is passed through.
    own: (data) => (data === undefined ? data : engine.JSON.parse(JSON.stringify(data))),
    now: () => performance.now() - startedAt,
    report: (kind, fault) => {
      if (isRunning) onFault(kind, linesOf(fault));
    },
    note: onNote,
    startTimer(work, ms = 0, isRepeated = false) {
      const run = (): void => {
        // Taken out before the work runs, so a timer that throws does not count as pending for
        // ever.
        if (!isRepeated) timers.delete(id);
        try {
          work();
        } catch (error) {
          session.report('uncaught', error);
        }
      };
      const timer = isRepeated ? setInterval(run, ms) : setTimeout(run, ms);
      // Node returns an object here; its primitive form is a number, which `clearTimeout` accepts
      // as well.
      const id = timer[Symbol.toPrimitive]();
      // An endless time keeps repeated timers out of both `isIdle` and `isPausing`.
      timers.set(id, isRepeated ? Number.POSITIVE_INFINITY : ms);
      return id;
    },
    stopTimer(id) {
      clearTimeout(id);
      timers.delete(id);
    },
    // The callback waits for a timer of 0 ms, so it runs after the caller has finished and holds
    // off `isIdle` until then.
    answer: (callback, ...values) => void session.startTimer(() => callback?.(...values), 0),
    tell: nowhere,
    send: nowhere,
    dom: {},
    showAlert(alert) {
      app.alert = alert;
    },
    async request(address, { body, headers, method }) {
      if (!device.isOnline) return undefined;
      requests += 1;
      try {
        const response = await backend.fetch(
          new Request(address, { method, headers, body: body && Buffer.from(body) }),
        );
        const bytes = new Uint8Array(await response.arrayBuffer());
        // Looked at again because the connection may go during the wait: the backend has done its
        // work, but the phone does not hear of it.
        if (!device.isOnline) return undefined;
        return { status: response.status, headers: [...response.headers], bytes, url: address };
      } catch {
        return undefined;
      } finally {
        requests -= 1;
      }
    },
  };

  const display = createDisplay(session, () => {
    changedAt = session.now();
  });
  const keyboard = createKeyboard(session, display);
  installEngine(session);
  installViews(session, display, keyboard);
  installModules(session, display);
  const tray = installExpo(session);
  removeGaps(engine, (text: string) =>
    session.report('engine', new Error(`a phone reads no date from "${text}"`)),
  );
  const app: App = {
    session,
    display,
    keyboard,
    tray,
    // After a change at 1000 ms the app counts as busy until 1250, even with no request open.
    isBusy: () => requests > 0 || display.animations.isMoving() || session.now() - changedAt < AT_REST,
    // A pending timer of 100 ms prevents idleness, one of 101 does not.
    isIdle: () => !display.animations.isMoving() && [...timers.values()].every((ms) => ms > SOON),
    // A timer of 300 ms counts as a pause; one of 100 is too short and one of 600 too long.
    isPausing: () => [...timers.values()].some((ms) => ms > SOON && ms <= READING),
    end() {
      // Faults that still turn up after this are no longer reported.
      isRunning = false;
      for (const id of timers.keys()) clearTimeout(id);
    },
  };
  try {
    bundle.runInContext(context);
    vm.runInContext(
      `RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true })`,
      context,
    );
  } catch (error) {
    // A crash is reported and not thrown, so the caller still receives the `App` and can look at
    // its display.
    session.report('crash at the start', error);
  }
  return app;
}
