/*
 * Reads what biometric sensor the phone has, runs the system's prompt and leads to the settings,
 * all behind the shared port. Nothing is kept between calls: each one asks the library afresh.
 * Outcomes of the prompt, rejections included, reach the callback as a `Verification`.
 */
import type { LocalAuthenticationError } from 'expo-local-authentication';
import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { AppState, Linking } from 'react-native';
import type { Biometrics, Verification } from './biometricsPort';
import { CANCELED, NOT_AVAILABLE, NOT_SET_UP, UNAVAILABLE_ON_IOS } from './biometricsPort';
import { isAndroid } from './device';

/**
 * Spread last over the library's result: `user_cancel` keeps its code as `error` and changes only
 * the description, while `not_available` replaces both. A code without an entry serves as its own
 * description.
 */
const FAILURES: Partial<Record<LocalAuthenticationError, Omit<Verification, 'success'>>> = {
  user_cancel: { errorDescription: CANCELED },
  system_cancel: { errorDescription: CANCELED },
  app_cancel: { errorDescription: CANCELED },
  user_fallback: { errorDescription: CANCELED },
  not_available: { error: UNAVAILABLE_ON_IOS, errorDescription: NOT_AVAILABLE },
  not_enrolled: { errorDescription: NOT_SET_UP },
  passcode_not_set: { errorDescription: NOT_SET_UP },
};

/** The phone's fingerprint or face recognition. */
export const biometrics: Biometrics | null = {
  async read() {
    const [hasSensor, isEnrolled, kinds] = await Promise.all([
      hasHardwareAsync(),
      isEnrolledAsync(),
      supportedAuthenticationTypesAsync(),
    ]);
    const isFace = kinds.includes(AuthenticationType.FACIAL_RECOGNITION);
    // No hardware but one kind listed gives `hasSensor` true and `isUsable` false. Off Android
    // exactly one of the last two is true, even when no kind is listed.
    return {
      hasSensor: hasSensor || kinds.length > 0,
      isUsable: hasSensor && isEnrolled,
      isFaceId: !isAndroid && isFace,
      isTouchId: !isAndroid && !isFace,
    };
  },

  // Both handlers sit in one `then`, so a callback that throws is not called a second time with an
  // error.
  performVerifyBiometrics(promptMessage, promptSubtitle, callback, cancelLabel) {
    // Whoever knows the phone's code is not thereby the member.
    authenticateAsync({
      promptMessage,
      promptSubtitle,
      cancelLabel,
      disableDeviceFallback: true,
      fallbackLabel: '',
    }).then(
      (result) =>
        callback(
          result.success
            ? result
            : {
                success: false,
                error: result.error,
                errorDescription: result.error,
                ...FAILURES[result.error],
              },
        ),
      (error) => callback({ success: false, errorDescription: String(error) }),
    );
  },

  openSetting() {
    const opening = isAndroid
      ? Linking.sendIntent('android.settings.SECURITY_SETTINGS')
      : Linking.openSettings();
    // Settings that fail to open are passed over in silence.
    opening?.catch(() => undefined);
  },

  ZqBiometricsEventEmitter: isAndroid
    ? {
        addListener: (_event, listener) =>
          AppState.addEventListener('change', async (state) => {
            // Fires on every return to the foreground, not just from the settings; a failed check
            // counts as not set up.
            if (state === 'active') listener({ success: await isEnrolledAsync().catch(() => false) });
          }),
      }
    : undefined,
};
