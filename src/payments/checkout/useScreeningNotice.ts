import { useEffect, useEffectEvent, useRef } from 'react';
import { useToast } from '@/design-system/components/toasts/useToast';

/** Tells that the screening stopped a payment. It stays until the next press, or until the screen goes. */
export function useScreeningNotice() {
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
    show: (): void => {
      shown.current = addToast({
        type: 'error',
        iconType: 'alert',
        autoHide: false,
        showRemove: true,
        text2: 'PAY_SCREENING_NOTICE',
      });
    },
  };
}
