import * as Capture from 'expo-screen-capture';
import { isIOS } from './device';

const ignore = (): void => undefined;

/** Keeps what is on the screen out of screenshots, recordings and the app switcher. Nothing of it rejects. */
export const screenCapture = {
  setBlocked: (isOn: boolean): void =>
    void (isOn ? Capture.preventScreenCaptureAsync() : Capture.allowScreenCaptureAsync()).catch(ignore),

  /** Android's blocking hides the app in the switcher already. */
  setSecureView(isOn: boolean): void {
    if (!isIOS) return;
    (isOn ? Capture.enableAppSwitcherProtectionAsync() : Capture.disableAppSwitcherProtectionAsync()).catch(
      ignore,
    );
  },

  onScreenshot: (listener: () => void): { remove: () => void } => Capture.addScreenshotListener(listener),
};
