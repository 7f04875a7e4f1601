/*
 * Scrolls the cabin in the browser and leaves pinning to CSS, so no scroll offset has to be shared
 * between the two components.
 */
import type { PropsWithChildren } from 'react';
import { useLayoutEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import type { CabinScrollProps, PinnedProps } from './CabinScroll';
import { MARGIN } from './shapes';

export function CabinScroll({ children, startOffset, testID }: PropsWithChildren<CabinScrollProps>) {
  const scroll = useRef<ScrollView>(null);
  // In the browser a scroll view ignores `contentOffset`.
  useLayoutEffect(() => scroll.current?.scrollTo({ y: startOffset, animated: false }), [startOffset]);
  return (
    <ScrollView
      ref={scroll}
      testID={testID}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ alignItems: 'center', paddingVertical: MARGIN }}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The outer box runs from `top` to `end` and so limits how far the sticky one can travel. It lets
 * presses through to the seats beneath it, and the inner box takes them again.
 */
export const Pinned = ({ children, end, height, top }: PropsWithChildren<PinnedProps>) => (
  <div
    style={{ position: 'absolute', top, width: '100%', height: end - top, zIndex: 1, pointerEvents: 'none' }}
  >
    <div style={{ position: 'sticky', top: 0, height, pointerEvents: 'auto' }}>{children}</div>
  </div>
);
