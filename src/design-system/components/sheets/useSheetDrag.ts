import type { GestureResponderEvent, PanResponderGestureState } from 'react-native';
import { Animated, PanResponder } from 'react-native';

/** A pull this far, or this fast, closes the sheet. */
const FAR = 80;
const FAST = 0.5;

const isPull = ({ dx, dy }: PanResponderGestureState): boolean => dy > 6 && dy > Math.abs(dx);

/** On the content a mouse selects text, and a finger scrolls back up before it moves the sheet. */
function isFree({ nativeEvent }: GestureResponderEvent): boolean {
  const { type, target } = nativeEvent as unknown as Event;
  if (!type.startsWith('touch')) return false;
  for (let element = target as Element | null; element; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return true;
}

/** Lets the sheet follow the finger down, by its handle or by its content. */
export function useSheetDrag(drag: Animated.Value, close: () => void) {
  const settle = (isClosing: boolean) => {
    if (isClosing) close();
    else Animated.spring(drag, { toValue: 0, bounciness: 0, useNativeDriver: false }).start();
  };
  const panWhen = (isOurs: (event: GestureResponderEvent) => boolean) =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (event, gesture) => isPull(gesture) && isOurs(event),
      onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => settle(dy > FAR || vy > FAST),
      onPanResponderTerminate: () => settle(false),
    }).panHandlers;

  return { ofHandle: panWhen(() => true), ofContent: panWhen(isFree) };
}
