import type { Ref } from 'react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { isWeb } from '@/platform/device';
import type { ServerError } from '@/telemetry/analytics/serverErrorEvent';
import { handleLogErrorEvent } from '@/telemetry/analytics/serverErrorEvent';

export interface ToastHandle {
  toast: () => void;
  dismiss: () => void;
}

const FADE_MS = 400;

/** Shows and hides a snackbar by its ref; `fadeAnim` is its opacity. */
export function useToastController(
  ref: Ref<ToastHandle> | undefined,
  isAutoHidden = false,
  visibleSeconds = 3,
  error?: ServerError,
  isErrorLogged = false,
  subFunnel?: string,
) {
  const [showToast, setShowToast] = useState(false);
  const [fadeAnim] = useState(() => new Animated.Value(0));
  // Two calls may come before the next render, so the state cannot tell whether the snackbar is on show.
  const isShown = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const show = (shown: boolean) => {
    isShown.current = shown;
    setShowToast(shown);
  };

  const fadeTo = (toValue: number) =>
    Animated.timing(fadeAnim, { toValue, duration: FADE_MS, useNativeDriver: !isWeb }).start();

  const fadeOut = () => {
    fadeTo(0);
    timer.current = setTimeout(() => show(false), FADE_MS);
  };

  useImperativeHandle(ref, () => ({
    toast() {
      if (isShown.current) return;
      show(true);
      fadeTo(1);
      if (isErrorLogged && subFunnel) handleLogErrorEvent(error, subFunnel);
      if (isAutoHidden) timer.current = setTimeout(fadeOut, visibleSeconds * 1000);
    },
    dismiss() {
      if (!isShown.current) return;
      // A timer left running would close the next message early.
      clearTimeout(timer.current);
      fadeAnim.setValue(0);
      show(false);
    },
  }));

  return { fadeAnim, showToast };
}
