import type { PropsWithChildren } from 'react';
import { createContext, useContext, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Animated, StyleSheet } from 'react-native';
import { MARGIN } from './shapes';

export interface CabinScrollProps {
  testID: string;
  /** How far down the cabin is when it opens, in points. */
  startOffset: number;
  onScroll?: (offset: number) => void;
}

const Offset = createContext(new Animated.Value(0));

/** Scrolls a cabin from nose to tail. */
export function CabinScroll({
  children,
  onScroll,
  startOffset,
  testID,
}: PropsWithChildren<CabinScrollProps>) {
  const [offset] = useState(() => new Animated.Value(startOffset));
  return (
    <Animated.ScrollView
      testID={testID}
      contentOffset={{ x: 0, y: startOffset }}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: true,
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          onScroll?.(nativeEvent.contentOffset.y),
      })}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <Offset value={offset}>{children}</Offset>
    </Animated.ScrollView>
  );
}

/** The place of something pinned, in points: `top` and `end` count from the nose. */
export interface PinnedProps {
  top: number;
  height: number;
  end: number;
}

/** Stands at `top`, and stays at the upper edge of the view until `end` has come up to it. No render moves it. */
export function Pinned({ children, end, height, top }: PropsWithChildren<PinnedProps>) {
  const way = end - top - height;
  const translateY = useContext(Offset).interpolate({
    inputRange: [MARGIN + top, MARGIN + top + way],
    outputRange: [0, way],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.pinned, { top, height, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: MARGIN },
  pinned: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
});
