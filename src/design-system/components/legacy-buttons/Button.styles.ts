import styled, { css } from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import { getFontFamily } from '@/design-system/theme/typography';
import type { ButtonColor, ButtonSize, ButtonType } from './buttonTypes';
import {
  Colors,
  OutlineColors,
  PrimaryBackgroundColors,
  SecondaryBackgroundColors,
  UnderlayColors,
} from './colors';
import { FontSizes, HeightSizes, MarginText, PaddingButton } from './sizes';

interface BoxLook {
  $color: ButtonColor;
  $type: ButtonType;
  $size: ButtonSize;
  $isDisabled: boolean;
  $isPressed: boolean;
  $isDarkTheme: boolean;
  $isFullWidth: boolean;
  /** Width and style of the border; none without them. */
  $border?: string;
}

function background({ $isDisabled, $color, $type }: BoxLook): string {
  if ($isDisabled) return Colors.gray;
  return Colors[($type === 'primary' ? PrimaryBackgroundColors : SecondaryBackgroundColors)[$color]];
}

function outline({ $isDisabled, $isPressed, $isDarkTheme, $color }: BoxLook): string {
  if ($isDisabled) return Colors.gray;
  return $isPressed ? UnderlayColors[$color] : Colors[OutlineColors($isDarkTheme)[$color]];
}

export const CustomButton = styled(Touchable)<BoxLook>`
  align-items: center;
  justify-content: center;
  min-height: ${({ $size }) => HeightSizes[$size]};
  margin: 0 auto;
  padding: 0 ${({ $size }) => PaddingButton[$size]};
  border-radius: 4px;
  background-color: ${background};
  ${(look) => look.$border && css`border: ${look.$border} ${outline(look)};`}
  ${({ $isFullWidth }) => $isFullWidth && css`width: 100%;`}
`;

/** The width of a button's border, within which the touch area is placed. */
const BORDER_WIDTH = 2;

const reach = ({ $beyond }: { $beyond: number }): number => -($beyond + BORDER_WIDTH);

/** Browsers know no `hitSlop`: there this lets a thumb miss a low button by as much. */
export const Reach = styled.View<{ $beyond: number }>`
  position: absolute;
  top: ${reach}px;
  right: 0px;
  bottom: ${reach}px;
  left: 0px;
`;

export const ButtonChildren = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

interface LabelLook {
  $color: string;
  $size: ButtonSize;
  /** How much the browser's text size enlarges the label. */
  $scale: number;
  $hasLeftIcon: boolean;
  $hasRightIcon: boolean;
}

export const TextButton = styled(TextBase)<LabelLook>`
  flex-shrink: 1;
  color: ${({ $color }) => $color};
  font-family: ${getFontFamily(true)};
  font-size: ${({ $size, $scale }) => Number.parseInt(FontSizes[$size], 10) * $scale}px;
  margin-left: ${({ $size, $hasLeftIcon }) => ($hasLeftIcon ? MarginText[$size] : '0px')};
  margin-right: ${({ $size, $hasRightIcon }) => ($hasRightIcon ? MarginText[$size] : '0px')};
`;
