import type { Ref, RefCallback } from 'react';
import { createContext, useContext } from 'react';
import type { HostInstance, PressableProps, Text, TextProps } from 'react-native';
import { AccessibilityInfo } from 'react-native';

/** Takes the headings of what opened last, so that a screen reader can begin there. */
export const Headings = createContext<RefCallback<Text> | null>(null);

export function useHeading(role: TextProps['role'], ref?: Ref<Text>): Ref<Text> | undefined {
  const heading = useContext(Headings);
  return (role === 'heading' && heading) || ref;
}

let pressed: HostInstance | undefined;

/** What was pressed last: whatever opens then gives the reader back to it. */
export const lastPressed = (): HostInstance | undefined => pressed;

export const notePress = (onPress: PressableProps['onPress']): PressableProps['onPress'] =>
  onPress &&
  ((event) => {
    // Tests press without an event.
    pressed = event?.currentTarget;
    onPress(event);
  });

/** A screen reader goes on from here, if it is still there. */
export function readFrom(view: HostInstance | undefined): void {
  if (view?.isConnected) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
