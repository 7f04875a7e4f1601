import styled from 'styled-components/native';
import { customMargins } from './customMargins';
import { ToastNotification } from './ToastNotification';
import type { ToastRecord } from './toast';
import type { ToastProps } from './useHandleToast';
import { useToastRoom } from './useToastRoom';

interface ToastNotificationsProps extends Pick<ToastProps, 'hideToastByID'> {
  toasts: ToastRecord[];
}

/** Lies over the screen and lets every press through that does not meet a toast. */
export function ToastNotifications({ toasts, hideToastByID }: ToastNotificationsProps) {
  const room = useToastRoom();
  const { customTop = 0, customBottom = 0 } = customMargins(toasts, room.topInset);

  const cardsAt = (place: ToastRecord['position']) =>
    toasts
      .filter(({ position }) => position === place)
      .map(({ customContainerMarginTop: _top, customContainerMarginBottom: _bottom, ...card }) => (
        <ToastNotification key={card.id} {...card} onPressClose={hideToastByID} />
      ));

  return (
    <Container $customTop={Math.max(customTop, room.top)} $customBottom={Math.max(customBottom, room.bottom)}>
      <TopContainer>{cardsAt('top')}</TopContainer>
      <BottomContainer>{cardsAt('bottom')}</BottomContainer>
    </Container>
  );
}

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
