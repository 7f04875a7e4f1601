import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const NAVY = '#020c41';
const BLUE = '#035cf7';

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
  ],
  ios: { bundleIdentifier: 'com.zenqora.app', supportsTablet: false },
  android: {
    package: 'com.zenqora.app',
    adaptiveIcon: { foregroundImage: './assets/iconForeground.png', backgroundColor: BLUE },
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true, tsconfigPaths: true },
};

export default config;
