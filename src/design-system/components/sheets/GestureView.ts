import type { GestureResponderEvent } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import styled from 'styled-components/native';
import { isPressedTooSoon } from '@/platform/arrival';

/** Nobody is asked about a press that came too soon. The root must not take it itself: no list below it would scroll. */
function keepFromButtons(event: GestureResponderEvent): boolean {
  if (isPressedTooSoon()) event.stopPropagation();
  return false;
}

/** The root that phones need around whatever follows the finger. */
export const GestureView = styled(GestureHandlerRootView).attrs({
  onStartShouldSetResponderCapture: keepFromButtons,
})`
  flex: 1;
`;

/** For the content of a `GestureView`: fills it, with everything in the middle. */
// Kept, though nothing uses it yet.
export const ContentContainer = styled.View`
  flex: 1;
  align-items: center;
`;
