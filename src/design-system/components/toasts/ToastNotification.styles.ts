import { Animated } from 'react-native';
import styled, { css } from 'styled-components/native';
import { News } from '@/design-system/components/alerts/News';
import { Touchable as BaseTouchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import type { ToastCard } from './toast';
import { toastShape } from './toastShape';

export const Wrapper = styled(News)`
  width: 100%;
  padding: 0 ${HORIZONTAL_PADDING}px;
  pointer-events: box-none;
`;

export const Toast = styled(Animated.View)<{ $type: ToastCard['type']; $isCentered: boolean }>`
  ${toastShape}
  justify-content: ${({ $isCentered }) => ($isCentered ? 'center' : 'flex-start')};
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
