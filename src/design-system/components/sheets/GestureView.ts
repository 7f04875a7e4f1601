import type { GestureResponderEvent } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import styled from 'styled-components/native';
import { isMisplaced, notePress } from '@/platform/arrival';
import { isReadOut, lastPressed } from '@/platform/reader';

function pressOf({ nativeEvent, target }: GestureResponderEvent): Parameters<typeof notePress> {
  const { pageX: x, pageY: y, timestamp: timeStamp } = nativeEvent;
  // A finger meets the icon or the words of a button.
  return [lastPressed().find((one) => one.contains(target)) ?? target, { x, y, timeStamp }];
}

let isKept = false;

/** Nobody is asked about a press that was meant for another. The root must not take it itself: no list would scroll. */
function keepFromButtons(event: GestureResponderEvent): boolean {
  // An iPhone's screen reader presses by a touch in the middle of what it has read out.
  isKept = !isReadOut() && isMisplaced(...pressOf(event));
  if (isKept) event.stopPropagation();
  return false;
}

/** The root that phones need around whatever follows the finger. */
export const GestureView = styled(GestureHandlerRootView).attrs({
  onStartShouldSetResponderCapture: keepFromButtons,
  // A finger that scrolls is taken away before it ends.
  onTouchEnd: (event: GestureResponderEvent) => isKept || notePress(...pressOf(event)),
})`
  flex: 1;
`;
