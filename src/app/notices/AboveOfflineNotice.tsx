import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { AboveBar, useBarHeight } from '@/design-system/components/containers/AboveBar';
import { useRoomBelow } from '@/design-system/components/footer/standingFooters';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { NoInternetToast } from './NoInternetToast';

/** All screens. They end above the notice: it stays as long as the connection is gone, and must cover no button. */
export function AboveOfflineNotice({ children }: PropsWithChildren) {
  const room = useRoomBelow();
  return (
    <Ground>
      <AboveBar isAbove={room > 0}>
        <Screens $room={room}>{children}</Screens>
      </AboveBar>
      <NoInternetToast bottom={Math.max(useBarHeight(), GAP_SIZE) + 5} testID="global_elm_noInternet" />
    </Ground>
  );
}

const Ground = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Screens = styled.View<{ $room: number }>`
  flex: 1;
  margin-bottom: ${({ $room }) => $room}px;
`;
