import { requireOptionalNativeModule } from 'expo';
import { isAndroid } from './device';

/** The app's own native module that draws on the home screen. */
interface NativeWidgets {
  updateWidgetData: (data: object) => Promise<void>;
  eraseWidgetData: () => Promise<void>;
  updateWidgetAndroidNew: (widget: string, data: object) => Promise<void>;
  deleteWidgetAndroidNew: (widget: string) => Promise<void>;
}

/** Shows the flight on the lock screen of an iPhone. */
interface NativeLiveActivity {
  isAvailable: () => Promise<boolean>;
  startActivity: () => void;
  endActivity: () => void;
}

const ANDROID_WIDGET = 'FlightStatusWidget';

// Both are missing in a build that does not carry them.
const widgets = requireOptionalNativeModule<NativeWidgets>('ZqWidgets');
const liveActivity = requireOptionalNativeModule<NativeLiveActivity>('ZqLiveActivity');

async function update(data: object): Promise<void> {
  if (isAndroid) return widgets?.updateWidgetAndroidNew(ANDROID_WIDGET, data);
  await widgets?.updateWidgetData(data);
  if (await liveActivity?.isAvailable()) liveActivity?.startActivity();
}

async function erase(): Promise<void> {
  if (isAndroid) return widgets?.deleteWidgetAndroidNew(ANDROID_WIDGET);
  await widgets?.eraseWidgetData();
  if (await liveActivity?.isAvailable()) liveActivity?.endActivity();
}

async function show(data: object | null): Promise<void> {
  try {
    await (data ? update(data) : erase());
  } catch (error) {
    console.warn('The flight widget was not updated', error);
  }
}

/** The home screen's flight widget; without data it is emptied. What goes wrong there is logged. */
export const WidgetManager = { update: show, reset: () => show(null) };
