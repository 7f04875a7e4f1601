/*
 * Lays out a screen with a fixed header, if given, above a scrolling column with even gaps and the
 * theme's background.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';

/** Frame of the More tab's screens: an optional header over content that scrolls. */
export function MoreScreenLayout({ header, children }: PropsWithChildren<{ header?: ReactNode }>) {
  // Without a header the frame itself keeps clear of the top edge. With one, that inset is left to
  // the header, or the space would be added twice.
  return (
    <Screen edges={header ? ['left', 'right'] : ['top', 'left', 'right']}>
      {header}
      <ScrollView>
        <Content>{children}</Content>
      </ScrollView>
    </Screen>
  );
}

const Screen = styled(SafeAreaView)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Content = styled.View`
  gap: 16px;
  padding: ${VERTICAL_PADDING}px ${HORIZONTAL_PADDING}px;
`;
