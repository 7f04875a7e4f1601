/*
 * Fills the screen with a centred message and, below it, a button that leads back where there is
 * somewhere to go.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { WayBack } from './WayBack';

/** Stands in for a screen whose feature is still to come, and says so. */
export function NotBuiltYet() {
  // `WayBack` draws nothing on the first screen of a tab; the message then stands alone.
  return (
    <Screen>
      <TextBase
        copyID="GLOBAL_SCREEN_NOT_AVAILABLE"
        textType="body1"
        fontColor="TextSeconday"
        align="center"
      />
      <WayBack />
    </Screen>
  );
}

const Screen = styled(SafeAreaView)`
  flex: 1;
  gap: 24px;
  justify-content: center;
  padding: ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
