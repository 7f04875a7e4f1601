import { useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { afterPress } from '@/platform/afterPress';
import type { CleanUps } from './cleanUps';
import { cleanText } from './cleanUps';
import type { InputProps } from './inputProps';

type ValueProps = Pick<
  InputProps,
  | 'name'
  | 'defaultValue'
  | 'disableCreateCustomValues'
  | 'handleOnBlur'
  | 'isHidden'
  | 'keyboardType'
  | 'maxLength'
  | 'onChangeText'
  | 'onFieldBlur'
  | 'onlySetValueOnClean'
  | 'onlySetValueOnCleanOptions'
  | 'transformData'
  | 'type'
> &
  CleanUps;

/** Reads and writes the field of the enclosing form; the input itself keeps only how it was typed. */
export function useInputValue({
  name,
  defaultValue,
  disableCreateCustomValues = false,
  handleOnBlur = true,
  isHidden = false,
  keyboardType,
  maxLength,
  onChangeText,
  onFieldBlur,
  onlySetValueOnClean = false,
  onlySetValueOnCleanOptions,
  transformData,
  type,
  ...cleanUps
}: ValueProps) {
  const form = useFormContext();
  const { field, fieldState } = useController({ name, defaultValue });
  const [typed, setTyped] = useState('');

  // No number has blanks or dashes; where a field shows it in groups, the form takes them away.
  const isNumber = !transformData && (type === 'number' || keyboardType === 'number-pad');
  const clean = (text: string): string =>
    cleanText(text, { isRemoveDashes: isNumber, isRemoveSpaces: isNumber, ...cleanUps });
  const handleOnChange = (value: unknown): void => field.onChange(value);

  /** The blanks that keyboards add after a word, or two for one, would fail the form's rules. */
  const tidy = (text: string): string =>
    isHidden || !handleOnBlur || disableCreateCustomValues ? text : text.trim().replace(/ {2,}/g, ' ');

  const leave = (): void => {
    // Not the value of the last drawing: a picker may have set another one since.
    const value: unknown = form.getValues(name);
    const cleaned = typeof value === 'string' ? tidy(clean(value)) : value;
    if (handleOnBlur || cleaned !== value) handleOnChange(cleaned);
    setTyped('');
    afterPress(field.onBlur);
    onFieldBlur?.();
  };

  const handleOnClickClear = (): void => {
    if (onlySetValueOnClean) {
      form.setValue(name, '', onlySetValueOnCleanOptions);
      return;
    }
    handleOnChange('');
    onChangeText?.('');
  };

  const stored = String(field.value ?? '');
  // A blank stays while the next word is typed. The form does without it: on a phone a press on its button doesn't leave
  // the field.
  const shown = stored && tidy(typed) === stored ? typed : stored;
  return {
    clean,
    errorMessage: fieldState.error?.message ?? '',
    fieldRef: field.ref,
    handleOnClickClear,
    hasError: fieldState.invalid,
    leave,
    /** The stored value as it is shown. */
    shownValue: stored && transformData ? transformData(stored) : shown,
    write: (text: string): void => {
      const kept = text.slice(0, typeof maxLength === 'function' ? maxLength(text) : maxLength);
      setTyped(kept);
      handleOnChange(transformData ? kept : tidy(kept));
      onChangeText?.(kept);
    },
  };
}
