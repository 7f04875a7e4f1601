/*
 * Draws a text field as a pressable box: a bordered row with label, entry and buttons, and the
 * error below it. `Input` calls `useInputController` once and hands the result down through
 * `FieldRow` to `FieldButtons`, so all three read the same state. What is typed goes through
 * `useTyping`, which is given the controller's `clean`, `write` and `shownValue`.
 */
import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import { View } from 'react-native';
import { useTranslate } from '@/core/copy/translate';
import { replayProps } from '@/design-system/components/testing/sessionReplay';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { notePress } from '@/platform/reader';
import { showPress } from '../buttons/showPress';
import { EyeMark } from './EyeMark';
import { containerAccess, entryAccess, useTyping } from './entry';
import { FormError } from './FormError';
import {
  Containervalues,
  IconContainer,
  IconPressable,
  IconsContainer,
  InputContainer,
  InputItem,
  InputLabel,
  InputRow,
  StyledAlertIcon,
} from './Input.styles';
import { InputIcon } from './InputIcon';
import type { InputProps } from './inputProps';
import { useInputController } from './useInputController';

/**
 * Derived from the hook, so a value added there reaches the row and its buttons without a change
 * here.
 */
type Controller = Omit<ReturnType<typeof useInputController>, 'entryRef'>;

interface FieldRowProps extends InputProps {
  controller: Controller;
  /** Apart from the controller: the compiler takes whatever holds a ref for one. */
  entryRef: Ref<TextInput>;
}

/** The text field of every form: it stands within a form's context and edits the field `name`. */
export function Input(props: InputProps) {
  const { testID = '', customError } = props;
  // The ref is taken out first, and the rest can then be passed on as one object.
  const { entryRef, ...controller } = useInputController(props);
  const { access, errorMessage, hasError, isFocused } = controller;

  // The order of the spreads counts: a label found for the `testID` replaces one from
  // `containerAccess`, while the empty object leaves that one alone, which an `undefined` label
  // would not. The error drops its own icon when the row already shows the warning. `customError`
  // is drawn whether or not `hasError` is set.
  return (
    <InputContainer
      {...containerAccess(access)}
      {...(testID && getTextLabel(testID) ? { accessibilityLabel: getTextLabel(testID) } : {})}
      testID={testID}
      onLayout={controller.handleOnLayoutContainer}
      onPress={notePress(controller.handleOnPress)}
      style={access.openPicker && showPress}
    >
      <FieldRow controller={controller} entryRef={entryRef} {...props} />
      {hasError && (
        <FormError
          errorMessage={errorMessage}
          isFocused={isFocused}
          nativeID={access.errorId}
          withIcon={!controller.isIconWarning}
        />
      )}
      {customError}
    </InputContainer>
  );
}

function FieldRow({ controller, entryRef, ...props }: FieldRowProps) {
  const { icon, iconPosition = 'right', onPressIn } = props;
  const { access, editable, hasError, hasIcon, isFocused } = controller;
  const typing = useTyping(controller.clean, controller.write, controller.shownValue);
  // On the left, the container is drawn only around an icon: empty, it would still bring its
  // negative margins and the row's gap. The one on the right is always there, since it holds the
  // buttons too.
  const fieldIcon = hasIcon && <InputIcon icon={icon} hasError={hasError} />;

  // On the entry, what comes later wins: `inputProps` gives way to `entryAccess`, that to
  // `typing`, and all of them to the props written out below. `handleOnSubmit` is attached only if
  // the caller passed `onSubmitEditing`.
  return (
    <InputRow
      $breakpoint={controller.breakpoint}
      $hasError={hasError}
      $isFocused={isFocused}
      $opacity={controller.opacity}
    >
      {iconPosition === 'left' && fieldIcon && <IconsContainer>{fieldIcon}</IconsContainer>}
      <Containervalues>
        {controller.hasLabel && (
          <InputLabel fontColor={controller.labelColor} maxFontScaling={controller.labelScale}>
            {controller.label}
          </InputLabel>
        )}
        <InputItem
          {...controller.inputProps}
          {...entryAccess(access)}
          {...typing}
          {...replayProps({ fsClass: controller.fsClass })}
          ref={entryRef}
          editable={editable}
          placeholder={controller.placeholder}
          placeholderTextColor={controller.placeholderTextColor}
          secureTextEntry={controller.inputIsHidden}
          maxFontSizeMultiplier={controller.largestScale}
          onFocus={() => controller.handleFocus(true)}
          onBlur={controller.handleOnBlur}
          onPressIn={onPressIn}
          onSubmitEditing={props.onSubmitEditing && controller.handleOnSubmit}
          $scale={controller.scale}
        />
      </Containervalues>
      <IconsContainer>
        <FieldButtons controller={controller} testID={props.testID} />
        {iconPosition === 'right' && fieldIcon}
      </IconsContainer>
    </InputRow>
  );
}

/**
 * Each button has a flag of its own, so several can stand side by side.
 */
function FieldButtons({ controller, testID = '' }: { controller: Controller; testID?: string }) {
  const { access, errorColor, handleOnClickShow, inputIsHidden, isIconWarning, showEye, showRemove } =
    controller;
  const translateNow = useTranslate();
  const quietColor = useTheme().theme.colors.IconsNew.IconSecondary;
  // Put into the labels of the clear and eye buttons, so that a screen reader tells which field
  // they belong to.
  const field = { field: access.label };

  // The eye's label names what a press will do: while `inputIsHidden` is true it offers to show
  // the field and the eye is open; once the text is visible it offers to hide it and the eye is
  // crossed. The warning icon does the same as the eye when pressed, but only where `showEye` is
  // set. As a duplicate it is kept from screen readers and out of the tab order. With the `testID`
  // "email" it gets "email_alert".
  return (
    <>
      {showRemove && (
        <IconPressable
          accessibilityLabel={translateNow('GENERAL_FORM_CLEAR_FIELD', field)}
          onPress={controller.handleOnClickClear}
        >
          <CustomIcon name="SystemControlsClose16" color={quietColor} />
        </IconPressable>
      )}
      {showEye && (
        <IconPressable
          accessibilityLabel={translateNow(
            inputIsHidden ? 'GENERAL_FORM_SHOW_FIELD' : 'GENERAL_FORM_HIDE_FIELD',
            field,
          )}
          onPress={handleOnClickShow}
        >
          <EyeMark isCrossed={!inputIsHidden} />
        </IconPressable>
      )}
      {isIconWarning && (
        <View aria-hidden>
          <IconPressable
            testID={testID && `${testID}_alert`}
            disabled={!showEye}
            tabIndex={-1}
            onPress={handleOnClickShow}
          >
            <IconContainer>
              <StyledAlertIcon color={errorColor} />
            </IconContainer>
          </IconPressable>
        </View>
      )}
    </>
  );
}
