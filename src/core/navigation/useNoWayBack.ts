import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { openBackSoon } from './shutBack';

/**
 * For a screen that must not be left towards what lies behind it, such as the confirmation of a payment: the phone's
 * back key, a swipe and the browser's Back all take the given exit instead, or do nothing with `ignoresBack`. The
 * returned function takes the exit too.
 */
export function useNoWayBack(exit: () => void, { ignoresBack = false } = {}): () => void {
  const [isLeaving, setIsLeaving] = useState(false);
  usePreventRemove(!isLeaving, () => {
    if (!ignoresBack) setIsLeaving(true);
  });

  useEffect(openBackSoon, []);

  // The screen may only go once the guard above is down.
  const takeExit = useEffectEvent(exit);
  useEffect(() => {
    if (isLeaving) takeExit();
  }, [isLeaving]);

  return () => setIsLeaving(true);
}
