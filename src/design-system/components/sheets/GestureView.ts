import { GestureHandlerRootView } from 'react-native-gesture-handler';
import styled from 'styled-components/native';
import { isPressedTooSoon } from '@/platform/arrival';

/** The root that phones need around whatever follows the finger. It keeps a press that came too soon from every button. */
export const GestureView = styled(GestureHandlerRootView).attrs({
  onStartShouldSetResponderCapture: isPressedTooSoon,
})`
  flex: 1;
`;

/** For the content of a `GestureView`: fills it, with everything in the middle. */
// Kept, though nothing uses it yet.
export const ContentContainer = styled.View`
  flex: 1;
  align-items: center;
`;
