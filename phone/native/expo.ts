/*
 * Puts the expo object into the app's global scope, with modules that answer from the device's
 * state: permissions, secrets and notifications. A module is made when the app first asks for it,
 * and what it offers is held against the device's list of members, so an answer too many or a
 * missing one is reported instead of passing unseen. The Tray that comes back is the other side: a
 * road uses it to let a push arrive or tap it, which changes the same notifications that the
 * modules read and then sends the event to the app.
 */
import { filesOf } from './files';
import type { Answer, Callback, Notification, Session } from './session';

/** A push that has arrived, as a road holds it. */
export type Push = Pick<Notification, 'identifier' | 'content'>;

/**
 * What a road does with pushes. tapOf only builds the response, tap also takes the push from the
 * tray and tells the app.
 */
export interface Tray {
  receive(content: Push['content']): Push;
  tapOf(push: Push, action?: string): { actionIdentifier: string; notification: object };
  tap(push: Push, action?: string): void;
}

/**
 * The action of a tap on the notification itself rather than on one of its buttons.
 */
const DEFAULT_ACTION = 'expo.modules.notifications.actions.DEFAULT';
/** What an iPhone keeps safe may have no more bytes. */
const LONGEST_SECRET = 2048;

/** The modules of Expo. What each of them has on a phone was read from its native sources: nothing else is there. */
export function installExpo(session: Session): Tray {
  const { device, engine, note, own, report } = session;
  const { expoModules, notifications, secrets } = device;
  const isIOS = device.screen.os === 'ios';

  // Adding and removing put a new array in place of the old one. A listener that removes itself
  // while emit runs therefore doesn't make the loop skip the next.
  class Emitter {
    #listeners = new Map<string, Callback[]>();
    addListener(event: string, listener: Callback): { remove: () => void } {
      this.#listeners.set(event, [...(this.#listeners.get(event) ?? []), listener]);
      return { remove: () => this.removeListener(event, listener) };
    }
    removeListener(event: string, listener: Callback): void {
      // Takes out each entry of this listener, also when it was added twice.
      const others = (this.#listeners.get(event) ?? []).filter((other) => other !== listener);
      this.#listeners.set(event, others);
    }
    removeAllListeners(event: string): void {
      this.#listeners.delete(event);
    }
    emit(event: string, ...values: unknown[]): void {
      for (const listener of this.#listeners.get(event) ?? []) listener(...values);
    }
    listenerCount(event: string): number {
      return this.#listeners.get(event)?.length ?? 0;
    }
  }
  class NativeModule extends Emitter {}
  class SharedObject extends Emitter {
    release(): void {}
  }
  class SharedRef extends SharedObject {}

  // Made by the app before there is an answer, hence the status of -1. The getters read the answer
  // at each access, so they change as soon as start has put in the real one.
  class NativeResponse extends SharedObject {
    answer: Answer = { status: -1, headers: [], bytes: new Uint8Array(), url: '' };
    bodyUsed = false;
    redirected = false;
    statusText = '';
    get _rawHeaders(): [string, string][] {
      return own(this.answer.headers);
    }
    get status(): number {
      return this.answer.status;
    }
    get url(): string {
      return this.answer.url;
    }
    text = async () => Buffer.from(this.answer.bytes).toString('utf8');
    /**
     * Copied into an array of the engine, whose buffer is exactly as long as the answer. The
     * buffer of a Node Buffer can be larger than its content.
     */
    arrayBuffer = async () => engine.Uint8Array.from(this.answer.bytes).buffer;
  }
  class NativeRequest extends SharedObject {
    constructor(private response: NativeResponse) {
      super();
    }
    async start(
      address: string,
      { headers, method }: { headers: [string, string][]; method: string },
      body?: Uint8Array,
    ): Promise<NativeResponse> {
      const answer = await session.request(address, { method, headers, body });
      // The engine's Error, so that instanceof holds in the app's code. An answer with a bad
      // status is no failure and passes on to the response.
      if (!answer) throw new engine.Error('Network request failed');
      // The response was handed in through the constructor, and the app may hold it already: it is
      // filled, not replaced.
      this.response.answer = answer;
      return this.response;
    }
    cancel(): void {}
  }
  // A permission that was never asked for is "undetermined": not granted, but it can be asked for.
  // Once "denied" it can't.
  const permission = (name: string): object =>
    own({
      status: device.permissions[name] ?? 'undetermined',
      granted: device.permissions[name] === 'granted',
      canAskAgain: device.permissions[name] !== 'denied',
      expires: 'never',
    });
  // kind goes into the middle of the names: "Foreground" gives getForegroundPermissionsAsync.
  const permissions = (name: string, kind = ''): Record<string, Callback> => ({
    [`get${kind}PermissionsAsync`]: async () => permission(name),
    async [`request${kind}PermissionsAsync`]() {
      // Only an open question is answered with yes. A road that has set "denied" keeps it.
      device.permissions[name] ??= 'granted';
      return permission(name);
    },
  });

  /** A notification as the phone tells of it. */
  const shown = ({ content, identifier, trigger = null }: Notification): object =>
    own({
      date: isIOS ? Date.now() / 1000 : Date.now(),
      request: { identifier, content, trigger },
    });

  // The answers by module and member. An entry here isn't enough to make a module: find starts
  // from the device's own list and reports members that the list doesn't know.
  const answers: Record<string, Record<string, unknown>> = {
    ExponentConstants: {
      manifest: isIOS ? own(device.config) : JSON.stringify(device.config),
      statusBarHeight: device.screen.bars.top,
      executionEnvironment: 'bare',
    },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoFontLoader: { getLoadedFonts: () => own([]), loadAsync: async () => undefined },
    ExpoSplashScreen: {
      setOptions: () => undefined,
      preventAutoHideAsync: async () => true,
      hide: () => undefined,
      hideAsync: async () => undefined,
    },
    ExpoSecureStore: {
      // A missing key gives null, while an empty string that was stored comes back as it is.
      getValueWithKeyAsync: async (key: string) => secrets[key] ?? null,
      async setValueWithKeyAsync(value: string, key: string) {
        if (value.length > LONGEST_SECRET) report('secure store', `${key} has ${value.length} bytes`);
        secrets[key] = value;
      },
      async deleteValueWithKeyAsync(key: string) {
        delete secrets[key];
      },
    },
    ExpoCrypto: {
      randomUUID: () => crypto.randomUUID(),
      getRandomValues: (array: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(array),
    },
    FileSystem: filesOf(session, SharedObject),
    ExpoBrightness: {
      getBrightnessAsync: async () => 0.4,
      setBrightnessAsync: async () => undefined,
      ...permissions('brightness'),
    },
    ExpoClipboard: {
      async setStringAsync(text: string) {
        note(`copies ${text}`);
        return true;
      },
    },
    ExpoLocalAuthentication: {
      hasHardwareAsync: async () => true,
      isEnrolledAsync: async () => true,
      supportedAuthenticationTypesAsync: async () => own([1]),
      authenticateAsync: async () => own({ success: true }),
    },
    ExpoLocation: {
      ...permissions('location', 'Foreground'),
      getCurrentPositionAsync: async () => own({ coords: { latitude: 19.43, longitude: -99.13 } }),
      reverseGeocodeAsync: async () => own([{ isoCountryCode: 'MX' }]),
    },
    ExpoScreenCapture: {
      preventScreenCapture: async () => undefined,
      allowScreenCapture: async () => undefined,
      ...(isIOS && {
        // Given on iOS only, as find would report them on a phone whose list lacks them.
        enableAppSwitcherProtection: async () => undefined,
        disableAppSwitcherProtection: async () => undefined,
      }),
    },
    ExpoSharing: { shareAsync: async (file: string) => note(`shares ${file}`) },
    ExpoSystemUI: { setBackgroundColorAsync: async () => undefined },
    ExpoWebBrowser: {
      async openBrowserAsync(address: string) {
        note(`opens ${address}`);
        return own({ type: 'opened' });
      },
    },
    ExpoNotificationCategoriesModule: {
      setNotificationCategoryAsync: async (identifier: string) => own({ identifier }),
    },
    NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
    ExpoNotificationChannelManager: {
      setNotificationChannelAsync: async (id: string, channel: object) => own({ id, ...channel }),
    },
    ExpoNotificationPermissionsModule: permissions('notifications'),
    ExpoNotificationPresenter: {
      getPresentedNotificationsAsync: async () => own(notifications.shown.map(shown)),
      // The list is replaced on the device's own object, where receive and tap see it as well.
      async dismissNotificationAsync(id: string) {
        notifications.shown = notifications.shown.filter(({ identifier }) => identifier !== id);
      },
    },
    ExpoNotificationScheduler: {
      getAllScheduledNotificationsAsync: async () => own(notifications.planned),
      async scheduleNotificationAsync(
        identifier: string,
        content: Notification['content'],
        trigger: unknown,
      ) {
        // The body stands in where a notification has no title.
        note(`plans "${content.title ?? content.body}"`);
        notifications.planned.push({ identifier, content, trigger });
        return identifier;
      },
      async cancelScheduledNotificationAsync(id: string) {
        notifications.planned = notifications.planned.filter(({ identifier }) => identifier !== id);
      },
    },
    ExpoNotificationsEmitter: {
      // The last tap is kept until the app clears it, so an app that adds its listener too late
      // for the event can still read it.
      getLastNotificationResponse: () => (notifications.tap ? own(notifications.tap) : null),
      clearLastNotificationResponse() {
        notifications.tap = undefined;
      },
    },
  };

  // One object for each name. receive and tap must emit on the very module to which the app has
  // added its listeners.
  const made = new Map<string, NativeModule>();
  // Gives undefined for a module that this phone doesn't have. Otherwise it takes the answers from
  // above first and then fills in what the list names beyond them.
  function find(name: string): NativeModule | undefined {
    const offered = expoModules[name];
    const known = made.get(name);
    if (known || !offered) return known;
    const { hasConstants, members: kinds } = offered;
    const module = Object.assign(new NativeModule(), { __expo_module_name__: name });
    for (const [member, answer] of Object.entries(answers[name] ?? {})) {
      // Constants are let through without being listed if the module has any: manifest is fine as
      // a value, but a function must be among the members.
      if (!(member in kinds) && !(hasConstants && typeof answer !== 'function'))
        report('native method', `${device.screen.os} has no ${name}.${member}`);
      Object.assign(module, { [member]: answer });
    }
    for (const [member, kind] of Object.entries(kinds)) {
      // Answers from above are kept. A plain value without an answer is left undefined, with no
      // report.
      if (member in module || kind === 'value') continue;
      // An empty class is enough for code that only extends it or makes an instance.
      if (kind === 'class') Object.assign(module, { [member]: class extends SharedObject {} });
      else
        Object.assign(module, {
          // Reported when it is called, not when the module is made, so members that the app never
          // uses need no answer.
          [member]: () => report('native method', `What does ${name}.${member} answer? expo.ts must say so`),
        });
    }
    made.set(name, module);
    return module;
  }

  Object.assign(engine, {
    expo: {
      EventEmitter: Emitter,
      NativeModule,
      SharedObject,
      SharedRef,
      modules: new Proxy(
        {},
        { get: (_, name) => find(String(name)), has: (_, name) => String(name) in expoModules },
      ),
      uuidv4: () => crypto.randomUUID(),
      // A view that isn't listed with props gives undefined. For the others each prop is allowed
      // as it is.
      getViewConfig(name: string) {
        const props = expoModules[name]?.props;
        return (
          props &&
          own({
            validAttributes: Object.fromEntries(props.map((prop) => [prop, true])),
            directEventTypes: {},
          })
        );
      },
      installOnUIRuntime: () => undefined,
      reloadAppAsync: async () => note('starts anew'),
    },
  });

  // The date inside comes from shown, in seconds on iOS and in milliseconds on Android, and is
  // that of the tap.
  const tapOf = (push: Push, actionIdentifier = DEFAULT_ACTION) => ({
    actionIdentifier,
    notification: shown(push),
  });
  return {
    // The push is in the tray before the event goes out, so a listener that asks for the shown
    // notifications finds it.
    receive(content) {
      const push = { identifier: crypto.randomUUID(), content };
      notifications.shown.push(push);
      find('ExpoNotificationsEmitter')?.emit('onDidReceiveNotification', shown(push));
      return push;
    },
    tapOf,
    // The response is stored before the event, so during it getLastNotificationResponse already
    // gives this tap. The push has left the tray by then.
    tap(push, action) {
      notifications.shown = notifications.shown.filter(({ identifier }) => identifier !== push.identifier);
      notifications.tap = tapOf(push, action);
      find('ExpoNotificationsEmitter')?.emit('onDidReceiveNotificationResponse', own(notifications.tap));
    },
  };
}
