/*
 * Blocks capture and turns on the secure view while enabled, and undoes both when `enabled` turns
 * false or the component unmounts. A reported screenshot is counted first, if the event has a
 * name, and then passed to the callback. The caller also receives the clean-up, to lift the
 * protection earlier.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { screenCapture } from '@/platform/screenCapture';
import { CountEventFlowType, countEvent } from '@/telemetry/screens/countEvent';

interface Options {
  enabled?: boolean;
  /** Of the event that counts a screenshot; none is sent without it. */
  eventName?: string;
  accountNumber?: string;
  tier?: string;
  flowType?: (typeof CountEventFlowType)[keyof typeof CountEventFlowType];
  /** Called after each screenshot. */
  callback?: () => void;
}

/** Keeps the screen from being captured while it is `enabled`. */
export function useScreenshotPrevent(options: Options = {}) {
  const { accountNumber = '', callback, enabled = true, eventName, flowType, tier = '' } = options;
  const subscriptionRef = useRef<{ remove: () => void }>(null);

  const clearPrevent = (): void => {
    // Emptying the ref makes a second call harmless, such as the one on unmount after the caller
    // has cleared.
    subscriptionRef.current?.remove();
    subscriptionRef.current = null;
    screenCapture.setBlocked(false);
    screenCapture.setSecureView(false);
  };

  // Effect events read the latest options, so a new callback or account doesn't restart the
  // effect.
  const clear = useEffectEvent(clearPrevent);
  const onScreenshot = useEffectEvent(() => {
    if (eventName)
      countEvent({ accountNumber, eventName, flow: flowType ?? CountEventFlowType.Profile, tier });
    callback?.();
  });

  useEffect(() => {
    if (!enabled) return clear();
    screenCapture.setBlocked(true);
    screenCapture.setSecureView(true);
    subscriptionRef.current = screenCapture.onScreenshot(() => onScreenshot());
    return () => clear();
  }, [enabled]);

  return { clearPrevent, subscriptionRef };
}
