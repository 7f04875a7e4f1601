import type { ControlAccess } from './controlAccess';

/** What a control tells the keyboard; whether it is disabled, the browser's pressable says by itself. */
export const controlAccess = ({ isDisabled, fieldRef }: ControlAccess): object => ({
  accessibilityDisabled: isDisabled || undefined,
  ...(fieldRef && { ref: fieldRef }),
});
