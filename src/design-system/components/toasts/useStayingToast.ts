import { useEffect, useEffectEvent, useRef } from 'react';
import type { ToastOptions } from './toast';
import { useToast } from './useToast';

/** An error that stays on show until it is closed, until `hide`, or until the screen goes. */
export function useStayingToast() {
  const { addToast, hideToastByID } = useToast();
  const shown = useRef<number>(undefined);
  const hide = (): void => {
    if (shown.current !== undefined) hideToastByID(shown.current);
    shown.current = undefined;
  };
  const hideAtEnd = useEffectEvent(hide);
  useEffect(() => () => hideAtEnd(), []);

  return {
    hide,
    show: (options: ToastOptions): void => {
      shown.current = addToast({
        type: 'error',
        iconType: 'alert',
        autoHide: false,
        showRemove: true,
        ...options,
      });
    },
  };
}
