import type { ReactElement, ReactNode } from 'react';
import { useController } from 'react-hook-form';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import type { TextType } from '@/design-system/theme/typography';
import { isElement, isString } from './typePredicates';

export interface CheckboxProps {
  /** The form field that holds whether the box is checked. */
  name: string;
  defaultValue?: boolean;
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  /** The label when there is no copy id: a text, or an element that is drawn as it is. */
  label?: string | ReactElement;
  textType?: TextType;
  disabled?: boolean;
  isFlexWrap?: boolean;
  variant?: string;
  /** Points below the box. */
  customMarginBottom?: number;
  showErrorMessageIfError?: boolean;
  /** Takes the place of the error line. */
  customError?: ReactNode;
  /** Called with the new state once the form has it. */
  handleOnPress?: (isChecked: boolean) => void;
  testID?: string;
}

export function useCheckboxController({
  name,
  defaultValue = false,
  copyID,
  label,
  disabled = false,
  showErrorMessageIfError = true,
  customError,
  handleOnPress,
}: CheckboxProps) {
  const { field, fieldState } = useController({ name, defaultValue });
  const hasError = fieldState.invalid;
  const hasCustomError = Boolean(customError);
  const labelIsString = isString(copyID) || isString(label);

  return {
    errorMessage: asIs((!hasCustomError && fieldState.error?.message) || ''),
    fieldRef: field.ref,
    handleOnPressCheckbox: (): void => {
      if (disabled) return;
      const isChecked = !field.value;
      field.onChange(isChecked);
      handleOnPress?.(isChecked);
    },
    hasCustomError,
    hasError,
    isChecked: Boolean(field.value),
    labelIsElement: !labelIsString && isElement(label),
    labelIsString,
    shouldRenderError: hasError && showErrorMessageIfError,
  };
}
