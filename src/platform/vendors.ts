/*
 * Gives the app one port per outside vendor, so that callers depend on these interfaces and not on
 * an SDK. The shared `vendors` record starts with adapters whose calls mostly end in
 * `logVendorCall`; those that must answer something give a fixed, harmless answer instead.
 * `installVendor` lays a real or test adapter over one port and hands back the undo. As the record
 * is changed in place, a caller has to go through `vendors.<name>` at each call to reach the
 * present adapter.
 */
import { logVendorCall } from './vendorLog';

export type Attributes = Record<string, string | number | boolean | null | undefined>;
export type EventParameters = Record<string, unknown>;

interface MonitoringPort {
  start(token: string, options: Record<string, unknown>): void;
  setLogicVersion(version: string): void;
  onStateChange(state: unknown): void;
  recordCustomEvent(eventType: string, eventName: string, attributes: Attributes): void;
}

interface ReplayPort {
  getCurrentSessionURL(): Promise<string | undefined>;
  event(name: string, properties: EventParameters): void;
  log(level: number, message: string): void;
  startPage(name: string): void;
  identify(id: string): void;
  setUserVariables(variables: EventParameters): void;
  anonymize(): void;
}

interface AnalyticsPort {
  logEvent(name: string, parameters: EventParameters): Promise<void>;
  logScreenView(parameters: { screen_class: string; screen_name: string }): Promise<void>;
  setUserProperties(properties: Record<string, string | null>): Promise<void>;
  setUserId(id: string | null): Promise<void>;
}

interface SurveyPort {
  initialize(brandId: string, projectId: string, externalReference: string): Promise<unknown>;
  evaluateProject(): Promise<Record<string, { passed: boolean; surveyUrl?: string }>>;
  evaluateIntercept(id: string): Promise<{ passed: boolean; surveyUrl?: string }>;
  displayIntercept(id: string): void;
  display(): void;
  displayTarget(url: string): void;
  setString(key: string, value: string): void;
  setNumber(key: string, value: number): void;
}

interface FeedbackPort {
  initialize(environment: string): void;
  updateCustomLocale(locale: string): void;
  setCustomParameters(parameters: EventParameters, group: string): void;
  showForm(flow: string): Promise<void>;
}

interface ExperimentsPort {
  start(settings: Record<string, unknown>): void;
  updateVisitor(visitor: Record<string, unknown>): void;
  sendHit(hit: Record<string, unknown>): Promise<void>;
  getFlag<Value>(key: string, fallback: Value): Value;
  getFlagMetadata(key: string): { campaignId: string; variationId: string } | undefined;
}

interface MarketingCloudPort {
  getDeviceId(): Promise<string>;
  getPushToken(): Promise<string>;
  enablePush(enabled: boolean): Promise<void>;
  isPushEnabled(): Promise<boolean>;
  getAttributes(): Promise<Record<string, string>>;
  setAttribute(key: string, value: string): Promise<void>;
  clearAttribute(key: string): Promise<void>;
  setMultipleAttributes(attributes: Record<string, string>): Promise<void>;
}

interface BotManagerPort {
  configureSDK(baseUrl: string): void;
  getSensorData(): Promise<string>;
}

interface DeviceRiskPort {
  setPageName(name: string): Promise<void>;
  /** Profiles the device for the login of that session; a status of 1 is a success. */
  profile(sessionId: string, host: string, key: string): Promise<{ profile_status: number }>;
}

/**
 * The keys serve three ends: they name the port for callers, the `name` that `installVendor`
 * takes, and the vendor written to the log. A port added here needs an adapter in `logAdapters`
 * too, or the code doesn't compile.
 */
export interface Vendors {
  monitoring: MonitoringPort;
  replay: ReplayPort;
  analytics: AnalyticsPort;
  survey: SurveyPort;
  feedback: FeedbackPort;
  experiments: ExperimentsPort;
  marketingCloud: MarketingCloudPort;
  botManager: BotManagerPort;
  deviceRisk: DeviceRiskPort;
}

/** Adapters that only keep a readable log; a build that carries a vendor's SDK puts its own in their place. */
const logAdapters = (): Vendors => {
  // Binds the two names first and takes the arguments later: `to('replay', 'identify')` called
  // with 'm1' logs vendor 'replay', call 'identify' and args ['m1']. The vendor is checked against
  // the keys of `Vendors`, but the call is a plain string, so a misspelt one compiles and shows up
  // only in the log.
  const to =
    (vendor: keyof Vendors, call: string) =>
    (...args: unknown[]): void =>
      logVendorCall(vendor, call, ...args);
  // The same for methods that promise something: being async, it gives callers a promise to await
  // or chain on, and an error thrown while logging would reject that promise instead of reaching
  // the caller at once.
  const later =
    (vendor: keyof Vendors, call: string) =>
    async (...args: unknown[]): Promise<void> =>
      logVendorCall(vendor, call, ...args);

  // These adapters hold no state of their own, so what one method is told never alters what
  // another one answers.
  return {
    monitoring: {
      start: to('monitoring', 'start'),
      setLogicVersion: to('monitoring', 'setLogicVersion'),
      // Leaves no entry, so frequent state changes don't push other calls out of the log, which
      // drops its oldest entries beyond 2000.
      onStateChange: () => undefined,
      recordCustomEvent: to('monitoring', 'recordCustomEvent'),
    },
    replay: {
      // Callers have to cope with a session that has no address, as the port's type allows.
      getCurrentSessionURL: async () => undefined,
      event: to('replay', 'event'),
      log: to('replay', 'log'),
      startPage: to('replay', 'startPage'),
      identify: to('replay', 'identify'),
      setUserVariables: to('replay', 'setUserVariables'),
      anonymize: to('replay', 'anonymize'),
    },
    analytics: {
      logEvent: later('analytics', 'logEvent'),
      logScreenView: later('analytics', 'logScreenView'),
      setUserProperties: later('analytics', 'setUserProperties'),
      setUserId: later('analytics', 'setUserId'),
    },
    survey: {
      initialize: later('survey', 'initialize'),
      // An empty record, so a caller that goes through the results finds no survey that passed.
      evaluateProject: async () => ({}),
      // A caller that checks `passed` before it displays anything stops here.
      evaluateIntercept: async () => ({ passed: false }),
      displayIntercept: to('survey', 'displayIntercept'),
      display: to('survey', 'display'),
      displayTarget: to('survey', 'displayTarget'),
      setString: to('survey', 'setString'),
      setNumber: to('survey', 'setNumber'),
    },
    feedback: {
      initialize: to('feedback', 'initialize'),
      updateCustomLocale: to('feedback', 'updateCustomLocale'),
      setCustomParameters: to('feedback', 'setCustomParameters'),
      showForm: later('feedback', 'showForm'),
    },
    experiments: {
      start: to('experiments', 'start'),
      updateVisitor: to('experiments', 'updateVisitor'),
      sendHit: later('experiments', 'sendHit'),
      // Each caller gets its own fallback back, so without an experiments SDK the app runs on the
      // defaults written at the call sites.
      getFlag: (_key, fallback) => fallback,
      // With no campaign behind a flag there is nothing to report, and callers must handle
      // undefined.
      getFlagMetadata: () => undefined,
    },
    marketingCloud: {
      getDeviceId: async () => '',
      getPushToken: async () => '',
      enablePush: later('marketingCloud', 'enablePush'),
      isPushEnabled: async () => true,
      getAttributes: async () => ({}),
      setAttribute: later('marketingCloud', 'setAttribute'),
      clearAttribute: later('marketingCloud', 'clearAttribute'),
      setMultipleAttributes: later('marketingCloud', 'setMultipleAttributes'),
    },
    botManager: {
      configureSDK: to('botManager', 'configureSDK'),
      getSensorData: async () => 'no-sensor',
    },
    deviceRisk: {
      setPageName: later('deviceRisk', 'setPageName'),
      // Status 1 counts as success, so a login that checks it can go on without a device-risk SDK.
      profile: async () => ({ profile_status: 1 }),
    },
  };
};

/** The adapters in use. Callers read the port at each call, so that it can be replaced at any time. */
export const vendors: Vendors = logAdapters();

/** Puts an adapter in place of the present one and returns a function that undoes it. */
export function installVendor<Name extends keyof Vendors>(
  name: Name,
  adapter: Partial<Vendors[Name]>,
): () => void {
  // Holds the port object itself, not a copy, so the undo brings back the very same adapter.
  const previous = vendors[name];
  // Methods of the new adapter win and the rest stay as they were: installing only `identify` for
  // 'replay' leaves `startPage` logging. The spread copies own properties only, so methods on a
  // class prototype would be lost, and a key set to undefined would hide the present method.
  vendors[name] = { ...previous, ...adapter };
  return () => {
    // Restores what stood there at this install, so nested installs must be undone in reverse.
    // With A installed, then B, undoing A first brings back the log, and undoing B afterwards puts
    // A in place again.
    vendors[name] = previous;
  };
}
