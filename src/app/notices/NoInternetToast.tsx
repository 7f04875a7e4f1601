import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { useStandingNotice } from '@/design-system/components/footer/standingFooters';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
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
    <Standing $bottom={bottom - 5}>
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
    </Standing>
  );
}

/** Only while it stands do the screens make room. */
const Standing = (props: ComponentProps<typeof Container>) => (
  <Container {...props} onLayout={useStandingNotice(props.$bottom)} />
);

const Container = styled.View<{ $bottom: number }>`
  position: absolute;
  right: 0;
  bottom: ${({ $bottom }) => $bottom}px;
  left: 0;
  padding-top: ${GAP_SIZE}px;
  align-items: center;
`;
