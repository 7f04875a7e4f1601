import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

/** Name, scheme and native settings; everything the app reads at run time comes from `EXPO_PUBLIC_` variables. */
const config: ExpoConfig = {
  name: 'Zenqora',
  slug: 'zenqoraapp',
  scheme: 'zenqoraapp',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.zenqora.app', supportsTablet: false },
  android: { package: 'com.zenqora.app' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true, tsconfigPaths: true },
};

export default config;
