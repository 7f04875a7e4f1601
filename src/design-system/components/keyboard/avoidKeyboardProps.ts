import type { PropsWithChildren } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface AvoidKeyboardProps
  extends PropsWithChildren<Pick<ScrollViewProps, 'contentContainerStyle' | 'onScroll'>> {
  /** Points that stay free between the focused field and the keyboard. */
  extraScrollHeight?: number;
  /** Whether the content returns to its place when the keyboard closes. */
  enableResetScrollToCoords?: boolean;
}
