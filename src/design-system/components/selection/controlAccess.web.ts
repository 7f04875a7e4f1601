import type { ControlAccess } from './controlAccess';

/** The pressable of the browser says by itself whether it is disabled. */
export const controlAccess = ({ isDisabled, fieldRef }: ControlAccess): object => ({
  accessibilityDisabled: isDisabled || undefined,
  ...(fieldRef && { ref: fieldRef }),
});
