import styled from 'styled-components/native';
import { News } from '@/design-system/components/alerts/News';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Touchable } from '@/design-system/components/toasts/ToastNotification.styles';
import { toastShape } from '@/design-system/components/toasts/toastShape';

export const Container = styled(News)<{ $type: string; $top: number }>`
  ${toastShape}
  align-items: center;
  position: absolute;
  top: ${({ $top }) => $top}px;
  left: ${HORIZONTAL_PADDING}px;
  right: ${HORIZONTAL_PADDING}px;
  z-index: 99;
`;

export const LeftIconContainer = styled.View``;

export const MessageContainer = styled.View`
  flex: 1;
`;

export const RightIconContainer = styled(Touchable)`
  align-self: center;
`;
