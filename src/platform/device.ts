import Constants from 'expo-constants';
import { Platform } from 'react-native';
import { readFrame } from './frame';

export const isAndroid = Platform.OS === 'android';
export const isIOS = Platform.OS === 'ios';
export const isWeb = Platform.OS === 'web';

/** Whether the status bar is taller than the plain 20 points of phones without a notch. */
export const hasNotch = (Constants.statusBarHeight ?? 0) > 24;

export const appVersion: string = Constants.expoConfig?.version ?? '0.0.0';
export const bundleId: string =
  (isAndroid ? Constants.expoConfig?.android?.package : Constants.expoConfig?.ios?.bundleIdentifier) ?? '';
export const osName: string = Platform.OS;
export const osVersion = String(Platform.Version ?? '');

const frame = readFrame();

/** The frame's size when the app was loaded; it does not follow rotation or resizing. */
export const screenHeight = frame.height;
export const screenWidth = frame.width;

/** The name of the zone that the device's clock stands in: "America/Mexico_City". */
export const getTimeZone = (): string => new Intl.DateTimeFormat().resolvedOptions().timeZone;
