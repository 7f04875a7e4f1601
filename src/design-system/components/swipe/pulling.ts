import { useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { AccessibilityInfo } from 'react-native';

/** Empty: phones tell a pull to the side from scrolling by themselves. */
export const pullStyle: ViewStyle = {};

/** Whether cards need a button beside the pull: with a screen reader on, swipes mean something else. */
export function useNeedsButton(): boolean {
  const [isReadOut, setIsReadOut] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsReadOut);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsReadOut);
    return () => subscription.remove();
  }, []);
  return isReadOut;
}
