import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import styled from 'styled-components/native';
import { isMisplaced, noteMiss, notePress, noteWish } from '@/platform/arrival';
import { isAndroid } from '@/platform/device';
import { isPress, isReadOut, lastPressed } from '@/platform/reader';

/** Only an iPhone tells the place on the screen. A page of it that lies on others counts the rest from its own corner. */
interface Touch extends NativeTouchEvent {
  screenX?: number;
  screenY?: number;
}

function pressOf({ nativeEvent, target }: GestureResponderEvent): Parameters<typeof notePress> {
  const { pageX, pageY, screenX: x = pageX, screenY: y = pageY, timestamp: timeStamp }: Touch = nativeEvent;
  // A finger meets the icon or the words of a button.
  return [lastPressed().find((one) => one.contains(target)) ?? target, { x, y, timeStamp }];
}

let isKept = false;

/** The longest that a screen is pulled. */
const PULL_MS = 3000;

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
  onTouchEnd(event: GestureResponderEvent) {
    if (isPress(event)) notePress(...pressOf(event));
    else if (!isKept) noteMiss(...pressOf(event));
  },
  // So an iPhone takes the finger that pulls a screen away, and Android each that scrolls.
  onTouchCancel: () => isAndroid || noteWish(PULL_MS),
})`
  flex: 1;
`;
