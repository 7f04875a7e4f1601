import { useRef, useState } from 'react';
import { useController } from 'react-hook-form';
import type { LayoutChangeEvent } from 'react-native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import type { GridCell } from '@/design-system/components/layout/gridCell';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import type { FSClass } from '@/design-system/components/testing/sessionReplay';
import { useDropdownWidth } from './useDropdownWidth';

export interface DropdownItem {
  /** Shown as it is. */
  label: string;
  value: string;
}

export interface DropdownProps extends GridCell {
  /** The form field that takes the `value` of the chosen item. */
  name: string;
  items: readonly DropdownItem[];
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  placeholderCopyID?: Copy;
  /** What the session replay may record of the choice; masked unless told otherwise. */
  fsClass?: FSClass;
  /** Told of a choice, after the field has taken it. */
  onPick?: (value: string) => void;
  testID?: string;
}

export function useDropdownController({
  name,
  items,
  copyID,
  copyIDOptions,
  placeholderCopyID,
  onPick,
}: DropdownProps) {
  const translateNow = useTranslate();
  const { field, fieldState } = useController({ name });
  const list = useRef<SheetModalControls>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [containerWidth, setContainerWidth] = useState(0);
  const { dropdownMaxWidth } = useDropdownWidth(containerWidth);
  const label = copyID ? translateNow(copyID, copyIDOptions) : '';
  const placeholder = placeholderCopyID ? translateNow(placeholderCopyID) : '';

  return {
    chosen: items.find(({ value }) => value === field.value),
    /** Nothing until the field was measured. */
    dropdownMaxWidth: containerWidth > 0 ? dropdownMaxWidth : undefined,
    errorMessage: asIs(fieldState.error?.message ?? ''),
    fieldRef: field.ref,
    handleOnLayout: ({ nativeEvent }: LayoutChangeEvent): void => setContainerWidth(nativeEvent.layout.width),
    hasError: fieldState.invalid,
    isOpen,
    label: label || placeholder,
    list,
    /** Told by the list; closing it counts as leaving the field. */
    onListChange: (index: number): void => {
      setIsOpen(index >= 0);
      if (index < 0) field.onBlur();
    },
    open: (): void => list.current?.present(),
    pick: (value: string): void => {
      field.onChange(value);
      onPick?.(value);
      list.current?.dismiss();
    },
    placeholder: placeholder === label ? '' : placeholder,
  };
}
