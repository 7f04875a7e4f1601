import { useId, useRef, useState } from 'react';
import type { LayoutChangeEvent, TextInput, TextInputSubmitEditingEvent } from 'react-native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { fsClassValues } from '@/design-system/components/testing/sessionReplay';
import { useTextScale } from '@/design-system/components/text/useTextScale';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';
import type { TextStyle } from '@/design-system/theme/typography';
import { textStyles } from '@/design-system/theme/typography';
import { largestScaleOf } from '../text/largestScale';
import type { TextColor } from '../text/textColor';
import { trimTextWithEllipsis, widthOf } from './entry';
import { entryProps } from './entryProps';
import type { InputProps } from './inputProps';
import { useInputValue } from './useInputValue';
import { useInputWidth } from './useInputWidth';

/** A field of a few letters, in points. */
const NARROW = 140;

const { body1, caption1 } = textStyles.medium;

/** Letters grow only as far as the whole text fits; a width of 0 is not known yet. */
function largestFor(text: string, width: number, { fontSize }: TextStyle): number {
  const fitting = width > 0 && text ? width / (widthOf(text) * fontSize) : 2;
  return largestScaleOf(Math.min(Math.max(fitting, 1), 2));
}

export function useInputController(props: InputProps) {
  const { editable = true, isHidden = false, onPressIn } = props;
  const { colors } = useTheme().theme;
  const translateNow = useTranslate();
  // Phone browsers zoom into text that is smaller than normal.
  const scale = Math.max(useTextScale(2), 1);
  const errorId = useId();
  const entry = useRef<TextInput>(null);
  const [isFocused, handleFocus] = useState(false);
  const [isRevealed, setIsRevealed] = useState(false);
  const [containerWidth, setContainerWidth] = useState(0);
  const { fieldRef, leave, shownValue, errorMessage, ...value } = useInputValue(props);
  const hasValue = shownValue !== '';

  const showRemove = (props.showRemoveButton ?? true) && editable && hasValue;
  const showEye = isHidden && props.canBeShownIfHidden === true && hasValue;
  const breakpoint = useBreakpoint();
  // In large text a calling code would not fit beside its icon.
  const isCramped = breakpoint === 'high' && containerWidth > 0 && containerWidth < NARROW;
  const hasIcon = (props.hasIcon ?? props.icon !== undefined) && !isCramped;
  const { inputMaxWidth } = useInputWidth({ containerWidth, showRemove, showEye, hasIcon });

  const label = props.copyID ? translateNow(props.copyID, props.copyIDOptions) : (props.label ?? '');
  const placeholder =
    (props.placeholderCopyID
      ? translateNow(props.placeholderCopyID, props.placeholderCopyIDOptions)
      : props.placeholder) || label;
  const largestScale = largestFor(shownValue || placeholder, inputMaxWidth, body1);
  // At rest an empty field shows its name once, in the place of the text.
  const isNamedTwice = placeholder === label;
  const hasLabel =
    label !== '' && (!isNamedTwice || isFocused || hasValue || (props.hasLabel ?? props.showLabel ?? false));

  // An inactive field is faded as a whole, and has to be read all the same.
  const quiet: TextColor = props.isInactive ? 'TextPrimary' : 'TextSeconday';
  const labelColor: TextColor = value.hasError ? 'TextCanceled' : quiet;

  const focusEntry = (): void => entry.current?.focus();

  return {
    ...value,
    access: {
      label: label || placeholder,
      value: shownValue,
      error: errorMessage && translateNow(asIs(errorMessage)),
      errorId,
      openPicker: editable ? undefined : onPressIn,
    },
    breakpoint,
    editable,
    entryRef: (node: TextInput | null): void => {
      entry.current = node;
      fieldRef(node);
    },
    errorColor: colors.Text.TextCanceled,
    errorMessage: asIs(errorMessage),
    fsClass: isHidden ? fsClassValues.fsExclude : (props.fsClass ?? fsClassValues.fsMask),
    handleFocus,
    handleOnBlur: (): void => {
      handleFocus(false);
      if (!props.isPicking) leave();
    },
    handleOnClickClear: (): void => {
      value.handleOnClickClear();
      focusEntry();
    },
    handleOnClickShow: (): void => {
      if (showEye) setIsRevealed(!isRevealed);
    },
    handleOnLayoutContainer: ({ nativeEvent }: LayoutChangeEvent): void =>
      setContainerWidth(nativeEvent.layout.width),
    handleOnPress: (): void => {
      onPressIn?.();
      if (editable) focusEntry();
    },
    /** The form gets the value as tidy as if the field had been left. */
    handleOnSubmit: (event: TextInputSubmitEditingEvent): void => {
      leave();
      props.onSubmitEditing?.(event);
    },
    hasIcon,
    hasLabel,
    inputIsHidden: isHidden && !isRevealed,
    inputProps: {
      ...entryProps(props),
      // An iPhone's pad of digits has no such key by itself; the one that it gets would be English.
      inputAccessoryViewButtonLabel: translateNow('GENERAL_DONE_ALERT'),
    },
    isFocused,
    /** A wrong secret is marked where it can be shown; any other field has its mark beside the words below. */
    isIconWarning: value.hasError && isHidden && !showRemove && props.hideCircledAlertIcon !== true,
    label,
    labelColor,
    labelScale: largestFor(label, inputMaxWidth, caption1),
    opacity: props.opacity ?? (props.isInactive ? DISABLED_OPACITY : 1),
    placeholder: trimTextWithEllipsis(placeholder, inputMaxWidth, body1.fontSize),
    placeholderTextColor: hasLabel && isNamedTwice ? 'transparent' : colors.Text.TextSeconday,
    largestScale,
    scale: Math.min(scale, largestScale),
    showEye,
    showRemove,
    shownValue,
  };
}
