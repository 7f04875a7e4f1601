import { isIOS } from './device';

/** The app's own window, or the whole phone, which takes a permission on Android. */
type Scope = 'app' | 'system';
type OnError = (error: unknown) => void;

/** Values run from 0 to 1. */
export interface Brightness {
  getCurrentBrightness(scope: Scope, onValue: (value: number) => void, onError: OnError): void;
  askBrightnessPermission(onAnswer: (isGranted: boolean) => void): void;
  adjustScreenBrightnessTo(value: number, scope: Scope, onDone?: () => void, onError?: OnError): void;
  /** Changes the app's brightness until it is restored; `isOnlyUp` leaves a brighter screen as it is. */
  adjustScreenBrightnessNewTo(value: number, isOnlyUp: boolean, onDone?: () => void, onError?: OnError): void;
  restoredScreenBrightnessNewTo(onDone?: () => void): void;
}

function fail(): never {
  const remedies = [
    ...(isIOS ? ["You have run 'pod install'"] : []),
    'You rebuilt the app after installing the package',
    'You are not running inside a generic development shell',
  ];
  throw new Error(
    `The package 'zq-mobile-lib-setting' doesn't seem to be linked. Make sure: \n\n- ${remedies.join('\n- ')}`,
  );
}

export const unlinkedBrightness: Brightness = {
  getCurrentBrightness: fail,
  askBrightnessPermission: fail,
  adjustScreenBrightnessTo: fail,
  adjustScreenBrightnessNewTo: fail,
  restoredScreenBrightnessNewTo: fail,
};
