import { requireOptionalNativeModule } from 'expo';
import type { Brightness } from './brightnessTypes';
import { unlinkedBrightness } from './brightnessTypes';

function linked(device: typeof import('expo-brightness')): Brightness {
  const read = { app: device.getBrightnessAsync, system: device.getSystemBrightnessAsync };
  const write = { app: device.setBrightnessAsync, system: device.setSystemBrightnessAsync };
  let former: number | undefined;
  // One after the other: a restore must not overtake the change that it takes back.
  let last: Promise<unknown> = Promise.resolve();
  const inTurn = (
    work: () => Promise<unknown>,
    onDone?: () => void,
    onError?: (error: unknown) => void,
  ): void => {
    last = last.then(work).then(onDone, (error) => onError?.(error));
  };

  return {
    getCurrentBrightness: (scope, onValue, onError) => void read[scope]().then(onValue, onError),
    askBrightnessPermission: (onAnswer) =>
      void device.requestPermissionsAsync().then(
        ({ granted }) => onAnswer(granted),
        () => onAnswer(false),
      ),
    adjustScreenBrightnessTo: (value, scope, onDone, onError) =>
      inTurn(() => write[scope](value), onDone, onError),
    adjustScreenBrightnessNewTo: (value, isOnlyUp, onDone, onError) =>
      inTurn(
        async () => {
          former ??= await read.app();
          await write.app(isOnlyUp ? Math.max(former, value) : value);
        },
        onDone,
        onError,
      ),
    restoredScreenBrightnessNewTo: (onDone) =>
      inTurn(async () => {
        const value = former;
        former = undefined;
        if (value === undefined) return;
        // Android's window goes back to following the phone; an iPhone has one brightness for everything.
        await (process.env.EXPO_OS === 'android' ? device.restoreSystemBrightnessAsync() : write.app(value));
      }, onDone),
  };
}

/** The screen's brightness. In a build without the module every call throws. */
export const SettingsController: Brightness = requireOptionalNativeModule('ExpoBrightness')
  ? linked(require('expo-brightness'))
  : unlinkedBrightness;
