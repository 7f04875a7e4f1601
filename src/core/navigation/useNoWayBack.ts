import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { forgetPagesAhead, HISTORY_SETTLES_MS } from '@/platform/pageHistory';
import { openBackSoon } from './shutBack';

/**
 * For a screen that must not be left towards what lies behind it, such as the confirmation of a payment: the phone's
 * back key, a swipe and the browser's Back all take the given exit instead, or do nothing with `ignoresBack`. The
 * returned function takes the exit too.
 *
 * The exit has to take the screens behind it along (`popToTop`, then `navigate`): after a mere `reset` the browser
 * would still remember them.
 */
export function useNoWayBack(exit: () => void, { ignoresBack = false } = {}): () => void {
  const [delay, setDelay] = useState<number>();
  // When the browser's Back is refused it has moved already, and first has to return.
  usePreventRemove(delay === undefined, () => {
    if (!ignoresBack) setDelay(HISTORY_SETTLES_MS);
  });

  useEffect(openBackSoon, []);

  // The screen may only go once the guard above is down.
  const takeExit = useEffectEvent(exit);
  useEffect(() => {
    if (delay === undefined) return;
    const timer = setTimeout(() => {
      takeExit();
      setTimeout(forgetPagesAhead, 2 * HISTORY_SETTLES_MS);
    }, delay);
    return () => clearTimeout(timer);
  }, [delay]);

  return () => setDelay(0);
}
