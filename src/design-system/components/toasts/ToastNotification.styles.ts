import { Animated } from 'react-native';
import styled, { css } from 'styled-components/native';
import { Touchable as BaseTouchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS, TOUCH_SIZE } from '@/design-system/theme/looks';
import type { ToastCard } from './toast';

interface ToastLook {
  $type: ToastCard['type'];
  $position: ToastCard['position'];
  $width: number;
  $hasBorderRadius: boolean;
  $isCentered: boolean;
}

export const Wrapper = styled.View<{ $hasHorizontalMargin: boolean }>`
  width: 100%;
  padding: 0 ${({ $hasHorizontalMargin }) => ($hasHorizontalMargin ? HORIZONTAL_PADDING : 0)}px;
  pointer-events: box-none;
`;

export const Toast = styled(Animated.View)<ToastLook>`
  flex-direction: row;
  gap: 12px;
  align-self: center;
  justify-content: ${({ $isCentered }) => ($isCentered ? 'center' : 'flex-start')};
  width: ${({ $width }) => $width}%;
  min-height: 48px;
  padding: 12px 16px;
  border: 1px solid ${({ theme }) => theme.colors.BORDER_COLORS.GARY_DARK};
  background-color: ${({ theme, $type }) =>
    $type === 'error' ? theme.colors.Background.Background1 : theme.colors.Elements.ToastSnackbars};
  ${({ $hasBorderRadius }) => $hasBorderRadius && css`border-radius: ${CORNER_RADIUS}px;`}
`;

interface SideLook {
  $isIconCentered: boolean;
}

export const LeftContainer = styled.View<SideLook>`
  justify-content: ${({ $isIconCentered }) => ($isIconCentered ? 'center' : 'flex-start')};
`;

export const CenterContainer = styled.View<{ $isCentered: boolean }>`
  gap: 4px;
  justify-content: center;
  ${({ $isCentered }) => ($isCentered ? css`flex-shrink: 1;` : css`flex: 1;`)}
`;

export const RightContainer = styled.View<SideLook>`
  justify-content: ${({ $isIconCentered }) => ($isIconCentered ? 'center' : 'flex-start')};
`;

/** How far a thumb may miss what can be pressed. */
const BEYOND = (TOUCH_SIZE - 24) / 2;

export const Touchable = styled(BaseTouchable)`
  justify-content: center;
  align-self: flex-start;
  margin: -${BEYOND}px;
  padding: ${BEYOND}px;
`;

export const LabelContainer = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

export const StyledFirstText = styled(TextBase)``;

export const StyledSecondText = styled(TextBase)``;

export const StyledTouchableText = styled(TextBase)`
  text-decoration-line: underline;
`;
