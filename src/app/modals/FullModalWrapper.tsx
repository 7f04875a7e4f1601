import styled from 'styled-components/native';
import type { ModalRouteProps } from '@/design-system/components/screens/ModalWrapper';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { ToastsNotificationsModalProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';

/** The modal that covers the whole screen. */
export function FullModalWrapper(props: ModalRouteProps) {
  return (
    <ToastsNotificationsModalProvider>
      <FullModalContainer>
        <ModalWrapper {...props} />
      </FullModalContainer>
    </ToastsNotificationsModalProvider>
  );
}

const FullModalContainer = styled.View`
  flex: 1;
  overflow: hidden;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
`;
