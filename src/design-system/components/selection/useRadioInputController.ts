import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';

export interface RadioInputProps<Value> {
  checked?: boolean;
  /** Told to `handlePress`. */
  value?: Value;
  /** Also called while disabled: the list that holds the choice decides. */
  handlePress?: (value: Value) => void;
  /** A ring instead of a square with a check. */
  isCircle?: boolean;
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  label?: string;
  /** Follows the label in a quieter colour. */
  subTitle?: Copy;
  /** Only a look. */
  disabled?: boolean;
  /** Takes the free width. */
  isFlexContainer?: boolean;
  /** Keeps the label away from the marker. */
  isMarginRadio?: boolean;
  variant?: string;
  customMarginBottom?: number;
  testID?: string;
}

export function useRadioInputController<Value>({
  value,
  handlePress,
  copyID,
  copyIDOptions,
  label = '',
  subTitle,
}: RadioInputProps<Value>) {
  const translateNow = useTranslate();
  const words = copyID ? translateNow(copyID, copyIDOptions) : label;
  return {
    hasLabel: Boolean(words || subTitle),
    /** Ends in a blank, for what may follow. */
    labelText: `${words} `,
    subTitleText: subTitle ? translateNow(subTitle) : '',
    onPress: (): void => handlePress?.((value ?? '') as Value),
  };
}
