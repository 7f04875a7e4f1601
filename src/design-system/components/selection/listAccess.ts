import type { RefCallBack } from 'react-hook-form';
import type { PressableProps, TextProps, View, ViewProps } from 'react-native';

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

/** Names a part of a long list: by a heading to jump to, and for browsers by the group itself. */
export const partAccess = (_name: string): { group: ViewProps; title: TextProps } => ({
  group: {},
  title: { role: 'heading' },
});

export const enterList = (_list: View | null): void => undefined;
