import styled from 'styled-components/native';
import { ToastNotification } from '@/design-system/components/toasts/ToastNotification';
import { useNoInternetToastController } from './useNoInternetToastController';

interface NoInternetToastProps {
  /** Points between the notice and the lower edge. */
  bottom: number;
  testID?: string;
}

/** Says that the connection is gone, for as long as it is. */
export function NoInternetToast({ bottom, testID }: NoInternetToastProps) {
  const { hide, visible } = useNoInternetToastController();
  if (!visible) return null;
  return (
    <Container $bottom={bottom}>
      <ToastNotification
        testID={testID}
        iconType="no-internet"
        isLeftIconCentered
        position="bottom"
        showRemove
        text1="GENERAL_ERRORWIFI_NOINTERNET"
        text2="GENERAL_ERRORWIFI_NOINTERNETWI"
        textType2="caption1"
        onPressClose={hide}
      />
    </Container>
  );
}

const Container = styled.View<{ $bottom: number }>`
  position: absolute;
  right: 0;
  bottom: ${({ $bottom }) => $bottom - 5}px;
  left: 0;
  align-items: center;
`;
