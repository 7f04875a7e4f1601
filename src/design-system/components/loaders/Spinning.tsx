import type { PropsWithChildren } from 'react';
import Animated from 'react-native-reanimated';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';

/** Turns an icon round and round while something runs; it rests where the traveller asked for less movement. */
export function Spinning({ children }: PropsWithChildren) {
  const isStill = useReducedMotion();
  return <Animated.View style={isStill ? undefined : turning}>{children}</Animated.View>;
}

const turning = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;
