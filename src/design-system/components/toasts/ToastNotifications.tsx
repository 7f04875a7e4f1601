import styled from 'styled-components/native';
import { useRoomBelow } from '../footer/standingFooters';
import { customMargins } from './customMargins';
import { InFront } from './InFront';
import { ToastNotification } from './ToastNotification';
import type { ToastRecord } from './toast';
import type { ToastProps } from './useHandleToast';
import { useToastRoom } from './useToastRoom';

interface ToastNotificationsProps extends Pick<ToastProps, 'hideToastByID'> {
  toasts: ToastRecord[];
}

/** Below the header a toast would cover the title of a screen: it stands there only at a distance of its caller's. */
const placeOf = ({ customContainerMarginTop, position }: ToastRecord): ToastRecord['position'] =>
  customContainerMarginTop === undefined ? 'bottom' : position;

/** Lies over the screen and lets every press through that does not meet a toast. */
export function ToastNotifications({ toasts, hideToastByID }: ToastNotificationsProps) {
  const room = useToastRoom();
  const below = useRoomBelow();
  const { customTop = 0, customBottom = 0 } = customMargins(toasts, room.topInset);

  const cardsAt = (place: ToastRecord['position']) =>
    toasts
      .filter((toast) => placeOf(toast) === place)
      .map(({ customContainerMarginTop: _top, customContainerMarginBottom: _bottom, ...card }) => (
        <ToastNotification key={card.id} {...card} position={place} onPressClose={hideToastByID} />
      ));

  if (toasts.length === 0) return null;
  return (
    <InFront>
      <Container
        $customTop={Math.max(customTop, room.top)}
        $customBottom={below + Math.max(customBottom, room.bottom)}
      >
        <TopContainer>{cardsAt('top')}</TopContainer>
        <BottomContainer>{cardsAt('bottom')}</BottomContainer>
      </Container>
    </InFront>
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
