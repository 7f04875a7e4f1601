import { useState } from 'react';
import { Animated } from 'react-native';
import { isWeb } from '@/platform/device';

/** The height of the bar that takes the place of a list's heading, and the offset at which that has left. */
export const BAR_HEIGHT = 60;

/** The picture has to leave the header's words readable on any sky. */
const PICTURE_OPACITY = 0.22;

function animationsOf(scrollY: Animated.Value) {
  const from = (start: number, outputRange: number[]) =>
    scrollY.interpolate({ inputRange: [start, BAR_HEIGHT], outputRange, extrapolate: 'clamp' });
  return {
    bar: { opacity: from(45, [0, 1]), transform: [{ translateY: from(0, [-BAR_HEIGHT, 0]) }] },
    picture: { opacity: from(0, [PICTURE_OPACITY, 0]) },
    handleScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: !isWeb,
    }),
    reset: () => scrollY.setValue(0),
  };
}

export type FlightOptionsAnimations = ReturnType<typeof animationsOf>;

/** What follows the scrolling of the page on show: the destination's picture fades, and a bar slides in. */
export function useFlightOptionsAnimations(): FlightOptionsAnimations {
  const [animations] = useState(() => animationsOf(new Animated.Value(0)));
  return animations;
}
