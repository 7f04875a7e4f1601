/*
 * Fills the app's global scope with what its code expects to find there: timers, logging, error
 * handling and the registry of native views. Time and timers are the session's, so the phone knows
 * what the app still waits for. Errors and loud log messages go to report. It also sets
 * session.tell, the way by which the phone sends events to the app, which works once the app has
 * registered its event emitter.
 */
import type { Callback, Session } from './session';
import { isKnownView, viewKinds } from './viewKinds';

/** What the phones' engine and React Native put into the global scope before the app's own code runs. */
export function installEngine(session: Session): void {
  const { engine, now, report, startTimer, stopTimer } = session;
  const modules = new Map<string, () => Record<string, Callback>>();
  // The emitter is looked up at each event. Until the app has registered it, the event is dropped
  // without an error.
  session.tell = (event, payload) => {
    modules
      .get('RCTDeviceEventEmitter')?.()
      .emit?.(event, payload && session.own(payload));
  };

  Object.assign(engine, {
    global: engine,
    window: engine,
    self: engine,
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: () => undefined,
      getRuntimeProperties: () => ({}),
    },
    TextEncoder: class {
      /**
       * Built with the engine's own Uint8Array, as an array of Node's would fail an instanceof in
       * the app.
       */
      encode = (text = ''): Uint8Array => engine.Uint8Array.from(Buffer.from(String(text), 'utf8'));
    },
    atob,
    btoa,
    nativeLoggingHook(text: string, level: number) {
      // Level 3 is reported as a fault, 2 and below are dropped.
      if (level > 2) report('console', text);
    },
    nativePerformanceNow: now,
    _getAnimationTimestamp: now,
    setTimeout: (work: Callback, ms?: number, ...values: unknown[]) => startTimer(() => work(...values), ms),
    clearTimeout: stopTimer,
    setInterval: (work: Callback, ms?: number, ...values: unknown[]) =>
      startTimer(() => work(...values), ms, true),
    clearInterval: stopTimer,
    // One frame is 16 ms, and the work gets the time at which it runs, not the one at which it was
    // asked for.
    requestAnimationFrame: (work: Callback) => startTimer(() => work(now()), 16),
    cancelAnimationFrame: stopTimer,
    RN$Bridgeless: true,
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$isRuntimeReady: () => true,
    RN$hasHandledFatalException: () => false,
    RN$notifyOfFatalException: () => undefined,
    RN$inExceptionHandler: () => false,
    RN$registerExceptionListener: () => undefined,
    RN$handleException(error: unknown, isFatal: boolean) {
      report(isFatal ? 'crash' : 'error', error);
      return true;
    },
    RN$stopSurface: () => undefined,
    RN$registerCallableModule: (name: string, getModule: () => Record<string, Callback>) =>
      void modules.set(name, getModule),
    // The names are what counts: each view of this system is there, with no constants.
    RN$LegacyInterop_UIManager_getConstants: () =>
      session.own(Object.fromEntries(viewKinds[session.device.screen.os].map((kind) => [kind, {}]))),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: (kind: string) =>
      isKnownView(kind, session.device) ? session.own({}) : null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
    __nativeComponentRegistry__hasComponent: (kind: string) => isKnownView(kind, session.device),
  });
}
