import vm from 'node:vm';
import type { Backend } from '../backend/backend';
import { readPhoneBundle } from '../scripts/build.mjs';
import { removeGaps } from '../scripts/engineGaps';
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
  /** For how many milliseconds it has drawn nothing new. */
  restedFor(): number;
  end(): void;
}

export interface Watcher {
  onFault(kind: string, fault: string): void;
  onNote(text: string): void;
}

export function loadBundle(os: string): vm.Script {
  const { code, filename } = readPhoneBundle(os);
  return new vm.Script(onOneThread(code), { filename });
}

const linesOf = (fault: unknown): string =>
  String((fault as Error)?.stack ?? fault)
    .split('\n')
    .slice(0, 10)
    .join('\n');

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
  const timers = new Set<NodeJS.Timeout>();
  const startedAt = performance.now();
  let isRunning = true;
  let requests = 0;
  let changedAt = 0;

  const nowhere = (): never => {
    throw new Error('The native side is not ready');
  };
  const session: Session = {
    device,
    link,
    engine,
    own: (data) => (data === undefined ? data : engine.JSON.parse(JSON.stringify(data))),
    now: () => performance.now() - startedAt,
    report: (kind, fault) => {
      if (isRunning) onFault(kind, linesOf(fault));
    },
    note: onNote,
    startTimer(work, ms = 0, isRepeated = false) {
      const run = (): void => {
        if (!isRepeated) timers.delete(timer);
        try {
          work();
        } catch (error) {
          session.report('uncaught', error);
        }
      };
      const timer = isRepeated ? setInterval(run, ms) : setTimeout(run, ms);
      timers.add(timer);
      return timer[Symbol.toPrimitive]();
    },
    stopTimer: (timer) => clearTimeout(timer),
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
    isBusy: () => requests > 0 || display.animations.isMoving() || session.now() - changedAt < AT_REST,
    restedFor: () => session.now() - changedAt,
    end() {
      isRunning = false;
      for (const timer of timers) clearTimeout(timer);
    },
  };
  try {
    bundle.runInContext(context);
    vm.runInContext(
      `RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true })`,
      context,
    );
  } catch (error) {
    session.report('crash at the start', error);
  }
  return app;
}
