/*
 * Puts the native modules that a React Native app looks up on the engine's globals, as plain
 * JavaScript objects. `installModules` builds one table for both platforms and one for each
 * platform, and `find` answers a lookup by name from them, wrapping the module so that an unlisted
 * member is reported. Stored values, colour scheme and connection are read from `session.device`
 * when the app calls, dialogs go to `session.showAlert`, and the boxes of views come from
 * `display`. The install has to come before the app's first lookup.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Display } from '../screen/display';
import type { Screen } from '../screen/layout';
import type { Callback, Session } from './session';
import { workletsOf } from './worklets';

const DEFAULT_FLAGS = join(
  __dirname,
  '../../node_modules/react-native/ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h',
);

type Module = Record<string, unknown>;

/** Functions that a phone has and that say nothing here. */
const quiet = (...names: string[]): Module =>
  Object.fromEntries(names.map((name) => [name, () => undefined]));
const EMITTER = quiet('addListener', 'removeListeners');

/** What React Native's own switches are set to, from its native sources. */
const readFeatureFlags = (): Module =>
  Object.fromEntries(
    [...readFileSync(DEFAULT_FLAGS, 'utf8').matchAll(/(\w+)\(\) override \{\s+return (\w+);/g)].map(
      ([, name = '', value = '']) => [name, () => JSON.parse(value)],
    ),
  );

/** How large the screen and its letters are, as React Native is told. */
export function dimensionsOf({ fontScale, height, os, width }: Screen): object {
  // iOS is told points and Android physical pixels, with a fixed scale of 3: a width of 390 points
  // is reported as 1170 pixels. The density of 480 fits that scale, as Android counts 160 dpi as
  // scale 1.
  const points = { width, height, scale: 3, fontScale };
  const pixels = { width: width * 3, height: height * 3, scale: 3, fontScale, densityDpi: 480 };
  return os === 'ios'
    ? { window: points, screen: points }
    : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

/** The modules of React Native and of the libraries that are no part of Expo. */
export function installModules(session: Session, display: Display): void {
  const { answer, device, engine, note, own, report } = session;
  const { screen, stored } = device;
  const { bars, height, os, width } = screen;
  const isIOS = os === 'ios';
  const reactNativeVersion = { major: 0, minor: 85, patch: 3, prerelease: null };
  // The copy is made at each call, so what the app does to the constants it receives doesn't reach
  // the table.
  const constants = (values: object): Module => ({ getConstants: () => own(values) });
  const say = (words: string): void => note(`says "${words}"`);
  /** Of the settings for those who see or hear badly: none is on. */
  const areOff = (...names: string[]): Module =>
    Object.fromEntries(names.map((name) => [name, (callback: Callback) => callback(false)]));

  // Shared by iOS's `LinkingManager` and Android's `IntentAndroid`, so both answer links alike.
  const links = {
    // An app that was not started by a link gets null, not undefined.
    getInitialURL: async () => session.link ?? null,
    canOpenURL: async () => true,
    async openURL(address: string) {
      note(`opens ${address}`);
      return true;
    },
    openSettings: async () => note('opens the settings'),
  };

  const both: Record<string, Module> = {
    PlatformConstants: {
      forceTouchAvailable: undefined,
      ...constants(
        isIOS
          ? {
              osVersion: '18.5',
              systemName: 'iOS',
              interfaceIdiom: 'phone',
              isTesting: false,
              reactNativeVersion,
            }
          : {
              Version: 35,
              Release: '15',
              Model: 'Pixel 8',
              uiMode: 'normal',
              isTesting: false,
              reactNativeVersion,
            },
      ),
    },
    DeviceInfo: constants({
      Dimensions: dimensionsOf(screen),
      isEdgeToEdge: !isIOS,
    }),
    SourceCode: constants({
      scriptURL: isIOS ? 'file:///app/main.jsbundle' : 'assets://index.android.bundle',
    }),
    Appearance: { ...EMITTER, getColorScheme: () => device.colorScheme, ...quiet('setColorScheme') },
    AppState: {
      ...EMITTER,
      ...constants({ initialAppState: 'active' }),
      // The callback runs before this call returns, unlike those of the storage module, which go
      // through `answer`.
      getCurrentAppState: (callback: Callback) => callback(own({ app_state: 'active' })),
    },
    StatusBarManager: {
      ...EMITTER,
      ...constants({ HEIGHT: bars.top, DEFAULT_BACKGROUND_COLOR: -16777216 }),
      getHeight: (callback: Callback) => callback(own({ height: bars.top })),
      ...quiet('setStyle', 'setHidden', 'setColor', 'setTranslucent', 'setNetworkActivityIndicatorVisible'),
    },
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    NativePerformanceCxx: {
      now: session.now,
      timeOrigin: () => 0,
      markWithResult: session.now,
      ...quiet('reportMark', 'reportMeasure', 'getMarkTime', 'clearMarks', 'clearMeasures'),
    },
    NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
    BlobModule: { ...constants({}), ...quiet('addNetworkingHandler', 'createFromParts', 'release') },
    FileReaderModule: {},
    ImageLoader: {},
    RNSModule: {},
    RNCWebViewModule: {
      isFileUploadSupported: async () => true,
      ...quiet('shouldStartLoadWithLockIdentifier'),
    },
    NativeMicrotasksCxx: {
      // Going through the engine's own `Promise` puts the work in line with the app's other
      // promise callbacks. If it throws, the promise rejects and the caller is not interrupted.
      queueMicrotask: (work: Callback) => void engine.Promise.resolve().then(() => work()),
    },
    NativeIdleCallbacksCxx: {
      // The work runs from a 5 ms timer and is told that 40 ms remain, however long it takes.
      // `timeRemaining` is added after `own`, which copies plain data only. The timer's number is
      // the handle, which is why `stopTimer` can serve as the cancel function.
      requestIdleCallback: (work: Callback) =>
        session.startTimer(
          () => work(Object.assign(own({ didTimeout: false }), { timeRemaining: () => 40 })),
          5,
        ),
      cancelIdleCallback: session.stopTimer,
    },
    NativeDOMCxx: session.dom,
    ExceptionsManager: {
      reportException: ({ isFatal, message }: { isFatal: boolean; message: string }) =>
        report(isFatal ? 'crash' : 'error', message),
    },
    RNCAsyncStorage: {
      // A key that isn't stored comes back as null: with only `a` stored as `'1'`, asking for `a`
      // and `b` gives `[['a', '1'], ['b', null]]`. The null before the result stands for "no
      // error", as in the other storage answers.
      multiGet: (keys: string[], callback: Callback) =>
        answer(callback, null, own(keys.map((key) => [key, stored[key] ?? null]))),
      multiSet(pairs: [string, string][], callback: Callback) {
        // Pairs are written in order, so the last one wins when a key is repeated.
        for (const [key, value] of pairs) {
          if (typeof value !== 'string') report('storage', `${key} is no text`);
          stored[key] = value;
        }
        answer(callback, null);
      },
      multiRemove(keys: string[], callback: Callback) {
        // Entries are deleted in place because `stored` belongs to the device and must stay the
        // same object for later sessions. A key that isn't there is passed over.
        for (const key of keys) delete stored[key];
        answer(callback, null);
      },
      getAllKeys: (callback: Callback) => answer(callback, null, own(Object.keys(stored))),
    },
    RNCNetInfo: { ...EMITTER, ...quiet('configure'), getCurrentState: async () => own(networkOf(session)) },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        insets: { ...bars, left: 0, right: 0 },
        frame: { x: 0, y: 0, width, height },
      },
    }),
    KeyboardController: {
      ...EMITTER,
      ...constants({ keyboardBorderRadius: 0 }),
      ...quiet('setInputMode', 'setDefaultMode', 'preload', 'dismiss', 'setFocusTo'),
      async viewPositionInWindow(tag: number) {
        // Boxes are asked for at each call, so the answer follows the present layout. A tag
        // without a box yields zeros for position and size. These `width` and `height` hide the
        // screen's own.
        const { height = 0, left = 0, top = 0, width = 0 } = display.boxes().get(tag) ?? {};
        return own({ x: left, y: top, width, height });
      },
    },
    RNGestureHandlerModule: {
      install: () => true,
      ...quiet(
        'createGestureHandler',
        'attachGestureHandler',
        'updateGestureHandler',
        'dropGestureHandler',
        'flushOperations',
      ),
    },
    RNViewShot: {
      async captureRef() {
        note('draws a view');
        return 'file:///picture.png';
      },
    },
    WorkletsModule: {
      installTurboModule() {
        // The worklets proxy becomes a global only when the app calls this, so code that reads
        // `__workletsModuleProxy` has to run afterwards.
        Object.assign(engine, { __workletsModuleProxy: workletsOf(session) });
        return true;
      },
    },
    ReanimatedModule: { installTurboModule: () => true },
    ShareModule: {
      async share(content: object) {
        note(`shares ${JSON.stringify(content)}`);
        return own({ action: 'sharedAction' });
      },
    },
  };

  // This table and Android's are both built whatever the platform is, because `find` needs the
  // names of the other one too.
  const ofIOS: Record<string, Module> = {
    NativeAnimatedTurboModule: display.animations.module,
    AccessibilityManager: {
      ...areOff(
        'getCurrentBoldTextState',
        'getCurrentGrayscaleState',
        'getCurrentInvertColorsState',
        'getCurrentReduceMotionState',
        'getCurrentDarkerSystemColorsState',
        'getCurrentPrefersCrossFadeTransitionsState',
        'getCurrentReduceTransparencyState',
        'getCurrentVoiceOverState',
      ),
      ...quiet('setAccessibilityFocus'),
      announceForAccessibility: say,
      announceForAccessibilityWithOptions: say,
    },
    LinkingManager: { ...EMITTER, ...links },
    KeyboardObserver: EMITTER,
    SettingsManager: { ...constants({ settings: {} }), ...quiet('setValues', 'deleteValues') },
    ActionSheetManager: {
      // No sheet is shown: the share is noted and reported as completed by copying, before the
      // call returns.
      showShareActionSheetWithOptions(content: object, _onError: Callback, onDone: Callback) {
        note(`shares ${JSON.stringify(content)}`);
        onDone(true, 'copy');
      },
      // The app hears the position of the chosen option in its list, counted from 0.
      showActionSheetWithOptions: ({ options }: { options: string[] }, onChoice: Callback) =>
        session.showAlert({
          buttons: options.map((text, index) => ({ text, choose: () => onChoice(index) })),
        }),
    },
    AlertManager: {
      alertWithArgs: (
        {
          buttons = [],
          message,
          title,
        }: { buttons: Record<string, string>[]; message: string; title: string },
        onChoice: Callback,
      ) =>
        session.showAlert({
          title,
          message,
          buttons: buttons.map((button) => {
            // Each button arrives as an object with a single entry, its key and its label: `{ '1':
            // 'Delete' }` shows "Delete" and, when chosen, calls `onChoice(1, '')`. The key is a
            // string there and has to become a number again.
            const [[key, text] = ['', '']] = Object.entries(button);
            return { text, choose: () => onChoice(Number(key), '') };
          }),
        }),
    },
  };

  // The app receives these numbers as constants and gets them back on a press, so both uses must
  // share this object. Its order is also the order of the buttons in the dialog.
  const BUTTONS = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };
  const ofAndroid: Record<string, Module> = {
    NativeAnimatedModule: display.animations.module,
    AccessibilityInfo: {
      ...areOff(
        'isReduceMotionEnabled',
        'isInvertColorsEnabled',
        'isHighTextContrastEnabled',
        'isTouchExplorationEnabled',
        'isAccessibilityServiceEnabled',
        'isGrayscaleEnabled',
      ),
      // The app's own timeout is returned unchanged, as no accessibility setting lengthens it.
      getRecommendedTimeoutMillis: (ms: number, callback: Callback) => callback(ms),
      ...quiet('setAccessibilityFocus'),
      announceForAccessibility: say,
    },
    IntentAndroid: { ...links, sendIntent: async (intent: string) => note(`opens ${intent}`) },
    SoundManager: quiet('playTouchSound'),
    DeviceEventManager: { invokeDefaultBackPressHandler: () => note('leaves the app') },
    PermissionsAndroid: { checkPermission: async () => false, requestPermission: async () => 'granted' },
    DialogManagerAndroid: {
      ...constants({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...BUTTONS }),
      // Only buttons with a label are shown. With `buttonNegative: 'Cancel'` and `buttonPositive:
      // 'OK'` the list is Cancel, OK, and choosing OK calls `onAction('buttonClicked', -1)`.
      // Without `cancelable` there is no `dismiss`.
      showAlert: (
        dialog: Record<string, string> & { cancelable?: boolean },
        _onError: Callback,
        onAction: Callback,
      ) =>
        session.showAlert({
          title: dialog.title,
          message: dialog.message,
          dismiss: dialog.cancelable ? () => void onAction('dismissed') : undefined,
          buttons: Object.entries(BUTTONS)
            .filter(([name]) => dialog[name])
            .map(([name, key]) => ({
              text: dialog[name] ?? '',
              choose: () => onAction('buttonClicked', key),
            })),
        }),
    },
  };

  /** What the app asks for in case it is there, and this phone's native projects don't have. */
  const ABSENT =
    /^(DevLoadingView|DevMenu|DevSettings|EXDevLauncher|ExpoGo|ExpoModulesCore|ExpoUpdates|FrameRateLogger|JSCHeapCapture|LogBox|NativeUnimoduleProxy|PlatformLocalStorage|RedBox|RNC_AsyncSQLiteDBStorage|RNEdgeToEdge|UIManager|Zq\w+)$/;

  const modules = { ...both, ...(isIOS ? ofIOS : ofAndroid) };
  // Undefined means a name not asked for yet, and null one that was asked for and has no module.
  // Keeping the null makes an unknown name be reported once instead of at each lookup.
  const made = new Map<string, Module | null>();
  function find(name: string): Module | null {
    const known = made.get(name);
    if (known !== undefined) return known;
    const module = modules[name];
    // A module of the other platform is a legitimate miss: `AlertManager` on Android gives null
    // without a report.
    const isKnown = module || ABSENT.test(name) || name in ofIOS || name in ofAndroid;
    if (!isKnown) report('native module', `Does a phone have ${name}? modules.ts must say so`);
    made.set(name, module ? strict(name, module) : null);
    // The entry has just been set, so this second call returns at the check for `known` and goes
    // no deeper.
    return find(name);
  }
  /** Nothing is answered on a guess: what stands in no list here has to be looked up in the native sources first. */
  const strict = (name: string, module: Module): Module =>
    new Proxy(module, {
      // Here `own` is the module itself, not the session's copier. The test is `in` and not the
      // value, so `forceTouchAvailable`, listed as undefined, passes without a report. `then` and
      // `toJSON` are let through because `await` and `JSON.stringify` look for them on objects
      // they are given, and symbols because the language itself reads them.
      get(own, member) {
        if (member in own || typeof member === 'symbol' || /^(then|toJSON)$/.test(member))
          return own[String(member)];
        report('native method', `Does a phone have ${name}.${member}? modules.ts must say so`);
        return undefined;
      },
    });

  // React Native may look a module up by calling a function or by reading a property. Both ways
  // lead to `find`, so they share its cache and hand out the same wrapped object.
  Object.assign(engine, {
    __turboModuleProxy: find,
    nativeModuleProxy: new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' ? find(name) : undefined) },
    ),
  });
}

/**
 * Reads the connection at the time of the call, so a new call is needed after `isOnline` changes.
 * Offline, the type is `'none'` and `details` is null. The result is a plain object, which
 * `getCurrentState` passes through `own` before the app sees it.
 */
export function networkOf({ device }: Session): object {
  const { isOnline } = device;
  return {
    type: isOnline ? 'wifi' : 'none',
    isConnected: isOnline,
    isInternetReachable: isOnline,
    details: isOnline ? { isConnectionExpensive: false } : null,
  };
}
