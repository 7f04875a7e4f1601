export interface Verification {
  success: boolean;
  error?: string;
  errorDescription?: string;
}

export const CANCELED = 'Authentication canceled';
export const NOT_AVAILABLE = 'The faceID/TouchID is not available';
export const NOT_SET_UP = 'The faceID/TouchID is not setup';
/** Comes as the `error` of a verification; the three above are descriptions. */
export const UNAVAILABLE_ON_IOS = 'biometryNotAvailable';

export interface BiometricDevice {
  hasSensor: boolean;
  /** A fingerprint or a face is set up, and the app may ask for it. */
  isUsable: boolean;
  isFaceId: boolean;
  isTouchId: boolean;
}

export interface Biometrics {
  read(): Promise<BiometricDevice>;
  /** Shows the system's prompt and calls back once; it may throw at once. */
  performVerifyBiometrics(
    title: string,
    subtitle: string,
    callback: (result: Verification) => void,
    cancelLabel?: string,
  ): void;
  /** Opens the settings in which biometrics are set up. */
  openSetting(): void;
  /** Android tells whether they were set up when the member comes back from there. */
  ZqBiometricsEventEmitter?: {
    addListener(
      event: 'BiometricSetting',
      listener: (event: { success: boolean }) => void,
    ): { remove(): void };
  };
}
