import type { RefCallBack } from 'react-hook-form';
import type { PressableProps } from 'react-native';

export interface ControlAccess {
  isDisabled?: boolean;
  /** Of a form's control: the form sends the keyboard to the first field in error. */
  fieldRef?: RefCallBack;
}

/** What a control that is no plain button tells screen readers and keyboards beside its role and state. */
export const controlAccess = ({ isDisabled }: ControlAccess): PressableProps => ({
  'aria-disabled': isDisabled,
});
