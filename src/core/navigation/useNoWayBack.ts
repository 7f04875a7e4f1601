import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * For a screen that must not be left towards what lies behind it, such as the confirmation of a payment: the phone's
 * back key, a swipe and the browser's Back all take the given exit instead. The returned function takes it too.
 */
export function useNoWayBack(exit: () => void): () => void {
  const [isLeaving, setIsLeaving] = useState(false);
  const leave = (): void => setIsLeaving(true);
  usePreventRemove(!isLeaving, leave);

  // The screen may only go once the guard above is down.
  const takeExit = useEffectEvent(exit);
  useEffect(() => {
    if (isLeaving) takeExit();
  }, [isLeaving]);

  return leave;
}
