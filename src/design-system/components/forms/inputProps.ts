import type { ReactElement, ReactNode } from 'react';
import type { SetValueConfig } from 'react-hook-form';
import type { TextInputProps } from 'react-native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import type { GridCell } from '@/design-system/components/layout/gridCell';
import type { FSClass } from '@/design-system/components/testing/sessionReplay';
import type { CleanUps } from './cleanUps';
import type { EntryKind } from './entryProps';
import type { InputIconName } from './InputIcon';

/** Settings of the platform's own text entry that a form may set. */
type EntryProps = Pick<
  TextInputProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'autoFocus'
  | 'enterKeyHint'
  | 'keyboardType'
  | 'onSubmitEditing'
  | 'submitBehavior'
  | 'textContentType'
>;

export interface InputProps extends EntryProps, CleanUps, GridCell {
  /** The form field that the input reads and writes. */
  name: string;
  defaultValue?: unknown;
  /** Chooses keyboard and autofill; told by the name unless given. */
  type?: EntryKind;
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  /** The label when no copy id serves. */
  label?: string;
  /** Either keeps the label over an empty field; otherwise it rises when the field is entered or filled. */
  hasLabel?: boolean;
  showLabel?: boolean;
  placeholder?: string;
  placeholderCopyID?: Copy;
  placeholderCopyIDOptions?: CopyOptions;
  /** The most characters, or how many a certain text may have. */
  maxLength?: number | ((text: string) => number);
  /** Off for fields that are locked, or that a picker fills. */
  editable?: boolean;
  /** Opens the picker of a field that is not editable; a press anywhere in the field calls it. */
  onPressIn?: () => void;
  /** The picker is open: that it takes the focus is no leaving of the field. */
  isPicking?: boolean;
  onFieldBlur?: () => void;
  onChangeText?: (text: string) => void;
  /** Off for fields whose value a picker sets: leaving them writes nothing. */
  handleOnBlur?: boolean;
  /** Leaving the field does not tidy the value. */
  disableCreateCustomValues?: boolean;
  hasIcon?: boolean;
  icon?: InputIconName | ReactElement;
  iconPosition?: 'left' | 'right';
  /** Offers to empty the field. */
  showRemoveButton?: boolean;
  /** The clear button only sets the field, with these options: nothing is validated unless they say so. */
  onlySetValueOnClean?: boolean;
  onlySetValueOnCleanOptions?: SetValueConfig;
  /** A secret: shown as dots and never recorded. */
  isHidden?: boolean;
  /** Offers to show the secret. */
  canBeShownIfHidden?: boolean;
  hideCircledAlertIcon?: boolean;
  /** How the stored value is shown; what is stored stays as it is. */
  transformData?: (value: string) => string;
  opacity?: number;
  /** Looks as if it could not be used. */
  isInactive?: boolean;
  /** An error that the form does not know of; shown under the field, after the error line. */
  customError?: ReactNode;
  /** What the session replay may record; masked unless told otherwise. */
  fsClass?: FSClass;
  testID?: string;
}
