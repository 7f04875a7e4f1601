import { Animated } from 'react-native';
import styled, { css } from 'styled-components/native';
import { News } from '@/design-system/components/alerts/News';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { toastShape } from './toastShape';

// The parts of the snackbar `Toast`.

type Length = number | `${number}%`;

/** Where a snackbar stands and how it looks. */
export interface SnackbarPlace {
  position?: 'top' | 'bottom';
  /** From the edge of the view that it stands in; clear of a screen's header and footer unless given. */
  top?: Length;
  bottom?: Length;
  /** From margin to margin unless given. */
  width?: Length;
  /** The least height; large text takes more. */
  height?: number;
  borderRadius?: number;
  /** Takes the place of the theme's colour, and of the border. */
  backgroundColor?: string;
}

/** What a snackbar holds, as far as its parts make room for each other. */
interface SnackbarParts {
  $hasLeftIcon: boolean;
  $hasRightIcon: boolean;
  $hasTitle: boolean;
  $hasRefreshText: boolean;
  $hasButton: boolean;
  $iconMarginTop: number;
}

const BEYOND_TEXT = 12;

const length = (value: Length): string => (typeof value === 'number' ? `${value}px` : value);

export const Container = styled(Animated.View)<{ $place: SnackbarPlace; $type?: string }>`
  ${toastShape}
  position: absolute;
  z-index: 999;
  ${({ $place: { position, top = 0, bottom = 0 } }) =>
    position === 'bottom' ? css`bottom: ${length(bottom)};` : css`top: ${length(top)};`}
  ${({ $place: { width } }) =>
    width === undefined
      ? css`left: ${HORIZONTAL_PADDING}px; right: ${HORIZONTAL_PADDING}px;`
      : css`align-self: center; width: ${length(width)};`}
  ${({ $place: { height } }) => height !== undefined && css`min-height: ${height}px;`}
  ${({ $place: { borderRadius } }) => borderRadius !== undefined && css`border-radius: ${borderRadius}px;`}
  ${({ $place: { backgroundColor } }) =>
    backgroundColor && css`border-width: 0px; background-color: ${backgroundColor};`}
`;

export const Row = styled.View`
  flex-direction: row;
`;

export const Content = styled(News)`
  flex-direction: row;
  align-items: center;
  justify-content: flex-start;
  flex: 1;
`;

export const LeftIconContent = styled.View<SnackbarParts>`
  align-items: center;
  justify-content: center;
  margin-right: ${({ $hasLeftIcon }) => ($hasLeftIcon ? 12 : 0)}px;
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
