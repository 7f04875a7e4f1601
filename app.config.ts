import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { prepareBuild } from './scripts/settings';
import type { LanguageCode } from './src/core/copy/languages';

prepareBuild();

const NAVY = '#020c41';
const BLUE = '#035cf7';

/** Why the app asks, as an iPhone shows it; Android asks in its own words. */
const REASONS = {
  en: {
    NSFaceIDUsageDescription: 'Zenqora uses Face ID to log you in without your password.',
    NSContactsUsageDescription: 'Zenqora reads only the contact that you choose as your emergency contact.',
    NSLocationWhenInUseUsageDescription:
      'Zenqora uses your approximate location to suggest the airport nearest to you.',
  },
  es: {
    NSFaceIDUsageDescription: 'Zenqora usa Face ID para que inicies sesión sin escribir tu contraseña.',
    NSContactsUsageDescription: 'Zenqora solo lee el contacto que elijas como contacto de emergencia.',
    NSLocationWhenInUseUsageDescription:
      'Zenqora usa tu ubicación aproximada para sugerirte el aeropuerto más cercano.',
  },
} satisfies Record<LanguageCode, object>;

/** Name, scheme and native settings; everything the app reads at run time comes from `EXPO_PUBLIC_` variables. */
const config: ExpoConfig = {
  name: 'Zenqora',
  slug: 'zenqoraapp',
  scheme: 'zenqoraapp',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  icon: './assets/icon.png',
  plugins: [
    // The same mark as on the page that the browser shows first, see public/index.html.
    ['expo-splash-screen', { image: './assets/launch.png', imageWidth: 96, backgroundColor: NAVY }],
    // Android draws only the outline of a notification's icon, which for the app's own would be a blank square.
    ['expo-notifications', { icon: './assets/launch.png', color: BLUE }],
    ['expo-local-authentication', { faceIDPermission: REASONS.en.NSFaceIDUsageDescription }],
    ['expo-contacts', { contactsPermission: REASONS.en.NSContactsUsageDescription }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: REASONS.en.NSLocationWhenInUseUsageDescription,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
      },
    ],
  ],
  locales: Object.fromEntries(Object.entries(REASONS).map(([code, ios]) => [code, { ios }])),
  ios: { bundleIdentifier: 'com.zenqora.app', supportsTablet: false },
  android: {
    package: 'com.zenqora.app',
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
      'android.permission.WRITE_SETTINGS',
    ],
    adaptiveIcon: { foregroundImage: './assets/iconForeground.png', backgroundColor: BLUE },
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true, tsconfigPaths: true },
};

export default config;
