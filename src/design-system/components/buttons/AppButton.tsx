import type { ReactElement } from 'react';
import { useContext } from 'react';
import { View } from 'react-native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import type { GridCell } from '@/design-system/components/layout/gridCell';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { getFSClass, replayProps } from '@/design-system/components/testing/sessionReplay';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { TextType } from '@/design-system/theme/typography';
import { useOwnClose } from '@/platform/reader';
import type { Appearance } from './AppButton.styles';
import { appearances, ButtonFrame, StyledButton, StyledOnlyIconButton, StyledText } from './AppButton.styles';
import { LoaderButton } from './LoaderButton';

export interface AppButtonProps extends GridCell {
  /** "filled" is what the traveller does next, one on a screen. */
  appearance?: Appearance;
  /** The label; an icon-only button is read out by it. */
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  textType?: TextType;
  maxFontScaling?: number;
  iconLeft?: ReactElement;
  iconRight?: ReactElement;
  /** Makes an icon-only button of it. */
  onlyIcon?: ReactElement;
  hideCopyID?: boolean;
  onPress?: () => void;
  isDisabled?: boolean;
  /** The button does not act, and a bar sweeps under it. */
  isLoading?: boolean;
  isSmall?: boolean;
  /** As wide as its content instead of its container. */
  autoWidth?: boolean;
  /** Flex of the label within the button. */
  flex?: number;
  color?: string;
  /** Lets the content start at the left edge, in line with the text above. */
  customLeftTextAppearanceContainer?: boolean;
  /** Points between icons and label; grows with the font size unless given. */
  spaceBetweenElements?: number;
  testID?: string;
  automatedId?: string;
  /** Names the button in the session replay, and is its test id unless it has another. */
  idTest?: string;
  fsId?: string;
  isMasked?: boolean;
}

const SPACES = { default: 4, medium: 8, high: 16 };

/** The main button. */
export function AppButton({
  appearance = 'filled',
  copyID,
  copyIDOptions,
  textType,
  maxFontScaling = 2,
  iconLeft,
  iconRight,
  onlyIcon,
  hideCopyID = false,
  onPress,
  isDisabled = false,
  isLoading = false,
  isSmall = false,
  autoWidth = false,
  flex,
  color,
  customLeftTextAppearanceContainer = false,
  spaceBetweenElements,
  testID,
  automatedId,
  idTest,
  fsId,
  isMasked = false,
}: AppButtonProps) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const { colors } = currentTheme;
  const breakpoint = useBreakpoint();
  const translateNow = useTranslate();
  useOwnClose(copyID === 'GENERAL_CLOSE');
  const isIdle = isDisabled || isLoading;
  const spokenName = copyID && translateNow(copyID, copyIDOptions);

  if (onlyIcon) {
    return (
      <StyledOnlyIconButton
        testID={automatedId ?? testID ?? idTest}
        accessibilityLabel={spokenName}
        disabled={isIdle}
        onPress={onPress}
        $isDisabled={isIdle}
      >
        {onlyIcon}
      </StyledOnlyIconButton>
    );
  }

  const isFilled = appearance === 'filled';
  // White cannot be read on the light theme's disabled fill.
  const isOnPaleFill = isFilled && isDisabled && !isDarkTheme;
  return (
    <ButtonFrame $autoWidth={autoWidth}>
      <StyledButton
        testID={testID ?? automatedId ?? idTest}
        accessibilityLabel={getTextLabel(testID) ?? (hideCopyID ? spokenName : undefined)}
        aria-busy={isLoading}
        disabled={isIdle}
        onPress={() => onPress?.()}
        pressedStyle={isFilled && !color ? { backgroundColor: colors.CTAs.CTAFilledPressed } : undefined}
        {...replayProps({ fsClass: getFSClass(isMasked), element: fsId ?? idTest })}
        $appearance={appearance}
        $autoWidth={autoWidth}
        $color={color}
        $isAtLeft={customLeftTextAppearanceContainer}
        $isDisabled={isDisabled}
        $isLoading={isLoading}
        $isSmall={isSmall}
        $space={spaceBetweenElements ?? SPACES[breakpoint]}
      >
        {iconLeft && <View>{iconLeft}</View>}
        {copyID && !hideCopyID && (
          <StyledText
            copyID={copyID}
            copyIDOptions={copyIDOptions}
            textType={textType ?? (appearance === 'text' ? 'body3' : 'body2')}
            fontColor={isOnPaleFill ? 'TextSeconday' : appearances[appearance].label}
            align="center"
            numberOfLines={breakpoint === 'high' ? 3 : 2}
            maxFontScaling={maxFontScaling}
            isMasked={isMasked}
            $color={isFilled ? undefined : color}
            $flex={flex}
            $isQuiet={isFilled && isIdle && !isOnPaleFill}
          />
        )}
        {iconRight && <View>{iconRight}</View>}
      </StyledButton>
      <LoaderButton isLoading={isLoading} />
    </ButtonFrame>
  );
}

export default AppButton;
