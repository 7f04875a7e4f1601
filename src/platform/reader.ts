import type { Dispatch, Ref, RefCallback } from 'react';
import { createContext, useContext, useEffect } from 'react';
import type { GestureResponderEvent, HostInstance, PressableProps, Text, TextProps } from 'react-native';
import { AccessibilityInfo } from 'react-native';
// biome-ignore lint/suspicious/noReactNativeDeepImports: nothing public tells of a press whoever has made the control
import presses from 'react-native/Libraries/Pressability/PressabilityPerformanceEventEmitter';

/** Takes the headings of what opened last, so that a screen reader can begin there. */
export const Headings = createContext<RefCallback<Text> | null>(null);

export function useHeading(role: TextProps['role'], ref?: Ref<Text>): Ref<Text> | undefined {
  const heading = useContext(Headings);
  return (role === 'heading' && heading) || ref;
}

type OwnCloseState = [boolean, Dispatch<boolean>];
/** Whether a sheet's content has a "Close" of its own. */
export const OwnClose = createContext<OwnCloseState>([false, () => undefined]);

/** Tells the sheet around a button whether that closes it: one "Close" is enough. */
export function useOwnClose(isClose: boolean): void {
  const [, tell] = useContext(OwnClose);
  useEffect(() => {
    if (!isClose) return;
    tell(true);
    return () => tell(false);
  }, [isClose, tell]);
}

const REMEMBERED = 10;
let pressed: readonly HostInstance[] = [];

/** What was pressed, the latest first: whatever opens then gives the reader back to it. */
export const lastPressed = (): readonly HostInstance[] => pressed;

export const notePress = (onPress: PressableProps['onPress']): PressableProps['onPress'] =>
  onPress &&
  ((event) => {
    // Tests press without an event.
    if (event) pressed = [event.currentTarget, ...pressed].slice(0, REMEMBERED);
    onPress(event);
  });

/** When a finger has last left what it had pressed. */
let releasedAt: number | undefined;
export const noteRelease = ({ nativeEvent }: GestureResponderEvent): void => {
  releasedAt = nativeEvent.timestamp;
};
// Buttons, links and fields tell of it, whoever has made them. Words do not, nor does a list that was only stopped.
presses.addListener(({ nativeTimestamp, signal }) => {
  if (signal === 'RESPONDER_RELEASE') releasedAt = nativeTimestamp;
});

/** Whether something has had a touch that is over. */
export const isPress = ({ nativeEvent }: GestureResponderEvent): boolean =>
  nativeEvent.timestamp === releasedAt;

/** A screen reader goes on from the first of these that is still there. */
export function readFrom(views: readonly HostInstance[]): void {
  const view = views.find(({ isConnected }) => isConnected);
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

let isOn = false;
const follow = (isEnabled: boolean): void => {
  isOn = isEnabled;
};
AccessibilityInfo.isScreenReaderEnabled().then(follow, () => undefined);
AccessibilityInfo.addEventListener('screenReaderChanged', follow);

/** Whether the screen is read out. */
export const isReadOut = (): boolean => isOn;
