import type { Ref } from 'react';
import type { PressableProps, Text } from 'react-native';

/** The browser's dialogs move its one focus, which screen readers follow. */
export const useHeading = (_role: unknown, ref?: Ref<Text>): Ref<Text> | undefined => ref;

export const useOwnClose = (_isClose: boolean): void => undefined;

export const notePress = (onPress: PressableProps['onPress']): PressableProps['onPress'] => onPress;
