import { Animated } from 'react-native';
import styled, { css } from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CORNER_RADIUS } from '@/design-system/theme/looks';

type Length = number | `${number}%`;

/** Where a snackbar stands and how it looks. */
export interface SnackbarPlace {
  position?: 'top' | 'bottom';
  top?: Length;
  bottom?: Length;
  width?: Length;
  /** The least height; large text takes more. */
  height?: number;
  borderRadius?: number;
  /** Takes the place of the theme's colour, and of the border. */
  backgroundColor?: string;
}

/** What a snackbar holds, as far as its parts make room for each other. */
export interface SnackbarParts {
  $hasLeftIcon: boolean;
  $hasRightIcon: boolean;
  $hasTitle: boolean;
  $hasRefreshText: boolean;
  $hasButton: boolean;
  $iconMarginTop: number;
}

const BEYOND_TEXT = 12;

const length = (value: Length): string => (typeof value === 'number' ? `${value}px` : value);

export const Container = styled(Animated.View)<{ $place: SnackbarPlace }>`
  position: absolute;
  align-self: center;
  z-index: 999;
  ${({ $place: { position, top = '5%', bottom = '10%' } }) =>
    position === 'bottom' ? css`bottom: ${length(bottom)};` : css`top: ${length(top)};`}
  ${({ theme, $place: { backgroundColor, borderRadius = CORNER_RADIUS, height = 53, width = '90%' } }) => css`
    width: ${length(width)};
    min-height: ${height}px;
    border: ${backgroundColor ? 0 : 1}px solid ${theme.colors.BORDER_COLORS.GARY_DARK};
    border-radius: ${borderRadius}px;
    background-color: ${backgroundColor ?? theme.colors.Elements.ToastSnackbars};
  `}
`;

export const Row = styled.View`
  flex-direction: row;
`;

export const Content = styled(Row)`
  align-items: flex-start;
  justify-content: flex-start;
  flex-grow: 1;
  padding: 15px 24px;
`;

export const LeftIconContent = styled.View<SnackbarParts>`
  align-items: center;
  justify-content: center;
  flex: ${({ $hasLeftIcon }) => ($hasLeftIcon ? 0.1 : 0)};
  margin-right: 8px;
  margin-top: ${({ $iconMarginTop }) => $iconMarginTop}px;
`;

export const TextCol = styled(Row)<SnackbarParts>`
  flex: ${({ $hasButton }) => ($hasButton ? 0.7 : 1)};
  align-items: ${({ $hasLeftIcon }) => ($hasLeftIcon ? 'center' : 'flex-end')};
`;

export const TextContent = styled.View<SnackbarParts>`
  flex: ${({ $hasLeftIcon, $hasTitle }) => ($hasLeftIcon && !$hasTitle ? 1.9 : 1)};
  flex-direction: ${({ $hasLeftIcon, $hasTitle, $hasRefreshText }) =>
    $hasLeftIcon && !$hasTitle && !$hasRefreshText ? 'row' : 'column'};
  gap: ${({ $hasTitle }) => ($hasTitle ? 0 : 2)}px;
  justify-content: ${({ $hasLeftIcon }) => ($hasLeftIcon ? 'flex-start' : 'center')};
`;

// A thumb needs more height than the line of text: the touch area reaches into the padding above and below.
export const ButtonCol = styled(Touchable)<SnackbarParts>`
  gap: 5px;
  margin-top: ${({ $iconMarginTop }) => $iconMarginTop - BEYOND_TEXT}px;
  margin-bottom: -${BEYOND_TEXT}px;
  ${({ $hasRightIcon }) =>
    $hasRightIcon
      ? css`flex: 0.5; flex-direction: row; align-items: center; justify-content: flex-end;`
      : css`flex: 0.3; flex-direction: column; align-items: flex-end; justify-content: center;`}
`;
