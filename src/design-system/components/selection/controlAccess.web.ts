import type { ControlAccess } from './controlAccess';

/** The pressable of the browser says by itself whether it is disabled, and takes the space bar only for buttons. */
export const controlAccess = ({ onPress, isDisabled, fieldRef }: ControlAccess): object => ({
  accessibilityDisabled: isDisabled || undefined,
  ...(fieldRef && { ref: fieldRef }),
  onKeyDown: (event: KeyboardEvent) => {
    // A switch or a link within the control answers for itself.
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    // It would also scroll the page.
    event.preventDefault();
    onPress();
  },
});
