/*
 * Draws the older button and turns its colour, type and size into the look of its box, label and
 * icons. One pressed flag, set on press-in and cleared on press-out, feeds the border, the label
 * and the icons alike. The box receives these choices as `$` props for its styles, while label and
 * icons share the colour that `TextColor` picks. `disabled` goes to `Touchable` as well as to the
 * colour functions.
 */
import type { ComponentType } from 'react';
import { useContext, useState } from 'react';
import type { Copy } from '@/core/copy/translate';
import { useTextScale } from '@/design-system/components/text/useTextScale';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import { ButtonChildren, CustomButton, Reach, TextButton } from './Button.styles';
import type { ButtonColor, ButtonSize, ButtonType } from './buttonTypes';
import { DefaultProps } from './buttonTypes';
import { UnderlayColors } from './colors';
import { IconProps, TextColor } from './labelColor';
import { HeightSizes } from './sizes';

/**
 * Derived from what `IconProps` returns, so an icon that cannot take those props fails to compile.
 */
type Icon = ComponentType<ReturnType<typeof IconProps>>;

interface ButtonProps {
  copyID: Copy;
  color?: ButtonColor;
  type?: ButtonType;
  size?: ButtonSize;
  disabled?: boolean;
  fullWidth?: boolean;
  border?: boolean;
  /** Width and style of the border, in place of "2px solid". */
  customStyleBorder?: string;
  leftIcon?: Icon;
  rightIcon?: Icon;
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
}

/**
 * Caps both `useTextScale` and `maxFontScaling`, so the two limits on the label stay equal.
 */
const LARGEST_SCALE = 2;

/** The older button, in fixed colours. New screens use `AppButton`. */
export function Button({
  copyID,
  color = DefaultProps.defaultColor,
  type = DefaultProps.defaultType,
  size = DefaultProps.defaultSize,
  disabled = DefaultProps.defaultDisabled,
  fullWidth = DefaultProps.defaultFullWidth,
  border = DefaultProps.defaultBorder,
  customStyleBorder = '2px solid',
  leftIcon: LeftIcon,
  rightIcon: RightIcon,
  onPress,
  testID,
  accessibilityLabel,
}: ButtonProps) {
  const { isDarkTheme } = useContext(GlobalThemeContext);
  const [isPressed, setIsPressed] = useState(false);
  const scale = useTextScale(LARGEST_SCALE);
  // `parseInt` drops the "px". Half of the missing height goes above and half below: for a mini
  // button, (TOUCH_SIZE - 32) / 2. A button that is tall enough gets 0, since a negative value
  // would shrink the touch area.
  const beyond = Math.max(0, (TOUCH_SIZE - Number.parseInt(HeightSizes[size], 10)) / 2);
  const icon = IconProps(disabled, type, isDarkTheme, isPressed, color, size);

  return (
    <CustomButton
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      hitSlop={beyond}
      // The label of a secondary button keeps its colour, which would not be read on the highlight.
      pressedStyle={type === 'primary' ? { backgroundColor: UnderlayColors[color] } : undefined}
      $color={color}
      $type={type}
      $size={size}
      $isDisabled={disabled}
      $isPressed={isPressed}
      $isDarkTheme={isDarkTheme}
      $isFullWidth={fullWidth}
      $border={border ? customStyleBorder : undefined}
    >
      <Reach $beyond={beyond} />
      <ButtonChildren>
        {LeftIcon && <LeftIcon {...icon} />}
        <TextButton
          copyID={copyID}
          skipLineHeight
          maxFontScaling={LARGEST_SCALE}
          $color={TextColor(disabled, isDarkTheme, isPressed, color, type)}
          $size={size}
          $scale={scale}
          $hasLeftIcon={LeftIcon !== undefined}
          $hasRightIcon={RightIcon !== undefined}
        />
        {RightIcon && <RightIcon {...icon} />}
      </ButtonChildren>
    </CustomButton>
  );
}
