import { useEffect, useRef } from 'react';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigationIfAny } from '@/core/navigation/navigation';
import { holdFocus } from '@/platform/holdFocus';
import { nameByHeading } from './nameByHeading';

/** For the outermost view of a route through which the screen below is seen: Tab stays in it, Escape closes it. */
export function useRouteDialog(): object {
  const navigation = useNavigationIfAny();
  const ref = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!ref.current) return;
    nameByHeading(ref.current);
    return holdFocus(ref.current);
  }, []);

  return {
    ref,
    role: 'dialog',
    'aria-modal': true,
    onKeyDownCapture: ({ key, defaultPrevented }: KeyboardEvent) => {
      if (key === 'Escape' && !defaultPrevented && navigation) closeScreen(navigation);
    },
  };
}
