import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { SettingsController } from '@/platform/brightness';

function setBright(isBright: boolean): void {
  try {
    if (isBright) SettingsController.adjustScreenBrightnessNewTo(1, true, undefined, undefined);
    else SettingsController.restoredScreenBrightnessNewTo(undefined);
  } catch {
    // Where the app has no say in the brightness, the code shows all the same.
  }
}

/** Turns the brightness up for as long as the screen is in front, and the app too. */
export function useFullBrightness(): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    setBright(true);
    const subscription = AppState.addEventListener('change', (state) => setBright(state === 'active'));
    return () => {
      subscription.remove();
      setBright(false);
    };
  }, [isFocused]);
}
