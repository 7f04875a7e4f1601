import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ActivityIndicator } from 'react-native';
import styled, { css, useTheme } from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTextScale } from '@/design-system/components/text/useTextScale';
import { CONTROL_HEIGHT, CORNER_RADIUS } from '@/design-system/theme/looks';
import { getFontFamily } from '@/design-system/theme/typography';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { Touchable } from './Touchable';

interface ButtonInitialProps {
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  /** The label when there is no copy id. */
  title?: string;
  /** Takes the place of the label. */
  children?: ReactNode;
  /** Shows an activity indicator in place of the label; the button does not act meanwhile. */
  loader?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  transparentBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

const LINE_HEIGHT = 18;

/** The plain full-width button of notices and support screens. */
export default function ButtonInitial({
  copyID,
  copyIDOptions,
  title = '',
  children,
  loader = false,
  disabled = false,
  onPress,
  transparentBackground = false,
  style,
  titleStyle,
  testID,
}: ButtonInitialProps) {
  const { colors } = useTheme();
  const translateNow = useTranslate();
  const isStill = useReducedMotion();
  const textScale = useTextScale(2);
  const label = copyID ?? asIs(title);
  const fontColor = transparentBackground ? 'TextPrimary' : 'TextInverse';

  const content = loader ? (
    <ActivityIndicator
      aria-hidden
      color={colors.Text[fontColor]}
      animating={!isStill}
      hidesWhenStopped={false}
    />
  ) : (
    <Label
      copyID={label}
      copyIDOptions={copyIDOptions}
      textType="body2"
      fontColor={fontColor}
      align="center"
      style={[{ lineHeight: LINE_HEIGHT * textScale }, titleStyle]}
    />
  );

  return (
    <Container
      testID={testID}
      accessibilityLabel={getTextLabel(testID) ?? (loader ? translateNow(label, copyIDOptions) : undefined)}
      aria-busy={loader}
      disabled={disabled || loader}
      onPress={onPress}
      style={style}
      $isTransparent={transparentBackground}
      $isDisabled={disabled}
    >
      {children ?? content}
    </Container>
  );
}

const Container = styled(Touchable)<{ $isTransparent: boolean; $isDisabled: boolean }>`
  align-items: center;
  justify-content: center;
  width: 100%;
  min-height: ${CONTROL_HEIGHT}px;
  padding: 8px 12px;
  border-radius: ${CORNER_RADIUS}px;
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.6 : 1)};
  ${({ theme, $isTransparent }) =>
    $isTransparent
      ? css`background-color: transparent; border: 2px solid ${theme.colors.Elements.BoarderForm};`
      : css`background-color: ${theme.colors.MAIN_TINTS.INNOVATION_BLUE};`}
`;

const Label = styled(TextBase)`
  font-family: ${getFontFamily(true)};
`;
