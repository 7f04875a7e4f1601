import { Pressable, View } from 'react-native';
import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Breakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS, TOUCH_SIZE } from '@/design-system/theme/looks';
import type { ThemeTree } from '@/design-system/theme/themes';
import { textStyles } from '@/design-system/theme/typography';
import CustomIcon from '@/icons/CustomIcon';

export interface FieldState {
  $hasError: boolean;
  $isFocused: boolean;
}

/** The colour of a field's border, alike for fields of every kind. */
export function fieldBorder({ colors }: ThemeTree, { $hasError, $isFocused }: FieldState): string {
  if ($hasError) return colors.Text.TextCanceled;
  return $isFocused ? colors.Text.TextPrimary : colors.Text.TextSeconday;
}

const FIELD_HEIGHT = { default: 56, medium: 56, high: 82 };

export const fieldHeight = (breakpoint: Breakpoint = Breakpoint.default): number => FIELD_HEIGHT[breakpoint];

export const InputContainer = styled(Pressable)`
  width: 100%;
`;

interface RowLook extends FieldState {
  $breakpoint: Breakpoint;
  $opacity?: number;
}

export const InputRow = styled.View<RowLook>`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  min-height: ${({ $breakpoint }) => fieldHeight($breakpoint)}px;
  border: ${({ $isFocused }) => ($isFocused ? 2 : 1)}px solid ${({ theme, ...look }) => fieldBorder(theme, look)};
  /* What the border gains in focus, the padding gives. */
  padding: ${({ $isFocused }) => ($isFocused ? '3px 9px' : '4px 10px')};
  border-radius: ${CORNER_RADIUS}px;
  opacity: ${({ $opacity = 1 }) => $opacity};
  overflow: hidden;
`;

export const Containervalues = styled(View)`
  flex: 1;
  min-width: 0px;
`;

/** Not read out, since the entry says it itself. */
export const InputLabel = styled(TextBase).attrs({
  'aria-hidden': true,
  textType: 'caption1',
  numberOfLines: 1,
})``;

/** Not smaller than 16: phone browsers zoom into smaller fields. */
const entryStyle = textStyles.medium.body1;

export const InputItem = styled.TextInput<{ $scale: number }>`
  width: 100%;
  min-height: ${({ $scale }) => entryStyle.lineHeight * $scale}px;
  padding: 0px;
  font-family: ${entryStyle.fontFamily};
  font-size: ${({ $scale }) => entryStyle.fontSize * $scale}px;
  color: ${({ theme }) => theme.colors.Text.TextPrimary};
`;

/** Icons stand in places as wide as a thumb, which reach into the padding of the row. */
export const IconsContainer = styled.View`
  flex-direction: row;
  align-items: center;
  margin: 0px -8px;
`;

export const IconContainer = styled.View`
  align-items: center;
  justify-content: center;
  width: ${TOUCH_SIZE}px;
`;

export const IconPressable = styled(Touchable)`
  align-items: center;
  justify-content: center;
  border-radius: ${CORNER_RADIUS}px;
`;

export const StyledAlertIcon = styled(CustomIcon).attrs({
  name: 'SystemControlsAlert24',
  width: 20,
  height: 20,
})``;
