import { isPreProduction, isProduction } from '@/core/config/environment';
import { getCachedTermsPreferences, TOGGLE_PRIVACY } from '@/more/privacy/termsPreferences';
import { isIOS } from '@/platform/device';
import { installVendor, vendors } from '@/platform/vendors';

/** The bundler writes each setting into the code by its full name. */
const TOKENS = {
  ios: {
    production: process.env.EXPO_PUBLIC_MONITORING_TOKEN_IOS_PRODUCTION,
    preProduction: process.env.EXPO_PUBLIC_MONITORING_TOKEN_IOS_PREPRODUCTION,
    development: process.env.EXPO_PUBLIC_MONITORING_TOKEN_IOS_DEVELOPMENT,
  },
  other: {
    production: process.env.EXPO_PUBLIC_MONITORING_TOKEN_ANDROID_PRODUCTION,
    preProduction: process.env.EXPO_PUBLIC_MONITORING_TOKEN_ANDROID_PREPRODUCTION,
    development: process.env.EXPO_PUBLIC_MONITORING_TOKEN_ANDROID_DEVELOPMENT,
  },
};

const OPTIONS = {
  analyticsEventEnabled: true,
  collectorAddress: '',
  crashCollectorAddress: '',
  crashReportingEnabled: true,
  // The agent takes no exceptions by address, and the bodies of login, one-time codes and payments hold secrets.
  httpRequestBodyCaptureEnabled: false,
  interactionTracingEnabled: false,
  logLevel: 'AUDIT',
  loggingEnabled: true,
  networkErrorRequestEnabled: true,
  networkRequestEnabled: true,
  sessionReplayEnabled: false,
  webViewInstrumentation: true,
};

function token(): string {
  const ofPlatform = TOKENS[isIOS ? 'ios' : 'other'];
  if (isProduction()) return ofPlatform.production ?? '';
  return (isPreProduction() ? ofPlatform.preProduction : ofPlatform.development) ?? '';
}

const nothing = (): void => undefined;

/** Starts the monitoring agent, but not for those who refuse to share usage data. The app runs on without it. */
export async function ActiveNewRelic(): Promise<void> {
  try {
    const isSharing = await getCachedTermsPreferences(TOGGLE_PRIVACY, true);
    if (isSharing === false) {
      installVendor('monitoring', { onStateChange: nothing, recordCustomEvent: nothing });
      return;
    }
    await vendors.monitoring.start(token(), OPTIONS);
    await vendors.monitoring.setLogicVersion('2.0');
  } catch {
    // The app runs on without monitoring.
  }
}
