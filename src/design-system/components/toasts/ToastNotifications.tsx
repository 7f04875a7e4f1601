import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { customMargins } from './customMargins';
import { ToastNotification } from './ToastNotification';
import type { ToastRecord } from './toast';
import type { ToastProps } from './useHandleToast';

interface ToastNotificationsProps extends Pick<ToastProps, 'hideToastByID'> {
  toasts: ToastRecord[];
}

/** Lies over the screen and lets every press through that does not meet a toast. */
export function ToastNotifications({ toasts, hideToastByID }: ToastNotificationsProps) {
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const { customTop = top + GAP_SIZE, customBottom = bottom + ABOVE_FOOTER } = customMargins(toasts, top);

  const cardsAt = (place: ToastRecord['position']) =>
    toasts
      .filter(({ position }) => position === place)
      .map(({ customContainerMarginTop: _top, customContainerMarginBottom: _bottom, ...card }) => (
        <ToastNotification key={card.id} {...card} onPressClose={hideToastByID} />
      ));

  return (
    <Container $customTop={customTop} $customBottom={customBottom}>
      <TopContainer>{cardsAt('top')}</TopContainer>
      <BottomContainer>{cardsAt('bottom')}</BottomContainer>
    </Container>
  );
}

/** Keeps the tab bar, or a screen's main button, free. */
const ABOVE_FOOTER = 96;

const Container = styled.View<{ $customTop: number; $customBottom: number }>`
  position: absolute;
  top: ${({ $customTop }) => $customTop}px;
  bottom: ${({ $customBottom }) => $customBottom}px;
  left: 0px;
  right: 0px;
  z-index: 999;
  justify-content: space-between;
  pointer-events: box-none;
`;

const TopContainer = styled.View`
  pointer-events: box-none;
`;

const BottomContainer = styled.View`
  pointer-events: box-none;
`;
