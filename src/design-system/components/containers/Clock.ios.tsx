import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import type { ClockOnGroundProps, ClockOnPictureProps } from './Clock';

/** Has the clock of an iPhone written in the ink that can be read on a screen's own ground. */
export const ClockOnGround = ({ isDark }: ClockOnGroundProps) =>
  useIsFocused() && <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />;

/** The same for a dark picture at the top of a page. Once that is scrolled, nothing runs on under the clock. */
export function ClockOnPicture({ isScrolled }: ClockOnPictureProps) {
  const { top } = useSafeAreaInsets();
  return isScrolled ? <Ground style={{ height: top }} /> : <ClockOnGround isDark />;
}

const Ground = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
