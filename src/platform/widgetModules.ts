import { logVendorCall } from './vendorLog';

const WIDGET_CALLS = [
  'updateWidgetData',
  'eraseWidgetData',
  'updateFLightStatus',
  'updateWidgetAndroidNew',
  'deleteWidgetAndroidNew',
  'updateWidgetBoardingPassAndroidV2',
  'updateWidgetAndroid2Columns',
  'updateColorWidgetBoarding',
  'showBoardingPassPill',
  'hideBoardingPassPill',
  'getStatusBoardingPassPill',
  'updateColorBoardingPill',
] as const;

/** The app's own native module that draws on the home screen. No result of it is used. */
type Widgets = Record<(typeof WIDGET_CALLS)[number], (...args: unknown[]) => Promise<void>>;

/** Shows the flight on the lock screen of an iPhone. */
export interface LiveActivity {
  isAvailable: () => Promise<boolean>;
  startActivity: () => void;
  endActivity: () => void;
}

/** Whoever holds a pass's code can board with it. */
const withoutCodes = (args: unknown[]): unknown[] =>
  JSON.parse(JSON.stringify(args, (key, value) => (/qr|barcode|wallet/i.test(key) ? undefined : value)));

/** Every call of the module, also where it is missing or has only those of its own platform: these are logged. */
export function completeWidgets(native: Partial<Widgets> | null): Widgets {
  const calls = WIDGET_CALLS.map((call) => [
    call,
    async (...args: unknown[]) =>
      native?.[call] ? native[call](...args) : logVendorCall('ZqWidgets', call, ...withoutCodes(args)),
  ]);
  return Object.fromEntries(calls);
}

export const loggedLiveActivity: LiveActivity = {
  isAvailable: async () => true,
  startActivity: () => logVendorCall('ZqLiveActivity', 'startActivity'),
  endActivity: () => logVendorCall('ZqLiveActivity', 'endActivity'),
};
