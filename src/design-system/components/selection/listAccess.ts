import type { RefCallBack } from 'react-hook-form';
import type { PressableProps, View, ViewProps } from 'react-native';

/** How a pick list is reached by screen reader and keyboard. */

export interface OpenerAccess {
  fieldRef: RefCallBack;
  hasError: boolean;
  errorId: string;
}

export const openerAccess = (_opener: OpenerAccess): PressableProps => ({});

export interface OptionAccess {
  isChosen: boolean;
  /** Where Tab enters the list. */
  isStop: boolean;
}

export const optionAccess = ({ isChosen }: OptionAccess): PressableProps => ({
  role: 'radio',
  'aria-checked': isChosen,
});

export const listAccess: ViewProps = { role: 'radiogroup' };

export const enterList = (_list: View | null): void => undefined;
