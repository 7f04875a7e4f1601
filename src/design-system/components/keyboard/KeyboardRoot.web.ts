import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import { fitFocusFrame } from './focusFrame';
import { answerKey } from './roleKeys';

/** Browsers make room for the keyboard by themselves; here every control learns its keys and shows its focus. */
export function KeyboardRoot({ children }: PropsWithChildren) {
  useEffect(() => {
    // On its way down: fields and pressables don't let a key come up again.
    document.addEventListener('keydown', answerKey, true);
    document.addEventListener('focusin', fitFocusFrame);
    // A key also makes the browser show the focus that a mouse has given.
    document.addEventListener('keyup', fitFocusFrame);
    return () => {
      document.removeEventListener('keydown', answerKey, true);
      document.removeEventListener('focusin', fitFocusFrame);
      document.removeEventListener('keyup', fitFocusFrame);
    };
  }, []);
  return children;
}
