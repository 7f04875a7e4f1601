import type { PropsWithChildren } from 'react';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

/**
 * Stands around the app. Newer versions of Android draw it under the status bar, where headers would be hidden, so it
 * starts below; the screens then measure from there.
 */
export const BelowStatusBar = ({ children }: PropsWithChildren) => (
  <Ground edges={TOP}>
    <SafeAreaProvider>{children}</SafeAreaProvider>
  </Ground>
);

const TOP = ['top'] as const;

const Ground = styled(SafeAreaView)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
